import {
  type Auth,
  type AuthCredential,
  applyActionCode,
  createUserWithEmailAndPassword,
  EmailAuthProvider,
  fetchSignInMethodsForEmail,
  getAdditionalUserInfo,
  linkWithCredential,
  OAuthProvider,
  reauthenticateWithCredential,
  signInAnonymously,
  signInWithCredential,
  signInWithEmailAndPassword,
  type User,
  type UserCredential,
  updateEmail,
  updatePassword,
  updateProfile,
} from 'firebase/auth';
import { signInError, signUpError } from '@/core/config/constants';

export type SignInResult = { user: User; additionalUserInfo: { isNewUser: boolean } };

/** What the service says to a wrong password, so as not to tell whether the account exists. */
const REFUSED_PASSWORD = ['auth/invalid-credential', 'auth/invalid-login-credentials'];

function callersCode(code: string | undefined, withPassword: boolean) {
  if (code === 'auth/provider-already-linked') return signUpError.alreadyLinked;
  if (withPassword && code && REFUSED_PASSWORD.includes(code)) return signInError.wrongPwd;
  return code;
}

/** Gives failures the codes that the sign-in screens tell apart. */
async function withCodes<Result>(call: Promise<Result>, withPassword = false): Promise<Result> {
  try {
    return await call;
  } catch (error) {
    const code = callersCode((error as { code?: string }).code, withPassword);
    throw Object.assign(new Error((error as Error).message, { cause: error }), { code });
  }
}

async function signIn(call: Promise<UserCredential>, withPassword = false): Promise<SignInResult> {
  const result = await withCodes(call, withPassword);
  const isNewUser = getAdditionalUserInfo(result)?.isNewUser ?? false;
  return { user: result.user, additionalUserInfo: { isNewUser } };
}

const hasPassword = (credential: AuthCredential) =>
  credential.providerId === EmailAuthProvider.PROVIDER_ID;

export const platformSignInAnonymously = (auth: Auth) => signIn(signInAnonymously(auth));

export const platformSignInWithEmailAndPassword = (auth: Auth, email: string, password: string) =>
  signIn(signInWithEmailAndPassword(auth, email, password), true);

export const platformCreateUserWithEmailAndPassword = (
  auth: Auth,
  email: string,
  password: string,
) => signIn(createUserWithEmailAndPassword(auth, email, password));

/** Adds a way to sign in to an account, which keeps its id. */
export const platformLinkWithCredential = (user: User, credential: AuthCredential) =>
  signIn(linkWithCredential(user, credential));

export const platformSignInWithCredential = (auth: Auth, credential: AuthCredential) =>
  signIn(signInWithCredential(auth, credential), hasPassword(credential));

export const platformReauthWithCredentials = (user: User, credential: AuthCredential) =>
  signIn(reauthenticateWithCredential(user, credential), hasPassword(credential));

export const platformFetchSignInMethodsForEmail = (auth: Auth, email: string) =>
  withCodes(fetchSignInMethodsForEmail(auth, email));

export const platformAppleCredential = (identityToken: string, nonce: string) =>
  new OAuthProvider('apple.com').credential({ idToken: identityToken, rawNonce: nonce });

export const platformUpdateProfile = (user: User, profile: { displayName: string }) =>
  withCodes(updateProfile(user, profile));

export const platformUpdateEmail = (user: User, email: string) =>
  withCodes(updateEmail(user, email));

export const platformUpdatePassword = (user: User, password: string) =>
  withCodes(updatePassword(user, password));

export const platformApplyActionCode = (auth: Auth, code: string) =>
  withCodes(applyActionCode(auth, code));
