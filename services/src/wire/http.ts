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
  // A page that is closed breaks off what it was sending.
  if (!(error instanceof Error && error.message === 'aborted')) console.error(error);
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

/** Reads JSON, which is still to be checked; an empty body counts as an empty object. */
export const readJson = async (req: IncomingMessage): Promise<unknown> =>
  parseJson((await readBody(req)) || '{}');

/** Room for the deepest document; whatever walks through JSON can rely on it. */
const DEEPEST_JSON = 100;
/** Checking more would keep everybody else waiting. */
const MOST_JSON_VALUES = 200_000;

export function parseJson(text: string): unknown {
  let json: unknown;
  try {
    json = JSON.parse(text);
  } catch {
    throw new ServiceError('INVALID_ARGUMENT', 'The body is not JSON.');
  }
  let count = 0;
  const isSmall = (value: unknown, depth: number): boolean =>
    ++count <= MOST_JSON_VALUES &&
    depth <= DEEPEST_JSON &&
    (typeof value !== 'object' ||
      Object.values(value ?? {}).every((member) => isSmall(member, depth + 1)));
  if (isSmall(json, 0)) return json;
  throw new ServiceError('INVALID_ARGUMENT', 'The JSON is too deep or has too many parts.');
}

export function sendJson(res: ServerResponse, httpStatus: number, body: unknown): void {
  res.writeHead(httpStatus, { 'Content-Type': 'application/json; charset=utf-8' });
  res.end(JSON.stringify(body));
}

/** The path and the query of a request, split by hand: not everything that is sent is a URL. */
export function targetOf(req: IncomingMessage): { path: string; query: URLSearchParams } {
  const [path = '', ...query] = (req.url ?? '/').split('?');
  return { path, query: new URLSearchParams(query.join('?')) };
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
 * Refuses pages of other machines. A request for a foreign host name comes from a page that had its
 * own name point to this machine.
 */
export function demandOwnPage(req: IncomingMessage): void {
  const { origin } = req.headers;
  if (isLocalName(hostOf(req)) && (origin === undefined || isOwnPage(origin, req))) return;
  const message = 'Only pages of this machine may use the local services.';
  throw new ServiceError('PERMISSION_DENIED', message, 403);
}

/** Answers the browser's questions about other origins: credentials need the exact one named. */
export function allowOrigin(req: IncomingMessage, res: ServerResponse): void {
  const { origin } = req.headers;
  if (origin === undefined) return;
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
}
