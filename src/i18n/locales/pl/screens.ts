/*
 * Holds the Polish wording for whole screens as one nested object, grouped by screen and then by
 * the part of the screen that shows the text. Nearly all leaves are plain strings written here,
 * while the post-chat streak messages and the chat's hardcoded responses are imported objects
 * attached by reference, so their wording and keys are edited in their own modules. Nothing is
 * computed or formatted: double-brace markers and inline tags stay in the strings as literal text,
 * to be filled in by the code that displays them.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Nested key names form the lookup path, so renaming or moving one breaks readers of the old path,
 * and digits in names such as desc2 or finish1 belong to the key. Text may be reworded freely, but
 * marker names must stay exact: with level set to "Opanowany", practiceVocabulary reads Ćwicz
 * słowa z grupy "Opanowany". The loadingTexts entries are an object keyed 0 to 4, not an array, so
 * there is no length to read and an added line should take key 5. The object has no "as const", so
 * leaves written here are typed as string and the compiler won't notice a mistyped marker.
 */
export const screens = {
  progress: {
    title: 'Postęp',
    tabs: { skills: 'Umiejętności', vocabulary: 'Słownictwo' },
  },
  postChatStreak: {
    finish: 'Zakończ',
    warmUp: 'Rozgrzewka streakowa',
    streakIncreaseText: { day: 'Dzień', streak: 'z rzędu' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Dobra robota, oto twoje postępy:',
    startLoading: 'Analizuję waszą rozmowę.',
    error: 'Mam problem z analizą waszej rozmowy.',
    errorDesc: 'Spróbuję ponownie później i zaktualizuję twoje postępy w tle.',
    finish: 'Zakończ',
    continue: 'Kontynuuj',
    loadingTexts: {
      0: 'Analizuję twoją rozmowę.',
      1: 'Hmm, czy to było dobrze wymówione?',
      2: 'Zgrabnie powiedziane!',
      3: 'Ciekawy dobór słownictwa.',
      4: 'W punkt!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Dostępna nowa wersja',
      desc2: 'Pobierz najnowszą wersję aplikacji {{appName}} ze swojego sklepu z aplikacjami',
    },
    appVersionWarning1: {
      title: 'Sprawdzanie wersji',
      desc2:
        'Nie udało nam się sprawdzić wersji aplikacji. Nadal możesz korzystać z aplikacji {{appName}}, ale może ona działać w nieoczekiwany sposób.\n\nSprawdź, czy w sklepie są dostępne aktualizacje.',
    },
  },
  home: {
    placementDescription: 'To początek twojej wielkiej przygody z nauką',
    degradedPerformance:
      'Aplikacja działa teraz wolniej niż zwykle. Prosimy o cierpliwość, pracujemy nad rozwiązaniem.',
    maxUnfinishedConvos:
      'Możesz wygenerować tylko {{maxUnfinishedConvos}} nieukończone czaty naraz.',
    connectionError:
      'Coś poszło nie tak. Sprawdź połączenie z internetem, zamknij aplikację i uruchom ją ponownie.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Sprawdź folder ze spamem',
      desc: 'Czasem e-mail weryfikacyjny trafia do spamu. Zajrzyj tam, jeśli nie możesz go znaleźć.',
      button: 'Sprawdzę spam',
      stillNothing: 'Nie mogę go znaleźć',
    },
    helpEmail: {
      emailBody:
        'Dzień dobry, nie otrzymałem e-maila weryfikacyjnego. Czy możecie mi pomóc? Mój adres e-mail to',
      emailSubject: 'Brak e-maila weryfikacyjnego',
    },
    title: 'Potwierdź adres e-mail, aby kontynuować',
    description:
      'Aby potwierdzić swój adres e-mail, kliknij łącze w wiadomości e-mail wysłanej na adres <emailAddress></emailAddress',
    resend: 'Wyślij ponownie',
    emailSent: 'Wysłano e-mail weryfikacyjny',
    errorUnknown: 'Wystąpił nieznany błąd, spróbuj ponownie później.',
    checkSpam: 'Sprawdź też folder ze spamem.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'obecnie się uczysz',
      wordsUsed: 'użyte słowa',
      wordsMastered: 'opanowane słowa',
      streak: 'Passa',
      skillsMastered: 'opanowane umiejętności',
      achievements: 'osiągnięcia',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Poświadczenia',
        feedback: 'Opinie',
        language: 'Język',
        display: 'Tryb',
        notifications: 'Powiadomienia',
        privacy: 'Prywatność',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Rozpoczęty',
      mastered: 'Opanowany',
      learning: 'Nauka',
      favorite: 'Ulubione',
    },
    buttons: { practiceVocabulary: 'Ćwicz słowa z grupy "{{level}}"' },
    nothing: 'Na razie nic tu nie ma. Ćwicz dalej!',
    nothingFavorite:
      'Nie masz jeszcze ulubionych słów. Kliknij gwiazdkę, aby dodać słowo do ulubionych.',
  },
  signup: {
    login: { title: 'Witaj', desc: 'Miło cię znowu widzieć.' },
    signup: { title: 'Witaj', desc: 'Dobrze, że jesteś.' },
    tryIt: 'Wypróbuj bez konta',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Wróć do przeglądu postępów' },
      studyTypeFlashCards: {
        title1: 'Wypełnij puste pola',
        restart: 'Uruchom ponownie',
        more: 'Więcej',
        backTitleMadeIt: 'Udało Ci się! 😊',
        loadingDesc: 'Ładujemy twoje ćwiczenie, poczekaj chwilę.',
        backTitleFirstTry: 'Odgadłeś {{count}} słów za pierwszym razem.',
        backTitleCorrect: 'Właśnie przećwiczyłeś {{count}} słów.',
        backDescPractice: 'Chcesz poćwiczyć więcej słów czy wrócić?',
      },
    },
    index: {
      startNew: 'Nowa rozmowa',
      continueButton: 'Kontynuuj',
      reviewButton: 'Przejrzyj',
      skipButton: 'Pomiń',
      leaveButton: 'Zakończ',
      questionButton: 'Mam pytanie',
      micRecommendation: 'Gorąco polecamy korzystanie z mikrofonu',
      autorecord2: '⚙️ W <b>ustawieniach</b> możesz włączyć lub wyłączyć automatyczne nagrywanie.',
      acceptPermissionButton: 'Zezwól',
      rejectPermissionButton: 'Nie teraz',
      backAlertModal: {
        title: 'Na pewno?',
        descNotFinish: 'Zakończysz rozmowę bez jej ukończenia.',
        descFinish: 'Opuścisz rozmowę i przejdziesz do jej przeglądu',
        descHome: 'Opuścisz rozmowę i przejdziesz do strony głównej',
        cancel: 'Anuluj',
        ok2: 'Zakończ',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
