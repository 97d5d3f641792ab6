/**
 * Supplies the Latvian interface text as one nested constant of plain strings, grouped mostly by
 * the interface element that shows them; it holds no logic. Key paths act as the lookup contract,
 * so renaming or moving a key breaks whatever reads that path, while rewording a value does not.
 * Names inside double braces and tags such as linkTerms are part of that contract too and must
 * survive translation unchanged: with h as 14, the military time format is meant to read 14:00.
 * Numbered groups are objects, not arrays, so they have no length; Tutorial has six keys but only
 * four steps, 0 to 3.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ak vai',
    errorMessage: 'Radās kļūda. Lūdzu, mēģiniet vēlāk',
    slowMessage: 'Tas aizņem vairāk laika, nekā gaidīts. Lūdzu, uzgaidiet vai mēģiniet vēlāk',
    chatType: {
      placement: 'Līmeņa tests',
      tutor: 'Sesija ar pasniedzēju',
      custom: 'Brīva saruna',
      personalized: 'Saruna',
    },
    chatTitle: {
      waiting: 'Ielādē sarunu...',
      placement: 'Iepazīšanās ar jaunu draugu',
      custom: 'Vai vēlaties runāt par ko citu?',
    },
    chatDescription: { placement: 'Sāciet mācīties jaunu valodu ar sarunu līmeņa noteikšanai.' },
    modalTitle: {
      placement: 'Uzziniet savu sākumpunktu',
      personalized: 'Jums pielāgota saruna',
      tutor: 'Sesija ar pasniedzēju',
      custom: 'Brīva saruna',
    },
    modalDescription: {
      placement:
        'Šis līmeņa tests ir parasta saruna. Vienkārši runājiet, un pēc tam uzzināsiet, kurš līmenis jums der.',
      personalized: 'Prasmes, kuras trenēsiet:',
      custom:
        'Runājiet, par ko vien vēlaties: jūs izvēlaties tēmu, cilvēku un vietu.\nNav ideju? Ļaujiet mums jūs pārsteigt.',
      tutor:
        'Šajā sesijā jūs runājat ar savu pasniedzēju. Jautājiet visu, ko vēlaties uzzināt par valodu.',
    },
    modalButtons: { start: 'Sākt', moreDetails: 'sīkāk' },
    customSceneCard: {
      title: 'Kaut kas cits',
      description: 'Vai vēlaties runāt par ko konkrētu?',
      buttonYes: 'Jā',
      buttonNo: 'Nē',
    },
  },
  SkillProgressCard: { skill: 'Prasme', mastered: 'Apgūta' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Izvēlieties savu "{{learnLanguage}}" līmeni',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Izvēlieties valodu...' },
  AchievementBadge: {
    level: 'Līmenis',
    modal: { ok: 'Labi' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Pašlaik jūs trenējat',
      nothingToSee: 'Šeit vēl nekā nav',
      nothingToSeeDesc: 'Sāciet sarunu, un šeit redzēsiet savu progresu.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Iesniegt',
      title: { default: 'Salieciet teikumu', success: 'Pareizi!', mistake: 'Mēģiniet vēlreiz!' },
      hint: 'Padoms',
    },
    pronunciation: {
      title: {
        default: 'Sakiet...',
        analyzing: 'Analizēju',
        listening: 'Klausos',
        mistake: 'Gandrīz, vēlreiz',
        success: 'Labi padarīts!',
        skip: 'Izlaižam...',
      },
      continue: 'Turpināt',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Lejupielādēt sarunas tekstu',
    shareTranscriptShort: 'Lejupielādēt',
    generatingTranscript: 'Veido PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} lietotnē darbojas labāk.', callToAction: 'Iegūt' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Lūdzu, palieliniet skaļumu' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Vai ir kāda tēma prātā?',
      withPlaceholder: 'draugs?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Izlozēt',
      about: 'Sarunas tēma',
      with: 'Sarunu biedrs',
      in: 'Vieta',
      start: 'Sākt',
      unsafeScene: 'Šī aina izskatās dīvaini, mēģiniet vēlreiz.',
      topicRequired: 'Ievadiet tēmu',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'sūtīt', invalidName: 'Nederīgs vārds', edit: 'Rediģēt' },
    },
    ChatMessage: {
      correctMe: 'Izlabot',
      original: 'Oriģināls',
      corrected: 'Izlabots',
      loading: 'Pārbaudu jūsu ziņu...',
      translationIssue: 'Nezinu, kā iztulkot šo ziņu 😔',
      literalTranslation1: 'Tulkojums kontekstā:',
      explanationLoading: 'Domāju...',
      longerThanExpected: 'Tas aizņem vairāk laika, nekā gaidīts...',
      suggestion: 'Ieteikums',
      error:
        'Hmm, īsti nezinu, kāpēc ieteiktu šo labojumu 🤔. Tas vienkārši izklausās mazliet dīvaini.',
      unknown1: 'Neesmu drošs',
      failed: 'Nav pieejams 🙈',
      sayThis: 'Neesmu drošs, vai gribējāt teikt šo?',
      noExplanation: 'Atvainojiet, man neizdevās sagatavot skaidrojumu.',
      success: {
        0: 'Izcili!',
        1: 'Perfekti!',
        2: 'Lieliski!',
        3: 'Brīnišķīgi!',
        4: 'Jauki!',
        5: 'Labi padarīts!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Pārbaudīt statusu', checking: 'Pārbauda...' },
  ChatBigWrapper: {
    helperTitle: 'Vajadzīga palīdzība?',
    helperTooltip2: '🚨 Šeit atradīsiet <b>palīdzību</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Pasakiet kaut ko...',
        inputPlaceholderWriteLoading: 'Mirklīti...',
        inputPlaceholderTutor: {
          0: 'Uzdodiet jautājumu pasniedzējam...',
          1: 'Pajautājiet, kā veido pagātni...',
          2: 'Pajautājiet, kā pateikt "Mani sauc"...',
          3: 'Pajautājiet, vai jūsu teiktais skan dabiski...',
          4: 'Pajautājiet, kā locīt darbības vārdu...',
          5: 'Palūdziet sarunvalodas izteicienu piemērus...',
          6: 'Palūdziet izskaidrot gramatikas likumu...',
          7: 'Pajautājiet, kā sarunā veidot teikumus...',
          8: 'Pajautājiet par kultūras normām...',
          9: 'Pajautājiet, kā izteikt savas jūtas...',
          10: 'Pajautājiet par biežām frāzēm un idiomām...',
        },
        inputPlaceholderLastMessageActions: 'Lai turpinātu, izmantojiet pogas augstāk.',
        recordingFailed: 'Kaut kas nogāja greizi, mēģiniet vēlreiz...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Notiek ierakstīšana, pasakiet kaut ko!',
      GuidedInputCard: { switchToFree: 'Runāt brīvi', loading: 'Domāju...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'vairāk palīdzības',
        taskList: { title: 'Uzdevumi' },
        hint: {
          title: 'Padomi',
          moreHints: 'Vairāk padomu',
          noHints: 'Padomu nav.',
          loadingHints: 'Ielādē padomus...',
          wait: 'Gaida atbildi...',
        },
        share: { title: 'Kopīgot ainu' },
        translate: { title: 'Tulkotājs', loading: 'Ielādē...' },
        feedback: { title: 'Atsauksmes' },
      },
    },
    PreChat: { startConvo: 'Sākt sarunu', moreDetails: 'sīkāk' },
  },
  ShareScene: {
    copy: 'Kopēt starpliktuvē',
    share: 'Kopīgot',
    loading: 'Ielādē...',
    desc: 'Kopīgojiet ainu ar kādu',
    disclaimer: '🤫 Kuš, tiks kopīgota tikai pati aina, nevis jūsu teiktais.',
    shareTranscriptCopied: 'Saite nokopēta starpliktuvē',
    shareDesc1: 'Sāciet mācīties dzīvās sarunās ar {{appName}} MI pasniedzēju!',
    shareTitle: 'Mācieties valodu sarunā par tēmu "{{about}}"',
    shareDialog: {
      title1: 'Izmēģiniet šo sarunu ({{language}}) lietotnē {{appName}}!',
      message1:
        'Man tikko lietotnē {{appName}} bija saruna par tēmu "{{about}}" ({{language}}). Izmēģiniet arī jūs!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Izpildītie uzdevumi tiks atzīmēti automātiski.',
    noTasks: 'Šai sarunai nav uzdevumu.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Izvēlieties savu līmeni',
      buttonText: 'Gatavs',
      title: 'Kāds ir jūsu līmenis?',
    },
    howDidYouHearAboutUs: {
      friends: 'Draugi un ģimene',
      google: 'Google',
      newsBlogs: 'Ziņas vai emuārs',
      socialMedia: 'Sociālie tīkli',
      referral: 'Man ir ieteikuma kods',
      other: 'Cits',
      defaultMessage: 'Izvēlieties variantu',
      buttonText: 'Gatavs',
      title: 'Kā jūs par mums uzzinājāt?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Vārds', invalidName: 'Nederīgs vārds' },
    EmailInput: { invalid: 'Nederīgs e-pasts' },
    PasswordForEmail: {
      invalid: 'Nederīga parole',
      noMatch: 'Paroles nesakrīt',
      password: 'Parole',
      forgot: 'Aizmirsāt paroli?',
      requirements: {
        minLength: 'Vismaz 6 rakstzīmes',
        number: 'Ietver ciparu',
        letter: 'Ietver burtu',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Saglabāt iestatījumus',
    saved: 'Saglabāts!',
    error: 'Radās kļūda. Lūdzu, mēģiniet vēlāk',
  },
  LanguageSelect: {
    try: 'Izmēģiniet: {{language}}',
    maybe: 'Varbūt {{language}}?',
    accentSelectPrompt1: 'Izvēlieties, kuru valodu mācīties',
    motherTongue: 'Kādā valodā jūs runājat?',
  },
  LevelSelect: { levelSelectLabel: 'Izvēlieties savu valodas līmeni' },
  SettingsTabs: {
    DisplayTab: { title: 'Nakts režīms' },
    NotificationTab: {
      reminderTitle: 'Atgādinājumi',
      timeFormat: { am: '{{h}} priekšp.', pm: '{{h}} pēcp.', military: '{{h}}:00' },
      reminderTime: 'Ērtākais laiks',
      permissionPopUp: {
        close: 'Aizvērt',
        settings: 'Iestatījumi',
        textShown1:
          'Lai sūtītu atgādinājumus, mums vajadzīga jūsu piekrišana. Lūdzu, ieslēdziet paziņojumus ierīces iestatījumos.',
        title: 'Paziņojumi',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Jaunā parole',
      password2Label: 'Atkārtojiet jauno paroli',
    },
    FeedbackTab: {
      desc1: 'Pastāstiet, ko domājat par lietotni {{appName}}.',
      buttonLabel: 'Sūtīt atsauksmi',
    },
    LanguageTab: { title: 'Valoda', errorSaving: 'Kaut kas nogāja greizi' },
    PrivacyTab: {
      deleteHeading: 'Konta dzēšana',
      deleteDesc: 'Pēc konta dzēšanas visi jūsu dati tiks zaudēti.',
      buttonLabel: 'Dzēst kontu',
      logoutHeading: 'Iziešana no konta',
      logoutButtonLabel: 'Iziet',
      logoutModal: {
        title: 'Iziešana',
        text: 'Vai tiešām vēlaties iziet?',
        cancel: 'Atcelt',
        logout: 'Iziet',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Vēl nejūtaties droši, runājot brīvi? Izmēģiniet vadīto režīmu!',
      close: 'Aizvērt',
      switch: 'Pārslēgt tagad',
      title: 'Vadītais režīms',
    },
    LanguageModal: {
      title: 'Ko vēlaties mācīties?',
      studying: 'Pašlaik mācāties:',
      started: 'Iesāktās valodas:',
      notYetStarted: 'Vēl neiesāktās valodas:',
      button: 'Gatavs',
    },
    wordElementModal: { ok: 'Labi', example: 'Piemērs' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Saite nokopēta starpliktuvē',
      title: 'Kopīgot sarunas tekstu',
      close: 'Aizvērt',
      email: {
        title: 'E-pasts',
        subject1: '{{appName}} sarunas teksts',
        body2:
          'Sveiki!\n\nMan tikko lietotnē {{appName}} bija saruna par tēmu "{{about}}", un vēlos padalīties ar saiti uz tās tekstu.\n\nSaite: {{url}}\n\nVisu labu!\n{{name}}',
      },
      view: { title: 'Skatīt' },
      whatsapp: {
        body2:
          'Apskatiet sarunu par tēmu "{{about}}", kas man tikko bija lietotnē {{appName}}!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Atjauninājums ir gatavs ✨',
      desc1: 'Fonā ir lejupielādēts atjauninājums, un lietotne {{appName}} ir jārestartē',
      button: 'Restartēt',
    },
    ChatSettingsModal: {
      close: 'Aizvērt',
      ttsRow: 'Runas ātrums',
      autorecordRow: 'Automātiska ierakstīšana',
      autorecordRowDesc: 'Mikrofons sāk ierakstīt, tiklīdz MI beidz runāt.',
      autoSubmitRow: 'Automātiska sūtīšana',
      autoSubmitRowDescSeconds: 'sekundes',
      autoSubmitRowDesc: 'Sūtīt ziņu automātiski <b></b> pēc tam, kad beidzat runāt.',
      autoSubmitRowDescDont: '<b>Nesūtīt</b> ziņu automātiski',
      audioOnlyRow: 'Tikai audio',
      pronunciation: 'Rādīt izrunu',
      autoExpandSuggestion1: 'Vienmēr rādīt labojumus',
      title: 'Čata iestatījumi',
      free: 'Brīvs',
      guided: 'Vadīts',
      mode: 'Režīms',
      keyboardShortcuts: 'Skatīt visus īsinājumtaustiņus',
      seeKeyboardShortcuts: 'Taustiņi',
    },
    KeyboardShortcutsModal: {
      title: 'Īsinājumtaustiņi',
      spaceKey: 'Atstarpes taustiņš',
      recordingStart: 'Sākt ierakstīšanu',
      sendMessage: 'Sūtīt ziņu',
      openSettings: 'Atvērt čata iestatījumus',
      openTasks: 'Atvērt uzdevumus',
      openTranslator: 'Atvērt tulkotāju',
      openFeedback: 'Atvērt atsauksmes',
      openHints: 'Atvērt padomus',
      openShareScene: 'Atvērt "Kopīgot ainu"',
      toggleTutorMode: 'Pārslēgt pasniedzēja režīmu',
      replayLastMessage: 'Atskaņot pēdējo ziņu vēlreiz',
      close: 'Aizvērt',
    },
    ReauthModal: { reauthTitle: 'Piesakieties vēlreiz' },
    FeedbackModal: {
      sendFeedback1: 'Sūtiet atsauksmi {{appName}} komandai 😊',
      title: 'Dalieties savās domās',
      likeLabel1: 'Kas jums patīk lietotnē {{appName}}?',
      likePlaceholder1: 'Man patīk, ka...',
      dislikeLabel1: 'Kas jums nepatīk lietotnē {{appName}}?',
      dislikePlaceholder1: 'Es vēlētos, lai...',
      submitButton: 'Iesniegt',
      closeButton: 'Aizvērt',
      howSad: {
        title1: 'Kā jūs justos, ja vairs nevarētu izmantot lietotni {{appName}}?',
        options: { 0: 'Ļoti vīlies', 1: 'Mazliet vīlies', 2: 'Nemaz nebūtu vīlies' },
      },
      randomThanks: { 0: 'Paldies!😃', 1: 'Mēs to izskatīsim!😊', 2: 'Mēs to novērtējam!😁' },
    },
    PasswordResetModal: {
      title: 'Paroles atiestatīšana',
      desc: 'Ievadiet e-pasta adresi, un mēs nosūtīsim saiti paroles atiestatīšanai.',
      descSent:
        'Atiestatīšanas saite nosūtīta uz <emailAddress></emailAddress>. Lūdzu, pārbaudiet iesūtni.',
      submitButton: 'Iesniegt',
      closeButton: 'Aizvērt',
    },
    MicModal: {
      mic: 'Mikrofons',
      keyboard: 'Tastatūra',
      title: 'Iesakām mikrofonu',
      text1:
        'Lietotne {{appName}} ir veidota lietošanai ar mikrofonu. Izmantojiet tastatūru tikai tad, ja nav citas iespējas.',
      textSafari1:
        'Lietotne {{appName}} ir veidota lietošanai ar mikrofonu.\n\nDiemžēl pārlūkā Safari skaņas ierakstīšana darbojas slikti. Izmantojiet Chrome vai Firefox.',
    },
    MicPermissionModal: {
      title: 'Mikrofona atļauja',
      blocked:
        'Mikrofona atļauja nesen tika liegta un pašlaik ir bloķēta.\nTo varat ieslēgt ierīces iestatījumos.',
      source_denied: 'Ierīce liedza piekļuvi mikrofonam, lūdzu, pārbaudiet ierīces iestatījumus.',
      systemd_denied: 'Ierīce liedza piekļuvi mikrofonam, lūdzu, pārbaudiet ierīces iestatījumus.',
      unavailable:
        'Jūsu ierīcei nav mikrofona.\nVarat izmantot lietotni {{appName}} ar tastatūru, taču iespējas būs ierobežotas.',
      denied:
        'Runas atpazīšanai lietotnei {{appName}} vajadzīga piekļuve mikrofonam. Ieslēdziet to ierīces iestatījumos.',
      text2: 'Runas atpazīšanai lietotnei {{appName}} vajadzīga piekļuve mikrofonam.',
      buttonPositive: 'Atļaut',
      buttonNegative: 'Atcelt',
      ok: 'Labi',
    },
    SignupModal: {
      title: 'Izveidojiet bezmaksas kontu',
      desc: 'Reģistrējieties, lai piekļūtu vēl citām sarunām.',
    },
    TutorIntroModal: {
      title1: 'Pasniedzēja režīms',
      desc1:
        'Ja jums ir jautājumi par gramatiku vai vārdiem, nospiediet to pašu pogu, ko tikko, un pajautājiet man, savam MI pasniedzējam. Lai būtu vieglāk, es runāšu jūsu valodā ({{knownLanguage}}).',
      button: 'Labi zināt',
    },
  },
  OpenInboxButton: { openInbox: 'Atvērt iesūtni', whichEmail: 'Kuru e-pasta lietotni izmantojat?' },
  LoginView: {
    signup: 'Reģistrēties',
    login: 'Pieteikties',
    repeatPassword: 'Atkārtojiet paroli',
    noAccount: 'Nav konta?',
    haveAccount: 'Jau ir konts?',
    errorMessage: {
      emailInUse: 'Šis e-pasts jau tiek izmantots. Mēģiniet pieteikties.',
      passwordInUse: 'Šie pieteikšanās dati jau pieder citam kontam. Mēģiniet pieteikties.',
      credentialsUnknown: 'Nepareizs e-pasts vai parole. Lūdzu, mēģiniet vēlreiz.',
      passwordWrong: 'Nepareiza parole. Lūdzu, mēģiniet vēlreiz.',
      email: 'Ar šo adresi jau ir saistīts e-pasta konts. Mēģiniet pieteikties ar to.',
      google: 'Ar šo adresi jau ir saistīts Google konts. Mēģiniet pieteikties ar to.',
      apple: 'Ar šo adresi jau ir saistīts Apple konts. Mēģiniet pieteikties ar to.',
      unknown: 'Radās nezināma kļūda. Lūdzu, mēģiniet vēlreiz',
    },
    SignUpButtons: {
      continue: 'Turpināt',
      login: 'Pieteikties',
      signup: 'Reģistrēties',
      continueGoogle: 'Turpināt ar Google',
      continueApple: 'Turpināt ar Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'MI veidota aina',
        desc: 'Šo ainu MI izveidoja, balstoties uz jūsu iepriekšējām sarunām.',
        ok: 'Labi',
      },
      custom: {
        title: 'MI veidots attēls',
        desc: 'Šo attēlu izveidoja MI. Ja tas šķiet nepiemērots, lūdzu, ziņojiet.',
        report: 'Ziņot',
        ok: 'Labi',
      },
      predefined: {
        title: 'MI veidots attēls',
        desc: 'Šis MI veidotais attēls palīdzēs iztēloties sarunu un vietu, kur tā notiek.',
        ok: 'Labi',
      },
    },
  },
  LegalModal: {
    text: 'Tāpat kā citām lietotnēm, mums ir <linkTerms>Lietošanas noteikumi</linkTerms> un <linkPrivacy>Konfidencialitātes politika</linkPrivacy>.',
    checkbox: 'Piekrītu',
    button: 'Turpināt',
  },
  posTranslations: {
    adjective: 'īpašības vārds',
    preposition: 'prievārds',
    adverb: 'apstākļa vārds',
    verb: 'darbības vārds',
    conjunction: 'saiklis',
    interjection: 'izsauksmes vārds',
    noun: 'lietvārds',
    numeral: 'skaitļa vārds',
    particle: 'partikula',
    pronoun: 'vietniekvārds',
    punctuation: 'pieturzīme',
    symbol: 'simbols',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Liels atjauninājums!',
      great: 'Lieliski!',
      infos: {
        0: {
          title: 'Tieši jums',
          description: 'Sarunas tagad top tieši jums un atbilst tam, ko mācāties.',
        },
        1: {
          title: 'Prasmes',
          description: 'Katra saruna trenē dažas prasmes, un jūs redzat, cik tālu esat ticis.',
        },
        2: {
          title: 'Līmeņi',
          description: 'Mācieties pēc visā pasaulē atzītajiem CEFR valodas prasmes standartiem.',
        },
        3: {
          title: 'Sērijas un nozīmītes',
          description: 'Trenējieties regulāri, lai audzētu sēriju un pelnītu nozīmītes.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Lieliski!',
      text: 'Jauns gads, jauni mēs: tas pats MI pasniedzējs, tikai ar jaunu vārdu un dizainu:',
      introductio1n: 'Laipni lūdzam lietotnē {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Ar pasniedzēju runājiet šajā valodā: {{knownLanguage}}',
    toastBack: 'Ar sarunu biedru runājiet šajā valodā: {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Laipni lūdzam lietotnē {{appName}}!',
      description: 'Šeit varat trenēt valodu ar savu personīgo MI pasniedzēju',
    },
    1: {
      title: 'Trenējiet valodu brīvās sarunās',
      description: 'Sekojiet MI sarunas gaitai vai virziet to ar savām atbildēm.',
    },
    2: {
      title: 'Attīstiet prasmes',
      description:
        'Katra saruna ir pielāgota konkrētām prasmēm. Pēc sarunas redzat, cik daudz esat tās uzlabojis.',
    },
    3: {
      title: 'Iestrēgāt? Jautājiet MI pasniedzējam!',
      description: 'MI pasniedzējs novērtē jūsu gramatiku, izrunu un vārdu krājumu.',
    },
    continue: 'Turpināt',
    start: 'Sāksim!',
  },
};
