import { randomBytes } from 'node:crypto';
import type { Database } from '../stores/sqlite.ts';
import { type Claims, randomToken, sha256, signToken, storedKey, verifyToken } from './tokens.ts';

/** One user. Times are milliseconds since 1970; `password` is the salted hash. */
export interface Account {
  uid: string;
  email: string | null;
  verified: number;
  name: string | null;
  photo: string | null;
  password: string | null;
  created: number;
  lastLogin: number;
}

/** A sign-in method of an outside service that is linked to an account. */
export interface Identity {
  provider: string;
  subject: string;
  uid: string;
  email: string | null;
  name: string | null;
}

/** One sign-in, known by the hash of its refresh token. */
type Session = { hash: string; uid: string; provider: string; authTime: number };

const TOKEN_SECONDS = 3600;

/** Accounts, linked identities and refresh tokens, all in the one data file. */
export class Accounts {
  private readonly key: Buffer;

  constructor(private readonly db: Database) {
    db.exec(`CREATE TABLE IF NOT EXISTS accounts (
               uid TEXT PRIMARY KEY, email TEXT UNIQUE, verified INTEGER NOT NULL, name TEXT,
               photo TEXT, password TEXT, created INTEGER NOT NULL, lastLogin INTEGER NOT NULL);
             CREATE TABLE IF NOT EXISTS identities (
               provider TEXT, subject TEXT, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
               email TEXT, name TEXT, PRIMARY KEY (provider, subject));
             CREATE TABLE IF NOT EXISTS refreshTokens (
               hash TEXT PRIMARY KEY, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
               provider TEXT NOT NULL, authTime INTEGER NOT NULL)`);
    this.key = storedKey(db, 'tokens');
  }

  byId(uid: string): Account | undefined {
    return this.db.prepare<[string], Account>('SELECT * FROM accounts WHERE uid = ?').get(uid);
  }

  byEmail(email: string): Account | undefined {
    return this.db
      .prepare<[string], Account>('SELECT * FROM accounts WHERE email = ?')
      .get(email.toLowerCase());
  }

  create(fields: Partial<Account>): Account {
    const now = Date.now();
    const account: Account = {
      uid: randomBytes(21).toString('base64url'),
      email: null,
      verified: 0,
      name: null,
      photo: null,
      password: null,
      created: now,
      lastLogin: now,
      ...fields,
    };
    this.db
      .prepare<[Account]>(
        `INSERT INTO accounts
         VALUES (@uid, @email, @verified, @name, @photo, @password, @created, @lastLogin)`,
      )
      .run(account);
    return account;
  }

  save(account: Account): Account {
    this.db
      .prepare<[Account]>(
        `UPDATE accounts SET email = @email, verified = @verified, name = @name, photo = @photo,
         password = @password, lastLogin = @lastLogin WHERE uid = @uid`,
      )
      .run(account);
    return account;
  }

  remove(uid: string): void {
    this.db.prepare('DELETE FROM accounts WHERE uid = ?').run(uid);
  }

  identity(provider: string, subject: string): Identity | undefined {
    return this.db
      .prepare<[string, string], Identity>(
        'SELECT * FROM identities WHERE provider = ? AND subject = ?',
      )
      .get(provider, subject);
  }

  identities(uid: string): Identity[] {
    return this.db
      .prepare<[string], Identity>('SELECT * FROM identities WHERE uid = ? ORDER BY rowid')
      .all(uid);
  }

  link(identity: Identity): void {
    this.db
      .prepare<[Identity]>(
        'INSERT INTO identities VALUES (@provider, @subject, @uid, @email, @name)',
      )
      .run(identity);
  }

  unlink(uid: string, provider: string): void {
    this.db.prepare('DELETE FROM identities WHERE uid = ? AND provider = ?').run(uid, provider);
  }

  /** New tokens after a sign-in; the refresh token is stored as a hash only. */
  openSession(
    account: Account,
    provider: string,
  ): { idToken: string; refreshToken: string; expiresIn: string } {
    const refreshToken = randomToken();
    const authTime = Math.floor(Date.now() / 1000);
    const session = { hash: sha256(refreshToken), uid: account.uid, provider, authTime };
    this.db
      .prepare<[Session]>('INSERT INTO refreshTokens VALUES (@hash, @uid, @provider, @authTime)')
      .run(session);
    return {
      idToken: this.idToken(account, session),
      refreshToken,
      expiresIn: String(TOKEN_SECONDS),
    };
  }

  /** A fresh ID token for a refresh token, or null when the token is unknown or was withdrawn. */
  refresh(refreshToken: string): { idToken: string; uid: string; expiresIn: string } | null {
    const session = this.session(sha256(refreshToken));
    const account = session && this.byId(session.uid);
    if (!account) return null;
    const idToken = this.idToken(account, session);
    return { idToken, uid: account.uid, expiresIn: String(TOKEN_SECONDS) };
  }

  /** Withdraws all refresh tokens and their ID tokens, as after a change of password. */
  closeSessions(uid: string): void {
    this.db.prepare('DELETE FROM refreshTokens WHERE uid = ?').run(uid);
  }

  /** The claims of a valid ID token whose account and sign-in still exist, else null. */
  verify(idToken: string): Claims | null {
    const claims = verifyToken(idToken, this.key);
    return claims && this.byId(claims.sub) && !this.isClosed(claims) ? claims : null;
  }

  /** Whether the token would be valid, had its sign-in not been ended. */
  isWithdrawn(idToken: string): boolean {
    const claims = verifyToken(idToken, this.key);
    return claims !== null && this.byId(claims.sub) !== undefined && this.isClosed(claims);
  }

  private isClosed = ({ sid }: Claims): boolean => sid !== undefined && !this.session(sid);

  private session(hash: string): Session | undefined {
    return this.db
      .prepare<[string], Session>('SELECT * FROM refreshTokens WHERE hash = ?')
      .get(hash);
  }

  private idToken(account: Account, { hash, provider, authTime }: Session): string {
    const now = Math.floor(Date.now() / 1000);
    return signToken(
      {
        sub: account.uid,
        jti: randomToken(),
        sid: hash,
        iat: now,
        exp: now + TOKEN_SECONDS,
        auth_time: authTime,
        ...(account.email && { email: account.email, email_verified: !!account.verified }),
        ...(account.name && { name: account.name }),
        firebase: { sign_in_provider: provider },
      },
      this.key,
    );
  }
}
