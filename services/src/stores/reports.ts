import type { Database } from './sqlite.ts';

const KEPT = 5000;

/** Keeps what the app would tell analytics services, so that nothing leaves this machine. */
export class Reports {
  constructor(private readonly db: Database) {
    db.exec(
      'CREATE TABLE IF NOT EXISTS reports (id INTEGER PRIMARY KEY, time INTEGER, report TEXT)',
    );
  }

  add(report: object): void {
    const { lastInsertRowid } = this.db
      .prepare('INSERT INTO reports (time, report) VALUES (?, ?)')
      .run(Date.now(), JSON.stringify(report));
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
