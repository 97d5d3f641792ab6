/**
 * Supplies Norwegian Bokmål text for interface components as a nested constant, read by key path.
 * Double-brace slots and paired tags must survive edits, since values and styling attach to them;
 * the empty <b></b> in autoSubmitRowDesc marks where content goes. In timeFormat the template only
 * inserts h: 20 gives "20:00" under military, but pm needs an hour already converted to 8 to give
 * "8 p.m.". The trailing spaces in "med " and "i " separate them from what follows. Numbered
 * groups are objects without length, and Tutorial mixes steps 0 to 3 with button labels, so
 * looping over its keys also yields continue and start.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Oi',
    errorMessage: 'Det oppstod en feil. Prøv igjen senere',
    slowMessage: 'Dette tar lengre tid enn ventet. Vent litt eller prøv igjen senere',
    chatType: {
      placement: 'Nivåtest',
      tutor: 'Veiledningstime',
      custom: 'Egen samtale',
      personalized: 'Samtale',
    },
    chatTitle: {
      waiting: 'Laster inn chat...',
      placement: 'Å møte en ny venn',
      custom: 'Vil du snakke om noe annet?',
    },
    chatDescription: {
      placement: 'Begynn å lære et nytt språk med en samtale som viser nivået ditt.',
    },
    modalTitle: {
      placement: 'Finn utgangspunktet ditt',
      personalized: 'Personlig samtale',
      tutor: 'Veiledningstime',
      custom: 'Egen samtale',
    },
    modalDescription: {
      placement:
        'Denne nivåtesten er en vanlig samtale. Bare snakk i vei, så vet du etterpå hvilket nivå som passer deg.',
      personalized: 'Ferdigheter du skal jobbe med:',
      custom:
        'Snakk om hva du vil: du velger tema, person og sted.\nIngen idé akkurat nå? La oss overraske deg.',
      tutor:
        'I en veiledningstime snakker du med veilederen din. Spør om alt du vil vite om språket.',
    },
    modalButtons: { start: 'Start', moreDetails: 'flere detaljer' },
    customSceneCard: {
      title: 'Noe annet',
      description: 'Er det noe spesielt du vil snakke om?',
      buttonYes: 'Ja',
      buttonNo: 'Nei',
    },
  },
  SkillProgressCard: { skill: 'Ferdighet', mastered: 'Mestret' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Velg nivået ditt i "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Velg et språk...' },
  AchievementBadge: {
    level: 'Nivå',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Du jobber mot',
      nothingToSee: 'Ingenting å se her ennå',
      nothingToSeeDesc: 'Start en samtale, så ser du fremgangen din her.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Svar',
      title: { default: 'Bygg setningen', success: 'Riktig!', mistake: 'Prøv igjen!' },
      hint: 'Få et hint',
    },
    pronunciation: {
      title: {
        default: 'Si...',
        analyzing: 'Analyserer',
        listening: 'Lytter',
        mistake: 'Nesten, prøv igjen',
        success: 'Bra jobbet!',
        skip: 'Hopper over...',
      },
      continue: 'Fortsett',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Last ned utskrift',
    shareTranscriptShort: 'Last ned',
    generatingTranscript: 'Lager PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} er bedre i appen.', callToAction: 'Hent' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Skru opp lyden' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Har du et tema i tankene?',
      withPlaceholder: 'en venn?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Tilfeldig',
      about: 'Samtale om',
      with: 'med ',
      in: 'i ',
      start: 'Start',
      unsafeScene: 'Denne scenen ser rar ut, prøv igjen.',
      topicRequired: 'Du må oppgi et tema',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'send', invalidName: 'Ugyldig navn', edit: 'Rediger' },
    },
    ChatMessage: {
      correctMe: 'Korriger',
      original: 'Original',
      corrected: 'Korrigert',
      loading: 'Sjekker meldingen din...',
      translationIssue: 'Jeg er usikker på hvordan jeg skal oversette denne meldingen 😔',
      literalTranslation1: 'Oversettelse i sammenheng:',
      explanationLoading: 'Tenker...',
      longerThanExpected: 'Dette tar lengre tid enn ventet...',
      suggestion: 'Forslag',
      error:
        'Hmm, jeg vet ikke hvorfor jeg skulle foreslå denne endringen 🤔. Men det virker litt rart.',
      unknown1: 'Jeg er usikker',
      failed: 'Ikke tilgjengelig 🙈',
      sayThis: 'Jeg er usikker, mente du å si dette?',
      noExplanation: 'Beklager, jeg klarte ikke å lage en forklaring på dette.',
      success: {
        0: 'Utmerket!',
        1: 'Perfekt!',
        2: 'Flott!',
        3: 'Kjempebra!',
        4: 'Fint!',
        5: 'Godt gjort!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Sjekk status', checking: 'Sjekker...' },
  ChatBigWrapper: {
    helperTitle: 'Trenger du hjelp?',
    helperTooltip2: '🚨 Her får du <b>hjelp</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Si noe...',
        inputPlaceholderWriteLoading: 'Et øyeblikk...',
        inputPlaceholderTutor: {
          0: 'Still veilederen et spørsmål...',
          1: 'Spør veilederen hvordan man danner fortid...',
          2: 'Spør veilederen hvordan man sier "Jeg heter"...',
          3: 'Spør veilederen om det du sa, høres naturlig ut...',
          4: 'Spør veilederen hvordan man bøyer et verb...',
          5: 'Be veilederen om eksempler på hverdagsuttrykk...',
          6: 'Be veilederen forklare en grammatikkregel...',
          7: 'Spør veilederen hvordan man bygger setninger i en samtale...',
          8: 'Spør veilederen om kultur og skikker...',
          9: 'Spør veilederen hvordan du uttrykker følelser...',
          10: 'Spør veilederen om vanlige fraser og talemåter...',
        },
        inputPlaceholderLastMessageActions: 'Bruk knappene over for å fortsette.',
        recordingFailed: 'Noe gikk galt, prøv igjen...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Nå tar vi opp, si noe!',
      GuidedInputCard: { switchToFree: 'Snakk fritt', loading: 'Tenker...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'mer hjelp',
        taskList: { title: 'Oppgaver' },
        hint: {
          title: 'Hint',
          moreHints: 'Flere hint',
          noHints: 'Ingen hint tilgjengelig.',
          loadingHints: 'Laster inn hint...',
          wait: 'Venter på svar...',
        },
        share: { title: 'Del scene' },
        translate: { title: 'Oversetter', loading: 'Laster inn...' },
        feedback: { title: 'Tilbakemelding' },
      },
    },
    PreChat: { startConvo: 'Start samtale', moreDetails: 'flere detaljer' },
  },
  ShareScene: {
    copy: 'Kopier til utklippstavlen',
    share: 'Del',
    loading: 'Laster inn...',
    desc: 'Del scenen med noen',
    disclaimer: '🤫 Psst, ingenting av det du har sagt, blir delt, bare selve scenen.',
    shareTranscriptCopied: 'Lenken er kopiert',
    shareDesc1: 'Begynn å lære i levende samtaler med AI-læreren i {{appName}}!',
    shareTitle: 'Lær et språk i en chat om "{{about}}"',
    shareDialog: {
      title1: 'Prøv denne samtalen på {{language}} i {{appName}}!',
      message1:
        'Jeg hadde nettopp en samtale om "{{about}}" på {{language}} i {{appName}}. Prøv selv!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Oppgavene krysses av automatisk når du fullfører dem.',
    noTasks: 'Det er ingen oppgaver for denne samtalen.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Velg nivået ditt',
      buttonText: 'Ferdig',
      title: 'Hvilket nivå er du på?',
    },
    howDidYouHearAboutUs: {
      friends: 'Venner og familie',
      google: 'Google',
      newsBlogs: 'Nyheter eller blogg',
      socialMedia: 'Sosiale medier',
      referral: 'Jeg har en henvisningskode',
      other: 'Annet',
      defaultMessage: 'Velg et alternativ',
      buttonText: 'Ferdig',
      title: 'Hvordan hørte du om oss?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Fornavn', invalidName: 'Ugyldig navn' },
    EmailInput: { invalid: 'Ugyldig e-postadresse' },
    PasswordForEmail: {
      invalid: 'Ugyldig passord',
      noMatch: 'Passordene er ikke like',
      password: 'Passord',
      forgot: 'Glemt passordet?',
      requirements: {
        minLength: 'Inneholder minst 6 tegn',
        number: 'Inneholder et tall',
        letter: 'Inneholder en bokstav',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Lagre innstillinger',
    saved: 'Lagret!',
    error: 'Det oppstod en feil. Prøv igjen senere',
  },
  LanguageSelect: {
    try: 'Prøv {{language}}',
    maybe: 'Kanskje {{language}}?',
    accentSelectPrompt1: 'Velg et språk å lære',
    motherTongue: 'Hvilket språk snakker du?',
  },
  LevelSelect: { levelSelectLabel: 'Velg språknivået ditt' },
  SettingsTabs: {
    DisplayTab: { title: 'Nattmodus' },
    NotificationTab: {
      reminderTitle: 'Påminnelser',
      timeFormat: { am: '{{h}} a.m.', pm: '{{h}} p.m.', military: '{{h}}:00' },
      reminderTime: 'Beste tidspunkt',
      permissionPopUp: {
        close: 'Lukk',
        settings: 'Innstillinger',
        textShown1:
          'Vi trenger samtykket ditt for å sende påminnelser. Slå på pushvarsler i innstillingene på enheten din.',
        title: 'Varsler',
      },
    },
    AccountSettingsTab: { password1Label: 'Nytt passord', password2Label: 'Gjenta nytt passord' },
    FeedbackTab: {
      desc1: 'Fortell oss hva du synes om {{appName}}.',
      buttonLabel: 'Send tilbakemelding',
    },
    LanguageTab: { title: 'Språk', errorSaving: 'Noe gikk galt' },
    PrivacyTab: {
      deleteHeading: 'Slett kontoen din',
      deleteDesc: 'Når du sletter kontoen, går alle dataene dine tapt.',
      buttonLabel: 'Slett konto',
      logoutHeading: 'Logg ut av kontoen din',
      logoutButtonLabel: 'Logg ut',
      logoutModal: {
        title: 'Logg ut',
        text: 'Er du sikker på at du vil logge ut?',
        cancel: 'Avbryt',
        logout: 'Logg ut',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Er du ikke helt trygg på å snakke fritt ennå? Prøv veiledet modus!',
      close: 'Lukk',
      switch: 'Bytt nå',
      title: 'Veiledet modus',
    },
    LanguageModal: {
      title: 'Hva vil du lære?',
      studying: 'Du studerer nå:',
      started: 'Språk du har begynt på:',
      notYetStarted: 'Språk du ikke har begynt på ennå:',
      button: 'Ferdig',
    },
    wordElementModal: { ok: 'Ok', example: 'Eksempel' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Lenken er kopiert',
      title: 'Del utskrift',
      close: 'Lukk',
      email: {
        title: 'E-post',
        subject1: 'Utskrift av en samtale i {{appName}}',
        body2:
          'Hei!\n\nJeg hadde nettopp en samtale om "{{about}}" i {{appName}} og ville dele en lenke til utskriften med deg.\n\nLenke: {{url}}\n\nVennlig hilsen\n{{name}}',
      },
      view: { title: 'Vis' },
      whatsapp: {
        body2: 'Se samtalen om "{{about}}" som jeg nettopp hadde i {{appName}}!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Oppdateringen er klar ✨',
      desc1: 'En ny oppdatering er lastet ned i bakgrunnen, og {{appName}} må startes på nytt',
      button: 'Start på nytt',
    },
    ChatSettingsModal: {
      close: 'Lukk',
      ttsRow: 'Talehastighet',
      autorecordRow: 'Automatisk opptak',
      autorecordRowDesc: 'Mikrofonen starter opptaket rett etter at AI-en har snakket ferdig.',
      autoSubmitRow: 'Send automatisk',
      autoSubmitRowDescSeconds: 'sekunder',
      autoSubmitRowDesc: 'Send meldingen automatisk <b></b> etter at du har sluttet å snakke.',
      autoSubmitRowDescDont: '<b>Ikke</b> send meldingen automatisk',
      audioOnlyRow: 'Kun lyd',
      pronunciation: 'Vis uttale',
      autoExpandSuggestion1: 'Vis alltid korrigering',
      title: 'Chat-innstillinger',
      free: 'Fri',
      guided: 'Veiledet',
      mode: 'Modus',
      keyboardShortcuts: 'Se alle hurtigtaster',
      seeKeyboardShortcuts: 'Hurtigtaster',
    },
    KeyboardShortcutsModal: {
      title: 'Hurtigtaster',
      spaceKey: 'Mellomromstast',
      recordingStart: 'Start opptak',
      sendMessage: 'Send melding',
      openSettings: 'Åpne chat-innstillinger',
      openTasks: 'Åpne oppgaver',
      openTranslator: 'Åpne oversetteren',
      openFeedback: 'Åpne tilbakemelding',
      openHints: 'Åpne hint',
      openShareScene: 'Åpne "Del scene"',
      toggleTutorMode: 'Slå veiledermodus av/på',
      replayLastMessage: 'Spill av siste melding igjen',
      close: 'Lukk',
    },
    ReauthModal: { reauthTitle: 'Du må logge inn på nytt' },
    FeedbackModal: {
      sendFeedback1: 'Send tilbakemelding til gjengen bak {{appName}} 😊',
      title: 'Si hva du mener',
      likeLabel1: 'Hva liker du med {{appName}}?',
      likePlaceholder1: 'Jeg setter pris på at...',
      dislikeLabel1: 'Hva misliker du med {{appName}}?',
      dislikePlaceholder1: 'Jeg skulle ønske at...',
      submitButton: 'Send inn',
      closeButton: 'Lukk',
      howSad: {
        title1: 'Hva ville du følt hvis du ikke lenger kunne bruke {{appName}}?',
        options: { 0: 'Veldig skuffet', 1: 'Litt skuffet', 2: 'Ikke skuffet' },
      },
      randomThanks: { 0: 'Takk!😃', 1: 'Vi skal se på det!😊', 2: 'Det setter vi pris på!😁' },
    },
    PasswordResetModal: {
      title: 'Tilbakestill passord',
      desc: 'Skriv inn e-postadressen din, så sender vi deg en lenke for å tilbakestille passordet.',
      descSent:
        'En lenke for tilbakestilling er sendt til <emailAddress></emailAddress>. Sjekk innboksen din.',
      submitButton: 'Send inn',
      closeButton: 'Lukk',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Tastatur',
      title: 'Mikrofon anbefales',
      text1:
        '{{appName}} er laget for å brukes med mikrofon. Bruk bare tastaturet hvis du ikke har noe annet valg.',
      textSafari1:
        '{{appName}} er laget for å brukes med mikrofon.\n\nDessverre fungerer lydopptak dårlig i Safari. Bruk Chrome eller Firefox i stedet.',
    },
    MicPermissionModal: {
      title: 'Tilgang til mikrofonen',
      blocked:
        'Tilgangen til mikrofonen ble nylig avslått og er nå blokkert.\nDu kan slå den på manuelt i innstillingene på enheten din.',
      source_denied: 'Enheten din nektet tilgang til mikrofonen, sjekk innstillingene på enheten.',
      systemd_denied: 'Enheten din nektet tilgang til mikrofonen, sjekk innstillingene på enheten.',
      unavailable:
        'Enheten din har ingen mikrofon.\nDu kan bruke {{appName}} med tastatur, men opplevelsen blir begrenset.',
      denied:
        '{{appName}} trenger tilgang til mikrofonen for talegjenkjenning. Slå den på i innstillingene på enheten din.',
      text2: '{{appName}} trenger tilgang til mikrofonen for talegjenkjenning.',
      buttonPositive: 'Tillat',
      buttonNegative: 'Avbryt',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Opprett en gratis konto',
      desc: 'Registrer deg for å få flere samtaler.',
    },
    TutorIntroModal: {
      title1: 'Veiledermodus',
      desc1:
        'Hvis du lurer på noe om grammatikk eller ord, kan du trykke på knappen du nettopp brukte, og spørre meg, AI-læreren din. For å gjøre det enklere snakker jeg {{knownLanguage}}.',
      button: 'Godt å vite',
    },
  },
  OpenInboxButton: { openInbox: 'Åpne innboksen', whichEmail: 'Hvilken e-post-app bruker du?' },
  LoginView: {
    signup: 'Registrer deg',
    login: 'Logg inn',
    repeatPassword: 'Gjenta passord',
    noAccount: 'Har du ikke konto?',
    haveAccount: 'Har du allerede en konto?',
    errorMessage: {
      emailInUse: 'Denne e-postadressen er allerede i bruk. Prøv å logge inn i stedet.',
      passwordInUse:
        'Denne innloggingen tilhører allerede en annen konto. Prøv å logge inn i stedet.',
      credentialsUnknown: 'Feil e-postadresse eller passord. Prøv igjen.',
      passwordWrong: 'Feil passord. Prøv igjen.',
      email: 'Du har allerede en e-postkonto knyttet til denne adressen. Prøv å logge inn med den.',
      google:
        'Du har allerede en Google-konto knyttet til denne adressen. Prøv å logge inn med den.',
      apple: 'Du har allerede en Apple-konto knyttet til denne adressen. Prøv å logge inn med den.',
      unknown: 'Det oppstod en ukjent feil. Prøv igjen',
    },
    SignUpButtons: {
      continue: 'Fortsett',
      login: 'Logg inn',
      signup: 'Registrer deg',
      continueGoogle: 'Fortsett med Google',
      continueApple: 'Fortsett med Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'AI-generert scene',
        desc: 'Dette er en AI-generert scene basert på de tidligere samtalene dine.',
        ok: 'Ok',
      },
      custom: {
        title: 'AI-generert bilde',
        desc: 'Dette bildet er AI-generert. Rapporter det hvis du synes det er upassende.',
        report: 'Rapporter',
        ok: 'Ok',
      },
      predefined: {
        title: 'AI-generert bilde',
        desc: 'Dette AI-genererte bildet gir deg et bedre inntrykk av samtalen og hvor den finner sted.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Som andre apper har vi <linkTerms>bruksvilkår</linkTerms> og en <linkPrivacy>personvernerklæring</linkPrivacy>.',
    checkbox: 'Jeg godtar',
    button: 'Fortsett',
  },
  posTranslations: {
    adjective: 'adjektiv',
    preposition: 'preposisjon',
    adverb: 'adverb',
    verb: 'verb',
    conjunction: 'konjunksjon',
    interjection: 'interjeksjon',
    noun: 'substantiv',
    numeral: 'tallord',
    particle: 'partikkel',
    pronoun: 'pronomen',
    punctuation: 'skilletegn',
    symbol: 'symbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Stor oppdatering!',
      great: 'Flott!',
      infos: {
        0: {
          title: 'Bare for deg',
          description: 'Samtalene dine skrives nå spesielt for deg og passer til det du lærer.',
        },
        1: {
          title: 'Ferdigheter',
          description: 'Hver samtale trener noen ferdigheter, og du ser hvor langt du har kommet.',
        },
        2: {
          title: 'Nivåer',
          description:
            'Tilpass læringen til CEFR, den internasjonalt anerkjente standarden for språkferdigheter.',
        },
        3: {
          title: 'Streaker og merker',
          description: 'Øv jevnlig for å bygge streaken din og samle merker.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Flott!',
      text: 'Nytt år, nye oss - samme AI-lærer, bare med nytt navn og design:',
      introductio1n: 'Velkommen til {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Snakk med veilederen på {{knownLanguage}}',
    toastBack: 'Snakk med samtalepartneren din på {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Velkommen til {{appName}}!',
      description: 'Her kan du øve på et språk med din personlige AI-lærer',
    },
    1: {
      title: 'Øv på et språk i åpne samtaler',
      description: 'Følg AI-ens samtale, eller styr den med svarene dine.',
    },
    2: {
      title: 'Bygg ferdigheter',
      description:
        'Hver samtale er tilpasset bestemte ferdigheter. Etterpå ser du hvor mye bedre du har blitt på akkurat disse områdene.',
    },
    3: {
      title: 'Står du fast? Spør AI-læreren din!',
      description: 'AI-læreren gir deg tilbakemeldinger på grammatikk, uttale og ordforråd.',
    },
    continue: 'Fortsett',
    start: 'Kom i gang!',
  },
};
