/*
 * Supplies the Swedish interface texts for the app's screens as one nested object, grouped by
 * screen and then by the part of the screen that shows them. Nothing is computed here: a text is
 * reached by its key path, such as home.connectionError, so the keys act as identifiers and stay
 * in English while the values are translated. Two branches are filled from sibling modules instead
 * of being written inline, streakLines under postChatStreak.tutorMessages and scriptedLines under
 * chat.index.hardcodedResponses. Both are attached by reference, so a change to either module
 * shows up here without any edit.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Names in double braces, such as {{count}}, must stay untranslated and spelled exactly, since
 * they mark where a runtime value goes: with level set to Elev, practiceVocabulary reads Öva ord i
 * "Elev". The b tags and the empty emailAddress pair are markers inside the text and must likewise
 * survive translation as matched pairs. The count texts need no separate singular, because "ord"
 * is the same in both numbers: 1 gives "1 ord" and 5 gives "5 ord". loadingTexts is an object with
 * keys 0 to 4, not an array, so it has no length and a new entry needs the next number. emailBody
 * ends in the middle of a sentence, leaving room for an address after it.
 */
export const screens = {
  progress: {
    title: 'Framsteg',
    tabs: { skills: 'Färdigheter', vocabulary: 'Ordförråd' },
  },
  postChatStreak: {
    finish: 'Avslutning',
    warmUp: 'Uppvärmning för din streak',
    streakIncreaseText: { day: 'Dag', streak: 'i rad' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Bra jobbat, här är dina framsteg:',
    startLoading: 'Jag analyserar ert samtal.',
    error: 'Jag har svårt att analysera ditt samtal.',
    errorDesc: 'Jag försöker igen senare och uppdaterar dina framsteg i bakgrunden.',
    finish: 'Avsluta',
    continue: 'Fortsätt',
    loadingTexts: {
      0: 'Analyserar din konversation.',
      1: 'Hmm, uttalades det korrekt?',
      2: 'Snygg vändning!',
      3: 'Intressant val av vokabulär.',
      4: 'På pricken!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Ny version tillgänglig',
      desc2: 'Hämta den senaste versionen av {{appName}} i din appbutik',
    },
    appVersionWarning1: {
      title: 'Versionskontroll',
      desc2:
        'Vi kunde inte kontrollera din appversion. Du kan fortfarande använda {{appName}}, men appen kan bete sig oväntat.\n\nKolla om det finns uppdateringar i appbutiken.',
    },
  },
  home: {
    placementDescription: 'Här börjar din stora språkresa',
    degradedPerformance:
      'Vi upplever vissa prestandaförluster. Vänligen vänta medan vi löser dessa problem.',
    maxUnfinishedConvos:
      'Du kan bara generera {{maxUnfinishedConvos}} ej slutförda chattar åt gången.',
    connectionError:
      'Något gick fel. Vänligen kontrollera din internetanslutning och starta om appen.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Kolla din skräppost',
      desc: 'Ibland hamnar verifieringsmejlet i skräpposten. Titta där om du inte hittar det.',
      button: 'Jag kollar skräpposten',
      stillNothing: 'Jag hittar det inte',
    },
    helpEmail: {
      emailBody:
        'Hej! Jag har inte fått verifieringsmejlet. Kan ni hjälpa mig? Min e-postadress är',
      emailSubject: 'Verifieringsmejlet har inte kommit',
    },
    title: 'Kontrollera din e-post',
    description:
      'Bekräfta din e-postadress genom att trycka på länken i mejlet som vi skickade till <emailAddress></emailAddress>',
    resend: 'Skicka e-postmeddelandet på nytt',
    emailSent: 'Verifieringsmejlet har skickats',
    errorUnknown: 'Ett okänt fel uppstod, vänligen försök igen senare.',
    checkSpam: 'Glöm inte att titta i skräpposten också.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'studerar för närvarande',
      wordsUsed: 'använda ord',
      wordsMastered: 'ord som behärskas',
      streak: 'Streak',
      skillsMastered: 'färdigheter som behärskas',
      achievements: 'prestationer',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Inloggningsuppgifter',
        feedback: 'Återkoppling',
        language: 'Språk',
        display: 'Läge',
        notifications: 'Notiser',
        privacy: 'Integritet',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Startad',
      mastered: 'Behärskad',
      learning: 'Lärande',
      favorite: 'Favoriter',
    },
    buttons: { practiceVocabulary: 'Öva ord i "{{level}}"' },
    nothing: 'Här finns inget att se än. Fortsätt öva!',
    nothingFavorite:
      'Du har inga favoritord än. Tryck på stjärnan för att lägga till ord bland dina favoriter.',
  },
  signup: {
    login: { title: 'Välkommen', desc: 'Kul att se dig igen.' },
    signup: { title: 'Välkommen', desc: 'Kul att du är här.' },
    tryIt: 'Prova utan konto',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Tillbaka till dina framsteg' },
      studyTypeFlashCards: {
        title1: 'Fyll i luckorna',
        restart: 'Starta om',
        more: 'Fler',
        backTitleMadeIt: 'Du klarade det! 😊',
        loadingDesc: 'Vi laddar din övning, ge den en sekund.',
        backTitleFirstTry: 'Du fick {{count}} ord rätt på första försöket.',
        backTitleCorrect: 'Du övade just på {{count}} ord.',
        backDescPractice: 'Vill du öva på fler ord eller gå tillbaka?',
      },
    },
    index: {
      startNew: 'Nytt samtal',
      continueButton: 'Fortsätt',
      reviewButton: 'Granska',
      skipButton: 'Hoppa över',
      leaveButton: 'Avsluta',
      questionButton: 'Jag har en fråga',
      micRecommendation: 'Vi rekommenderar varmt att du använder mikrofonen',
      autorecord2: '⚙️ I <b>inställningarna</b> kan du slå på eller av automatisk inspelning.',
      acceptPermissionButton: 'Tillåt',
      rejectPermissionButton: 'Inte nu',
      backAlertModal: {
        title: 'Är du säker?',
        descNotFinish: 'Du avslutar samtalet utan att slutföra det.',
        descFinish: 'Du lämnar samtalet och går till granskningen',
        descHome: 'Du lämnar samtalet och går till startsidan',
        cancel: 'Avbryt',
        ok2: 'Avsluta',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
