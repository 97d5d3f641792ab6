import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { isOwnPage } from '~/services/src/wire/http.ts';
import { isSpeechToken } from '../speechTokens.ts';
import { readMessage, writeMessage } from './framing.ts';
import { createTurn, type SpeechContext } from './turn.ts';

const ADDRESS =
  /^\/speech\/recognition\/(interactive|conversation|dictation)\/cognitiveservices\/v1$/;

const LONGEST_MESSAGE = 1024 * 1024;
const WAV_HEADER = 44;

/** Speech recognition for the genuine client. It knows no words; see `createTurn`. */
export function createSpeechSocket() {
  const server = new WebSocketServer({ noServer: true, maxPayload: LONGEST_MESSAGE });
  return {
    /** Answers a request for a socket. */
    upgrade(req: IncomingMessage, socket: Duplex, head: Buffer) {
      const { pathname, searchParams: query } = new URL(req.url ?? '/', 'http://localhost');
      const mode = ADDRESS.exec(pathname)?.[1];
      const { origin, authorization = query.get('Authorization') ?? '' } = req.headers;
      const isAllowed = origin === undefined || isOwnPage(origin, req);
      if (!mode || !isAllowed || !isSpeechToken(authorization.replace(/^Bearer /, ''))) {
        socket.end(`HTTP/1.1 ${mode ? '401 Unauthorized' : '404 Not Found'}\r\n\r\n`);
        return;
      }
      const language = query.get('language') ?? '';
      server.handleUpgrade(req, socket, head, (client) =>
        answerClient(client, { language, isInteractive: mode === 'interactive' }),
      );
    },
    stop() {
      for (const client of server.clients) client.terminate();
    },
  };
}

type Connection = { language: string; isInteractive: boolean };

function answerClient(client: WebSocket, connection: Connection) {
  let context: SpeechContext = {};
  let turn: ReturnType<typeof createTurn> | undefined;
  let turnId = '';

  const answer = (data: Buffer, isBinary: boolean) => {
    const { path, requestId, body } = readMessage(data, isBinary);
    if (path === 'speech.context') context = JSON.parse(body.toString());
    if (path !== 'audio') return;
    if (turn && requestId === turnId) {
      turn.hear(body);
      return;
    }
    if (body.length < WAV_HEADER) return; // the end of audio that never began
    turnId = requestId;
    turn = createTurn({
      ...connection,
      context,
      header: body,
      send: (name, content) => client.send(writeMessage(name, requestId, content)),
    });
  };
  client.on('message', (data, isBinary) => {
    try {
      answer(data as Buffer, isBinary);
    } catch (error) {
      console.error('A speech client was not understood.', error);
      client.close(1002);
    }
  });
  client.on('error', (error) => console.error('A speech client broke off.', error));
}
