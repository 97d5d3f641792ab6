import type { Account } from '../auth/accounts.ts';
import type { Stores } from '../stores/stores.ts';
import { check } from '../wire/check.ts';
import { type Body, type BodyName, bodies } from './bodies.ts';

/** What a route has to work with beside its body. */
export interface Surroundings extends Stores {
  /** "chatsNBT", or "chatsDev" for requests to the development API. */
  chats: 'chatsNBT' | 'chatsDev';
  /** The address of documents, files and pages as the caller reaches it, without a "/" at the end. */
  address: string;
}

export type OpenContext<Which extends BodyName> = Surroundings & { body: Body<Which> };

/** `caller` is who asks; the ID token has been checked. */
export type RouteContext<Which extends BodyName = 'nothing'> = OpenContext<Which> & {
  caller: Account;
};

/** The JSON answer; a `ServiceError` becomes a refusal with its sentence. */
type Answer = object | Promise<object>;

export type Route = (
  request: { body: unknown; identify(): Account },
  surroundings: Surroundings,
) => Answer;

/** Routes by method and path: "POST /v3/user/account". */
export type Routes = Record<string, Route>;

/** A route for those who are signed in, with the name of its body's schema. */
export const route =
  <Which extends BodyName>(which: Which, answer: (context: RouteContext<Which>) => Answer): Route =>
  ({ body, identify }, surroundings) =>
    answer({ ...surroundings, caller: identify(), body: check(bodies[which], body) });

/** A route that also answers those who aren't signed in. */
export const openRoute =
  <Which extends BodyName>(which: Which, answer: (context: OpenContext<Which>) => Answer): Route =>
  ({ body }, surroundings) =>
    answer({ ...surroundings, body: check(bodies[which], body) });
