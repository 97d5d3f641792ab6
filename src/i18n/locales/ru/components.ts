/**
 * Supplies the Russian interface texts as one nested object of plain strings, grouped by the part
 * of the interface that shows them. Nothing is computed here: a lookup walks the keys, so renaming
 * or moving one breaks its path. Double-brace names are filled at display time and must stay
 * untranslated; timeFormat.military with h = 18 reads "18:00". Tag names such as linkTerms must
 * survive too, and empty pairs like emailAddress mark where content goes in the sentence. Variant
 * lists use number keys from 0, so keep them gapless. The learner is addressed with informal "ты",
 * and inserted names often follow a colon or sit in brackets, avoiding Russian case endings.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ой',
    errorMessage: 'Произошла ошибка. Попробуй позже',
    slowMessage: 'Это занимает больше времени, чем обычно. Подожди немного или попробуй позже',
    chatType: {
      placement: 'Тест на уровень',
      tutor: 'Занятие с тьютором',
      custom: 'Свой разговор',
      personalized: 'Разговор',
    },
    chatTitle: {
      waiting: 'Загрузка чата...',
      placement: 'Знакомство с новым другом',
      custom: 'Хочешь поговорить о чем-то другом?',
    },
    chatDescription: {
      placement: 'Начни учить новый язык с разговора, который определит твой уровень.',
    },
    modalTitle: {
      placement: 'Узнай свой стартовый уровень',
      personalized: 'Персональный разговор',
      tutor: 'Занятие с тьютором',
      custom: 'Свой разговор',
    },
    modalDescription: {
      placement:
        'Этот тест — обычный разговор. Просто общайся, а потом узнаешь, какой уровень тебе подходит.',
      personalized: 'Навыки, над которыми ты будешь работать:',
      custom:
        'Говори о чем угодно: тему, собеседника и место выбираешь ты.\nНет идей? Тогда мы тебя удивим.',
      tutor:
        'На этом занятии ты общаешься со своим тьютором. Спрашивай о языке все, что хочешь знать.',
    },
    modalButtons: { start: 'Начать', moreDetails: 'подробнее' },
    customSceneCard: {
      title: 'Что-нибудь другое',
      description: 'Хочешь поговорить о чем-то конкретном?',
      buttonYes: 'Да',
      buttonNo: 'Нет',
    },
  },
  SkillProgressCard: { skill: 'Навык', mastered: 'Освоен' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Выбери свой уровень: "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Выбери язык...' },
  AchievementBadge: {
    level: 'Уровень',
    modal: { ok: 'Ок' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Твоя цель',
      nothingToSee: 'Здесь пока пусто',
      nothingToSeeDesc: 'Начни разговор, и здесь появится твой прогресс.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Проверить',
      title: { default: 'Составь предложение', success: 'Верно!', mistake: 'Попробуй еще раз!' },
      hint: 'Подсказка',
    },
    pronunciation: {
      title: {
        default: 'Скажи...',
        analyzing: 'Анализирую',
        listening: 'Слушаю',
        mistake: 'Почти, попробуй еще раз',
        success: 'Молодец!',
        skip: 'Пропускаем...',
      },
      continue: 'Продолжить',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Скачать текст разговора',
    shareTranscriptShort: 'Скачать',
    generatingTranscript: 'Создаем PDF...',
  },
  DownloadAppBanner: { desc1: 'В приложении {{appName}} удобнее.', callToAction: 'Скачать' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Сделай звук погромче' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Есть тема на примете?',
      withPlaceholder: 'друг?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Наугад',
      about: 'Тема разговора',
      with: 'Собеседник',
      in: 'Место',
      start: 'Начать',
      unsafeScene: 'Эта сцена выглядит странно, попробуй еще раз.',
      topicRequired: 'Укажи тему',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: {
        send: 'отправить',
        invalidName: 'Недопустимое имя',
        edit: 'Изменить',
      },
    },
    ChatMessage: {
      correctMe: 'Исправить',
      original: 'Оригинал',
      corrected: 'Исправлено',
      loading: 'Проверяю твое сообщение...',
      translationIssue: 'Не знаю, как перевести это сообщение 😔',
      literalTranslation1: 'Перевод в контексте:',
      explanationLoading: 'Думаю...',
      longerThanExpected: 'Это занимает больше времени, чем обычно...',
      suggestion: 'Совет',
      error: 'Хм, не знаю, зачем здесь это исправление 🤔. Но в целом звучит немного странно.',
      unknown1: 'Сложно сказать',
      failed: 'Недоступно 🙈',
      sayThis: 'Может быть, ты хотел сказать это?',
      noExplanation: 'Извини, у меня не получилось подготовить объяснение.',
      success: {
        0: 'Превосходно!',
        1: 'Идеально!',
        2: 'Отлично!',
        3: 'Супер!',
        4: 'Здорово!',
        5: 'Молодец!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Проверить статус', checking: 'Проверяем...' },
  ChatBigWrapper: { helperTitle: 'Нужна помощь?', helperTooltip2: '🚨 <b>Помощь</b> здесь.' },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Скажи что-нибудь...',
        inputPlaceholderWriteLoading: 'Секундочку...',
        inputPlaceholderTutor: {
          0: 'Задай тьютору вопрос...',
          1: 'Спроси тьютора, как образуется прошедшее время...',
          2: 'Спроси тьютора, как сказать «Меня зовут»...',
          3: 'Спроси тьютора, естественно ли звучит твоя фраза...',
          4: 'Спроси тьютора, как спрягается глагол...',
          5: 'Попроси у тьютора примеры разговорных выражений...',
          6: 'Попроси тьютора объяснить правило...',
          7: 'Спроси тьютора, как строить фразы в разговоре...',
          8: 'Спроси тьютора о культуре и обычаях...',
          9: 'Спроси тьютора, как выразить свои чувства...',
          10: 'Спроси тьютора о частых фразах и идиомах...',
        },
        inputPlaceholderLastMessageActions: 'Чтобы продолжить, нажми кнопку выше.',
        recordingFailed: 'Что-то пошло не так, попробуй еще раз...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Запись идет, скажи что-нибудь!',
      GuidedInputCard: { switchToFree: 'Говорить свободно', loading: 'Думаю...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'больше помощи',
        taskList: { title: 'Задания' },
        hint: {
          title: 'Подсказки',
          moreHints: 'Еще подсказки',
          noHints: 'Подсказок нет.',
          loadingHints: 'Загрузка подсказок...',
          wait: 'Ждем ответа...',
        },
        share: { title: 'Поделиться сценой' },
        translate: { title: 'Переводчик', loading: 'Загрузка...' },
        feedback: { title: 'Отзыв' },
      },
    },
    PreChat: { startConvo: 'Начать разговор', moreDetails: 'подробнее' },
  },
  ShareScene: {
    copy: 'Скопировать',
    share: 'Поделиться',
    loading: 'Загрузка...',
    desc: 'Поделись с кем-нибудь этой сценой',
    disclaimer: '🤫 Тсс, твои слова никто не увидит, только саму сцену.',
    shareTranscriptCopied: 'Ссылка скопирована',
    shareDesc1: 'Начни учиться в живых разговорах с ИИ-тьютором {{appName}}!',
    shareTitle: 'Учи язык в чате на тему «{{about}}»',
    shareDialog: {
      title1: 'Попробуй этот разговор в {{appName}} (язык: {{language}})!',
      message1:
        'Я только что поговорил в {{appName}} на тему «{{about}}» (язык: {{language}}). Попробуй и ты!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Выполненные задания отмечаются автоматически.',
    noTasks: 'В этом разговоре нет заданий.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Выбери свой уровень',
      buttonText: 'Готово',
      title: 'Какой у тебя уровень?',
    },
    howDidYouHearAboutUs: {
      friends: 'Друзья и семья',
      google: 'Google',
      newsBlogs: 'Новости или блог',
      socialMedia: 'Соцсети',
      referral: 'У меня есть реферальный код',
      other: 'Другое',
      defaultMessage: 'Выбери вариант',
      buttonText: 'Готово',
      title: 'Как ты о нас узнал?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Имя', invalidName: 'Недопустимое имя' },
    EmailInput: { invalid: 'Неверный адрес почты' },
    PasswordForEmail: {
      invalid: 'Недопустимый пароль',
      noMatch: 'Пароли не совпадают',
      password: 'Пароль',
      forgot: 'Забыл пароль?',
      requirements: {
        minLength: 'Не меньше 6 символов',
        number: 'Содержит цифру',
        letter: 'Содержит букву',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Сохранить настройки',
    saved: 'Сохранено!',
    error: 'Произошла ошибка. Попробуй позже',
  },
  LanguageSelect: {
    try: 'Попробуй {{language}}',
    maybe: 'Может, {{language}}?',
    accentSelectPrompt1: 'Выбери язык для изучения',
    motherTongue: 'На каком языке ты говоришь?',
  },
  LevelSelect: { levelSelectLabel: 'Выбери свой уровень языка' },
  SettingsTabs: {
    DisplayTab: { title: 'Ночной режим' },
    NotificationTab: {
      reminderTitle: 'Напоминания',
      timeFormat: { am: '{{h}} AM', pm: '{{h}} PM', military: '{{h}}:00' },
      reminderTime: 'Удобное время',
      permissionPopUp: {
        close: 'Закрыть',
        settings: 'Настройки',
        textShown1:
          'Чтобы присылать напоминания, нам нужно твое согласие. Включи пуш-уведомления в настройках устройства.',
        title: 'Уведомления',
      },
    },
    AccountSettingsTab: { password1Label: 'Новый пароль', password2Label: 'Повтори новый пароль' },
    FeedbackTab: {
      desc1: 'Расскажи, что ты думаешь о {{appName}}.',
      buttonLabel: 'Отправить отзыв',
    },
    LanguageTab: { title: 'Язык', errorSaving: 'Что-то пошло не так' },
    PrivacyTab: {
      deleteHeading: 'Удаление аккаунта',
      deleteDesc: 'После удаления аккаунта все твои данные будут потеряны.',
      buttonLabel: 'Удалить аккаунт',
      logoutHeading: 'Выход из аккаунта',
      logoutButtonLabel: 'Выйти',
      logoutModal: {
        title: 'Выход',
        text: 'Ты точно хочешь выйти?',
        cancel: 'Отмена',
        logout: 'Выйти',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Пока трудно говорить свободно? Попробуй режим с поддержкой!',
      close: 'Закрыть',
      switch: 'Переключить',
      title: 'Режим с поддержкой',
    },
    LanguageModal: {
      title: 'Что ты хочешь учить?',
      studying: 'Сейчас изучаешь:',
      started: 'Начатые языки:',
      notYetStarted: 'Языки, которые ты еще не начал:',
      button: 'Готово',
    },
    wordElementModal: { ok: 'Ок', example: 'Пример' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Ссылка скопирована',
      title: 'Поделиться текстом разговора',
      close: 'Закрыть',
      email: {
        title: 'Почта',
        subject1: 'Текст разговора в {{appName}}',
        body2:
          'Привет!\n\nЯ только что поговорил в {{appName}} на тему «{{about}}» и хочу поделиться с тобой ссылкой на текст разговора.\n\nСсылка: {{url}}\n\nВсего хорошего,\n{{name}}',
      },
      view: { title: 'Открыть' },
      whatsapp: {
        body2: 'Посмотри, как я только что поговорил в {{appName}} на тему «{{about}}»!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Обновление готово ✨',
      desc1: 'Обновление загрузилось в фоновом режиме, теперь {{appName}} нужно перезапустить',
      button: 'Перезапустить',
    },
    ChatSettingsModal: {
      close: 'Закрыть',
      ttsRow: 'Скорость речи',
      autorecordRow: 'Автозапись',
      autorecordRowDesc: 'Микрофон начинает запись, как только ИИ договорит.',
      autoSubmitRow: 'Автоотправка',
      autoSubmitRowDescSeconds: 'секунды',
      autoSubmitRowDesc:
        'Отправлять сообщение автоматически через <b></b> после того, как ты замолчишь.',
      autoSubmitRowDescDont: '<b>Не</b> отправлять сообщение автоматически',
      audioOnlyRow: 'Только звук',
      pronunciation: 'Показывать произношение',
      autoExpandSuggestion1: 'Всегда показывать исправления',
      title: 'Настройки чата',
      free: 'Свободный',
      guided: 'С поддержкой',
      mode: 'Режим',
      keyboardShortcuts: 'Все сочетания клавиш',
      seeKeyboardShortcuts: 'Клавиши',
    },
    KeyboardShortcutsModal: {
      title: 'Сочетания клавиш',
      spaceKey: 'Пробел',
      recordingStart: 'Начать запись',
      sendMessage: 'Отправить сообщение',
      openSettings: 'Открыть настройки чата',
      openTasks: 'Открыть задания',
      openTranslator: 'Открыть переводчик',
      openFeedback: 'Оставить отзыв',
      openHints: 'Открыть подсказки',
      openShareScene: 'Открыть «Поделиться сценой»',
      toggleTutorMode: 'Переключить режим тьютора',
      replayLastMessage: 'Повторить последнее сообщение',
      close: 'Закрыть',
    },
    ReauthModal: { reauthTitle: 'Нужно войти еще раз' },
    FeedbackModal: {
      sendFeedback1: 'Отправь отзыв команде {{appName}} 😊',
      title: 'Поделись мнением',
      likeLabel1: 'Что тебе нравится в {{appName}}?',
      likePlaceholder1: 'Мне нравится, что...',
      dislikeLabel1: 'Что тебе не нравится в {{appName}}?',
      dislikePlaceholder1: 'Мне бы хотелось...',
      submitButton: 'Отправить',
      closeButton: 'Закрыть',
      howSad: {
        title1: 'Что бы ты почувствовал, если бы больше не мог пользоваться {{appName}}?',
        options: { 0: 'Очень расстроился бы', 1: 'Немного расстроился бы', 2: 'Не расстроился бы' },
      },
      randomThanks: { 0: 'Спасибо!😃', 1: 'Мы разберемся!😊', 2: 'Мы это ценим!😁' },
    },
    PasswordResetModal: {
      title: 'Сброс пароля',
      desc: 'Введи адрес почты, и мы пришлем ссылку для сброса пароля.',
      descSent: 'Ссылка для сброса отправлена на <emailAddress></emailAddress>. Проверь почту.',
      submitButton: 'Отправить',
      closeButton: 'Закрыть',
    },
    MicModal: {
      mic: 'Микрофон',
      keyboard: 'Клавиатура',
      title: 'Лучше с микрофоном',
      text1:
        'Приложение {{appName}} создано для работы с микрофоном. Пользуйся клавиатурой, только если иначе никак.',
      textSafari1:
        'Приложение {{appName}} создано для работы с микрофоном.\n\nК сожалению, браузер Safari плохо справляется с записью звука. Лучше используй Chrome или Firefox.',
    },
    MicPermissionModal: {
      title: 'Доступ к микрофону',
      blocked:
        'Доступ к микрофону недавно был отклонен и сейчас заблокирован.\nЕго можно включить вручную в настройках устройства.',
      source_denied: 'Устройство запретило доступ к микрофону, проверь его настройки.',
      systemd_denied: 'Устройство запретило доступ к микрофону, проверь его настройки.',
      unavailable:
        'На твоем устройстве нет микрофона.\nПользоваться {{appName}} можно и с клавиатурой, но возможности будут ограничены.',
      denied:
        'Для распознавания речи {{appName}} нужен доступ к микрофону. Включи его в настройках устройства.',
      text2: 'Для распознавания речи {{appName}} нужен доступ к микрофону.',
      buttonPositive: 'Разрешить',
      buttonNegative: 'Отмена',
      ok: 'Ок',
    },
    SignupModal: {
      title: 'Создай бесплатный аккаунт',
      desc: 'Зарегистрируйся, чтобы открыть больше разговоров.',
    },
    TutorIntroModal: {
      title1: 'Режим тьютора',
      desc1:
        'Если у тебя есть вопросы о грамматике или словах, нажми эту же кнопку и спроси меня, своего ИИ-тьютора. Чтобы было проще, я перейду на {{knownLanguage}}.',
      button: 'Понятно',
    },
  },
  OpenInboxButton: {
    openInbox: 'Открыть почту',
    whichEmail: 'Каким почтовым приложением ты пользуешься?',
  },
  LoginView: {
    signup: 'Зарегистрироваться',
    login: 'Войти',
    repeatPassword: 'Повтори пароль',
    noAccount: 'Нет аккаунта?',
    haveAccount: 'Уже есть аккаунт?',
    errorMessage: {
      emailInUse: 'Этот адрес уже используется. Попробуй войти.',
      passwordInUse: 'Эти данные для входа уже принадлежат другому аккаунту. Попробуй войти.',
      credentialsUnknown: 'Неверный адрес почты или пароль. Попробуй еще раз.',
      passwordWrong: 'Неверный пароль. Попробуй еще раз.',
      email: 'С этим адресом уже связан аккаунт с входом по почте. Попробуй войти в него.',
      google: 'С этим адресом уже связан аккаунт Google. Попробуй войти через него.',
      apple: 'С этим адресом уже связан аккаунт Apple. Попробуй войти через него.',
      unknown: 'Произошла неизвестная ошибка. Попробуй еще раз',
    },
    SignUpButtons: {
      continue: 'Продолжить',
      login: 'Войти',
      signup: 'Зарегистрироваться',
      continueGoogle: 'Продолжить с Google',
      continueApple: 'Продолжить с Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Сцена создана ИИ',
        desc: 'Эту сцену создал ИИ на основе твоих прошлых разговоров.',
        ok: 'Ок',
      },
      custom: {
        title: 'Изображение создано ИИ',
        desc: 'Это изображение создал ИИ. Если оно кажется тебе неуместным, сообщи нам.',
        report: 'Пожаловаться',
        ok: 'Ок',
      },
      predefined: {
        title: 'Изображение создано ИИ',
        desc: 'Это изображение от ИИ поможет лучше понять, о чем разговор и где он происходит.',
        ok: 'Ок',
      },
    },
  },
  LegalModal: {
    text: 'Как и у других приложений, у нас есть <linkTerms>Условия использования</linkTerms> и <linkPrivacy>Политика конфиденциальности</linkPrivacy>.',
    checkbox: 'Я согласен',
    button: 'Продолжить',
  },
  posTranslations: {
    adjective: 'прилагательное',
    preposition: 'предлог',
    adverb: 'наречие',
    verb: 'глагол',
    conjunction: 'союз',
    interjection: 'междометие',
    noun: 'существительное',
    numeral: 'числительное',
    particle: 'частица',
    pronoun: 'местоимение',
    punctuation: 'знак препинания',
    symbol: 'символ',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Большое обновление!',
      great: 'Отлично!',
      infos: {
        0: {
          title: 'Только для тебя',
          description: 'Теперь разговоры создаются специально для тебя и под то, что ты учишь.',
        },
        1: {
          title: 'Навыки',
          description:
            'Каждый разговор тренирует несколько навыков, и ты видишь, как далеко продвинулся.',
        },
        2: {
          title: 'Уровни',
          description: 'Учись по шкале CEFR, всемирно признанному стандарту владения языком.',
        },
        3: {
          title: 'Серии и значки',
          description: 'Занимайся регулярно, чтобы растить серию и получать значки.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Отлично!',
      text: 'Новый год, новые мы: тот же ИИ-тьютор, только с новым именем и дизайном:',
      introductio1n: 'Добро пожаловать в {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Для разговора с тьютором используй {{knownLanguage}}',
    toastBack: 'Для разговора с собеседником используй {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Добро пожаловать в {{appName}}!',
      description: 'Здесь ты можешь практиковать язык с личным ИИ-тьютором',
    },
    1: {
      title: 'Практикуй язык в свободных разговорах',
      description: 'Следуй за ИИ или направляй разговор своими ответами.',
    },
    2: {
      title: 'Развивай навыки',
      description:
        'Каждый разговор нацелен на определенные навыки. После него ты увидишь, насколько в них продвинулся.',
    },
    3: {
      title: 'Застрял? Спроси ИИ-тьютора!',
      description: 'ИИ-тьютор поможет тебе с грамматикой, произношением и словами.',
    },
    continue: 'Продолжить',
    start: 'Начать!',
  },
};
