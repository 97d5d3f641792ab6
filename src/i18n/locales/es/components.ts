/**
 * Holds Spanish interface texts as one nested constant, grouped by the part of the interface they
 * belong to. Key paths, {{name}} placeholders and tags such as <linkTerms> are not wording: keep
 * them unchanged when editing a translation, even where a tag pair encloses nothing, as
 * <emailAddress></emailAddress> does. Numbered groups start at 0 and run without gaps, for example
 * 0 to 10 in inputPlaceholderTutor, 0 to 5 in success and 0 to 2 in randomThanks, which matches
 * the 11, 6 and 3 variants the English test demands. That test does not read this object, so a gap
 * here would pass it unnoticed.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Vaya',
    errorMessage: 'Se ha producido un error. Vuelve a intentarlo más tarde',
    slowMessage: 'Está tardando más de lo esperado. Ten paciencia o vuelve a intentarlo más tarde',
    chatType: {
      placement: 'Prueba de nivel',
      tutor: 'Sesión de tutoría',
      custom: 'Conversación personalizada',
      personalized: 'Conversación',
    },
    chatTitle: {
      waiting: 'Cargando chat...',
      placement: 'Encuentro con un nuevo amigo',
      custom: '¿Quieres hablar de otra cosa?',
    },
    chatDescription: {
      placement: 'Empieza a aprender un nuevo idioma con una conversación de nivel.',
    },
    modalTitle: {
      placement: 'Descubre tu punto de partida',
      personalized: 'Conversación a tu medida',
      tutor: 'Sesión de tutoría',
      custom: 'Conversación personalizada',
    },
    modalDescription: {
      placement:
        'Esta prueba de nivel es una conversación normal. Solo habla y después sabrás qué nivel te corresponde.',
      personalized: 'Habilidades que vas a trabajar:',
      custom:
        'Habla de lo que quieras: tú eliges el tema, la persona y el lugar.\n¿No se te ocurre nada? Deja que te sorprendamos.',
      tutor:
        'En una sesión de tutoría hablas con tu tutor. Pregunta todo lo que quieras saber sobre el idioma.',
    },
    modalButtons: { start: 'Empezar', moreDetails: 'más detalles' },
    customSceneCard: {
      title: 'Otra cosa',
      description: '¿Quieres hablar de algo en concreto?',
      buttonYes: 'Sí',
      buttonNo: 'No',
    },
  },
  SkillProgressCard: { skill: 'Habilidad', mastered: 'Dominada' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Selecciona tu nivel "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Selecciona un idioma...' },
  AchievementBadge: {
    level: 'Nivel',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Tu próximo objetivo',
      nothingToSee: 'Aún no hay nada que ver',
      nothingToSeeDesc: 'Empieza una conversación y verás aquí tu progreso.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Envía',
      title: {
        default: 'Construye la frase',
        success: '¡Correcto!',
        mistake: '¡Inténtalo de nuevo!',
      },
      hint: 'Conseguir pista',
    },
    pronunciation: {
      title: {
        default: 'Di...',
        analyzing: 'Analizar',
        listening: 'Escuchando',
        mistake: 'Casi, inténtalo de nuevo',
        success: '¡Buen trabajo!',
        skip: 'Saltar...',
      },
      continue: 'Continuar',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Descargar transcripción',
    shareTranscriptShort: 'Descargar',
    generatingTranscript: 'Generando PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} es mejor en la App.', callToAction: 'Descárgala' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Sube el volumen, por favor' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: '¿Tienes algún tema en mente?',
      withPlaceholder: '¿un amigo?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Baraja',
      about: 'Conversación sobre',
      with: 'con',
      in: 'en',
      start: 'Comienza',
      unsafeScene: 'Esta escena parece extraña, inténtalo de nuevo.',
      topicRequired: 'Se necesita un tema',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'enviar', invalidName: 'Nombre no válido', edit: 'Editar' },
    },
    ChatMessage: {
      correctMe: 'Corregir',
      original: 'Original',
      corrected: 'Corregido',
      loading: 'Comprobando tu mensaje...',
      translationIssue: 'No estoy seguro de cómo traducir este mensaje 😔',
      literalTranslation1: 'Traducción en contexto:',
      explanationLoading: 'Pensando...',
      longerThanExpected: 'Está tardando más de lo esperado...',
      suggestion: 'Sugerencia',
      error:
        'Hmm, no estoy seguro de por qué sugeriría este cambio 🤔. Por lo demás, parece un poco extraño.',
      unknown1: 'No estoy seguro',
      failed: 'No disponible 🙈',
      sayThis: 'No estoy seguro, ¿querías decir esto?',
      noExplanation: 'Lo siento, no he podido generar una explicación.',
      success: {
        0: '¡Excelente!',
        1: '¡Perfecto!',
        2: '¡Estupendo!',
        3: '¡Genial!',
        4: '¡Muy bien!',
        5: '¡Bien hecho!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Comprobar estado', checking: 'Comprobando...' },
  ChatBigWrapper: {
    helperTitle: '¿Necesitas ayuda?',
    helperTooltip2: '🚨 Consigue <b>ayuda</b> aquí.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Mensaje',
        inputPlaceholderWriteLoading: 'Un momento...',
        inputPlaceholderTutor: {
          0: 'Haz una pregunta a tu tutor...',
          1: 'Pregunta a tu tutor cómo se forma el pasado...',
          2: 'Pregunta a tu tutor cómo se dice "Me llamo"...',
          3: 'Pregunta a tu tutor si lo que has dicho suena natural...',
          4: 'Pregunta a tu tutor cómo se conjuga un verbo...',
          5: 'Pide a tu tutor ejemplos de expresiones coloquiales...',
          6: 'Pide a tu tutor que te aclare una regla gramatical...',
          7: 'Pregunta a tu tutor cómo construir frases al conversar...',
          8: 'Pregunta a tu tutor por las normas culturales del idioma...',
          9: 'Pregunta a tu tutor cómo expresar tus sentimientos...',
          10: 'Pregunta a tu tutor por frases hechas y modismos...',
        },
        inputPlaceholderLastMessageActions: 'Usa los botones de arriba para continuar.',
        recordingFailed: 'Algo ha ido mal, inténtalo de nuevo.',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Ya está grabando, ¡di algo!',
      GuidedInputCard: { switchToFree: 'Hablar libremente', loading: 'Pensando...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'más ayuda',
        taskList: { title: 'Tareas' },
        hint: {
          title: 'Pistas',
          moreHints: 'Más pistas',
          noHints: 'No hay pistas disponibles.',
          loadingHints: 'Cargando pistas...',
          wait: 'Esperando respuesta...',
        },
        share: { title: 'Compartir escena' },
        translate: { title: 'Traductor', loading: 'Cargando...' },
        feedback: { title: 'Comentarios' },
      },
    },
    PreChat: { startConvo: 'Iniciar conversación', moreDetails: 'más detalles' },
  },
  ShareScene: {
    copy: 'Copiar al portapapeles',
    share: 'Compartir',
    loading: 'Cargando...',
    desc: 'Comparte la escena con alguien',
    disclaimer: '🤫 Psst, no se compartirá nada de lo que has dicho, solo la escena.',
    shareTranscriptCopied: 'Enlace copiado al portapapeles',
    shareDesc1:
      '¡Empieza a aprender con el tutor de IA de {{appName}} en conversaciones dinámicas!',
    shareTitle: 'Aprende un idioma en un chat sobre "{{about}}"',
    shareDialog: {
      title1: '¡Prueba esta conversación en {{language}} en {{appName}}!',
      message1:
        'Acabo de tener una conversación sobre "{{about}}" en {{language}} en {{appName}}. ¡Pruébalo tú mismo!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Las tareas se marcarán automáticamente a medida que las completes.',
    noTasks: 'No hay tareas para esta conversación.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Selecciona tu nivel',
      buttonText: 'Hecho',
      title: '¿Cuál es tu nivel?',
    },
    howDidYouHearAboutUs: {
      friends: 'Amigos y familia',
      google: 'Google',
      newsBlogs: 'Noticias o blog',
      socialMedia: 'Redes sociales',
      referral: 'Tengo un código de referencia',
      other: 'Otros',
      defaultMessage: 'Selecciona una opción',
      buttonText: 'Hecho',
      title: '¿Cómo nos has conocido?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Nombre', invalidName: 'Nombre inválido' },
    EmailInput: { invalid: 'Correo electrónico no válido' },
    PasswordForEmail: {
      invalid: 'Contraseña no válida',
      noMatch: 'Las contraseñas no coinciden',
      password: 'Contraseña',
      forgot: '¿Has olvidado tu contraseña?',
      requirements: {
        minLength: 'Incluye al menos 6 caracteres',
        number: 'Incluye un número',
        letter: 'Incluye una letra',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Guardar ajustes',
    saved: '¡Guardado!',
    error: 'Se ha producido un error. Vuelve a intentarlo más tarde',
  },
  LanguageSelect: {
    try: 'Prueba {{language}}',
    maybe: '¿Tal vez {{language}}?',
    accentSelectPrompt1: 'Elige un idioma para aprender',
    motherTongue: '¿Qué idioma hablas?',
  },
  LevelSelect: { levelSelectLabel: 'Elige tu nivel de idioma' },
  SettingsTabs: {
    DisplayTab: { title: 'Modo nocturno' },
    NotificationTab: {
      reminderTitle: 'Recordatorios',
      timeFormat: { am: '{{h}} am', pm: '{{h}} pm', military: '{{h}}:00' },
      reminderTime: 'Hora ideal',
      permissionPopUp: {
        close: 'Cerrar',
        settings: 'Ajustes',
        textShown1:
          'Necesitamos tu permiso para enviarte recordatorios. Activa las notificaciones en los ajustes de tu dispositivo.',
        title: 'Permiso',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Nueva contraseña',
      password2Label: 'Repite la nueva contraseña',
    },
    FeedbackTab: {
      desc1: 'Dinos lo que piensas sobre {{appName}}.',
      buttonLabel: 'Enviar comentarios',
    },
    LanguageTab: { title: 'Idioma', errorSaving: 'Algo ha ido mal' },
    PrivacyTab: {
      deleteHeading: 'Elimina tu cuenta',
      deleteDesc: 'Si eliminas tu cuenta, se perderán todos tus datos.',
      buttonLabel: 'Eliminar cuenta',
      logoutHeading: 'Cierra la sesión de tu cuenta',
      logoutButtonLabel: 'Cerrar sesión',
      logoutModal: {
        title: 'Cerrar sesión',
        text: '¿Seguro que quieres cerrar la sesión?',
        cancel: 'Cancelar',
        logout: 'Cerrar sesión',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: '¿Aún no te sientes cómodo hablando libremente? ¡Prueba nuestro Modo guiado!',
      close: 'Cerrar',
      switch: 'Cambiar ahora',
      title: 'Modo guiado',
    },
    LanguageModal: {
      title: '¿Qué quieres aprender?',
      studying: 'Ahora estudias:',
      started: 'Idiomas que has empezado:',
      notYetStarted: 'Idiomas que aún no has empezado:',
      button: 'Hecho',
    },
    wordElementModal: { ok: 'Ok', example: 'Ejemplo' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Enlace copiado al portapapeles',
      title: 'Compartir transcripción',
      close: 'Cerrar',
      email: {
        title: 'Correo',
        subject1: 'transcripción de la conversación en {{appName}}',
        body2:
          "Hola,\n\nAcabo de tener una conversación en {{appName}} sobre '{{about}}' y quería compartir contigo un enlace a la transcripción.\n\nEnlace: {{url}}\n\nTodo lo mejor,\n{{name}}",
      },
      view: { title: 'Ver' },
      whatsapp: {
        body2:
          "Echa un vistazo a la conversación que acabo de tener en {{appName}} sobre '{{about}}'!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Actualización lista ✨',
      desc1:
        'Se ha descargado una nueva actualización en segundo plano y {{appName}} necesita reiniciarse',
      button: 'Reiniciar',
    },
    ChatSettingsModal: {
      close: 'Cerrar',
      ttsRow: 'Velocidad de la voz',
      autorecordRow: 'Grabación automática',
      autorecordRowDesc: 'El micrófono empieza a grabar en cuanto la IA termina de hablar.',
      autoSubmitRow: 'Envío automático',
      autoSubmitRowDescSeconds: 'segundos',
      autoSubmitRowDesc: 'Envía tu mensaje automáticamente <b></b>después de dejar de hablar.',
      autoSubmitRowDescDont: '<b>No</b> enviar tu mensaje automáticamente',
      audioOnlyRow: 'Modo solo audio',
      pronunciation: 'Mostrar pronunciación',
      autoExpandSuggestion1: 'Mostrar siempre corrección',
      title: 'Ajustes del chat',
      free: 'Libre',
      guided: 'Guiado',
      mode: 'Modo',
      keyboardShortcuts: 'Ver todos los atajos de teclado',
      seeKeyboardShortcuts: 'Atajos',
    },
    KeyboardShortcutsModal: {
      title: 'Atajos de teclado',
      spaceKey: 'Tecla Espacio',
      recordingStart: 'Iniciar grabación',
      sendMessage: 'Enviar mensaje',
      openSettings: 'Abrir ajustes del chat',
      openTasks: 'Abrir tareas',
      openTranslator: 'Abrir traductor',
      openFeedback: 'Abrir comentarios',
      openHints: 'Abrir pistas',
      openShareScene: 'Abrir "Compartir escena"',
      toggleTutorMode: 'Activar el modo tutor',
      replayLastMessage: 'Reproducir el último mensaje',
      close: 'Cerrar',
    },
    ReauthModal: { reauthTitle: 'Vuelve a iniciar sesión' },
    FeedbackModal: {
      sendFeedback1: 'Envía tus comentarios al equipo {{appName}} 😊',
      title: '¡Necesitamos tu opinión!',
      likeLabel1: '¿Qué te gusta de {{appName}}?',
      likePlaceholder1: 'Me gusta que...',
      dislikeLabel1: '¿Qué es lo que no te gusta de {{appName}}?',
      dislikePlaceholder1: 'Me gustaría que...',
      submitButton: 'Enviar',
      closeButton: 'Cerrar',
      howSad: {
        title1: '¿Cómo te sentirías si ya no pudieras utilizar {{appName}}?',
        options: { 0: 'Muy decepcionado', 1: 'Algo decepcionado', 2: 'Nada decepcionado' },
      },
      randomThanks: { 0: '¡Gracias!', 1: '¡Lo estudiaremos!', 2: '¡Te lo agradecemos!' },
    },
    PasswordResetModal: {
      title: 'Restablecer contraseña',
      desc: 'Introduce tu correo electrónico y te enviaremos un enlace para restablecer tu contraseña.',
      descSent:
        'Se ha enviado un enlace de reinicio a <emailAddress></emailAddress>. Por favor, comprueba tu bandeja de entrada.',
      submitButton: 'Enviar',
      closeButton: 'Cerrar',
    },
    MicModal: {
      mic: 'Micrófono',
      keyboard: 'Teclado',
      title: 'Micrófono recomendado',
      text1:
        '{{appName}} se construyó para ser utilizado con un micrófono. Utiliza el teclado sólo si no tienes otra opción.',
      textSafari1:
        '{{appName}} se construyó para ser utilizado con un micrófono.\n\nDesafortunadamente, el navegador Safari no funciona bien grabando audio. Utiliza Chrome o Firefox en su lugar.',
    },
    MicPermissionModal: {
      title: 'Permiso del micrófono',
      blocked:
        'El permiso del micrófono se denegó hace poco y está bloqueado.\nPuedes activarlo manualmente en los ajustes de tu dispositivo.',
      source_denied:
        'Se ha denegado el acceso al micrófono a tu dispositivo, comprueba la configuración del mismo.',
      systemd_denied:
        'Se ha denegado el acceso al micrófono a tu dispositivo, comprueba los ajustes del mismo.',
      unavailable:
        'Tu dispositivo no tiene micrófono.\nPuedes usar {{appName}} con un teclado, pero la experiencia será limitada.',
      denied:
        'Para el reconocimiento de voz, {{appName}} necesita acceso a tu micrófono. Comprueba la configuración de tu dispositivo para activarlo.',
      text2: 'Para el reconocimiento de voz, {{appName}} necesita acceder a tu micrófono.',
      buttonPositive: 'Permitir',
      buttonNegative: 'Cancelar',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Regístrate para continuar',
      desc: 'Regístrate para acceder a más conversaciones e incluso crear las tuyas propias. Es gratis y súper rápido.',
    },
    TutorIntroModal: {
      title1: 'Modo Tutor',
      desc1:
        'Si tienes preguntas sobre gramática o vocabulario, puedes pulsar el botón que acabas de pulsar y preguntarme a mí, tu Tutor AI. Para facilitarte las cosas, hablaré {{knownLanguage}}.',
      button: 'Es bueno saberlo',
    },
  },
  OpenInboxButton: { openInbox: 'Abrir el correo', whichEmail: '¿Qué aplicación de correo usas?' },
  LoginView: {
    signup: 'Regístrate',
    login: 'Iniciar sesión',
    repeatPassword: 'Repite la contraseña',
    noAccount: '¿No tienes cuenta?',
    haveAccount: '¿Ya tienes cuenta?',
    errorMessage: {
      emailInUse: 'Este correo electrónico ya está en uso. Intenta conectarte en su lugar.',
      passwordInUse:
        'Este inicio de sesión ya pertenece a otra cuenta. Intenta conectarte en su lugar.',
      credentialsUnknown:
        'La dirección de correo electrónico o la contraseña son incorrectas. Inténtalo de nuevo.',
      passwordWrong: 'La contraseña es incorrecta. Inténtalo de nuevo.',
      email:
        'Ya tienes una cuenta de correo electrónico asociada a esta dirección. Intenta acceder con ella.',
      google:
        'Ya tienes una cuenta de Google asociada a esta dirección de correo electrónico. Intenta acceder con ella.',
      apple:
        'Ya tienes una cuenta de Apple asociada a esta dirección de correo electrónico. Intenta acceder con ella.',
      unknown: 'Se ha producido un error desconocido. Vuelve a intentarlo',
    },
    SignUpButtons: {
      continue: 'Continuar',
      login: 'Iniciar sesión',
      signup: 'Regístrate',
      continueGoogle: 'Continuar con Google',
      continueApple: 'Continuar con Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Escena generada por IA',
        desc: 'Esta es una escena generada por la IA basada en tus conversaciones anteriores.',
        ok: 'Ok',
      },
      custom: {
        title: 'Imagen generada por IA',
        desc: 'Esta imagen ha sido generada por IA. Si crees que es inapropiada, por favor repórtala.',
        report: 'Denunciar',
        ok: 'Ok',
      },
      predefined: {
        title: 'Imagen generada por IA',
        desc: 'Esta imagen generada por IA debería darte más contexto sobre la conversación y dónde está teniendo lugar.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'He leído y acepto las <linkTerms>Condiciones del servicio</linkTerms> y la <linkPrivacy>Política de privacidad</linkPrivacy>.',
    checkbox: 'Acepto',
    button: 'Continuar',
  },
  posTranslations: {
    adjective: 'adjetivo',
    preposition: 'preposición',
    adverb: 'adverbio',
    verb: 'verbo',
    conjunction: 'conjunción',
    interjection: 'interjección',
    noun: 'sustantivo',
    numeral: 'numeral',
    particle: 'partícula',
    pronoun: 'pronombre',
    punctuation: 'puntuación',
    symbol: 'símbolo',
  },
  ActionSheets: {
    LegacySheet: {
      title: '¡Gran actualización!',
      great: '¡Genial!',
      infos: {
        0: {
          title: 'Solo para ti',
          description:
            'Ahora tus conversaciones se escriben solo para ti y se ajustan a lo que estás aprendiendo.',
        },
        1: {
          title: 'Habilidades',
          description:
            'Cada conversación entrena varias habilidades, y tú ves cuánto has avanzado.',
        },
        2: {
          title: 'Niveles',
          description: 'Aprende según los estándares del MCER, reconocidos en todo el mundo.',
        },
        3: {
          title: 'Rachas e insignias',
          description: 'Practica con regularidad para alargar tu racha y ganar insignias.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: '¡Genial!',
      text: 'Año nuevo, nosotros nuevos: el mismo Tutor de AI, con un nombre y un diseño nuevos:',
      introductio1n: 'Bienvenido a {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Habla con el Tutor en {{knownLanguage}}',
    toastBack: 'Habla con tu interlocutor en {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: '¡Bienvenido a {{appName}}!',
      description: 'Aquí puedes practicar un idioma con tu tutor de IA personal',
    },
    1: {
      title: 'Practica un idioma en conversaciones abiertas',
      description: 'Sigue el hilo de la conversación de la IA o dirígela con tus respuestas.',
    },
    2: {
      title: 'Desarrolla tus habilidades',
      description:
        'Cada conversación se centra en unas habilidades concretas. Al terminar, ves cuánto has mejorado en ellas.',
    },
    3: {
      title: '¿Atascado? ¡Pregunta a tu tutor de IA!',
      description:
        'El tutor de IA te hace comentarios sobre tu gramática, tu pronunciación y tu vocabulario.',
    },
    continue: 'Continuar',
    start: '¡Empezar!',
  },
};
