import {
  updateConversationLevelUserAccount,
  updateLanguageUserAccount,
} from '@/accounts/record/userAccountWriters';
import { acceptedWrite } from '@/core/backend/acceptedWrite';
import { BACKEND_WAIT_MS } from '@/core/config/waits';
import type { AccentCode, AuthUser, UserAccount } from '@/core/records/account';
import type { LevelId } from '@/core/records/levels';
import { canBeBoth } from '@/i18n/languages';

/** What the language section is set to. Nothing is saved while a language is missing. */
export type LanguageChoice = { learn?: AccentCode; known?: AccentCode; level?: LevelId };

export const entryOf = (account: UserAccount, accent: AccentCode = '') =>
  account.skillMetadata?.[accent];

export const getStoredChoice = (account: UserAccount): LanguageChoice => ({
  learn: account.mainLanguage,
  known: account.knownLanguage,
  level: entryOf(account, account.mainLanguage)?.activeLevel,
});

export const unknowableAccents = (learn: AccentCode | undefined) =>
  learn && !canBeBoth(learn) ? [learn] : [];

/** Another language to learn comes with the learner's level in it. */
export function chooseLearnLanguage(
  { known }: LanguageChoice,
  learn: AccentCode | undefined,
  account: UserAccount,
): LanguageChoice {
  const isKnownPossible = !known || !unknowableAccents(learn).includes(known);
  return {
    learn,
    known: isKnownPossible ? known : undefined,
    level: entryOf(account, learn)?.activeLevel,
  };
}

const hasNewLanguage = ({ learn, known }: LanguageChoice, account: UserAccount) =>
  learn !== account.mainLanguage || known !== account.knownLanguage;

const hasNewLevel = ({ learn, level }: LanguageChoice, account: UserAccount) =>
  level !== undefined && level !== entryOf(account, learn)?.activeLevel;

export const canSaveLanguages = (choice: LanguageChoice, account: UserAccount) =>
  Boolean(choice.learn && choice.known) &&
  (hasNewLanguage(choice, account) || hasNewLevel(choice, account));

type Learner = {
  user: AuthUser;
  account: UserAccount;
  isFreeModeEnabled: boolean;
  /** Another language to learn is stored; the level may still fail. */
  onNewLanguage: (learn: AccentCode) => void;
};

/** Stores what differs from the record. */
export async function saveLanguages(choice: LanguageChoice, learner: Learner): Promise<void> {
  const { learn, known, level } = choice;
  const { user, account, isFreeModeEnabled, onNewLanguage } = learner;
  if (!learn || !known) return;

  // The writers put each new entry into the record that they get, even if it is never stored.
  const record = { ...account, skillMetadata: { ...account.skillMetadata } };
  if (hasNewLanguage(choice, account)) {
    await acceptedWrite(updateLanguageUserAccount(user, record, known, learn));
    if (learn !== account.mainLanguage) onNewLanguage(learn);
  }
  if (!level || !hasNewLevel(choice, account)) return;
  const change = updateConversationLevelUserAccount({
    user,
    userAccount: { ...record, knownLanguage: known },
    conversationLevel: level,
    language: learn,
    isFreeModeEnabled,
  });
  // A level's skills are read first, which fails without a connection before anything is written.
  await acceptedWrite(change, BACKEND_WAIT_MS);
}
