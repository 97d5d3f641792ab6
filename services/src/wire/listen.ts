import { createServer, type IncomingMessage, type ServerResponse, STATUS_CODES } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { allowOrigin, demandOwnPage, sendError, toWireError } from './http.ts';

type Answer = (req: IncomingMessage, res: ServerResponse) => Promise<void>;

const LAST_WORDS_MS = 200;

interface Address {
  port: number;
  host: string;
  /** What chooses another port when this one is taken. */
  setting: string;
  /** Answers those who want a socket; it refuses by throwing. */
  upgrade?: (req: IncomingMessage, socket: Duplex, head: Buffer) => void;
}

/** Opens a port. */
export async function listen(
  { port, host, setting, upgrade }: Address,
  answer: Answer,
): Promise<{ port: number; stop(): Promise<void> }> {
  let isStopping = false;
  const answerOwnPages: Answer = async (req, res) => {
    demandOwnPage(req);
    allowOrigin(req, res);
    if (isStopping) {
      res.writeHead(503, { Connection: 'close' }).end(); // else a client comes back to the dying server
    } else if (req.method === 'OPTIONS') {
      res.writeHead(204).end();
    } else {
      await answer(req, res);
    }
  };
  const server = createServer((req, res) => {
    answerOwnPages(req, res).catch((error) => sendError(res, error));
  });
  server.keepAliveTimeout = 65_000;
  if (upgrade) {
    server.on('upgrade', (req, socket, head) => {
      // The server has let go of this socket, and an error that nobody hears ends the process.
      socket.on('error', () => socket.destroy());
      try {
        demandOwnPage(req);
        upgrade(req, socket, head);
      } catch (error) {
        refuseSocket(socket, error);
      }
    });
  }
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

function refuseSocket(socket: Duplex, reason: unknown): void {
  const error = toWireError(reason);
  const body = JSON.stringify({ error });
  const head = [
    `HTTP/1.1 ${error.code} ${STATUS_CODES[error.code]}`,
    'Connection: close',
    'Content-Type: application/json; charset=utf-8',
    `Content-Length: ${Buffer.byteLength(body)}`,
  ];
  socket.end([...head, '', body].join('\r\n'), () => socket.destroy());
}

const explainBusy = (port: number, setting: string): string =>
  `Port ${port} is in use by another program. ` +
  `Choose another one with ${setting}, such as ${setting}=${port + 100}.`;
