import { authFB } from '@/core/backend/backend';
import * as platform from '@/core/platform/cloud/auth';
import type { AuthUser } from '@/core/records/account';
import { refreshFirebaseUser } from './record/refreshFirebaseUser';
import { doReauth, signUpWithApple, signUpWithEmail, signUpWithGoogle } from './signIn';
import { trackActivity } from './tracking/tracking';

jest.mock('@/core/backend/backend', () => ({
  authFB: { currentUser: null },
  emailAuthProvider: { credential: (email: string, password: string) => ({ email, password }) },
  googleAuthProvider: { credential: (idToken: string) => ({ idToken }) },
}));
jest.mock('@/core/platform/cloud/auth', () => ({
  platformAppleCredential: jest.fn(),
  platformCreateUserWithEmailAndPassword: jest.fn(),
  platformFetchSignInMethodsForEmail: jest.fn(),
  platformLinkWithCredential: jest.fn(),
  platformReauthWithCredentials: jest.fn(),
  platformSignInWithCredential: jest.fn(),
  platformSignInWithEmailAndPassword: jest.fn(),
}));
jest.mock('./record/refreshFirebaseUser', () => ({ refreshFirebaseUser: jest.fn() }));
jest.mock('./tracking/tracking', () => ({ trackActivity: jest.fn() }));

const calls = jest.mocked(platform);
const auth = authFB as { currentUser: Partial<AuthUser> | null };
const anonymous = { uid: 'learner', isAnonymous: true };

const signedIn = (user: object = {}) => ({
  user: { uid: 'learner', email: 'ada@example.com', metadata: {}, ...user } as AuthUser,
  additionalUserInfo: { isNewUser: true },
});
const failure = (code: string) => Object.assign(new Error(code), { code });

const form = {
  email: 'ada@example.com',
  password: 'secret1',
  emailIsValid: true,
  passwordIsValid: true,
  isLogin: false,
  isAnonymous: false,
  invalidEmailText: 'Invalid Email',
  invalidPasswordText: 'Invalid Password',
  legalState: 0,
};

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  auth.currentUser = null;
  calls.platformFetchSignInMethodsForEmail.mockResolvedValue(['password']);
});

describe('logging in with an address', () => {
  test.each([
    ['auth/wrong-password', ['password'], 'credentialsUnknown'],
    ['auth/user-not-found', [], 'credentialsUnknown'],
    ['auth/too-many-requests', ['google.com'], 'credentialsUnknown'],
    ['auth/too-many-requests', ['password'], 'unknown'],
    ['auth/too-many-requests', [], 'unknown'],
  ])('%s for an address with %j: %s', async (code, methods, msg) => {
    calls.platformSignInWithEmailAndPassword.mockRejectedValue(failure(code));
    calls.platformFetchSignInMethodsForEmail.mockResolvedValue(methods);
    expect(await signUpWithEmail({ ...form, isLogin: true })).toEqual({ state: 'error', msg });
  });

  test('a password that breaks the rules of today still logs in, an empty one does not', async () => {
    calls.platformSignInWithEmailAndPassword.mockResolvedValue(signedIn());
    const old = { ...form, isLogin: true, passwordIsValid: false };
    expect(await signUpWithEmail(old)).toMatchObject({ state: 'success' });
    expect(await signUpWithEmail({ ...old, password: '' })).toMatchObject({
      msg: 'Invalid Password',
    });
  });
});

describe('signing up with an address', () => {
  test.each([
    { code: 'auth/email-already-in-use', methods: ['google.com'], result: { msg: 'google' } },
    { code: 'auth/email-already-in-use', result: { msg: 'emailInUse' } },
    { code: 'auth/email-already-in-use', knowsPassword: true, result: { state: 'success' } },
    { code: 'auth/credential-already-in-use', result: { msg: 'passwordInUse' } },
    { code: 'auth/weak-password', result: { msg: 'Invalid Password' } },
    { code: 'auth/network-request-failed', result: { msg: 'unknown' } },
  ])('$code gives $result', async ({ code, methods = ['password'], knowsPassword, result }) => {
    calls.platformCreateUserWithEmailAndPassword.mockRejectedValue(failure(code));
    calls.platformFetchSignInMethodsForEmail.mockResolvedValue(methods);
    const login = calls.platformSignInWithEmailAndPassword;
    if (knowsPassword) login.mockResolvedValue(signedIn());
    else login.mockRejectedValue(failure('auth/wrong-password'));
    expect(await signUpWithEmail(form)).toMatchObject(result);
    expect(trackActivity).not.toHaveBeenCalled();
  });

  test('an anonymous learner keeps their identity', async () => {
    auth.currentUser = anonymous;
    calls.platformLinkWithCredential.mockResolvedValue(signedIn());
    const result = await signUpWithEmail({ ...form, isAnonymous: true, legalState: 1 });
    expect(result.state).toBe('success');
    expect(calls.platformLinkWithCredential.mock.calls[0]?.[0]).toBe(anonymous);
    expect(calls.platformCreateUserWithEmailAndPassword).not.toHaveBeenCalled();
    expect(trackActivity).toHaveBeenCalledWith(
      expect.objectContaining({ properties: { type: 'password', convertedFromAnonymous: true } }),
      1,
    );
    expect(refreshFirebaseUser).toHaveBeenCalledTimes(1);
  });

  test.each(['auth/operation-not-allowed', 'auth/unknown'])(
    'whose link was stored, but its answer lost, gets in at once: %s',
    async (code) => {
      auth.currentUser = anonymous;
      calls.platformLinkWithCredential.mockRejectedValue(failure(code));
      calls.platformSignInWithEmailAndPassword.mockResolvedValue(signedIn());
      const result = await signUpWithEmail({ ...form, isAnonymous: true });
      expect(result.state).toBe('success');
    },
  );
});

describe('signing in with Google and Apple', () => {
  test('a Google identity that has an account gets in, an Apple one is told', async () => {
    auth.currentUser = anonymous;
    calls.platformLinkWithCredential.mockRejectedValue(failure('auth/credential-already-in-use'));
    calls.platformSignInWithCredential.mockResolvedValue(signedIn({ uid: 'other' }));
    expect(await signUpWithGoogle(true, 'token', 0)).toMatchObject({ state: 'success' });
    calls.platformLinkWithCredential.mockRejectedValueOnce(failure('auth/unknown'));
    expect(await signUpWithGoogle(true, 'token', 0)).toMatchObject({ state: 'success' });
    const apple = { link: true, identityToken: 'token', nonce: '1', legalState: 0 };
    expect(await signUpWithApple(apple)).toEqual({ state: 'error', msg: 'emailInUse' });
  });

  test('an account without an address is refused', async () => {
    calls.platformSignInWithCredential.mockResolvedValue(signedIn({ email: null }));
    expect(await signUpWithGoogle(false, 'token', 0)).toEqual({ state: 'error', msg: 'unknown' });
  });
});

test('proving who one is takes the credential of the own provider', async () => {
  const texts = { invalidPasswordError: 'wrong', otherError: 'other' };
  const reauth = (providerId: string, proof: object) => {
    const user = { email: 'ada@example.com', providerData: [{ providerId }] } as AuthUser;
    return doReauth({ user, ...proof, ...texts });
  };
  expect(await reauth('password', { password: 'secret1' })).toBeUndefined();
  expect(await reauth('password', { password: '' })).toBe('other');
  expect(await reauth('google.com', { password: 'secret1' })).toBe('other');
  expect(await reauth('apple.com', { idToken: 'token' })).toBe('other');
  calls.platformReauthWithCredentials.mockRejectedValue(failure('auth/wrong-password'));
  expect(await reauth('password', { password: 'secret1' })).toBe('wrong');
});
