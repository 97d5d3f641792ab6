/*
 * Supplies the Italian wording for the app's screens as one nested object, built once when the
 * module loads. Each top-level branch covers one area, and the path down to a string acts as its
 * lookup key. Most text is written inline, but two branches take their content from sibling
 * modules: streakLines lands under postChatStreak.tutorMessages and scriptedLines under
 * chat.index.hardcodedResponses. Nothing is computed or formatted here, so strings leave with
 * their double-brace slots and tags still in place. The Japanese and Korean screens objects use
 * the same key tree, so a key added, renamed or removed here has to change there too.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Slot names inside double braces are part of the contract and must stay untranslated: appName,
 * maxUnfinishedConvos, level and count. With level set to Preferite, the practice button reads:
 * Ripassa le parole in "Preferite". The emailAddress tag pair is empty on purpose, since it marks
 * where the address belongs in the sentence, so it may move but not disappear. Strings containing
 * an apostrophe are in double quotes because a single-quoted literal would end at the apostrophe.
 * The \n\n in appVersionWarning1.desc2 is a real blank line between two paragraphs.
 */
export const screens = {
  progress: {
    title: 'Progressi',
    tabs: { skills: 'Competenze', vocabulary: 'Vocabolario' },
  },
  postChatStreak: {
    finish: 'Fine',
    warmUp: 'Riscaldamento per la striscia',
    streakIncreaseText: { day: 'Giorno', streak: 'della striscia' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Bel lavoro, ecco i tuoi progressi:',
    startLoading: 'Sto analizzando la vostra conversazione.',
    error: 'Ho difficoltà ad analizzare la vostra conversazione.',
    errorDesc: 'Riproverò più tardi e aggiornerò i tuoi progressi in background.',
    finish: 'Fine',
    continue: 'Continua',
    loadingTexts: {
      0: 'Analisi della conversazione...',
      1: 'Mmm, la pronuncia era corretta?',
      2: 'Bella espressione...',
      3: 'Scelta di parole interessante...',
      4: 'Proprio così...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Nuova versione disponibile',
      desc2: "Scarica l'ultima versione di {{appName}} dal tuo app store",
    },
    appVersionWarning1: {
      title: 'Controllo della versione',
      desc2:
        "Non siamo riusciti a verificare la versione della tua app. Puoi comunque usare {{appName}}, ma potrebbe comportarsi in modo imprevisto.\n\nControlla se ci sono aggiornamenti nell'app store.",
    },
  },
  home: {
    placementDescription: 'Qui comincia il tuo grande viaggio di apprendimento',
    degradedPerformance:
      "Stiamo riscontrando dei rallentamenti. Abbi un po' di pazienza mentre risolviamo il problema.",
    maxUnfinishedConvos: 'Puoi creare solo {{maxUnfinishedConvos}} chat non completate alla volta.',
    connectionError:
      "Qualcosa è andato storto. Controlla la connessione a internet, poi chiudi e riavvia l'app.",
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Controlla la cartella spam',
      desc: "A volte l'e-mail di verifica finisce nella cartella spam. Se non la trovi, controlla lì.",
      button: 'Controllo lo spam',
      stillNothing: 'Non la trovo',
    },
    helpEmail: {
      emailBody:
        "Ciao! Non ho ricevuto l'e-mail di verifica. Potete aiutarmi? Il mio indirizzo e-mail è",
      emailSubject: 'E-mail di verifica non ricevuta',
    },
    title: 'Verifica la tua e-mail per continuare',
    description:
      "Per confermare il tuo indirizzo, tocca il link nell'e-mail che abbiamo inviato a <emailAddress></emailAddress>",
    resend: "Reinvia l'e-mail",
    emailSent: 'E-mail di verifica inviata',
    errorUnknown: 'Si è verificato un errore sconosciuto, riprova più tardi.',
    checkSpam: 'Controlla anche la cartella spam.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'stai studiando',
      wordsUsed: 'parole usate',
      wordsMastered: 'parole acquisite',
      streak: 'Striscia',
      skillsMastered: 'competenze acquisite',
      achievements: 'traguardi',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Credenziali',
        feedback: 'Feedback',
        language: 'Lingua',
        display: 'Modalità',
        notifications: 'Notifiche',
        privacy: 'Privacy',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Iniziate',
      mastered: 'Acquisite',
      learning: 'Apprendimento',
      favorite: 'Preferite',
    },
    buttons: { practiceVocabulary: 'Ripassa le parole in "{{level}}"' },
    nothing: "Qui non c'è ancora niente. Continua a esercitarti!",
    nothingFavorite:
      'Non hai ancora parole preferite. Tocca la stella per aggiungerle alle preferite.',
  },
  signup: {
    login: { title: 'Benvenuto', desc: 'Che bello rivederti.' },
    signup: { title: 'Benvenuto', desc: 'Che bello averti qui.' },
    tryIt: 'Prova senza account',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Torna ai progressi' },
      studyTypeFlashCards: {
        title1: 'Riempi gli spazi vuoti',
        restart: 'Ricomincia',
        more: 'Ancora',
        backTitleMadeIt: "Ce l'hai fatta! 😊",
        loadingDesc: 'Stiamo caricando il tuo esercizio, un attimo solo.',
        backTitleFirstTry: 'Hai azzeccato {{count}} parole al primo tentativo.',
        backTitleCorrect: 'Hai appena ripassato {{count}} parole.',
        backDescPractice: 'Vuoi ripassare altre parole o tornare indietro?',
      },
    },
    index: {
      startNew: 'Nuova conversazione',
      continueButton: 'Continua',
      reviewButton: 'Rivedi',
      skipButton: 'Salta',
      leaveButton: 'Termina',
      questionButton: 'Ho una domanda',
      micRecommendation: 'Ti consigliamo vivamente di usare il microfono',
      autorecord2:
        '⚙️ Nelle <b>impostazioni</b> puoi attivare o disattivare la registrazione automatica.',
      acceptPermissionButton: 'Consenti',
      rejectPermissionButton: 'Non ora',
      backAlertModal: {
        title: 'Sei sicuro?',
        descNotFinish: 'Terminerai la conversazione senza completarla.',
        descFinish: 'Uscirai dalla conversazione e passerai alla revisione',
        descHome: 'Uscirai dalla conversazione e passerai alla pagina iniziale',
        cancel: 'Annulla',
        ok2: 'Termina',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
