import type { Change, Doc } from '../firestore/documents.ts';
import type { Filter } from '../firestore/schemas.ts';
import { ServiceError } from '../wire/http.ts';

/** Who may do what; `uid` is null for whoever isn't signed in, null documents are missing ones. */
export interface Rules {
  /** See one document. */
  get(uid: string | null, name: string, document: Doc | null): boolean;
  /** See what a query of a collection finds. */
  list(uid: string | null, collection: string, where: Filter | undefined): boolean;
  /** Make one document look different, create or delete it. */
  change(uid: string | null, change: Change): boolean;
  /** Fetch a file. */
  file(uid: string | null, path: string): boolean;
}

/** The rights of one client; each call throws when the rules say no. */
export interface Access {
  get(name: string, document: Doc | null): void;
  list(collection: string, where?: Filter): void;
  change(change: Change): void;
  file(path: string): void;
}

/** `learner` is asked each time: an open connection may outlive the account that opened it. */
export function createAccess(rules: Rules, learner: () => string | null): Access {
  return {
    get: (name, document) => demand(rules.get(learner(), name, document)),
    list: (collection, where) => demand(rules.list(learner(), collection, where)),
    change: (change) => demand(rules.change(learner(), change)),
    file: (path) => demand(rules.file(learner(), path)),
  };
}

function demand(allowed: boolean): void {
  if (allowed) return;
  throw new ServiceError('PERMISSION_DENIED', 'Missing or insufficient permissions.', 403);
}
