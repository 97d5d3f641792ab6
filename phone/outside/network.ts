import { lookup } from 'node:dns';
import type { LookupFunction } from 'node:net';
import { outside } from './outside';

type Answer = (address: URL, request: RequestInit) => Promise<Response> | Response;

/** Who answers for the hosts of the wider world. Nothing leaves this machine. */
export const hosts = new Map<string, Answer>();

async function fetchFromPhone(target: string | URL, request: RequestInit = {}) {
  const address = new URL(String(target));
  if (address.hostname === 'localhost') return outside.fetch(String(address), request);
  const answer = hosts.get(address.hostname);
  if (answer) return answer(address, request);
  console.error(`Nobody expected a request to ${address}.`);
  throw new TypeError('Network request failed');
}

/** The database's build for phones streams through it, and the files' client needs its events. */
class XMLHttpRequest {
  readyState = 0;
  status = 0;
  responseText = '';
  onreadystatechange?: () => void;
  private request = { method: '', address: '', headers: {} as Record<string, string> };
  private received?: Headers;
  private readonly listeners: { type: string; listener: () => void }[] = [];
  private readonly stop = new outside.AbortController();

  open(method: string, address: string) {
    this.request = { method, address, headers: {} };
    this.enter(1);
  }
  setRequestHeader(name: string, value: string) {
    this.request.headers[name] = value;
  }
  getResponseHeader(name: string) {
    return this.received?.get(name) ?? null;
  }
  getAllResponseHeaders() {
    return [...(this.received ?? [])].map((pair) => pair.join(': ')).join('\r\n');
  }
  addEventListener(type: string, listener: () => void) {
    this.listeners.push({ type, listener });
  }
  abort() {
    this.stop.abort();
  }
  get response() {
    return this.responseText;
  }

  async send(body?: string) {
    const outcome = await this.receive(body).then(
      () => 'load',
      () => (this.stop.signal.aborted ? 'abort' : 'error'),
    );
    if (outcome !== 'load') this.status = 0;
    // Also waits for ever when the phone is off.
    await new Promise((resolve) => setTimeout(resolve));
    this.enter(4);
    for (const { type, listener } of this.listeners) if (type === outcome) listener();
  }

  private async receive(body?: string) {
    const { address, ...request } = this.request;
    const { signal } = this.stop;
    const answer = await fetchFromPhone(address, { ...request, body: body || undefined, signal });
    this.status = answer.status;
    this.received = answer.headers;
    this.enter(2);
    const decoder = new outside.TextDecoder();
    const reader = answer.body?.getReader();
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      this.responseText += decoder.decode(part.value, { stream: true });
      this.enter(3);
    }
  }

  private enter(state: number) {
    this.readyState = state;
    if (!this.stop.signal.aborted) this.onreadystatechange?.();
  }
}

/** The line to the speech service. */
export const line = {
  /** Milliseconds until a new socket finds its way. */
  delay: 0,
};

const findWay: LookupFunction = (host, options, found) => {
  setTimeout(() => lookup(host, options, found), line.delay);
};

/** Every socket that the app has opened, with the texts that it sent there. */
export const sockets: { isOpen: () => boolean; texts: string[] }[] = [];

/** Phones name the server itself as the origin. */
function WebSocket(address: string) {
  const socket = new outside.Socket(address, {
    origin: `http://${new URL(address).host}`,
    lookup: findWay,
  });
  const texts: string[] = [];
  const send = socket.send.bind(socket);
  socket.send = (data: string | ArrayBuffer) => {
    if (typeof data === 'string') texts.push(data);
    send(data);
  };
  sockets.push({ isOpen: () => socket.readyState <= socket.OPEN, texts });
  return socket;
}

Object.assign(globalThis, { fetch: fetchFromPhone, XMLHttpRequest, WebSocket });
