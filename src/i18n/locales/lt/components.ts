/**
 * Holds Lithuanian interface texts as a tree whose key paths, numbered ones included, have to
 * match the English tree. Wording and word order are free, but `{{…}}` names, tags and `\n` are
 * compared with English by the locale test, so a translated placeholder name or a dropped line
 * break fails there. Lithuanian nouns change their endings by case, while inserted values arrive
 * as they are. Many sentences therefore let a neighbouring word carry the case, as in
 * `programėlėje {{appName}}`, or set the value apart, as in `šia kalba: {{knownLanguage}}`. Keep
 * that when rewording.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Oi',
    errorMessage: 'Įvyko klaida. Bandykite vėliau',
    slowMessage: 'Tai trunka ilgiau, nei tikėtasi. Palaukite arba bandykite vėliau',
    chatType: {
      placement: 'Lygio nustatymo testas',
      tutor: 'Pamoka su dėstytoju',
      custom: 'Laisvas pokalbis',
      personalized: 'Pokalbis',
    },
    chatTitle: {
      waiting: 'Įkeliamas pokalbis...',
      placement: 'Pažintis su nauju draugu',
      custom: 'Norite pasikalbėti apie ką nors kita?',
    },
    chatDescription: { placement: 'Pradėkite mokytis naujos kalbos nuo lygio nustatymo pokalbio.' },
    modalTitle: {
      placement: 'Sužinokite, nuo ko pradėti',
      personalized: 'Jums pritaikytas pokalbis',
      tutor: 'Pamoka su dėstytoju',
      custom: 'Laisvas pokalbis',
    },
    modalDescription: {
      placement:
        'Šis lygio nustatymo testas yra įprastas pokalbis. Tiesiog kalbėkite, o paskui sužinosite, kuris lygis jums tinka.',
      personalized: 'Įgūdžiai, kuriuos lavinsite:',
      custom:
        'Kalbėkite apie ką tik norite: patys pasirinkite temą, pašnekovą ir vietą.\nNeturite minčių? Leiskite jus nustebinti.',
      tutor:
        'Šioje pamokoje kalbatės su savo dėstytoju. Klauskite visko, ką norite sužinoti apie kalbą.',
    },
    modalButtons: { start: 'Pradėti', moreDetails: 'išsamiau' },
    customSceneCard: {
      title: 'Kas nors kita',
      description: 'Norite pasikalbėti apie ką nors konkretaus?',
      buttonYes: 'Taip',
      buttonNo: 'Ne',
    },
  },
  SkillProgressCard: { skill: 'Įgūdis', mastered: 'Įvaldytas' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Pasirinkite savo "{{learnLanguage}}" lygį',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Pasirinkite kalbą...' },
  AchievementBadge: {
    level: 'Lygis',
    modal: { ok: 'Gerai' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Dabar lavinate',
      nothingToSee: 'Čia kol kas nieko nėra',
      nothingToSeeDesc: 'Pradėkite pokalbį ir čia matysite savo pažangą.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Pateikti',
      title: {
        default: 'Sudėliokite sakinį',
        success: 'Teisingai!',
        mistake: 'Bandykite dar kartą!',
      },
      hint: 'Užuomina',
    },
    pronunciation: {
      title: {
        default: 'Pasakykite...',
        analyzing: 'Analizuoju',
        listening: 'Klausausi',
        mistake: 'Beveik, dar kartą',
        success: 'Puikiai!',
        skip: 'Praleidžiama...',
      },
      continue: 'Tęsti',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Atsisiųsti pokalbio tekstą',
    shareTranscriptShort: 'Atsisiųsti',
    generatingTranscript: 'Kuriamas PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} geriau veikia programėlėje.', callToAction: 'Gauti' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Padidinkite garsą' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Turite temą?',
      withPlaceholder: 'draugas?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Atsitiktinai',
      about: 'Pokalbio tema',
      with: 'Pašnekovas',
      in: 'Vieta',
      start: 'Pradėti',
      unsafeScene: 'Ši scena atrodo keistai, bandykite dar kartą.',
      topicRequired: 'Įveskite temą',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: {
        send: 'siųsti',
        invalidName: 'Netinkamas vardas',
        edit: 'Redaguoti',
      },
    },
    ChatMessage: {
      correctMe: 'Ištaisyti',
      original: 'Originalas',
      corrected: 'Ištaisyta',
      loading: 'Tikrinu jūsų žinutę...',
      translationIssue: 'Nežinau, kaip išversti šią žinutę 😔',
      literalTranslation1: 'Vertimas pagal kontekstą:',
      explanationLoading: 'Galvoju...',
      longerThanExpected: 'Tai trunka ilgiau, nei tikėtasi...',
      suggestion: 'Pasiūlymas',
      error: 'Hmm, tiksliai nežinau, kodėl siūlyčiau šį pakeitimą 🤔. Tiesiog skamba kiek keistai.',
      unknown1: 'Abejoju',
      failed: 'Nepasiekiama 🙈',
      sayThis: 'Abejoju, ar norėjote pasakyti štai taip?',
      noExplanation: 'Atsiprašau, nepavyko parengti paaiškinimo.',
      success: {
        0: 'Puiku!',
        1: 'Tobula!',
        2: 'Šaunu!',
        3: 'Nuostabu!',
        4: 'Gražu!',
        5: 'Gerai padirbėta!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Tikrinti būseną', checking: 'Tikrinama...' },
  ChatBigWrapper: {
    helperTitle: 'Reikia pagalbos?',
    helperTooltip2: '🚨 Čia rasite <b>pagalbą</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Pasakykite ką nors...',
        inputPlaceholderWriteLoading: 'Luktelėkite...',
        inputPlaceholderTutor: {
          0: 'Užduokite klausimą dėstytojui...',
          1: 'Paklauskite, kaip sudaromas būtasis laikas...',
          2: 'Paklauskite, kaip pasakyti "Mano vardas"...',
          3: 'Paklauskite, ar jūsų sakinys skamba natūraliai...',
          4: 'Paklauskite, kaip asmenuoti veiksmažodį...',
          5: 'Paprašykite šnekamosios kalbos pavyzdžių...',
          6: 'Paprašykite paaiškinti gramatikos taisyklę...',
          7: 'Paklauskite, kaip pokalbyje sudaryti sakinius...',
          8: 'Paklauskite apie kultūros normas...',
          9: 'Paklauskite, kaip išreikšti jausmus...',
          10: 'Paklauskite apie dažnas frazes ar posakius...',
        },
        inputPlaceholderLastMessageActions: 'Norėdami tęsti, naudokite mygtukus viršuje.',
        recordingFailed: 'Kažkas nepavyko, bandykite dar kartą...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Jau įrašoma, pasakykite ką nors!',
      GuidedInputCard: { switchToFree: 'Kalbėti laisvai', loading: 'Galvoju...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'daugiau pagalbos',
        taskList: { title: 'Užduotys' },
        hint: {
          title: 'Užuominos',
          moreHints: 'Daugiau užuominų',
          noHints: 'Užuominų nėra.',
          loadingHints: 'Įkeliamos užuominos...',
          wait: 'Laukiama atsakymo...',
        },
        share: { title: 'Bendrinti sceną' },
        translate: { title: 'Vertėjas', loading: 'Įkeliama...' },
        feedback: { title: 'Atsiliepimai' },
      },
    },
    PreChat: { startConvo: 'Pradėkite pokalbį', moreDetails: 'išsamiau' },
  },
  ShareScene: {
    copy: 'Kopijuoti į iškarpinę',
    share: 'Bendrinti',
    loading: 'Įkeliama...',
    desc: 'Pasidalykite scena su kuo nors',
    disclaimer: '🤫 Ššš, bus bendrinama tik pati scena, o ne tai, ką sakėte.',
    shareTranscriptCopied: 'Nuoroda nukopijuota į iškarpinę',
    shareDesc1: 'Pradėkite mokytis gyvuose pokalbiuose su {{appName}} DI dėstytoju!',
    shareTitle: 'Mokykitės kalbos pokalbyje tema "{{about}}"',
    shareDialog: {
      title1: 'Išbandykite šį pokalbį ({{language}}) programėlėje {{appName}}!',
      message1:
        'Ką tik programėlėje {{appName}} kalbėjausi tema "{{about}}" ({{language}}). Išbandykite ir jūs!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Atliktos užduotys bus pažymėtos automatiškai.',
    noTasks: 'Šiame pokalbyje užduočių nėra.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Pasirinkite savo lygį',
      buttonText: 'Atlikta',
      title: 'Koks jūsų lygis?',
    },
    howDidYouHearAboutUs: {
      friends: 'Draugai ir šeima',
      google: 'Google',
      newsBlogs: 'Naujienos ar tinklaraštis',
      socialMedia: 'Socialiniai tinklai',
      referral: 'Turiu rekomendacijos kodą',
      other: 'Kita',
      defaultMessage: 'Pasirinkite variantą',
      buttonText: 'Atlikta',
      title: 'Kaip apie mus sužinojote?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Vardas', invalidName: 'Netinkamas vardas' },
    EmailInput: { invalid: 'Netinkamas el. pašto adresas' },
    PasswordForEmail: {
      invalid: 'Netinkamas slaptažodis',
      noMatch: 'Slaptažodžiai nesutampa',
      password: 'Slaptažodis',
      forgot: 'Pamiršote slaptažodį?',
      requirements: { minLength: 'Bent 6 simboliai', number: 'Yra skaitmuo', letter: 'Yra raidė' },
    },
  },
  SettingsSavedBtn: {
    save: 'Išsaugoti nustatymus',
    saved: 'Išsaugota!',
    error: 'Įvyko klaida. Bandykite vėliau',
  },
  LanguageSelect: {
    try: 'Išbandykite: {{language}}',
    maybe: 'Gal {{language}}?',
    accentSelectPrompt1: 'Pasirinkite, kokios kalbos mokytis',
    motherTongue: 'Kokia kalba kalbate?',
  },
  LevelSelect: { levelSelectLabel: 'Pasirinkite savo kalbos lygį' },
  SettingsTabs: {
    DisplayTab: { title: 'Naktinis režimas' },
    NotificationTab: {
      reminderTitle: 'Priminimai',
      timeFormat: { am: '{{h}} val. ryto', pm: '{{h}} val. popiet', military: '{{h}}:00' },
      reminderTime: 'Tinkamiausias laikas',
      permissionPopUp: {
        close: 'Uždaryti',
        settings: 'Nustatymai',
        textShown1:
          'Kad galėtume siųsti priminimus, reikia jūsų sutikimo. Įjunkite pranešimus įrenginio nustatymuose.',
        title: 'Pranešimai',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Naujas slaptažodis',
      password2Label: 'Pakartokite naują slaptažodį',
    },
    FeedbackTab: {
      desc1: 'Papasakokite, ką manote apie programėlę {{appName}}.',
      buttonLabel: 'Siųsti atsiliepimą',
    },
    LanguageTab: { title: 'Kalba', errorSaving: 'Kažkas nepavyko' },
    PrivacyTab: {
      deleteHeading: 'Paskyros ištrynimas',
      deleteDesc: 'Ištrynę paskyrą prarasite visus savo duomenis.',
      buttonLabel: 'Ištrinti paskyrą',
      logoutHeading: 'Atsijungimas nuo paskyros',
      logoutButtonLabel: 'Atsijungti',
      logoutModal: {
        title: 'Atsijungimas',
        text: 'Ar tikrai norite atsijungti?',
        cancel: 'Atšaukti',
        logout: 'Atsijungti',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Dar nedrąsu kalbėti laisvai? Išbandykite režimą su pagalba!',
      close: 'Uždaryti',
      switch: 'Perjungti dabar',
      title: 'Režimas su pagalba',
    },
    LanguageModal: {
      title: 'Ko norite mokytis?',
      studying: 'Dabar mokotės:',
      started: 'Pradėtos kalbos:',
      notYetStarted: 'Dar nepradėtos kalbos:',
      button: 'Atlikta',
    },
    wordElementModal: { ok: 'Gerai', example: 'Pavyzdys' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Nuoroda nukopijuota į iškarpinę',
      title: 'Bendrinti pokalbio tekstą',
      close: 'Uždaryti',
      email: {
        title: 'El. paštas',
        subject1: '{{appName}} pokalbio tekstas',
        body2:
          'Sveiki,\n\nką tik programėlėje {{appName}} kalbėjausi tema "{{about}}" ir noriu pasidalyti nuoroda į pokalbio tekstą.\n\nNuoroda: {{url}}\n\nGeriausi linkėjimai\n{{name}}',
      },
      view: { title: 'Peržiūrėti' },
      whatsapp: {
        body2:
          'Pažiūrėkite, kaip programėlėje {{appName}} ką tik kalbėjausi tema "{{about}}"!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Naujinys paruoštas ✨',
      desc1: 'Fone atsisiųstas naujinys, todėl programėlę {{appName}} reikia paleisti iš naujo',
      button: 'Paleisti iš naujo',
    },
    ChatSettingsModal: {
      close: 'Uždaryti',
      ttsRow: 'Kalbėjimo greitis',
      autorecordRow: 'Automatinis įrašymas',
      autorecordRowDesc: 'Mikrofonas pradeda įrašinėti, kai tik DI baigia kalbėti.',
      autoSubmitRow: 'Automatinis siuntimas',
      autoSubmitRowDescSeconds: 'sekundės',
      autoSubmitRowDesc: 'Siųsti žinutę automatiškai praėjus <b></b> po to, kai nutylate.',
      autoSubmitRowDescDont: '<b>Nesiųsti</b> žinutės automatiškai',
      audioOnlyRow: 'Tik garsas',
      pronunciation: 'Rodyti tarimą',
      autoExpandSuggestion1: 'Visada rodyti pataisymus',
      title: 'Pokalbio nustatymai',
      free: 'Laisvas',
      guided: 'Su pagalba',
      mode: 'Režimas',
      keyboardShortcuts: 'Peržiūrėti visus sparčiuosius klavišus',
      seeKeyboardShortcuts: 'Klavišai',
    },
    KeyboardShortcutsModal: {
      title: 'Spartieji klavišai',
      spaceKey: 'Tarpo klavišas',
      recordingStart: 'Pradėti įrašymą',
      sendMessage: 'Siųsti žinutę',
      openSettings: 'Atidaryti pokalbio nustatymus',
      openTasks: 'Atidaryti užduotis',
      openTranslator: 'Atidaryti vertėją',
      openFeedback: 'Atidaryti atsiliepimus',
      openHints: 'Atidaryti užuominas',
      openShareScene: 'Atidaryti "Bendrinti sceną"',
      toggleTutorMode: 'Perjungti dėstytojo režimą',
      replayLastMessage: 'Pakartoti paskutinę žinutę',
      close: 'Uždaryti',
    },
    ReauthModal: { reauthTitle: 'Prisijunkite iš naujo' },
    FeedbackModal: {
      sendFeedback1: 'Siųskite atsiliepimą {{appName}} komandai 😊',
      title: 'Pasidalykite mintimis',
      likeLabel1: 'Kas jums patinka programėlėje {{appName}}?',
      likePlaceholder1: 'Man patinka, kad...',
      dislikeLabel1: 'Kas jums nepatinka programėlėje {{appName}}?',
      dislikePlaceholder1: 'Norėčiau, kad...',
      submitButton: 'Pateikti',
      closeButton: 'Uždaryti',
      howSad: {
        title1: 'Kaip jaustumėtės, jei nebegalėtumėte naudotis programėle {{appName}}?',
        options: { 0: 'Labai nusivilčiau', 1: 'Šiek tiek nusivilčiau', 2: 'Nenusivilčiau' },
      },
      randomThanks: { 0: 'Ačiū!😃', 1: 'Pasidomėsime!😊', 2: 'Labai vertiname!😁' },
    },
    PasswordResetModal: {
      title: 'Slaptažodžio atkūrimas',
      desc: 'Įveskite el. pašto adresą ir atsiųsime slaptažodžio atkūrimo nuorodą.',
      descSent:
        'Atkūrimo nuoroda išsiųsta adresu <emailAddress></emailAddress>. Patikrinkite pašto dėžutę.',
      submitButton: 'Pateikti',
      closeButton: 'Uždaryti',
    },
    MicModal: {
      mic: 'Mikrofonas',
      keyboard: 'Klaviatūra',
      title: 'Rekomenduojame mikrofoną',
      text1:
        'Programėlė {{appName}} sukurta naudoti su mikrofonu. Klaviatūrą naudokite tik tada, kai kitaip negalite.',
      textSafari1:
        'Programėlė {{appName}} sukurta naudoti su mikrofonu.\n\nDeja, naršyklėje Safari garso įrašymas veikia prastai. Naudokite Chrome arba Firefox.',
    },
    MicPermissionModal: {
      title: 'Mikrofono leidimas',
      blocked:
        'Leidimas naudoti mikrofoną neseniai buvo atmestas ir dabar yra užblokuotas.\nJį galite įjungti įrenginio nustatymuose.',
      source_denied: 'Įrenginys neleido naudoti mikrofono, patikrinkite įrenginio nustatymus.',
      systemd_denied: 'Įrenginys neleido naudoti mikrofono, patikrinkite įrenginio nustatymus.',
      unavailable:
        'Jūsų įrenginyje nėra mikrofono.\nGalite naudoti programėlę {{appName}} su klaviatūra, bet galimybės bus ribotos.',
      denied:
        'Kad atpažintų kalbą, programėlei {{appName}} reikia prieigos prie mikrofono. Įjunkite ją įrenginio nustatymuose.',
      text2: 'Kad atpažintų kalbą, programėlei {{appName}} reikia prieigos prie mikrofono.',
      buttonPositive: 'Leisti',
      buttonNegative: 'Atšaukti',
      ok: 'Gerai',
    },
    SignupModal: {
      title: 'Susikurkite nemokamą paskyrą',
      desc: 'Užsiregistruokite ir gaukite daugiau pokalbių.',
    },
    TutorIntroModal: {
      title1: 'Dėstytojo režimas',
      desc1:
        'Jei turite klausimų apie gramatiką ar žodžius, spustelėkite ką tik paspaustą mygtuką ir paklauskite manęs, savo DI dėstytojo. Kad būtų lengviau, kalbėsiu jūsų kalba ({{knownLanguage}}).',
      button: 'Gera žinoti',
    },
  },
  OpenInboxButton: {
    openInbox: 'Atidaryti pašto dėžutę',
    whichEmail: 'Kokią el. pašto programėlę naudojate?',
  },
  LoginView: {
    signup: 'Registruotis',
    login: 'Prisijungti',
    repeatPassword: 'Pakartokite slaptažodį',
    noAccount: 'Neturite paskyros?',
    haveAccount: 'Jau turite paskyrą?',
    errorMessage: {
      emailInUse: 'Šis el. pašto adresas jau naudojamas. Pabandykite prisijungti.',
      passwordInUse:
        'Šie prisijungimo duomenys jau priklauso kitai paskyrai. Pabandykite prisijungti.',
      credentialsUnknown: 'Neteisingas el. pašto adresas arba slaptažodis. Bandykite dar kartą.',
      passwordWrong: 'Neteisingas slaptažodis. Bandykite dar kartą.',
      email: 'Jau turite su šiuo adresu susietą el. pašto paskyrą. Pabandykite prisijungti su ja.',
      google: 'Jau turite su šiuo adresu susietą Google paskyrą. Pabandykite prisijungti su ja.',
      apple: 'Jau turite su šiuo adresu susietą Apple paskyrą. Pabandykite prisijungti su ja.',
      unknown: 'Įvyko nežinoma klaida. Bandykite dar kartą',
    },
    SignUpButtons: {
      continue: 'Tęsti',
      login: 'Prisijungti',
      signup: 'Registruotis',
      continueGoogle: 'Tęsti su Google',
      continueApple: 'Tęsti su Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'DI sukurta scena',
        desc: 'Šią sceną DI sukūrė pagal ankstesnius jūsų pokalbius.',
        ok: 'Gerai',
      },
      custom: {
        title: 'DI sukurtas vaizdas',
        desc: 'Šį vaizdą sukūrė DI. Jei manote, kad jis netinkamas, praneškite.',
        report: 'Pranešti',
        ok: 'Gerai',
      },
      predefined: {
        title: 'DI sukurtas vaizdas',
        desc: 'Šis DI sukurtas vaizdas padės įsivaizduoti pokalbį ir vietą, kurioje jis vyksta.',
        ok: 'Gerai',
      },
    },
  },
  LegalModal: {
    text: 'Kaip ir kitos programėlės, turime <linkTerms>Paslaugų teikimo sąlygas</linkTerms> ir <linkPrivacy>Privatumo politiką</linkPrivacy>.',
    checkbox: 'Sutinku',
    button: 'Tęsti',
  },
  posTranslations: {
    adjective: 'būdvardis',
    preposition: 'prielinksnis',
    adverb: 'prieveiksmis',
    verb: 'veiksmažodis',
    conjunction: 'jungtukas',
    interjection: 'jaustukas',
    noun: 'daiktavardis',
    numeral: 'skaitvardis',
    particle: 'dalelytė',
    pronoun: 'įvardis',
    punctuation: 'skyrybos ženklas',
    symbol: 'simbolis',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Didelis atnaujinimas!',
      great: 'Puiku!',
      infos: {
        0: {
          title: 'Tik jums',
          description: 'Dabar pokalbiai kuriami būtent jums ir atitinka tai, ko mokotės.',
        },
        1: {
          title: 'Įgūdžiai',
          description: 'Kiekvienas pokalbis lavina kelis įgūdžius, o jūs matote, kiek pažengėte.',
        },
        2: {
          title: 'Lygiai',
          description:
            'Mokykitės pagal visame pasaulyje pripažintus CEFR kalbos mokėjimo standartus.',
        },
        3: {
          title: 'Serijos ir ženkleliai',
          description: 'Mokykitės reguliariai, ilginkite seriją ir pelnykite ženklelių.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Puiku!',
      text: 'Nauji metai, nauji mes - tas pats DI dėstytojas, tik nauju vardu ir nauja išvaizda:',
      introductio1n: 'Sveiki atvykę į programėlę {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Su dėstytoju kalbėkite šia kalba: {{knownLanguage}}',
    toastBack: 'Su pašnekovu kalbėkite šia kalba: {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Sveiki atvykę į programėlę {{appName}}!',
      description: 'Čia galite mokytis kalbos su asmeniniu DI dėstytoju',
    },
    1: {
      title: 'Mokykitės kalbos laisvuose pokalbiuose',
      description: 'Sekite DI pokalbio eigą arba kreipkite ją savo atsakymais.',
    },
    2: {
      title: 'Lavinkite įgūdžius',
      description:
        'Kiekvienas pokalbis pritaikytas konkretiems įgūdžiams. Po pokalbio matote, kiek juos patobulinote.',
    },
    3: {
      title: 'Įstrigote? Klauskite DI dėstytojo!',
      description: 'DI dėstytojas įvertina jūsų gramatiką, tarimą ir žodyną.',
    },
    continue: 'Tęsti',
    start: 'Pradėkime!',
  },
};
