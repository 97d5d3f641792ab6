/**
 * Holds the Swedish wording for interface components such as chat cards, settings tabs, modals,
 * login and the tutorial, as one nested constant that imports nothing and runs no logic. Each
 * top-level key groups the text of one area, and deeper keys narrow it down to a state or variant,
 * as in exercises.pronunciation.title.listening. Values are finished sentences, templates with
 * slots in double braces, or text with inline tags. Nothing is substituted here, so slots and tags
 * leave this module exactly as written.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Hoppsan',
    errorMessage: 'Ett fel uppstod. Vänligen försök igen senare',
    slowMessage: 'Det tar längre tid än väntat. Vänligen vänta en stund eller försök igen senare',
    chatType: {
      placement: 'Nivåtest',
      tutor: 'Handledning',
      custom: 'Eget samtal',
      personalized: 'Samtal',
    },
    chatTitle: {
      waiting: 'Laddar chatten...',
      placement: 'Att träffa en ny vän',
      custom: 'Vill du prata om något annat?',
    },
    chatDescription: {
      placement: 'Börja lära dig ett nytt språk med ett samtal som visar din nivå.',
    },
    modalTitle: {
      placement: 'Hitta din startpunkt',
      personalized: 'Personligt samtal',
      tutor: 'Handledning',
      custom: 'Eget samtal',
    },
    modalDescription: {
      placement:
        'Nivåtestet är ett vanligt samtal. Prata på, så vet du efteråt vilken nivå som passar dig.',
      personalized: 'Färdigheter som du kommer att öva på:',
      custom:
        'Prata om vad du vill: du väljer ämne, person och plats.\nIngen idé just nu? Låt oss överraska dig.',
      tutor: 'Här pratar du med din handledare. Fråga om allt du vill veta om språket.',
    },
    modalButtons: { start: 'Starta', moreDetails: 'mer information' },
    customSceneCard: {
      title: 'Något annat',
      description: 'Vill du prata om något särskilt?',
      buttonYes: 'Ja',
      buttonNo: 'Nej',
    },
  },
  SkillProgressCard: { skill: 'Färdighet', mastered: 'Behärskad' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Välj din nivå i "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Välj ett språk...' },
  AchievementBadge: {
    level: 'Nivå',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Du arbetar mot',
      nothingToSee: 'Inget att se här än',
      nothingToSeeDesc: 'Starta ett samtal så ser du dina framsteg här.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Svara',
      title: { default: 'Bygg meningen', success: 'Rätt!', mistake: 'Försök igen!' },
      hint: 'Få ett tips',
    },
    pronunciation: {
      title: {
        default: 'Säg...',
        analyzing: 'Analyserar',
        listening: 'Lyssnar',
        mistake: 'Nästan, försök igen',
        success: 'Bra jobbat!',
        skip: 'Hoppar över...',
      },
      continue: 'Fortsätt',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Ladda ner utskrift',
    shareTranscriptShort: 'Ladda ner',
    generatingTranscript: 'Skapar PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} är bättre i appen.', callToAction: 'Hämta' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Vänligen höj volymen' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Något ämne i tankarna?',
      withPlaceholder: 'en vän?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Slumpa',
      about: 'Samtal om',
      with: 'med ',
      in: 'i ',
      start: 'Starta',
      unsafeScene: 'Den här scenen ser konstig ut, försök igen.',
      topicRequired: 'Ett ämne krävs',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'skicka', invalidName: 'Ogiltigt namn', edit: 'Ändra' },
    },
    ChatMessage: {
      correctMe: 'Rätta',
      original: 'Original',
      corrected: 'Rättat',
      loading: 'Kontrollerar ditt meddelande...',
      translationIssue: 'Jag vet inte riktigt hur jag ska översätta det här meddelandet 😔',
      literalTranslation1: 'Översättning i sammanhanget:',
      explanationLoading: 'Tänker...',
      longerThanExpected: 'Det här tar längre tid än väntat...',
      suggestion: 'Förslag',
      error:
        'Hmm, jag vet inte varför jag skulle föreslå den här ändringen 🤔. Men det låter lite udda.',
      unknown1: 'Jag är osäker',
      failed: 'Inte tillgängligt 🙈',
      sayThis: 'Jag är osäker, menade du så här?',
      noExplanation: 'Tyvärr kunde jag inte ta fram någon förklaring till det här.',
      success: {
        0: 'Utmärkt!',
        1: 'Perfekt!',
        2: 'Toppen!',
        3: 'Grymt!',
        4: 'Snyggt!',
        5: 'Bra gjort!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Kontrollera status', checking: 'Kontrollerar...' },
  ChatBigWrapper: {
    helperTitle: 'Behöver du hjälp?',
    helperTooltip2: '🚨 Här får du <b>hjälp</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Säg något...',
        inputPlaceholderWriteLoading: 'Ett ögonblick...',
        inputPlaceholderTutor: {
          0: 'Ställ en fråga till din handledare...',
          1: 'Fråga handledaren hur man bildar dåtid...',
          2: 'Fråga handledaren hur man säger "Jag heter"...',
          3: 'Fråga handledaren om det du sa låter naturligt...',
          4: 'Fråga handledaren hur man böjer ett verb...',
          5: 'Be handledaren om exempel på vardagliga uttryck...',
          6: 'Be handledaren förklara en grammatikregel...',
          7: 'Fråga handledaren hur man bygger meningar i ett samtal...',
          8: 'Fråga handledaren om kultur och seder...',
          9: 'Fråga handledaren hur du uttrycker dina känslor...',
          10: 'Fråga handledaren om vanliga fraser och talesätt...',
        },
        inputPlaceholderLastMessageActions: 'Fortsätt med knapparna ovan.',
        recordingFailed: 'Något gick fel, försök igen...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Nu spelar vi in, säg något!',
      GuidedInputCard: { switchToFree: 'Prata fritt', loading: 'Tänker...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'mer hjälp',
        taskList: { title: 'Uppgifter' },
        hint: {
          title: 'Tips',
          moreHints: 'Fler tips',
          noHints: 'Det finns inga tips.',
          loadingHints: 'Laddar tips...',
          wait: 'Väntar på svar...',
        },
        share: { title: 'Dela scen' },
        translate: { title: 'Översättare', loading: 'Laddar...' },
        feedback: { title: 'Återkoppling' },
      },
    },
    PreChat: { startConvo: 'Starta samtalet', moreDetails: 'mer information' },
  },
  ShareScene: {
    copy: 'Kopiera till urklipp',
    share: 'Dela',
    loading: 'Laddar...',
    desc: 'Dela scenen med någon',
    disclaimer: '🤫 Psst, inget av det du har sagt delas, bara själva scenen.',
    shareTranscriptCopied: 'Länken har kopierats',
    shareDesc1: 'Börja lära dig i levande samtal med AI-handledaren i {{appName}}!',
    shareTitle: 'Lär dig ett språk i en chatt om "{{about}}"',
    shareDialog: {
      title1: 'Prova det här samtalet på {{language}} i {{appName}}!',
      message1:
        'Jag hade just ett samtal om "{{about}}" på {{language}} i {{appName}}. Prova själv!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Uppgifterna bockas av automatiskt när du klarar dem.',
    noTasks: 'Det finns inga uppgifter för det här samtalet.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Välj din nivå',
      buttonText: 'Klar',
      title: 'Vilken nivå ligger du på?',
    },
    howDidYouHearAboutUs: {
      friends: 'Vänner och familj',
      google: 'Google',
      newsBlogs: 'Nyheter eller blogg',
      socialMedia: 'Sociala medier',
      referral: 'Jag har en hänvisningskod',
      other: 'Annat',
      defaultMessage: 'Välj ett alternativ',
      buttonText: 'Klar',
      title: 'Hur hörde du talas om oss?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Förnamn', invalidName: 'Ogiltigt namn' },
    EmailInput: { invalid: 'Ogiltig e-postadress' },
    PasswordForEmail: {
      invalid: 'Ogiltigt lösenord',
      noMatch: 'Lösenorden stämmer inte överens',
      password: 'Lösenord',
      forgot: 'Glömt lösenordet?',
      requirements: {
        minLength: 'Innehåller minst 6 tecken',
        number: 'Innehåller en siffra',
        letter: 'Innehåller en bokstav',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Spara inställningar',
    saved: 'Sparat!',
    error: 'Ett fel uppstod. Vänligen försök igen senare',
  },
  LanguageSelect: {
    try: 'Prova {{language}}',
    maybe: 'Kanske {{language}}?',
    accentSelectPrompt1: 'Välj ett språk att lära dig',
    motherTongue: 'Vilket språk talar du?',
  },
  LevelSelect: { levelSelectLabel: 'Välj din språknivå' },
  SettingsTabs: {
    DisplayTab: { title: 'Nattläge' },
    NotificationTab: {
      reminderTitle: 'Påminnelser',
      timeFormat: { am: '{{h}} fm', pm: '{{h}} em', military: '{{h}}:00' },
      reminderTime: 'Bästa tid',
      permissionPopUp: {
        close: 'Stäng',
        settings: 'Inställningar',
        textShown1:
          'Vi behöver ditt samtycke för att skicka påminnelser. Vänligen aktivera pushnotiser i enhetens inställningar.',
        title: 'Notiser',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Nytt lösenord',
      password2Label: 'Upprepa det nya lösenordet',
    },
    FeedbackTab: {
      desc1: 'Berätta vad du tycker om {{appName}}.',
      buttonLabel: 'Skicka återkoppling',
    },
    LanguageTab: { title: 'Språk', errorSaving: 'Något gick fel' },
    PrivacyTab: {
      deleteHeading: 'Radera ditt konto',
      deleteDesc: 'När du raderar ditt konto går alla dina data förlorade.',
      buttonLabel: 'Radera konto',
      logoutHeading: 'Logga ut från ditt konto',
      logoutButtonLabel: 'Logga ut',
      logoutModal: {
        title: 'Logga ut',
        text: 'Är du säker på att du vill logga ut?',
        cancel: 'Avbryt',
        logout: 'Logga ut',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Känns det svårt att prata fritt än? Prova vårt guidade läge!',
      close: 'Stäng',
      switch: 'Byt nu',
      title: 'Guidat läge',
    },
    LanguageModal: {
      title: 'Vad vill du lära dig?',
      studying: 'Du studerar nu:',
      started: 'Språk du har börjat med:',
      notYetStarted: 'Språk du inte har börjat med än:',
      button: 'Klar',
    },
    wordElementModal: { ok: 'Ok', example: 'Exempel' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Länken har kopierats',
      title: 'Dela utskrift',
      close: 'Stäng',
      email: {
        title: 'E-post',
        subject1: 'Utskrift av ett samtal i {{appName}}',
        body2:
          'Hej!\n\nJag hade just ett samtal om "{{about}}" i {{appName}} och ville dela en länk till utskriften med dig.\n\nLänk: {{url}}\n\nVänliga hälsningar\n{{name}}',
      },
      view: { title: 'Visa' },
      whatsapp: {
        body2: 'Kolla in samtalet om "{{about}}" som jag just hade i {{appName}}!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Uppdateringen är klar ✨',
      desc1: 'En ny uppdatering har laddats ner i bakgrunden och {{appName}} behöver startas om',
      button: 'Starta om',
    },
    ChatSettingsModal: {
      close: 'Stäng',
      ttsRow: 'Talhastighet',
      autorecordRow: 'Automatisk inspelning',
      autorecordRowDesc: 'Mikrofonen börjar spela in direkt när AI:n har pratat klart.',
      autoSubmitRow: 'Skicka automatiskt',
      autoSubmitRowDescSeconds: 'sekunder',
      autoSubmitRowDesc:
        'Skicka ditt meddelande automatiskt <b></b> efter att du har slutat prata.',
      autoSubmitRowDescDont: 'Skicka <b>inte</b> ditt meddelande automatiskt',
      audioOnlyRow: 'Endast ljud',
      pronunciation: 'Visa uttal',
      autoExpandSuggestion1: 'Visa alltid rättning',
      title: 'Chattinställningar',
      free: 'Fritt',
      guided: 'Guidat',
      mode: 'Läge',
      keyboardShortcuts: 'Visa alla kortkommandon',
      seeKeyboardShortcuts: 'Kortkommandon',
    },
    KeyboardShortcutsModal: {
      title: 'Kortkommandon',
      spaceKey: 'Mellanslag',
      recordingStart: 'Starta inspelning',
      sendMessage: 'Skicka meddelande',
      openSettings: 'Öppna chattinställningar',
      openTasks: 'Öppna uppgifter',
      openTranslator: 'Öppna översättaren',
      openFeedback: 'Öppna återkoppling',
      openHints: 'Öppna tips',
      openShareScene: 'Öppna "Dela scen"',
      toggleTutorMode: 'Växla handledarläge',
      replayLastMessage: 'Spela upp senaste meddelandet igen',
      close: 'Stäng',
    },
    ReauthModal: { reauthTitle: 'Du behöver logga in igen' },
    FeedbackModal: {
      sendFeedback1: 'Skicka återkoppling till gänget bakom {{appName}} 😊',
      title: 'Berätta vad du tycker',
      likeLabel1: 'Vad gillar du med {{appName}}?',
      likePlaceholder1: 'Jag uppskattar att...',
      dislikeLabel1: 'Vad gillar du inte med {{appName}}?',
      dislikePlaceholder1: 'Jag önskar att...',
      submitButton: 'Skicka',
      closeButton: 'Stäng',
      howSad: {
        title1: 'Hur skulle du känna om du inte längre kunde använda {{appName}}?',
        options: { 0: 'Mycket besviken', 1: 'Lite besviken', 2: 'Inte besviken' },
      },
      randomThanks: { 0: 'Tack!😃', 1: 'Vi tittar på det!😊', 2: 'Det uppskattar vi!😁' },
    },
    PasswordResetModal: {
      title: 'Återställ lösenord',
      desc: 'Ange din e-postadress så skickar vi en länk där du kan återställa ditt lösenord.',
      descSent:
        'En återställningslänk har skickats till <emailAddress></emailAddress>. Vänligen kolla din inkorg.',
      submitButton: 'Skicka',
      closeButton: 'Stäng',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Tangentbord',
      title: 'Mikrofon rekommenderas',
      text1:
        '{{appName}} är gjord för att användas med mikrofon. Använd bara tangentbordet om du inte har något annat val.',
      textSafari1:
        '{{appName}} är gjord för att användas med mikrofon.\n\nTyvärr fungerar ljudinspelning dåligt i Safari. Använd Chrome eller Firefox i stället.',
    },
    MicPermissionModal: {
      title: 'Åtkomst till mikrofonen',
      blocked:
        'Åtkomsten till mikrofonen nekades nyligen och är nu blockerad.\nDu kan aktivera den manuellt i enhetens inställningar.',
      source_denied:
        'Din enhet nekade åtkomst till mikrofonen, vänligen kontrollera enhetens inställningar.',
      systemd_denied:
        'Din enhet nekade åtkomst till mikrofonen, vänligen kontrollera enhetens inställningar.',
      unavailable:
        'Din enhet har ingen mikrofon.\nDu kan använda {{appName}} med tangentbord, men upplevelsen blir begränsad.',
      denied:
        '{{appName}} behöver åtkomst till din mikrofon för taligenkänning. Aktivera den i enhetens inställningar.',
      text2: '{{appName}} behöver åtkomst till din mikrofon för taligenkänning.',
      buttonPositive: 'Tillåt',
      buttonNegative: 'Avbryt',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Skapa ditt gratiskonto',
      desc: 'Registrera dig för att få fler samtal.',
    },
    TutorIntroModal: {
      title1: 'Handledarläge',
      desc1:
        'Om du har frågor om grammatik eller ord kan du trycka på knappen du just använde och fråga mig, din AI-handledare. För att göra det enklare talar jag {{knownLanguage}}.',
      button: 'Bra att veta',
    },
  },
  OpenInboxButton: { openInbox: 'Öppna inkorgen', whichEmail: 'Vilken e-postapp använder du?' },
  LoginView: {
    signup: 'Registrera dig',
    login: 'Logga in',
    repeatPassword: 'Upprepa lösenordet',
    noAccount: 'Har du inget konto?',
    haveAccount: 'Har du redan ett konto?',
    errorMessage: {
      emailInUse: 'E-postadressen används redan. Prova att logga in i stället.',
      passwordInUse:
        'Den här inloggningen tillhör redan ett annat konto. Prova att logga in i stället.',
      credentialsUnknown: 'Fel e-postadress eller lösenord. Vänligen försök igen.',
      passwordWrong: 'Fel lösenord. Vänligen försök igen.',
      email:
        'Du har redan ett e-postkonto kopplat till den här adressen. Prova att logga in med det.',
      google:
        'Du har redan ett Google-konto kopplat till den här adressen. Prova att logga in med det.',
      apple:
        'Du har redan ett Apple-konto kopplat till den här adressen. Prova att logga in med det.',
      unknown: 'Ett okänt fel uppstod. Vänligen försök igen',
    },
    SignUpButtons: {
      continue: 'Fortsätt',
      login: 'Logga in',
      signup: 'Registrera dig',
      continueGoogle: 'Fortsätt med Google',
      continueApple: 'Fortsätt med Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'AI-genererad scen',
        desc: 'Det här är en AI-genererad scen som bygger på dina tidigare samtal.',
        ok: 'Ok',
      },
      custom: {
        title: 'AI-genererad bild',
        desc: 'Den här bilden är AI-genererad. Vänligen anmäl den om du tycker att den är olämplig.',
        report: 'Anmäl',
        ok: 'Ok',
      },
      predefined: {
        title: 'AI-genererad bild',
        desc: 'Den här AI-genererade bilden ger dig en bättre känsla för samtalet och var det utspelar sig.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Precis som andra appar har vi <linkTerms>användarvillkor</linkTerms> och en <linkPrivacy>integritetspolicy</linkPrivacy>.',
    checkbox: 'Jag godkänner',
    button: 'Fortsätt',
  },
  posTranslations: {
    adjective: 'adjektiv',
    preposition: 'preposition',
    adverb: 'adverb',
    verb: 'verb',
    conjunction: 'konjunktion',
    interjection: 'interjektion',
    noun: 'substantiv',
    numeral: 'räkneord',
    particle: 'partikel',
    pronoun: 'pronomen',
    punctuation: 'skiljetecken',
    symbol: 'symbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Stor uppdatering!',
      great: 'Toppen!',
      infos: {
        0: {
          title: 'Bara för dig',
          description: 'Dina samtal skrivs nu just för dig och passar det du lär dig.',
        },
        1: {
          title: 'Färdigheter',
          description: 'Varje samtal tränar några färdigheter, och du ser hur långt du har kommit.',
        },
        2: {
          title: 'Nivåer',
          description:
            'Anpassa ditt lärande till CEFR, den internationellt erkända skalan för språkfärdigheter.',
        },
        3: {
          title: 'Streaks och märken',
          description: 'Öva regelbundet för att bygga din streak och samla märken.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Toppen!',
      text: 'Nytt år, nya vi - samma AI-handledare, men med nytt namn och ny design:',
      introductio1n: 'Välkommen till {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Prata med handledaren på {{knownLanguage}}',
    toastBack: 'Prata med din samtalspartner på {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Välkommen till {{appName}}!',
      description: 'Här kan du öva på ett språk med din personliga AI-handledare',
    },
    1: {
      title: 'Öva på ett språk i öppna samtal',
      description: 'Följ med i AI:ns samtal eller styr det med dina svar.',
    },
    2: {
      title: 'Bygg upp färdigheter',
      description:
        'Varje samtal är anpassat efter vissa färdigheter. Efteråt ser du hur mycket du har utvecklats inom just de områdena.',
    },
    3: {
      title: 'Kört fast? Fråga din AI-handledare!',
      description: 'AI-handledaren ger dig återkoppling på grammatik, uttal och ordförråd.',
    },
    continue: 'Fortsätt',
    start: 'Kom i gång!',
  },
};
