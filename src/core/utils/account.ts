import { accountProvider, cefrLevels } from '../config/dataNames';
import type { AccentCode, AuthUser, UserAccount } from '../records/account';
import type { LevelId } from '../records/levels';

/** How the user signs in: the first provider, without the ".com" of the big ones. */
export function getAccountProvider(user: Pick<AuthUser, 'providerData'>): string {
  const providerId = user.providerData[0]?.providerId;
  if (!providerId) return accountProvider.UNKNOWN;
  const provider = providerId.split('.com')[0] ?? providerId;
  if (provider === accountProvider.UNKNOWN) {
    throw new Error(
      `Unknown account provider. Check getAccountProvider\nProvider Data:${JSON.stringify(user.providerData)}`,
    );
  }
  return provider;
}

/** The level of a language, the learner's main one unless another is given. */
export function getConversationLevel(
  account: Pick<UserAccount, 'mainLanguage' | 'skillMetadata'>,
  accent: AccentCode | undefined = account.mainLanguage,
): LevelId {
  return (accent && account.skillMetadata?.[accent]?.activeLevel) || cefrLevels.A1;
}

/** Finished chats in all languages. */
export function getTotalNumberOfChats(
  account: Pick<UserAccount, 'skillMetadata'> | null | undefined,
): number {
  const counts = Object.values(account?.skillMetadata ?? {}).map((entry) => entry.chatsFinished);
  return counts
    .filter((count) => typeof count === 'number')
    .reduce((total, count) => total + count, 0);
}

/** The speech service's name for an accent: "enUS" is "en-US" there. */
export const getAzureLanguageRecognitionCode = (accent: AccentCode) =>
  accent === 'cmnCN' ? 'zh-CN' : `${accent.slice(0, 2)}-${accent.slice(2)}`;

const DAY = 24 * 60 * 60 * 1000;

/** Milliseconds since the account was created, or which day of it this is. */
export function getAccountAge(user: Pick<AuthUser, 'metadata'>, inDays = false): number {
  const age = Date.now() - new Date(user.metadata.creationTime ?? 0).getTime();
  return inDays ? Math.floor(age / DAY) + 1 : age;
}

/** A voice that is told apart from the given one. */
export function getOppositeGender(gender: string) {
  if (gender === 'MALE') return 'FEMALE';
  return gender === 'FEMALE' ? 'MALE' : 'NEUTRAL';
}
