import { sendNewAddressEmail } from '@/accounts/accountEmails';
import {
  updateConversationLevelUserAccount,
  updateLanguageUserAccount,
} from '@/accounts/record/userAccountWriters';
import {
  platformUpdateEmail,
  platformUpdatePassword,
  platformUpdateProfile,
} from '@/core/platform/cloud/auth';
import type { AuthUser, SkillEntry, UserAccount } from '@/core/records/account';
import {
  type CredentialChanges,
  type CredentialsForm,
  getCredentialChanges,
  storeCredentials,
} from './credentials';
import {
  canSaveLanguages,
  chooseLearnLanguage,
  getStoredChoice,
  saveLanguages,
} from './languageChoice';

jest.mock('@/accounts/accountEmails', () => ({ sendNewAddressEmail: jest.fn() }));
jest.mock('@/accounts/record/userAccountWriters');
jest.mock('@/core/platform/cloud/auth');

const stored = { name: 'Ada', email: 'ada@example.com' };

test.each<[string, Partial<CredentialsForm>, CredentialChanges]>([
  ['nothing', {}, {}],
  ['a name of the same length', { name: 'Ava' }, { name: 'Ava' }],
  ['a name beside a broken address', { name: 'Eve', email: 'ada@' }, { name: 'Eve' }],
  ['a name that the keyboard completed', { name: 'Eve ' }, { name: 'Eve' }],
  ['the old name with a blank behind it', { name: 'Ada ' }, {}],
  ['no name at all', { name: '' }, {}],
  ['a password without a digit', { password: 'letters', repeatedPassword: 'letters' }, {}],
  ['a slip in the repetition', { password: 'secret2', repeatedPassword: 'secret3' }, {}],
  ['a password', { password: 'secret2', repeatedPassword: 'secret2' }, { password: 'secret2' }],
])('what is saved of %s', (_name, edits, changes) => {
  const form = { ...stored, password: '', repeatedPassword: '', ...edits };
  expect(getCredentialChanges(form, stored, true)).toEqual(changes);
});

test('the name is stored first and stays when the address is refused; the password waits', async () => {
  const onStored = jest.fn();
  const changes = { name: 'Eve', email: 'eve@example.com', password: 'secret2' };
  jest.mocked(platformUpdateEmail).mockRejectedValueOnce(new Error('in use'));
  await expect(storeCredentials({} as AuthUser, changes, onStored)).rejects.toThrow('in use');
  expect(platformUpdateProfile).toHaveBeenCalledWith({}, { displayName: 'Eve' });
  expect(onStored.mock.calls).toEqual([[{ name: 'Eve' }]]);
  expect(platformUpdatePassword).not.toHaveBeenCalled();

  await storeCredentials({} as AuthUser, changes, onStored);
  expect(platformUpdatePassword).toHaveBeenCalledWith({}, 'secret2');
  expect(sendNewAddressEmail).not.toHaveBeenCalled();
});

test('where the service wants the new address confirmed, the password is stored all the same', async () => {
  const onStored = jest.fn();
  const changes = { email: 'eve@example.com', password: 'secret3' };
  const refusal = Object.assign(new Error(), { code: 'auth/operation-not-allowed' });
  jest.mocked(platformUpdateEmail).mockRejectedValue(refusal);
  jest.mocked(sendNewAddressEmail).mockRejectedValueOnce(new Error('no connection'));
  await expect(storeCredentials({} as AuthUser, changes, onStored)).rejects.toThrow(
    'no connection',
  );
  expect(onStored.mock.calls).toEqual([[{ password: 'secret3' }]]);

  const mailedTo = await storeCredentials({} as AuthUser, { email: changes.email }, onStored);
  expect(mailedTo).toBe('eve@example.com');
  expect(onStored).toHaveBeenCalledTimes(1);
});

const account: UserAccount = {
  userId: 'ada',
  knownLanguage: 'deDE',
  mainLanguage: 'esES',
  skillMetadata: { esES: { activeLevel: 'A2' } as SkillEntry },
};

test('the known language gives way when it is to be learnt, unless it is English', () => {
  const german = chooseLearnLanguage(getStoredChoice(account), 'deDE', account);
  expect(german).toEqual({ learn: 'deDE', known: undefined, level: undefined });
  expect(canSaveLanguages(german, account)).toBe(false);

  const english = chooseLearnLanguage({ known: 'enUS' }, 'enUS', account);
  expect(canSaveLanguages(english, account)).toBe(true);
  const asBefore = chooseLearnLanguage({ known: 'deDE' }, 'esES', account);
  expect(canSaveLanguages(asBefore, account)).toBe(false);
});

const onNewLanguage = jest.fn();
const learner = { user: {} as AuthUser, account, isFreeModeEnabled: false, onNewLanguage };

test('languages that wait for a connection count as saved; refused ones do not', async () => {
  jest.useFakeTimers();
  const choice = { learn: 'esES', known: 'frFR' };
  jest.mocked(updateLanguageUserAccount).mockReturnValueOnce(new Promise(() => {}));
  const waiting = saveLanguages(choice, learner);
  jest.runAllTimers();
  await expect(waiting).resolves.toBeUndefined();
  jest.useRealTimers();

  jest.mocked(updateLanguageUserAccount).mockRejectedValueOnce(new Error('refused'));
  await expect(saveLanguages(choice, learner)).rejects.toThrow('refused');
});

test('the conversation for a new level is asked for in the new known language', async () => {
  jest.mocked(updateLanguageUserAccount).mockResolvedValue(undefined);
  jest.mocked(updateConversationLevelUserAccount).mockResolvedValue(undefined);
  await saveLanguages({ learn: 'esES', known: 'frFR', level: 'B1' }, learner);
  expect(jest.mocked(updateConversationLevelUserAccount).mock.calls).toMatchObject([
    [{ conversationLevel: 'B1', language: 'esES', userAccount: { knownLanguage: 'frFR' } }],
  ]);
});

test('a new language counts although its level fails', async () => {
  const french = { ...account, skillMetadata: { frFR: { activeLevel: 'A1' } as SkillEntry } };
  jest.mocked(updateConversationLevelUserAccount).mockRejectedValueOnce(new Error('refused'));
  const choice = { learn: 'frFR', known: 'deDE', level: 'B1' } as const;
  await expect(saveLanguages(choice, { ...learner, account: french })).rejects.toThrow('refused');
  expect(onNewLanguage.mock.calls).toEqual([['frFR']]);
});
