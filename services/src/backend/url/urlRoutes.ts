import { randomBytes } from 'node:crypto';
import type { Chat } from '@/core/records/chat.ts';
import type { Data } from '~/services/src/stores/records.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import { type RouteContext, type Routes, readId, readText } from '../route.ts';

export const urlRoutes: Routes = { 'POST /v3/url/urlShortener': shorten };

/** Makes a short link to a scene of the caller's, and the document by which it is found again. */
function shorten({ caller, body, chats, address, records }: RouteContext): object {
  const data = (body.data ?? {}) as Data;
  const originalUrl = readText(data, 'originalUrl');
  if (!/^https?:\/\//.test(originalUrl)) {
    throw new ServiceError('INVALID_ARGUMENT', '"originalUrl" is no web address.');
  }
  const linkData = (data.linkData ?? {}) as Data;
  const conversationId = readId(linkData, 'conversationId');
  const chat = records.get<Chat>(`${chats}/${conversationId}`);
  if (!chat?.userIds.includes(caller.uid)) {
    throw new ServiceError('PERMISSION_DENIED', 'Only your own scenes can be shared.', 403);
  }
  const id = randomBytes(6).toString('base64url');
  const shortUrl = `${address}/s/${id}`;
  const link = { shortUrl, originalUrl, createdAt: new Date() };
  const route = readText(linkData, 'route');
  records.write({
    set: `shortenedUrls/${id}`,
    data: { ...link, linkData: { route, conversationId } },
  });
  return { shortUrl };
}
