import type { User } from 'firebase/auth';
import type { Timestamp } from 'firebase/firestore';
import type { LevelId } from './levels';

/** The identity from the sign-in service. */
export type AuthUser = User;

/** Language and country, such as "enUS"; the full list is in `i18n/languages`. */
export type AccentCode = string;

/** A skill that the next conversations practise. */
export type ActiveSkill = { lastUsedInConversation: number; currentProgress: number };

/** Where a learner stands in the curriculum of one language. */
export type SkillEntry = {
  activeLevel: LevelId;
  activeSkills: Record<string, ActiveSkill>;
  /** 0-based; 1000 when no skill is active. */
  lowestActivePackIndex: number;
  lowestActivePackIndexWillUpgradeLevel: boolean;
  chatsFinished: number;
};

export type StreakRecord = {
  current: number;
  longest: number;
  lastUpdated?: Timestamp;
  /** Fill numbers 0 to 3, oldest day first. */
  streakBuffer?: number[];
};

/** The document "userAccount"/<uid>. The backend creates it; fields may be missing at any time. */
export type UserAccount = {
  userId: string;
  created?: Timestamp;
  knownLanguage: AccentCode;
  mainLanguage?: AccentCode;
  isAnonymous?: boolean;
  score?: number;
  goal?: string;
  streak?: StreakRecord;
  token?: string;
  acceptedNotifications?: boolean;
  remindersHour?: number;
  termsAcceptedDate?: Timestamp;
  privacyAcceptedDate?: Timestamp;
  lastOpened?: Timestamp;
  timezoneOffset?: number;
  lastLoginPlatform?: string;
  pushNotificationSettings?: { stoppedSendingReminders?: boolean };
  lastConversationFinished?: Timestamp;
  proficiencyLastUpdated?: Record<AccentCode, Timestamp>;
  skillMetadata?: Record<AccentCode, SkillEntry>;
  tutor?: { name: string; imageName: string };
  loops?: {
    didGetWelcomeEmail?: boolean;
    subscribedToNewsletter?: boolean;
    deletedFromLoops?: boolean;
  };
  peopleSetServicesHash?: Record<string, number>;
};
