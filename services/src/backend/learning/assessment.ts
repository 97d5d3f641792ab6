import { selectActiveSkills } from '@/accounts/record/skillSelection.ts';
import { NUM_ACTIVE_SKILLS } from '@/core/config/constants.ts';
import type { SkillEntry, UserAccount } from '@/core/records/account.ts';
import type { LevelId } from '@/core/records/levels.ts';
import {
  getSkillById,
  getSkillsFromLevel,
  isHighestPackIdxInLevel,
} from '@/learning/curriculum.ts';
import { levelIds } from '@/learning/curriculumTables.ts';
import {
  type Conversation,
  learnerOf,
  learnerTurns,
  type StoredChat,
  type StoredMessage,
} from '~/services/src/partner/conversation.ts';
import { correct } from '~/services/src/partner/correction.ts';
import type { Records, RecordWrite } from '~/services/src/stores/records.ts';
import { continueStreak, type StoredStreak } from './streak.ts';

type StoredAccount = Omit<UserAccount, 'streak'> & { streak?: StoredStreak };

type StoredSkill = {
  id: string;
  currentProgress: number;
  progressHistory: { progress: number; time: Date }[];
  created: Date;
};

/** A conversation of at least so many messages, without a slip, adds the most to its skills. */
const LONG_CONVERSATION = 5;
const MOST_PROGRESS = 0.4;

/** Ends a conversation: what it has brought goes into the chat, the learner's skills and the account. */
export function assess(records: Records, conversation: Conversation): void {
  const { path, chat } = conversation;
  const turns = learnerTurns(conversation);
  const assessed = turns.findIndex(({ id }) => id === chat.assessedUpTo) + 1;
  const newTurns = turns.slice(assessed);
  if (assessed > 0 && newTurns.length === 0) return;

  const { progress, stored, folder } = readSkills(records, chat);
  const gain = progressOf(newTurns, chat.learnLanguage);
  // The app can write any list there; only the curriculum's skills count, and each once.
  const skills = [...new Set(chat.skills)].filter((id) => getSkillById(id).level);
  const skillProgress = skills.map((id) => {
    const oldProgress = progress.get(id) ?? 0;
    return { id, oldProgress, newProgress: roundToPercent(Math.min(oldProgress + gain, 1)) };
  });
  for (const { id, newProgress } of skillProgress) progress.set(id, newProgress);

  const assessedUpTo = newTurns.at(-1)?.id;
  const result = { skillProgress, completed: true, assessedUpTo, lastEditedBy: 'backend' };
  records.write(
    { update: path, data: result },
    ...skillProgress.map(({ id, newProgress }) => ({
      set: `${folder}/${id}`,
      data: continueSkill(stored.get(id), id, newProgress),
    })),
    ...accountWrites(records, chat, { progress, hasPractised: newTurns.length > 0 }),
  );
}

const readAccount = (records: Records, chat: StoredChat): StoredAccount | undefined =>
  records.get<StoredAccount>(`userAccount/${learnerOf(chat)}`);

/** How far the learner has come in the skills of the chat's language. */
function readSkills(records: Records, chat: StoredChat) {
  const folder = `userProgress/${learnerOf(chat)}/languages/${chat.learnLanguage}/skills`;
  const stored = new Map(records.list<StoredSkill>(folder).map(({ data }) => [data.id, data]));
  const active =
    readAccount(records, chat)?.skillMetadata?.[chat.learnLanguage]?.activeSkills ?? {};
  const progress = new Map(
    [...stored.keys(), ...Object.keys(active)].map((id) => {
      const known = [stored.get(id)?.currentProgress ?? 0, active[id]?.currentProgress ?? 0];
      return [id, Math.max(...known)];
    }),
  );
  return { folder, stored, progress };
}

function continueSkill(skill: StoredSkill | undefined, id: string, currentProgress: number) {
  const time = new Date();
  const progressHistory = [...(skill?.progressHistory ?? []), { progress: currentProgress, time }];
  return { id, currentProgress, progressHistory, created: skill?.created ?? time };
}

function accountWrites(
  records: Records,
  chat: StoredChat,
  { progress, hasPractised }: { progress: Map<string, number>; hasPractised: boolean },
): RecordWrite[] {
  const account = readAccount(records, chat);
  if (!account) return [];
  const entry = account.skillMetadata?.[chat.learnLanguage];
  // The app itself counts a placement.
  const isCounted = chat.conversationType !== 'placement';
  const changes = entry && {
    ...moveOn(entry, progress),
    ...(isCounted && { chatsFinished: (entry.chatsFinished ?? 0) + 1 }),
  };
  const data = {
    ...(hasPractised && { streak: continueStreak(account.streak) }),
    ...inFields(`skillMetadata.${chat.learnLanguage}`, changes ?? {}),
  };
  return [{ update: `userAccount/${learnerOf(chat)}`, data }];
}

function progressOf(turns: readonly StoredMessage[], accent: string): number {
  if (turns.length === 0) return 0;
  const texts = turns.map(({ content }) => content.textLearn ?? '');
  const flawless = texts.filter((text) => correct(text, accent).slips.length === 0).length;
  const length = Math.min(turns.length / LONG_CONVERSATION, 1);
  return MOST_PROGRESS * length * (0.5 + (0.5 * flawless) / turns.length);
}

const roundToPercent = (progress: number): number => Math.round(progress * 100) / 100;

/** The skills to practise from now on: for each mastered one, the next of the level takes its place. */
function moveOn(
  { activeLevel, activeSkills }: SkillEntry,
  progress: Map<string, number>,
): Omit<SkillEntry, 'chatsFinished'> {
  const isOpen = (id: string) => (progress.get(id) ?? 0) < 1;
  const kept = Object.keys(activeSkills).filter(isOpen);
  const successors = getSkillsFromLevel(activeLevel)
    .map(({ id }) => id)
    .filter((id) => isOpen(id) && !Object.hasOwn(activeSkills, id))
    .slice(0, Math.max(NUM_ACTIVE_SKILLS - kept.length, 0));
  const active = [...kept, ...successors];
  if (active.length === 0) return startNextLevel(activeLevel, progress);
  const packs = active.map((id) => getSkillById(id).packIdx ?? 0);
  const lowestActivePackIndex = Math.min(...packs);
  return {
    activeLevel,
    activeSkills: Object.fromEntries(
      active.map((id) => [
        id,
        {
          lastUsedInConversation: activeSkills[id]?.lastUsedInConversation ?? 1,
          currentProgress: progress.get(id) ?? 0,
        },
      ]),
    ),
    lowestActivePackIndex,
    lowestActivePackIndexWillUpgradeLevel: isHighestPackIdxInLevel(
      lowestActivePackIndex,
      activeLevel,
    ),
  };
}

/** The first higher level that has something left to master; after the last one nothing is active. */
function startNextLevel(mastered: LevelId, progress: Map<string, number>) {
  const isOpen = (level: LevelId) =>
    getSkillsFromLevel(level).some(({ id }) => (progress.get(id) ?? 0) < 1);
  const higher = levelIds.slice(levelIds.indexOf(mastered) + 1);
  return selectActiveSkills(higher.find(isOpen) ?? higher.at(-1) ?? mastered, progress);
}

const inFields = (map: string, data: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(data).map(([name, value]) => [`${map}.${name}`, value]));
