/*
 * Holds the Lithuanian texts grouped by screen and joins in two larger sets of lines kept in
 * modules of their own. Those sets become branches of the same tree, so a lookup or the locale
 * test reaches their texts by one dotted path, just like the texts written here. Keys,
 * placeholders, tags and line breaks have to agree with the English texts, whereas the wording may
 * differ.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * The place where an imported set is attached decides the paths of its lines. `scriptedLines` sits
 * at `chat.index.hardcodedResponses`, so its entry `onboarding.isGuided.q` is looked up as
 * `screens.chat.index.hardcodedResponses.onboarding.isGuided.q`; `streakLines` sits at
 * `postChatStreak.tutorMessages`. Moving or renaming one of these keys makes every line below it
 * both unknown and missing for the locale test. Placeholder names such as
 * `{{maxUnfinishedConvos}}`, `{{level}}` and `{{count}}` stay untranslated, because values are
 * filled in by name. The `\n\n` in `appVersionWarning1.desc2` counts as two marks, so joining its
 * paragraphs would be reported for this language.
 */
export const screens = {
  progress: {
    title: 'Pažanga',
    tabs: { skills: 'Įgūdžiai', vocabulary: 'Žodynas' },
  },
  postChatStreak: {
    finish: 'Baigti',
    warmUp: 'Serijos apšilimas',
    streakIncreaseText: { day: 'Diena', streak: 'iš eilės' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Puikus darbas, štai jūsų pažanga:',
    startLoading: 'Analizuoju jūsų pokalbį.',
    error: 'Man nepavyksta išanalizuoti jūsų pokalbio.',
    errorDesc: 'Vėliau pabandysiu dar kartą ir atnaujinsiu jūsų pažangą fone.',
    finish: 'Baigti',
    continue: 'Tęsti',
    loadingTexts: {
      0: 'Analizuojamas jūsų pokalbis.',
      1: 'Hmm, ar tai buvo ištarta teisingai?',
      2: 'Gražiai pasakyta!',
      3: 'Įdomiai parinkti žodžiai.',
      4: 'Tiesiai į dešimtuką!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Yra nauja versija',
      desc2: 'Atsisiųskite naujausią {{appName}} versiją iš programėlių parduotuvės',
    },
    appVersionWarning1: {
      title: 'Versijos patikra',
      desc2:
        'Nepavyko patikrinti programėlės versijos. Galite ir toliau naudoti programėlę {{appName}}, bet ji gali veikti netikėtai.\n\nPatikrinkite, ar programėlių parduotuvėje nėra naujinių.',
    },
  },
  home: {
    placementDescription: 'Čia prasideda jūsų didžioji mokymosi kelionė',
    degradedPerformance:
      'Programėlė šiuo metu veikia lėčiau. Palaukite, kol išspręsime šią problemą.',
    maxUnfinishedConvos:
      'Vienu metu galite sukurti tik {{maxUnfinishedConvos}} neužbaigtus pokalbius.',
    connectionError:
      'Kažkas nepavyko. Patikrinkite interneto ryšį, uždarykite programėlę ir paleiskite ją iš naujo.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Patikrinkite šlamšto aplanką',
      desc: 'Kartais patvirtinimo laiškas patenka į šlamšto aplanką. Jei laiško nerandate, paieškokite ten.',
      button: 'Patikrinsiu šlamštą',
      stillNothing: 'Nerandu laiško',
    },
    helpEmail: {
      emailBody:
        'Sveiki! Negavau patvirtinimo laiško. Ar galite padėti? Mano el. pašto adresas yra',
      emailSubject: 'Negautas patvirtinimo laiškas',
    },
    title: 'Patikrinkite savo el. paštą',
    description:
      'Norėdami patvirtinti el. pašto adresą, palieskite nuorodą laiške, kurį išsiuntėme <emailAddress></emailAddress',
    resend: 'Siųsti dar kartą',
    emailSent: 'Patvirtinimo laiškas išsiųstas',
    errorUnknown: 'Įvyko nežinoma klaida, bandykite vėliau.',
    checkSpam: 'Patikrinkite ir šlamšto aplanką.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'dabar mokotės',
      wordsUsed: 'pavartoti žodžiai',
      wordsMastered: 'įvaldyti žodžiai',
      streak: 'Serija',
      skillsMastered: 'įvaldyti įgūdžiai',
      achievements: 'pasiekimai',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Prisijungimo duomenys',
        feedback: 'Atsiliepimai',
        language: 'Kalba',
        display: 'Režimas',
        notifications: 'Pranešimai',
        privacy: 'Privatumas',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Pradžia',
      mastered: 'Įvaldytas',
      learning: 'Mokymasis',
      favorite: 'Mėgstamiausi',
    },
    buttons: { practiceVocabulary: 'Kartoti grupės "{{level}}" žodžius' },
    nothing: 'Čia kol kas nieko nėra. Mokykitės toliau!',
    nothingFavorite:
      'Dar neturite mėgstamiausių žodžių. Norėdami jų pridėti, spustelėkite žvaigždutę.',
  },
  signup: {
    login: { title: 'Sveiki', desc: 'Smagu vėl jus matyti.' },
    signup: { title: 'Sveiki', desc: 'Smagu, kad esate čia.' },
    tryIt: 'Išbandyti be paskyros',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Grįžti į pažangos apžvalgą' },
      studyTypeFlashCards: {
        title1: 'Užpildykite tuščias vietas',
        restart: 'Iš naujo',
        more: 'Daugiau',
        backTitleMadeIt: 'Tau pavyko! 😊',
        loadingDesc: 'Įkeliame jūsų pratimą, luktelėkite.',
        backTitleFirstTry: 'Iš pirmo karto teisingai įrašėte {{count}} žodžių.',
        backTitleCorrect: 'Ką tik išmokote {{count}} žodžių.',
        backDescPractice: 'Norite pakartoti daugiau žodžių ar grįžti?',
      },
    },
    index: {
      startNew: 'Naujas pokalbis',
      continueButton: 'Tęsti',
      reviewButton: 'Peržiūrėti',
      skipButton: 'Praleisti',
      leaveButton: 'Baigti',
      questionButton: 'Turiu klausimą',
      micRecommendation: 'Labai rekomenduojame naudoti mikrofoną',
      autorecord2: '⚙️ <b>Nustatymuose</b> galite įjungti arba išjungti automatinį įrašymą.',
      acceptPermissionButton: 'Leisti',
      rejectPermissionButton: 'Ne dabar',
      backAlertModal: {
        title: 'Ar tikrai?',
        descNotFinish: 'Išeisite iš pokalbio jo neužbaigę.',
        descFinish: 'Išeisite iš pokalbio ir pereisite į peržiūrą',
        descHome: 'Išeisite iš pokalbio ir pereisite į pagrindinį puslapį',
        cancel: 'Atšaukti',
        ok2: 'Baigti',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
