/*
 * Supplies Spanish interface text as one nested constant, grouped by screen and then by the part
 * of the screen that shows it. Nearly all leaves are plain strings written in place; two branches,
 * the streak messages and the scripted chat replies, are whole values imported from sibling
 * modules and attached by reference. Nothing is computed here: the object is built once when the
 * module loads, and the imports have to be evaluated first. Double-brace names and angle-bracket
 * tags inside strings are markers for whoever renders the text, since this code performs no
 * substitution itself.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Key paths are the contract with readers, so translate values but keep keys, including suffixed
 * ones such as desc2 or ok2, because renaming one changes its path. Names in double braces must
 * also survive translation: with count 5, filling in backTitleCorrect gives "Acabas de practicar 5
 * palabras." The numbered loadingTexts form an object, not an array, so there is no length or map;
 * Object.keys yields "0" to "4" in ascending order. Without "as const", inline leaves are typed as
 * string, so the compiler won't notice a changed placeholder. tutorMessages and hardcodedResponses
 * share their imported values, so mutating either would show through both modules.
 */
export const screens = {
  progress: {
    title: 'Progreso',
    tabs: { skills: 'Habilidades', vocabulary: 'Vocabulario' },
  },
  postChatStreak: {
    finish: 'Termina',
    warmUp: 'Calentamiento de rachas',
    streakIncreaseText: { day: 'Día', streak: 'de racha' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Buen trabajo, este es tu progreso:',
    startLoading: 'Estoy analizando tu conversación.',
    error: 'Tengo problemas para analizar tu conversación.',
    errorDesc: 'Volveré a intentarlo más tarde y actualizaré tu progreso en segundo plano.',
    finish: 'Terminar',
    continue: 'Continuar',
    loadingTexts: {
      0: 'Analizando tu conversación.',
      1: 'Bonita expresión...',
      2: 'Interesante elección de vocabulario...',
      3: 'Has dado en el clavo...',
      4: 'Estoy revisando tu uso de los tiempos verbales...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Nueva versión disponible',
      desc2: 'Consigue la última versión de {{appName}} en tu tienda de aplicaciones',
    },
    appVersionWarning1: {
      title: 'Comprobación de versión',
      desc2:
        'No hemos podido verificar la versión de tu aplicación. Puedes seguir utilizando {{appName}}, pero podría comportarse de forma inesperada.\n\nAsegúrate de comprobar si hay actualizaciones en la tienda de aplicaciones.',
    },
  },
  home: {
    placementDescription: 'Aquí empieza tu gran viaje de aprendizaje',
    degradedPerformance:
      'La aplicación va más lenta de lo normal. Ten un poco de paciencia mientras lo solucionamos.',
    maxUnfinishedConvos:
      'Sólo puedes generar {{maxUnfinishedConvos}} chats no completados a la vez.',
    connectionError:
      'Algo ha ido mal. Comprueba tu conexión a Internet y cierra y reinicia la aplicación.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Revisa tu carpeta de spam',
      desc: 'A veces el correo de verificación acaba en la carpeta de spam. Búscalo allí si no lo encuentras.',
      button: 'Miraré en el spam',
      stillNothing: 'No lo encuentro',
    },
    helpEmail: {
      emailBody:
        '¡Hola! No he recibido el correo de verificación. ¿Podéis ayudarme? Mi dirección de correo electrónico es',
      emailSubject: 'Correo de verificación no recibido',
    },
    title: 'Verifica tu correo electrónico para continuar',
    description:
      'Para confirmar tu dirección de correo electrónico, toca el enlace del correo electrónico que enviamos a <emailAddress></emailAddress',
    resend: 'Reenviar correo',
    emailSent: 'Correo de verificación enviado',
    errorUnknown: 'Se ha producido un error desconocido, inténtalo de nuevo más tarde.',
    checkSpam: 'No olvides revisar también la carpeta de spam.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'actualmente estudiando',
      wordsUsed: 'palabras utilizadas',
      wordsMastered: 'palabras dominadas',
      streak: 'Racha',
      skillsMastered: 'habilidades dominadas',
      achievements: 'logros',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Credenciales',
        feedback: 'Comentarios',
        language: 'Idioma',
        display: 'Modo',
        notifications: 'Notificaciones',
        privacy: 'Privacidad',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Iniciado',
      mastered: 'Dominado',
      learning: 'Aprendiendo',
      favorite: 'Favoritos',
    },
    buttons: { practiceVocabulary: 'Practica palabras en "{{level}}"' },
    nothing: 'Aún no hay nada que ver aquí. ¡Sigue practicando!',
    nothingFavorite:
      'Aún no tienes palabras favoritas. Toca la estrella para añadirlas a tus favoritos.',
  },
  signup: {
    login: { title: 'Bienvenido', desc: 'Qué alegría verte de nuevo.' },
    signup: { title: 'Bienvenido', desc: 'Nos alegra tenerte aquí.' },
    tryIt: 'Probar sin cuenta',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Volver al progreso' },
      studyTypeFlashCards: {
        title1: 'Rellena los huecos',
        restart: 'Reiniciar',
        more: 'Más',
        backTitleMadeIt: '¡Lo has conseguido! 😊',
        loadingDesc: 'Estamos cargando tu ejercicio, espera un segundo.',
        backTitleFirstTry: 'Has acertado {{count}} palabras en el primer intento.',
        backTitleCorrect: 'Acabas de practicar {{count}} palabras.',
        backDescPractice: '¿Quieres practicar más palabras o volver?',
      },
    },
    index: {
      startNew: 'Nueva conversación',
      continueButton: 'Continuar',
      reviewButton: 'Revisar',
      skipButton: 'Saltar',
      leaveButton: 'Terminar',
      questionButton: 'Tengo una pregunta',
      micRecommendation: 'Te recomendamos mucho usar el micrófono',
      autorecord2: '⚙️ En los <b>ajustes</b>, puedes activar o desactivar la grabación automática.',
      acceptPermissionButton: 'Permitir',
      rejectPermissionButton: 'Ahora no',
      backAlertModal: {
        title: '¿Estás seguro?',
        descNotFinish: 'Terminarás la conversación sin completarla.',
        descFinish: 'Saldrás de la conversación e irás a la revisión',
        descHome: 'Saldrás de la conversación e irás a la página de inicio',
        cancel: 'Cancelar',
        ok2: 'Terminar',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
