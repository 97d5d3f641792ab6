import { accentLanguages } from '@/i18n/languages.ts';
import type { Account } from '../auth/accounts.ts';
import type { Data } from '../stores/records.ts';
import type { Stores } from '../stores/stores.ts';
import { ServiceError } from '../wire/http.ts';

/** What a route has to work with. */
export interface RouteContext extends Stores {
  /** Who asks; the ID token has been checked. */
  caller: Account;
  /** The request's JSON body, as the client sent it: check what you use (`readText`). */
  body: Data;
  /** "chatsNBT", or "chatsDev" for requests to the development API. */
  chats: 'chatsNBT' | 'chatsDev';
  /** The address of documents, files and pages as the caller reaches it, without a "/" at the end. */
  address: string;
}

/** Gives the JSON answer; a `ServiceError` becomes a refusal with its sentence. */
export type Route =
  | ((context: RouteContext) => object | Promise<object>)
  /** For routes that also answer those who aren't signed in. */
  | { forEveryone: (context: Omit<RouteContext, 'caller'>) => object | Promise<object> };

/** Routes by method and path: "POST /v3/user/account". */
export type Routes = Record<string, Route>;

/** A text of the body; the request fails without it. */
export function readText(body: Data, field: string): string {
  const value = body[field];
  if (typeof value === 'string' && value !== '') return value;
  throw new ServiceError('INVALID_ARGUMENT', `The body needs a text in "${field}".`);
}

/** A document's id from the body. An id with "/" would lead to another document. */
export function readId(body: Data, field: string): string {
  const id = readText(body, field);
  if (!id.includes('/')) return id;
  throw new ServiceError('INVALID_ARGUMENT', `"${field}" is no id: it holds a "/".`);
}

/** A language as spoken in one country, such as "enUS"; only those that can be learnt. */
export function readAccent(body: Data, field: string): string {
  const accent = readText(body, field);
  if (Object.hasOwn(accentLanguages, accent)) return accent;
  throw new ServiceError('INVALID_ARGUMENT', `"${field}" is no language code such as "enUS".`);
}
