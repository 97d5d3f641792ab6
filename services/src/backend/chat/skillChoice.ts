import { NUM_ACTIVE_SKILLS } from '@/core/config/constants.ts';
import type { UserAccount } from '@/core/records/account.ts';
import type { LevelId } from '@/core/records/levels.ts';
import { getFirstNSkillsFromLevel, sortSkillById } from '@/learning/curriculum.ts';
import { learnerOf, type StoredChat } from '~/services/src/partner/conversation.ts';
import { topicOfSkill } from '~/services/src/partner/topics.ts';
import type { RouteContext } from '../route.ts';

const SKILLS_PER_CHAT = 3;

/** The active skills that the learner's chats have practised least; the first one gives the topic. */
export function chooseSkills(
  { records, caller, chats }: Pick<RouteContext, 'records' | 'caller' | 'chats'>,
  { learnLanguage, level }: { learnLanguage: string; level: LevelId },
): string[] {
  const account = records.get<UserAccount>(`userAccount/${caller.uid}`);
  const entry = account?.skillMetadata?.[learnLanguage];
  const active = entry?.activeLevel === level ? Object.keys(entry.activeSkills) : [];
  const skills = active.length > 0 ? active : getFirstNSkillsFromLevel(level, NUM_ACTIVE_SKILLS);
  const practised = records
    .list<StoredChat>(chats)
    .filter(({ data }) => learnerOf(data) === caller.uid && data.learnLanguage === learnLanguage)
    .flatMap(({ data }) => data.skills ?? []);
  const count = (id: string) => practised.filter((skill) => skill === id).length;
  const [first, ...others] = skills.sort((a, b) => count(a) - count(b) || sortSkillById(a, b));
  if (!first) return [];
  const strays = (id: string) => (topicOfSkill(id) === topicOfSkill(first) ? 0 : 1);
  return [first, ...others.sort((a, b) => strays(a) - strays(b))].slice(0, SKILLS_PER_CHAT);
}
