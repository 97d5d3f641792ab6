import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

export const screens = {
  progress: {
    title: 'Прогрес',
    tabs: { skills: 'Навички', vocabulary: 'Словниковий запас' },
  },
  postChatStreak: {
    finish: 'Готово',
    warmUp: 'Розминка перед серією',
    streakIncreaseText: { day: 'День', streak: 'серії' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Гарна робота, ось твій прогрес:',
    startLoading: 'Я аналізую твою розмову.',
    error: 'Не вдається проаналізувати твою розмову.',
    errorDesc: 'Я спробую пізніше й оновлю твій прогрес у фоновому режимі.',
    finish: 'Завершити',
    continue: 'Продовжити',
    loadingTexts: {
      0: 'Хм, чи правильно це прозвучало...',
      1: 'Вдалий вислів...',
      2: 'Цікавий добір слів...',
      3: 'У яблучко...',
      4: 'Перевіряю, як ти вживаєш часи...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Доступна нова версія',
      desc2: 'Завантаж найновішу версію {{appName}} у магазині застосунків',
    },
    appVersionWarning1: {
      title: 'Перевірка версії',
      desc2:
        'Нам не вдалося перевірити версію застосунку. Ти можеш і далі користуватися {{appName}}, але можливі збої.\n\nПеревір, чи немає оновлень у магазині застосунків.',
    },
  },
  home: {
    placementDescription: 'Тут починається твоя велика навчальна подорож',
    degradedPerformance:
      'Зараз застосунок працює повільніше, ніж зазвичай. Зачекай трохи, ми вже все лагодимо.',
    maxUnfinishedConvos:
      'Незавершених чатів може бути щонайбільше {{maxUnfinishedConvos}} одночасно.',
    connectionError: "Щось пішло не так. Перевір з'єднання з інтернетом і перезапусти застосунок.",
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Перевір папку зі спамом',
      desc: 'Іноді лист із підтвердженням потрапляє до спаму. Зазирни туди, якщо не можеш його знайти.',
      button: 'Перевірю спам',
      stillNothing: 'Не можу знайти',
    },
    helpEmail: {
      emailBody:
        'Добрий день! Мені не надійшов лист із підтвердженням. Можете допомогти? Моя електронна адреса:',
      emailSubject: 'Не надійшов лист із підтвердженням',
    },
    title: 'Підтвердь пошту, щоб продовжити',
    description:
      'Щоб підтвердити адресу, натисни посилання в листі, який ми надіслали на <emailAddress></emailAddress>',
    resend: 'Надіслати ще раз',
    emailSent: 'Лист із підтвердженням надіслано',
    errorUnknown: 'Сталася невідома помилка, спробуй пізніше.',
    checkSpam: 'Не забудь перевірити й папку зі спамом.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'зараз вивчаєш',
      wordsUsed: 'слів ужито',
      wordsMastered: 'слів засвоєно',
      streak: 'Серія',
      skillsMastered: 'навичок засвоєно',
      achievements: 'досягнення',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Дані для входу',
        feedback: 'Відгук',
        language: 'Мова',
        display: 'Тема',
        notifications: 'Сповіщення',
        privacy: 'Приватність',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Розпочаті',
      mastered: 'Засвоєні',
      learning: 'Вивчаю',
      favorite: 'Обрані',
    },
    buttons: { practiceVocabulary: 'Повторити слова: {{level}}' },
    nothing: 'Тут поки нічого немає. Практикуйся далі!',
    nothingFavorite: 'В обраних ще немає слів. Натисни зірочку, щоб додати слово.',
  },
  signup: {
    login: { title: 'Ласкаво просимо', desc: 'Раді знову тебе бачити.' },
    signup: { title: 'Ласкаво просимо', desc: 'Чудово, що ти з нами.' },
    tryIt: 'Спробувати без реєстрації',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Назад до прогресу' },
      studyTypeFlashCards: {
        title1: 'Заповни пропуски',
        restart: 'Спочатку',
        more: 'Ще',
        backTitleMadeIt: 'Тобі вдалося! 😊',
        loadingDesc: 'Завантажуємо вправу, зачекай секунду.',
        backTitleFirstTry: 'Слів, правильних із першої спроби: {{count}}.',
        backTitleCorrect: 'Щойно повторено слів: {{count}}.',
        backDescPractice: 'Хочеш повторити ще слова чи повернутися?',
      },
    },
    index: {
      startNew: 'Нова розмова',
      continueButton: 'Продовжити',
      reviewButton: 'Розібрати',
      skipButton: 'Пропустити',
      leaveButton: 'Завершити',
      questionButton: 'Маю запитання',
      micRecommendation: 'Дуже радимо користуватися мікрофоном',
      autorecord2: '⚙️ Автозапис можна ввімкнути або вимкнути в <b>налаштуваннях</b>.',
      acceptPermissionButton: 'Дозволити',
      rejectPermissionButton: 'Не зараз',
      backAlertModal: {
        title: 'Точно завершити?',
        descNotFinish: 'Розмова закінчиться, хоча її не пройдено до кінця.',
        descFinish: 'Ти вийдеш із розмови й перейдеш до розбору',
        descHome: 'Ти вийдеш із розмови й перейдеш на головну сторінку',
        cancel: 'Скасувати',
        ok2: 'Завершити',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
