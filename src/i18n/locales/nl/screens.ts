/*
 * Supplies the Dutch wording for whole screens, from progress and chat review to sign-up and
 * e-mail verification, as one nested constant. Nothing is computed here: the object is built once
 * when the module loads, and a text is reached by its key path, such as home.connectionError. Two
 * branches come in by import instead of being written out: streakLines sits under
 * postChatStreak.tutorMessages and scriptedLines under chat.index.hardcodedResponses. Both are
 * placed by reference, so their shape is settled in their own modules, and a key renamed there
 * changes the paths below these two points as well.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Keys are what callers depend on and values are what gets translated, so rewording a value is
 * harmless while renaming a key breaks its path. Names in double braces must keep their exact
 * spelling, because values are filled in by name: with level set to Leren, practiceVocabulary
 * reads: Oefen woorden in "Leren". The b tags in autorecord2 have to stay around the word they
 * mark. loadingTexts is an object with the keys 0 to 4, not an array, so it has no length or map.
 * Without "as const" the plain texts are typed as string, so new wording leaves the type
 * unchanged.
 */
export const screens = {
  progress: {
    title: 'Vooruitgang',
    tabs: { skills: 'Vaardigheden', vocabulary: 'Woordenschat' },
  },
  postChatStreak: {
    finish: 'Klaar',
    warmUp: 'Warming-up voor je streak',
    streakIncreaseText: { day: 'Dag', streak: 'op rij' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Goed gedaan, dit is je vooruitgang:',
    startLoading: 'Ik analyseer jullie gesprek.',
    error: 'Het lukt me niet goed om je gesprek te analyseren.',
    errorDesc: 'Ik probeer het later opnieuw en werk je vooruitgang op de achtergrond bij.',
    finish: 'Afronden',
    continue: 'Doorgaan',
    loadingTexts: {
      0: 'Je gesprek analyseren.',
      1: 'Hmm, was dat goed uitgesproken?',
      2: 'Mooi verwoord!',
      3: 'Interessante woordkeuze.',
      4: 'Helemaal raak!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Nieuwe versie beschikbaar',
      desc2: 'Download de nieuwste versie van {{appName}} in je appstore',
    },
    appVersionWarning1: {
      title: 'Versiecontrole',
      desc2:
        'We konden de versie van je app niet controleren. Je kunt {{appName}} blijven gebruiken, maar de app kan zich onverwacht gedragen.\n\nKijk in de appstore of er updates zijn.',
    },
  },
  home: {
    placementDescription: 'Dit is het begin van je grote leeravontuur',
    degradedPerformance:
      'De app werkt op dit moment trager dan normaal. Even geduld, we lossen het op.',
    maxUnfinishedConvos:
      'Je kunt maar {{maxUnfinishedConvos}} niet-voltooide chats per keer genereren.',
    connectionError:
      'Er is iets misgegaan. Controleer je internetverbinding, sluit de app en start hem opnieuw.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Controleer je spamfolder',
      desc: 'Soms belandt de verificatiemail in de spamfolder. Kijk daar even als je hem niet kunt vinden.',
      button: 'Ik kijk in mijn spam',
      stillNothing: 'Ik kan hem niet vinden',
    },
    helpEmail: {
      emailBody:
        'Hallo, ik heb de verificatiemail niet ontvangen. Kunt u mij helpen? Mijn e-mailadres is',
      emailSubject: 'Verificatiemail niet ontvangen',
    },
    title: 'Bevestig je e-mailadres om door te gaan',
    description:
      'Tik om je e-mailadres te bevestigen op de link in de e-mail die we hebben gestuurd naar <emailAddress></emailAddress',
    resend: 'E-mail opnieuw sturen',
    emailSent: 'Verificatiemail verstuurd',
    errorUnknown: 'Er is een onbekende fout opgetreden, probeer het later opnieuw.',
    checkSpam: 'Controleer ook je spamfolder.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'leer je nu',
      wordsUsed: 'woorden gebruikt',
      wordsMastered: 'woorden onder de knie',
      streak: 'Streak',
      skillsMastered: 'vaardigheden onder de knie',
      achievements: 'prestaties',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Inloggegevens',
        feedback: 'Feedback',
        language: 'Taal',
        display: 'Modus',
        notifications: 'Meldingen',
        privacy: 'Privacy',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Begonnen',
      mastered: 'Onder de knie',
      learning: 'Leren',
      favorite: 'Favorieten',
    },
    buttons: { practiceVocabulary: 'Oefen woorden in "{{level}}"' },
    nothing: 'Hier is nog niets te zien. Blijf oefenen!',
    nothingFavorite:
      'Je hebt nog geen favoriete woorden. Tik op de ster om ze aan je favorieten toe te voegen.',
  },
  signup: {
    login: { title: 'Welkom', desc: 'Fijn je weer te zien.' },
    signup: { title: 'Welkom', desc: 'Fijn dat je er bent.' },
    tryIt: 'Probeer het zonder account',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Terug naar voortgangsoverzicht' },
      studyTypeFlashCards: {
        title1: 'Vul de lege plekken in',
        restart: 'Herstart',
        more: 'Meer',
        backTitleMadeIt: 'Je hebt het gehaald!',
        loadingDesc: 'We laden je oefening, een ogenblik.',
        backTitleFirstTry: 'Je had {{count}} woorden in één keer goed.',
        backTitleCorrect: 'Je hebt net {{count}} woorden geoefend.',
        backDescPractice: 'Wil je nog meer woorden oefenen of teruggaan?',
      },
    },
    index: {
      startNew: 'Nieuw gesprek',
      continueButton: 'Doorgaan',
      reviewButton: 'Beoordeling',
      skipButton: 'Overslaan',
      leaveButton: 'Verlaat',
      questionButton: 'Ik heb een vraag',
      micRecommendation: 'We raden je sterk aan de microfoon te gebruiken',
      autorecord2: '⚙️ In de <b>instellingen</b> kun je de automatische opname in- of uitschakelen.',
      acceptPermissionButton: 'Toestaan',
      rejectPermissionButton: 'Niet nu',
      backAlertModal: {
        title: 'Weet je het zeker?',
        descNotFinish: 'Je beëindigt het gesprek zonder het af te maken.',
        descFinish: 'Je verlaat het gesprek en gaat naar de beoordeling',
        descHome: 'Je verlaat het gesprek en gaat naar de startpagina',
        cancel: 'Annuleren',
        ok2: 'Verlaat',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
