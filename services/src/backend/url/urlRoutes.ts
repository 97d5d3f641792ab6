import { randomBytes } from 'node:crypto';
import type { Chat } from '@/core/records/chat.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import { type RouteContext, type Routes, route } from '../route.ts';

export const urlRoutes: Routes = { 'POST /v3/url/urlShortener': route('shortLink', shorten) };

/** Makes a short link to a scene of the caller's, and the document by which it is found again. */
function shorten({ caller, body, chats, address, records }: RouteContext<'shortLink'>): object {
  const { originalUrl, linkData } = body.data;
  const chat = records.get<Chat>(`${chats}/${linkData.conversationId}`);
  if (!chat?.userIds.includes(caller.uid)) {
    throw new ServiceError('PERMISSION_DENIED', 'Only your own scenes can be shared.', 403);
  }
  const id = randomBytes(6).toString('base64url');
  const shortUrl = `${address}/s/${id}`;
  const data = { shortUrl, originalUrl, linkData, createdAt: new Date() };
  records.write({ set: `shortenedUrls/${id}`, data });
  return { shortUrl };
}
