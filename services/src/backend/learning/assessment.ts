import type { SkillEntry, UserAccount } from '../../../../src/accounts/types.ts';
import {
  getSkillById,
  getSkillsFromLevel,
  isHighestPackIdxInLevel,
} from '../../../../src/learning/curriculum.ts';
import {
  type Conversation,
  learnerOf,
  learnerTurns,
  type StoredMessage,
} from '../../partner/conversation.ts';
import { correct } from '../../partner/correction.ts';
import type { Records, RecordWrite } from '../../records.ts';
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

/** No skill is active any more: the level is mastered. */
const NO_ACTIVE_PACK = 1000;

/** Ends a conversation: what it has brought goes into the chat, the learner's skills and the account. */
export function assess(records: Records, conversation: Conversation): void {
  const { path, chat } = conversation;
  const { learnLanguage, skills = [] } = chat;
  const learner = learnerOf(chat);
  const turns = learnerTurns(conversation);
  const isAssessed = turns.findIndex(({ id }) => id === chat.assessedUpTo) + 1;
  const newTurns = turns.slice(isAssessed);
  if (isAssessed > 0 && newTurns.length === 0) return;

  const account = records.get<StoredAccount>(`userAccount/${learner}`);
  const entry = account?.skillMetadata?.[learnLanguage];
  const folder = `userProgress/${learner}/languages/${learnLanguage}/skills`;
  const stored = new Map(records.list<StoredSkill>(folder).map(({ data }) => [data.id, data]));
  const progress = new Map(
    [...stored.keys(), ...Object.keys(entry?.activeSkills ?? {})].map((id) => {
      const active = entry?.activeSkills[id]?.currentProgress ?? 0;
      return [id, Math.max(stored.get(id)?.currentProgress ?? 0, active)];
    }),
  );
  const gain = progressOf(newTurns, learnLanguage);
  const skillProgress = skills.map((id) => {
    const oldProgress = progress.get(id) ?? 0;
    return { id, oldProgress, newProgress: roundToPercent(Math.min(oldProgress + gain, 1)) };
  });
  for (const { id, newProgress } of skillProgress) progress.set(id, newProgress);

  const time = new Date();
  const skillWrites = skillProgress.map(({ id, newProgress }): RecordWrite => {
    const { progressHistory = [], created = time } = stored.get(id) ?? {};
    const history = [...progressHistory, { progress: newProgress, time }];
    const data = { id, currentProgress: newProgress, progressHistory: history, created };
    return { set: `${folder}/${id}`, data };
  });
  const assessedUpTo = newTurns.at(-1)?.id;
  const result = { skillProgress, completed: true, assessedUpTo, lastEditedBy: 'backend' };
  const accountData = {
    ...(newTurns.length > 0 && { streak: continueStreak(account?.streak) }),
    ...(entry && inFields(`skillMetadata.${learnLanguage}`, moveOn(entry, progress))),
    ...(entry &&
      chat.conversationType !== 'placement' && {
        [`skillMetadata.${learnLanguage}.chatsFinished`]: (entry.chatsFinished ?? 0) + 1,
      }),
  };
  records.write(
    ...skillWrites,
    { update: path, data: result },
    ...(account ? [{ update: `userAccount/${learner}`, data: accountData }] : []),
  );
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
  progress: ReadonlyMap<string, number>,
): Omit<SkillEntry, 'activeLevel' | 'chatsFinished'> {
  const isOpen = (id: string) => (progress.get(id) ?? 0) < 1;
  const kept = Object.keys(activeSkills).filter(isOpen);
  const successors = getSkillsFromLevel(activeLevel)
    .map(({ id }) => id)
    .filter((id) => isOpen(id) && !Object.hasOwn(activeSkills, id))
    .slice(0, Object.keys(activeSkills).length - kept.length);
  const active = [...kept, ...successors];
  const packs = active.map((id) => getSkillById(id).packIdx ?? 0);
  const lowestActivePackIndex = Math.min(NO_ACTIVE_PACK, ...packs);
  return {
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

const inFields = (map: string, data: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(data).map(([name, value]) => [`${map}.${name}`, value]));
