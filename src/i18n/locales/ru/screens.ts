/*
 * Builds the Russian texts for whole screens, from progress and home to sign-up and chat, as one
 * nested object read by key path. Most strings are written in place, while two larger sets come
 * from sibling modules and are attached by reference: streakLines becomes
 * postChatStreak.tutorMessages and scriptedLines becomes chat.index.hardcodedResponses. A change
 * to the shape of either module therefore changes the key paths below those two entries. Both
 * imports are evaluated before the object is built, so neither module may depend on this one while
 * loading.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Keep placeholders and tag names exactly as spelled, since they are matched by name. Flash card
 * results put the number after a colon because a Russian noun changes with it (1 слово, 3 слова, 5
 * слов); with count = 3, backTitleCorrect reads "Ты только что повторил слов: 3." and the same
 * wording fits 1 or 5. practiceVocabulary quotes its level for a similar reason: the inserted
 * label needs no case ending. Texts address the learner as "ты", but helpEmail is written in the
 * learner's own voice to the support side, hence its formal "Здравствуйте" and "Можете". Its body
 * ends in a colon so that an address can follow.
 */
export const screens = {
  progress: {
    title: 'Прогресс',
    tabs: { skills: 'Навыки', vocabulary: 'Словарь' },
  },
  postChatStreak: {
    finish: 'Готово',
    warmUp: 'Разминка перед серией',
    streakIncreaseText: { day: 'День', streak: 'серии' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Хорошая работа, вот твой прогресс:',
    startLoading: 'Я анализирую твой разговор.',
    error: 'Не получается проанализировать твой разговор.',
    errorDesc: 'Я попробую позже и обновлю твой прогресс в фоновом режиме.',
    finish: 'Завершить',
    continue: 'Продолжить',
    loadingTexts: {
      0: 'Хм, верно ли это прозвучало...',
      1: 'Удачный оборот...',
      2: 'Интересный выбор слов...',
      3: 'В точку...',
      4: 'Проверяю, как ты используешь времена...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Доступна новая версия',
      desc2: 'Скачай последнюю версию {{appName}} в магазине приложений',
    },
    appVersionWarning1: {
      title: 'Проверка версии',
      desc2:
        'Нам не удалось проверить версию приложения. Ты можешь и дальше пользоваться {{appName}}, но возможны сбои.\n\nПроверь, нет ли обновлений в магазине приложений.',
    },
  },
  home: {
    placementDescription: 'Здесь начинается твое большое путешествие в мир языка',
    degradedPerformance:
      'Сейчас приложение работает медленнее обычного. Подожди немного, мы уже все чиним.',
    maxUnfinishedConvos:
      'Незавершенных чатов может быть не больше {{maxUnfinishedConvos}} одновременно.',
    connectionError:
      'Что-то пошло не так. Проверь подключение к интернету и перезапусти приложение.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Проверь папку «Спам»',
      desc: 'Иногда письмо с подтверждением попадает в спам. Загляни туда, если не можешь его найти.',
      button: 'Проверю спам',
      stillNothing: 'Не могу найти',
    },
    helpEmail: {
      emailBody:
        'Здравствуйте! Мне не пришло письмо с подтверждением. Можете помочь? Мой адрес электронной почты:',
      emailSubject: 'Не пришло письмо с подтверждением',
    },
    title: 'Подтверди почту, чтобы продолжить',
    description:
      'Чтобы подтвердить адрес, нажми на ссылку в письме, которое мы отправили на <emailAddress></emailAddress>',
    resend: 'Отправить еще раз',
    emailSent: 'Письмо с подтверждением отправлено',
    errorUnknown: 'Произошла неизвестная ошибка, попробуй позже.',
    checkSpam: 'Не забудь проверить и папку «Спам».',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'сейчас изучаешь',
      wordsUsed: 'слов использовано',
      wordsMastered: 'слов освоено',
      streak: 'Серия',
      skillsMastered: 'навыков освоено',
      achievements: 'достижения',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Данные для входа',
        feedback: 'Отзыв',
        language: 'Язык',
        display: 'Тема',
        notifications: 'Уведомления',
        privacy: 'Приватность',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Начатые',
      mastered: 'Освоенные',
      learning: 'Изучаемые',
      favorite: 'Избранные',
    },
    buttons: { practiceVocabulary: 'Повторить слова: «{{level}}»' },
    nothing: 'Здесь пока ничего нет. Продолжай заниматься!',
    nothingFavorite: 'В избранном пока нет слов. Нажми на звездочку, чтобы добавить слово.',
  },
  signup: {
    login: { title: 'Добро пожаловать', desc: 'Рады снова тебя видеть.' },
    signup: { title: 'Добро пожаловать', desc: 'Здорово, что ты с нами.' },
    tryIt: 'Попробовать без аккаунта',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Назад к прогрессу' },
      studyTypeFlashCards: {
        title1: 'Заполни пропуски',
        restart: 'Заново',
        more: 'Еще',
        backTitleMadeIt: 'Ты справился! 😊',
        loadingDesc: 'Загружаем упражнение, подожди секунду.',
        backTitleFirstTry: 'Слов, верных с первой попытки: {{count}}.',
        backTitleCorrect: 'Ты только что повторил слов: {{count}}.',
        backDescPractice: 'Хочешь повторить еще слова или вернуться?',
      },
    },
    index: {
      startNew: 'Новый разговор',
      continueButton: 'Продолжить',
      reviewButton: 'Разобрать',
      skipButton: 'Пропустить',
      leaveButton: 'Завершить',
      questionButton: 'У меня вопрос',
      micRecommendation: 'Очень советуем пользоваться микрофоном',
      autorecord2: '⚙️ Автозапись можно включить или выключить в <b>настройках</b>.',
      acceptPermissionButton: 'Разрешить',
      rejectPermissionButton: 'Не сейчас',
      backAlertModal: {
        title: 'Ты уверен?',
        descNotFinish: 'Разговор закончится, хотя ты не прошел его до конца.',
        descFinish: 'Ты выйдешь из разговора и перейдешь к разбору',
        descHome: 'Ты выйдешь из разговора и перейдешь на главную страницу',
        cancel: 'Отмена',
        ok2: 'Завершить',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
