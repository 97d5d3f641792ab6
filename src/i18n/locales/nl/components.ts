/**
 * Holds the Dutch wording for reusable interface parts, from chat cards and input fields to modals
 * and the tutorial, as nested plain data with no imports or logic. Text is reached by key path, so
 * keys, {{placeholders}} and tag names must survive translation unchanged. Some strings are
 * fragments: "met " and "in " end in a space that separates them from what follows, and the empty
 * <b></b> in autoSubmitRowDesc marks a slot inside the sentence. timeFormat only inserts h without
 * converting it: 20 gives "20:00" under military but "20 p.m." under pm, so 12-hour values must be
 * worked out beforehand. Numbered groups are objects, not arrays.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Oeps',
    errorMessage: 'Er is een fout opgetreden. Probeer het later opnieuw',
    slowMessage: 'Dit duurt langer dan verwacht. Heb even geduld of probeer het later opnieuw',
    chatType: {
      placement: 'Instaptoets',
      tutor: 'Les met je docent',
      custom: 'Eigen gesprek',
      personalized: 'Gesprek',
    },
    chatTitle: {
      waiting: 'Chat laden...',
      placement: 'Een nieuwe vriend ontmoeten',
      custom: 'Wil je het ergens anders over hebben?',
    },
    chatDescription: { placement: 'Begin met een instapgesprek aan een nieuwe taal.' },
    modalTitle: {
      placement: 'Ontdek je startpunt',
      personalized: 'Gesprek op maat',
      tutor: 'Les met je docent',
      custom: 'Eigen gesprek',
    },
    modalDescription: {
      placement:
        'Deze instaptoets is een gewoon gesprek. Je hoeft alleen te praten, daarna weet je welk niveau bij je past.',
      personalized: 'Vaardigheden waar je aan gaat werken:',
      custom:
        'Praat over wat je maar wilt: jij kiest het onderwerp, de persoon en de plek.\nEven geen idee? Laat je dan verrassen.',
      tutor: 'In deze les praat je met je docent. Vraag alles wat je over de taal wilt weten.',
    },
    modalButtons: { start: 'Beginnen', moreDetails: 'meer details' },
    customSceneCard: {
      title: 'Iets anders',
      description: 'Wil je over iets bepaalds praten?',
      buttonYes: 'Ja',
      buttonNo: 'Nee',
    },
  },
  SkillProgressCard: { skill: 'Vaardigheid', mastered: 'Onder de knie' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Kies je niveau voor "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Kies een taal...' },
  AchievementBadge: {
    level: 'Niveau',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Je werkt aan',
      nothingToSee: 'Hier is nog niets te zien',
      nothingToSeeDesc: 'Begin een gesprek, dan zie je hier je vooruitgang.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Controleren',
      title: { default: 'Maak de zin', success: 'Goed!', mistake: 'Probeer het opnieuw!' },
      hint: 'Geef een hint',
    },
    pronunciation: {
      title: {
        default: 'Zeg...',
        analyzing: 'Analyseren',
        listening: 'Luisteren',
        mistake: 'Bijna, nog een keer',
        success: 'Goed gedaan!',
        skip: 'Overslaan...',
      },
      continue: 'Doorgaan',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Transcript downloaden',
    shareTranscriptShort: 'Downloaden',
    generatingTranscript: 'Pdf maken...',
  },
  DownloadAppBanner: { desc1: '{{appName}} werkt beter in de app.', callToAction: 'Downloaden' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Zet het geluid wat harder' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Heb je een onderwerp in gedachten?',
      withPlaceholder: 'een vriend?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Verras me',
      about: 'Gesprek over',
      with: 'met ',
      in: 'in ',
      start: 'Beginnen',
      unsafeScene: 'Deze scène ziet er vreemd uit, probeer het opnieuw.',
      topicRequired: 'Vul een onderwerp in',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: {
        send: 'versturen',
        invalidName: 'Ongeldige naam',
        edit: 'Bewerken',
      },
    },
    ChatMessage: {
      correctMe: 'Verbeteren',
      original: 'Origineel',
      corrected: 'Verbeterd',
      loading: 'Je bericht wordt nagekeken...',
      translationIssue: 'Ik weet niet goed hoe ik dit bericht moet vertalen 😔',
      literalTranslation1: 'Vertaling in context:',
      explanationLoading: 'Even denken...',
      longerThanExpected: 'Dit duurt langer dan verwacht...',
      suggestion: 'Suggestie',
      error:
        'Hmm, ik weet niet goed waarom ik dit zou veranderen 🤔. Het klinkt alleen een beetje vreemd.',
      unknown1: 'Ik twijfel',
      failed: 'Niet beschikbaar 🙈',
      sayThis: 'Ik twijfel, bedoelde je dit?',
      noExplanation: 'Sorry, ik kon hier geen uitleg bij maken.',
      success: {
        0: 'Uitstekend!',
        1: 'Perfect!',
        2: 'Prima!',
        3: 'Geweldig!',
        4: 'Mooi!',
        5: 'Goed gedaan!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Status controleren', checking: 'Controleren...' },
  ChatBigWrapper: { helperTitle: 'Hulp nodig?', helperTooltip2: '🚨 Hier krijg je <b>hulp</b>.' },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Zeg iets...',
        inputPlaceholderWriteLoading: 'Even wachten...',
        inputPlaceholderTutor: {
          0: 'Stel je docent een vraag...',
          1: 'Vraag je docent hoe je de verleden tijd vormt...',
          2: 'Vraag je docent hoe je "Ik heet" zegt...',
          3: 'Vraag je docent of je zin natuurlijk klinkt...',
          4: 'Vraag je docent hoe je een werkwoord vervoegt...',
          5: 'Vraag je docent om voorbeelden van spreektaal...',
          6: 'Vraag je docent een grammaticaregel uit te leggen...',
          7: 'Vraag je docent hoe je zinnen opbouwt in een gesprek...',
          8: 'Vraag je docent naar culturele gewoonten...',
          9: 'Vraag je docent hoe je je gevoelens uitdrukt...',
          10: 'Vraag je docent naar veelgebruikte uitdrukkingen...',
        },
        inputPlaceholderLastMessageActions: 'Gebruik de knoppen hierboven om door te gaan.',
        recordingFailed: 'Er ging iets mis, probeer het opnieuw...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 De opname loopt, zeg iets!',
      GuidedInputCard: { switchToFree: 'Vrij spreken', loading: 'Even denken...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'meer hulp',
        taskList: { title: 'Opdrachten' },
        hint: {
          title: 'Hints',
          moreHints: 'Meer hints',
          noHints: 'Geen hints beschikbaar.',
          loadingHints: 'Hints laden...',
          wait: 'Wachten op antwoord...',
        },
        share: { title: 'Scène delen' },
        translate: { title: 'Vertaler', loading: 'Laden...' },
        feedback: { title: 'Feedback' },
      },
    },
    PreChat: { startConvo: 'Gesprek beginnen', moreDetails: 'meer details' },
  },
  ShareScene: {
    copy: 'Naar klembord kopiëren',
    share: 'Delen',
    loading: 'Laden...',
    desc: 'Deel de scène met iemand',
    disclaimer: '🤫 Psst, je deelt niets van wat je hebt gezegd, alleen de scène zelf.',
    shareTranscriptCopied: 'Link gekopieerd naar klembord',
    shareDesc1: 'Begin met leren in levendige gesprekken met de AI-docent van {{appName}}!',
    shareTitle: 'Leer een taal in een chat over "{{about}}"',
    shareDialog: {
      title1: 'Probeer dit gesprek in het {{language}} op {{appName}}!',
      message1:
        'Ik heb net op {{appName}} een gesprek in het {{language}} gevoerd over "{{about}}". Probeer het zelf!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'De opdrachten worden vanzelf afgevinkt zodra je ze hebt gedaan.',
    noTasks: 'Er zijn geen opdrachten voor dit gesprek.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Kies je niveau',
      buttonText: 'Klaar',
      title: 'Wat is je niveau?',
    },
    howDidYouHearAboutUs: {
      friends: 'Vrienden en familie',
      google: 'Google',
      newsBlogs: 'Nieuws of blog',
      socialMedia: 'Sociale media',
      referral: 'Ik heb een uitnodigingscode',
      other: 'Anders',
      defaultMessage: 'Kies een optie',
      buttonText: 'Klaar',
      title: 'Hoe heb je van ons gehoord?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Voornaam', invalidName: 'Ongeldige naam' },
    EmailInput: { invalid: 'Ongeldig e-mailadres' },
    PasswordForEmail: {
      invalid: 'Ongeldig wachtwoord',
      noMatch: 'De wachtwoorden komen niet overeen',
      password: 'Wachtwoord',
      forgot: 'Wachtwoord vergeten?',
      requirements: {
        minLength: 'Bevat minstens 6 tekens',
        number: 'Bevat een cijfer',
        letter: 'Bevat een letter',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Instellingen opslaan',
    saved: 'Opgeslagen!',
    error: 'Er is een fout opgetreden. Probeer het later opnieuw',
  },
  LanguageSelect: {
    try: 'Probeer {{language}}',
    maybe: 'Misschien {{language}}?',
    accentSelectPrompt1: 'Kies een taal om te leren',
    motherTongue: 'Welke taal spreek je?',
  },
  LevelSelect: { levelSelectLabel: 'Kies je taalniveau' },
  SettingsTabs: {
    DisplayTab: { title: 'Nachtmodus' },
    NotificationTab: {
      reminderTitle: 'Herinneringen',
      timeFormat: { am: '{{h}} a.m.', pm: '{{h}} p.m.', military: '{{h}}:00' },
      reminderTime: 'Beste tijd',
      permissionPopUp: {
        close: 'Sluiten',
        settings: 'Instellingen',
        textShown1:
          'We hebben je toestemming nodig om je herinneringen te sturen. Zet pushmeldingen aan in de instellingen van je apparaat.',
        title: 'Meldingen',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Nieuw wachtwoord',
      password2Label: 'Herhaal nieuw wachtwoord',
    },
    FeedbackTab: {
      desc1: 'Vertel ons wat je van {{appName}} vindt.',
      buttonLabel: 'Feedback sturen',
    },
    LanguageTab: { title: 'Taal', errorSaving: 'Er is iets misgegaan' },
    PrivacyTab: {
      deleteHeading: 'Je account verwijderen',
      deleteDesc: 'Als je je account verwijdert, gaan al je gegevens verloren.',
      buttonLabel: 'Account verwijderen',
      logoutHeading: 'Uitloggen bij je account',
      logoutButtonLabel: 'Uitloggen',
      logoutModal: {
        title: 'Uitloggen',
        text: 'Weet je zeker dat je wilt uitloggen?',
        cancel: 'Annuleren',
        logout: 'Uitloggen',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Vind je vrij spreken nog lastig? Probeer onze begeleide modus!',
      close: 'Sluiten',
      switch: 'Nu overstappen',
      title: 'Begeleide modus',
    },
    LanguageModal: {
      title: 'Wat wil je leren?',
      studying: 'Je leert nu:',
      started: 'Talen waaraan je bent begonnen:',
      notYetStarted: 'Talen waaraan je nog niet bent begonnen:',
      button: 'Klaar',
    },
    wordElementModal: { ok: 'Ok', example: 'Voorbeeld' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link gekopieerd naar klembord',
      title: 'Transcript delen',
      close: 'Sluiten',
      email: {
        title: 'E-mail',
        subject1: 'Transcript van een gesprek op {{appName}}',
        body2:
          "Hoi,\n\nIk heb net op {{appName}} een gesprek gevoerd over '{{about}}' en wilde de link naar het transcript met je delen.\n\nLink: {{url}}\n\nGroetjes,\n{{name}}",
      },
      view: { title: 'Bekijken' },
      whatsapp: {
        body2:
          "Bekijk het gesprek over '{{about}}' dat ik net op {{appName}} heb gevoerd!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Update staat klaar ✨',
      desc1: 'Er is op de achtergrond een update gedownload en {{appName}} moet opnieuw starten',
      button: 'Herstart',
    },
    ChatSettingsModal: {
      close: 'Sluiten',
      ttsRow: 'Spreeksnelheid',
      autorecordRow: 'Automatisch opnemen',
      autorecordRowDesc: 'De microfoon begint met opnemen zodra de AI is uitgesproken.',
      autoSubmitRow: 'Automatisch versturen',
      autoSubmitRowDescSeconds: 'seconden',
      autoSubmitRowDesc: 'Verstuur je bericht automatisch <b></b> nadat je stopt met praten.',
      autoSubmitRowDescDont: 'Verstuur je bericht <b>niet</b> automatisch',
      audioOnlyRow: 'Alleen audio',
      pronunciation: 'Uitspraak tonen',
      autoExpandSuggestion1: 'Verbetering altijd tonen',
      title: 'Chatinstellingen',
      free: 'Vrij',
      guided: 'Begeleid',
      mode: 'Modus',
      keyboardShortcuts: 'Alle sneltoetsen bekijken',
      seeKeyboardShortcuts: 'Sneltoetsen',
    },
    KeyboardShortcutsModal: {
      title: 'Sneltoetsen',
      spaceKey: 'Spatiebalk',
      recordingStart: 'Opname starten',
      sendMessage: 'Bericht versturen',
      openSettings: 'Chatinstellingen openen',
      openTasks: 'Opdrachten openen',
      openTranslator: 'Vertaler openen',
      openFeedback: 'Feedback openen',
      openHints: 'Hints openen',
      openShareScene: "'Scène delen' openen",
      toggleTutorMode: 'Docentmodus aan of uit',
      replayLastMessage: 'Laatste bericht opnieuw afspelen',
      close: 'Sluiten',
    },
    ReauthModal: { reauthTitle: 'Log opnieuw in' },
    FeedbackModal: {
      sendFeedback1: 'Stuur feedback naar het team van {{appName}} 😊',
      title: 'Deel je mening',
      likeLabel1: 'Wat vind je fijn aan {{appName}}?',
      likePlaceholder1: 'Ik vind het fijn dat...',
      dislikeLabel1: 'Wat vind je minder aan {{appName}}?',
      dislikePlaceholder1: 'Ik zou willen dat...',
      submitButton: 'Versturen',
      closeButton: 'Sluiten',
      howSad: {
        title1: 'Hoe zou je je voelen als je {{appName}} niet meer kon gebruiken?',
        options: { 0: 'Erg teleurgesteld', 1: 'Een beetje teleurgesteld', 2: 'Niet teleurgesteld' },
      },
      randomThanks: { 0: 'Bedankt!😃', 1: 'We gaan ernaar kijken!😊', 2: 'Dat waarderen we!😁' },
    },
    PasswordResetModal: {
      title: 'Wachtwoord herstellen',
      desc: 'Vul je e-mailadres in, dan sturen we je een link om je wachtwoord te herstellen.',
      descSent:
        'Er is een herstellink gestuurd naar <emailAddress></emailAddress>. Kijk in je inbox.',
      submitButton: 'Versturen',
      closeButton: 'Sluiten',
    },
    MicModal: {
      mic: 'Microfoon',
      keyboard: 'Toetsenbord',
      title: 'Microfoon aanbevolen',
      text1:
        '{{appName}} is gemaakt voor gebruik met een microfoon. Gebruik het toetsenbord alleen als het niet anders kan.',
      textSafari1:
        '{{appName}} is gemaakt voor gebruik met een microfoon.\n\nHelaas werkt geluid opnemen niet goed in Safari. Gebruik liever Chrome of Firefox.',
    },
    MicPermissionModal: {
      title: 'Toegang tot de microfoon',
      blocked:
        'De toegang tot de microfoon is onlangs geweigerd en is nu geblokkeerd.\nJe kunt hem zelf aanzetten in de instellingen van je apparaat.',
      source_denied:
        'Je apparaat weigert de toegang tot de microfoon, controleer je apparaatinstellingen.',
      systemd_denied:
        'Je apparaat weigert de toegang tot de microfoon, controleer je apparaatinstellingen.',
      unavailable:
        'Je apparaat heeft geen microfoon.\nJe kunt {{appName}} met een toetsenbord gebruiken, maar dan kan niet alles.',
      denied:
        'Voor spraakherkenning heeft {{appName}} toegang tot je microfoon nodig. Zet die aan in je apparaatinstellingen.',
      text2: 'Voor spraakherkenning heeft {{appName}} toegang tot je microfoon nodig.',
      buttonPositive: 'Toestaan',
      buttonNegative: 'Annuleren',
      ok: 'Ok',
    },
    SignupModal: { title: 'Maak je gratis account', desc: 'Registreer je voor meer gesprekken.' },
    TutorIntroModal: {
      title1: 'Docentmodus',
      desc1:
        'Heb je vragen over grammatica of woordenschat? Tik dan op de knop die je net indrukte en vraag het mij, je AI-docent. Voor het gemak spreek ik {{knownLanguage}}.',
      button: 'Goed om te weten',
    },
  },
  OpenInboxButton: { openInbox: 'Inbox openen', whichEmail: 'Welke e-mailapp gebruik je?' },
  LoginView: {
    signup: 'Registreren',
    login: 'Inloggen',
    repeatPassword: 'Herhaal wachtwoord',
    noAccount: 'Nog geen account?',
    haveAccount: 'Heb je al een account?',
    errorMessage: {
      emailInUse: 'Dit e-mailadres is al in gebruik. Probeer in te loggen.',
      passwordInUse: 'Deze inloggegevens horen al bij een ander account. Probeer in te loggen.',
      credentialsUnknown: 'Het e-mailadres of wachtwoord klopt niet. Probeer het opnieuw.',
      passwordWrong: 'Het wachtwoord klopt niet. Probeer het opnieuw.',
      email: 'Je hebt al een e-mailaccount met dit e-mailadres. Probeer daarmee in te loggen.',
      google: 'Je hebt al een Google-account met dit e-mailadres. Probeer daarmee in te loggen.',
      apple: 'Je hebt al een Apple-account met dit e-mailadres. Probeer daarmee in te loggen.',
      unknown: 'Er is een onbekende fout opgetreden. Probeer het opnieuw',
    },
    SignUpButtons: {
      continue: 'Doorgaan',
      login: 'Inloggen',
      signup: 'Registreren',
      continueGoogle: 'Doorgaan met Google',
      continueApple: 'Doorgaan met Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Scène gemaakt door AI',
        desc: 'Deze scène is door AI gemaakt op basis van je eerdere gesprekken.',
        ok: 'Ok',
      },
      custom: {
        title: 'Afbeelding gemaakt door AI',
        desc: 'Deze afbeelding is door AI gemaakt. Vind je die ongepast? Meld het dan.',
        report: 'Melden',
        ok: 'Ok',
      },
      predefined: {
        title: 'Afbeelding gemaakt door AI',
        desc: 'Deze door AI gemaakte afbeelding geeft je een beeld van het gesprek en van de plek waar het zich afspeelt.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Net als andere apps hebben we <linkTerms>gebruiksvoorwaarden</linkTerms> en een <linkPrivacy>privacybeleid</linkPrivacy>.',
    checkbox: 'Ik ga akkoord',
    button: 'Doorgaan',
  },
  posTranslations: {
    adjective: 'bijvoeglijk naamwoord',
    preposition: 'voorzetsel',
    adverb: 'bijwoord',
    verb: 'werkwoord',
    conjunction: 'voegwoord',
    interjection: 'tussenwerpsel',
    noun: 'zelfstandig naamwoord',
    numeral: 'telwoord',
    particle: 'partikel',
    pronoun: 'voornaamwoord',
    punctuation: 'leesteken',
    symbol: 'symbool',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Grote update!',
      great: 'Mooi!',
      infos: {
        0: {
          title: 'Helemaal van jou',
          description:
            'Je gesprekken worden nu speciaal voor jou geschreven en passen bij wat je leert.',
        },
        1: {
          title: 'Vaardigheden',
          description: 'Elk gesprek traint een paar vaardigheden, en je ziet hoe ver je al bent.',
        },
        2: {
          title: 'Niveaus',
          description:
            'Stem je leerweg af op de wereldwijd erkende ERK-niveaus voor taalvaardigheid.',
        },
        3: {
          title: 'Streaks en badges',
          description: 'Oefen regelmatig om je streak te laten groeien en badges te verdienen.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Mooi!',
      text: 'Nieuw jaar, nieuw jasje: dezelfde AI-docent, maar met een nieuwe naam en een nieuw ontwerp:',
      introductio1n: 'Welkom bij {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Spreek {{knownLanguage}} met je docent',
    toastBack: 'Spreek {{knownLanguage}} met je gesprekspartner',
  },
  Tutorial: {
    0: {
      title: 'Welkom bij {{appName}}!',
      description: 'Hier oefen je een taal met je persoonlijke AI-docent',
    },
    1: {
      title: 'Oefen een taal in open gesprekken',
      description: 'Ga mee in het gesprek van de AI of stuur het zelf met je antwoorden.',
    },
    2: {
      title: 'Werk aan vaardigheden',
      description:
        'Elk gesprek is afgestemd op bepaalde vaardigheden. Na afloop zie je hoeveel je daarin vooruit bent gegaan.',
    },
    3: {
      title: 'Loop je vast? Vraag het je AI-docent!',
      description: 'De AI-docent geeft je feedback op je grammatica, uitspraak en woordenschat.',
    },
    continue: 'Doorgaan',
    start: 'Aan de slag!',
  },
};
