import { isDevelopment } from './flags';
import { settings } from './settings';

export const APP_NAME = 'Talvora';

// Limits of a chat

/** Newest messages that the backend gets with a turn. */
export const LLM_MESSAGE_AMOUNT = 20;
export const MAX_CHAT_INPUT_CHARS = 1000;
export const CHAT_MESSAGE_SIZE = 19;
/** Hints need at least this many messages. */
export const RESPONSE_HELP_MESSAGE_CONTEXT = 1;
/** Milliseconds after which a waiting learner is told that the answer takes longer. */
export const LONGER_THAN_EXPECTED_TIMEOUT = 15000;
export const RECOGNIZED_TIMEOUT = 1000;
export const GENERATED_IMAGE_SIZE = 312;
export const GENERATED_IMAGE_SIZE_DISPLAY_SMALL = 290;
/** Skills that a language practises at a time. */
export const NUM_ACTIVE_SKILLS = 5;

// Silence that ends an utterance, in milliseconds; the speech client takes it as a text.
export const STT_SILENCE_TIMEOUT_BEGINNER = '5000';
export const STT_SILENCE_TIMEOUT_INTERMEDIATE = '5000';
export const STT_SILENCE_TIMEOUT_ADVANCED = '5000';

/** Messages of a placement chat; without an account the learner can't write more. */
export const MESSAGES_BEFORE_ACCOUNT_FORCE = isDevelopment() ? 2 : 7;

// Messages to the partner that complete a chat
export const SCORE_MESSAGE_COUNT_BEGINNER = isDevelopment() ? 1 : 5;
export const SCORE_MESSAGE_COUNT_INTERMEDIATE = 8;
export const SCORE_MESSAGE_COUNT_ADVANCED = 12;
export const SCORE_MESSAGE_COUNT_A1 = SCORE_MESSAGE_COUNT_BEGINNER;
export const SCORE_MESSAGE_COUNT_A2 = SCORE_MESSAGE_COUNT_BEGINNER;
export const SCORE_MESSAGE_COUNT_A3 = SCORE_MESSAGE_COUNT_INTERMEDIATE;
export const SCORE_MESSAGE_COUNT_B1 = SCORE_MESSAGE_COUNT_INTERMEDIATE;
export const SCORE_MESSAGE_COUNT_B2 = SCORE_MESSAGE_COUNT_ADVANCED;
export const SCORE_MESSAGE_COUNT_B3 = SCORE_MESSAGE_COUNT_ADVANCED;

export const SCORE_MESSAGE_COUNT = {
  A1: SCORE_MESSAGE_COUNT_A1,
  A2: SCORE_MESSAGE_COUNT_A2,
  A3: SCORE_MESSAGE_COUNT_A3,
  B1: SCORE_MESSAGE_COUNT_B1,
  B2: SCORE_MESSAGE_COUNT_B2,
  B3: SCORE_MESSAGE_COUNT_B3,
  C1: SCORE_MESSAGE_COUNT_ADVANCED,
  C2: SCORE_MESSAGE_COUNT_ADVANCED,
} as const;

// Rules that the backend applies, under the names that both sides use
export const PROFICIENCY_THRESHOLD = 0.8;
export const DAILYREMINDERHOUR = 18;
export const SECONDARY_NOTIFICATION_HOUR = 22;
export const STOP_NOTIFICATION_DAYS_THRESHOLD = 7;
export const LOOPS_INACTIVE_DURATION = 30;
export const SCENE_REPORT_THRESHOLD = 3;
export const SHARE_SCENE_FILTER_THRESHOLD = 0.01;
export const SHARE_SCENE_FILTER_OPENAI_OVERRIDE = 0.05;
export const STRING_DIFFERENCE_ERROR_THRESHOLD = 0.3;
export const STRING_DIFFERENCE_TOO_HUGE_ASSUME_CORRECT = 0.7;
export const UNKNOWN_CORRECTION = 'UNKNOWN_CORRECTION';
export const EVERYTHING_CORRECT = 'EVERYTHING_CORRECT';

export const IOS_APPSTORE_URL = settings.appStoreUrl;
export const PLAY_STORE_URL = settings.playStoreUrl;

/** Error codes of the sign-in service that lead to a message of their own. */
export const signInError = {
  invalidEmail: 'auth/invalid-email',
  usrDisabled: 'auth/user-disabled',
  usrNotFound: 'auth/user-not-found',
  wrongPwd: 'auth/wrong-password',
} as const;

export const signUpError = {
  emailInUse: 'auth/email-already-in-use',
  notAllowed: 'auth/operation-not-allowed',
  weakPwd: 'auth/weak-password',
  credentialsInUse: 'auth/credential-already-in-use',
  alreadyLinked: 'auth/unknown',
} as const;

export const conversationType = {
  CUSTOM: 'custom',
  PERSONALIZED: 'personalized',
  TUTOR: 'tutor',
  PLACEMENT: 'placement',
} as const;

/** Why a learner is in a placement chat; `LEGACY` is an old account that has no tutor yet. */
export const placementConversationType = {
  NOPLACEMENT: 'noPlacement',
  SIGNUP: 'signup',
  NEWLANG: 'newLang',
  LEGACY: 'legacy',
} as const;

export type PlacementConversationType =
  (typeof placementConversationType)[keyof typeof placementConversationType];

export const guidedMode = {
  shuffle: 'shuffle',
  pronounce: 'pronounce',
  cloze: 'cloze',
  free: 'free',
} as const;

/** In the order in which the question lists them. */
export const howDidYouHearAboutUsEnum = {
  FRIENDS: 'friends',
  GOOGLE: 'google',
  NEWSBLOGS: 'newsBlogs',
  SOCIALMEDIA: 'socialMedia',
  REFERRAL: 'referral',
  OTHER: 'other',
} as const;

export const generalSelectContentDefinitionsEnum = {
  howDidYouHearAboutUs: 'howDidYouHearAboutUs',
  conversationLevel: 'conversationLevel',
} as const;

/** Names of the events that the analytics services know. */
export const mixpanelEvents = {
  userCreated: 'KLB_1_userCreated',
  userCreatedAnonymously: 'KLB_1_userCreatedAnonymously',
  tryWOAccountFinished: 'KLB_1_tryWOAccountFinished',
  redoConversation: 'KLB_1_redoConversation',
  transcriptExported: 'KLB_1_transcriptExported',
  chatFinished: 'KLB_1_chatFinished',
  helperOpened: 'KLB_1_helperOpened',
  skippedShitSandwhich: 'KLB_1_skippedShitSandwhich',
  continueAfterShitSandwhich: 'KLB_1_continueAfterShitSandwhich',
  settingsOpened: 'KLB_1_settingsOpened',
  correctionsOpened: 'KLB_1_correctionsOpened',
  averagedSkillImprovementPerPostChatVisit: 'KLB_1_averagedSkillImprovementPerPostChatVisit',
  skillImprovement: 'KLB_1_skillImprovement',
  openedPushNotification: 'KLB_1_openedPushNotification',
  howDidYouHearAboutUs: 'KLB_1_howDidYouHearAboutUs',
  feedbackHowSad: 'KLB_1_feedbackHowSad',
  affiliateTagged: 'KLB_1_affiliateTagged',
  placementLevelEstimation: 'KLB_placement_level_estimation',
  placementStarted: 'KLB_1_placement_started',
  userDeleted: 'KLB_1_userDeleted',
  conversationSendMessageBackend: 'KLB_1_conversationSendMessageBackend',
  sentPushNotifications: 'KLB_1_sentPushNotifications',
} as const;

export const mixpanelPageVistingPrefix = 'KLB_1_page_';
export const mixpanelPageLeavingPrefix = 'KLB_1_page_leave_';

/** The `type` of a push message; messages without one count as "undefined". */
export const notificationTypes = {
  dailyReminder: 'dailyReminder',
  communityEvent: 'communityEvent',
  undefined: 'undefined',
} as const;

/** What the backend's language model can be asked for; the last rows it does on its own. */
export const llmTask = {
  contextTranslation: 'contextTranslation',
  generateHint: 'generateHint',
  generateExampleSentence: 'generateExampleSentence',
  generateFillInTheBlanks: 'generateFillInTheBlanks',
  detectGender: 'detectGender',
  correctMessage: 'correctMessage',
  explainMistakes: 'explainMistakes',
  sceneSexCheck: 'sceneSexCheck',
  diffusionPrompt: 'diffusionPrompt',
  taskRecognition: 'taskRecognition',
  chatTutor: 'chatTutor',
  feedbackForConversation: 'feedbackForConversation',
  skillAssessment: 'skillAssessment',
  trialConversation: 'trialConversation',
  conversationCreation: 'conversationCreation',
  reply: 'reply',
  generateTasksForConversation: 'generateTasksForConversation',
  getTutorImageDescription: 'getTutorImageDescription',
  generateClozeFromSentences: 'generateClozeFromSentences',
  generateShuffleInputFromSentence: 'generateShuffleInputFromSentence',
} as const;

export const SPEECH_TO_TEXT_EVENT = 'speechToText';
export const SPEECH_TO_TEXT_PROPERTIES = {
  recognized: 'recognized',
  recognizing: 'recognizing',
  cancelled: 'cancelled',
  started: 'started',
  stopped: 'stopped',
  error: 'error',
} as const;

export const SPEECH_TO_TEXT_PRONUNCIATION_EVENT = 'speechToTextPronunciation';
export const SPEECH_TO_TEXT_PRONUNCIATION_PROPERTIES = {
  recognized: 'recognized',
  analyzing: 'analyzing',
  cancelled: 'cancelled',
  started: 'started',
  stopped: 'stopped',
  error: 'error',
} as const;

/** How well a word is known, in the order of the vocabulary's tabs; a favourite is a flag. */
export const WORD_USAGE_LEVEL = {
  STARTED: 'started',
  LEARNING: 'learning',
  MASTERED: 'mastered',
  FAVORITE: 'favorite',
} as const;

export type WordUsageLevel = (typeof WORD_USAGE_LEVEL)[keyof typeof WORD_USAGE_LEVEL];

/** Bounds of a word's proficiency; the reader decides which bound belongs to the band. */
export const WORD_PROFICIENCY_LEVELS = {
  started: { start: 0, end: 0.4 },
  learning: { start: 0.4, end: 0.8 },
  mastered: { start: 0.8, end: 1 },
} as const;

export const ttsSpeed = { SLOW: 'slow', NORMAL: 'normal', FAST: 'fast' } as const;
export type TtsSpeed = (typeof ttsSpeed)[keyof typeof ttsSpeed];
export const ttsSpeedMappings: Record<TtsSpeed, number> = { slow: 0.6, normal: 0.9, fast: 1 };

/** How the account's `streakBuffer` stores a day. */
export const StreakDotFillTypesNumberDict = { empty: 0, saved: 1, warmup: 2, streak: 3 } as const;

export const StreakDotFillTypesNumber = {
  EMPTY: 0,
  SAVED: 1,
  WARMUP: 2,
  STREAK: 3,
  0: 'EMPTY',
  1: 'SAVED',
  2: 'WARMUP',
  3: 'STREAK',
} as const;

export const MAX_STREAK_BUFFER_LENGTH = 28;

/** Stored in the account as keys of what each service knows: a value never changes. */
export const adPlatforms = {
  GOOGLE: 'googleAnalytics',
  META: 'meta',
  LOOPS: 'loops',
} as const;
export const analyticsPlatforms = { MIXPANEL: 'mixpanel' } as const;
