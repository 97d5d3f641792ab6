import type { IncomingMessage, ServerResponse } from 'node:http';
import { AuthCalls, ProjectConfig } from './auth/calls.ts';
import { calls } from './firestore/calls.ts';
import { ListenStream } from './firestore/listen.ts';
import { Parent } from './firestore/schemas.ts';
import { openWriteStream } from './firestore/write.ts';
import { sendDownloadPage } from './pages/downloadPage.ts';
import { changeLegalText, type LegalText, sendLegalPage } from './pages/legalPage.ts';
import { sendPasswordPage, sendVerifyPage } from './pages/mailPages.ts';
import { sendOutbox } from './pages/outboxPage.ts';
import { escapeHtml, sendPage } from './pages/page.ts';
import { sendTestSignIn } from './pages/testSignIn.ts';
import { type Access, createAccess, type Rules } from './rules/access.ts';
import type { Stores } from './stores/stores.ts';
import { AnyObject, check, Name } from './wire/check.ts';
import { readBody, readJson, ServiceError, sendJson, targetOf, toWireError } from './wire/http.ts';
import type { Channel, Receiver, WebChannelServer } from './wire/webchannel.ts';

interface Request {
  req: IncomingMessage;
  res: ServerResponse;
  query: URLSearchParams;
  /** What the brackets of the address hold. */
  parts: string[];
}

type Address = [method: string, path: RegExp, serve: (request: Request) => void | Promise<void>];

/** What the client library asks for: documents, sign-in and files. */
export function libraryAddresses(
  { documents, accounts, files, outbox }: Stores,
  channels: WebChannelServer,
  rules: Rules,
): Address[] {
  const auth = new AuthCalls(accounts, outbox);

  /** The rights of whoever sent this header. A bad token is an error; none means "signed out". */
  function accessOf(authorization: string | undefined): Access {
    const token = authorization?.replace(/^(Bearer|Firebase) /, '');
    const uid = token ? accounts.verify(token)?.sub : null;
    if (uid === undefined) {
      throw new ServiceError('UNAUTHENTICATED', 'Invalid or expired ID token.', 401);
    }
    return createAccess(rules, () => (uid !== null && accounts.byId(uid) ? uid : null));
  }

  function openStream(kind: string, channel: Channel): Receiver {
    try {
      const access = accessOf(channel.headers.get('authorization'));
      return kind === 'Listen'
        ? new ListenStream(channel, documents, access)
        : openWriteStream(channel, documents, access);
    } catch (error) {
      channel.send({ error: toWireError(error) });
      return { onMessage() {}, onClose() {} };
    }
  }

  return [
    [
      'GET|POST',
      /^\/google\.firestore\.v1\.Firestore\/(Listen|Write)\/channel$/,
      ({ req, res, query, parts: [kind = ''] }) =>
        channels.handle(req, res, query, (channel) => openStream(kind, channel)),
    ],
    [
      'POST',
      /^\/v1\/(projects\/[^:]+):(\w+)$/,
      async ({ req, res, parts: [parent = '', method = ''] }) => {
        const access = accessOf(req.headers.authorization);
        const call = Object.hasOwn(calls, method) ? calls[method] : undefined;
        if (!call) throw new ServiceError('UNIMPLEMENTED', `There is no call "${method}".`, 501);
        const body = await readJson(req);
        sendJson(res, 200, call({ parent: check(Parent, parent), body, documents, access }));
      },
    ],
    [
      'POST',
      /^\/identitytoolkit\.googleapis\.com\/v1\/accounts:(\w+)$/,
      async ({ req, res, parts: [method = ''] }) =>
        sendJson(res, 200, await auth.call(method, await readJson(req))),
    ],
    [
      'PATCH',
      /^\/emulator\/v1\/projects\/[^/]+\/config$/,
      async ({ req, res }) => {
        const { emailPrivacyConfig } = check(ProjectConfig, await readJson(req));
        auth.hidesAddresses = emailPrivacyConfig.enableImprovedEmailPrivacy;
        sendJson(res, 200, { emailPrivacyConfig });
      },
    ],
    [
      'POST',
      /^\/securetoken\.googleapis\.com\/v1\/token$/,
      async ({ req, res }) => {
        const form = new URLSearchParams(await readBody(req));
        sendJson(res, 200, auth.token(form.get('refresh_token') ?? ''));
      },
    ],
    [
      'GET',
      /^\/v0\/b\/([^/]+)\/o\/([^/]+)$/,
      ({ req, res, query, parts: [bucket = '', path = ''] }) => {
        if (query.get('alt') === 'media') {
          const { range } = req.headers;
          files.download(res, { bucket, path, token: query.get('token') ?? '', range });
          return;
        }
        accessOf(req.headers.authorization).file(path);
        sendJson(res, 200, files.describe(bucket, path));
      },
    ],
  ];
}

/** The services' own pages and values. */
export function ownAddresses({ records, outbox, reports }: Stores): Address[] {
  return [
    ['GET', /^\/outbox$/, ({ res }) => sendOutbox(res, outbox)],
    ['GET', /^\/verify$/, ({ res }) => sendVerifyPage(res)],
    ['GET', /^\/password$/, ({ res }) => sendPasswordPage(res)],
    [
      'GET',
      /^\/(terms-of-service|privacy-policy)$/,
      ({ res, parts: [text] }) => sendLegalPage(res, text as LegalText, records),
    ],
    [
      'POST',
      /^\/(terms-of-service|privacy-policy)$/,
      ({ res, parts: [text] }) => {
        changeLegalText(text as LegalText, records);
        res.writeHead(204).end();
      },
    ],
    ['GET', /^\/test-sign-in$/, ({ req, res, query }) => sendTestSignIn(req, res, query)],
    ['GET', /^\/tryit$/, ({ res }) => sendDownloadPage(res)],
    [
      'GET',
      /^\/remoteConfig$/,
      ({ res }) => sendJson(res, 200, records.get('remoteConfig/values')),
    ],
    ['GET', /^\/reports$/, ({ res }) => sendJson(res, 200, reports.list())],
    [
      'POST',
      /^\/reports$/,
      async ({ req, res }) => {
        reports.add(check(AnyObject, await readJson(req)));
        res.writeHead(204).end();
      },
    ],
    [
      'GET',
      /^\/s\/([\w-]+)$/,
      ({ res, parts: [id = ''] }) => {
        const link = records.get<{ originalUrl: string }>(`shortenedUrls/${id}`);
        if (!link)
          throw new ServiceError(
            'NOT_FOUND',
            'The scene behind this link was deleted. Ask for a new one.',
            404,
          );
        res.writeHead(302, { Location: link.originalUrl }).end();
      },
    ],
  ];
}

/** Answers a request. Who opened the address in a browser reads a failure on a page, too. */
export async function serve(
  addresses: readonly Address[],
  req: IncomingMessage,
  res: ServerResponse,
): Promise<void> {
  try {
    await answerAt(addresses, req, res);
  } catch (error) {
    if (res.headersSent || !req.headers.accept?.includes('text/html')) throw error;
    const { code, message } = toWireError(error);
    const body = `<p>${escapeHtml(message)}</p>`;
    sendPage(res, { title: "This page can't be shown", body, status: code });
  }
}

/** Finds the address that was asked for and lets it answer. */
async function answerAt(
  addresses: readonly Address[],
  req: IncomingMessage,
  res: ServerResponse,
): Promise<void> {
  const { path, query } = targetOf(req);
  for (const [method, pattern, answer] of addresses) {
    const match = method.split('|').includes(req.method ?? '') ? pattern.exec(path) : null;
    if (!match) continue;
    const parts = match.slice(1).map((part) => check(Name, decodeURIComponent(part)));
    await answer({ req, res, query, parts });
    return;
  }
  throw new ServiceError('NOT_FOUND', `There is no address ${path}.`, 404);
}
