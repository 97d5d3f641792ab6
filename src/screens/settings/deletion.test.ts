import { deleteAllUserDataInCollection } from '@/core/backend/dataOperations';
import type { AuthUser } from '@/core/records/account';
import { deleteAccountOf } from './deletion';

jest.mock('@/core/backend/dataOperations', () => ({ deleteAllUserDataInCollection: jest.fn() }));

test.each([
  ['is still there', undefined, 'failed'],
  ["can't be asked about", 'auth/network-request-failed', 'failed'],
  ['is gone', 'auth/user-token-expired', 'deleted'],
])('a deletion without an answer, of an account that %s', async (_, code, outcome) => {
  jest.mocked(deleteAllUserDataInCollection).mockRejectedValue(new Error('no answer'));
  const user = { reload: () => (code ? Promise.reject({ code }) : Promise.resolve()) } as AuthUser;
  const ended = deleteAccountOf(user).then(
    () => 'deleted',
    () => 'failed',
  );
  expect(await ended).toBe(outcome);
});
