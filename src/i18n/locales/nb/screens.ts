/*
 * Supplies the Norwegian Bokmål wording for whole screens, such as progress, the steps after a
 * chat, sign-up, settings and the chat itself, as one nested object of plain strings. Two branches
 * are not written here: streakLines is placed by reference under postChatStreak.tutorMessages, and
 * scriptedLines under chat.index.hardcodedResponses, so a change to either import changes what
 * this object holds. Both modules must have been evaluated before the object is built, since the
 * references are read once at load time. Nothing is computed here; text is found by its key path,
 * and placeholders in double braces are left for the reader of the string to fill.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Key names are the contract, so translate values only: renaming a key or a placeholder such as
 * {{maxUnfinishedConvos}} breaks the link to whatever supplies it. With count = 7,
 * backTitleCorrect reads "Du har nettopp øvd på 7 ord."; "ord" has the same form in singular and
 * plural, so one string also serves count = 1. Keep the empty <emailAddress></emailAddress> pair,
 * which marks where the address goes in the sentence. loadingTexts is an object keyed 0 to 4, not
 * an array, so it has no length or map. emailBody ends mid-sentence after "er", leaving room for
 * an address to follow.
 */
export const screens = {
  progress: {
    title: 'Fremgang',
    tabs: { skills: 'Ferdigheter', vocabulary: 'Ordforråd' },
  },
  postChatStreak: {
    finish: 'Avslutning',
    warmUp: 'Oppvarming av streak',
    streakIncreaseText: { day: 'Dag', streak: 'på rad' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Godt jobbet, her er fremgangen din:',
    startLoading: 'Jeg analyserer samtalen deres.',
    error: 'Jeg har problemer med å analysere samtalen din.',
    errorDesc: 'Jeg prøver igjen senere og oppdaterer fremdriften din i bakgrunnen.',
    finish: 'Avslutt',
    continue: 'Fortsett',
    loadingTexts: {
      0: 'Analyserer samtalen din.',
      1: 'Hmm, ble det uttalt riktig?',
      2: 'Fin vending!',
      3: 'Interessant valg av ordforråd.',
      4: 'Midt i blinken!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Ny versjon tilgjengelig',
      desc2: 'Hent den nyeste versjonen av {{appName}} fra appbutikken din',
    },
    appVersionWarning1: {
      title: 'Versjonskontroll',
      desc2:
        'Vi kunne ikke bekrefte appversjonen din. Du kan fortsatt bruke {{appName}}, men appen kan oppføre seg uventet.\n\nSe etter oppdateringer i appbutikken.',
    },
  },
  home: {
    placementDescription: 'Her starter den store læringsreisen din',
    degradedPerformance:
      'Appen er litt treg for øyeblikket. Vennligst vent mens vi løser problemene.',
    maxUnfinishedConvos: 'Du kan bare ha {{maxUnfinishedConvos}} ufullførte chatter om gangen.',
    connectionError: 'Noe gikk galt. Sjekk internettforbindelsen, lukk appen og start den på nytt.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Sjekk søppelpostmappen',
      desc: 'Noen ganger havner bekreftelses-e-posten i søppelpostmappen. Se der hvis du ikke finner den.',
      button: 'Jeg sjekker søppelposten',
      stillNothing: 'Jeg finner den ikke',
    },
    helpEmail: {
      emailBody:
        'Hei! Jeg har ikke fått bekreftelses-e-posten. Kan du hjelpe meg? E-postadressen min er',
      emailSubject: 'Bekreftelses-e-post ikke mottatt',
    },
    title: 'Bekreft e-posten din for å fortsette',
    description:
      'For å bekrefte e-postadressen din, trykk på lenken i e-posten vi sendte til <emailAddress></emailAddress>',
    resend: 'Send e-post på nytt',
    emailSent: 'Bekreftelses-e-post sendt',
    errorUnknown: 'Det oppstod en ukjent feil. Vennligst prøv igjen senere.',
    checkSpam: 'Husk å sjekke søppelpostmappen også.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'studerer nå',
      wordsUsed: 'ord som brukes',
      wordsMastered: 'ord mestret',
      streak: 'Streak',
      skillsMastered: 'ferdigheter mestret',
      achievements: 'prestasjoner',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Innlogging',
        feedback: 'Tilbakemelding',
        language: 'Språk',
        display: 'Modus',
        notifications: 'Varsler',
        privacy: 'Personvern',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Påbegynt',
      mastered: 'Mestret',
      learning: 'Læring',
      favorite: 'Favoritter',
    },
    buttons: { practiceVocabulary: 'Øv på ord i "{{level}}"' },
    nothing: 'Det er ingenting å se her ennå. Fortsett å øve!',
    nothingFavorite:
      'Du har ingen favorittord ennå. Trykk på stjernen for å legge til ord i favorittene.',
  },
  signup: {
    login: { title: 'Velkommen', desc: 'Godt å se deg igjen.' },
    signup: { title: 'Velkommen', desc: 'Så fint at du er her.' },
    tryIt: 'Prøv uten konto',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Tilbake til fremdriften' },
      studyTypeFlashCards: {
        title1: 'Fyll inn det som mangler',
        restart: 'Start på nytt',
        more: 'Flere',
        backTitleMadeIt: 'Du klarte det! 😊',
        loadingDesc: 'Vi laster inn øvelsen din, vent et øyeblikk.',
        backTitleFirstTry: 'Du fikk {{count}} ord riktig på første forsøk.',
        backTitleCorrect: 'Du har nettopp øvd på {{count}} ord.',
        backDescPractice: 'Vil du øve på flere ord eller gå tilbake?',
      },
    },
    index: {
      startNew: 'Ny samtale',
      continueButton: 'Fortsett',
      reviewButton: 'Gjennomgang',
      skipButton: 'Hopp over',
      leaveButton: 'Avslutt',
      questionButton: 'Jeg har et spørsmål',
      micRecommendation: 'Vi anbefaler på det sterkeste å bruke mikrofonen',
      autorecord2: '⚙️ I <b>innstillingene</b> kan du slå automatisk opptak av eller på.',
      acceptPermissionButton: 'Tillat',
      rejectPermissionButton: 'Ikke nå',
      backAlertModal: {
        title: 'Er du sikker?',
        descNotFinish: 'Du avslutter samtalen uten å fullføre den.',
        descFinish: 'Du forlater samtalen og går til vurderingssiden',
        descHome: 'Du forlater samtalen og går til startsiden',
        cancel: 'Avbryt',
        ok2: 'Avslutt',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
