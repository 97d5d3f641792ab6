import type { User } from 'firebase/auth';
import type { Timestamp } from 'firebase/firestore';
import { type LevelId, level } from './levels';
import {
  fields,
  flag,
  listOf,
  mapOf,
  number,
  orElse,
  readDocument,
  required,
  type Stored,
  text,
  time,
} from './reading';

/** The identity from the sign-in service. */
export type AuthUser = User;

/** Language and country, such as "enUS"; the full list is in `i18n/languages`. */
export type AccentCode = string;

/** A skill that the next conversations practise. */
export type ActiveSkill = { lastUsedInConversation: number; currentProgress: number };

/** Where a learner stands in the curriculum of one language. */
export type SkillEntry = {
  activeLevel: LevelId;
  /** By id; `selectActiveSkills` chooses them. */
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
  /**
   * What each day was, oldest first, up to the day of `lastUpdated`: 0 without practice, 1 missed but
   * bridged, 2 a warm-up, 3 a streak day.
   */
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
  /** Whole hours that lead from the learner's time to UTC: -1 for Berlin in winter. */
  timezoneOffset?: number;
  lastLoginPlatform?: string;
  pushNotificationSettings?: { stoppedSendingReminders?: boolean };
  lastConversationFinished?: Timestamp;
  proficiencyLastUpdated?: Record<AccentCode, Timestamp>;
  /** Missing until the learner has done a placement. */
  skillMetadata?: Record<AccentCode, SkillEntry>;
  tutor?: { name: string; imageName: string };
  loops?: {
    didGetWelcomeEmail?: boolean;
    subscribedToNewsletter?: boolean;
    deletedFromLoops?: boolean;
  };
  /** The hash of what each service was last told; `accounts/tracking/profile` makes it. */
  peopleSetServicesHash?: Record<string, number>;
};

const count = orElse(number, 0);

const skillEntry = fields<SkillEntry>({
  activeLevel: required(level, 'A1'),
  activeSkills: required(
    mapOf(required(fields<ActiveSkill>({ lastUsedInConversation: count, currentProgress: count }))),
    {},
  ),
  lowestActivePackIndex: count,
  lowestActivePackIndexWillUpgradeLevel: orElse(flag, false),
  chatsFinished: count,
});

const account = fields<Partial<UserAccount>>({
  userId: text,
  created: time,
  knownLanguage: text,
  mainLanguage: text,
  isAnonymous: flag,
  score: number,
  goal: text,
  streak: fields<StreakRecord>({
    current: count,
    longest: count,
    lastUpdated: time,
    // An odd day stays as an empty one, so that the others keep their dates.
    streakBuffer: listOf(required(number, 0)),
  }),
  token: text,
  acceptedNotifications: flag,
  remindersHour: number,
  termsAcceptedDate: time,
  privacyAcceptedDate: time,
  lastOpened: time,
  timezoneOffset: number,
  lastLoginPlatform: text,
  pushNotificationSettings: fields({ stoppedSendingReminders: flag }),
  lastConversationFinished: time,
  proficiencyLastUpdated: mapOf(time),
  skillMetadata: mapOf(skillEntry),
  tutor: fields({ name: required(text, ''), imageName: required(text, '') }),
  loops: fields({
    didGetWelcomeEmail: flag,
    subscribedToNewsletter: flag,
    deletedFromLoops: flag,
  }),
  peopleSetServicesHash: mapOf(number),
});

/** The stored record without defaults, or null when there is none. */
export function readAccount(document: Stored): Partial<UserAccount> | null {
  const stored = document.data();
  return stored ? readDocument(`account ${document.id}`, account, stored) : null;
}
