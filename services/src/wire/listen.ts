import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { allowOrigin, sendError } from './http.ts';

type Answer = (req: IncomingMessage, res: ServerResponse) => Promise<void>;

const LAST_WORDS_MS = 200;

interface Address {
  port: number;
  host: string;
  /** What chooses another port when this one is taken. */
  setting: string;
  /** Answers those who want a socket; without it they are refused. */
  upgrade?: (req: IncomingMessage, socket: Duplex, head: Buffer) => void;
}

/** Opens a port. */
export async function listen(
  { port, host, setting, upgrade }: Address,
  answer: Answer,
): Promise<{ port: number; stop(): Promise<void> }> {
  let isStopping = false;
  const server = createServer((req, res) => {
    if (!allowOrigin(req, res)) {
      res.writeHead(403).end('Only pages of this machine may use the local services.');
    } else if (isStopping) {
      res.writeHead(503, { Connection: 'close' }).end(); // else a client comes back to the dying server
    } else if (req.method === 'OPTIONS') {
      res.writeHead(204).end();
    } else {
      answer(req, res).catch((error) => sendError(res, error));
    }
  });
  server.keepAliveTimeout = 65_000;
  if (upgrade) server.on('upgrade', upgrade);
  await new Promise<void>((resolve, reject) => {
    server
      .once('error', (error: NodeJS.ErrnoException) =>
        reject(error.code === 'EADDRINUSE' ? new Error(explainBusy(port, setting)) : error),
      )
      .listen(port, host, resolve);
  });
  return {
    port: (server.address() as AddressInfo).port,
    async stop() {
      isStopping = true;
      const closed = new Promise((resolve) => server.close(resolve));
      const timer = setTimeout(() => server.closeAllConnections(), LAST_WORDS_MS);
      await closed;
      clearTimeout(timer);
    },
  };
}

const explainBusy = (port: number, setting: string): string =>
  `Port ${port} is in use by another program. ` +
  `Choose another one with ${setting}, such as ${setting}=${port + 100}.`;
