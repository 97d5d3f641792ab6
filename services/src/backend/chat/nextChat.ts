import { NUM_ACTIVE_SKILLS } from '@/core/config/constants.ts';
import type { UserAccount } from '@/core/records/account.ts';
import type { LevelId } from '@/core/records/levels.ts';
import {
  getFirstNSkillsFromLevel,
  getSkillsFromLevel,
  sortSkillById,
} from '@/learning/curriculum.ts';
import {
  type Conversation,
  learnerOf,
  type StoredChat,
} from '~/services/src/partner/conversation.ts';
import { type TopicId, topicIds } from '~/services/src/partner/texts/topicTitles.ts';
import { topicOfSkill } from '~/services/src/partner/topics.ts';
import type { Records } from '~/services/src/stores/records.ts';
import { type ChatOwner, createChat } from './creation.ts';

const SKILLS_PER_CHAT = 3;

type Course = {
  learnLanguage: string;
  knownLanguage: string;
  conversationLevel: LevelId;
  isGuided: boolean;
};

/** The learner's chats in one language. */
export const findChats = ({ records, caller, chats }: ChatOwner, learnLanguage: string) =>
  records
    .find<StoredChat>(chats, 'userIds', caller.uid)
    .filter(({ data }) => data.learnLanguage === learnLanguage);

/** Whether it waits among the cards of the home screen. */
export const isWaiting = ({ conversationType, completed }: StoredChat): boolean =>
  conversationType === 'personalized' && !completed;

/** Stores the chat that suits the learner next, and gives its id. */
export function createPersonalizedChat(owner: ChatOwner, course: Course): string {
  const { learnLanguage, conversationLevel: level } = course;
  const earlier = findChats(owner, learnLanguage).map(({ data }) => data);
  const account = owner.records.get<UserAccount>(`userAccount/${owner.caller.uid}`);
  const entry = account?.skillMetadata?.[learnLanguage];
  const active = entry?.activeLevel === level ? Object.keys(entry.activeSkills) : [];
  const skills = chooseSkills(
    active.length > 0 ? active : getFirstNSkillsFromLevel(level, NUM_ACTIVE_SKILLS),
    earlier,
  );
  const suitable = [...skills, ...getSkillsFromLevel(level).map(({ id }) => id)].map(topicOfSkill);
  const topic = chooseTopic(suitable, earlier);
  return createChat(owner, { ...course, conversationType: 'personalized', topic, skills });
}

/**
 * After a finished chat the next one is there before the learner is home, unless one is waiting. Who
 * has only played a friend's scene yet goes on with the placement.
 */
export function prepareNextChat(records: Records, { path, chat }: Conversation): void {
  const uid = learnerOf(chat);
  const account = records.get<UserAccount>(`userAccount/${uid}`);
  if (!account?.skillMetadata) return;
  const owner = { records, caller: { uid }, chats: path.slice(0, path.indexOf('/')) };
  const { learnLanguage } = chat;
  const knownLanguage = account.knownLanguage ?? chat.knownLanguage;
  const isShown = (other: StoredChat) => isWaiting(other) && other.knownLanguage === knownLanguage;
  if (findChats(owner, learnLanguage).some(({ data }) => isShown(data))) return;
  createPersonalizedChat(owner, {
    learnLanguage,
    knownLanguage,
    conversationLevel: account.skillMetadata?.[learnLanguage]?.activeLevel ?? 'A1',
    isGuided: chat.isLastUserMessagePredefined === true,
  });
}

/** The skill that has been practised least, and others that go with it. */
function chooseSkills(skills: string[], earlier: readonly StoredChat[]): string[] {
  const practised = earlier.flatMap((chat) => chat.skills ?? []);
  const count = (id: string) => practised.filter((skill) => skill === id).length;
  const [first, ...others] = skills.sort((a, b) => count(a) - count(b) || sortSkillById(a, b));
  if (!first) return [];
  const strays = (id: string) => (topicOfSkill(id) === topicOfSkill(first) ? 0 : 1);
  return [first, ...others.sort((a, b) => strays(a) - strays(b))].slice(0, SKILLS_PER_CHAT);
}

/** No scene returns before all others have had their turn; among equals the most suitable wins. */
function chooseTopic(suitable: readonly TopicId[], earlier: readonly StoredChat[]): TopicId {
  const uses = (topic: TopicId) => earlier.filter((chat) => chat.topic === topic).length;
  return [...suitable, ...topicIds].reduce((best, topic) =>
    uses(topic) < uses(best) ? topic : best,
  );
}
