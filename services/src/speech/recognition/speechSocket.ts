import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { check } from '~/services/src/wire/check.ts';
import { parseJson, ServiceError, targetOf, toWireError } from '~/services/src/wire/http.ts';
import { isSpeechToken } from '../speechTokens.ts';
import { readMessage, writeMessage } from './framing.ts';
import { createTurn, SpeechContext } from './turn.ts';

const ADDRESS =
  /^\/speech\/recognition\/(interactive|conversation|dictation)\/cognitiveservices\/v1$/;

const LONGEST_MESSAGE = 1024 * 1024;
const WAV_HEADER = 44;

const closeCodes = { badMessage: 1007, ownFault: 1011 };
/** In characters; the protocol allows 123 bytes. */
const LONGEST_REASON = 120;

/** Speech recognition for the genuine client. It knows no words; see `createTurn`. */
export function createSpeechSocket() {
  const server = new WebSocketServer({ noServer: true, maxPayload: LONGEST_MESSAGE });
  return {
    /** Answers a request for a socket. */
    upgrade(req: IncomingMessage, socket: Duplex, head: Buffer) {
      const { path, query } = targetOf(req);
      const mode = ADDRESS.exec(path)?.[1];
      if (!mode) throw new ServiceError('NOT_FOUND', 'There is no socket at this address.', 404);
      const { authorization = query.get('Authorization') ?? '' } = req.headers;
      if (!isSpeechToken(authorization.replace(/^Bearer /, ''))) {
        throw new ServiceError('UNAUTHENTICATED', 'The speech token is missing or old.', 401);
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

  const fail = (error: unknown) => {
    const { code, message } = toWireError(error);
    const closeCode = code < 500 ? closeCodes.badMessage : closeCodes.ownFault;
    client.close(closeCode, message.replace(/[^ -~]/g, '?').slice(-LONGEST_REASON));
  };
  const answer = (data: Buffer, isBinary: boolean) => {
    const { path, requestId, body } = readMessage(data, isBinary);
    if (path === 'speech.context') context = check(SpeechContext, parseJson(body.toString()));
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
      fail,
    });
  };
  client.on('message', (data, isBinary) => {
    try {
      answer(data as Buffer, isBinary);
    } catch (error) {
      fail(error);
    }
  });
  client.on('error', (error) => console.warn(`A speech client broke off: ${error.message}`));
}
