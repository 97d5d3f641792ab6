import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

export const screens = {
  progress: {
    title: 'Progress',
    tabs: { skills: 'Skills', vocabulary: 'Vocabulary' },
  },
  postChatStreak: {
    finish: 'Finish',
    warmUp: 'Streak Warm-up',
    streakIncreaseText: { day: 'Day', streak: 'Streak' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Good work, here is your progress:',
    startLoading: "I'm analyzing your conversation.",
    error: "I'm having trouble analyzing your conversation.",
    errorDesc: "I'll try again later and update your progress in the background.",
    finish: 'Finish',
    continue: 'Continue',
    loadingTexts: {
      0: 'Hmm, was that pronounced correctly...',
      1: 'Nice turn of phrase...',
      2: 'Interesting choice of vocabulary...',
      3: 'Spot on...',
      4: "I'm checking your use of tenses...",
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'New version available',
      desc2: 'Get the latest version of {{appName}} from your app store',
    },
    appVersionWarning1: {
      title: 'Version check',
      desc2:
        'We could not verify your app version. You can still use {{appName}}, but it might behave unexpectedly.\n\nMake sure to check the app store for updates.',
    },
  },
  home: {
    placementDescription: 'This is the start of your great learning journey',
    degradedPerformance:
      'We are experiencing some degraded performance. Please sit tight while we resolve these issues.',
    maxUnfinishedConvos:
      'You can only generate {{maxUnfinishedConvos}} non-completed chats at a time.',
    connectionError:
      'Something went wrong. Please check your internet connection and close and restart the app.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Check your spam folder',
      desc: "Sometimes the verification email gets lost in the spam folder. Make sure to check there if you can't find it.",
      button: "I'll check the spam",
      stillNothing: "I can't find it",
    },
    helpEmail: {
      emailBody:
        'Hi!, I have not received the verification email. Can you help me? My email address is',
      emailSubject: 'Verification Email Not received',
    },
    title: 'Verify your email to continue',
    description:
      'To confirm your email address, tap the link in the email we sent to <emailAddress></emailAddress',
    resend: 'Resend Email',
    emailSent: 'Verification email sent',
    errorUnknown: 'An unknown error occurred, please try again later.',
    checkSpam: 'Make sure to check your spam folder as well.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'currently studying',
      wordsUsed: 'words used',
      wordsMastered: 'words mastered',
      streak: 'Streak',
      skillsMastered: 'skills mastered',
      achievements: 'achievements',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Credentials',
        feedback: 'Feedback',
        language: 'Language',
        display: 'Mode',
        notifications: 'Notifications',
        privacy: 'Privacy',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Started',
      mastered: 'Mastered',
      learning: 'Learning',
      favorite: 'Favorites',
    },
    buttons: { practiceVocabulary: 'Practice words in "{{level}}"' },
    nothing: 'There is nothing to see here yet. Continue practicing!',
    nothingFavorite:
      'You have not favorited any words yet. Click the star icon to add them to your favorites.',
  },
  signup: {
    login: { title: 'Welcome', desc: "It's great to see you again." },
    signup: { title: 'Welcome', desc: "It's great to have you here." },
    tryIt: 'Try it without an Account',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Back to progress overview' },
      studyTypeFlashCards: {
        title1: 'Fill in the blanks',
        restart: 'Restart',
        more: 'More',
        backTitleMadeIt: 'You made it! 😊',
        loadingDesc: "We're loading your exercise, give it a second.",
        backTitleFirstTry: 'You got {{count}} words correct on the first try.',
        backTitleCorrect: 'You just practiced {{count}} words.',
        backDescPractice: 'Would you like to practice some more words or go back?',
      },
    },
    index: {
      startNew: 'New conversation',
      continueButton: 'Continue',
      reviewButton: 'Review',
      skipButton: 'Skip',
      leaveButton: 'Finish',
      questionButton: 'I have a question',
      micRecommendation: 'Using the microphone is highly recommended',
      autorecord2: '⚙️ In the <b>settings</b>, you can turn auto-recording on or off.',
      acceptPermissionButton: 'Allow',
      rejectPermissionButton: 'Not now',
      backAlertModal: {
        title: 'Are you sure?',
        descNotFinish: 'You will finish the conversation without completing it.',
        descFinish: 'You will exit the conversation and go to the review page',
        descHome: 'You will exit the conversation and go to the home page',
        cancel: 'Cancel',
        ok2: 'Finish',
      },
      hardcodedResponses: scriptedLines,
    },
  },
} as const;
