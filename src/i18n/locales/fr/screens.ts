/*
 * Builds the French text for whole screens as one nested constant, with the user-facing strings as
 * leaves and the screen areas as outer keys. Nothing is computed here: the object is assembled
 * once, when the module loads, and a text is reached by its key path, such as
 * progress.tabs.skills. Two branches are not written inline but come from sibling modules:
 * streakLines becomes postChatStreak.tutorMessages and scriptedLines becomes
 * chat.index.hardcodedResponses. Both are attached by reference, so the tree shares those values
 * with the modules that export them, and both must be loaded before the constant is built.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Keys and the names inside double braces are identifiers, so only the text around them is
 * translated. With count set to 12, backTitleCorrect reads "Vous venez de travailler 12 mots."; a
 * renamed count would no longer match the value passed in. Tags such as <b> and the empty
 * <emailAddress></emailAddress> pair mark places for styling or inserted content and must stay
 * paired. loadingTexts is an object with keys 0 to 4, not an array, so it has no length. emailBody
 * stops just before the address, which has to follow it. Texts with apostrophes use double quotes
 * to avoid escapes.
 */
export const screens = {
  progress: {
    title: 'Progrès',
    tabs: { skills: 'Compétences', vocabulary: 'Vocabulaire' },
  },
  postChatStreak: {
    finish: 'Terminer',
    warmUp: 'Échauffement de la série',
    streakIncreaseText: { day: 'Jour', streak: 'de la série' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Bon travail, voici vos progrès :',
    startLoading: "J'analyse votre conversation.",
    error: "J'ai du mal à analyser votre conversation.",
    errorDesc: 'Je réessaierai plus tard et mettrai vos progrès à jour en arrière-plan.',
    finish: 'Terminer',
    continue: 'Continuer',
    loadingTexts: {
      0: 'Analyse de la conversation en cours...',
      1: 'Hmm, était-ce bien prononcé...',
      2: 'Jolie tournure...',
      3: 'Choix de vocabulaire intéressant...',
      4: 'En plein dans le mille...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Nouvelle version disponible',
      desc2: "Téléchargez la dernière version de {{appName}} dans votre boutique d'applications",
    },
    appVersionWarning1: {
      title: 'Vérification de la version',
      desc2:
        "Nous n'avons pas pu vérifier la version de votre application. Vous pouvez toujours utiliser {{appName}}, mais des comportements inattendus sont possibles.\n\nPensez à chercher des mises à jour dans votre boutique d'applications.",
    },
  },
  home: {
    placementDescription: "C'est le début de votre grande aventure linguistique",
    degradedPerformance:
      "L'application est actuellement ralentie. Merci de patienter pendant que nous réglons le problème.",
    maxUnfinishedConvos:
      'Vous ne pouvez avoir que {{maxUnfinishedConvos}} chats inachevés à la fois.',
    connectionError:
      "Un problème est survenu. Vérifiez votre connexion Internet, puis fermez et relancez l'application.",
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Vérifiez vos spams',
      desc: "L'e-mail de vérification se perd parfois dans les spams. Pensez à y regarder si vous ne le trouvez pas.",
      button: 'Je regarde dans les spams',
      stillNothing: 'Je ne le trouve pas',
    },
    helpEmail: {
      emailBody:
        "Bonjour ! Je n'ai pas reçu l'e-mail de vérification. Pouvez-vous m'aider ? Mon adresse e-mail est",
      emailSubject: 'E-mail de vérification non reçu',
    },
    title: 'Vérifiez votre e-mail pour continuer',
    description:
      "Pour confirmer votre adresse e-mail, appuyez sur le lien dans l'e-mail que nous avons envoyé à <emailAddress></emailAddress>",
    resend: "Renvoyer l'e-mail",
    emailSent: 'E-mail de vérification envoyé',
    errorUnknown: 'Une erreur inconnue est survenue, veuillez réessayer plus tard.',
    checkSpam: 'Pensez aussi à vérifier vos spams.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'langue étudiée',
      wordsUsed: 'mots utilisés',
      wordsMastered: 'mots maîtrisés',
      streak: 'Série',
      skillsMastered: 'compétences maîtrisées',
      achievements: 'réussites',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Identifiants',
        feedback: 'Feedback',
        language: 'Langue',
        display: 'Mode',
        notifications: 'Notifications',
        privacy: 'Confidentialité',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Commencés',
      mastered: 'Maîtrisés',
      learning: 'En cours',
      favorite: 'Favoris',
    },
    buttons: { practiceVocabulary: 'Travailler les mots "{{level}}"' },
    nothing: "Il n'y a encore rien à voir ici. Continuez à vous entraîner !",
    nothingFavorite:
      "Vous n'avez pas encore de mots favoris. Appuyez sur l'étoile pour en ajouter.",
  },
  signup: {
    login: { title: 'Bienvenue', desc: 'Quel plaisir de vous revoir.' },
    signup: { title: 'Bienvenue', desc: 'Nous sommes ravis de vous accueillir.' },
    tryIt: 'Essayer sans compte',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Retour aux progrès' },
      studyTypeFlashCards: {
        title1: 'Complétez les blancs',
        restart: 'Recommencer',
        more: 'Plus',
        backTitleMadeIt: 'Vous avez réussi ! 😊',
        loadingDesc: 'Nous chargeons votre exercice, un instant.',
        backTitleFirstTry: 'Vous avez trouvé {{count}} mots du premier coup.',
        backTitleCorrect: 'Vous venez de travailler {{count}} mots.',
        backDescPractice: "Voulez-vous travailler d'autres mots ou revenir en arrière ?",
      },
    },
    index: {
      startNew: 'Nouvelle conversation',
      continueButton: 'Continuer',
      reviewButton: 'Révision',
      skipButton: 'Passer',
      leaveButton: 'Terminer',
      questionButton: "J'ai une question",
      micRecommendation: "Nous vous recommandons vivement d'utiliser le microphone",
      autorecord2:
        "⚙️ Dans les <b>paramètres</b>, vous pouvez activer ou désactiver l'enregistrement automatique.",
      acceptPermissionButton: 'Autoriser',
      rejectPermissionButton: 'Pas maintenant',
      backAlertModal: {
        title: 'Voulez-vous vraiment quitter ?',
        descNotFinish: "Vous allez mettre fin à la conversation sans l'avoir achevée.",
        descFinish: 'Vous allez quitter la conversation et passer à la révision',
        descHome: "Vous allez quitter la conversation et passer à la page d'accueil",
        cancel: 'Annuler',
        ok2: 'Terminer',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
