/**
 * Holds the French texts for the app's reusable interface parts, from chat cards, message feedback
 * and exercises to settings tabs, modals, login and the tutorial. It is one plain object with no
 * imports, functions or state; a reader walks down the keys to a string and then fills any slots
 * that string contains. The outer keys group texts by the interface part that uses them, and
 * deeper keys pick a state, a variant or a numbered entry. Keys therefore act as identifiers and
 * stay untranslated, while the values are free to follow French word order.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Oups',
    errorMessage: 'Une erreur est survenue. Veuillez réessayer plus tard',
    slowMessage: 'Cela prend plus de temps que prévu. Veuillez patienter ou réessayer plus tard',
    chatType: {
      placement: 'Test de niveau',
      tutor: 'Séance avec le tuteur',
      custom: 'Conversation sur mesure',
      personalized: 'Conversation',
    },
    chatTitle: {
      waiting: 'Chargement du chat...',
      placement: 'Rencontrer un nouvel ami',
      custom: "Voulez-vous parler d'autre chose ?",
    },
    chatDescription: {
      placement: 'Commencez une nouvelle langue par une conversation qui évalue votre niveau.',
    },
    modalTitle: {
      placement: 'Découvrez votre point de départ',
      personalized: 'Conversation personnalisée',
      tutor: 'Séance avec le tuteur',
      custom: 'Conversation sur mesure',
    },
    modalDescription: {
      placement:
        'Ce test de niveau est une conversation ordinaire. Parlez, tout simplement, et vous saurez ensuite quel niveau vous convient.',
      personalized: 'Les compétences que vous allez travailler :',
      custom:
        "Parlez de ce que vous voulez : vous choisissez le sujet, la personne et le lieu.\nPas d'idée pour l'instant ? Laissez-nous vous surprendre.",
      tutor:
        'Pendant cette séance, vous parlez avec votre tuteur. Demandez-lui tout ce que vous voulez savoir sur la langue.',
    },
    modalButtons: { start: 'Commencer', moreDetails: 'plus de détails' },
    customSceneCard: {
      title: 'Autre chose',
      description: "Vous voulez parler d'un sujet précis ?",
      buttonYes: 'Oui',
      buttonNo: 'Non',
    },
  },
  SkillProgressCard: { skill: 'Compétence', mastered: 'Maîtrisée' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Choisissez votre niveau en "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Choisissez une langue...' },
  AchievementBadge: {
    level: 'Niveau',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Votre prochain objectif',
      nothingToSee: "Rien à voir pour l'instant",
      nothingToSeeDesc: 'Commencez une conversation et vous verrez vos progrès ici.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Valider',
      title: { default: 'Construisez la phrase', success: "C'est juste !", mistake: 'Réessayez !' },
      hint: 'Obtenir un indice',
    },
    pronunciation: {
      title: {
        default: 'Dites...',
        analyzing: 'Analyse en cours',
        listening: 'Je vous écoute',
        mistake: 'Presque, réessayez',
        success: 'Bien joué !',
        skip: 'On passe...',
      },
      continue: 'Continuer',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Télécharger la transcription',
    shareTranscriptShort: 'Télécharger',
    generatingTranscript: 'Création du PDF...',
  },
  DownloadAppBanner: {
    desc1: "{{appName}}, c'est mieux dans l'application.",
    callToAction: 'Installer',
  },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Veuillez monter le volume' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Un sujet en tête ?',
      withPlaceholder: 'un ami ?',
      inPlaceholder: '{{country}} ?',
      shuffle: 'Au hasard',
      about: 'Conversation sur',
      with: 'avec ',
      in: 'lieu : ',
      start: 'Commencer',
      unsafeScene: 'Cette scène semble étrange, réessayez.',
      topicRequired: 'Un sujet est requis',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'envoyer', invalidName: 'Nom non valide', edit: 'Modifier' },
    },
    ChatMessage: {
      correctMe: 'Corriger',
      original: 'Original',
      corrected: 'Corrigé',
      loading: 'Vérification de votre message...',
      translationIssue: 'Je ne sais pas trop comment traduire ce message 😔',
      literalTranslation1: 'Traduction en contexte :',
      explanationLoading: 'Je réfléchis...',
      longerThanExpected: 'Cela prend plus de temps que prévu...',
      suggestion: 'Suggestion',
      error:
        'Hmm, je ne sais pas trop pourquoi je suggérerais ce changement 🤔. Du reste, cela semble un peu étrange.',
      unknown1: "J'ai un doute",
      failed: 'Non disponible 🙈',
      sayThis: "J'ai un doute, vouliez-vous dire ceci ?",
      noExplanation: "Désolé, je n'ai pas pu générer d'explication.",
      success: {
        0: 'Excellent !',
        1: 'Parfait !',
        2: 'Super !',
        3: 'Génial !',
        4: 'Joli !',
        5: 'Bien joué !',
      },
    },
  },
  CheckVerificationStatusBtn: { title: "Vérifier l'état", checking: 'Vérification...' },
  ChatBigWrapper: {
    helperTitle: "Besoin d'aide ?",
    helperTooltip2: "🚨 Trouvez de l'<b>aide</b> ici.",
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Dites quelque chose...',
        inputPlaceholderWriteLoading: 'Un instant...',
        inputPlaceholderTutor: {
          0: 'Posez une question à votre tuteur...',
          1: 'Demandez à votre tuteur comment former le passé...',
          2: 'Demandez à votre tuteur comment dire "Je m\'appelle"...',
          3: 'Demandez à votre tuteur si votre phrase est naturelle...',
          4: 'Demandez à votre tuteur comment conjuguer un verbe...',
          5: 'Demandez à votre tuteur des expressions familières...',
          6: "Demandez à votre tuteur d'expliquer une règle...",
          7: 'Demandez à votre tuteur comment construire vos phrases...',
          8: 'Interrogez votre tuteur sur les usages culturels...',
          9: 'Demandez à votre tuteur comment exprimer vos sentiments...',
          10: 'Interrogez votre tuteur sur les expressions courantes...',
        },
        inputPlaceholderLastMessageActions: 'Utilisez les boutons ci-dessus pour continuer.',
        recordingFailed: 'Un problème est survenu, réessayez.',
      },
    },
    ChatInputCard: {
      chatInputTip2: "🎤 L'enregistrement est en cours, dites quelque chose !",
      GuidedInputCard: { switchToFree: 'Parler librement', loading: 'Je réfléchis...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: "plus d'aide",
        taskList: { title: 'Tâches' },
        hint: {
          title: 'Indices',
          moreHints: "Plus d'indices",
          noHints: 'Aucun indice disponible.',
          loadingHints: 'Chargement des indices...',
          wait: 'En attente de la réponse...',
        },
        share: { title: 'Partager la scène' },
        translate: { title: 'Traducteur', loading: 'Chargement...' },
        feedback: { title: 'Votre avis' },
      },
    },
    PreChat: { startConvo: 'Commencer la conversation', moreDetails: 'plus de détails' },
  },
  ShareScene: {
    copy: 'Copier le lien',
    share: 'Partager',
    loading: 'Chargement...',
    desc: "Partagez la scène avec quelqu'un",
    disclaimer: '🤫 Psst, rien de ce que vous avez dit ne sera partagé, seulement la scène.',
    shareTranscriptCopied: 'Lien copié dans le presse-papiers',
    shareDesc1:
      'Commencez à apprendre avec le tuteur IA de {{appName}} dans des conversations vivantes !',
    shareTitle: 'Apprendre une langue dans un chat sur "{{about}}"',
    shareDialog: {
      title1: 'Essayez cette conversation en {{language}} sur {{appName}} !',
      message1:
        'Je viens d\'avoir une conversation sur "{{about}}" en {{language}} sur {{appName}}. Essayez vous-même!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Les tâches se cochent automatiquement à mesure que vous les accomplissez.',
    noTasks: "Il n'y a pas de tâches pour cette conversation.",
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Choisissez votre niveau',
      buttonText: 'Terminé',
      title: 'Quel est votre niveau ?',
    },
    howDidYouHearAboutUs: {
      friends: 'Amis et famille',
      google: 'Google',
      newsBlogs: 'Presse ou blog',
      socialMedia: 'Réseaux sociaux',
      referral: "J'ai un code de parrainage",
      other: 'Autre',
      defaultMessage: 'Choisissez une option',
      buttonText: 'Terminé',
      title: 'Comment nous avez-vous connus ?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Prénom', invalidName: 'Nom non valide' },
    EmailInput: { invalid: 'E-mail non valide' },
    PasswordForEmail: {
      invalid: 'Mot de passe non valide',
      noMatch: 'Les mots de passe ne correspondent pas',
      password: 'Mot de passe',
      forgot: 'Mot de passe oublié ?',
      requirements: {
        minLength: 'Contient au moins 6 caractères',
        number: 'Contient un chiffre',
        letter: 'Contient une lettre',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Enregistrer',
    saved: 'Enregistré !',
    error: 'Une erreur est survenue. Veuillez réessayer plus tard',
  },
  LanguageSelect: {
    try: 'Essayez : {{language}}',
    maybe: '{{language}}, peut-être ?',
    accentSelectPrompt1: 'Choisissez une langue à apprendre',
    motherTongue: 'Quelle langue parlez-vous ?',
  },
  LevelSelect: { levelSelectLabel: 'Choisissez votre niveau de langue' },
  SettingsTabs: {
    DisplayTab: { title: 'Mode nuit' },
    NotificationTab: {
      reminderTitle: 'Rappels',
      timeFormat: { am: '{{h}} am', pm: '{{h}} pm', military: '{{h}}:00' },
      reminderTime: 'Heure idéale',
      permissionPopUp: {
        close: 'Fermer',
        settings: 'Paramètres',
        textShown1:
          'Nous avons besoin de votre accord pour vous envoyer des rappels. Activez les notifications dans les paramètres de votre appareil.',
        title: 'Notifications',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Nouveau mot de passe',
      password2Label: 'Répétez le nouveau mot de passe',
    },
    FeedbackTab: {
      desc1: 'Dites-nous ce que vous pensez de {{appName}}.',
      buttonLabel: 'Envoyer un avis',
    },
    LanguageTab: { title: 'Langue', errorSaving: 'Un problème est survenu' },
    PrivacyTab: {
      deleteHeading: 'Supprimer votre compte',
      deleteDesc: 'Si vous supprimez votre compte, toutes vos données seront perdues.',
      buttonLabel: 'Supprimer le compte',
      logoutHeading: 'Vous déconnecter de votre compte',
      logoutButtonLabel: 'Se déconnecter',
      logoutModal: {
        title: 'Déconnexion',
        text: 'Voulez-vous vraiment vous déconnecter ?',
        cancel: 'Annuler',
        logout: 'Se déconnecter',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: "Pas encore à l'aise pour parler librement ? Essayez notre mode guidé !",
      close: 'Fermer',
      switch: 'Changer de mode',
      title: 'Mode guidé',
    },
    LanguageModal: {
      title: 'Que voulez-vous apprendre ?',
      studying: 'Vous étudiez actuellement :',
      started: 'Langues commencées :',
      notYetStarted: 'Langues pas encore commencées :',
      button: 'Terminé',
    },
    wordElementModal: { ok: 'Ok', example: 'Exemple' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Lien copié dans le presse-papiers',
      title: 'Partager la transcription',
      close: 'Fermer',
      email: {
        title: 'E-mail',
        subject1: 'transcription de la conversation sur {{appName}}',
        body2:
          "Bonjour,\n\nJe viens d'avoir une conversation sur {{appName}} à propos de '{{about}}' et je voulais partager avec vous un lien vers la transcription.\n\nLien : {{url}}\n\nBien à vous,\n{{name}}",
      },
      view: { title: 'Voir' },
      whatsapp: {
        body2:
          "Regardez la conversation que je viens d'avoir sur {{appName}} à propos de '{{about}}'!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Mise à jour prête ✨',
      desc1: 'Une mise à jour a été téléchargée en arrière-plan et {{appName}} doit redémarrer',
      button: 'Redémarrer',
    },
    ChatSettingsModal: {
      close: 'Fermer',
      ttsRow: 'Vitesse de la voix',
      autorecordRow: 'Enregistrement auto',
      autorecordRowDesc: "Le microphone commence à enregistrer dès que l'IA a fini de parler.",
      autoSubmitRow: 'Envoi automatique',
      autoSubmitRowDescSeconds: 'secondes',
      autoSubmitRowDesc:
        'Envoyez votre message automatiquement <b></b> après avoir cessé de parler.',
      autoSubmitRowDescDont: '<b>Ne pas</b> envoyer votre message automatiquement',
      audioOnlyRow: 'Mode audio seul',
      pronunciation: 'Afficher la prononciation',
      autoExpandSuggestion1: 'Toujours afficher la correction',
      title: 'Paramètres du chat',
      free: 'Libre',
      guided: 'Guidé',
      mode: 'Mode',
      keyboardShortcuts: 'Voir tous les raccourcis clavier',
      seeKeyboardShortcuts: 'Raccourcis',
    },
    KeyboardShortcutsModal: {
      title: 'Raccourcis clavier',
      spaceKey: "Barre d'espace",
      recordingStart: "Lancer l'enregistrement",
      sendMessage: 'Envoyer le message',
      openSettings: 'Ouvrir les paramètres du chat',
      openTasks: 'Ouvrir les tâches',
      openTranslator: 'Ouvrir le traducteur',
      openFeedback: 'Donner votre avis',
      openHints: 'Ouvrir les indices',
      openShareScene: 'Ouvrir "Partager la scène"',
      toggleTutorMode: 'Activer ou quitter le mode tuteur',
      replayLastMessage: 'Réécouter le dernier message',
      close: 'Fermer',
    },
    ReauthModal: { reauthTitle: 'Reconnexion nécessaire' },
    FeedbackModal: {
      sendFeedback1: "Envoyez votre avis à l'équipe {{appName}} 😊",
      title: 'Partagez vos impressions',
      likeLabel1: "Qu'aimez-vous dans {{appName}} ?",
      likePlaceholder1: "J'apprécie que...",
      dislikeLabel1: "Qu'est-ce qui vous déplaît dans {{appName}} ?",
      dislikePlaceholder1: "J'aimerais que...",
      submitButton: 'Envoyer',
      closeButton: 'Fermer',
      howSad: {
        title1: 'Que ressentiriez-vous si vous ne pouviez plus utiliser {{appName}} ?',
        options: { 0: 'Une grande déception', 1: 'Une légère déception', 2: 'Aucune déception' },
      },
      randomThanks: {
        0: 'Merci !😃',
        1: 'Nous allons regarder ça !😊',
        2: 'Cela nous fait plaisir !😁',
      },
    },
    PasswordResetModal: {
      title: 'Réinitialiser le mot de passe',
      desc: 'Saisissez votre adresse e-mail et nous vous enverrons un lien pour réinitialiser votre mot de passe.',
      descSent:
        'Un lien de réinitialisation a été envoyé à <emailAddress></emailAddress>. Consultez votre boîte de réception.',
      submitButton: 'Envoyer',
      closeButton: 'Fermer',
    },
    MicModal: {
      mic: 'Microphone',
      keyboard: 'Clavier',
      title: 'Microphone recommandé',
      text1:
        "{{appName}} s'utilise de préférence avec un microphone. N'utilisez le clavier que si vous n'avez pas d'autre choix.",
      textSafari1:
        "{{appName}} s'utilise de préférence avec un microphone.\n\nMalheureusement, le navigateur Safari enregistre mal le son. Utilisez plutôt Chrome ou Firefox.",
    },
    MicPermissionModal: {
      title: 'Accès au microphone',
      blocked:
        "L'accès au microphone a été refusé récemment et il est actuellement bloqué.\nVous pouvez l'activer manuellement dans les paramètres de votre appareil.",
      source_denied:
        "Votre appareil a refusé l'accès au microphone, veuillez vérifier ses paramètres.",
      systemd_denied:
        "Votre appareil a refusé l'accès au microphone, veuillez vérifier ses paramètres.",
      unavailable:
        "Votre appareil n'a pas de microphone.\nVous pouvez utiliser {{appName}} au clavier, mais l'expérience sera limitée.",
      denied:
        'Pour la reconnaissance vocale, {{appName}} doit accéder à votre microphone. Activez-le dans les paramètres de votre appareil.',
      text2: 'Pour la reconnaissance vocale, {{appName}} doit accéder à votre microphone.',
      buttonPositive: 'Autoriser',
      buttonNegative: 'Annuler',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Créez votre compte gratuit',
      desc: 'Inscrivez-vous pour accéder à plus de conversations.',
    },
    TutorIntroModal: {
      title1: 'Mode tuteur',
      desc1:
        "Si vous avez des questions de grammaire ou de vocabulaire, utilisez le bouton sur lequel vous venez d'appuyer pour me les poser, à moi, votre tuteur IA. Pour vous faciliter les choses, je parlerai {{knownLanguage}}.",
      button: "C'est bon à savoir",
    },
  },
  OpenInboxButton: {
    openInbox: 'Ouvrir la messagerie',
    whichEmail: 'Quelle messagerie utilisez-vous ?',
  },
  LoginView: {
    signup: "S'inscrire",
    login: 'Se connecter',
    repeatPassword: 'Répétez le mot de passe',
    noAccount: "Vous n'avez pas de compte ?",
    haveAccount: 'Vous avez déjà un compte ?',
    errorMessage: {
      emailInUse: 'Cette adresse e-mail est déjà utilisée. Essayez plutôt de vous connecter.',
      passwordInUse:
        'Ces identifiants appartiennent déjà à un autre compte. Essayez plutôt de vous connecter.',
      credentialsUnknown: "L'e-mail ou le mot de passe est incorrect. Veuillez réessayer.",
      passwordWrong: 'Le mot de passe est incorrect. Veuillez réessayer.',
      email:
        'Un compte e-mail est déjà associé à cette adresse. Essayez de vous connecter avec celui-ci.',
      google:
        'Un compte Google est déjà associé à cette adresse e-mail. Essayez de vous connecter avec celui-ci.',
      apple:
        'Un compte Apple est déjà associé à cette adresse e-mail. Essayez de vous connecter avec celui-ci.',
      unknown: 'Une erreur inconnue est survenue. Veuillez réessayer',
    },
    SignUpButtons: {
      continue: 'Continuer',
      login: 'Se connecter',
      signup: "S'inscrire",
      continueGoogle: 'Continuer avec Google',
      continueApple: 'Continuer avec Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: "Scène générée par l'IA",
        desc: "Cette scène a été générée par l'IA à partir de vos conversations passées.",
        ok: "D'accord",
      },
      custom: {
        title: "Image générée par l'IA",
        desc: "Cette image a été générée par l'IA. Si vous la jugez inappropriée, merci de la signaler.",
        report: 'Signaler',
        ok: 'Ok',
      },
      predefined: {
        title: "Image générée par l'IA",
        desc: "Cette image générée par l'IA vous aide à situer la conversation et le lieu où elle se déroule.",
        ok: "D'accord",
      },
    },
  },
  LegalModal: {
    text: "J'ai lu et j'accepte les <linkTerms>Conditions de service</linkTerms> et la <linkPrivacy>Politique de confidentialité</linkPrivacy>.",
    checkbox: "Je suis d'accord",
    button: 'Continuer',
  },
  posTranslations: {
    adjective: 'adjectif',
    preposition: 'préposition',
    adverb: 'adverbe',
    verb: 'verbe',
    conjunction: 'conjonction',
    interjection: 'interjection',
    noun: 'nom',
    numeral: 'numéral',
    particle: 'particule',
    pronoun: 'pronom',
    punctuation: 'ponctuation',
    symbol: 'symbole',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Grande mise à jour !',
      great: 'Super !',
      infos: {
        0: {
          title: 'Rien que pour vous',
          description:
            'Vos conversations sont désormais écrites pour vous et adaptées à ce que vous apprenez.',
        },
        1: {
          title: 'Compétences',
          description:
            'Chaque conversation fait travailler quelques compétences, et vous voyez le chemin parcouru.',
        },
        2: {
          title: 'Niveaux',
          description:
            'Alignez votre apprentissage sur les niveaux du CECRL, reconnus dans le monde entier.',
        },
        3: {
          title: 'Séries et badges',
          description: 'Pratiquez régulièrement pour allonger votre série et gagner des badges.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Super !',
      text: 'Nouvelle année, nouveau départ - le même tuteur IA, avec un nouveau nom et un nouveau design :',
      introductio1n: 'Bienvenue sur {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Parlez au tuteur en {{knownLanguage}}',
    toastBack: 'Parlez à votre interlocuteur en {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Bienvenue sur {{appName}} !',
      description: 'Ici, vous pouvez pratiquer une langue avec votre tuteur IA personnel',
    },
    1: {
      title: 'Pratiquez une langue dans des conversations libres',
      description: "Suivez le fil de la conversation de l'IA ou orientez-la par vos réponses.",
    },
    2: {
      title: 'Développez vos compétences',
      description:
        'Chaque conversation cible des compétences précises. À la fin, vous voyez à quel point vous avez progressé dans ces domaines.',
    },
    3: {
      title: 'Un blocage ? Demandez à votre tuteur IA !',
      description:
        'Le tuteur IA vous fait un retour sur votre grammaire, votre prononciation et votre vocabulaire.',
    },
    continue: 'Continuer',
    start: "C'est parti !",
  },
};
