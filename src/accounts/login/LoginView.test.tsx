import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { AuthUser } from '@/core/records/account';
import { getString } from '@/core/storage/keyValueStore';
import { signUpWithApple, signUpWithEmail } from '../signIn';
import { LoginView } from './LoginView';
import { askApple } from './prompts';

// These tests run as the iOS app does, the only one with a button for Apple.
jest.mock('../signIn', () => ({
  errorMessages: { credentialsUnknown: 'credentialsUnknown', unknown: 'unknown' },
  logFailure: jest.fn(),
  signUpWithApple: jest.fn(),
  signUpWithEmail: jest.fn(),
}));
jest.mock('./prompts', () => ({
  hasGoogle: true,
  warmUpGoogle: () => () => {},
  askApple: jest.fn(),
}));
jest.mock('@/core/backend/dataOperations', () => ({}));
jest.mock('../PasswordResetModal', () => ({ PasswordResetModal: () => null }));

const anonymous = { uid: 'ada', isAnonymous: true } as AuthUser;
const form = { password: 'secret1', setPassword: jest.fn(), user: anonymous };
const signupForm = {
  ...form,
  loginRenderMethod: 'signup',
  signupModal: false,
  email: 'ada@example.com',
  setEmail: jest.fn(),
} as const;

const has = (text: string) => screen.queryByText(text) !== null;

test.each([
  ['password', { Continue: true, 'Continue with Google': false, 'Continue with Apple': false }],
  ['google', { Continue: false, 'Continue with Google': true, 'Continue with Apple': false }],
  ['apple', { Continue: false, 'Continue with Google': false, 'Continue with Apple': true }],
])('proving who one is offers a %s user only their own way', (accountProvider, expected) => {
  render(<LoginView {...form} {...{ accountProvider }} loginRenderMethod="reauthenticate" />);
  const offered = Object.keys(expected).map((label) => [label, has(label)]);
  expect(Object.fromEntries(offered)).toEqual(expected);
  expect(screen.queryByPlaceholderText('Password') !== null).toBe(accountProvider === 'password');
  expect(has('Log in')).toBe(false);
});

test('Apple signs an anonymous learner up, once they have not changed their mind', async () => {
  const onSignupSuccess = jest.fn();
  render(<LoginView {...signupForm} onSignupSuccess={onSignupSuccess} />);
  const press = () => fireEvent.press(screen.getByText('Continue with Apple'));

  jest.mocked(askApple).mockResolvedValueOnce(undefined);
  press();
  await waitFor(() => expect(screen.getByText('Continue with Apple')).toBeEnabled());
  expect(signUpWithApple).not.toHaveBeenCalled();
  expect(screen.queryByRole('alert')).toBeNull();

  const credentials = { user: anonymous, additionalUserInfo: { isNewUser: true } };
  jest.mocked(signUpWithApple).mockResolvedValue({ state: 'success', credentials });
  const identity = { identityToken: 'token', nonce: '42' };
  jest.mocked(askApple).mockResolvedValueOnce({ ...identity, name: 'Ada' });
  press();
  await waitFor(() => expect(onSignupSuccess).toHaveBeenCalledWith(credentials));
  expect(signUpWithApple).toHaveBeenCalledWith({ ...identity, link: true, legalState: -1 });
  expect(getString('userName')).toBe('Ada');
});

test('when the record of a new learner fails, the form says so and can be sent again', async () => {
  const credentials = { user: anonymous, additionalUserInfo: { isNewUser: true } };
  jest.mocked(signUpWithEmail).mockResolvedValue({ state: 'success', credentials });
  const onSignupSuccess = jest.fn().mockRejectedValueOnce(new Error('no backend'));
  render(<LoginView {...signupForm} onSignupSuccess={onSignupSuccess} />);
  fireEvent.press(screen.getByTestId('signupButton'));
  expect(await screen.findByRole('alert')).toHaveTextContent(/unknown error/);
  fireEvent.press(screen.getByTestId('signupButton'));
  // A screen reader says only what comes.
  expect(screen.queryByRole('alert')).toBeNull();
  await waitFor(() => expect(onSignupSuccess).toHaveBeenCalledTimes(2));
  expect(screen.getByTestId('signupButton')).toBeDisabled();
});

test('Apple may still answer when a try by e-mail has failed', async () => {
  const failure = { state: 'error', msg: 'unknown' } as const;
  const answers: ((identity: object) => void)[] = [];
  const held = () => new Promise<never>((resolve) => answers.push(resolve as () => void));
  jest.mocked(askApple).mockImplementation(held);
  jest.mocked(signUpWithEmail).mockImplementation(held);
  jest.mocked(signUpWithApple).mockReset().mockResolvedValue(failure);
  render(<LoginView {...signupForm} />);
  fireEvent.press(screen.getByText('Continue with Apple'));
  fireEvent.press(screen.getByTestId('signupButton'));

  const [apple, email] = answers;
  await act(async () => email?.(failure));
  await act(async () => apple?.({ identityToken: 'token', nonce: '42' }));
  expect(signUpWithApple).toHaveBeenCalledTimes(1);
});
