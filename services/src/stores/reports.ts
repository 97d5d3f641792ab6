import { ServiceError } from '../wire/http.ts';
import type { Database } from './sqlite.ts';

const KEPT = 5000;
const LONGEST_REPORT = 64 * 1024;

/** Keeps what the app would tell analytics services, so that nothing leaves this machine. */
export class Reports {
  constructor(private readonly db: Database) {
    db.exec(
      'CREATE TABLE IF NOT EXISTS reports (id INTEGER PRIMARY KEY, time INTEGER, report TEXT)',
    );
  }

  add(report: object): void {
    const text = JSON.stringify(report);
    if (text.length > LONGEST_REPORT) {
      throw new ServiceError('INVALID_ARGUMENT', 'The report is larger than 64 KiB.');
    }
    const { lastInsertRowid } = this.db
      .prepare('INSERT INTO reports (time, report) VALUES (?, ?)')
      .run(Date.now(), text);
    this.db.prepare('DELETE FROM reports WHERE id <= ?').run(Number(lastInsertRowid) - KEPT);
  }

  /** The newest reports, oldest first, each with its time in milliseconds since 1970. */
  list(): object[] {
    return this.db
      .prepare<[], { time: number; report: string }>('SELECT * FROM reports ORDER BY id')
      .all()
      .map(({ time, report }) => ({ time, ...(JSON.parse(report) as object) }));
  }
}
