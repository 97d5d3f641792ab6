/*
 * Supplies the Estonian text for the app's screens as one nested constant, grouped by screen and
 * then by the part of the screen that shows it. Nothing here runs beyond building that object when
 * the module loads, and no lookup or substitution happens in it. Two branches are not written
 * inline: the imported streakLines becomes postChatStreak.tutorMessages and scriptedLines becomes
 * chat.index.hardcodedResponses. Both are attached by reference, so a change to the shape of
 * either module changes the shape of this object too.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Key paths are the contract with readers, so translate values and leave keys alone; the type is
 * inferred from this literal, and a renamed key changes it for importers. Names in double braces
 * must survive translation unchanged, because the strings are stored unfilled: with
 * maxUnfinishedConvos given as 3, the home message reads "Saate korraga genereerida ainult 3
 * lõpetamata vestlust." loadingTexts is an object with keys 0 to 4, not an array, so it has no
 * length or map, and a new entry needs its own number. The \n\n in appVersionWarning1.desc2 is a
 * real blank line between two paragraphs.
 */
export const screens = {
  progress: {
    title: 'Progress',
    tabs: { skills: 'Oskused', vocabulary: 'Sõnavara' },
  },
  postChatStreak: {
    finish: 'Lõpeta',
    warmUp: 'Seeria soojendus',
    streakIncreaseText: { day: 'Päev', streak: 'järjest' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Hea töö, siin on sinu edusammud:',
    startLoading: 'Analüüsin teie vestlust.',
    error: 'Mul on raskusi teie vestluse analüüsimisega.',
    errorDesc: 'Ma proovin hiljem uuesti ja uuendan teie edusamme taustal.',
    finish: 'Lõpeta',
    continue: 'Jätka',
    loadingTexts: {
      0: 'Analüüsin teie vestlust.',
      1: 'Kena väljend...',
      2: 'Huvitav sõnavalik...',
      3: 'Täpselt nii...',
      4: 'Kontrollin ajavormide kasutust...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Uus versioon on saadaval',
      desc2: 'Hangi {{appName}} uusim versioon oma rakenduste poest',
    },
    appVersionWarning1: {
      title: 'Versiooni kontroll',
      desc2:
        'Me ei suutnud teie rakenduse versiooni kontrollida. Võite rakendust {{appName}} endiselt kasutada, kuid see võib käituda ootamatult.\n\nKontrollige kindlasti, kas rakenduste poes on uuendusi.',
    },
  },
  home: {
    placementDescription: 'Siit algab sinu suur õpiteekond',
    degradedPerformance:
      'Rakendus töötab praegu tavalisest aeglasemalt. Palun oodake, kuni me probleemi lahendame.',
    maxUnfinishedConvos:
      'Saate korraga genereerida ainult {{maxUnfinishedConvos}} lõpetamata vestlust.',
    connectionError:
      'Midagi läks valesti. Palun kontrollige oma internetiühendust ning sulgege ja käivitage rakendus uuesti.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Kontrollige rämpsposti kausta',
      desc: 'Mõnikord satub kinnitusmeil rämpsposti. Kui te seda ei leia, vaadake kindlasti sinna.',
      button: 'Vaatan rämpsposti',
      stillNothing: 'Ma ei leia seda',
    },
    helpEmail: {
      emailBody:
        'Tere! Ma ei ole kinnitusmeili saanud. Kas saate mind aidata? Minu e-posti aadress on',
      emailSubject: 'Kinnitusmeil ei jõudnud kohale',
    },
    title: 'Jätkamiseks kinnitage oma e-posti aadress',
    description:
      'Oma e-posti aadressi kinnitamiseks koputage lingile, mis on saadetud meiliaadressile <emailAddress></emailAdress',
    resend: 'Saada meil uuesti',
    emailSent: 'Kinnitusmeil on saadetud',
    errorUnknown: 'Tekkis tundmatu viga, palun proovige hiljem uuesti.',
    checkSpam: 'Vaadake kindlasti ka rämpsposti kausta.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'praegu õpid',
      wordsUsed: 'kasutatud sõnad',
      wordsMastered: 'omandatud sõnad',
      streak: 'Seeria',
      skillsMastered: 'omandatud oskused',
      achievements: 'saavutused',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Sisselogimisandmed',
        feedback: 'Tagasiside',
        language: 'Keel',
        display: 'Režiim',
        notifications: 'Teated',
        privacy: 'Privaatsus',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Alustatud',
      mastered: 'Omandatud',
      learning: 'Õppimine',
      favorite: 'Lemmikud',
    },
    buttons: { practiceVocabulary: 'Harjuta sõnu "{{level}}"' },
    nothing: 'Siin pole veel midagi näha. Harjuta edasi!',
    nothingFavorite: 'Sul pole veel lemmiksõnu. Nende lisamiseks puuduta tärni.',
  },
  signup: {
    login: { title: 'Tere tulemast', desc: 'Tore sind jälle näha.' },
    signup: { title: 'Tere tulemast', desc: 'Tore, et oled siin.' },
    tryIt: 'Proovi ilma kontota',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Tagasi edusammude juurde' },
      studyTypeFlashCards: {
        title1: 'Täida lüngad',
        restart: 'Alusta uuesti',
        more: 'Veel',
        backTitleMadeIt: 'Said hakkama! 😊',
        loadingDesc: 'Laadime sinu harjutust, üks hetk.',
        backTitleFirstTry: 'Saite {{count}} sõna õigesti esimesel katsel.',
        backTitleCorrect: 'Sa harjutasid just {{count}} sõna.',
        backDescPractice: 'Kas soovid veel sõnu harjutada või tagasi minna?',
      },
    },
    index: {
      startNew: 'Uus vestlus',
      continueButton: 'Jätka',
      reviewButton: 'Ülevaade',
      skipButton: 'Jäta  vahele',
      leaveButton: 'Lõpeta',
      questionButton: 'Mul on küsimus',
      micRecommendation: 'Soovitame tungivalt kasutada mikrofoni',
      autorecord2: '⚙️ <b>Seadetes</b> saate automaatse salvestamise sisse või välja lülitada.',
      acceptPermissionButton: 'Luba',
      rejectPermissionButton: 'Mitte praegu',
      backAlertModal: {
        title: 'Kas olete kindel?',
        descNotFinish: 'Lahkute vestlusest seda lõpule viimata.',
        descFinish: 'Lahkute vestlusest ja liigute ülevaate juurde',
        descHome: 'Lahkute vestlusest ja liigute avalehele',
        cancel: 'Tühista',
        ok2: 'Lõpeta',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
