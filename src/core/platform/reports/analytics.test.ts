import { platformEnableMixpanel, platformForgetAnalyticsUser, platformMxTrack } from './analytics';
import { reportLocally } from './localReports';

jest.mock('./localReports');
const sent = () => jest.mocked(reportLocally).mock.calls.map(([{ name }]) => name);

test('each learner is reported from their own agreement until they leave', async () => {
  platformMxTrack('before');
  expect(sent()).toEqual([]);
  await platformEnableMixpanel();
  platformMxTrack('after');
  expect(sent()).toEqual(['before', 'after']);

  platformForgetAnalyticsUser();
  platformMxTrack('never agrees');
  platformForgetAnalyticsUser();
  const agreement = platformEnableMixpanel();
  platformForgetAnalyticsUser();
  expect(await agreement).toBe(false);
  platformMxTrack('agrees later');
  expect(sent()).toHaveLength(2);
  await platformEnableMixpanel();
  expect(sent()).toEqual(['before', 'after', 'agrees later']);
});
