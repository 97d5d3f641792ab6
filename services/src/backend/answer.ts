import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as delay } from 'node:timers/promises';
import type { Stores } from '../stores/stores.ts';
import { addressOf, readJson, ServiceError, sendJson, targetOf } from '../wire/http.ts';
import { routes } from './routes.ts';

/** Makes a route slow, or fail with an HTTP status, so that tests can see what the app does then. */
export interface Trouble {
  delayMs?: number;
  status?: number;
}

export interface Backend {
  stores: Stores;
  /** The port of documents, files and pages. */
  servicesPort: number;
  /** By route, such as "POST /v3/user/account". */
  troubles: Map<string, Trouble>;
}

/**
 * Answers a request to the backend. Its address is /<project>/<region>/, then "apiv3" or "apiv3dev" and
 * the route, or the name of a function that stands beside the API.
 */
export async function answerBackend(
  { stores, servicesPort, troubles }: Backend,
  req: IncomingMessage,
  res: ServerResponse,
): Promise<void> {
  const { path } = targetOf(req);
  const match = /^\/[^/]+\/[^/]+(?:\/apiv3(dev)?(\/v3\/.+)|(\/[^/]+))$/.exec(path);
  const name = `${req.method} ${match?.[2] ?? match?.[3]}`;
  const route = Object.hasOwn(routes, name) ? routes[name] : undefined;
  if (!route) throw new ServiceError('NOT_FOUND', `The backend has no ${req.method} ${path}.`, 404);

  const body = await readJson(req);
  const trouble = troubles.get(name);
  if (trouble?.delayMs) await delay(trouble.delayMs);
  if (trouble?.status) {
    throw new ServiceError('UNAVAILABLE', 'This route was told to fail.', trouble.status);
  }

  const chats = match?.[1] ? 'chatsDev' : 'chatsNBT';
  // Asked last, when nothing is left to wait for: the account may have been deleted meanwhile.
  const identify = () => {
    const token = req.headers.authorization?.replace(/^Bearer /, '') ?? '';
    const caller = stores.accounts.byId(stores.accounts.verify(token)?.sub ?? '');
    if (caller) return caller;
    const message = 'Sign in first: the ID token is missing or old.';
    throw new ServiceError('UNAUTHENTICATED', message, 401);
  };
  const address = addressOf(req, servicesPort);
  sendJson(res, 200, await route({ body, identify }, { ...stores, chats, address }));
}
