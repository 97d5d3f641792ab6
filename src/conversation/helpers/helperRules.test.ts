import { getBadgeOrder, getInitialHelper } from './helperRules';

test.each([
  [true, true, 'taskList translate hint feedback share', 'taskList'],
  [false, true, 'translate hint feedback share taskList', 'translate'],
  [true, false, 'taskList hint feedback share', 'taskList'],
])('with tasks: %s, with two languages: %s', (hasTasks, canTranslate, order, onBigScreens) => {
  expect(getBadgeOrder({ hasTasks, canTranslate }).join(' ')).toBe(order);
  expect(getInitialHelper(true, hasTasks)).toBe(onBigScreens);
  expect(getInitialHelper(false, hasTasks)).toBeUndefined();
});
