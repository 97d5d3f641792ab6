import {
  type AppleAuthenticationCredential,
  AppleAuthenticationScope,
  signInAsync,
} from 'expo-apple-authentication';
import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';
import { isLocalMode } from '@/core/config/settings';
import { preparePrompt } from './oauthPrompt';

export type AppleAnswer = {
  identityToken: string;
  /** The raw text whose hash the token holds. */
  nonce: string;
  /** Apple tells it the first time only. */
  name?: string;
};

/** Gives nothing when the learner changed their mind. */
export async function askApple(): Promise<AppleAnswer | undefined> {
  const nonce = drawNonce();
  const hashedNonce = await hash(nonce);
  if (isLocalMode) return askTestIdentity(nonce, hashedNonce);

  const credential = await signIn(hashedNonce);
  if (!credential) return undefined;
  const { identityToken, fullName } = credential;
  if (!identityToken) throw new Error('Apple gave no identity token');
  return { identityToken, nonce, name: fullName?.givenName || fullName?.familyName || undefined };
}

/** A number from 0 up to 10^16, in decimal digits. */
function drawNonce(): string {
  const bytes = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0'));
  return String(BigInt(`0x${bytes.join('')}`) % 10n ** 16n);
}

async function hash(nonce: string): Promise<string> {
  try {
    return await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce);
  } catch (cause) {
    throw new Error('Could not generate hash.', { cause });
  }
}

async function signIn(nonce: string): Promise<AppleAuthenticationCredential | undefined> {
  const requestedScopes = [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME];
  try {
    return await signInAsync({ requestedScopes, nonce });
  } catch (cause) {
    if ((cause as { code?: string }).code === 'ERR_REQUEST_CANCELED') return undefined;
    throw new Error('Apple authentication error', { cause });
  }
}

async function askTestIdentity(nonce: string, hashedNonce: string) {
  const ask = await preparePrompt({ provider: 'apple.com', nonce: hashedNonce });
  const answer = await ask();
  if (answer.type === 'error') throw new Error('The local services gave no identity');
  return answer.type === 'success' ? { identityToken: answer.idToken, nonce } : undefined;
}
