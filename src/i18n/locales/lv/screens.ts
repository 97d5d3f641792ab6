/*
 * Holds Latvian interface text as one nested constant, grouped by screen and then by part of the
 * screen. It has no logic of its own: a text is reached by its key path, such as
 * postChat.loadingTexts.0, so renaming or moving a key changes the path that readers must use. Two
 * branches are filled from imports instead of literals: streakLines becomes
 * postChatStreak.tutorMessages and scriptedLines becomes chat.index.hardcodedResponses. Both are
 * inserted by reference, so their shape is set in their own modules and a change there shows up
 * here at once.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Names in double braces are slots for runtime values and must keep their exact spelling, while
 * the words around them may be reordered. With count 12, backTitleCorrect reads "Jūs tikko
 * atkārtojāt 12 vārdus." The object has no "as const", so each literal is typed as plain string
 * and the compiler won't notice a dropped slot or a lost <b> tag. loadingTexts is an object with
 * keys 0 to 4, not an array: it has no length, so adding or removing a line affects code that
 * assumes five entries. The \n\n in appVersionWarning1.desc2 is a paragraph break inside one
 * string.
 */
export const screens = {
  progress: {
    title: 'Progress',
    tabs: { skills: 'Prasmes', vocabulary: 'Vārdnīca' },
  },
  postChatStreak: {
    finish: 'Pabeigt',
    warmUp: 'Sērijas iesildīšanās',
    streakIncreaseText: { day: 'Diena', streak: 'pēc kārtas' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Labs darbs, lūk, jūsu progress:',
    startLoading: 'Es analizēju jūsu sarunu.',
    error: 'Man neizdodas izanalizēt jūsu sarunu.',
    errorDesc: 'Es vēlāk mēģināšu vēlreiz un atjaunināšu jūsu progresu fonā.',
    finish: 'Pabeidziet',
    continue: 'Turpināt',
    loadingTexts: {
      0: 'Sarunas analīze.',
      1: 'Hmm, vai tas tika izrunāts pareizi?',
      2: 'Skaisti pateikts!',
      3: 'Interesanta vārdu izvēle.',
      4: 'Tieši tā!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Pieejama jauna versija',
      desc2: 'Lejupielādējiet jaunāko {{appName}} versiju savā lietotņu veikalā',
    },
    appVersionWarning1: {
      title: 'Versijas pārbaude',
      desc2:
        'Mums neizdevās pārbaudīt lietotnes versiju. Varat turpināt izmantot lietotni {{appName}}, taču tā var darboties neparedzami.\n\nPārbaudiet, vai lietotņu veikalā nav atjauninājumu.',
    },
  },
  home: {
    placementDescription: 'Šeit sākas jūsu lielais mācību ceļojums',
    degradedPerformance:
      'Lietotne pašlaik darbojas lēnāk. Lūdzu, uzgaidiet, kamēr novēršam problēmu.',
    maxUnfinishedConvos:
      'Vienlaikus varat izveidot tikai {{maxUnfinishedConvos}} nepabeigtas sarunas.',
    connectionError:
      'Kaut kas nogāja greizi. Pārbaudiet interneta savienojumu, aizveriet lietotni un palaidiet to no jauna.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Pārbaudiet mēstuļu mapi',
      desc: 'Dažreiz verifikācijas e-pasts nonāk mēstuļu mapē. Ja nevarat to atrast, paskatieties tur.',
      button: 'Pārbaudīšu mēstules',
      stillNothing: 'Nevaru to atrast',
    },
    helpEmail: {
      emailBody:
        'Sveiki! Es neesmu saņēmis verifikācijas e-pastu. Vai varat palīdzēt? Mana e-pasta adrese ir',
      emailSubject: 'Nav saņemts verifikācijas e-pasts',
    },
    title: 'Lai turpinātu, apstipriniet e-pastu',
    description:
      'Lai apstiprinātu e-pasta adresi, pieskarieties saitei vēstulē, ko nosūtījām uz <emailAddress></emailAddress',
    resend: 'Sūtīt vēlreiz',
    emailSent: 'Verifikācijas e-pasts nosūtīts',
    errorUnknown: 'Radās nezināma kļūda, lūdzu, mēģiniet vēlāk.',
    checkSpam: 'Pārbaudiet arī mēstuļu mapi.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'pašlaik mācāties',
      wordsUsed: 'lietotie vārdi',
      wordsMastered: 'apgūtie vārdi',
      streak: 'Sērija',
      skillsMastered: 'apgūtās prasmes',
      achievements: 'sasniegumi',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Pieteikšanās dati',
        feedback: 'Atsauksmes',
        language: 'Valoda',
        display: 'Režīms',
        notifications: 'Paziņojumi',
        privacy: 'Konfidencialitāte',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Sākts',
      mastered: 'Apgūta',
      learning: 'Mācības',
      favorite: 'Izlase',
    },
    buttons: { practiceVocabulary: 'Trenēt vārdus grupā "{{level}}"' },
    nothing: 'Šeit vēl nekā nav. Turpiniet trenēties!',
    nothingFavorite:
      'Izlasē vēl nav neviena vārda. Lai tos pievienotu, noklikšķiniet uz zvaigznītes.',
  },
  signup: {
    login: { title: 'Laipni lūdzam', desc: 'Prieks jūs atkal redzēt.' },
    signup: { title: 'Laipni lūdzam', desc: 'Prieks, ka esat šeit.' },
    tryIt: 'Izmēģināt bez konta',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Atgriezties pie progresa pārskata' },
      studyTypeFlashCards: {
        title1: 'Aizpildiet tukšos laukumus',
        restart: 'Restartēt',
        more: 'Vairāk',
        backTitleMadeIt: 'Jums tas izdevās! 😊',
        loadingDesc: 'Ielādējam jūsu uzdevumu, mirklīti.',
        backTitleFirstTry: 'Ar pirmo mēģinājumu pareizi uzminējāt {{count}} vārdus.',
        backTitleCorrect: 'Jūs tikko atkārtojāt {{count}} vārdus.',
        backDescPractice: 'Vai vēlaties trenēt vēl citus vārdus vai atgriezties?',
      },
    },
    index: {
      startNew: 'Jauna saruna',
      continueButton: 'Turpināt',
      reviewButton: 'Pārskatīt',
      skipButton: 'Izlaist',
      leaveButton: 'Pabeigt',
      questionButton: 'Man ir jautājums',
      micRecommendation: 'Ļoti iesakām izmantot mikrofonu',
      autorecord2: '⚙️ <b>Iestatījumos</b> varat ieslēgt vai izslēgt automātisko ierakstīšanu.',
      acceptPermissionButton: 'Atļaut',
      rejectPermissionButton: 'Ne tagad',
      backAlertModal: {
        title: 'Vai tiešām?',
        descNotFinish: 'Jūs pārtrauksiet sarunu, to nepabeidzot.',
        descFinish: 'Jūs iziesiet no sarunas un pāriesiet uz pārskatu',
        descHome: 'Jūs iziesiet no sarunas un pāriesiet uz sākumlapu',
        cancel: 'Atcelt',
        ok2: 'Pabeigt',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
