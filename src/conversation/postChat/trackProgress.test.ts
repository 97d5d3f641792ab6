import { trackActivity } from '@/accounts/tracking/tracking';
import type { UserAccount } from '@/core/records/account';
import { trackProgress } from './trackProgress';

jest.mock('@/accounts/tracking/tracking', () => ({ trackActivity: jest.fn() }));

test('every skill is reported, but only what got better counts as improvement', () => {
  const skillMetadata = { esES: { activeLevel: 'A2' } };
  const account = { mainLanguage: 'esES', skillMetadata } as unknown as UserAccount;
  const skills = [
    { id: 'a', oldProgress: 0.25, newProgress: 0.5 },
    { id: 'b', oldProgress: 0.5, newProgress: 0.5 },
    { id: 'c', oldProgress: 0.5, newProgress: 1 },
  ];
  trackProgress(skills, account);

  const sent = jest.mocked(trackActivity).mock.calls.map(([record]) => record);
  expect(sent.map(({ event }) => event)).toEqual([
    ...Array(3).fill('KLB_1_skillImprovement'),
    'KLB_1_averagedSkillImprovementPerPostChatVisit',
  ]);
  expect(sent[1]?.properties).toEqual({
    skillId: 'b',
    from: 0.5,
    to: 0.5,
    conversationLevel: 'A2',
  });
  expect(sent[3]).toEqual({
    mixpanel: true,
    ads: false,
    event: 'KLB_1_averagedSkillImprovementPerPostChatVisit',
    properties: {
      skillIds: ['a', 'c'],
      totalImprovement: 0.75,
      numberOfSkills: 2,
      conversationLevel: 'A2',
    },
  });
});
