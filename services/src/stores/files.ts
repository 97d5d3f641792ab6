import type { ServerResponse } from 'node:http';
import { basename } from 'node:path';
import { isSameSecret, randomToken } from '../auth/tokens.ts';
import { ServiceError } from '../wire/http.ts';
import type { Database } from './sqlite.ts';

interface StoredFile {
  type: string;
  token: string;
  content: Buffer;
  updated: number;
}

/** Cloud files: objects in buckets, each downloadable by whoever holds its address with the token. */
export class Files {
  constructor(private readonly db: Database) {
    db.exec(`CREATE TABLE IF NOT EXISTS files (bucket TEXT, path TEXT, type TEXT NOT NULL,
               token TEXT NOT NULL, content BLOB NOT NULL, updated INTEGER NOT NULL,
               PRIMARY KEY (bucket, path))`);
  }

  put(bucket: string, path: string, { type, content }: { type: string; content: Buffer }): void {
    this.db
      .prepare('INSERT OR REPLACE INTO files VALUES (?, ?, ?, ?, ?, ?)')
      .run(bucket, path, type, randomToken(), content, Date.now());
  }

  /** Whether the object is there with just this content. */
  holds(bucket: string, path: string, content: Buffer): boolean {
    const file = this.find(bucket, path);
    return file !== undefined && content.equals(file.content);
  }

  /** The path of the address from which the object can be downloaded; null when there is no object. */
  downloadPath(bucket: string, path: string): string | null {
    const file = this.find(bucket, path);
    return file
      ? `/v0/b/${bucket}/o/${encodeURIComponent(path)}?alt=media&token=${file.token}`
      : null;
  }

  /** Removes everything below a folder, in all buckets. */
  removeFolder(folder: string): void {
    this.db
      .prepare('DELETE FROM files WHERE substr(path, 1, ?) = ?')
      .run(folder.length + 1, `${folder}/`);
  }

  /** The object's description, from which the client builds the download address. */
  describe(bucket: string, path: string): object {
    const file = this.find(bucket, path) ?? notFound();
    return {
      name: path,
      bucket,
      contentType: file.type,
      size: String(file.content.length),
      updated: new Date(file.updated).toISOString(),
      downloadTokens: file.token,
    };
  }

  /**
   * Answers a download; the token in the address stands for the right to see the object. Apple's
   * players take sound only in parts.
   */
  download(
    res: ServerResponse,
    file: { bucket: string; path: string; token: string; range?: string },
  ): void {
    const { type, token, content: whole } = this.find(file.bucket, file.path) ?? notFound();
    if (!isSameSecret(file.token, token)) {
      throw new ServiceError('PERMISSION_DENIED', 'Permission denied.', 403);
    }
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(file.range ?? '') ?? [];
    const start = Number(from ?? 0);
    const isPart = from !== undefined && start < whole.length;
    const content = isPart ? whole.subarray(start, to ? Number(to) + 1 : undefined) : whole;
    const end = start + content.length - 1;
    res.writeHead(isPart ? 206 : 200, {
      'Content-Type': type,
      'Content-Length': content.length,
      'Accept-Ranges': 'bytes',
      ...(isPart && { 'Content-Range': `bytes ${start}-${end}/${whole.length}` }),
      'X-Content-Type-Options': 'nosniff',
      // A stored page runs no script here. Not every browser shows a PDF under that rule.
      ...(type === 'application/pdf'
        ? { 'Content-Disposition': `inline; filename="${encodeURIComponent(basename(file.path))}"` }
        : { 'Content-Security-Policy': 'sandbox' }),
    });
    res.end(content);
  }

  private find(bucket: string, path: string): StoredFile | undefined {
    return this.db
      .prepare<[string, string], StoredFile>('SELECT * FROM files WHERE bucket = ? AND path = ?')
      .get(bucket, path);
  }
}

function notFound(): never {
  throw new ServiceError('NOT_FOUND', 'There is no such file.', 404);
}
