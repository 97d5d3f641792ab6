import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

export const screens = {
  progress: {
    title: 'Fremskridt',
    tabs: { skills: 'Færdigheder', vocabulary: 'Ordforråd' },
  },
  postChatStreak: {
    finish: 'Afslutning',
    warmUp: 'Opvarmning til din stribe',
    streakIncreaseText: { day: 'Dag', streak: 'Stribe' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Godt arbejde, her er dine fremskridt:',
    startLoading: 'Jeg analyserer jeres samtale.',
    error: 'Jeg har svært ved at analysere jeres samtale.',
    errorDesc: 'Jeg prøver igen senere og opdaterer dine fremskridt i baggrunden.',
    finish: 'Afslut',
    continue: 'Fortsæt',
    loadingTexts: {
      0: 'Analyserer din samtale.',
      1: 'Hmm, blev det udtalt korrekt...',
      2: 'Fin vending...',
      3: 'Interessant ordvalg...',
      4: 'Lige i øjet...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Ny version tilgængelig',
      desc2: 'Hent den nyeste version af {{appName}} fra din app store',
    },
    appVersionWarning1: {
      title: 'Versionstjek',
      desc2:
        'Vi kunne ikke verificere din app-version. Du kan stadig bruge {{appName}}, men den kan opføre sig uventet.\n\nSørg for at tjekke app store for opdateringer.',
    },
  },
  home: {
    placementDescription: 'Her begynder din store sprogrejse',
    degradedPerformance:
      'Vi oplever en forringet ydeevne. Vent venligst, mens vi løser disse problemer.',
    maxUnfinishedConvos: 'Du kan kun generere {{maxUnfinishedConvos}} uafsluttede chats ad gangen.',
    connectionError:
      'Noget gik galt. Tjek venligst din internetforbindelse, og luk og genstart appen.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Tjek din spammappe',
      desc: 'Nogle gange havner bekræftelsesmailen i spammappen. Kig der, hvis du ikke kan finde den.',
      button: 'Jeg tjekker spam',
      stillNothing: 'Jeg kan ikke finde den',
    },
    helpEmail: {
      emailBody:
        'Hej, jeg har ikke modtaget bekræftelsesmailen. Kan du hjælpe mig? Min e-mailadresse er',
      emailSubject: 'Bekræftelses-e-mail ikke modtaget',
    },
    title: 'Tjek din e-mail',
    description:
      'For at bekræfte din e-mailadresse skal du trykke på linket i den e-mail, vi har sendt til <emailAddress></emailAddress',
    resend: 'Send e-mail igen',
    emailSent: 'Bekræftelsesmail sendt',
    errorUnknown: 'Der er opstået en ukendt fejl, prøv igen senere.',
    checkSpam: 'Husk også at tjekke din spammappe.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'studerer i øjeblikket',
      wordsUsed: 'brugte ord',
      wordsMastered: 'ord, der beherskes',
      streak: 'Stribe',
      skillsMastered: 'færdigheder mestret',
      achievements: 'præstationer',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Legitimationsoplysninger',
        feedback: 'Feedback',
        language: 'Sprog',
        display: 'Tilstand',
        notifications: 'Meddelelser',
        privacy: 'Privatliv',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Påbegyndt',
      mastered: 'Mestret',
      learning: 'Læring',
      favorite: 'Favoritter',
    },
    buttons: { practiceVocabulary: 'Øv ord i "{{level}}"' },
    nothing: 'Her er ikke noget at se endnu. Bliv ved med at øve dig!',
    nothingFavorite:
      'Du har ingen favoritord endnu. Tryk på stjernen for at føje et ord til dine favoritter.',
  },
  signup: {
    login: { title: 'Velkommen', desc: 'Dejligt at se dig igen.' },
    signup: { title: 'Velkommen', desc: 'Dejligt at have dig her.' },
    tryIt: 'Prøv uden en konto',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Tilbage til fremskridt' },
      studyTypeFlashCards: {
        title1: 'Udfyld de tomme felter',
        restart: 'Start forfra',
        more: 'Mere',
        backTitleMadeIt: 'Du klarede det! 😊',
        loadingDesc: 'Vi indlæser din øvelse, vent et øjeblik.',
        backTitleFirstTry: 'Du fik {{count}} ord rigtigt i første forsøg.',
        backTitleCorrect: 'Du har lige øvet {{count}} ord.',
        backDescPractice: 'Vil du øve flere ord eller gå tilbage?',
      },
    },
    index: {
      startNew: 'Ny samtale',
      continueButton: 'Fortsæt',
      reviewButton: 'Gennemgang',
      skipButton: 'Spring over',
      leaveButton: 'Afslut',
      questionButton: 'Jeg har et spørgsmål',
      micRecommendation: 'Vi anbefaler kraftigt at bruge mikrofonen',
      autorecord2: '⚙️ I <b>indstillingerne</b> kan du slå automatisk optagelse til eller fra.',
      acceptPermissionButton: 'Tillad',
      rejectPermissionButton: 'Ikke nu',
      backAlertModal: {
        title: 'Er du sikker?',
        descNotFinish: 'Du afslutter samtalen uden at gennemføre den.',
        descFinish: 'Du forlader samtalen og går til gennemgangen',
        descHome: 'Du forlader samtalen og går til startsiden',
        cancel: 'Annuller',
        ok2: 'Afslut',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
