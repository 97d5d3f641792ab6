import type { UserAccount } from '@/core/records/account';
import { chooseSheet, monthsBeforeNewName, type SheetName } from './sheetRules';

const BIG_UPDATE = 1702474098;
const NEW_NAME = 1705998696;

const accountOf = (seconds: number | undefined, chatsFinished = 0) =>
  ({
    created: seconds && { seconds },
    skillMetadata: { esES: { chatsFinished } },
  }) as unknown as UserAccount;

test.each<[string, UserAccount, 'big' | 'phone', SheetName[], SheetName | null]>([
  ['the new name comes first', accountOf(BIG_UPDATE - 1), 'big', [], 'rebranding'],
  ['then the big update', accountOf(BIG_UPDATE - 1), 'big', ['rebranding'], 'legacy'],
  ['which is no news to later accounts', accountOf(BIG_UPDATE), 'phone', ['rebranding'], null],
  ['nor is the name', accountOf(NEW_NAME), 'phone', [], null],
  ['an account without a date is a new one', accountOf(undefined), 'phone', [], null],
  ['a newcomer on a big screen', accountOf(NEW_NAME, 1), 'big', [], 'tutorial'],
  ['only once', accountOf(NEW_NAME, 1), 'big', ['tutorial'], null],
  ['a practised learner on a new device', accountOf(NEW_NAME, 2), 'big', [], null],
])('%s', (_name, account, screen, shown, due) => {
  const wasShown = {
    rebranding: shown.includes('rebranding'),
    legacy: shown.includes('legacy'),
    tutorial: shown.includes('tutorial'),
  };
  expect(chooseSheet({ account, isBigScreen: screen === 'big', wasShown })).toBe(due);
});

test('the badge counts started months', () => {
  const levels = [0, 1, 2629743, 2629744].map((age) => accountOf(NEW_NAME - age));
  expect(levels.map(monthsBeforeNewName)).toEqual([0, 1, 1, 2]);
});
