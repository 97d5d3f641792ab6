/**
 * XMLHttpRequest for Node, as much as the client library uses. With it the browser build of the library runs in
 * plain unit tests (its Node build speaks gRPC instead and cannot use this server).
 */
export class NodeXhr {
  readyState = 0;
  status = 0;
  statusText = '';
  responseText = '';
  onreadystatechange: (() => void) | null = null;
  private method = 'GET';
  private url = '';
  private readonly sent = new Headers();
  private received = new Headers();
  private readonly stop = new AbortController();

  open(method: string, url: string): void {
    [this.method, this.url] = [method, url];
    this.enter(1);
  }

  setRequestHeader(name: string, value: string): void {
    this.sent.set(name, value);
  }

  send(body?: string | null): void {
    void this.run(body || undefined).catch(() => {
      if (this.stop.signal.aborted) return;
      this.status = 0;
      this.enter(4);
    });
  }

  abort(): void {
    this.stop.abort();
  }

  getResponseHeader(name: string): string | null {
    return this.received.get(name);
  }

  getAllResponseHeaders(): string {
    return [...this.received].map(([name, value]) => `${name}: ${value}`).join('\r\n');
  }

  private async run(body?: string): Promise<void> {
    const response = await fetch(this.url, {
      method: this.method,
      headers: this.sent,
      body,
      signal: this.stop.signal,
    });
    [this.status, this.statusText, this.received] = [
      response.status,
      response.statusText,
      response.headers,
    ];
    this.enter(2);
    const decoder = new TextDecoder();
    for await (const part of (response.body ?? []) as AsyncIterable<Uint8Array>) {
      this.responseText += decoder.decode(part, { stream: true });
      this.enter(3);
    }
    this.enter(4);
  }

  private enter(state: number): void {
    this.readyState = state;
    if (!this.stop.signal.aborted) this.onreadystatechange?.();
  }
}
