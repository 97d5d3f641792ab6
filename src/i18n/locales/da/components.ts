/**
 * Supplies the Danish interface text as one nested constant of plain strings, grouped by the
 * component or screen that shows them; nothing is computed here. Text in double braces is a slot
 * filled with a value at display time, so its name must survive translation unchanged: with h as
 * 9, the reminder formats read "9 f.m." or "9:00". Tags such as linkTerms or the empty
 * emailAddress pair mark where markup or a value goes inside a sentence, and must stay paired and
 * spelled as they are. Numeric keys, as in success or inputPlaceholderTutor, hold sibling texts
 * told apart only by number, so renumbering changes which text a lookup finds.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ups',
    errorMessage: 'Der opstod en fejl. Prøv venligst igen senere',
    slowMessage: 'Det tager længere tid end ventet. Hav lidt tålmodighed, eller prøv igen senere',
    chatType: {
      placement: 'Indplaceringstest',
      tutor: 'Tutor-session',
      custom: 'Tilpasset samtale',
      personalized: 'Samtale',
    },
    chatTitle: {
      waiting: 'Indlæser chat...',
      placement: 'Mød en ny ven',
      custom: 'Har du lyst til at tale om noget andet?',
    },
    chatDescription: {
      placement: 'Begynd at lære et nyt sprog med en samtale, der finder dit niveau.',
    },
    modalTitle: {
      placement: 'Find dit udgangspunkt',
      personalized: 'Personlig samtale',
      tutor: 'Tutor-session',
      custom: 'Tilpasset samtale',
    },
    modalDescription: {
      placement:
        'Denne placeringstest er en helt almindelig samtale. Bare tal løs, så ved du bagefter, hvilket niveau der passer til dig.',
      personalized: 'Færdigheder, du kommer til at arbejde med:',
      custom:
        'Tal om lige det, du har lyst til: Du vælger emnet, personen og stedet.\nIngen idé lige nu? Så lad os overraske dig.',
      tutor:
        'I en tutor-session taler du med din underviser. Spørg om alt, hvad du vil vide om sproget.',
    },
    modalButtons: { start: 'Start', moreDetails: 'flere detaljer' },
    customSceneCard: {
      title: 'Noget andet',
      description: 'Er der noget bestemt, du vil tale om?',
      buttonYes: 'Ja',
      buttonNo: 'Nej',
    },
  },
  SkillProgressCard: { skill: 'Færdighed', mastered: 'Behersket' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Vælg dit "{{learnLanguage}}"-niveau',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Vælg et sprog...' },
  AchievementBadge: {
    level: 'Niveau',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Du arbejder hen imod',
      nothingToSee: 'Intet at se endnu',
      nothingToSeeDesc: 'Start en samtale, så kan du se dine fremskridt her.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Indsend',
      title: { default: 'Konstruer sætningen', success: 'Det er korrekt!', mistake: 'Prøv igen!' },
      hint: 'Få et hint',
    },
    pronunciation: {
      title: {
        default: 'Sig...',
        analyzing: 'Analyserer',
        listening: 'Lytter',
        mistake: 'Næsten, prøv igen',
        success: 'Godt arbejde!',
        skip: 'Skipper...',
      },
      continue: 'Fortsæt',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Download udskrift',
    shareTranscriptShort: 'Download',
    generatingTranscript: 'Opretter PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} er bedre på appen.', callToAction: 'Hent den' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Skru venligst op for lyden' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Har du et emne i tankerne?',
      withPlaceholder: 'en ven?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Shuffle',
      about: 'Samtale om',
      with: 'med',
      in: 'i',
      start: 'Start',
      unsafeScene: 'Denne scene ser mærkelig ud, prøv igen.',
      topicRequired: 'Et emne er påkrævet',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'send', invalidName: 'Ugyldigt navn', edit: 'Rediger' },
    },
    ChatMessage: {
      correctMe: 'Ret det',
      original: 'Original',
      corrected: 'Rettet',
      loading: 'Tjekker din besked...',
      translationIssue: 'Jeg er ikke sikker på, hvordan jeg skal oversætte denne besked 😔',
      literalTranslation1: 'Oversættelse i sammenhængen:',
      explanationLoading: 'Tænker...',
      longerThanExpected: 'Det tager længere tid end ventet...',
      suggestion: 'Forslag',
      error:
        'Hmm, jeg er ikke sikker på, hvorfor jeg ville foreslå denne ændring 🤔. Ellers virker det lidt underligt.',
      unknown1: 'Jeg er i tvivl',
      failed: 'Ikke tilgængelig 🙈 🙈',
      sayThis: 'Jeg er i tvivl, var det det her, du ville sige?',
      noExplanation: 'Jeg er ked af det, men jeg kunne ikke finde en forklaring på det.',
      success: {
        0: 'Fremragende!',
        1: 'Perfekt!',
        2: 'Super!',
        3: 'Fantastisk!',
        4: 'Flot!',
        5: 'Godt gået!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Tjek status', checking: 'Tjekker...' },
  ChatBigWrapper: { helperTitle: 'Brug for hjælp?', helperTooltip2: '🚨 Få <b>hjælp</b> her.' },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Besked',
        inputPlaceholderWriteLoading: 'Et øjeblik...',
        inputPlaceholderTutor: {
          0: 'Stil din vejleder et spørgsmål...',
          1: 'Spørg din vejleder, hvordan man danner datid...',
          2: 'Spørg din vejleder, hvordan man siger "Jeg hedder"...',
          3: 'Spørg din vejleder, om det, du sagde, lyder naturligt...',
          4: 'Spørg din vejleder, hvordan man bøjer et verbum...',
          5: 'Bed din vejleder om eksempler på hverdagsudtryk...',
          6: 'Bed din vejleder forklare en grammatisk regel...',
          7: 'Spørg din vejleder, hvordan man bygger sætninger op...',
          8: 'Spørg din vejleder om kulturelle normer i sproget...',
          9: 'Spørg din vejleder, hvordan du udtrykker følelser...',
          10: 'Spørg din vejleder om almindelige talemåder...',
        },
        inputPlaceholderLastMessageActions: 'Brug knapperne ovenfor for at fortsætte.',
        recordingFailed: 'Noget gik galt, prøv igen...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Der optages nu, sig noget!',
      GuidedInputCard: { switchToFree: 'Tal frit', loading: 'Tænker...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'mere hjælp',
        taskList: { title: 'Opgaver' },
        hint: {
          title: 'Tips',
          moreHints: 'Flere tips',
          noHints: 'Der findes ingen tips.',
          loadingHints: 'Henter hints...',
          wait: 'Venter på svar...',
        },
        share: { title: 'Del scene' },
        translate: { title: 'Oversætter', loading: 'Indlæser...' },
        feedback: { title: 'Feedback' },
      },
    },
    PreChat: { startConvo: 'Start samtale', moreDetails: 'flere detaljer' },
  },
  ShareScene: {
    copy: 'Kopiér link',
    share: 'Del',
    loading: 'Indlæser...',
    desc: 'Del scenen med nogen',
    disclaimer: '🤫 Psst, du deler kun selve scenen, ikke noget af det, du har sagt.',
    shareTranscriptCopied: 'Link kopieret til udklipsholderen',
    shareDesc1: 'Begynd at lære med {{appName}}s AI-vejleder i dynamiske samtaler!',
    shareTitle: 'Lær et sprog i en chat om "{{about}}"',
    shareDialog: {
      title1: 'Prøv denne samtale på {{language}} i {{appName}}!',
      message1:
        'Jeg har lige haft en samtale om "{{about}}" på {{language}} i {{appName}}. Prøv det selv!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Opgaverne bliver automatisk krydset af, når du løser dem.',
    noTasks: 'Der er ingen opgaver til denne samtale.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Vælg dit niveau',
      buttonText: 'Færdig',
      title: 'Hvad er dit niveau?',
    },
    howDidYouHearAboutUs: {
      friends: 'Venner og familie',
      google: 'Google',
      newsBlogs: 'Nyheder eller blog',
      socialMedia: 'Sociale medier',
      referral: 'Jeg har en henvisningskode',
      other: 'Andet',
      defaultMessage: 'Vælg en mulighed',
      buttonText: 'Færdig',
      title: 'Hvordan har du hørt om os?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Fornavn', invalidName: 'Ugyldigt navn' },
    EmailInput: { invalid: 'Ugyldig e-mail' },
    PasswordForEmail: {
      invalid: 'Ugyldig adgangskode',
      noMatch: 'Adgangskoderne stemmer ikke overens',
      password: 'Adgangskode',
      forgot: 'Glemt din adgangskode?',
      requirements: {
        minLength: 'Indeholder mindst 6 tegn',
        number: 'Indeholder et tal',
        letter: 'Indeholder et bogstav',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Gem indstillinger',
    saved: 'Gemt!',
    error: 'Der er opstået en fejl. Prøv venligst igen senere',
  },
  LanguageSelect: {
    try: 'Prøv {{language}}',
    maybe: 'Måske {{language}}?',
    accentSelectPrompt1: 'Vælg et sprog, du vil lære',
    motherTongue: 'Hvilket sprog taler du?',
  },
  LevelSelect: { levelSelectLabel: 'Vælg dit sprogniveau' },
  SettingsTabs: {
    DisplayTab: { title: 'Nattilstand' },
    NotificationTab: {
      reminderTitle: 'Påmindelser',
      timeFormat: { am: '{{h}} f.m.', pm: '{{h}} e.m.', military: '{{h}}:00' },
      reminderTime: 'Bedste tidspunkt',
      permissionPopUp: {
        close: 'Luk',
        settings: 'Indstillinger',
        textShown1:
          'Vi skal have dit samtykke for at sende dig påmindelser. Slå venligst push-meddelelser til i din enheds indstillinger.',
        title: 'Tilladelse',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Ny adgangskode',
      password2Label: 'Gentag ny adgangskode',
    },
    FeedbackTab: {
      desc1: 'Fortæl os, hvad du synes om {{appName}}.',
      buttonLabel: 'Send feedback',
    },
    LanguageTab: { title: 'Sprog', errorSaving: 'Noget gik galt' },
    PrivacyTab: {
      deleteHeading: 'Slet din konto',
      deleteDesc: 'Når du sletter din konto, går alle dine data tabt.',
      buttonLabel: 'Slet konto',
      logoutHeading: 'Log ud af din konto',
      logoutButtonLabel: 'Log ud',
      logoutModal: {
        title: 'Log ud',
        text: 'Er du sikker på, at du vil logge ud?',
        cancel: 'Annuller',
        logout: 'Log ud',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Er du ikke tryg ved at tale frit endnu? Prøv vores guidede tilstand!',
      close: 'Luk',
      switch: 'Skift nu',
      title: 'Guidet tilstand',
    },
    LanguageModal: {
      title: 'Hvad vil du gerne lære?',
      studying: 'Du lærer lige nu:',
      started: 'Sprog, du er begyndt på:',
      notYetStarted: 'Sprog, du ikke er begyndt på endnu:',
      button: 'Færdig',
    },
    wordElementModal: { ok: 'Ok', example: 'Eksempel' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link kopieret til udklipsholderen',
      title: 'Del udskrift',
      close: 'Luk',
      email: {
        title: 'E-mail',
        subject1: '{{appName}} udskrift af samtale',
        body2:
          "Hej,\n\nJeg har lige haft en samtale på {{appName}} om '{{about}}', og jeg ville gerne dele et link til udskriften med dig.\n\nLink: {{url}}\n\nAlt det bedste,\n{{name}}",
      },
      view: { title: 'Vis' },
      whatsapp: {
        body2: "Se lige den samtale, jeg lige har haft på {{appName}} om '{{about}}'!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Opdateringen er klar ✨',
      desc1: 'En ny opdatering blev downloadet i baggrunden, og {{appName}} skal genstartes',
      button: 'Genstart',
    },
    ChatSettingsModal: {
      close: 'Luk',
      ttsRow: 'Talehastighed',
      autorecordRow: 'Autooptagelse',
      autorecordRowDesc: "Mikrofonen begynder at optage, så snart AI'en er færdig med at tale.",
      autoSubmitRow: 'Send automatisk',
      autoSubmitRowDescSeconds: 'sekunder',
      autoSubmitRowDesc: 'Send din besked automatisk <b></b>, når du holder op med at tale.',
      autoSubmitRowDescDont: '<b>Send ikke</b> din besked automatisk',
      audioOnlyRow: 'Kun lyd',
      pronunciation: 'Vis udtale',
      autoExpandSuggestion1: 'Vis altid korrektion',
      title: 'Chat-indstillinger',
      free: 'Fri',
      guided: 'Guidet',
      mode: 'Tilstand',
      keyboardShortcuts: 'Se alle tastaturgenveje',
      seeKeyboardShortcuts: 'Genveje',
    },
    KeyboardShortcutsModal: {
      title: 'Tastaturgenveje',
      spaceKey: 'Mellemrumstast',
      recordingStart: 'Start optagelse',
      sendMessage: 'Send besked',
      openSettings: 'Åbn chatindstillinger',
      openTasks: 'Åbn opgaver',
      openTranslator: 'Åbn oversætter',
      openFeedback: 'Åbn feedback',
      openHints: 'Åbn hints',
      openShareScene: "Åbn 'Del scene'",
      toggleTutorMode: 'Skift til vejledertilstand',
      replayLastMessage: 'Afspil sidste besked',
      close: 'Luk',
    },
    ReauthModal: { reauthTitle: 'Log venligst ind igen' },
    FeedbackModal: {
      sendFeedback1: 'Send feedback til {{appName}}-holdet 😊',
      title: 'Vi har brug for din feedback!',
      likeLabel1: 'Hvad elsker du ved {{appName}}?',
      likePlaceholder1: 'Jeg sætter pris på, at...',
      dislikeLabel1: 'Hvad kan du ikke lide ved {{appName}}?',
      dislikePlaceholder1: 'Jeg ville ønske, at...',
      submitButton: 'Indsend',
      closeButton: 'Luk',
      howSad: {
        title1: 'Hvordan ville du have det, hvis du ikke længere kunne bruge {{appName}}?',
        options: { 0: 'Meget skuffet', 1: 'Noget skuffet', 2: 'Ikke skuffet' },
      },
      randomThanks: { 0: 'Tak!', 1: 'Vi kigger på det!', 2: 'Det sætter vi pris på!' },
    },
    PasswordResetModal: {
      title: 'Nulstil adgangskode',
      desc: 'Indtast din e-mailadresse, så sender vi dig et link til at nulstille din adgangskode.',
      descSent:
        'Et nulstillingslink blev sendt til <emailAddress></emailAddress>. Tjek venligst din indbakke.',
      submitButton: 'Indsend',
      closeButton: 'Luk',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Tastatur',
      title: 'Mikrofon anbefales',
      text1:
        '{{appName}} er bygget til at blive brugt med en mikrofon. Brug kun tastaturet, hvis du ikke har andre muligheder.',
      textSafari1:
        '{{appName}} er bygget til at blive brugt sammen med en mikrofon.\n\nDesværre fungerer Safari-browseren ikke så godt til at optage lyd. Brug Chrome eller Firefox i stedet.',
    },
    MicPermissionModal: {
      title: 'Adgang til mikrofonen',
      blocked:
        'Adgangen til mikrofonen blev afvist for nylig og er nu blokeret.\nDu kan slå den til manuelt i din enheds indstillinger.',
      source_denied:
        'Din enhed har nægtet adgang til mikrofonen, tjek venligst dine enhedsindstillinger.',
      systemd_denied:
        'Enheden har nægtet adgang til mikrofonen, tjek venligst enhedsindstillingerne.',
      unavailable:
        'Din enhed har ingen mikrofon.\nDu kan bruge {{appName}} med et tastatur, men oplevelsen bliver begrænset.',
      denied:
        'Til stemmegenkendelse skal {{appName}} have adgang til din mikrofon. Tjek din enheds indstillinger for at aktivere den.',
      text2: 'Til stemmegenkendelse skal {{appName}} have adgang til din mikrofon.',
      buttonPositive: 'Tillad',
      buttonNegative: 'Annuller',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Tilmeld dig for at fortsætte',
      desc: 'Tilmeld dig for at få adgang til flere samtaler og endda oprette dine egne. Det er gratis og superhurtigt.',
    },
    TutorIntroModal: {
      title1: 'Tutor-tilstand',
      desc1:
        'Hvis du har spørgsmål om grammatik eller ordforråd, kan du klikke på den knap, du lige har trykket på, og spørge mig, din AI Tutor. For at gøre det nemmere vil jeg tale {{knownLanguage}}.',
      button: 'Godt at vide',
    },
  },
  OpenInboxButton: { openInbox: 'Åbn indbakke', whichEmail: 'Hvilken e-mailapp bruger du?' },
  LoginView: {
    signup: 'Tilmeld dig',
    login: 'Log ind',
    repeatPassword: 'Gentag adgangskode',
    noAccount: 'Har du ikke en konto?',
    haveAccount: 'Har du allerede en konto?',
    errorMessage: {
      emailInUse: 'Denne e-mail er allerede i brug. Prøv at logge ind i stedet.',
      passwordInUse: 'Dette login tilhører allerede en anden konto. Prøv at logge ind i stedet.',
      credentialsUnknown: 'E-mailen eller adgangskoden er forkert. Prøv venligst igen.',
      passwordWrong: 'Adgangskoden er forkert. Prøv venligst igen.',
      email:
        'Du har allerede en e-mailkonto tilknyttet denne e-mailadresse. Prøv at logge ind med den.',
      google:
        'Du har allerede en Google-konto tilknyttet denne e-mailadresse. Prøv at logge ind med den.',
      apple:
        'Du har allerede en Apple-konto tilknyttet denne e-mailadresse. Prøv at logge ind med den.',
      unknown: 'Der er opstået en ukendt fejl. Prøv venligst igen',
    },
    SignUpButtons: {
      continue: 'Fortsæt',
      login: 'Log ind',
      signup: 'Tilmeld dig',
      continueGoogle: 'Fortsæt med Google',
      continueApple: 'Fortsæt med Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'AI-genereret scene',
        desc: 'Dette er en AI-genereret scene baseret på dine tidligere samtaler.',
        ok: 'Ok',
      },
      custom: {
        title: 'AI-genereret billede',
        desc: 'Dette billede blev genereret af AI. Hvis du mener, at det er upassende, bedes du rapportere det.',
        report: 'Anmeld',
        ok: 'Ok',
      },
      predefined: {
        title: 'AI-genereret billede',
        desc: 'Dette AI-genererede billede bør give dig mere kontekst om samtalen, og hvor den finder sted.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Jeg har læst og accepterer <linkTerms>Servicevilkår</linkTerms> og <linkPrivacy>Databeskyttelsespolitik</linkPrivacy>.',
    checkbox: 'Jeg accepterer',
    button: 'Fortsæt',
  },
  posTranslations: {
    adjective: 'adjektiv',
    preposition: 'præposition',
    adverb: 'adverbium',
    verb: 'verbum',
    conjunction: 'konjunktion',
    interjection: 'interjektion',
    noun: 'substantiv',
    numeral: 'tal',
    particle: 'partikel',
    pronoun: 'pronomen',
    punctuation: 'tegnsætning',
    symbol: 'symbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Stor opdatering!',
      great: 'Super!',
      infos: {
        0: {
          title: 'Helt din egen',
          description: 'Dine samtaler bliver nu skrevet kun til dig og passer til det, du lærer.',
        },
        1: {
          title: 'Færdigheder',
          description:
            'Hver samtale træner et par færdigheder, og du kan se, hvor langt du er nået.',
        },
        2: {
          title: 'Niveauer',
          description:
            'Tilpas din læring til de internationalt anerkendte CEFR-standarder for sprogfærdigheder.',
        },
        3: {
          title: 'Striber og badges',
          description: 'Øv dig regelmæssigt for at forlænge din stribe og optjene badges.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Super!',
      text: 'Nyt år, nyt os - den samme AI Tutor med et nyt navn og design:',
      introductio1n: 'Velkommen til {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Tal med underviseren på {{knownLanguage}}',
    toastBack: 'Tal med din samtalepartner på {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Velkommen til {{appName}}!',
      description: 'Her kan du øve et sprog med din personlige AI-tutor',
    },
    1: {
      title: 'Øv et sprog i åbne samtaler',
      description: "Følg AI'ens samtale, eller styr den med dine svar.",
    },
    2: {
      title: 'Arbejd med færdigheder',
      description:
        'Hver samtale er tilpasset bestemte færdigheder. Efter hver samtale kan du se, hvor meget bedre du er blevet til dem.',
    },
    3: {
      title: 'Gået i stå? Spørg din AI-tutor!',
      description: 'AI-tutoren giver dig feedback på din grammatik, din udtale og dit ordforråd.',
    },
    continue: 'Fortsæt',
    start: 'Kom i gang!',
  },
};
