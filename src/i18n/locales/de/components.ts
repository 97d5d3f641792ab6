export const components = {
  ChatCard: {
    errorTitle: 'Oops',
    errorMessage: 'Es ist ein Fehler aufgetreten. Bitte versuche es später noch einmal',
    slowMessage:
      'Das dauert länger als erwartet. Bitte hab Geduld oder versuche es später noch einmal',
    chatType: {
      placement: 'Einstufungstest',
      tutor: 'Tutorensitzung',
      custom: 'Individuelle Konversation',
      personalized: 'Konversation',
    },
    chatTitle: {
      waiting: 'Chat laden...',
      placement: 'Einen neuen Freund treffen',
      custom: 'Willst du über etwas anderes reden?',
    },
    chatDescription: { placement: 'Starte dein Sprachabenteuer mit einem kurzen Einstufungstest' },
    modalTitle: {
      placement: 'Finde deinen Startpunkt',
      personalized: 'Personalisierte Konversation',
      tutor: 'Tutorensitzung',
      custom: 'Individuelle Konversation',
    },
    modalDescription: {
      placement:
        'Dieser Einstufungstest ist ein ganz normales Gespräch. Sprich einfach, und danach weißt du, welches Level zu dir passt.',
      personalized: 'An diesen Fertigkeiten arbeitest du:',
      custom:
        'Sprich, worüber du willst: Du wählst das Thema, die Person und den Ort.\nGerade keine Idee? Dann lass dich überraschen.',
      tutor:
        'In einer Tutorensitzung sprichst du mit deinem Tutor. Frag alles, was du über die Sprache wissen möchtest.',
    },
    modalButtons: { start: 'Start', moreDetails: 'mehr Details' },
    customSceneCard: {
      title: 'Etwas anderes',
      description: 'Möchtest du über etwas Bestimmtes sprechen?',
      buttonYes: 'Ja',
      buttonNo: 'Nein',
    },
  },
  SkillProgressCard: { skill: 'Skill', mastered: 'Beherrscht' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Wähle deine "{{learnLanguage}}"-Stufe',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Wähle eine Sprache...' },
  AchievementBadge: {
    level: 'Level',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Dein nächstes Ziel',
      nothingToSee: 'Noch nichts zu sehen',
      nothingToSeeDesc: 'Starte ein Gespräch, dann siehst du hier deinen Fortschritt.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Einreichen',
      title: {
        default: 'Konstruiere den Satz',
        success: 'Richtig!',
        mistake: 'Versuche es noch einmal!',
      },
      hint: 'Hinweis erhalten',
    },
    pronunciation: {
      title: {
        default: 'Sag...',
        analyzing: 'Analysieren',
        listening: 'Ich höre zu',
        mistake: 'Fast, versuche es noch einmal',
        success: 'Gut gemacht!',
        skip: 'Überspringen...',
      },
      continue: 'Weiter',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Transkript herunterladen',
    shareTranscriptShort: 'Herunterladen',
    generatingTranscript: 'PDF wird erstellt...',
  },
  DownloadAppBanner: { desc1: '{{appName}} ist in der App besser.', callToAction: 'App holen' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Bitte stell den Ton lauter' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Hast du ein Thema im Kopf?',
      withPlaceholder: 'einem Freund?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Mischen',
      about: 'Konversation über',
      with: 'mit',
      in: 'in',
      start: 'Start',
      unsafeScene: 'Diese Szene sieht merkwürdig aus, versuche es noch einmal.',
      topicRequired: 'Ein Thema ist erforderlich',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: {
        send: 'senden',
        invalidName: 'Ungültiger Name',
        edit: 'Bearbeiten',
      },
    },
    ChatMessage: {
      correctMe: 'Korrigieren',
      original: 'Original',
      corrected: 'Korrigiert',
      loading: 'Deine Nachricht wird geprüft...',
      translationIssue: 'Ich bin mir nicht sicher, wie ich diese Nachricht übersetzen soll 😔',
      literalTranslation1: 'Übersetzung im Kontext:',
      explanationLoading: 'Ich überlege...',
      longerThanExpected: 'Das dauert länger als erwartet...',
      suggestion: 'Vorschlag',
      error:
        'Hmm, ich bin mir nicht sicher, warum ich diese Änderung vorschlagen würde 🤔. Ansonsten wirkt es ein bisschen seltsam.',
      unknown1: 'Ich bin mir nicht sicher',
      failed: 'Nicht verfügbar 🙈',
      sayThis: 'Wolltest du das sagen?',
      noExplanation: 'Tut mir leid, dafür konnte ich keine Erklärung erstellen.',
      success: {
        0: 'Ausgezeichnet!',
        1: 'Perfekt!',
        2: 'Super!',
        3: 'Großartig!',
        4: 'Prima!',
        5: 'Gut gemacht!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Status prüfen', checking: 'Wird geprüft...' },
  ChatBigWrapper: {
    helperTitle: 'Brauchst du Hilfe?',
    helperTooltip2: '🚨 Hier bekommst du <b>Hilfe</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Sag etwas...',
        inputPlaceholderWriteLoading: 'Einen Moment...',
        inputPlaceholderTutor: {
          0: 'Stelle deinem Tutor eine Frage...',
          1: 'Frag deinen Tutor, wie man die Vergangenheit bildet...',
          2: 'Frag deinen Tutor, wie man "Ich heiße" sagt...',
          3: 'Frag deinen Tutor, ob dein Satz natürlich klingt...',
          4: 'Frag deinen Tutor, wie man ein Verb konjugiert...',
          5: 'Frag deinen Nachhilfelehrer nach Umgangssprache...',
          6: 'Bitte deinen Tutor, eine Grammatikregel zu erklären...',
          7: 'Frag deinen Tutor, wie man im Gespräch Sätze baut...',
          8: 'Frag deinen Tutor nach kulturellen Gepflogenheiten...',
          9: 'Frag deinen Tutor, wie du Gefühle ausdrückst...',
          10: 'Frag deinen Nachhilfelehrer nach Redewendungen...',
        },
        inputPlaceholderLastMessageActions: 'Mit den Schaltflächen oben geht es weiter.',
        recordingFailed: 'Etwas ist schief gelaufen, versuche es noch einmal.',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Die Aufnahme läuft, sag etwas!',
      GuidedInputCard: { switchToFree: 'Frei sprechen', loading: 'Ich überlege...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'mehr Hilfe',
        taskList: { title: 'Aufgaben' },
        hint: {
          title: 'Hinweise',
          moreHints: 'Mehr Hinweise',
          noHints: 'Keine Hinweise verfügbar.',
          loadingHints: 'Hinweise werden geladen...',
          wait: 'Warte auf die Antwort...',
        },
        share: { title: 'Szene teilen' },
        translate: { title: 'Übersetzer', loading: 'Wird geladen...' },
        feedback: { title: 'Feedback' },
      },
    },
    PreChat: { startConvo: 'Gespräch starten', moreDetails: 'mehr Details' },
  },
  ShareScene: {
    copy: 'Link kopieren',
    share: 'Teilen',
    loading: 'Wird geladen...',
    desc: 'Teile die Szene mit jemandem',
    disclaimer: '🤫 Psst, geteilt wird nur die Szene selbst, nicht das, was du gesagt hast.',
    shareTranscriptCopied: 'Link in die Zwischenablage kopiert',
    shareDesc1: 'Lerne mit dem KI-Tutor von {{appName}} in dynamischen Konversationen!',
    shareTitle: 'Lerne eine Sprache in einem Chat über "{{about}}"',
    shareDialog: {
      title1: 'Probiere dieses Gespräch auf {{language}} bei {{appName}} aus!',
      message1:
        'Ich hatte gerade ein Gespräch über "{{about}}" in {{language}} auf {{appName}}. Versuche es selbst!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Die Aufgaben werden automatisch abgehakt, sobald du sie erledigst.',
    noTasks: 'Für dieses Gespräch gibt es keine Aufgaben.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Wähle dein Level',
      buttonText: 'Erledigt',
      title: 'Welches ist dein Level?',
    },
    howDidYouHearAboutUs: {
      friends: 'Freunde und Familie',
      google: 'Google',
      newsBlogs: 'Nachrichten oder Blog',
      socialMedia: 'Soziale Medien',
      referral: 'Ich habe einen Empfehlungscode',
      other: 'Andere',
      defaultMessage: 'Wähle eine Option',
      buttonText: 'Erledigt',
      title: 'Wie hast du von uns erfahren?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Vorname', invalidName: 'Ungültiger Name' },
    EmailInput: { invalid: 'Ungültige E-Mail' },
    PasswordForEmail: {
      invalid: 'Ungültiges Passwort',
      noMatch: 'Passwörter stimmen nicht überein',
      password: 'Passwort',
      forgot: 'Passwort vergessen?',
      requirements: {
        minLength: 'Enthält mindestens 6 Zeichen',
        number: 'Enthält eine Zahl',
        letter: 'Enthält einen Buchstaben',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Einstellungen speichern',
    saved: 'Gespeichert!',
    error: 'Es ist ein Fehler aufgetreten. Bitte versuche es später noch einmal',
  },
  LanguageSelect: {
    try: 'Versuch {{language}}',
    maybe: 'Vielleicht {{language}}?',
    accentSelectPrompt1: 'Wähle eine Sprache zum Lernen',
    motherTongue: 'Welche Sprache sprichst du?',
  },
  LevelSelect: { levelSelectLabel: 'Wähle dein Sprachniveau' },
  SettingsTabs: {
    DisplayTab: { title: 'Nachtmodus' },
    NotificationTab: {
      reminderTitle: 'Erinnerungen',
      timeFormat: { am: '{{h}} Uhr', pm: '{{h}} pm', military: '{{h}}:00' },
      reminderTime: 'Zeit',
      permissionPopUp: {
        close: 'Schließen',
        settings: 'Einstellungen',
        textShown1:
          'Für Erinnerungen brauchen wir deine Zustimmung. Bitte aktiviere Push-Benachrichtigungen in den Einstellungen deines Geräts.',
        title: 'Benachrichtigungen',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Neues Passwort',
      password2Label: 'Neues Passwort wiederholen',
    },
    FeedbackTab: {
      desc1: 'Sag uns, was du über {{appName}} denkst.',
      buttonLabel: 'Feedback senden',
    },
    LanguageTab: { title: 'Sprache', errorSaving: 'Etwas ist schief gelaufen' },
    PrivacyTab: {
      deleteHeading: 'Dein Konto löschen',
      deleteDesc: 'Wenn du dein Konto löschst, gehen alle deine Daten verloren.',
      buttonLabel: 'Konto löschen',
      logoutHeading: 'Von deinem Konto abmelden',
      logoutButtonLabel: 'Abmelden',
      logoutModal: {
        title: 'Abmelden',
        text: 'Möchtest du dich wirklich abmelden?',
        cancel: 'Abbrechen',
        logout: 'Abmelden',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Du traust dich noch nicht, frei zu sprechen? Probier den geführten Modus aus!',
      close: 'Schließen',
      switch: 'Jetzt wechseln',
      title: 'Geführter Modus',
    },
    LanguageModal: {
      title: 'Was möchtest du lernen?',
      studying: 'Du lernst gerade:',
      started: 'Sprachen, die du begonnen hast:',
      notYetStarted: 'Sprachen, die du noch nicht begonnen hast:',
      button: 'Fertig',
    },
    wordElementModal: { ok: 'Ok', example: 'Beispiel' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link in die Zwischenablage kopiert',
      title: 'Transkript teilen',
      close: 'Schließen',
      email: {
        title: 'E-Mail',
        subject1: '{{appName}} Gesprächsprotokoll',
        body2:
          "Hallo,\n\nIch hatte gerade ein Gespräch auf {{appName}} über '{{about}}' und ich wollte den Link zur Abschrift mit dir teilen.\n\nLink: {{url}}\n\nAlles Gute,\n{{name}}",
      },
      view: { title: 'Website' },
      whatsapp: {
        body2:
          "Schau dir die Unterhaltung an, die ich gerade auf {{appName}} über '{{about}}' hatte!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Update bereit ✨',
      desc1:
        'Ein neues Update wurde im Hintergrund heruntergeladen und {{appName}} muss neu gestartet werden',
      button: 'Neu starten',
    },
    ChatSettingsModal: {
      close: 'Schließen',
      ttsRow: 'Sprechtempo',
      autorecordRow: 'Automatische Aufnahme',
      autorecordRowDesc: 'Das Mikrofon nimmt auf, sobald die KI zu Ende gesprochen hat.',
      autoSubmitRow: 'Automatisch senden',
      autoSubmitRowDescSeconds: 'sekunden',
      autoSubmitRowDesc:
        'Sende deine Nachricht automatisch <b></b> nachdem du aufgehört hast zu sprechen.',
      autoSubmitRowDescDont: 'Deine Nachricht <b>nicht</b> automatisch senden',
      audioOnlyRow: 'Nur-Audio-Modus',
      pronunciation: 'Aussprache anzeigen',
      autoExpandSuggestion1: 'Korrektur immer anzeigen',
      title: 'Chat-Einstellungen',
      free: 'Frei',
      guided: 'Geführt',
      mode: 'Modus',
      keyboardShortcuts: 'Alle Tastaturkürzel ansehen',
      seeKeyboardShortcuts: 'Kürzel',
    },
    KeyboardShortcutsModal: {
      title: 'Tastaturkürzel',
      spaceKey: 'Leertaste',
      recordingStart: 'Aufnahme starten',
      sendMessage: 'Nachricht senden',
      openSettings: 'Chat-Einstellungen öffnen',
      openTasks: 'Aufgaben öffnen',
      openTranslator: 'Übersetzer öffnen',
      openFeedback: 'Feedback öffnen',
      openHints: 'Hinweise öffnen',
      openShareScene: '"Szene teilen" öffnen',
      toggleTutorMode: 'Tutor-Modus umschalten',
      replayLastMessage: 'Letzte Nachricht wiederholen',
      close: 'Schließen',
    },
    ReauthModal: { reauthTitle: 'Bitte erneut einloggen' },
    FeedbackModal: {
      sendFeedback1: 'Sende Feedback an die {{appName}} Crew 😊',
      title: 'Wir brauchen dein Feedback!',
      likeLabel1: 'Was liebst du an {{appName}}?',
      likePlaceholder1: 'Mir gefällt, dass...',
      dislikeLabel1: 'Was magst du nicht an {{appName}}?',
      dislikePlaceholder1: 'Ich wünsche mir, dass...',
      submitButton: 'Senden',
      closeButton: 'Schließen',
      howSad: {
        title1: 'Wie würdest du dich fühlen, wenn du {{appName}} nicht mehr benutzen könntest?',
        options: { 0: 'Sehr enttäuscht', 1: 'Ein wenig enttäuscht', 2: 'Nicht enttäuscht' },
      },
      randomThanks: { 0: 'Danke!', 1: 'Wir sehen es uns an!', 2: 'Das wissen wir zu schätzen!' },
    },
    PasswordResetModal: {
      title: 'Passwort zurücksetzen',
      desc: 'Gib deine E-Mail-Adresse ein, und wir senden dir einen Link zum Zurücksetzen deines Passworts.',
      descSent:
        'Ein Reset-Link wurde an <emailAddress></emailAddress> gesendet. Bitte überprüfe deinen Posteingang.',
      submitButton: 'Senden',
      closeButton: 'Schließen',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Tastatur',
      title: 'Mikrofon empfohlen',
      text1:
        '{{appName}} wurde für die Verwendung mit einem Mikrofon entwickelt. Benutze die Tastatur nur, wenn du keine andere Möglichkeit hast.',
      textSafari1:
        '{{appName}} wurde für die Verwendung mit einem Mikrofon entwickelt.\n\nLeider funktioniert der Safari-Browser nicht gut bei der Audioaufnahme. Verwende stattdessen Chrome oder Firefox.',
    },
    MicPermissionModal: {
      title: 'Zugriff auf das Mikrofon',
      blocked:
        'Der Zugriff auf das Mikrofon wurde kürzlich verweigert und ist zurzeit blockiert.\nDu kannst ihn in den Einstellungen deines Geräts erlauben.',
      source_denied:
        'Deinem Gerät wurde der Zugriff auf das Mikrofon verweigert, bitte überprüfe deine Geräteeinstellungen.',
      systemd_denied:
        'Dein Gerät hat den Zugriff auf das Mikrofon verweigert, bitte überprüfe deine Geräteeinstellungen.',
      unavailable:
        'Dein Gerät hat kein Mikrofon.\nDu kannst {{appName}} mit einer Tastatur benutzen, aber nur eingeschränkt.',
      denied:
        'Für die Spracherkennung benötigt {{appName}} Zugang zu deinem Mikrofon. Überprüfe die Einstellungen deines Geräts, um es zu aktivieren.',
      text2: 'Für die Spracherkennung braucht {{appName}} Zugang zu deinem Mikrofon.',
      buttonPositive: 'Zulassen',
      buttonNegative: 'Abbrechen',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Erstelle einen kostenlosen Account',
      desc: 'Melde dich an, um Zugang zu mehr Unterhaltungen zu erhalten und sogar deine eigenen zu erstellen. Es ist kostenlos und geht superschnell.',
    },
    TutorIntroModal: {
      title1: 'Tutor-Modus',
      desc1:
        'Wenn du Fragen zu Grammatik oder Vokabeln hast, kannst du auf die Schaltfläche klicken, die du gerade gedrückt hast, und mich, deinen KI-Tutor, fragen. Um die Sache zu erleichtern, werde ich {{knownLanguage}} sprechen.',
      button: 'Gut zu wissen',
    },
  },
  OpenInboxButton: { openInbox: 'Posteingang öffnen', whichEmail: 'Welche E-Mail-App nutzt du?' },
  LoginView: {
    signup: 'Registrieren',
    login: 'Einloggen',
    repeatPassword: 'Passwort wiederholen',
    noAccount: 'Du hast noch kein Konto?',
    haveAccount: 'Du hast schon ein Konto?',
    errorMessage: {
      emailInUse: 'Diese E-Mail ist bereits in Gebrauch. Versuche stattdessen, dich einzuloggen.',
      passwordInUse:
        'Diese Anmeldedaten gehören bereits zu einem anderen Konto. Versuche stattdessen, dich einzuloggen.',
      credentialsUnknown:
        'Die E-Mail oder das Passwort sind falsch. Bitte versuche es noch einmal.',
      passwordWrong: 'Das Passwort ist falsch. Bitte versuche es noch einmal.',
      email:
        'Du hast bereits ein E-Mail-Konto, das mit dieser E-Mail-Adresse verknüpft ist. Versuche, dich mit diesem anzumelden.',
      google:
        'Du hast bereits ein Google-Konto, das mit dieser E-Mail-Adresse verknüpft ist. Versuche, dich mit diesem einzuloggen.',
      apple:
        'Du hast bereits ein Apple-Konto, das mit dieser E-Mail-Adresse verknüpft ist. Versuche, dich mit diesem einzuloggen.',
      unknown: 'Ein unbekannter Fehler ist aufgetreten. Bitte versuche es noch einmal',
    },
    SignUpButtons: {
      continue: 'Weiter',
      login: 'Einloggen',
      signup: 'Registrieren',
      continueGoogle: 'Weiter mit Google',
      continueApple: 'Weiter mit Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'KI-generierte Szene',
        desc: 'Dies ist eine von der KI generierte Szene, die auf deinen vergangenen Gesprächen basiert.',
        ok: 'Ok',
      },
      custom: {
        title: 'KI-generiertes Bild',
        desc: 'Dieses Bild wurde von einer künstlichen Intelligenz erzeugt. Wenn du denkst, dass es unangemessen ist, melde es bitte.',
        report: 'Melden',
        ok: 'Ok',
      },
      predefined: {
        title: 'KI-generiertes Bild',
        desc: 'Dieses von der KI generierte Bild soll dir mehr Informationen über die Konversation und den Ort, an dem sie stattfindet, geben.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Ich habe die <linkTerms>Dienstleistungsbedingungen</linkTerms> und <linkPrivacy>Datenschutzbestimmungen</linkPrivacy> gelesen und stimme ihnen zu.',
    checkbox: 'Ich stimme zu',
    button: 'Weiter',
  },
  posTranslations: {
    adjective: 'adjektiv',
    preposition: 'präposition',
    adverb: 'adverb',
    verb: 'verb',
    conjunction: 'konjunktion',
    interjection: 'interjektion',
    noun: 'nomen',
    numeral: 'numerale',
    particle: 'partikel',
    pronoun: 'pronomen',
    punctuation: 'interpunktion',
    symbol: 'symbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Großes Update!',
      great: 'Super!',
      infos: {
        0: {
          title: 'Ganz auf dich zugeschnitten',
          description:
            'Deine Gespräche werden jetzt nur für dich geschrieben und passen zu dem, was du lernst.',
        },
        1: {
          title: 'Fertigkeiten',
          description:
            'Jedes Gespräch trainiert ein paar Fertigkeiten, und du siehst, wie weit du schon bist.',
        },
        2: {
          title: 'Stufen',
          description:
            'Richte dein Lernen an den weltweit anerkannten GERS-Sprachkenntnisstandards aus.',
        },
        3: {
          title: 'Streaks und Abzeichen',
          description: 'Übe regelmäßig, um deinen Streak zu verlängern und Abzeichen zu sammeln.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Super!',
      text: 'Neues Jahr, neues Wir - derselbe AI Tutor, nur mit neuem Namen und Design:',
      introductio1n: 'Willkommen bei {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Sprich mit dem Tutor auf {{knownLanguage}}',
    toastBack: 'Sprich mit deinem Gesprächspartner auf {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Willkommen bei {{appName}}!',
      description: 'Hier übst du eine Sprache mit deinem persönlichen KI-Tutor',
    },
    1: {
      title: 'Übe eine Sprache in freien Gesprächen',
      description: 'Folge dem Gesprächsverlauf der KI oder lenke ihn mit deinen Antworten.',
    },
    2: {
      title: 'Arbeite an deinen Fähigkeiten',
      description:
        'Jedes Gespräch ist auf bestimmte Fähigkeiten zugeschnitten. Danach siehst du, wie sehr du dich darin verbessert hast.',
    },
    3: {
      title: 'Du steckst fest? Frag deinen KI-Tutor!',
      description: 'Der KI-Tutor gibt dir Feedback zu Grammatik, Aussprache und Wortschatz.',
    },
    continue: 'Weiter',
    start: "Los geht's!",
  },
};
