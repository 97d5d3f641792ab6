import { createHash, createHmac, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import * as v from 'valibot';
import type { Database } from '../stores/sqlite.ts';
import { Name } from '../wire/check.ts';

/** What an ID token of the services states. Times are seconds since 1970. */
export interface Claims {
  sub: string;
  /** Makes each token unique: the client ignores an answer whose ID token equals the one it has. */
  jti: string;
  /** The sign-in that it stems from. Tokens of older runs have none, and end within the hour. */
  sid?: string;
  iat: number;
  exp: number;
  auth_time: number;
  email?: string;
  email_verified?: boolean;
  name?: string;
  firebase: { sign_in_provider: string };
}

/** A random key that stays the same for the life of the data file. */
export function storedKey(db: Database, name: string): Buffer {
  db.exec('CREATE TABLE IF NOT EXISTS secrets (name TEXT PRIMARY KEY, value BLOB NOT NULL)');
  db.prepare('INSERT OR IGNORE INTO secrets VALUES (?, ?)').run(name, randomBytes(32));
  const row = db.prepare<[string], { value: Buffer }>('SELECT value FROM secrets WHERE name = ?');
  return row.get(name)?.value ?? Buffer.alloc(0);
}

const encode = (value: object): string => Buffer.from(JSON.stringify(value)).toString('base64url');
const decode = (text: string): unknown => JSON.parse(Buffer.from(text, 'base64url').toString());
export const seal = (text: string, key: Buffer): string =>
  createHmac('sha256', key).update(text).digest('base64url');

/** Compares secrets without telling by the time taken how much of a guess was right. */
export function isSameSecret(given: string, expected: string): boolean {
  const [a, b] = [Buffer.from(given), Buffer.from(expected)];
  return a.length === b.length && timingSafeEqual(a, b);
}

export function signToken(claims: Claims, key: Buffer): string {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${seal(text, key)}`;
}

/** The claims of a token that the services signed and that has not expired, else null. */
export function verifyToken(token: string, key: Buffer): Claims | null {
  const [header = '', body = '', signature = ''] = token.split('.');
  if (!isSameSecret(signature, seal(`${header}.${body}`, key))) return null;
  const claims = decode(body) as Claims; // the services' own words, as the seal shows
  return claims.exp > Date.now() / 1000 ? claims : null;
}

/** What the services read from a credential of an outside sign-in service. */
const OutsideIdentity = v.object({
  sub: v.pipe(Name, v.nonEmpty()),
  email: v.optional(Name),
  email_verified: v.optional(v.boolean()),
  name: v.optional(Name),
  nonce: v.optional(Name),
});
export type OutsideIdentity = v.InferOutput<typeof OutsideIdentity>;

const TEST_ISSUER = 'local-test';

const TestHeader = v.object({ alg: v.literal('none') });
const TestClaims = v.object({ ...OutsideIdentity.entries, iss: v.literal(TEST_ISSUER) });

/** Makes an unsigned test token; it stands for the token that Google or Apple would give out. */
export function makeTestIdToken(identity: OutsideIdentity): string {
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode({ iss: TEST_ISSUER, ...identity })}.`;
}

/** Accepts our own test tokens only; a real token cannot be checked here and is refused. */
export function readTestIdToken(token: string, rawNonce: string | null): OutsideIdentity | null {
  try {
    const [header = '', body = '', signature] = token.split('.');
    if (signature !== '' || !v.is(TestHeader, decode(header))) return null;
    const identity = v.parse(TestClaims, decode(body));
    if (identity.nonce !== undefined && identity.nonce !== sha256(rawNonce ?? '')) return null;
    return identity;
  } catch {
    return null;
  }
}

export const sha256 = (text: string): string => createHash('sha256').update(text).digest('hex');
export const randomToken = (): string => randomBytes(32).toString('base64url');

const derive = promisify(scrypt) as (
  password: string,
  salt: string,
  length: number,
) => Promise<Buffer>;

/** "salt:hash"; the password itself is never stored. */
export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${(await derive(password, salt, 32)).toString('hex')}`;
}

export async function checkPassword(password: string, stored: string): Promise<boolean> {
  const [salt = '', hash = ''] = stored.split(':');
  return isSameSecret((await derive(password, salt, 32)).toString('hex'), hash);
}
