/**
 * Holds Estonian interface text as a single nested constant, keyed by component and then by state,
 * option or error case; it contains only literals, so a lookup is plain property access. Keys,
 * double-brace names and tag names must stay unchanged in translation, while words between tags,
 * as in linkTerms, are translatable. Values are inserted as given: h = 7 turns the military format
 * into "7:00", so any zero padding must happen beforehand. Numbered groups are objects without a
 * length, and Tutorial mixes steps 0 to 3 with continue and start, so counting its keys gives 6,
 * not 4 steps.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ups',
    errorMessage: 'Tekkis viga. Palun proovige hiljem uuesti',
    slowMessage: 'See võtab oodatust kauem aega. Palun oodake või proovige hiljem uuesti',
    chatType: {
      placement: 'Tasemetest',
      tutor: 'Õpetaja seanss',
      custom: 'Kohandatud vestlus',
      personalized: 'Vestlus',
    },
    chatTitle: {
      waiting: 'Vestluse laadimine...',
      placement: 'Kohtumine uue sõbraga',
      custom: 'Kas soovite rääkida millestki muust?',
    },
    chatDescription: { placement: 'Alusta uue keele õppimist vestlusega, mis määrab sinu taseme.' },
    modalTitle: {
      placement: 'Leia oma lähtepunkt',
      personalized: 'Isikupärastatud vestlus',
      tutor: 'Juhendaja seanss',
      custom: 'Kohandatud vestlus',
    },
    modalDescription: {
      placement:
        'See tasemetest on tavaline vestlus. Lihtsalt räägi ja pärast saad teada, milline tase sulle sobib.',
      personalized: 'Oskused, mida sa arendad:',
      custom:
        'Räägi, millest soovid: sina valid teema, inimese ja koha.\nPraegu pole mõtteid? Lase meil end üllatada.',
      tutor:
        'Juhendaja seanss on vestlus sinu juhendajaga. Küsi kõike, mida soovid keele kohta teada.',
    },
    modalButtons: { start: 'Start', moreDetails: 'üksikasjad' },
    customSceneCard: {
      title: 'Midagi muud',
      description: 'Kas soovid rääkida millestki kindlast?',
      buttonYes: 'Jah',
      buttonNo: 'Ei',
    },
  },
  SkillProgressCard: { skill: 'Oskus', mastered: 'Omandatud' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Valige oma "{{learnLanguage}}" tase',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Vali keel...' },
  AchievementBadge: {
    level: 'Tasand',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Sinu järgmine eesmärk',
      nothingToSee: 'Siin pole veel midagi',
      nothingToSeeDesc: 'Alusta vestlust ja näed siin oma edusamme.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Esita',
      title: { default: 'Konstrueerige lause', success: 'Õige!', mistake: 'Proovige uuesti!' },
      hint: 'Hangi vihje',
    },
    pronunciation: {
      title: {
        default: 'Ütle...',
        analyzing: 'Analüüsin',
        listening: 'Kuulamine',
        mistake: 'Peaaegu, proovige uuesti',
        success: 'Hea töö!',
        skip: 'Jätan vahele...',
      },
      continue: 'Jätka',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Laadi transkriptsioon alla',
    shareTranscriptShort: 'Laadi alla',
    generatingTranscript: 'PDF-i loomine...',
  },
  DownloadAppBanner: { desc1: '{{appName}} on rakenduses parem.', callToAction: 'Hangi' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Palun keerake heli valjemaks' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Mõni teema meeles?',
      withPlaceholder: 'sõber?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Sega',
      about: 'Vestlus teemal',
      with: 'koos',
      in: 'Koht',
      start: 'Alusta',
      unsafeScene: 'See Stseen tundub kummaline, proovige uuesti.',
      topicRequired: 'Vajalik on teema',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'saada', invalidName: 'Vale nimi', edit: 'Muuda' },
    },
    ChatMessage: {
      correctMe: 'Paranda',
      original: 'Algne',
      corrected: 'Parandatud',
      loading: 'Kontrollin teie sõnumit...',
      translationIssue: 'Ma ei ole kindel, kuidas seda sõnumit tõlkida 😔',
      literalTranslation1: 'Tõlge kontekstis:',
      explanationLoading: 'Mõtlen...',
      longerThanExpected: 'See võtab oodatust kauem aega...',
      suggestion: 'Soovitus',
      error:
        'Hmm, ma ei ole kindel, miks ma seda muudatust soovitan 🤔. Muidu tundub natuke imelik.',
      unknown1: 'Ma pole kindel',
      failed: 'Ei ole saadaval 🙈',
      sayThis: 'Ma pole kindel, kas tahtsite öelda seda?',
      noExplanation: 'Vabandust, ma ei suutnud sellele selgitust koostada.',
      success: {
        0: 'Suurepärane!',
        1: 'Täiuslik!',
        2: 'Väga hea!',
        3: 'Vahva!',
        4: 'Tore!',
        5: 'Hästi tehtud!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Kontrolli olekut', checking: 'Kontrollin...' },
  ChatBigWrapper: { helperTitle: 'Kas vajad abi?', helperTooltip2: '🚨 Hangi <b>abi</b> siit.' },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Sõnum',
        inputPlaceholderWriteLoading: 'Üks hetk...',
        inputPlaceholderTutor: {
          0: 'Esitage oma juhendajale küsimus...',
          1: 'Küsige juhendajalt, kuidas moodustada minevikku...',
          2: 'Küsige juhendajalt, kuidas öelda "Minu nimi on"...',
          3: 'Küsige juhendajalt, kas öeldu kõlab loomulikult...',
          4: 'Küsige juhendajalt, kuidas tegusõna pöörata...',
          5: 'Küsige juhendajalt kõnekeelsete väljendite näiteid...',
          6: 'Paluge juhendajal selgitada grammatikareeglit...',
          7: 'Küsige juhendajalt, kuidas vestluses lauseid ehitada...',
          8: 'Küsige juhendajalt keele kultuuritavade kohta...',
          9: 'Küsige juhendajalt, kuidas tundeid väljendada...',
          10: 'Küsige juhendajalt levinud fraaside ja idioomide kohta...',
        },
        inputPlaceholderLastMessageActions: 'Jätkamiseks kasutage ülal olevaid nuppe.',
        recordingFailed: 'Midagi läks valesti, proovige uuesti..',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Salvestamine käib, ütle midagi!',
      GuidedInputCard: { switchToFree: 'Räägi vabalt', loading: 'Mõtlen...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'rohkem abi',
        taskList: { title: 'Ülesanded' },
        hint: {
          title: 'Vihjed',
          moreHints: 'Rohkem vihjeid',
          noHints: 'Vihjeid ei ole saadaval.',
          loadingHints: 'Vihjete laadimine...',
          wait: 'Ootan vastust...',
        },
        share: { title: 'Jaga stseen' },
        translate: { title: 'Tõlkija', loading: 'Laadimine...' },
        feedback: { title: 'Tagasiside' },
      },
    },
    PreChat: { startConvo: 'Alusta vestlust', moreDetails: 'üksikasjad' },
  },
  ShareScene: {
    copy: 'Kopeeri lõikelauale',
    share: 'Jaga',
    loading: 'Laadimine...',
    desc: 'Jaga stseeni kellegagi',
    disclaimer: '🤫 Psst, jagatakse ainult stseeni, mitte seda, mida sa ütlesid.',
    shareTranscriptCopied: 'Link kopeeriti lõikelauale',
    shareDesc1:
      "Alustage õppimist {{appName}}'i tehisintellekti juhendaja dünaamiliste vestluste abil!",
    shareTitle: 'Õppige keelt vestluses teemal "{{about}}"',
    shareDialog: {
      title1: 'Proovige seda vestlust ({{language}}) rakenduses {{appName}}!',
      message1:
        'Ma just pidasin vestluse "{{about}}" kohta ({{language}}) rakenduses {{appName}}. Proovige seda ise!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Ülesanded märgitakse täitmisel automaatselt tehtuks.',
    noTasks: 'Selles vestluses ei ole ülesandeid.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Valige oma tase',
      buttonText: 'Valmis',
      title: 'Milline on sinu tase?',
    },
    howDidYouHearAboutUs: {
      friends: 'Sõbrad ja perekond',
      google: 'Google',
      newsBlogs: 'Uudised või blogi',
      socialMedia: 'Sotsiaalmeedia',
      referral: 'Mul on viitekood',
      other: 'Muud',
      defaultMessage: 'Valige valik',
      buttonText: 'Valmis',
      title: 'Kuidas te meist kuulsite?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Eesnimi', invalidName: 'Vale nimi' },
    EmailInput: { invalid: 'Vigane e-posti aadress' },
    PasswordForEmail: {
      invalid: 'Vale salasõna',
      noMatch: 'Paroolid ei sobi',
      password: 'Parool',
      forgot: 'Kas unustasid parooli?',
      requirements: {
        minLength: 'Sisaldab vähemalt 6 märki',
        number: 'Sisaldab numbrit',
        letter: 'Sisaldab tähte',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Salvesta seaded',
    saved: 'Salvestatud!',
    error: 'Tekkis viga. Palun proovige hiljem uuesti',
  },
  LanguageSelect: {
    try: 'Proovi: {{language}}',
    maybe: 'Võib-olla {{language}}?',
    accentSelectPrompt1: 'Vali keel, mida õppida',
    motherTongue: 'Mis keelt te räägite?',
  },
  LevelSelect: { levelSelectLabel: 'Valige oma keeletase' },
  SettingsTabs: {
    DisplayTab: { title: 'Öörežiim' },
    NotificationTab: {
      reminderTitle: 'Meeldetuletused',
      timeFormat: { am: '{{h}} am', pm: '{{h}} pm', military: '{{h}}:00' },
      reminderTime: 'Sobivaim aeg',
      permissionPopUp: {
        close: 'Sulge',
        settings: 'Seaded',
        textShown1:
          'Meeldetuletuste saatmiseks vajame teie nõusolekut. Palun lubage seadme seadetes tõuketeated.',
        title: 'Luba',
      },
    },
    AccountSettingsTab: { password1Label: 'Uus parool', password2Label: 'Korda uut parooli' },
    FeedbackTab: {
      desc1: 'Ütle meile, mida sa rakendusest {{appName}} arvad.',
      buttonLabel: 'Saada tagasiside',
    },
    LanguageTab: { title: 'Keel', errorSaving: 'Midagi läks valesti' },
    PrivacyTab: {
      deleteHeading: 'Konto kustutamine',
      deleteDesc: 'Konto kustutamisel lähevad kõik teie andmed kaotsi.',
      buttonLabel: 'Kustuta konto',
      logoutHeading: 'Kontolt väljalogimine',
      logoutButtonLabel: 'Logi välja',
      logoutModal: {
        title: 'Väljalogimine',
        text: 'Kas soovite kindlasti välja logida?',
        cancel: 'Tühista',
        logout: 'Logi välja',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Kas vabalt rääkimine tundub veel ebamugav? Proovi juhendatud režiimi!',
      close: 'Sulge',
      switch: 'Vaheta kohe',
      title: 'Juhendatud režiim',
    },
    LanguageModal: {
      title: 'Mida soovid õppida?',
      studying: 'Praegu õpid:',
      started: 'Alustatud keeled:',
      notYetStarted: 'Veel alustamata keeled:',
      button: 'Valmis',
    },
    wordElementModal: { ok: 'Ok', example: 'Näide' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link kopeeriti lõikelauale',
      title: 'Jaga ärakirja',
      close: 'Sulge',
      email: {
        title: 'E-post',
        subject1: '{{appName}} vestluse ärakiri',
        body2:
          'Tere,\n\nPidasin just rakenduses {{appName}} vestluse teemal "{{about}}" ja tahtsin teiega jagada linki selle transkriptile.\n\nLink: {{url}}\n\nKõike head,\n{{name}}',
      },
      view: { title: 'Vaata' },
      whatsapp: {
        body2:
          'Vaadake vestlust, mis mul just rakenduses {{appName}} teemal "{{about}}" oli!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Värskendus on valmis ✨',
      desc1: 'Taustal laaditi alla uus värskendus ja {{appName}} tuleb uuesti käivitada',
      button: 'Taaskäivita',
    },
    ChatSettingsModal: {
      close: 'Sulge',
      ttsRow: 'Kõne kiirus',
      autorecordRow: 'Automaatne salvestamine',
      autorecordRowDesc: 'Mikrofon hakkab salvestama kohe, kui AI on rääkimise lõpetanud.',
      autoSubmitRow: 'Automaatne saatmine',
      autoSubmitRowDescSeconds: 'sekundit',
      autoSubmitRowDesc: 'Saatke oma sõnum automaatselt <b></b> pärast kõne lõpetamist.',
      autoSubmitRowDescDont: '<b>Ära</b> saada sõnumit automaatselt',
      audioOnlyRow: 'Ainult heli',
      pronunciation: 'Näita hääldust',
      autoExpandSuggestion1: 'Näita alati korrektsiooni',
      title: 'Vestluse seaded',
      free: 'Vaba',
      guided: 'Juhendatud',
      mode: 'Režiim',
      keyboardShortcuts: 'Vaata kõiki klaviatuuri otseteid',
      seeKeyboardShortcuts: 'Otseteed',
    },
    KeyboardShortcutsModal: {
      title: 'Klaviatuuri otseteed',
      spaceKey: 'Tühikuklahv',
      recordingStart: 'Salvestuse alustamine',
      sendMessage: 'Sõnumi saatmine',
      openSettings: 'Avage vestluse seaded',
      openTasks: 'Avage ülesanded',
      openTranslator: 'Ava tõlkija',
      openFeedback: 'Ava tagasiside',
      openHints: 'Ava vihjed',
      openShareScene: "Ava 'Jaga stseeni'",
      toggleTutorMode: 'Vaheta juhendaja režiimi',
      replayLastMessage: 'Viimase sõnumi kordamine',
      close: 'Sulge',
    },
    ReauthModal: { reauthTitle: 'Palun logige uuesti sisse' },
    FeedbackModal: {
      sendFeedback1: 'Saada tagasiside {{appName}} meeskonnale 😊',
      title: 'Vajame teie tagasisidet!',
      likeLabel1: 'Mis sulle {{appName}} juures meeldib?',
      likePlaceholder1: 'Mulle meeldib, et...',
      dislikeLabel1: 'Mis sulle {{appName}} juures ei meeldi?',
      dislikePlaceholder1: 'Sooviksin, et...',
      submitButton: 'Saada',
      closeButton: 'Sulge',
      howSad: {
        title1: 'Kuidas te tunneksite end, kui te ei saaks enam kasutada rakendust {{appName}}?',
        options: { 0: 'Väga pettunud', 1: 'Mõnevõrra pettunud', 2: 'Ei ole pettunud' },
      },
      randomThanks: { 0: 'Aitäh!', 1: 'Uurime seda!', 2: 'Hindame seda väga!' },
    },
    PasswordResetModal: {
      title: 'Parooli lähtestamine',
      desc: 'Sisestage oma e-posti aadress ja me saadame teile parooli lähtestamise lingi.',
      descSent:
        'Lähtestamislink saadeti aadressile <emailAddress></emailAddress>. Palun kontrollige oma postkasti.',
      submitButton: 'Saada',
      closeButton: 'Sulge',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Klaviatuur',
      title: 'Soovitame mikrofoni',
      text1:
        '{{appName}} on ehitatud kasutamiseks koos mikrofoniga. Kasutage klaviatuuri ainult siis, kui teil ei ole muud võimalust.',
      textSafari1:
        "{{appName}} on loodud kasutamiseks koos mikrofoniga.\n\n Kahjuks ei tööta Safari brauser hästi heli salvestamisel. Kasutage selle asemel Chrome'i või Firefoxi.",
    },
    MicPermissionModal: {
      title: 'Mikrofoni luba',
      blocked:
        'Mikrofoni kasutamine keelati hiljuti ja on praegu blokeeritud.\nSaate selle seadme seadetes käsitsi lubada.',
      source_denied:
        'Teie seade keelas juurdepääsu mikrofonile, palun kontrollige oma seadme seadeid.',
      systemd_denied:
        'Teie seade keelas juurdepääsu mikrofonile, palun kontrollige oma seadme seadeid.',
      unavailable:
        'Teie seadmel ei ole mikrofoni.\nSaate rakendust {{appName}} kasutada klaviatuuriga, kuid võimalused on piiratud.',
      denied:
        'Häältuvastuseks vajab {{appName}} juurdepääsu teie mikrofonile. Selle lubamiseks kontrollige oma seadme seadeid.',
      text2: 'Häältuvastuseks vajab {{appName}} juurdepääsu teie mikrofonile.',
      buttonPositive: 'Lubage',
      buttonNegative: 'Tühista',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Registreeru jätkamiseks',
      desc: 'Registreeru, et pääseda juurde rohkematele vestlustele ja isegi luua oma vestlused. See on tasuta ja ülikiire.',
    },
    TutorIntroModal: {
      title1: 'Õpetaja režiim',
      desc1:
        'Kui teil on küsimusi grammatika või sõnavara kohta, võite klõpsata nupule, mida just vajutasite, ja küsida minult, teie tehisintellekti juhendajalt. Et asi oleks lihtsam, räägin ma teie keeles ({{knownLanguage}}).',
      button: 'Hea teada',
    },
  },
  OpenInboxButton: { openInbox: 'Ava postkast', whichEmail: 'Millist meilirakendust te kasutate?' },
  LoginView: {
    signup: 'Registreeru',
    login: 'Logi sisse',
    repeatPassword: 'Korda parooli',
    noAccount: 'Sul pole kontot?',
    haveAccount: 'Sul on juba konto?',
    errorMessage: {
      emailInUse: 'See e-posti aadress on juba kasutusel. Proovige selle asemel sisse logida.',
      passwordInUse:
        'Need sisselogimisandmed kuuluvad juba teisele kontole. Proovige selle asemel sisse logida.',
      credentialsUnknown: 'E-post või parool on vale. Palun proovige uuesti.',
      passwordWrong: 'Parool on vale. Palun proovige uuesti.',
      email:
        'Teil on juba selle e-posti aadressiga seotud e-posti konto. Proovige sellega sisse logida.',
      google:
        "Teil on juba selle e-posti aadressiga seotud Google'i konto. Proovige sellega sisse logida.",
      apple:
        "Teil on juba selle e-posti aadressiga seotud Apple'i konto. Proovige sellega sisse logida.",
      unknown: 'Tekkis tundmatu viga. Palun proovige uuesti',
    },
    SignUpButtons: {
      continue: 'Jätka',
      login: 'Logi sisse',
      signup: 'Registreeru',
      continueGoogle: "Jätka Google'iga",
      continueApple: "Jätka Apple'iga",
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'AI loodud stseen',
        desc: 'See on AI loodud stseen, mis põhineb teie varasematel vestlustel.',
        ok: 'Ok',
      },
      custom: {
        title: 'AI genereeritud pilt',
        desc: 'See pilt on AI loodud. Kui arvate, et see on sobimatu, palun teatage sellest.',
        report: 'Teatage',
        ok: 'Ok',
      },
      predefined: {
        title: 'AI genereeritud pilt',
        desc: 'See tehisintellekti loodud pilt peaks andma teile rohkem konteksti vestluse kohta ja selle kohta, kus see toimub.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Olen lugenud ja nõustun <linkTerms>teenustingimustega</linkTerms> ja <linkPrivacy>privaatsuspoliitikaga</linkPrivacy>.',
    checkbox: 'Nõustun',
    button: 'Jätka',
  },
  posTranslations: {
    adjective: 'omadussõna',
    preposition: 'prepositsioon',
    adverb: 'adverb',
    verb: 'verb',
    conjunction: 'konjunktsioon',
    interjection: 'interjektsioon',
    noun: 'nimisõna',
    numeral: 'arvsõna',
    particle: 'partikkel',
    pronoun: 'pronoomen',
    punctuation: 'kirjavahemärk',
    symbol: 'sümbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Suur uuendus!',
      great: 'Suurepärane!',
      infos: {
        0: {
          title: 'Just sinule',
          description: 'Vestlused kirjutatakse nüüd just sulle ja need sobivad sellega, mida õpid.',
        },
        1: {
          title: 'Oskused',
          description: 'Iga vestlus treenib mõnda oskust ja sa näed, kui kaugele oled jõudnud.',
        },
        2: {
          title: 'Tasandid',
          description: 'Õpi üle maailma tunnustatud CEFR-i keeleoskustasemete järgi.',
        },
        3: {
          title: 'Seeriad ja märgid',
          description: 'Harjuta järjepidevalt, et kasvatada seeriat ja teenida märke.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Suurepärane!',
      text: 'Uus aasta, uued meie - sama AI Tutor, uue nime ja kujundusega:',
      introductio1n: 'Tere tulemast rakendusse {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Räägi juhendajaga selles keeles: {{knownLanguage}}',
    toastBack: 'Rääkige oma vestluspartneriga selles keeles: {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Tere tulemast rakendusse {{appName}}!',
      description: 'Siin saad harjutada keelt oma isikliku AI juhendajaga',
    },
    1: {
      title: 'Harjuta keelt vabas vestluses',
      description: 'Lase AI-l vestlust juhtida või suuna seda oma vastustega.',
    },
    2: {
      title: 'Arenda oskusi',
      description:
        'Iga vestlus keskendub kindlatele oskustele. Pärast vestlust näed, kui palju oled neis arenenud.',
    },
    3: {
      title: 'Jäid hätta? Küsi oma AI juhendajalt!',
      description: 'AI juhendaja annab sulle tagasisidet grammatika, häälduse ja sõnavara kohta.',
    },
    continue: 'Jätka',
    start: 'Alustame!',
  },
};
