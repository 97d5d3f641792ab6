/*
 * Holds the German interface text as one nested constant, grouped by the screen or flow that shows
 * it. It has no logic of its own: a reader walks down the keys to a leaf and gets a string, some
 * of which still contain markers to be filled in before display. Two branches are not written here
 * but come from neighbouring modules, the streak lines under the post-chat streak group and the
 * scripted lines under the chat index group. Both imports are evaluated before the constant is
 * built, and it holds references to them, not copies.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Translate the words but keep the keys and markers, since lookups and substitution depend on
 * their exact spelling. Names in double braces stand for values: with 5 for count,
 * backTitleCorrect reads "Du hast gerade 5 Wörter geübt." The tags are markers too, and the
 * emailAddress pair is empty because the sentence itself carries no address. emailBody stops after
 * "lautet", so the address has to follow it. loadingTexts is an object with keys 0 to 4, not an
 * array: loadingTexts[2] works, but it has no length or map, and a new entry should take the next
 * number. Leaves are typed as plain string, so rewording one doesn't change the type.
 */
export const screens = {
  progress: {
    title: 'Fortschritt',
    tabs: { skills: 'Fähigkeiten', vocabulary: 'Vokabeln' },
  },
  postChatStreak: {
    finish: 'Fertig',
    warmUp: 'Serie aufwärmen',
    streakIncreaseText: { day: 'Tag', streak: 'Streak' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Gute Arbeit, hier ist dein Fortschritt:',
    startLoading: 'Ich analysiere euer Gespräch.',
    error: 'Es fällt mir schwer, dein Gespräch zu analysieren.',
    errorDesc:
      'Ich werde es später noch einmal versuchen und deinen Fortschritt im Hintergrund aktualisieren.',
    finish: 'Fertig',
    continue: 'Weiter',
    loadingTexts: {
      0: 'Analysiere dein Gespräch.',
      1: 'Hmm, wurde das richtig ausgesprochen?',
      2: 'Schöne Redewendung!',
      3: 'Interessante Wahl des Wortschatzes.',
      4: 'Genau richtig!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Neue Version verfügbar',
      desc2: 'Hol dir die neueste Version von {{appName}} aus deinem App Store',
    },
    appVersionWarning1: {
      title: 'Versionsprüfung',
      desc2:
        'Wir konnten deine App-Version nicht verifizieren. Du kannst {{appName}} immer noch verwenden, aber es könnte sich unerwartet verhalten.\n\nSieh im App Store nach, ob es Updates gibt.',
    },
  },
  home: {
    placementDescription: 'Hier beginnt deine große Lernreise',
    degradedPerformance:
      'Die App läuft gerade langsamer als sonst. Bitte hab etwas Geduld, wir kümmern uns darum.',
    maxUnfinishedConvos:
      'Du kannst nur {{maxUnfinishedConvos}} nicht abgeschlossene Chats auf einmal erzeugen.',
    connectionError:
      'Etwas ist schief gelaufen. Bitte überprüfe deine Internetverbindung und schließe und starte die App neu.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Sieh im Spam-Ordner nach',
      desc: 'Manchmal landet die Bestätigungs-E-Mail im Spam-Ordner. Sieh dort nach, wenn du sie nicht findest.',
      button: 'Ich sehe im Spam nach',
      stillNothing: 'Ich finde sie nicht',
    },
    helpEmail: {
      emailBody:
        'Hallo! Ich habe die Bestätigungs-E-Mail nicht erhalten. Kannst du mir helfen? Meine E-Mail Adresse lautet',
      emailSubject: 'Verifizierungs-E-Mail nicht erhalten',
    },
    title: 'Überprüfe deine E-Mail',
    description:
      'Um deine E-Mail-Adresse zu bestätigen, tippe auf den Link in unserer E-Mail an <emailAddress></emailAddress>',
    resend: 'E-Mail erneut senden',
    emailSent: 'Bestätigungs-E-Mail gesendet',
    errorUnknown:
      'Es ist ein unbekannter Fehler aufgetreten, bitte versuche es später noch einmal.',
    checkSpam: 'Sieh auch in deinem Spam-Ordner nach.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'lernst du gerade',
      wordsUsed: 'verwendete Wörter',
      wordsMastered: 'gemeisterte Wörter',
      streak: 'Streak',
      skillsMastered: 'gemeisterte Fähigkeiten',
      achievements: 'Erfolge',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Anmeldeinformationen',
        feedback: 'Feedback',
        language: 'Sprache',
        display: 'Modus',
        notifications: 'Benachrichtigungen',
        privacy: 'Datenschutz',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Gestartet',
      mastered: 'Gemeistert',
      learning: 'Lernen',
      favorite: 'Favoriten',
    },
    buttons: { practiceVocabulary: 'Übe Wörter in "{{level}}"' },
    nothing: 'Hier gibt es noch nichts zu sehen. Übe weiter!',
    nothingFavorite: 'Du hast noch keine Favoriten. Tippe auf den Stern, um ein Wort hinzuzufügen.',
  },
  signup: {
    login: { title: 'Willkommen', desc: 'Schön, dich wiederzusehen.' },
    signup: { title: 'Willkommen', desc: 'Schön, dass du da bist.' },
    tryIt: 'Ohne Konto ausprobieren',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Zurück zum Fortschritt' },
      studyTypeFlashCards: {
        title1: 'Fülle die Lücken aus',
        restart: 'Neu starten',
        more: 'Mehr',
        backTitleMadeIt: 'Geschafft! 😊',
        loadingDesc: 'Wir laden deine Übung, warte eine Sekunde.',
        backTitleFirstTry: 'Du hast {{count}} Wörter beim ersten Versuch richtig ausgewählt.',
        backTitleCorrect: 'Du hast gerade {{count}} Wörter geübt.',
        backDescPractice: 'Möchtest du noch mehr Wörter üben oder zurückgehen?',
      },
    },
    index: {
      startNew: 'Neues Gespräch',
      continueButton: 'Fortsetzen',
      reviewButton: 'Überprüfen',
      skipButton: 'Überspringen',
      leaveButton: 'Beenden',
      questionButton: 'Ich habe eine Frage',
      micRecommendation: 'Wir empfehlen dir sehr, das Mikrofon zu nutzen',
      autorecord2:
        '⚙️ In den <b>Einstellungen</b> kannst du die automatische Aufzeichnung ein- oder ausschalten.',
      acceptPermissionButton: 'Erlauben',
      rejectPermissionButton: 'Jetzt nicht',
      backAlertModal: {
        title: 'Bist du sicher?',
        descNotFinish: 'Du beendest das Gespräch, ohne es abzuschließen.',
        descFinish: 'Du verlässt das Gespräch und gehst zur Auswertung',
        descHome: 'Du verlässt das Gespräch und gehst zur Startseite',
        cancel: 'Abbrechen',
        ok2: 'Beenden',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
