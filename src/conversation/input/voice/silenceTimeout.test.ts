import { getSilenceTimeout } from './silenceTimeout';

test.each([
  [undefined, '2500'],
  [0, '5000'],
  [0.05, '100'],
  [1.1, '1100'],
  [2, '2000'],
])('with sending set to %s seconds, an utterance ends after %s ms', (setting, timeout) => {
  expect(getSilenceTimeout(setting, 'A1')).toBe(timeout);
});
