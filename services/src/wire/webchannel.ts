import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import * as v from 'valibot';
import { AnyObject, check } from './check.ts';
import { parseJson, readBody, ServiceError } from './http.ts';

/** The server's end of one open stream. */
export interface Channel {
  /** The headers that the client packed into its first request, names in lower case. */
  readonly headers: ReadonlyMap<string, string>;
  send(message: object): void;
}

/** What the owner of a channel does with it. */
export interface Receiver {
  onMessage(message: object): void;
  onClose(): void;
}

type Acceptor = (channel: Channel) => Receiver;

const KEEPALIVE_MS = 30_000; // told to the client, which gives up after 1.5 times as long a silence
const ORPHAN_MS = 60_000; // a client without a back channel for this long is gone
const MAX_RESPONSE = 1_000_000; // then the client opens a new GET, which frees the memory of both sides

const MOST_EARLY = 10_000; // client messages that may wait for one that they have overtaken
const QUICKEST_KEEPALIVE_MS = 100;

const Digits = v.pipe(v.string(), v.regex(/^\d{1,15}$/, 'This is no number'), v.transform(Number));

const ChannelQuery = v.object({
  /** The stream; without it a new one is opened. */
  SID: v.optional(v.string()),
  TYPE: v.optional(v.string()),
  /** The last server message that the client has seen. */
  AID: v.optional(Digits, '0'),
  /** "1" when the client sees a response only once it is complete. */
  CI: v.optional(v.picklist(['0', '1'])),
  /** How long the client waits for a word. */
  TO: v.optional(v.pipe(Digits, v.minValue(QUICKEST_KEEPALIVE_MS)), String(KEEPALIVE_MS)),
});
type ChannelQuery = v.InferOutput<typeof ChannelQuery>;

/** Text as the client reads it: its length in UTF-16 units, a line feed, the text. */
const chunk = (text: string): string => `${text.length}\n${text}`;

/**
 * The WebChannel transport: two-way streams over plain HTTP requests. The client POSTs its messages (forward
 * channel) and keeps one GET open on which the server writes (back channel). Both directions are numbered, so
 * that a lost request or response is repeated without doubling a message.
 */
export class WebChannelServer {
  private readonly sessions = new Map<string, Session>();

  /** Serves one request of the stream address whose new channels go to `accept`. */
  async handle(
    req: IncomingMessage,
    res: ServerResponse,
    parameters: URLSearchParams,
    accept: Acceptor,
  ): Promise<void> {
    const query = check(ChannelQuery, Object.fromEntries(parameters));
    const body = req.method === 'POST' ? await readBody(req) : '';
    // Looked up only now: a stream may end while a request for it is still arriving.
    const session = this.sessions.get(query.SID ?? '');
    if (query.SID !== undefined && !session) {
      // The client looks for these words anywhere but at the very start, and then opens a new stream.
      res.writeHead(400, { 'Content-Type': 'text/plain' }).end('Error: Unknown SID');
    } else if (query.TYPE === 'terminate') {
      session?.end();
      res.end();
    } else if (req.method === 'GET' && session) {
      session.openBackChannel(res, query);
    } else {
      const { headers, messages } = readForm(body);
      if (session) {
        session.acknowledge(query.AID);
        session.receive(messages);
        reply(res, session.status());
      } else {
        const opened = new Session(headers, accept, (ended) => this.sessions.delete(ended.id));
        this.sessions.set(opened.id, opened);
        reply(res, [[0, ['c', opened.id, '', 8, 12, KEEPALIVE_MS]]]);
        opened.receive(messages);
      }
    }
  }

  /** Tells every client to connect anew; called before the server stops. */
  stop(): void {
    for (const session of this.sessions.values()) session.stop();
  }
}

/** The packed headers of the first request, and the numbered messages of any. */
function readForm(body: string): { headers: Map<string, string>; messages: Map<number, object> } {
  const form = new URLSearchParams(body);
  const headers = new Map<string, string>();
  for (const line of (form.get('headers') ?? '').split('\r\n')) {
    const colon = line.indexOf(':');
    if (colon > 0) headers.set(line.slice(0, colon).toLowerCase(), line.slice(colon + 1));
  }
  const messages = new Map<number, object>();
  const first = check(Digits, form.get('ofs') ?? '0');
  for (const [key, text] of form) {
    const index = /^req(\d+)___data__$/.exec(key)?.[1];
    if (index === undefined) continue;
    messages.set(first + Number(index), check(AnyObject, parseJson(text)));
  }
  if (messages.size > MOST_EARLY) throw tooMany();
  return { headers, messages };
}

const tooMany = () => new ServiceError('INVALID_ARGUMENT', 'Too many messages are waiting.');

function reply(res: ServerResponse, body: unknown): void {
  const text = chunk(JSON.stringify(body));
  res.writeHead(200, { ...STREAM_HEADERS, 'Content-Length': Buffer.byteLength(text) }).end(text);
}

const STREAM_HEADERS = {
  'Content-Type': 'text/plain; charset=utf-8',
  'Cache-Control': 'no-store',
  'X-Content-Type-Options': 'nosniff', // else browsers hold back the first bytes to guess the type
};

class Session implements Channel {
  readonly id = randomUUID();
  private readonly receiver: Receiver;
  private nextMap = 0; // number of the next client message to hand on
  private readonly early = new Map<number, object>(); // client messages that overtook others
  private lastArray = 0; // number of the last server message
  private unacknowledged: { id: number; text: string }[] = [];
  private written = 0; // number of the last server message written to the present back channel
  private back: { res: ServerResponse; room: number } | null = null; // room: how much it may still carry
  private flushing = false;
  private timer: ReturnType<typeof setTimeout>;

  constructor(
    readonly headers: ReadonlyMap<string, string>,
    accept: Acceptor,
    private readonly forget: (session: Session) => void,
  ) {
    this.timer = setTimeout(() => this.end(), ORPHAN_MS);
    this.receiver = accept(this);
  }

  send(message: object): void {
    this.push(JSON.stringify([message]));
  }

  /** Takes the messages of a forward request; each is handed on once, in order. */
  receive(messages: ReadonlyMap<number, object>): void {
    if (this.early.size > MOST_EARLY) throw tooMany();
    for (const [id, message] of messages) if (id >= this.nextMap) this.early.set(id, message);
    for (let next = this.take(); next; next = this.take()) this.receiver.onMessage(next);
  }

  private take(): object | undefined {
    const message = this.early.get(this.nextMap);
    if (message) this.early.delete(this.nextMap++);
    return message;
  }

  acknowledge(lastSeen: number): void {
    this.unacknowledged = this.unacknowledged.filter((entry) => entry.id > lastSeen);
  }

  /** The answer to a forward request: is there a back channel, the last message number, the bytes under way. */
  status(): [number, number, number] {
    return [
      this.back ? 1 : 0,
      this.lastArray,
      this.unacknowledged.reduce((sum, e) => sum + e.text.length, 0),
    ];
  }

  openBackChannel(res: ServerResponse, query: ChannelQuery): void {
    this.back?.res.end();
    const lastSeen = Math.min(query.AID, this.lastArray);
    this.acknowledge(lastSeen);
    this.written = lastSeen;
    const longPolling = query.CI === '1';
    const back = { res, room: longPolling ? 0 : MAX_RESPONSE };
    this.back = back;
    res.writeHead(200, STREAM_HEADERS);
    res.on('close', () => {
      if (this.back === back) this.dropBackChannel();
    });
    // A prompt first write proves to the client that no proxy holds the response back; without it
    // the client falls back to long polling after four round trips.
    if (!longPolling && this.unacknowledged.length === 0) this.push('["noop"]');
    this.keepAlive(query.TO);
    this.flush(); // last, as it may already complete the response
  }

  stop(): void {
    this.push('["stop"]');
    this.flush();
    this.end();
  }

  end(): void {
    clearTimeout(this.timer);
    this.forget(this);
    this.back?.res.end();
    this.back = null;
    this.receiver.onClose();
  }

  private push(text: string): void {
    const id = ++this.lastArray;
    this.unacknowledged.push({ id, text: `[${id},${text}]` });
    if (this.flushing) return;
    this.flushing = true; // messages of one turn travel together
    setImmediate(() => this.flush());
  }

  private flush(): void {
    this.flushing = false;
    const fresh = this.lastArray - this.written;
    if (!this.back || fresh <= 0) return;
    this.written = this.lastArray;
    const text = chunk(
      `[${this.unacknowledged
        .slice(-fresh)
        .map((entry) => entry.text)
        .join(',')}]`,
    );
    this.back.res.write(text);
    this.back.room -= text.length;
    if (this.back.room <= 0) this.dropBackChannel();
  }

  private dropBackChannel(): void {
    this.back?.res.end();
    this.back = null;
    this.wait(ORPHAN_MS, () => this.end());
  }

  private keepAlive(period: number): void {
    this.wait(Math.min(period, KEEPALIVE_MS), () => {
      this.push('["noop"]');
      this.keepAlive(period);
    });
  }

  private wait(ms: number, then: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(then, ms);
  }
}
