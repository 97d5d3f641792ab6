/**
 * Supplies the Polish wording for reusable interface parts such as chat cards, modals, settings
 * tabs and login forms, as one nested constant without logic. Texts are found by key path, so
 * values may be reworded while keys stay fixed. Names in double braces are slots to keep letter
 * for letter: with h as 9, timeFormat.military gives 9:00. Tags must survive rewording too:
 * linkTerms encloses the words it applies to, while the empty b pair in autoSubmitRowDesc only
 * marks a position in the sentence. Numbered groups such as inputPlaceholderTutor, with keys 0 to
 * 10, are objects, not arrays, so they carry no length.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ups',
    errorMessage: 'Wystąpił błąd. Spróbuj ponownie później',
    slowMessage: 'Trwa to dłużej niż zwykle. Poczekaj chwilę lub spróbuj ponownie później',
    chatType: {
      placement: 'Test poziomujący',
      tutor: 'Sesja z nauczycielem',
      custom: 'Własna rozmowa',
      personalized: 'Rozmowa',
    },
    chatTitle: {
      waiting: 'Ładowanie czatu...',
      placement: 'Poznanie nowego przyjaciela',
      custom: 'Chcesz porozmawiać o czymś innym?',
    },
    chatDescription: { placement: 'Zacznij naukę nowego języka od rozmowy poziomującej.' },
    modalTitle: {
      placement: 'Poznaj swój punkt wyjścia',
      personalized: 'Rozmowa dopasowana do ciebie',
      tutor: 'Sesja z nauczycielem',
      custom: 'Własna rozmowa',
    },
    modalDescription: {
      placement:
        'Ten test poziomujący to zwykła rozmowa. Po prostu mów, a potem dowiesz się, jaki poziom do ciebie pasuje.',
      personalized: 'Umiejętności, nad którymi popracujesz:',
      custom:
        'Rozmawiaj, o czym chcesz: sam wybierasz temat, osobę i miejsce.\nNie masz pomysłu? Daj się zaskoczyć.',
      tutor:
        'Podczas tej sesji rozmawiasz ze swoim nauczycielem. Pytaj o wszystko, co chcesz wiedzieć o języku.',
    },
    modalButtons: { start: 'Zacznij', moreDetails: 'więcej szczegółów' },
    customSceneCard: {
      title: 'Coś innego',
      description: 'Chcesz porozmawiać o czymś konkretnym?',
      buttonYes: 'Tak',
      buttonNo: 'Nie',
    },
  },
  SkillProgressCard: { skill: 'Umiejętność', mastered: 'Opanowana' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Wybierz swój poziom ({{learnLanguage}})',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Wybierz język...' },
  AchievementBadge: {
    level: 'Poziom',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Nad tym pracujesz',
      nothingToSee: 'Na razie nic tu nie ma',
      nothingToSeeDesc: 'Zacznij rozmowę, a zobaczysz tu swoje postępy.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Sprawdź',
      title: { default: 'Ułóż zdanie', success: 'Dobrze!', mistake: 'Spróbuj ponownie!' },
      hint: 'Podpowiedź',
    },
    pronunciation: {
      title: {
        default: 'Powiedz...',
        analyzing: 'Analizuję',
        listening: 'Słucham',
        mistake: 'Prawie, jeszcze raz',
        success: 'Dobra robota!',
        skip: 'Pomijanie...',
      },
      continue: 'Kontynuuj',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Pobierz zapis rozmowy',
    shareTranscriptShort: 'Pobierz',
    generatingTranscript: 'Tworzenie pliku PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} działa lepiej w aplikacji.', callToAction: 'Pobierz' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Zwiększ głośność' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Masz jakiś temat?',
      withPlaceholder: 'przyjaciel?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Losuj',
      about: 'Temat rozmowy',
      with: 'Rozmówca',
      in: 'Miejsce',
      start: 'Zacznij',
      unsafeScene: 'Ta scena wygląda dziwnie, spróbuj ponownie.',
      topicRequired: 'Podaj temat',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'wyślij', invalidName: 'Nieprawidłowe imię', edit: 'Edytuj' },
    },
    ChatMessage: {
      correctMe: 'Popraw',
      original: 'Oryginał',
      corrected: 'Po poprawkach',
      loading: 'Sprawdzam twoją wiadomość...',
      translationIssue: 'Nie wiem, jak przetłumaczyć tę wiadomość 😔',
      literalTranslation1: 'Tłumaczenie w kontekście:',
      explanationLoading: 'Myślę...',
      longerThanExpected: 'Trwa to dłużej niż zwykle...',
      suggestion: 'Sugestia',
      error: 'Hmm, nie jestem pewien, skąd ta zmiana 🤔. Po prostu brzmi to trochę dziwnie.',
      unknown1: 'Nie jestem pewien',
      failed: 'Niedostępne 🙈',
      sayThis: 'Nie jestem pewien, czy to chciałeś powiedzieć?',
      noExplanation: 'Przepraszam, nie udało mi się tego wyjaśnić.',
      success: {
        0: 'Znakomicie!',
        1: 'Idealnie!',
        2: 'Świetnie!',
        3: 'Rewelacja!',
        4: 'Ładnie!',
        5: 'Dobra robota!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Sprawdź status', checking: 'Sprawdzanie...' },
  ChatBigWrapper: {
    helperTitle: 'Potrzebujesz pomocy?',
    helperTooltip2: '🚨 Tutaj znajdziesz <b>pomoc</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Powiedz coś...',
        inputPlaceholderWriteLoading: 'Chwileczkę...',
        inputPlaceholderTutor: {
          0: 'Zadaj pytanie nauczycielowi...',
          1: 'Zapytaj nauczyciela, jak tworzyć czas przeszły...',
          2: 'Zapytaj nauczyciela, jak powiedzieć "Mam na imię"...',
          3: 'Zapytaj nauczyciela, czy to brzmiało naturalnie...',
          4: 'Zapytaj nauczyciela, jak odmienić czasownik...',
          5: 'Poproś nauczyciela o przykłady potocznych wyrażeń...',
          6: 'Poproś nauczyciela o wyjaśnienie reguły gramatycznej...',
          7: 'Zapytaj nauczyciela, jak budować zdania w rozmowie...',
          8: 'Zapytaj nauczyciela o zwyczaje i normy kulturowe...',
          9: 'Zapytaj nauczyciela, jak wyrażać uczucia...',
          10: 'Zapytaj nauczyciela o popularne zwroty i idiomy...',
        },
        inputPlaceholderLastMessageActions: 'Użyj przycisków powyżej, aby kontynuować.',
        recordingFailed: 'Coś poszło nie tak, spróbuj ponownie...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Nagrywanie trwa, powiedz coś!',
      GuidedInputCard: { switchToFree: 'Mów swobodnie', loading: 'Myślę...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'więcej pomocy',
        taskList: { title: 'Zadania' },
        hint: {
          title: 'Podpowiedzi',
          moreHints: 'Więcej podpowiedzi',
          noHints: 'Brak podpowiedzi.',
          loadingHints: 'Ładowanie podpowiedzi...',
          wait: 'Czekamy na odpowiedź...',
        },
        share: { title: 'Udostępnij scenę' },
        translate: { title: 'Tłumacz', loading: 'Ładowanie...' },
        feedback: { title: 'Opinia' },
      },
    },
    PreChat: { startConvo: 'Rozpocznij rozmowę', moreDetails: 'więcej szczegółów' },
  },
  ShareScene: {
    copy: 'Kopiuj do schowka',
    share: 'Udostępnij',
    loading: 'Ładowanie...',
    desc: 'Udostępnij komuś tę scenę',
    disclaimer: '🤫 Psst, udostępnisz tylko samą scenę, a nie to, co powiedziałeś.',
    shareTranscriptCopied: 'Link skopiowano do schowka',
    shareDesc1: 'Zacznij naukę w żywych rozmowach z nauczycielem AI w aplikacji {{appName}}!',
    shareTitle: 'Ucz się języka w rozmowie na temat "{{about}}"',
    shareDialog: {
      title1: 'Wypróbuj tę rozmowę ({{language}}) w aplikacji {{appName}}!',
      message1:
        'Właśnie ćwiczyłem {{language}} w aplikacji {{appName}}, rozmawiając na temat "{{about}}". Spróbuj i ty!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Zadania odhaczą się same, gdy je wykonasz.',
    noTasks: 'W tej rozmowie nie ma zadań.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Wybierz swój poziom',
      buttonText: 'Gotowe',
      title: 'Jaki masz poziom?',
    },
    howDidYouHearAboutUs: {
      friends: 'Znajomi i rodzina',
      google: 'Google',
      newsBlogs: 'Wiadomości lub blog',
      socialMedia: 'Media społecznościowe',
      referral: 'Mam kod polecający',
      other: 'Inne',
      defaultMessage: 'Wybierz opcję',
      buttonText: 'Gotowe',
      title: 'Skąd się o nas dowiedziałeś?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Imię', invalidName: 'Nieprawidłowe imię' },
    EmailInput: { invalid: 'Nieprawidłowy adres e-mail' },
    PasswordForEmail: {
      invalid: 'Nieprawidłowe hasło',
      noMatch: 'Hasła nie są takie same',
      password: 'Hasło',
      forgot: 'Nie pamiętasz hasła?',
      requirements: {
        minLength: 'Ma co najmniej 6 znaków',
        number: 'Zawiera cyfrę',
        letter: 'Zawiera literę',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Zapisz ustawienia',
    saved: 'Zapisano!',
    error: 'Wystąpił błąd. Spróbuj ponownie później',
  },
  LanguageSelect: {
    try: 'Wypróbuj {{language}}',
    maybe: 'Może {{language}}?',
    accentSelectPrompt1: 'Wybierz język do nauki',
    motherTongue: 'W jakim języku mówisz?',
  },
  LevelSelect: { levelSelectLabel: 'Wybierz swój poziom językowy' },
  SettingsTabs: {
    DisplayTab: { title: 'Tryb nocny' },
    NotificationTab: {
      reminderTitle: 'Przypomnienia',
      timeFormat: { am: '{{h}} a.m.', pm: '{{h}} p.m.', military: '{{h}}:00' },
      reminderTime: 'Najlepsza pora',
      permissionPopUp: {
        close: 'Zamknij',
        settings: 'Ustawienia',
        textShown1:
          'Potrzebujemy twojej zgody na wysyłanie przypomnień. Włącz powiadomienia push w ustawieniach urządzenia.',
        title: 'Powiadomienia',
      },
    },
    AccountSettingsTab: { password1Label: 'Nowe hasło', password2Label: 'Powtórz nowe hasło' },
    FeedbackTab: {
      desc1: 'Powiedz nam, co sądzisz o aplikacji {{appName}}.',
      buttonLabel: 'Wyślij opinię',
    },
    LanguageTab: { title: 'Język', errorSaving: 'Coś poszło nie tak' },
    PrivacyTab: {
      deleteHeading: 'Usuń swoje konto',
      deleteDesc: 'Po usunięciu konta stracisz wszystkie swoje dane.',
      buttonLabel: 'Usuń konto',
      logoutHeading: 'Wyloguj się z konta',
      logoutButtonLabel: 'Wyloguj się',
      logoutModal: {
        title: 'Wylogowanie',
        text: 'Czy na pewno chcesz się wylogować?',
        cancel: 'Anuluj',
        logout: 'Wyloguj się',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Nie czujesz się jeszcze pewnie w swobodnej rozmowie? Wypróbuj tryb z przewodnikiem!',
      close: 'Zamknij',
      switch: 'Przełącz teraz',
      title: 'Tryb z przewodnikiem',
    },
    LanguageModal: {
      title: 'Czego chcesz się uczyć?',
      studying: 'Obecnie się uczysz:',
      started: 'Rozpoczęte języki:',
      notYetStarted: 'Języki jeszcze nierozpoczęte:',
      button: 'Gotowe',
    },
    wordElementModal: { ok: 'Ok', example: 'Przykład' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link skopiowano do schowka',
      title: 'Udostępnij zapis rozmowy',
      close: 'Zamknij',
      email: {
        title: 'E-mail',
        subject1: 'Zapis rozmowy z aplikacji {{appName}}',
        body2:
          'Cześć,\n\nwłaśnie rozmawiałem w aplikacji {{appName}} na temat "{{about}}" i przesyłam ci link do zapisu tej rozmowy.\n\nLink: {{url}}\n\nPozdrawiam\n{{name}}',
      },
      view: { title: 'Zobacz' },
      whatsapp: {
        body2: 'Zobacz moją rozmowę na temat "{{about}}" w aplikacji {{appName}}!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Aktualizacja gotowa ✨',
      desc1: 'W tle pobrano aktualizację i trzeba ponownie uruchomić aplikację {{appName}}',
      button: 'Uruchom ponownie',
    },
    ChatSettingsModal: {
      close: 'Zamknij',
      ttsRow: 'Tempo mowy',
      autorecordRow: 'Automatyczne nagrywanie',
      autorecordRowDesc: 'Mikrofon zacznie nagrywać, gdy tylko AI skończy mówić.',
      autoSubmitRow: 'Automatyczne wysyłanie',
      autoSubmitRowDescSeconds: 'sekundy',
      autoSubmitRowDesc: 'Wysyłaj wiadomość automatycznie <b></b> po tym, jak skończysz mówić.',
      autoSubmitRowDescDont: '<b>Nie</b> wysyłaj wiadomości automatycznie',
      audioOnlyRow: 'Tylko dźwięk',
      pronunciation: 'Pokazuj wymowę',
      autoExpandSuggestion1: 'Zawsze pokazuj poprawki',
      title: 'Ustawienia czatu',
      free: 'Swobodny',
      guided: 'Z przewodnikiem',
      mode: 'Tryb',
      keyboardShortcuts: 'Zobacz wszystkie skróty klawiszowe',
      seeKeyboardShortcuts: 'Skróty',
    },
    KeyboardShortcutsModal: {
      title: 'Skróty klawiszowe',
      spaceKey: 'Spacja',
      recordingStart: 'Zacznij nagrywać',
      sendMessage: 'Wyślij wiadomość',
      openSettings: 'Otwórz ustawienia czatu',
      openTasks: 'Otwórz zadania',
      openTranslator: 'Otwórz tłumacza',
      openFeedback: 'Otwórz formularz opinii',
      openHints: 'Otwórz podpowiedzi',
      openShareScene: 'Otwórz "Udostępnij scenę"',
      toggleTutorMode: 'Przełącz tryb nauczyciela',
      replayLastMessage: 'Odtwórz ostatnią wiadomość',
      close: 'Zamknij',
    },
    ReauthModal: { reauthTitle: 'Zaloguj się ponownie' },
    FeedbackModal: {
      sendFeedback1: 'Wyślij opinię do zespołu {{appName}} 😊',
      title: 'Podziel się opinią',
      likeLabel1: 'Co lubisz w aplikacji {{appName}}?',
      likePlaceholder1: 'Podoba mi się, że...',
      dislikeLabel1: 'Czego nie lubisz w aplikacji {{appName}}?',
      dislikePlaceholder1: 'Chciałbym, żeby...',
      submitButton: 'Wyślij',
      closeButton: 'Zamknij',
      howSad: {
        title1: 'Jak byś się czuł, gdybyś nie mógł już korzystać z aplikacji {{appName}}?',
        options: {
          0: 'Bardzo rozczarowany',
          1: 'Trochę rozczarowany',
          2: 'Wcale nie rozczarowany',
        },
      },
      randomThanks: { 0: 'Dzięki!😃', 1: 'Przyjrzymy się temu!😊', 2: 'Doceniamy to!😁' },
    },
    PasswordResetModal: {
      title: 'Zresetuj hasło',
      desc: 'Wpisz swój adres e-mail, a wyślemy ci link do zresetowania hasła.',
      descSent:
        'Link do zresetowania hasła wysłaliśmy na adres <emailAddress></emailAddress>. Sprawdź skrzynkę odbiorczą.',
      submitButton: 'Wyślij',
      closeButton: 'Zamknij',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Klawiatura',
      title: 'Polecamy mikrofon',
      text1:
        'Aplikacja {{appName}} powstała z myślą o mikrofonie. Używaj klawiatury tylko wtedy, gdy nie masz innej możliwości.',
      textSafari1:
        'Aplikacja {{appName}} powstała z myślą o mikrofonie.\n\nNiestety przeglądarka Safari słabo radzi sobie z nagrywaniem dźwięku. Użyj przeglądarki Chrome lub Firefox.',
    },
    MicPermissionModal: {
      title: 'Dostęp do mikrofonu',
      blocked:
        'Niedawno odmówiono dostępu do mikrofonu i jest on teraz zablokowany.\nMożesz go włączyć ręcznie w ustawieniach urządzenia.',
      source_denied: 'Twoje urządzenie odmówiło dostępu do mikrofonu, sprawdź jego ustawienia.',
      systemd_denied: 'Twoje urządzenie odmówiło dostępu do mikrofonu, sprawdź jego ustawienia.',
      unavailable:
        'Twoje urządzenie nie ma mikrofonu.\nMożesz korzystać z aplikacji {{appName}} za pomocą klawiatury, ale w ograniczonym zakresie.',
      denied:
        'Do rozpoznawania mowy {{appName}} potrzebuje dostępu do mikrofonu. Włącz go w ustawieniach urządzenia.',
      text2: 'Do rozpoznawania mowy {{appName}} potrzebuje dostępu do mikrofonu.',
      buttonPositive: 'Zezwól',
      buttonNegative: 'Anuluj',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Załóż darmowe konto',
      desc: 'Zarejestruj się, aby mieć dostęp do kolejnych rozmów.',
    },
    TutorIntroModal: {
      title1: 'Tryb nauczyciela',
      desc1:
        'Jeśli masz pytania o gramatykę lub słownictwo, kliknij przycisk, który właśnie nacisnąłeś, i zapytaj mnie, swojego nauczyciela AI. Dla ułatwienia przejdę na {{knownLanguage}}.',
      button: 'Dobrze wiedzieć',
    },
  },
  OpenInboxButton: {
    openInbox: 'Otwórz skrzynkę',
    whichEmail: 'Z jakiej aplikacji pocztowej korzystasz?',
  },
  LoginView: {
    signup: 'Zarejestruj się',
    login: 'Zaloguj się',
    repeatPassword: 'Powtórz hasło',
    noAccount: 'Nie masz konta?',
    haveAccount: 'Masz już konto?',
    errorMessage: {
      emailInUse: 'Ten adres e-mail jest już używany. Spróbuj się zalogować.',
      passwordInUse: 'Te dane logowania należą już do innego konta. Spróbuj się zalogować.',
      credentialsUnknown: 'Adres e-mail lub hasło są nieprawidłowe. Spróbuj ponownie.',
      passwordWrong: 'Hasło jest nieprawidłowe. Spróbuj ponownie.',
      email: 'Masz już konto e-mail powiązane z tym adresem. Spróbuj zalogować się za jego pomocą.',
      google:
        'Masz już konto Google powiązane z tym adresem. Spróbuj zalogować się za jego pomocą.',
      apple: 'Masz już konto Apple powiązane z tym adresem. Spróbuj zalogować się za jego pomocą.',
      unknown: 'Wystąpił nieznany błąd. Spróbuj ponownie',
    },
    SignUpButtons: {
      continue: 'Kontynuuj',
      login: 'Zaloguj się',
      signup: 'Zarejestruj się',
      continueGoogle: 'Kontynuuj z Google',
      continueApple: 'Kontynuuj z Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Scena stworzona przez AI',
        desc: 'Tę scenę stworzyła AI na podstawie twoich wcześniejszych rozmów.',
        ok: 'Ok',
      },
      custom: {
        title: 'Obraz stworzony przez AI',
        desc: 'Ten obraz stworzyła AI. Jeśli uważasz, że jest nieodpowiedni, zgłoś go.',
        report: 'Zgłoś',
        ok: 'Ok',
      },
      predefined: {
        title: 'Obraz stworzony przez AI',
        desc: 'Ten obraz stworzony przez AI przybliży ci rozmowę i miejsce, w którym się ona toczy.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Tak jak inne aplikacje mamy <linkTerms>Regulamin</linkTerms> i <linkPrivacy>Politykę prywatności</linkPrivacy>.',
    checkbox: 'Akceptuję',
    button: 'Kontynuuj',
  },
  posTranslations: {
    adjective: 'przymiotnik',
    preposition: 'przyimek',
    adverb: 'przysłówek',
    verb: 'czasownik',
    conjunction: 'spójnik',
    interjection: 'wykrzyknik',
    noun: 'rzeczownik',
    numeral: 'liczebnik',
    particle: 'partykuła',
    pronoun: 'zaimek',
    punctuation: 'znak interpunkcyjny',
    symbol: 'symbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Duża aktualizacja!',
      great: 'Świetnie!',
      infos: {
        0: {
          title: 'Tylko dla ciebie',
          description:
            'Rozmowy powstają teraz specjalnie dla ciebie i pasują do tego, czego się uczysz.',
        },
        1: {
          title: 'Umiejętności',
          description:
            'Każda rozmowa ćwiczy kilka umiejętności, a ty widzisz, jak daleko zaszedłeś.',
        },
        2: {
          title: 'Poziomy',
          description: 'Ucz się zgodnie z uznawanymi na całym świecie standardami językowymi CEFR.',
        },
        3: {
          title: 'Passy i odznaki',
          description: 'Ćwicz regularnie, aby wydłużać passę i zdobywać odznaki.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Świetnie!',
      text: 'Nowy rok, nowi my: ten sam nauczyciel AI, tylko z nową nazwą i wyglądem:',
      introductio1n: 'Witaj w aplikacji {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'W rozmowie z nauczycielem przejdź na {{knownLanguage}}',
    toastBack: 'Ze swoim rozmówcą przejdź na {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Witaj w aplikacji {{appName}}!',
      description: 'Tutaj możesz ćwiczyć język z osobistym nauczycielem AI',
    },
    1: {
      title: 'Ćwicz język w swobodnych rozmowach',
      description: 'Podążaj za rozmową prowadzoną przez AI albo kieruj nią swoimi odpowiedziami.',
    },
    2: {
      title: 'Rozwijaj umiejętności',
      description:
        'Każda rozmowa ćwiczy konkretne umiejętności. Po rozmowie widzisz, jakie postępy w nich zrobiłeś.',
    },
    3: {
      title: 'Utknąłeś? Zapytaj nauczyciela AI!',
      description: 'Nauczyciel AI ocenia twoją gramatykę, wymowę i słownictwo.',
    },
    continue: 'Kontynuuj',
    start: 'Zaczynamy!',
  },
};
