import type { IncomingMessage, ServerResponse } from 'node:http';
import { isIP } from 'node:net';

/** A failure that is reported to the client with a status it knows. */
export class ServiceError extends Error {
  constructor(
    readonly status: string,
    message: string,
    readonly httpStatus = 400,
  ) {
    super(message);
  }
}

/** A failure as every call of the services reports it. */
export function toWireError(error: unknown): { code: number; message: string; status: string } {
  if (error instanceof ServiceError) {
    return { code: error.httpStatus, message: error.message, status: error.status };
  }
  if (error instanceof URIError) {
    return { code: 400, message: 'The address is not readable.', status: 'INVALID_ARGUMENT' };
  }
  console.error(error);
  return { code: 500, message: 'Internal error', status: 'INTERNAL' };
}

export function sendError(res: ServerResponse, error: unknown): void {
  const known = toWireError(error);
  if (res.headersSent) res.destroy();
  else sendJson(res, known.code, { error: known });
}

const MAX_BODY = 12 * 1024 * 1024;

/**
 * Reads a request body as text; refuses bodies above 12 MiB. The rest of such a body is taken in and
 * dropped: a client that is cut off while sending never sees the refusal.
 */
export async function readBody(req: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of req as AsyncIterable<Buffer>) {
    size += part.length;
    if (size <= MAX_BODY) parts.push(part);
    else parts.length = 0;
  }
  if (size > MAX_BODY) {
    throw new ServiceError('INVALID_ARGUMENT', 'The request is larger than 12 MiB.', 413);
  }
  return Buffer.concat(parts).toString('utf8');
}

/** Reads a JSON object; an empty body counts as an empty object. */
export async function readJson<T extends object>(req: IncomingMessage): Promise<T> {
  const text = await readBody(req);
  const value = text ? parseJson(text) : {};
  if (!value || typeof value !== 'object' || Array.isArray(value)) {
    throw new ServiceError('INVALID_ARGUMENT', 'The body is not a JSON object.');
  }
  return value as T;
}

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new ServiceError('INVALID_ARGUMENT', 'The body is not JSON.');
  }
}

export function sendJson(res: ServerResponse, httpStatus: number, body: unknown): void {
  res.writeHead(httpStatus, { 'Content-Type': 'application/json; charset=utf-8' });
  res.end(JSON.stringify(body));
}

/** Names that lead to this machine or network, whatever a name server says. */
const isLocalName = (name: string): boolean =>
  /^localhost$|\.(localhost|local)$/.test(name) || isIP(name.replace(/^\[|\]$/g, '')) !== 0;

/**
 * Whether a page of this address may use the services: one of this machine, also under the name or
 * number that it has in its network.
 */
export function isOwnPage(address: string, req: IncomingMessage): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  if (protocol !== 'http:' && protocol !== 'https:') return false;
  const isLoopback = /^(localhost|.+\.localhost|127\.0\.0\.1|\[::1\])$/.test(hostname);
  return isLoopback || (isLocalName(hostname) && hostname === hostOf(req));
}

const hostOf = (req: IncomingMessage): string =>
  (req.headers.host ?? 'localhost').replace(/:\d+$/, '').toLowerCase();

/** The address under which the client reached this machine, with another port. */
export const addressOf = (req: IncomingMessage, port: number): string =>
  `http://${hostOf(req)}:${port}`;

/**
 * Answers the browser's questions about other origins; false when the request must be refused. The
 * client sends credentials, so the exact origin has to be named. A request for a foreign host name
 * comes from a page that had its own name point to this machine.
 */
export function allowOrigin(req: IncomingMessage, res: ServerResponse): boolean {
  if (!isLocalName(hostOf(req))) return false;
  const origin = req.headers.origin;
  if (origin === undefined) return true; // no page of another origin
  if (!isOwnPage(origin, req)) return false;
  res.setHeader('Access-Control-Allow-Origin', origin);
  res.setHeader('Access-Control-Allow-Credentials', 'true');
  res.setHeader('Access-Control-Expose-Headers', 'X-Client-Wire-Protocol, X-HTTP-Session-Id');
  res.setHeader('Vary', 'Origin');
  if (req.method === 'OPTIONS') {
    const wanted = req.headers['access-control-request-headers'] ?? '';
    res.setHeader('Access-Control-Allow-Methods', 'GET, POST, DELETE, OPTIONS');
    res.setHeader('Access-Control-Allow-Headers', wanted);
    res.setHeader('Access-Control-Max-Age', '7200');
  }
  return true;
}
