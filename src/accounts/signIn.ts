import type { AuthCredential } from 'firebase/auth';
import { authFB, emailAuthProvider, googleAuthProvider } from '@/core/backend/backend';
import { mixpanelEvents, signInError, signUpError } from '@/core/config/constants';
import { accountProvider } from '@/core/config/dataNames';
import {
  platformAppleCredential,
  platformCreateUserWithEmailAndPassword,
  platformFetchSignInMethodsForEmail,
  platformLinkWithCredential,
  platformReauthWithCredentials,
  platformSignInAnonymously,
  platformSignInWithCredential,
  platformSignInWithEmailAndPassword,
  type SignInResult,
} from '@/core/platform/cloud/auth';
import { isMobile } from '@/core/platform/device/device';
import type { AuthUser } from '@/core/records/account';
import { getAccountProvider } from '@/core/utils/account';
import { refreshFirebaseUser } from './record/refreshFirebaseUser';
import { trackActivity } from './tracking/tracking';

/** `msg` is a key of `errorMessages`, or a text that is shown as it stands. */
export type SignUpResult =
  { state: 'success'; credentials: SignInResult } | { state: 'error'; msg: string };

/** Each names its text under "components.LoginView.errorMessage."; `alreadyLinked` has none. */
export const errorMessages = {
  credentialsUnknown: 'credentialsUnknown',
  emailInUse: 'emailInUse',
  passwordInUse: 'passwordInUse',
  google: 'google',
  alreadyLinked: 'alreadyLinked',
  unknown: 'unknown',
} as const;

type Provider = (typeof accountProvider)[keyof typeof accountProvider];

/** What the sign-in service calls the providers. */
const signInMethods: Record<Provider, string | undefined> = {
  password: 'password',
  google: 'google.com',
  apple: 'apple.com',
  unknown: undefined,
};

const success = (credentials: SignInResult): SignUpResult => ({
  state: 'success',
  credentials,
});
const failure = (msg: string): SignUpResult => ({ state: 'error', msg });
/** The service's own error may hold tokens, so only its words go into the log. */
export const logFailure = (text: string, error: unknown) =>
  console.error(text, error instanceof Error ? error.message : error);

const codeOf = (error: unknown) => (error as { code?: string } | null)?.code;

export async function signUpWithAnonymous(): Promise<SignUpResult> {
  trackActivity({ mixpanel: true, ads: false, event: mixpanelEvents.userCreatedAnonymously });
  try {
    return success(await platformSignInAnonymously(authFB));
  } catch (error) {
    logFailure('Anonymous sign-in failed:', error);
    return failure('Could not get anonymous credentials');
  }
}

type EmailForm = {
  email: string;
  password: string;
  emailIsValid: boolean;
  passwordIsValid: boolean;
  isLogin: boolean;
  /** The signed-in user is anonymous and keeps their identity. */
  isAnonymous: boolean;
  invalidEmailText: string;
  invalidPasswordText: string;
  /** Whether to load the user afresh after an anonymous one got an address. */
  refreshAfterLink?: boolean;
  legalState: number;
};

export async function signUpWithEmail(form: EmailForm): Promise<SignUpResult> {
  if (!form.emailIsValid) return failure(form.invalidEmailText);
  if (!form.password || (!form.passwordIsValid && !form.isLogin)) {
    return failure(form.invalidPasswordText);
  }
  return form.isLogin ? logIn(form) : createAccount(form);
}

async function logIn({ email, password }: EmailForm): Promise<SignUpResult> {
  try {
    return success(await platformSignInWithEmailAndPassword(authFB, email, password));
  } catch (error) {
    const code = codeOf(error);
    const isRefused = code === signInError.wrongPwd || code === signInError.usrNotFound;
    if (isRefused || (await signsInOtherwise(email))) {
      return failure(errorMessages.credentialsUnknown);
    }
    logFailure('error', error);
    return failure(errorMessages.unknown);
  }
}

/** Whether the account has no password. Services that hide which addresses they know never say so. */
async function signsInOtherwise(email: string): Promise<boolean> {
  const methods = await platformFetchSignInMethodsForEmail(authFB, email);
  return methods.length > 0 && !methods.includes(accountProvider.EMAIL);
}

async function createAccount(form: EmailForm): Promise<SignUpResult> {
  const anonymousUser = form.isAnonymous ? authFB.currentUser : null;
  try {
    const credentials = anonymousUser
      ? await platformLinkWithCredential(anonymousUser, emailCredential(form))
      : await platformCreateUserWithEmailAndPassword(authFB, form.email, form.password);
    reportCreation(accountProvider.EMAIL, anonymousUser !== null, form.legalState);
    if (anonymousUser && form.refreshAfterLink !== false) refreshFirebaseUser(credentials.user);
    return success(credentials);
  } catch (error) {
    return explainFailedCreation(error, form);
  }
}

const emailCredential = ({ email, password }: EmailForm) =>
  emailAuthProvider.credential(email, password);

async function explainFailedCreation(error: unknown, form: EmailForm): Promise<SignUpResult> {
  switch (codeOf(error)) {
    case signUpError.emailInUse:
      return logInToTakenAddress(form);
    case signUpError.credentialsInUse:
      return authFB.currentUser
        ? signUpWithEmail({ ...form, isLogin: true, isAnonymous: false })
        : failure(errorMessages.passwordInUse);
    // An earlier request has linked the address already, and only its answer was lost.
    case signUpError.alreadyLinked:
    case signUpError.notAllowed:
      return logIn(form);
    case signUpError.weakPwd:
      return failure(form.invalidPasswordText);
    default:
      logFailure('Signup Error: ', error);
      return failure(errorMessages.unknown);
  }
}

/** Someone who signs up again with the right password is simply signed in. */
async function logInToTakenAddress({ email, password }: EmailForm): Promise<SignUpResult> {
  const { matches: usesGoogle } = await checkModalityMatches(accountProvider.GOOGLE, email);
  if (usesGoogle) return failure(errorMessages.google);
  try {
    return success(await platformSignInWithEmailAndPassword(authFB, email, password));
  } catch {
    return failure(errorMessages.emailInUse);
  }
}

/** With `link`, an anonymous learner keeps their identity. */
export async function signUpWithGoogle(
  link: boolean,
  idToken: string,
  legalState: number,
): Promise<SignUpResult> {
  const user = authFB.currentUser;
  const anonymousUser = link && user?.isAnonymous ? user : null;
  try {
    const credential = googleAuthProvider.credential(idToken);
    const credentials = await signInOrLink(anonymousUser, credential);
    if (!credentials.user.email) throw new Error('Google User has no email');
    if (isNewUser(credentials)) {
      reportCreation(accountProvider.GOOGLE, anonymousUser !== null, legalState);
    }
    return success(credentials);
  } catch (error) {
    logFailure('error: ', error);
    const code = codeOf(error);
    if (code === signUpError.credentialsInUse) {
      return signInWithGoogle(idToken, errorMessages.emailInUse);
    }
    // After a link whose answer was lost, too, the learner only has to be signed in.
    if (code === signUpError.alreadyLinked) {
      return signInWithGoogle(idToken, errorMessages.alreadyLinked);
    }
    return failure(errorMessages.unknown);
  }
}

async function signInWithGoogle(idToken: string, problem: string): Promise<SignUpResult> {
  try {
    const credential = googleAuthProvider.credential(idToken);
    return success(await platformSignInWithCredential(authFB, credential));
  } catch {
    return failure(problem);
  }
}

/** `nonce` is the raw text whose hash Apple put into the identity token. */
export async function signUpWithApple(sign: {
  link: boolean;
  identityToken: string;
  nonce: string;
  legalState: number;
}): Promise<SignUpResult> {
  try {
    const credential = platformAppleCredential(sign.identityToken, sign.nonce);
    const credentials = await signInOrLink(sign.link ? authFB.currentUser : null, credential);
    if (!credentials.user.email) throw new Error('Apple User has no email');
    if (isNewUser(credentials)) reportCreation(accountProvider.APPLE, sign.link, sign.legalState);
    return success(credentials);
  } catch (error) {
    logFailure('error: ', error);
    const isInUse = codeOf(error) === signUpError.credentialsInUse;
    return failure(isInUse ? errorMessages.emailInUse : errorMessages.unknown);
  }
}

function signInOrLink(user: AuthUser | null, credential: AuthCredential) {
  return user
    ? platformLinkWithCredential(user, credential)
    : platformSignInWithCredential(authFB, credential);
}

function isNewUser({ user, additionalUserInfo }: SignInResult): boolean {
  if (isMobile) return additionalUserInfo.isNewUser;
  return user.metadata.creationTime === user.metadata.lastSignInTime;
}

function reportCreation(type: Provider, convertedFromAnonymous: boolean, legalState: number) {
  const properties = { type, convertedFromAnonymous };
  const event = mixpanelEvents.userCreated;
  trackActivity({ mixpanel: true, ads: false, event, properties }, legalState);
}

/** Whether the address can sign in with that provider. */
export async function checkModalityMatches(
  provider: Provider,
  email: string,
): Promise<{ is: Provider; matches: boolean }> {
  const known: string[] = await platformFetchSignInMethodsForEmail(authFB, email);
  const method = signInMethods[provider];
  return { is: provider, matches: method !== undefined && known.includes(method) };
}

type Proof = {
  user: AuthUser;
  password?: string;
  idToken?: string;
  nonce?: string;
  invalidPasswordError: string;
  otherError: string;
};

/** Has a signed-in learner prove who they are. Gives nothing on success, else the text to show. */
export async function doReauth(proof: Proof): Promise<string | undefined> {
  const credential = credentialOf(proof);
  if (!credential) return proof.otherError;
  try {
    await platformReauthWithCredentials(proof.user, credential);
  } catch (error) {
    return codeOf(error) === signInError.wrongPwd ? proof.invalidPasswordError : proof.otherError;
  }
}

function credentialOf({ user, password, idToken, nonce }: Proof): AuthCredential | undefined {
  switch (getAccountProvider(user)) {
    case accountProvider.GOOGLE:
      return idToken ? googleAuthProvider.credential(idToken) : undefined;
    case accountProvider.EMAIL:
      return password ? emailAuthProvider.credential(user.email ?? '', password) : undefined;
    case accountProvider.APPLE:
      return idToken && nonce ? platformAppleCredential(idToken, nonce) : undefined;
    default:
      return undefined;
  }
}
