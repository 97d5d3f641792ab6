import type { Access } from '../rules/access.ts';
import { toWireError } from '../wire/http.ts';
import type { Channel, Receiver } from '../wire/webchannel.ts';
import type { Change, Commit, Doc, Documents } from './documents.ts';
import { Query, type Selection, type StructuredQuery, singleDocument } from './query.ts';
import { formatTime } from './values.ts';

interface TargetRequest {
  targetId: number;
  query?: { parent: string; structuredQuery: StructuredQuery };
  documents?: { documents: string[] };
  resumeToken?: string;
  readTime?: string;
}

interface ListenRequest {
  addTarget?: TargetRequest;
  removeTarget?: number;
}

/** One query or document that the client watches, and the documents it was told of. */
interface Target {
  selection: Selection;
  shown: Set<string>;
  /** Throws when the client may not see the document as it is now. */
  check(doc: Doc | null): void;
}

/** A document as the client expects it. */
export const toWire = (doc: Doc): object => ({
  name: doc.name,
  fields: doc.fields,
  createTime: formatTime(doc.created),
  updateTime: formatTime(doc.updated),
});

/** The Listen stream of one client: any number of targets, kept up to date until it closes. */
export class ListenStream implements Receiver {
  private readonly targets = new Map<number, Target>();
  private readonly stopListening: () => void;

  constructor(
    private readonly channel: Channel,
    private readonly documents: Documents,
    private readonly access: Access,
  ) {
    this.stopListening = documents.onCommit((commit) => this.onCommit(commit));
  }

  onMessage(message: object): void {
    const { addTarget, removeTarget } = message as ListenRequest;
    if (addTarget) {
      const id = addTarget.targetId;
      this.attempt(id, () => this.add(id, addTarget));
    }
    if (removeTarget !== undefined) {
      this.targets.delete(removeTarget);
      this.sendTarget('REMOVE', removeTarget);
    }
  }

  onClose(): void {
    this.stopListening();
  }

  /** When something fails, the target alone ends; the stream and its other targets go on. */
  private attempt(id: number, work: () => void): void {
    try {
      work();
    } catch (error) {
      const { status, message } = toWireError(error);
      this.targets.delete(id);
      this.sendTarget('REMOVE', id, { cause: { code: RPC_CODES[status] ?? 13, message } });
    }
  }

  private add(id: number, request: TargetRequest): void {
    const target = createTarget(request, this.access);
    const found = target.selection.read(this.documents);
    target.check(found[0] ?? null);
    for (const doc of found) target.shown.add(doc.name);
    this.targets.set(id, target);
    this.sendTarget('ADD', id);
    // A client that comes back holds old results. They are replaced as a whole, not patched.
    if (request.resumeToken || request.readTime) this.sendTarget('RESET', id);
    for (const doc of found) this.sendDocument(doc, id, 'targetIds');
    const time = this.documents.now();
    this.sendTarget('CURRENT', id, snapshot(time));
    this.channel.send({ targetChange: snapshot(time) });
  }

  private onCommit({ changes, time }: Commit): void {
    let touched = false;
    for (const [id, target] of this.targets) {
      const relevant = changes.filter((change) => target.selection.concerns(change.name));
      if (relevant.length === 0) continue;
      touched = true;
      this.attempt(id, () => this.update(id, target, relevant, time));
    }
    // Only this message makes the client show what it received before.
    if (touched) this.channel.send({ targetChange: snapshot(time) });
  }

  private update(id: number, target: Target, changes: readonly Change[], time: number): void {
    const { selection, shown } = target;
    const changed = new Map(changes.map((change) => [change.name, change.after]));
    for (const doc of changed.values()) target.check(doc);
    // With a limit, one change can move other documents in or out: read the result again.
    const inside = selection.limited
      ? selection.read(this.documents)
      : [...changed.values()].flatMap((doc) => (doc && selection.matches(doc) ? [doc] : []));
    const names = new Set(inside.map((doc) => doc.name));
    for (const name of selection.limited ? [...shown] : changed.keys()) {
      if (names.has(name) || !shown.delete(name)) continue;
      const doc = changed.has(name) ? changed.get(name) : this.documents.get(name);
      if (doc) this.sendDocument(doc, id, 'removedTargetIds');
      else this.channel.send(deletion(name, id, time));
    }
    for (const doc of inside) {
      if (shown.has(doc.name) && !changed.has(doc.name)) continue;
      shown.add(doc.name);
      this.sendDocument(doc, id, 'targetIds');
    }
  }

  private sendDocument(doc: Doc, id: number, list: 'targetIds' | 'removedTargetIds'): void {
    this.channel.send({ documentChange: { document: toWire(doc), [list]: [id] } });
  }

  private sendTarget(targetChangeType: string, id: number, more: object = {}): void {
    this.channel.send({ targetChange: { targetChangeType, targetIds: [id], ...more } });
  }
}

function createTarget(request: TargetRequest, access: Access): Target {
  if (!request.query) {
    const name = request.documents?.documents[0] ?? '';
    const check = (doc: Doc | null): void => access.get(name, doc);
    return { selection: singleDocument(name), shown: new Set(), check };
  }
  const { parent, structuredQuery } = request.query;
  const selection = new Query(parent, structuredQuery);
  access.list(selection.collection, structuredQuery.where);
  return { selection, shown: new Set(), check() {} };
}

const deletion = (name: string, id: number, time: number): object => ({
  documentDelete: { document: name, readTime: formatTime(time), removedTargetIds: [id] },
});

const snapshot = (time: number): object => ({
  readTime: formatTime(time),
  resumeToken: Buffer.from(String(time)).toString('base64'),
});

const RPC_CODES: Record<string, number> = {
  INVALID_ARGUMENT: 3,
  PERMISSION_DENIED: 7,
  UNIMPLEMENTED: 12,
  INTERNAL: 13,
};
