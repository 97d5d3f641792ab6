import { randomBytes } from 'node:crypto';
import { isSameSecret, seal } from '../auth/tokens.ts';

const LIFETIME = 10 * 60 * 1000;

/** New in each run: the app asks for another token when one is refused. */
const key = randomBytes(32);

/** Lets its holder use the speech service for ten minutes. */
export function createSpeechToken(): object {
  const end = String(Date.now() + LIFETIME);
  return { token: `${end}.${seal(end, key)}`, region: 'local' };
}

export function isSpeechToken(token: string): boolean {
  const [end = '', signature = ''] = token.split('.');
  return isSameSecret(signature, seal(end, key)) && Number(end) > Date.now();
}
