import { accountDocument } from '@/core/backend/accountDocument';
import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { isInChat } from '@/core/chat/chatVisits';
import { accountProvider } from '@/core/config/dataNames';
import { processFlags } from '@/core/config/flags';
import {
  platformDocExists,
  platformDocUpdate,
  platformGetDoc,
  platformServerTimestamp,
} from '@/core/platform/cloud/database';
import type { AccentCode, AuthUser, SkillEntry, UserAccount } from '@/core/records/account';
import type { LevelId } from '@/core/records/levels';
import { getAccountProvider } from '@/core/utils/account';
import { getAllActiveUserProgressSkills } from '@/learning/skillProgress';
import { verifyStreak } from '@/learning/streakRules';
import { buildInitialUserProgressSkillPerLanguage, selectActiveSkills } from './skillSelection';

let latestCreation: { uid: string; end: Promise<void> } | undefined;

/** The making of this learner's record, if the app has asked for it. */
export const creationOf = (uid: string) =>
  latestCreation?.uid === uid ? latestCreation.end : undefined;

/** Has the backend create the record of a new learner. Without a known language it asks nothing. */
export function createUserAccount(...learner: Parameters<typeof askForAccount>): Promise<void> {
  const end = askForAccount(...learner);
  latestCreation = { uid: learner[0].uid, end };
  return end;
}

async function askForAccount(
  user: AuthUser,
  heldAccount: UserAccount | null,
  learnLanguage: AccentCode,
  knownLanguage: AccentCode | undefined,
) {
  if (platformDocExists(await platformGetDoc(accountDocument(user.uid)))) return;
  if (heldAccount?.userId === user.uid || !knownLanguage) return;
  await fetchFromAPI(fullApiRoutes.POST_USER_NEW_ACCOUNT, {
    user,
    body: {
      knownLanguage,
      mainLanguage: learnLanguage,
      isAnonymous: user.isAnonymous,
      isEmailSignup: getAccountProvider(user) === accountProvider.EMAIL,
    },
  });
}

/** Stores changed languages. A language that is new to the learner starts at the first level. */
export async function updateLanguageUserAccount(
  user: AuthUser | null,
  account: UserAccount | null,
  knownLanguage: AccentCode,
  learnLanguage: AccentCode,
  skipSkillEntry = false,
): Promise<string | undefined> {
  if (!user || !account) return reportMissing(user, account);
  const changes: Record<string, unknown> = {};
  if (knownLanguage !== account.knownLanguage) changes.knownLanguage = knownLanguage;
  if (learnLanguage !== account.mainLanguage) {
    changes.mainLanguage = learnLanguage;
    if (!skipSkillEntry && !account.skillMetadata?.[learnLanguage]) {
      const entry = buildInitialUserProgressSkillPerLanguage('A1');
      Object.assign(changes, skillEntryChange(account, learnLanguage, entry));
    }
  }
  if (Object.keys(changes).length > 0) await writeAccount(user, changes);
}

/**
 * Sets the learner's level in one language. A changed level gets the skills that the learner has
 * still to master, and a new conversation that practises them. When that can't be had, the level is
 * stored all the same.
 */
export async function updateConversationLevelUserAccount(change: {
  user: AuthUser | null;
  userAccount: UserAccount | null;
  conversationLevel: LevelId;
  /** The language that is being learnt, unless another one is named. */
  language?: AccentCode;
  chatsFinished?: number;
  isFreeModeEnabled?: boolean;
  cleanUnfinishedConversations?: boolean;
}): Promise<string | undefined> {
  const { user, userAccount, conversationLevel: level, chatsFinished = 0 } = change;
  if (!user || !userAccount) return reportMissing(user, userAccount);
  const language = change.language ?? userAccount.mainLanguage;
  if (!language) return;

  const current = userAccount.skillMetadata?.[language];
  if (!current) {
    const entry = buildInitialUserProgressSkillPerLanguage(level, chatsFinished);
    await writeAccount(user, skillEntryChange(userAccount, language, entry));
    return;
  }
  if (current.activeLevel === level) return;

  const skills = await getAllActiveUserProgressSkills(user, language);
  const progressOf = new Map(skills.map(({ id, currentProgress }) => [id, currentProgress]));
  const entry = {
    ...selectActiveSkills(level, progressOf),
    chatsFinished: current.chatsFinished || chatsFinished,
  };
  await writeAccount(user, skillEntryChange(userAccount, language, entry));
  await fetchFromAPI(fullApiRoutes.POST_CHAT_NEW_PERSONALIZED, {
    user,
    body: {
      learnLanguage: language,
      knownLanguage: userAccount.knownLanguage,
      conversationLevel: level,
      // By now the learner may be in one of them.
      cleanUnfinishedConversations: (change.cleanUnfinishedConversations ?? true) && !isInChat(),
      isDev: processFlags.useDevApi,
      isGuidedConversation: !change.isFreeModeEnabled,
    },
  });
}

/** Records one start of the app. */
export async function updateLastOpenedUserAccount(
  user: AuthUser,
  platform: string,
  account: UserAccount,
  subscribedToNewsletter: boolean,
): Promise<void> {
  const changes: Record<string, unknown> = {
    lastOpened: platformServerTimestamp(),
    timezoneOffset: Math.floor(new Date().getTimezoneOffset() / 60),
    lastLoginPlatform: platform,
    'pushNotificationSettings.stoppedSendingReminders': false,
  };
  const streak = verifyStreak(account);
  if (streak && streak.current !== account.streak?.current) {
    changes['streak.current'] = streak.current;
  }
  if (account.loops !== undefined) {
    changes['loops.subscribedToNewsletter'] = subscribedToNewsletter;
    changes['loops.deletedFromLoops'] = false;
  }
  if (account.pushNotificationSettings) {
    account.pushNotificationSettings.stoppedSendingReminders = false;
  }
  await writeAccount(user, changes);
}

export async function updateLastConversationFinishedUserAccount(
  user: AuthUser | null,
): Promise<void> {
  await writeAccount(user, { lastConversationFinished: platformServerTimestamp() });
}

/**
 * The change that stores one language's entry and leaves the other languages as the backend has
 * them. The record in memory gets it at once: a caller may change the level right afterwards.
 */
function skillEntryChange(account: UserAccount, language: AccentCode, entry: SkillEntry) {
  if (account.skillMetadata) account.skillMetadata[language] = entry;
  return { [`skillMetadata.${language}`]: entry };
}

function reportMissing(user: AuthUser | null, account: UserAccount | null): string {
  if (!user) console.error('User does not exist');
  if (!account) console.error('User account does not exist');
  return 'User or UserAccount is null';
}

async function writeAccount(user: AuthUser | null, changes: Record<string, unknown>) {
  if (!user) {
    console.error('User does not exist');
    return;
  }
  await platformDocUpdate(accountDocument(user.uid), changes);
}
