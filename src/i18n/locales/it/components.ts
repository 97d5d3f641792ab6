export const components = {
  ChatCard: {
    errorTitle: 'Oops',
    errorMessage: 'Si è verificato un errore. Riprova più tardi',
    slowMessage: 'Ci vuole più del previsto. Abbi pazienza o riprova più tardi',
    chatType: {
      placement: "Test d'ingresso",
      tutor: 'Sessione di tutoraggio',
      custom: 'Conversazione libera',
      personalized: 'Conversazione',
    },
    chatTitle: {
      waiting: 'Caricamento della chat...',
      placement: 'Conoscere un nuovo amico',
      custom: "Vuoi parlare di qualcos'altro?",
    },
    chatDescription: {
      placement: "Inizia a imparare una nuova lingua con una conversazione d'ingresso.",
    },
    modalTitle: {
      placement: 'Scopri il tuo punto di partenza',
      personalized: 'Conversazione personalizzata',
      tutor: 'Sessione di tutoraggio',
      custom: 'Conversazione libera',
    },
    modalDescription: {
      placement:
        "Questo test d'ingresso è una normale conversazione. Parla e basta: alla fine saprai qual è il livello adatto a te.",
      personalized: 'Le competenze su cui lavorerai:',
      custom:
        "Parla di quello che vuoi: scegli tu l'argomento, la persona e il luogo.\nNon hai idee? Allora lasciati sorprendere.",
      tutor:
        'In una sessione di tutoraggio parli con il tuo tutor. Chiedi tutto quello che vuoi sapere sulla lingua.',
    },
    modalButtons: { start: 'Inizia', moreDetails: 'più dettagli' },
    customSceneCard: {
      title: "Qualcos'altro",
      description: 'Vuoi parlare di qualcosa in particolare?',
      buttonYes: 'Sì',
      buttonNo: 'No',
    },
  },
  SkillProgressCard: { skill: 'Competenza', mastered: 'Acquisita' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Seleziona il tuo livello di "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Seleziona una lingua...' },
  AchievementBadge: {
    level: 'Livello',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Stai lavorando su',
      nothingToSee: "Qui non c'è ancora niente",
      nothingToSeeDesc: 'Inizia una conversazione e qui vedrai i tuoi progressi.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Invia',
      title: { default: 'Componi la frase', success: 'Giusto!', mistake: 'Riprova!' },
      hint: 'Un aiuto',
    },
    pronunciation: {
      title: {
        default: "Di'...",
        analyzing: 'Analisi in corso',
        listening: 'Ti ascolto',
        mistake: 'Quasi, riprova',
        success: 'Bravo!',
        skip: 'Passiamo oltre...',
      },
      continue: 'Continua',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Scarica la trascrizione',
    shareTranscriptShort: 'Scarica',
    generatingTranscript: 'Creazione del PDF...',
  },
  DownloadAppBanner: { desc1: "{{appName}} è meglio nell'app.", callToAction: 'Scaricala' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Alza il volume' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Hai in mente un argomento?',
      withPlaceholder: 'un amico?',
      inPlaceholder: '{{country}}?',
      shuffle: 'A caso',
      about: 'Argomento della conversazione',
      with: 'Con chi',
      in: 'Luogo',
      start: 'Inizia',
      unsafeScene: 'Questa scena sembra strana, riprova.',
      topicRequired: 'Serve un argomento',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'invia', invalidName: 'Nome non valido', edit: 'Modifica' },
    },
    ChatMessage: {
      correctMe: 'Correggi',
      original: 'Originale',
      corrected: 'Corretto',
      loading: 'Controllo il tuo messaggio...',
      translationIssue: 'Non so bene come tradurre questo messaggio 😔',
      literalTranslation1: 'Traduzione nel contesto:',
      explanationLoading: 'Ci sto pensando...',
      longerThanExpected: 'Ci vuole più del previsto...',
      suggestion: 'Suggerimento',
      error:
        "Mmm, non so bene perché suggerirei questa modifica 🤔. A parte questo, suona un po' strano.",
      unknown1: 'Non sono sicuro',
      failed: 'Non disponibile 🙈',
      sayThis: 'Non sono sicuro, volevi dire questo?',
      noExplanation: 'Mi dispiace, non sono riuscito a dare una spiegazione.',
      success: {
        0: 'Eccellente!',
        1: 'Perfetto!',
        2: 'Ottimo!',
        3: 'Fantastico!',
        4: 'Bene!',
        5: 'Ben fatto!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Controlla lo stato', checking: 'Controllo in corso...' },
  ChatBigWrapper: { helperTitle: 'Ti serve aiuto?', helperTooltip2: '🚨 Qui trovi <b>aiuto</b>.' },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: "Di' qualcosa...",
        inputPlaceholderWriteLoading: 'Un attimo...',
        inputPlaceholderTutor: {
          0: 'Fai una domanda al tuo tutor...',
          1: 'Chiedi al tutor come si forma il passato...',
          2: 'Chiedi al tutor come si dice "Mi chiamo"...',
          3: 'Chiedi al tutor se la tua frase suona naturale...',
          4: 'Chiedi al tutor come si coniuga un verbo...',
          5: 'Chiedi al tutor esempi di espressioni colloquiali...',
          6: 'Chiedi al tutor di chiarire una regola grammaticale...',
          7: 'Chiedi al tutor come costruire le frasi parlando...',
          8: 'Chiedi al tutor degli usi e costumi locali...',
          9: 'Chiedi al tutor come esprimere i tuoi sentimenti...',
          10: 'Chiedi al tutor frasi comuni o modi di dire...',
        },
        inputPlaceholderLastMessageActions: 'Usa i pulsanti qui sopra per continuare.',
        recordingFailed: 'Qualcosa è andato storto, riprova...',
      },
    },
    ChatInputCard: {
      chatInputTip2: "🎤 Sta registrando, di' qualcosa!",
      GuidedInputCard: { switchToFree: 'Parla liberamente', loading: 'Ci sto pensando...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'altro aiuto',
        taskList: { title: 'Compiti' },
        hint: {
          title: 'Spunti',
          moreHints: 'Altri spunti',
          noHints: 'Nessuno spunto disponibile.',
          loadingHints: 'Caricamento degli spunti...',
          wait: 'In attesa della risposta...',
        },
        share: { title: 'Condividi la scena' },
        translate: { title: 'Traduttore', loading: 'Caricamento...' },
        feedback: { title: 'Feedback' },
      },
    },
    PreChat: { startConvo: 'Inizia la conversazione', moreDetails: 'più dettagli' },
  },
  ShareScene: {
    copy: 'Copia negli appunti',
    share: 'Condividi',
    loading: 'Caricamento...',
    desc: 'Condividi la scena con qualcuno',
    disclaimer: '🤫 Psst, non condividerai nulla di ciò che hai detto, solo la scena.',
    shareTranscriptCopied: 'Link copiato negli appunti',
    shareDesc1: 'Inizia a imparare con il tutor AI di {{appName}} in conversazioni dinamiche!',
    shareTitle: 'Impara una lingua con una chat su "{{about}}"',
    shareDialog: {
      title1: 'Prova questa conversazione in {{language}} su {{appName}}!',
      message1:
        'Ho appena fatto una conversazione su "{{about}}" in {{language}} con {{appName}}. Provala anche tu!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'I compiti vengono spuntati automaticamente man mano che li completi.',
    noTasks: 'Non ci sono compiti per questa conversazione.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Seleziona il tuo livello',
      buttonText: 'Fatto',
      title: 'Qual è il tuo livello?',
    },
    howDidYouHearAboutUs: {
      friends: 'Amici e famiglia',
      google: 'Google',
      newsBlogs: 'Notizie o blog',
      socialMedia: 'Social media',
      referral: 'Ho un codice invito',
      other: 'Altro',
      defaultMessage: "Seleziona un'opzione",
      buttonText: 'Fatto',
      title: 'Come ci hai conosciuto?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Nome', invalidName: 'Nome non valido' },
    EmailInput: { invalid: 'E-mail non valida' },
    PasswordForEmail: {
      invalid: 'Password non valida',
      noMatch: 'Le password non coincidono',
      password: 'Password',
      forgot: 'Hai dimenticato la password?',
      requirements: {
        minLength: 'Contiene almeno 6 caratteri',
        number: 'Contiene un numero',
        letter: 'Contiene una lettera',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Salva le impostazioni',
    saved: 'Salvato!',
    error: 'Si è verificato un errore. Riprova più tardi',
  },
  LanguageSelect: {
    try: 'Prova: {{language}}',
    maybe: 'Magari {{language}}?',
    accentSelectPrompt1: 'Scegli una lingua da imparare',
    motherTongue: 'Che lingua parli?',
  },
  LevelSelect: { levelSelectLabel: 'Scegli il tuo livello' },
  SettingsTabs: {
    DisplayTab: { title: 'Modalità notte' },
    NotificationTab: {
      reminderTitle: 'Promemoria',
      timeFormat: { am: '{{h}} am', pm: '{{h}} pm', military: '{{h}}:00' },
      reminderTime: 'Orario ideale',
      permissionPopUp: {
        close: 'Chiudi',
        settings: 'Impostazioni',
        textShown1:
          'Ci serve il tuo consenso per inviarti i promemoria. Attiva le notifiche push nelle impostazioni del tuo dispositivo.',
        title: 'Notifiche',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Nuova password',
      password2Label: 'Ripeti la nuova password',
    },
    FeedbackTab: { desc1: 'Dicci cosa pensi di {{appName}}.', buttonLabel: 'Invia feedback' },
    LanguageTab: { title: 'Lingua', errorSaving: 'Qualcosa è andato storto' },
    PrivacyTab: {
      deleteHeading: 'Elimina il tuo account',
      deleteDesc: "Se elimini l'account, tutti i tuoi dati andranno persi.",
      buttonLabel: 'Elimina account',
      logoutHeading: 'Esci dal tuo account',
      logoutButtonLabel: 'Esci',
      logoutModal: {
        title: 'Logout',
        text: 'Sei sicuro di voler uscire?',
        cancel: 'Annulla',
        logout: 'Esci',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Non te la senti ancora di parlare liberamente? Prova la Modalità Guidata!',
      close: 'Chiudi',
      switch: 'Attivala ora',
      title: 'Modalità Guidata',
    },
    LanguageModal: {
      title: 'Che cosa vuoi imparare?',
      studying: 'Stai studiando:',
      started: 'Lingue che hai iniziato:',
      notYetStarted: 'Lingue che non hai ancora iniziato:',
      button: 'Fatto',
    },
    wordElementModal: { ok: 'Ok', example: 'Esempio' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link copiato negli appunti',
      title: 'Condividi la trascrizione',
      close: 'Chiudi',
      email: {
        title: 'E-mail',
        subject1: 'Trascrizione di una conversazione su {{appName}}',
        body2:
          "Ciao,\n\nho appena fatto una conversazione con {{appName}} su '{{about}}' e volevo mandarti il link alla trascrizione.\n\nLink: {{url}}\n\nA presto,\n{{name}}",
      },
      view: { title: 'Visualizza' },
      whatsapp: {
        body2:
          "Guarda la conversazione che ho appena fatto con {{appName}} su '{{about}}'!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Aggiornamento pronto ✨',
      desc1: 'È stato scaricato un aggiornamento in background e {{appName}} deve riavviarsi',
      button: 'Riavvia',
    },
    ChatSettingsModal: {
      close: 'Chiudi',
      ttsRow: 'Velocità della voce',
      autorecordRow: 'Registrazione automatica',
      autorecordRowDesc: "Il microfono inizia a registrare appena l'IA ha finito di parlare.",
      autoSubmitRow: 'Invio automatico',
      autoSubmitRowDescSeconds: 'secondi',
      autoSubmitRowDesc:
        'Invia il messaggio automaticamente <b></b> dopo che hai smesso di parlare.',
      autoSubmitRowDescDont: '<b>Non</b> inviare il messaggio automaticamente',
      audioOnlyRow: 'Solo audio',
      pronunciation: 'Mostra la pronuncia',
      autoExpandSuggestion1: 'Mostra sempre la correzione',
      title: 'Impostazioni della chat',
      free: 'Libera',
      guided: 'Guidata',
      mode: 'Modalità',
      keyboardShortcuts: 'Vedi tutte le scorciatoie da tastiera',
      seeKeyboardShortcuts: 'Scorciatoie',
    },
    KeyboardShortcutsModal: {
      title: 'Scorciatoie da tastiera',
      spaceKey: 'Barra spaziatrice',
      recordingStart: 'Avvia la registrazione',
      sendMessage: 'Invia il messaggio',
      openSettings: 'Apri le impostazioni della chat',
      openTasks: 'Apri i compiti',
      openTranslator: 'Apri il traduttore',
      openFeedback: 'Apri il feedback',
      openHints: 'Apri gli spunti',
      openShareScene: "Apri 'Condividi la scena'",
      toggleTutorMode: 'Attiva o disattiva la modalità tutor',
      replayLastMessage: "Riascolta l'ultimo messaggio",
      close: 'Chiudi',
    },
    ReauthModal: { reauthTitle: 'Devi accedere di nuovo' },
    FeedbackModal: {
      sendFeedback1: 'Invia un feedback al team di {{appName}} 😊',
      title: 'Dicci la tua',
      likeLabel1: 'Cosa ti piace di {{appName}}?',
      likePlaceholder1: 'Apprezzo che...',
      dislikeLabel1: 'Cosa non ti piace di {{appName}}?',
      dislikePlaceholder1: 'Vorrei che...',
      submitButton: 'Invia',
      closeButton: 'Chiudi',
      howSad: {
        title1: 'Come ti sentiresti se non potessi più usare {{appName}}?',
        options: { 0: 'Molto deluso', 1: "Un po' deluso", 2: 'Per niente deluso' },
      },
      randomThanks: { 0: 'Grazie!😃', 1: 'Ce ne occuperemo!😊', 2: 'Lo apprezziamo molto!😁' },
    },
    PasswordResetModal: {
      title: 'Reimposta la password',
      desc: 'Inserisci il tuo indirizzo e-mail e ti invieremo un link per reimpostare la password.',
      descSent:
        'Abbiamo inviato un link di reimpostazione a <emailAddress></emailAddress>. Controlla la tua posta in arrivo.',
      submitButton: 'Invia',
      closeButton: 'Chiudi',
    },
    MicModal: {
      mic: 'Microfono',
      keyboard: 'Tastiera',
      title: 'Microfono consigliato',
      text1:
        "{{appName}} è pensata per l'uso con il microfono. Usa la tastiera solo se non hai alternative.",
      textSafari1:
        "{{appName}} è pensata per l'uso con il microfono.\n\nPurtroppo il browser Safari non funziona bene con la registrazione audio. Usa Chrome o Firefox.",
    },
    MicPermissionModal: {
      title: 'Accesso al microfono',
      blocked:
        "L'accesso al microfono è stato negato di recente e ora è bloccato.\nPuoi attivarlo manualmente nelle impostazioni del dispositivo.",
      source_denied:
        "Il tuo dispositivo ha negato l'accesso al microfono, controlla le impostazioni.",
      systemd_denied:
        "Il tuo dispositivo ha negato l'accesso al microfono, controlla le impostazioni.",
      unavailable:
        "Il tuo dispositivo non ha un microfono.\nPuoi usare {{appName}} con la tastiera, ma l'esperienza sarà limitata.",
      denied:
        'Per il riconoscimento vocale, {{appName}} deve accedere al microfono. Consentilo nelle impostazioni del dispositivo.',
      text2: 'Per il riconoscimento vocale, {{appName}} deve accedere al microfono.',
      buttonPositive: 'Consenti',
      buttonNegative: 'Annulla',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Crea il tuo account gratuito',
      desc: 'Iscriviti per accedere ad altre conversazioni.',
    },
    TutorIntroModal: {
      title1: 'Modalità tutor',
      desc1:
        'Se hai domande di grammatica o di vocabolario, tocca il pulsante che hai appena premuto e chiedi a me, il tuo tutor AI. Per semplificare le cose, parlerò in {{knownLanguage}}.',
      button: 'Buono a sapersi',
    },
  },
  OpenInboxButton: { openInbox: 'Apri la posta', whichEmail: 'Quale app di posta usi?' },
  LoginView: {
    signup: 'Iscriviti',
    login: 'Accedi',
    repeatPassword: 'Ripeti la password',
    noAccount: 'Non hai un account?',
    haveAccount: 'Hai già un account?',
    errorMessage: {
      emailInUse: 'Questa e-mail è già in uso. Prova ad accedere.',
      passwordInUse: 'Queste credenziali appartengono già a un altro account. Prova ad accedere.',
      credentialsUnknown: "L'e-mail o la password non è corretta. Riprova.",
      passwordWrong: 'La password non è corretta. Riprova.',
      email:
        'Hai già un account e-mail associato a questo indirizzo. Prova ad accedere con quello.',
      google:
        'Hai già un account Google associato a questo indirizzo. Prova ad accedere con quello.',
      apple: 'Hai già un account Apple associato a questo indirizzo. Prova ad accedere con quello.',
      unknown: 'Si è verificato un errore sconosciuto. Riprova',
    },
    SignUpButtons: {
      continue: 'Continua',
      login: 'Accedi',
      signup: 'Iscriviti',
      continueGoogle: 'Continua con Google',
      continueApple: 'Continua con Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: "Scena generata dall'IA",
        desc: "Questa scena è stata generata dall'IA in base alle tue conversazioni passate.",
        ok: 'Ok',
      },
      custom: {
        title: "Immagine generata dall'IA",
        desc: "Questa immagine è stata generata dall'intelligenza artificiale. Se la trovi inappropriata, segnalala.",
        report: 'Segnala',
        ok: 'Ok',
      },
      predefined: {
        title: "Immagine generata dall'IA",
        desc: "Questa immagine generata dall'IA ti dà un'idea della conversazione e del luogo in cui si svolge.",
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: "Come le altre app, abbiamo dei <linkTerms>Termini di servizio</linkTerms> e un'<linkPrivacy>Informativa sulla privacy</linkPrivacy>.",
    checkbox: 'Accetto',
    button: 'Continua',
  },
  posTranslations: {
    adjective: 'aggettivo',
    preposition: 'preposizione',
    adverb: 'avverbio',
    verb: 'verbo',
    conjunction: 'congiunzione',
    interjection: 'interiezione',
    noun: 'sostantivo',
    numeral: 'numerale',
    particle: 'particella',
    pronoun: 'pronome',
    punctuation: 'punteggiatura',
    symbol: 'simbolo',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Grande aggiornamento!',
      great: 'Ottimo!',
      infos: {
        0: {
          title: 'Su misura per te',
          description:
            'Ora le conversazioni sono scritte apposta per te e seguono ciò che stai imparando.',
        },
        1: {
          title: 'Competenze',
          description:
            'Ogni conversazione allena alcune competenze, e vedi quanta strada hai fatto.',
        },
        2: {
          title: 'Livelli',
          description:
            'Allinea il tuo studio agli standard linguistici QCER, riconosciuti in tutto il mondo.',
        },
        3: {
          title: 'Strisce e distintivi',
          description:
            'Esercitati con regolarità per allungare la striscia e guadagnare distintivi.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Ottimo!',
      text: 'Anno nuovo, vita nuova: lo stesso tutor AI, con un nuovo nome e un nuovo design:',
      introductio1n: 'Benvenuti su {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Parla con il tutor in {{knownLanguage}}',
    toastBack: 'Parla con il tuo interlocutore in {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Benvenuto su {{appName}}!',
      description: 'Qui puoi fare pratica di una lingua con il tuo tutor AI personale',
    },
    1: {
      title: 'Esercitati in conversazioni aperte',
      description: "Segui il filo della conversazione dell'IA o guidalo tu con le tue risposte.",
    },
    2: {
      title: 'Sviluppa le tue competenze',
      description:
        'Ogni conversazione è pensata per competenze precise. Alla fine vedi quanto sei migliorato in ciascuna.',
    },
    3: {
      title: 'Sei bloccato? Chiedi al tuo tutor AI!',
      description: 'Il tutor AI ti dà un feedback su grammatica, pronuncia e vocabolario.',
    },
    continue: 'Continua',
    start: 'Comincia!',
  },
};
