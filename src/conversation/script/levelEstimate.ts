import { platformDocExists, platformGetDoc } from '@/core/platform/cloud/database';
import { readChat } from '@/core/records/chat';
import type { LevelId } from '@/core/records/levels';
import { getChatDocument } from '../data/chatRecords';

const levels: LevelId[] = ['A1', 'A2', 'A3', 'B1', 'B2', 'B3'];

/** C1 and C2 are no levels of learners and count as the highest one. */
function rankOf(code: string): number {
  const rank = (levels as string[]).indexOf(code);
  return rank === -1 ? levels.length - 1 : rank;
}

/** The mean without the lowest third: a good turn says more than a bad one. None at all gives A1. */
export function estimateLevel(estimates: string[]): LevelId {
  const ranks = estimates.map(rankOf).sort((a, b) => a - b);
  const counted = ranks.slice(Math.floor(ranks.length / 3));
  const mean = counted.reduce((sum, rank) => sum + rank, 0) / counted.length;
  return levels[Math.floor(mean)] ?? 'A1';
}

/** The level that the learner has shown in a placement chat. */
export async function getConversationLevelEstimate(chatId: string): Promise<LevelId> {
  const snapshot = await platformGetDoc(getChatDocument(chatId));
  if (!platformDocExists(snapshot)) throw new Error(`There is no chat "${chatId}" to judge by.`);
  return estimateLevel(readChat(snapshot)?.estimatedLevels ?? []);
}
