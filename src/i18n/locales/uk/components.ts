/**
 * Holds the Ukrainian text for reusable interface parts, grouped by component and nested down to
 * single strings, with no logic or imports. Double-brace slots and tags must survive rewording:
 * timeFormat turns h 9 into "9 дп" and h 21 into "21:00", so only whole hours can be shown, and
 * the empty b pair in autoSubmitRowDesc marks where the delay belongs in the sentence. Text such
 * as shareTitle puts the inserted topic after a colon, so it needs no Ukrainian case ending.
 * Numbered groups, such as inputPlaceholderTutor with 0 to 10, are plain objects without a length,
 * so adding or removing an entry changes the valid key range.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ой',
    errorMessage: 'Сталася помилка. Спробуй пізніше',
    slowMessage: 'Це триває довше, ніж зазвичай. Зачекай трохи або спробуй пізніше',
    chatType: {
      placement: 'Тест на рівень',
      tutor: 'Заняття з репетитором',
      custom: 'Власна розмова',
      personalized: 'Розмова',
    },
    chatTitle: {
      waiting: 'Завантаження чату...',
      placement: 'Знайомство з новим другом',
      custom: 'Хочеш поговорити про щось інше?',
    },
    chatDescription: { placement: 'Почни вивчати нову мову з розмови, яка визначить твій рівень.' },
    modalTitle: {
      placement: 'Дізнайся свій стартовий рівень',
      personalized: 'Персональна розмова',
      tutor: 'Заняття з репетитором',
      custom: 'Власна розмова',
    },
    modalDescription: {
      placement:
        'Цей тест — звичайна розмова. Просто спілкуйся, а потім дізнаєшся, який рівень тобі підходить.',
      personalized: 'Навички, над якими ти працюватимеш:',
      custom:
        'Говори про що завгодно: тему, співрозмовника й місце обираєш ти.\nНемає ідей? Тоді ми тебе здивуємо.',
      tutor:
        'На цьому занятті ти спілкуєшся зі своїм репетитором. Питай про мову все, що хочеш знати.',
    },
    modalButtons: { start: 'Почати', moreDetails: 'докладніше' },
    customSceneCard: {
      title: 'Щось інше',
      description: 'Хочеш поговорити про щось конкретне?',
      buttonYes: 'Так',
      buttonNo: 'Ні',
    },
  },
  SkillProgressCard: { skill: 'Навичка', mastered: 'Засвоєно' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Обери свій рівень: "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Обери мову...' },
  AchievementBadge: {
    level: 'Рівень',
    modal: { ok: 'Гаразд' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Твоя мета',
      nothingToSee: 'Тут поки порожньо',
      nothingToSeeDesc: "Почни розмову, і тут з'явиться твій прогрес.",
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Перевірити',
      title: { default: 'Склади речення', success: 'Правильно!', mistake: 'Спробуй ще раз!' },
      hint: 'Підказка',
    },
    pronunciation: {
      title: {
        default: 'Скажи...',
        analyzing: 'Аналізую',
        listening: 'Слухаю',
        mistake: 'Майже, спробуй ще раз',
        success: 'Молодець!',
        skip: 'Пропускаємо...',
      },
      continue: 'Продовжити',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Завантажити текст розмови',
    shareTranscriptShort: 'Завантажити',
    generatingTranscript: 'Створюємо PDF...',
  },
  DownloadAppBanner: { desc1: 'У застосунку {{appName}} зручніше.', callToAction: 'Отримати' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Зроби звук гучнішим' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Маєш тему на думці?',
      withPlaceholder: 'друг?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Навмання',
      about: 'Тема розмови',
      with: 'Співрозмовник',
      in: 'Місце',
      start: 'Почати',
      unsafeScene: 'Ця сцена має дивний вигляд, спробуй ще раз.',
      topicRequired: 'Вкажи тему',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: {
        send: 'надіслати',
        invalidName: "Неприпустиме ім'я",
        edit: 'Змінити',
      },
    },
    ChatMessage: {
      correctMe: 'Виправити',
      original: 'Оригінал',
      corrected: 'Виправлено',
      loading: 'Перевіряю твоє повідомлення...',
      translationIssue: 'Не знаю, як перекласти це повідомлення 😔',
      literalTranslation1: 'Переклад у контексті:',
      explanationLoading: 'Думаю...',
      longerThanExpected: 'Це триває довше, ніж зазвичай...',
      suggestion: 'Порада',
      error: 'Хм, не знаю, навіщо тут це виправлення 🤔. Та загалом звучить трохи дивно.',
      unknown1: 'Важко сказати',
      failed: 'Недоступно 🙈',
      sayThis: 'Можливо, йшлося про це?',
      noExplanation: 'Вибач, мені не вдалося підготувати пояснення.',
      success: {
        0: 'Відмінно!',
        1: 'Ідеально!',
        2: 'Чудово!',
        3: 'Супер!',
        4: 'Гарно!',
        5: 'Молодець!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Перевірити статус', checking: 'Перевіряємо...' },
  ChatBigWrapper: { helperTitle: 'Потрібна допомога?', helperTooltip2: '🚨 <b>Допомога</b> тут.' },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Скажи щось...',
        inputPlaceholderWriteLoading: 'Секундочку...',
        inputPlaceholderTutor: {
          0: 'Постав репетиторові запитання...',
          1: 'Запитай репетитора, як утворити минулий час...',
          2: "Запитай репетитора, як назвати своє ім'я...",
          3: 'Запитай репетитора, чи природно звучить твоя фраза...',
          4: 'Запитай репетитора, як відмінюється дієслово...',
          5: 'Попроси у репетитора приклади розмовних висловів...',
          6: 'Попроси репетитора пояснити правило...',
          7: 'Запитай репетитора, як будувати речення в розмові...',
          8: 'Запитай репетитора про культуру та звичаї...',
          9: 'Запитай репетитора, як висловити свої почуття...',
          10: 'Запитай репетитора про поширені фрази та ідіоми...',
        },
        inputPlaceholderLastMessageActions: 'Щоб продовжити, натисни кнопку вище.',
        recordingFailed: 'Щось пішло не так, спробуй ще раз...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Запис триває, скажи щось!',
      GuidedInputCard: { switchToFree: 'Говорити вільно', loading: 'Думаю...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'більше допомоги',
        taskList: { title: 'Завдання' },
        hint: {
          title: 'Підказки',
          moreHints: 'Ще підказки',
          noHints: 'Підказок немає.',
          loadingHints: 'Завантаження підказок...',
          wait: 'Чекаємо на відповідь...',
        },
        share: { title: 'Поділитися сценою' },
        translate: { title: 'Перекладач', loading: 'Завантаження...' },
        feedback: { title: 'Відгук' },
      },
    },
    PreChat: { startConvo: 'Почати розмову', moreDetails: 'докладніше' },
  },
  ShareScene: {
    copy: 'Скопіювати',
    share: 'Поділитися',
    loading: 'Завантаження...',
    desc: 'Поділися з кимось цією сценою',
    disclaimer: '🤫 Тсс, твоїх слів ніхто не побачить, лише саму сцену.',
    shareTranscriptCopied: 'Посилання скопійовано',
    shareDesc1: 'Почни навчатися в живих розмовах із ШІ-репетитором {{appName}}!',
    shareTitle: 'Вивчай мову в чаті на тему: {{about}}',
    shareDialog: {
      title1: 'Спробуй цю розмову в {{appName}} (мова: {{language}})!',
      message1:
        'У мене щойно була розмова в {{appName}} на тему: {{about}} (мова: {{language}}). Спробуй і ти!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Виконані завдання позначаються автоматично.',
    noTasks: 'У цій розмові немає завдань.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Обери свій рівень',
      buttonText: 'Готово',
      title: 'Який у тебе рівень?',
    },
    howDidYouHearAboutUs: {
      friends: 'Друзі та родина',
      google: 'Google',
      newsBlogs: 'Новини або блог',
      socialMedia: 'Соцмережі',
      referral: 'Маю реферальний код',
      other: 'Інше',
      defaultMessage: 'Обери варіант',
      buttonText: 'Готово',
      title: 'Звідки ти про нас знаєш?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: "Ім'я", invalidName: "Неприпустиме ім'я" },
    EmailInput: { invalid: 'Неправильна електронна адреса' },
    PasswordForEmail: {
      invalid: 'Неприпустимий пароль',
      noMatch: 'Паролі не збігаються',
      password: 'Пароль',
      forgot: "Не пам'ятаєш пароль?",
      requirements: {
        minLength: 'Щонайменше 6 символів',
        number: 'Містить цифру',
        letter: 'Містить літеру',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Зберегти налаштування',
    saved: 'Збережено!',
    error: 'Сталася помилка. Спробуй пізніше',
  },
  LanguageSelect: {
    try: 'Спробуй: {{language}}',
    maybe: 'Може, {{language}}?',
    accentSelectPrompt1: 'Обери мову для вивчення',
    motherTongue: 'Якою мовою ти говориш?',
  },
  LevelSelect: { levelSelectLabel: 'Обери свій рівень мови' },
  SettingsTabs: {
    DisplayTab: { title: 'Нічний режим' },
    NotificationTab: {
      reminderTitle: 'Нагадування',
      timeFormat: { am: '{{h}} дп', pm: '{{h}} пп', military: '{{h}}:00' },
      reminderTime: 'Зручний час',
      permissionPopUp: {
        close: 'Закрити',
        settings: 'Налаштування',
        textShown1:
          'Щоб надсилати нагадування, нам потрібна твоя згода. Увімкни сповіщення в налаштуваннях пристрою.',
        title: 'Сповіщення',
      },
    },
    AccountSettingsTab: { password1Label: 'Новий пароль', password2Label: 'Повтори новий пароль' },
    FeedbackTab: {
      desc1: 'Розкажи, що ти думаєш про {{appName}}.',
      buttonLabel: 'Надіслати відгук',
    },
    LanguageTab: { title: 'Мова', errorSaving: 'Щось пішло не так' },
    PrivacyTab: {
      deleteHeading: 'Видалення облікового запису',
      deleteDesc: 'Після видалення облікового запису всі твої дані буде втрачено.',
      buttonLabel: 'Видалити обліковий запис',
      logoutHeading: 'Вихід з облікового запису',
      logoutButtonLabel: 'Вийти',
      logoutModal: {
        title: 'Вихід',
        text: 'Ти справді хочеш вийти?',
        cancel: 'Скасувати',
        logout: 'Вийти',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Поки важко говорити вільно? Спробуй режим із підтримкою!',
      close: 'Закрити',
      switch: 'Перемкнути',
      title: 'Режим із підтримкою',
    },
    LanguageModal: {
      title: 'Що ти хочеш вивчати?',
      studying: 'Зараз вивчаєш:',
      started: 'Розпочаті мови:',
      notYetStarted: 'Ще не розпочаті мови:',
      button: 'Готово',
    },
    wordElementModal: { ok: 'Гаразд', example: 'Приклад' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Посилання скопійовано',
      title: 'Поділитися текстом розмови',
      close: 'Закрити',
      email: {
        title: 'Пошта',
        subject1: 'Текст розмови в {{appName}}',
        body2:
          'Привіт!\n\nУ мене щойно була розмова в {{appName}} на тему: {{about}}. Хочу поділитися з тобою посиланням на її текст.\n\nПосилання: {{url}}\n\nУсього найкращого,\n{{name}}',
      },
      view: { title: 'Відкрити' },
      whatsapp: {
        body2: 'Поглянь на мою нову розмову в {{appName}} на тему: {{about}}!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Оновлення готове ✨',
      desc1: 'Оновлення завантажилося у фоновому режимі, тепер {{appName}} треба перезапустити',
      button: 'Перезапустити',
    },
    ChatSettingsModal: {
      close: 'Закрити',
      ttsRow: 'Швидкість мовлення',
      autorecordRow: 'Автозапис',
      autorecordRowDesc: 'Мікрофон починає запис, щойно ШІ договорить.',
      autoSubmitRow: 'Автонадсилання',
      autoSubmitRowDescSeconds: 'секунди',
      autoSubmitRowDesc:
        'Надсилати повідомлення автоматично через <b></b> після того, як ти замовкнеш.',
      autoSubmitRowDescDont: '<b>Не</b> надсилати повідомлення автоматично',
      audioOnlyRow: 'Лише звук',
      pronunciation: 'Показувати вимову',
      autoExpandSuggestion1: 'Завжди показувати виправлення',
      title: 'Налаштування чату',
      free: 'Вільний',
      guided: 'З підтримкою',
      mode: 'Режим',
      keyboardShortcuts: 'Усі комбінації клавіш',
      seeKeyboardShortcuts: 'Клавіші',
    },
    KeyboardShortcutsModal: {
      title: 'Комбінації клавіш',
      spaceKey: 'Пробіл',
      recordingStart: 'Почати запис',
      sendMessage: 'Надіслати повідомлення',
      openSettings: 'Відкрити налаштування чату',
      openTasks: 'Відкрити завдання',
      openTranslator: 'Відкрити перекладач',
      openFeedback: 'Залишити відгук',
      openHints: 'Відкрити підказки',
      openShareScene: 'Поділитися сценою',
      toggleTutorMode: 'Перемкнути режим репетитора',
      replayLastMessage: 'Повторити останнє повідомлення',
      close: 'Закрити',
    },
    ReauthModal: { reauthTitle: 'Потрібно ввійти ще раз' },
    FeedbackModal: {
      sendFeedback1: 'Надішли відгук команді {{appName}} 😊',
      title: 'Поділися думкою',
      likeLabel1: 'Що тобі подобається в {{appName}}?',
      likePlaceholder1: 'Мені подобається, що...',
      dislikeLabel1: 'Що тобі не подобається в {{appName}}?',
      dislikePlaceholder1: 'Мені хотілося б...',
      submitButton: 'Надіслати',
      closeButton: 'Закрити',
      howSad: {
        title1: 'Як би тобі було, якби {{appName}} більше не можна було користуватися?',
        options: { 0: 'Дуже прикро', 1: 'Трохи прикро', 2: 'Не прикро' },
      },
      randomThanks: { 0: 'Дякуємо!😃', 1: 'Ми розберемося!😊', 2: 'Ми це цінуємо!😁' },
    },
    PasswordResetModal: {
      title: 'Скидання пароля',
      desc: 'Введи електронну адресу, і ми надішлемо посилання для скидання пароля.',
      descSent: 'Посилання для скидання надіслано на <emailAddress></emailAddress>. Перевір пошту.',
      submitButton: 'Надіслати',
      closeButton: 'Закрити',
    },
    MicModal: {
      mic: 'Мікрофон',
      keyboard: 'Клавіатура',
      title: 'Краще з мікрофоном',
      text1:
        'Застосунок {{appName}} створено для роботи з мікрофоном. Користуйся клавіатурою, лише якщо інакше ніяк.',
      textSafari1:
        'Застосунок {{appName}} створено для роботи з мікрофоном.\n\nНа жаль, браузер Safari погано записує звук. Краще скористайся Chrome або Firefox.',
    },
    MicPermissionModal: {
      title: 'Доступ до мікрофона',
      blocked:
        'Доступ до мікрофона нещодавно відхилено, і зараз його заблоковано.\nЙого можна ввімкнути вручну в налаштуваннях пристрою.',
      source_denied: 'Пристрій заборонив доступ до мікрофона, перевір його налаштування.',
      systemd_denied: 'Пристрій заборонив доступ до мікрофона, перевір його налаштування.',
      unavailable:
        'На твоєму пристрої немає мікрофона.\nКористуватися {{appName}} можна й із клавіатурою, але можливості будуть обмежені.',
      denied:
        'Для розпізнавання мовлення {{appName}} потребує доступу до мікрофона. Увімкни його в налаштуваннях пристрою.',
      text2: 'Для розпізнавання мовлення {{appName}} потребує доступу до мікрофона.',
      buttonPositive: 'Дозволити',
      buttonNegative: 'Скасувати',
      ok: 'Гаразд',
    },
    SignupModal: {
      title: 'Створи безкоштовний обліковий запис',
      desc: 'Зареєструйся, щоб відкрити більше розмов.',
    },
    TutorIntroModal: {
      title1: 'Режим репетитора',
      desc1:
        'Якщо маєш запитання про граматику чи слова, натисни цю саму кнопку й запитай мене, свого ШІ-репетитора. Щоб було простіше, я говоритиму твоєю мовою ({{knownLanguage}}).',
      button: 'Зрозуміло',
    },
  },
  OpenInboxButton: {
    openInbox: 'Відкрити пошту',
    whichEmail: 'Яким поштовим застосунком ти користуєшся?',
  },
  LoginView: {
    signup: 'Зареєструватися',
    login: 'Увійти',
    repeatPassword: 'Повтори пароль',
    noAccount: 'Немає облікового запису?',
    haveAccount: 'Уже маєш обліковий запис?',
    errorMessage: {
      emailInUse: 'Ця адреса вже використовується. Спробуй увійти.',
      passwordInUse: 'Ці дані для входу вже належать іншому обліковому запису. Спробуй увійти.',
      credentialsUnknown: 'Неправильна адреса або пароль. Спробуй ще раз.',
      passwordWrong: 'Неправильний пароль. Спробуй ще раз.',
      email:
        "З цією адресою вже пов'язано обліковий запис із входом через пошту. Спробуй увійти в нього.",
      google: "З цією адресою вже пов'язано обліковий запис Google. Спробуй увійти через нього.",
      apple: "З цією адресою вже пов'язано обліковий запис Apple. Спробуй увійти через нього.",
      unknown: 'Сталася невідома помилка. Спробуй ще раз',
    },
    SignUpButtons: {
      continue: 'Продовжити',
      login: 'Увійти',
      signup: 'Зареєструватися',
      continueGoogle: 'Продовжити з Google',
      continueApple: 'Продовжити з Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Сцену створив ШІ',
        desc: 'Цю сцену створив ШІ на основі твоїх попередніх розмов.',
        ok: 'Гаразд',
      },
      custom: {
        title: 'Зображення створив ШІ',
        desc: 'Це зображення створив ШІ. Якщо воно здається тобі недоречним, повідом нам.',
        report: 'Поскаржитися',
        ok: 'Гаразд',
      },
      predefined: {
        title: 'Зображення створив ШІ',
        desc: 'Це зображення від ШІ допоможе краще зрозуміти, про що розмова й де вона відбувається.',
        ok: 'Гаразд',
      },
    },
  },
  LegalModal: {
    text: 'Як і в інших застосунків, у нас є <linkTerms>Умови використання</linkTerms> та <linkPrivacy>Політика конфіденційності</linkPrivacy>.',
    checkbox: 'Погоджуюся',
    button: 'Продовжити',
  },
  posTranslations: {
    adjective: 'прикметник',
    preposition: 'прийменник',
    adverb: 'прислівник',
    verb: 'дієслово',
    conjunction: 'сполучник',
    interjection: 'вигук',
    noun: 'іменник',
    numeral: 'числівник',
    particle: 'частка',
    pronoun: 'займенник',
    punctuation: 'розділовий знак',
    symbol: 'символ',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Велике оновлення!',
      great: 'Чудово!',
      infos: {
        0: {
          title: 'Лише для тебе',
          description:
            'Тепер розмови створюються саме для тебе й відповідають тому, що ти вивчаєш.',
        },
        1: {
          title: 'Навички',
          description: 'Кожна розмова тренує кілька навичок, і ти бачиш свій поступ.',
        },
        2: {
          title: 'Рівні',
          description: 'Навчайся за шкалою CEFR, визнаним у світі стандартом володіння мовою.',
        },
        3: {
          title: 'Серії та значки',
          description: 'Займайся регулярно, щоб нарощувати серію й отримувати значки.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Чудово!',
      text: 'Новий рік, нові ми: той самий ШІ-репетитор, лише з новою назвою та дизайном:',
      introductio1n: 'Ласкаво просимо до {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Мова розмови з репетитором: {{knownLanguage}}',
    toastBack: 'Мова розмови зі співрозмовником: {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Ласкаво просимо до {{appName}}!',
      description: 'Тут ти можеш практикувати мову з особистим ШІ-репетитором',
    },
    1: {
      title: 'Практикуй мову у вільних розмовах',
      description: 'Іди за ШІ або скеровуй розмову своїми відповідями.',
    },
    2: {
      title: 'Розвивай навички',
      description:
        'Кожна розмова націлена на певні навички. Після неї ти побачиш, наскільки вони зросли.',
    },
    3: {
      title: 'Не виходить? Запитай ШІ-репетитора!',
      description: 'ШІ-репетитор допоможе тобі з граматикою, вимовою та словами.',
    },
    continue: 'Продовжити',
    start: 'Почати!',
  },
};
