/**
 * Holds the Romanian text for reusable interface pieces, nested by component and looked up by key
 * path; placeholders and tags must survive translation unchanged. timeFormat puts a bare hour into
 * a fixed pattern: h = 20 gives "20:00" through military, while pm needs h already reduced to 8
 * for "8 p.m.", and minutes cannot be expressed. Numbered groups are objects, not arrays:
 * inputPlaceholderTutor runs from 0 to 10, and Tutorial mixes steps 0 to 3 with continue and
 * start, so counting its keys gives 6, not 4. Instructions such as "Alegeți" use the polite
 * plural, while shareDialog.message1 addresses a friend informally.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Hopa',
    errorMessage: 'A apărut o eroare. Încercați din nou mai târziu',
    slowMessage:
      'Durează mai mult decât ne așteptam. Aveți puțină răbdare sau încercați mai târziu',
    chatType: {
      placement: 'Test de nivel',
      tutor: 'Sesiune cu tutorul',
      custom: 'Conversație la alegere',
      personalized: 'Conversație',
    },
    chatTitle: {
      waiting: 'Se încarcă chatul...',
      placement: 'Întâlnirea cu un nou prieten',
      custom: 'Doriți să vorbiți despre altceva?',
    },
    chatDescription: {
      placement: 'Începeți să învățați o limbă nouă cu o conversație de evaluare.',
    },
    modalTitle: {
      placement: 'Descoperiți punctul de plecare',
      personalized: 'Conversație personalizată',
      tutor: 'Sesiune cu tutorul',
      custom: 'Conversație la alegere',
    },
    modalDescription: {
      placement:
        'Acest test de nivel este o conversație obișnuită. Trebuie doar să vorbiți, iar apoi veți afla ce nivel vi se potrivește.',
      personalized: 'Abilitățile la care veți lucra:',
      custom:
        'Vorbiți despre orice doriți: alegeți subiectul, persoana și locul.\nNu aveți nicio idee? Lăsați-ne să vă surprindem.',
      tutor:
        'În această sesiune vorbiți cu tutorul. Întrebați-l orice doriți să aflați despre limbă.',
    },
    modalButtons: { start: 'Începeți', moreDetails: 'mai multe detalii' },
    customSceneCard: {
      title: 'Altceva',
      description: 'Doriți să vorbiți despre ceva anume?',
      buttonYes: 'Da',
      buttonNo: 'Nu',
    },
  },
  SkillProgressCard: { skill: 'Abilitate', mastered: 'Stăpânită' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Alegeți nivelul dvs. de "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Alegeți o limbă...' },
  AchievementBadge: {
    level: 'Nivel',
    modal: { ok: 'Bine' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Acum lucrați la',
      nothingToSee: 'Încă nu este nimic aici',
      nothingToSeeDesc: 'Începeți o conversație și vă veți vedea progresul aici.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Trimiteți',
      title: { default: 'Construiți propoziția', success: 'Corect!', mistake: 'Mai încercați!' },
      hint: 'Un indiciu',
    },
    pronunciation: {
      title: {
        default: 'Spuneți...',
        analyzing: 'Analizez',
        listening: 'Ascult',
        mistake: 'Aproape, mai încercați',
        success: 'Foarte bine!',
        skip: 'Trecem mai departe...',
      },
      continue: 'Continuați',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Descărcați transcrierea',
    shareTranscriptShort: 'Descărcați',
    generatingTranscript: 'Se generează PDF-ul...',
  },
  DownloadAppBanner: {
    desc1: '{{appName}} merge mai bine în aplicație.',
    callToAction: 'Instalați',
  },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Dați volumul mai tare' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Aveți un subiect în minte?',
      withPlaceholder: 'un prieten?',
      inPlaceholder: '{{country}}?',
      shuffle: 'La întâmplare',
      about: 'Subiectul conversației',
      with: 'Partenerul',
      in: 'Locul',
      start: 'Începeți',
      unsafeScene: 'Această scenă pare ciudată, încercați din nou.',
      topicRequired: 'Este nevoie de un subiect',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'trimiteți', invalidName: 'Nume nevalid', edit: 'Editați' },
    },
    ChatMessage: {
      correctMe: 'Corectați',
      original: 'Original',
      corrected: 'Corectat',
      loading: 'Se verifică mesajul...',
      translationIssue: 'Nu știu sigur cum să traduc acest mesaj 😔',
      literalTranslation1: 'Traducere în context:',
      explanationLoading: 'Mă gândesc...',
      longerThanExpected: 'Durează mai mult decât de obicei...',
      suggestion: 'Sugestie',
      error: 'Hmm, nu știu sigur de ce aș sugera această schimbare 🤔. În rest, sună puțin ciudat.',
      unknown1: 'Nu știu sigur',
      failed: 'Indisponibil 🙈',
      sayThis: 'Nu știu sigur, asta ai vrut să spui?',
      noExplanation: 'Îmi pare rău, nu am putut genera o explicație.',
      success: {
        0: 'Excelent!',
        1: 'Perfect!',
        2: 'Grozav!',
        3: 'Minunat!',
        4: 'Frumos!',
        5: 'Bravo!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Verificați starea', checking: 'Se verifică...' },
  ChatBigWrapper: {
    helperTitle: 'Aveți nevoie de ajutor?',
    helperTooltip2: '🚨 Aici găsiți <b>ajutor</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Spuneți ceva...',
        inputPlaceholderWriteLoading: 'O clipă...',
        inputPlaceholderTutor: {
          0: 'Puneți o întrebare tutorului...',
          1: 'Întrebați tutorul cum se formează trecutul...',
          2: 'Întrebați tutorul cum se spune "Mă numesc"...',
          3: 'Întrebați tutorul dacă ce ați spus sună firesc...',
          4: 'Întrebați tutorul cum se conjugă un verb...',
          5: 'Cereți tutorului exemple de expresii colocviale...',
          6: 'Rugați tutorul să explice o regulă gramaticală...',
          7: 'Întrebați tutorul cum să construiți propoziții...',
          8: 'Întrebați tutorul despre obiceiurile culturale...',
          9: 'Întrebați tutorul cum să vă exprimați sentimentele...',
          10: 'Întrebați tutorul despre expresii uzuale...',
        },
        inputPlaceholderLastMessageActions: 'Folosiți butoanele de mai sus pentru a continua.',
        recordingFailed: 'Ceva nu a mers, încercați din nou...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Se înregistrează, spuneți ceva!',
      GuidedInputCard: { switchToFree: 'Vorbiți liber', loading: 'Mă gândesc...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'mai mult ajutor',
        taskList: { title: 'Sarcini' },
        hint: {
          title: 'Indicii',
          moreHints: 'Mai multe indicii',
          noHints: 'Nu există indicii.',
          loadingHints: 'Se încarcă indiciile...',
          wait: 'Se așteaptă răspunsul...',
        },
        share: { title: 'Distribuiți scena' },
        translate: { title: 'Traducător', loading: 'Se încarcă...' },
        feedback: { title: 'Feedback' },
      },
    },
    PreChat: { startConvo: 'Începeți conversația', moreDetails: 'mai multe detalii' },
  },
  ShareScene: {
    copy: 'Copiați link-ul',
    share: 'Distribuiți',
    loading: 'Se încarcă...',
    desc: 'Trimiteți scena cuiva',
    disclaimer: '🤫 Psst, se distribuie doar scena, nimic din ce ați spus.',
    shareTranscriptCopied: 'Link-ul a fost copiat',
    shareDesc1: 'Începeți să învățați cu tutorul AI de la {{appName}}, în conversații dinamice!',
    shareTitle: 'Învățați o limbă într-un chat despre "{{about}}"',
    shareDialog: {
      title1: 'Încercați această conversație în {{language}} pe {{appName}}!',
      message1:
        'Tocmai am avut o conversație despre "{{about}}" în {{language}} pe {{appName}}. Încearcă și tu!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Sarcinile se bifează automat pe măsură ce le îndepliniți.',
    noTasks: 'Nu există sarcini pentru această conversație.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Alegeți nivelul',
      buttonText: 'Gata',
      title: 'Ce nivel aveți?',
    },
    howDidYouHearAboutUs: {
      friends: 'Prieteni și familie',
      google: 'Google',
      newsBlogs: 'Știri sau blog',
      socialMedia: 'Rețele sociale',
      referral: 'Am un cod de recomandare',
      other: 'Altfel',
      defaultMessage: 'Alegeți o opțiune',
      buttonText: 'Gata',
      title: 'Cum ați auzit de noi?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Prenume', invalidName: 'Nume nevalid' },
    EmailInput: { invalid: 'E-mail nevalid' },
    PasswordForEmail: {
      invalid: 'Parolă nevalidă',
      noMatch: 'Parolele nu coincid',
      password: 'Parolă',
      forgot: 'Ați uitat parola?',
      requirements: {
        minLength: 'Are cel puțin 6 caractere',
        number: 'Conține o cifră',
        letter: 'Conține o literă',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Salvați setările',
    saved: 'Salvat!',
    error: 'A apărut o eroare. Încercați din nou mai târziu',
  },
  LanguageSelect: {
    try: 'Încercați: {{language}}',
    maybe: 'Poate {{language}}?',
    accentSelectPrompt1: 'Alegeți o limbă de învățat',
    motherTongue: 'Ce limbă vorbiți?',
  },
  LevelSelect: { levelSelectLabel: 'Alegeți nivelul de limbă' },
  SettingsTabs: {
    DisplayTab: { title: 'Mod de noapte' },
    NotificationTab: {
      reminderTitle: 'Mementouri',
      timeFormat: { am: '{{h}} a.m.', pm: '{{h}} p.m.', military: '{{h}}:00' },
      reminderTime: 'Ora ideală',
      permissionPopUp: {
        close: 'Închideți',
        settings: 'Setări',
        textShown1:
          'Avem nevoie de acordul dvs. pentru a vă trimite mementouri. Activați notificările în setările dispozitivului.',
        title: 'Notificări',
      },
    },
    AccountSettingsTab: { password1Label: 'Parola nouă', password2Label: 'Repetați parola nouă' },
    FeedbackTab: {
      desc1: 'Spuneți-ne ce părere aveți despre {{appName}}.',
      buttonLabel: 'Trimiteți feedback',
    },
    LanguageTab: { title: 'Limba', errorSaving: 'Ceva nu a mers bine' },
    PrivacyTab: {
      deleteHeading: 'Ștergerea contului',
      deleteDesc: 'După ștergerea contului, toate datele dvs. se vor pierde.',
      buttonLabel: 'Ștergeți contul',
      logoutHeading: 'Deconectarea din cont',
      logoutButtonLabel: 'Deconectați-vă',
      logoutModal: {
        title: 'Deconectare',
        text: 'Sigur doriți să vă deconectați?',
        cancel: 'Anulați',
        logout: 'Deconectați-vă',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Încă nu vă vine ușor să vorbiți liber? Încercați modul ghidat!',
      close: 'Închideți',
      switch: 'Schimbați acum',
      title: 'Mod ghidat',
    },
    LanguageModal: {
      title: 'Ce doriți să învățați?',
      studying: 'Studiați în prezent:',
      started: 'Limbi începute:',
      notYetStarted: 'Limbi încă neîncepute:',
      button: 'Gata',
    },
    wordElementModal: { ok: 'Bine', example: 'Exemplu' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link-ul a fost copiat',
      title: 'Distribuiți transcrierea',
      close: 'Închideți',
      email: {
        title: 'E-mail',
        subject1: 'Transcrierea unei conversații pe {{appName}}',
        body2:
          'Bună,\n\nTocmai am avut o conversație pe {{appName}} despre "{{about}}" și am vrut să-ți trimit link-ul către transcriere.\n\nLink: {{url}}\n\nToate cele bune,\n{{name}}',
      },
      view: { title: 'Vizualizați' },
      whatsapp: {
        body2:
          'Uite conversația pe care tocmai am avut-o pe {{appName}} despre "{{about}}"!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Actualizarea este gata ✨',
      desc1: 'O actualizare a fost descărcată în fundal, iar {{appName}} trebuie să repornească',
      button: 'Reporniți',
    },
    ChatSettingsModal: {
      close: 'Închideți',
      ttsRow: 'Viteza vocii',
      autorecordRow: 'Înregistrare automată',
      autorecordRowDesc: 'Microfonul începe să înregistreze imediat ce AI-ul termină de vorbit.',
      autoSubmitRow: 'Trimitere automată',
      autoSubmitRowDescSeconds: 'secunde',
      autoSubmitRowDesc: 'Mesajul se trimite automat la <b></b> după ce vă opriți din vorbit.',
      autoSubmitRowDescDont: 'Mesajul <b>nu</b> se trimite automat',
      audioOnlyRow: 'Doar audio',
      pronunciation: 'Afișați pronunția',
      autoExpandSuggestion1: 'Afișați mereu corectura',
      title: 'Setări chat',
      free: 'Liber',
      guided: 'Ghidat',
      mode: 'Mod',
      keyboardShortcuts: 'Vedeți toate scurtăturile de tastatură',
      seeKeyboardShortcuts: 'Scurtături',
    },
    KeyboardShortcutsModal: {
      title: 'Scurtături de tastatură',
      spaceKey: 'Bara de spațiu',
      recordingStart: 'Porniți înregistrarea',
      sendMessage: 'Trimiteți mesajul',
      openSettings: 'Deschideți setările chatului',
      openTasks: 'Deschideți sarcinile',
      openTranslator: 'Deschideți traducătorul',
      openFeedback: 'Deschideți feedbackul',
      openHints: 'Deschideți indiciile',
      openShareScene: 'Deschideți "Distribuiți scena"',
      toggleTutorMode: 'Comutați modul tutor',
      replayLastMessage: 'Redați ultimul mesaj',
      close: 'Închideți',
    },
    ReauthModal: { reauthTitle: 'Conectați-vă din nou' },
    FeedbackModal: {
      sendFeedback1: 'Trimiteți feedback echipei {{appName}} 😊',
      title: 'Spuneți-ne părerea dvs.',
      likeLabel1: 'Ce vă place la {{appName}}?',
      likePlaceholder1: 'Apreciez că...',
      dislikeLabel1: 'Ce nu vă place la {{appName}}?',
      dislikePlaceholder1: 'Mi-aș dori să...',
      submitButton: 'Trimiteți',
      closeButton: 'Închideți',
      howSad: {
        title1: 'Cât de mare ar fi dezamăgirea dacă nu ați mai putea folosi {{appName}}?',
        options: { 0: 'Foarte mare', 1: 'Moderată', 2: 'Nicio dezamăgire' },
      },
      randomThanks: { 0: 'Mulțumim!😃', 1: 'Ne vom ocupa!😊', 2: 'Apreciem mult!😁' },
    },
    PasswordResetModal: {
      title: 'Resetarea parolei',
      desc: 'Introduceți adresa de e-mail și vă vom trimite un link pentru resetarea parolei.',
      descSent:
        'Am trimis un link de resetare la <emailAddress></emailAddress>. Verificați mesajele primite.',
      submitButton: 'Trimiteți',
      closeButton: 'Închideți',
    },
    MicModal: {
      mic: 'Microfon',
      keyboard: 'Tastatură',
      title: 'Recomandăm microfonul',
      text1:
        'Aplicația {{appName}} a fost creată pentru a fi folosită cu microfonul. Folosiți tastatura doar dacă nu aveți altă opțiune.',
      textSafari1:
        'Aplicația {{appName}} a fost creată pentru a fi folosită cu microfonul.\n\nDin păcate, înregistrarea audio nu funcționează bine în Safari. Folosiți Chrome sau Firefox.',
    },
    MicPermissionModal: {
      title: 'Accesul la microfon',
      blocked:
        'Accesul la microfon a fost refuzat recent și acum este blocat.\nÎl puteți activa manual din setările dispozitivului.',
      source_denied: 'Dispozitivul a refuzat accesul la microfon, verificați setările acestuia.',
      systemd_denied: 'Dispozitivul a refuzat accesul la microfon, verificați setările acestuia.',
      unavailable:
        'Dispozitivul dvs. nu are microfon.\nPuteți folosi {{appName}} cu tastatura, dar experiența va fi limitată.',
      denied:
        'Pentru recunoașterea vocală, {{appName}} are nevoie de acces la microfon. Activați-l din setările dispozitivului.',
      text2: 'Pentru recunoașterea vocală, {{appName}} are nevoie de acces la microfon.',
      buttonPositive: 'Permiteți',
      buttonNegative: 'Anulați',
      ok: 'Bine',
    },
    SignupModal: {
      title: 'Creați-vă un cont gratuit',
      desc: 'Înscrieți-vă pentru a avea acces la mai multe conversații.',
    },
    TutorIntroModal: {
      title1: 'Modul tutor',
      desc1:
        'Dacă ai întrebări de gramatică sau de vocabular, apasă butonul pe care tocmai l-ai atins și întreabă-mă pe mine, tutorul tău AI. Ca să fie mai ușor, voi vorbi în {{knownLanguage}}.',
      button: 'Bine de știut',
    },
  },
  OpenInboxButton: {
    openInbox: 'Deschideți e-mailul',
    whichEmail: 'Ce aplicație de e-mail folosiți?',
  },
  LoginView: {
    signup: 'Înscrieți-vă',
    login: 'Conectați-vă',
    repeatPassword: 'Repetați parola',
    noAccount: 'Nu aveți cont?',
    haveAccount: 'Aveți deja cont?',
    errorMessage: {
      emailInUse: 'Acest e-mail este deja folosit. Încercați să vă conectați.',
      passwordInUse: 'Aceste date de conectare aparțin deja altui cont. Încercați să vă conectați.',
      credentialsUnknown: 'E-mailul sau parola nu sunt corecte. Încercați din nou.',
      passwordWrong: 'Parola nu este corectă. Încercați din nou.',
      email:
        'Aveți deja un cont cu e-mail asociat acestei adrese. Încercați să vă conectați cu el.',
      google: 'Aveți deja un cont Google asociat acestei adrese. Încercați să vă conectați cu el.',
      apple: 'Aveți deja un cont Apple asociat acestei adrese. Încercați să vă conectați cu el.',
      unknown: 'A apărut o eroare necunoscută. Încercați din nou',
    },
    SignUpButtons: {
      continue: 'Continuați',
      login: 'Conectați-vă',
      signup: 'Înscrieți-vă',
      continueGoogle: 'Continuați cu Google',
      continueApple: 'Continuați cu Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Scenă generată de AI',
        desc: 'Această scenă a fost generată de AI pe baza conversațiilor dvs. anterioare.',
        ok: 'Bine',
      },
      custom: {
        title: 'Imagine generată de AI',
        desc: 'Această imagine a fost generată de AI. Dacă vi se pare nepotrivită, raportați-o.',
        report: 'Raportați',
        ok: 'Bine',
      },
      predefined: {
        title: 'Imagine generată de AI',
        desc: 'Această imagine generată de AI vă ajută să vă imaginați conversația și locul în care se desfășoară.',
        ok: 'Bine',
      },
    },
  },
  LegalModal: {
    text: 'Ca și alte aplicații, avem <linkTerms>Termeni de utilizare</linkTerms> și o <linkPrivacy>Politică de confidențialitate</linkPrivacy>.',
    checkbox: 'Sunt de acord',
    button: 'Continuați',
  },
  posTranslations: {
    adjective: 'adjectiv',
    preposition: 'prepoziție',
    adverb: 'adverb',
    verb: 'verb',
    conjunction: 'conjuncție',
    interjection: 'interjecție',
    noun: 'substantiv',
    numeral: 'numeral',
    particle: 'particulă',
    pronoun: 'pronume',
    punctuation: 'punctuație',
    symbol: 'simbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Actualizare majoră!',
      great: 'Grozav!',
      infos: {
        0: {
          title: 'Doar pentru dvs.',
          description:
            'Conversațiile sunt scrise acum special pentru dvs. și se potrivesc cu ceea ce învățați.',
        },
        1: {
          title: 'Competențe',
          description: 'Fiecare conversație antrenează câteva abilități și vedeți cât ați avansat.',
        },
        2: {
          title: 'Niveluri',
          description: 'Învățați după standardele lingvistice CECRL, recunoscute în toată lumea.',
        },
        3: {
          title: 'Serii și insigne',
          description: 'Exersați regulat pentru a vă crește seria și a câștiga insigne.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Grozav!',
      text: 'An nou, haine noi: același tutor AI, dar cu un nume și un design nou:',
      introductio1n: 'Bine ați venit la {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Vorbiți cu tutorul în {{knownLanguage}}',
    toastBack: 'Vorbiți cu partenerul de conversație în {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Bine ați venit la {{appName}}!',
      description: 'Aici puteți exersa o limbă cu tutorul dvs. AI personal',
    },
    1: {
      title: 'Exersați o limbă în conversații libere',
      description: 'Urmați firul conversației propus de AI sau îndreptați-l cu răspunsurile dvs.',
    },
    2: {
      title: 'Dezvoltați-vă abilitățile',
      description:
        'Fiecare conversație este gândită pentru anumite abilități. La final vedeți cât ați progresat la fiecare.',
    },
    3: {
      title: 'V-ați blocat? Întrebați tutorul AI!',
      description: 'Tutorul AI vă oferă feedback despre gramatică, pronunție și vocabular.',
    },
    continue: 'Continuați',
    start: 'Să începem!',
  },
};
