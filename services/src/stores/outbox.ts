import type { Account } from '../auth/accounts.ts';
import { isSameSecret, randomToken, seal, storedKey } from '../auth/tokens.ts';
import type { Database } from './sqlite.ts';

/** The last one goes to the address that an account is to have. */
export type MailKind = 'VERIFY_EMAIL' | 'PASSWORD_RESET' | 'VERIFY_AND_CHANGE_EMAIL';

/** A mail that a real service would send. Times are milliseconds since 1970. */
export interface Mail {
  id: string;
  uid: string;
  kind: MailKind;
  email: string;
  /** The accent code of the language that the learner knows, or empty. */
  language: string;
  sent: number;
  used: number;
}

const VALID_MS = 24 * 3600 * 1000;

/**
 * Keeps mails in place of sending them. The code in a mail works once and for a day. It is worked out
 * from the mail's id, so that no working code stands in the data file.
 */
export class Outbox {
  private readonly key: Buffer;

  constructor(
    private readonly db: Database,
    private readonly announce: (mail: Mail) => void,
  ) {
    db.exec(`CREATE TABLE IF NOT EXISTS mails (
               id TEXT PRIMARY KEY, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
               kind TEXT NOT NULL, email TEXT NOT NULL, language TEXT NOT NULL,
               sent INTEGER NOT NULL, used INTEGER NOT NULL)`);
    this.key = storedKey(db, 'mails');
  }

  send(account: Account, kind: MailKind, language = ''): void {
    const mail: Mail = {
      id: randomToken(),
      uid: account.uid,
      kind,
      email: account.email ?? '',
      language,
      sent: Date.now(),
      used: 0,
    };
    this.db
      .prepare<[Mail]>(
        'INSERT INTO mails VALUES (@id, @uid, @kind, @email, @language, @sent, @used)',
      )
      .run(mail);
    this.announce(mail);
  }

  /** All mails, the newest first. */
  list(): Mail[] {
    return this.db.prepare<[], Mail>('SELECT * FROM mails ORDER BY sent DESC, rowid DESC').all();
  }

  codeOf = (mail: Mail): string => `${mail.id}.${seal(mail.id, this.key)}`;

  isValid = (mail: Mail): boolean => !mail.used && mail.sent + VALID_MS > Date.now();

  /** The mail that holds this code, while the code works. */
  find(code: string): Mail | undefined {
    const id = code.split('.')[0] ?? '';
    const mail = this.db.prepare<[string], Mail>('SELECT * FROM mails WHERE id = ?').get(id);
    return mail && this.isValid(mail) && isSameSecret(code, this.codeOf(mail)) ? mail : undefined;
  }

  /** Ends the code of this mail, and of earlier ones for the same purpose. */
  use(mail: Mail): void {
    this.db
      .prepare('UPDATE mails SET used = 1 WHERE uid = ? AND kind = ?')
      .run(mail.uid, mail.kind);
  }
}
