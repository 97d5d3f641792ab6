import type { ActionCodeSettings } from 'firebase/auth';
import { settings } from './settings';

/*
 * The names under which data is stored, in the cloud and on the device. The backend and data that
 * already exists rely on them: a text changes only together with a migration.
 */

export const firebaseCollection = {
  userAccount: 'userAccount',
  chats: 'chatsNBT',
  chatsDev: 'chatsDev',
  userProgress: 'userProgress',
  userFeedback: 'userFeedback',
  shortenedUrls: 'shortenedUrls',
  settings: 'settings',
  communityEvent: 'communityEvents',
  customScenes: 'customScenes',
  transcripts: 'transcripts',
  conversationProgress: 'conversationProgress',
  customSceneNotSeenQueue: 'customScenePreferences',
  conversationLevels: 'conversationLevels',
  customScenesLiked: 'customScenesLiked',
  prefetchedScenes: 'prefetchedScenes',
} as const;

/** Below a chat. */
export const transcriptMessagesSubCollection = 'messages';
export const transcriptPredefinedMessagesSubCollection = 'predefinedMessages';

/** Below a learner's document in "userProgress". */
export const userProgressLanguages = 'languages';
export const userProgressAchievementsSubCollection = 'achievements';

/** Below a language of that document. */
export const userProgressSkillsSubCollection = 'skills';
export const userProgressVocabularySubCollection = 'vocabulary';

/** Written by earlier versions; the app reads none of them. */
export const conversationProgressLanguageCollection = 'language';
export const conversationProgressSubCollection = 'conversationList';
export const conversationProgressSubCollectionMetadataDoc = 'metadata';
export const likedConversationSubCollection = 'likedConversations';
export const prefetchedScenesSubCollection = 'storedOptions';
export const gpt4ModelDoc = 'gpt4Model';
export const firebaseRoot = settings.firebase.projectId;

/** Documents of the collection "settings". */
export const settingsDocuments = {
  appVersion: 'appVersionTest',
  forceEasUpdate: 'forceEasUpdate',
  legalTimestamps: 'legalTimestamps',
  misc: 'misc',
} as const;

export const firebaseStorageBuckets = settings.buckets;

export const generatedImagesBucketPaths = {
  customImages: 'images/custom',
  predefinedImages: 'images/predefined',
  tutors: 'images/tutors',
} as const;

export const chatTTsBucketPaths = { tts: 'tts' } as const;
export const defaultBucketPaths = { conversations: 'conversations', scenes: 'scenes' } as const;
export const transcriptPaths = { transcripts: 'transcripts' } as const;

export const bucketPaths: Record<string, Record<string, string>> = {
  [firebaseStorageBuckets.generatedImages]: generatedImagesBucketPaths,
  [firebaseStorageBuckets.chatTTS]: chatTTsBucketPaths,
  [firebaseStorageBuckets.default]: defaultBucketPaths,
  [firebaseStorageBuckets.transcripts]: transcriptPaths,
};

/** Last part of each backend address; `fullApiRoutes` puts the router in front. */
export const firebaseApiEndpoints = {
  NEW_SCENE_GENERATION: '/magicWoods',
  NEW_SCENE_TRIAL: '/exploringWorlds',
  CUSTOM_SCENE: '/customScene',
  CHAT_COPY: '/oldAdventure',
  TRANSCRIPT_EXPORT: '/transcriptExport',
  TTS: '/tts',
  AZURE_STT_TOKEN: '/speechToken',
  TRANSLATION: '/fairyDust',
  CONTENT_FILTER: '/barrier',
  PRONUNCIATIONS: '/pronunciationHelp',
  SEGMENT: '/segment',
  TASK_SPECIFIC: '/magic3',
  LOOPS_EVENT: '/loops/event',
  LOOPS_USER_UPDATE: '/loops/update',
  LOOPS_SUBSCRIPTION: '/loops/subscription',
  URL_SHORTENER: '/urlShortener',
  ACCOUNT: '/account',
  VERIFY: '/veritaserum',
  RESET_PASSWORD: '/obliviate',
  CREATE_TUTOR: '/sageSmith',
  AFFILIATE_VERIFICATION: '/alliance',
  CUSTOM_SCENE_REPORT: '/a',
  DIFFUSION: '/diffusion',
  PARSE_TRANSCRIPT: '/parseTranscript',
} as const;

/** The two AI participants of every chat, beside the learner's user id. */
export const aiInChat = {
  AI_CONVERSATIONPARTNER: 'ai_conversationpartner',
  AI_TUTOR: 'ai_tutor',
} as const;

export const accountProvider = {
  GOOGLE: 'google',
  EMAIL: 'password',
  APPLE: 'apple',
  UNKNOWN: 'unknown',
} as const;

export const loginCategory = {
  SIGNUP: 'signup',
  LOGIN: 'login',
  REAUTHENTICATE: 'reauthenticate',
} as const;

export const textTypes = { KNOWN: 'textKnown', LEARN: 'textLearn' } as const;

/** In the order in which pickers list them; C1 and C2 are no levels of learners. */
export const cefrLevels = {
  A1: 'A1',
  A2: 'A2',
  A3: 'A3',
  B1: 'B1',
  B2: 'B2',
  B3: 'B3',
  C1: 'C1',
  C2: 'C2',
} as const;

export type CefrLevel = keyof typeof cefrLevels;

/** The level as people know it: ours have three steps where the common scale has two. */
export const internalCefrToText: Record<CefrLevel, string> = {
  A1: 'A1',
  A2: 'A1/A2',
  A3: 'A2',
  B1: 'B1',
  B2: 'B1/B2',
  B3: 'B2',
  C1: 'C1',
  C2: 'C2',
};

export function getCefrLevelsFromString(text: string | null | undefined): CefrLevel {
  return Object.values(cefrLevels).find((level) => level === text) ?? cefrLevels.A1;
}

export const goalEnum = {
  CASUAL: 'casual',
  REGULAR: 'regular',
  SERIOUS: 'serious',
  INTENSIVE: 'intensive',
} as const;

export const posTags = {
  adjective: 'ADJ',
  adposition: 'ADP',
  adverb: 'ADV',
  auxiliary: 'AUX',
  conjunction: 'CONJ',
  determiner: 'DET',
  interjection: 'INTJ',
  noun: 'NOUN',
  numeral: 'NUM',
  particle: 'PART',
  pronoun: 'PRON',
  symbol: 'SYM',
  verb: 'VERB',
} as const;

export const timeFrame = { today: 'today', week: 'week', allTime: 'allTime' } as const;

/** Keys of the two stores on the device; a name that ends in PREFIX begins a family of keys. */
export const KEYS_STRING = {
  USER_NAME: 'userName',
  SIGNUP_METHOD: 'signupMethod',
  FIRST_EXPLANATION_SHOWN: 'firstExplanationShown',
  TOOLTIPS_SHOWN: 'tooltipsShown',
  THEME: 'themeNew',
  CACHED_ROUTE_PARAMS_PREFIX: 'cachedRouteParams_',
  VISIT_PREFIX: 'visit_',
  NEVER_SHOW_EXPLANATIONS: 'neverShowExplanations',
  LITERAL_TRANSLATION_PREFIX: 'literalTranslation_',
  CHAT_SETTINGS_SPEED: 'chatSettingsSpeed',
  AUTO_RECORD: 'autoRecord',
  AUDIO_ONLY: 'audioOnly',
  AUTO_SUBMIT: 'autoSubmit',
  SHOW_PRONUNCIATION: 'showPronunciation',
  AUTO_EXPAND_LAST_SUGGESTION: 'autoExpandLastSuggestion',
  APP_REVIEW_DATES: 'appReviewDates',
  ASKED_MSG_PERMISSIONS: 'askedMsgPermission',
  INTRODUCED_TUTOR: 'introducedTutor',
  FREE_MODE: 'freeMode',
  SHOULD_PLAY_TTS: 'shouldPlayTTS',
  IS_LOGGED_IN: 'isLoggedIn',
  EVENT_NOTIFICATION: 'eventNotification',
  WAS_ONBOARDING_SHEET_SHOWN: 'wasOnboardingSheetShown',
  WAS_LEGACY_SHEET_SHOWN: 'wasLegacySheetShown',
  TUTOR_INTRO_MODAL_SHOWN: 'tutorIntroModalShown',
  TUTOR_TOAST_SHOWN: 'tutorToastShown',
  WAS_REBRANDING_SHEET_SHOWN: 'wasRebrandingSheetShown',
  SHOWN_TUTORIAL: 'shownTutorial',
  LAST_LANGUAGES: 'lastLanguages',
  /** Who the learner's keys belong to. */
  LEARNER: 'learner',
  /** Who gets the push messages that reach this phone. */
  PUSH_TOKEN_OWNER: 'pushTokenOwner',
} as const;

/** What the helpers beside a chat keep on the device until the learner leaves the chat. */
export const CHAT_HELPER_KEY_IDS = {
  analyze: {
    grammarCorrection: 'grammarCorrection',
    uncorrectedText: 'uncorrectedText',
    showExplanation: 'showExplanation',
  },
  translate: { textKnown: 'textKnown', textLearn: 'textLearn' },
  hints: { shownHints: 'shownHints', hintsForMessageLength: 'hintsForMessageLength' },
  feedback: { like: 'like', dislike: 'dislike', howSad: 'howSad' },
  transcriptId: 'transcriptId',
  shareUrl: 'shareUrl',
  aiImageLoadingState: 'aiImageLoadingState',
} as const;

/** What automation finds the main views by. */
export const TEST_IDS = {
  LOGIN_VIEW: 'loginView',
  LOGIN_BUTTON: 'loginButton',
  SIGNUP_BUTTON: 'signupButton',
  SWITCH_TO_LOGIN: 'switchToLogin',
  SWITCH_TO_SIGNUP: 'switchToSignup',
  PRECHAT_SCREEN: 'prechatScreen',
  PRECHAT_START_BUTTON: 'prechatStartButton',
  HOME_SCREEN: 'homeScreen',
} as const;

/**
 * For the mails that the sign-in service sends itself. It refuses one that names a phone app, unless the
 * project has a domain for links into apps.
 */
export const actionCodeSettings: ActionCodeSettings = {
  url: settings.webAddress,
  handleCodeInApp: false,
  ...(settings.mailLinkDomain && {
    iOS: { bundleId: settings.iosBundleId },
    android: { packageName: settings.androidPackage, installApp: false },
    linkDomain: settings.mailLinkDomain,
  }),
};
