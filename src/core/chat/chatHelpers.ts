import {
  MESSAGES_BEFORE_ACCOUNT_FORCE,
  type PlacementConversationType,
  placementConversationType,
  SCORE_MESSAGE_COUNT,
  StreakDotFillTypesNumberDict,
} from '../config/constants';
import { aiInChat } from '../config/dataNames';
import type { AuthUser, SkillEntry, UserAccount } from '../records/account';
import type { ChatMessage } from '../records/message';
import type { StreakDotFillType } from '../records/progress';
import { getConversationLevel } from '../utils/account';

type Account = UserAccount | null | undefined;

/**
 * Whether the backend must not answer the learner's new message: it completes the chat, or the
 * learner has to create an account first. The message count includes the new message, the
 * completion (0 to 1) doesn't.
 */
export function preventLoadingTrigger(
  newMessage: Pick<ChatMessage, 'from' | 'to'>,
  messageCount: number,
  completion: number,
  user: AuthUser,
  requiredCount: number,
): boolean {
  const isToPartner =
    newMessage.from === user.uid && newMessage.to === aiInChat.AI_CONVERSATIONPARTNER;
  const completesChat = Math.abs(completion + 1 / requiredCount - 1) <= 0.000001;
  if (isToPartner && completesChat) return true;

  return user.isAnonymous && messageCount >= MESSAGES_BEFORE_ACCOUNT_FORCE;
}

/** How many messages to the partner complete a chat. */
export function getScoreMessageCount(
  userAccount: Account,
  placementReason?: PlacementConversationType,
): number {
  if (placementReason && placementReason !== placementConversationType.NOPLACEMENT) {
    return MESSAGES_BEFORE_ACCOUNT_FORCE;
  }
  if (!userAccount) {
    console.error('Without an account the chat gets the length of the first level.');
    return SCORE_MESSAGE_COUNT.A1;
  }
  const level = getConversationLevel(userAccount);
  // No learner has these; a chat without a known level goes by the first.
  const isBeyondLearners = ['C1', 'C2'].includes(level);
  return SCORE_MESSAGE_COUNT[isBeyondLearners ? 'A1' : level] ?? SCORE_MESSAGE_COUNT.A1;
}

/** Whether a reply is awaited. Messages are newest first. */
export function chatIsLoadingMessage(messages: Pick<ChatMessage, 'from'>[], uid: string): boolean {
  const newest = messages[0];
  return !newest || newest.from === uid;
}

export function shouldDisableChatInput(
  messages: Pick<ChatMessage, 'from'>[],
  uid: string,
  isDisabled: boolean,
): boolean {
  return isDisabled || chatIsLoadingMessage(messages, uid);
}

function skillEntryOf(userAccount: Account): SkillEntry | undefined {
  return userAccount?.skillMetadata?.[userAccount.mainLanguage ?? ''];
}

export function getLowestActivePackIndex(userAccount: Account, isZeroBased = true): number {
  const index = skillEntryOf(userAccount)?.lowestActivePackIndex ?? 0;
  return isZeroBased ? index : index + 1;
}

export function getNextPackWillUpgradeLevel(userAccount: Account): boolean {
  return skillEntryOf(userAccount)?.lowestActivePackIndexWillUpgradeLevel ?? false;
}

/** Mean progress of the skills that are practised now, 0 to 1. */
export function getAverageActiveSkillProgress(userAccount: Account): number {
  const skills = Object.values(skillEntryOf(userAccount)?.activeSkills ?? {});
  if (skills.length === 0) return 0;
  return skills.reduce((sum, skill) => sum + skill.currentProgress, 0) / skills.length;
}

/** Whether the learner has finished the onboarding. */
export function userAccountIsCompleted(userAccount: Account): boolean {
  return userAccount?.skillMetadata !== undefined;
}

/** Created before 13 December 2023, when accounts got a tutor. */
export function isLegacyUser(userAccount: Account): boolean {
  const created = userAccount?.created?.seconds;
  return created !== undefined && created < 1702474098;
}

const streakFillTypes = reverseDictionary(StreakDotFillTypesNumberDict);

/** Days as the account stores them; an unknown number leaves its place empty. */
export function numbersToStreakFillType(numbers: number[]): (StreakDotFillType | undefined)[] {
  return numbers.map((number) => streakFillTypes[number]);
}

export function streakFillTypeToNumber(fillType: StreakDotFillType): number {
  return StreakDotFillTypesNumberDict[fillType];
}

const CELEBRATION_EMOJIS = ['🎉', '🎊', '🥳', '👍', '🙌', '🤩', '🤗', '👌'];

export function getRandomEmoji(emojis: string[] = CELEBRATION_EMOJIS): string | undefined {
  return emojis[Math.floor(Math.random() * emojis.length)];
}

/** From values back to keys; fails when two keys share a value. */
export function reverseDictionary<Key extends string>(
  dictionary: Record<Key, string | number>,
): Record<string, Key> {
  const entries = Object.entries(dictionary) as [Key, string | number][];
  const reversed = Object.fromEntries(entries.map(([key, value]) => [value, key]));
  if (Object.keys(reversed).length !== entries.length) throw new Error('Values are not unique');
  return reversed;
}
