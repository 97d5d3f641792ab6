import type { Access } from '../rules/access.ts';
import { check } from '../wire/check.ts';
import { toWireError } from '../wire/http.ts';
import type { Channel, Receiver } from '../wire/webchannel.ts';
import type { Change, Doc, Documents, Watcher } from './documents.ts';
import { Query, type Selection, singleDocument } from './query.ts';
import { ListenRequest, TargetRequest } from './schemas.ts';
import { formatTime } from './values.ts';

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
  private readonly targets = new Map<number, Target & { stopWatching(): void }>();

  constructor(
    private readonly channel: Channel,
    private readonly documents: Documents,
    private readonly access: Access,
  ) {}

  onMessage(message: object): void {
    try {
      const { addTarget, removeTarget } = check(ListenRequest, message);
      if (addTarget) {
        const id = addTarget.targetId;
        this.attempt(id, () => this.add(id, check(TargetRequest, addTarget)));
      } else if (removeTarget !== undefined) {
        this.remove(removeTarget);
        this.sendTarget('REMOVE', removeTarget);
      }
    } catch (error) {
      this.channel.send({ error: toWireError(error) });
    }
  }

  onClose(): void {
    for (const id of this.targets.keys()) this.remove(id);
  }

  private remove(id: number): void {
    this.targets.get(id)?.stopWatching();
    this.targets.delete(id);
  }

  /** When something fails, the target alone ends; the stream and its other targets go on. */
  private attempt(id: number, work: () => void): void {
    try {
      work();
    } catch (error) {
      const { status, message } = toWireError(error);
      this.remove(id);
      this.sendTarget('REMOVE', id, { cause: { code: RPC_CODES[status] ?? 13, message } });
    }
  }

  private add(id: number, request: TargetRequest): void {
    const target = createTarget(request, this.access);
    const found = target.selection.read(this.documents);
    target.check(found[0] ?? null);
    for (const doc of found) target.shown.add(doc.name);
    this.remove(id);
    const stopWatching = this.documents.watch(target.selection.place, this.onCommit);
    this.targets.set(id, { ...target, stopWatching });
    this.sendTarget('ADD', id);
    // A client that comes back holds old results. They are replaced as a whole, not patched.
    if (request.resumeToken || request.readTime) this.sendTarget('RESET', id);
    for (const doc of found) this.sendDocument(doc, id, 'targetIds');
    const time = this.documents.now();
    this.sendTarget('CURRENT', id, snapshot(time));
    this.channel.send({ targetChange: snapshot(time) });
  }

  private readonly onCommit: Watcher = (time, changes) => {
    for (const [id, target] of this.targets) {
      const relevant = changes.get(target.selection.place);
      if (relevant) this.attempt(id, () => this.update(id, target, relevant, time));
    }
    // Only this message makes the client show what it received before.
    this.channel.send({ targetChange: snapshot(time) });
  };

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
    const selection = singleDocument(name);
    return { selection, shown: new Set(), check: (doc) => access.get(name, doc) };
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
