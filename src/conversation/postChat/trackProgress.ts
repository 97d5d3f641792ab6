import { trackActivity } from '@/accounts/tracking/tracking';
import { mixpanelEvents } from '@/core/config/constants';
import type { UserAccount } from '@/core/records/account';
import { getConversationLevel } from '@/core/utils/account';
import type { SkillChange } from './awaitSkillProgress';

/** Reports what the conversation has brought: each skill, then all that got better together. */
export function trackProgress(skills: readonly SkillChange[], userAccount: UserAccount) {
  const conversationLevel = getConversationLevel(userAccount);
  const track = (event: string, properties: object) =>
    trackActivity({
      mixpanel: true,
      ads: false,
      event,
      properties: { ...properties, conversationLevel },
    });

  for (const { id, oldProgress, newProgress } of skills) {
    track(mixpanelEvents.skillImprovement, { skillId: id, from: oldProgress, to: newProgress });
  }
  const improved = skills.filter(({ oldProgress, newProgress }) => newProgress > oldProgress);
  track(mixpanelEvents.averagedSkillImprovementPerPostChatVisit, {
    skillIds: improved.map(({ id }) => id),
    totalImprovement: improved.reduce(
      (sum, skill) => sum + skill.newProgress - skill.oldProgress,
      0,
    ),
    numberOfSkills: improved.length,
  });
}
