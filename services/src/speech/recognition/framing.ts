import { ServiceError } from '~/services/src/wire/http.ts';

/** A message of the speech protocol, in either direction. */
export interface Message {
  path: string;
  requestId: string;
  /** JSON in text messages, sound in binary ones. */
  body: Buffer;
}

const LINE_END = '\r\n';

function readHeaders(text: string): Map<string, string> {
  const headers = text.split(LINE_END).map((line): [string, string] => {
    const colon = line.indexOf(':');
    return [line.slice(0, colon).trim().toLowerCase(), line.slice(colon + 1).trim()];
  });
  return new Map(headers);
}

const unreadable = () => new ServiceError('INVALID_ARGUMENT', 'A message has no headers.');

/** Text messages have their headers above an empty line; binary ones begin with the headers' length. */
export function readMessage(data: Buffer, isBinary: boolean): Message {
  const start = isBinary ? 2 : 0;
  if (data.length < start) throw unreadable();
  const end = isBinary ? start + data.readUInt16BE(0) : data.indexOf(LINE_END + LINE_END);
  if (end < 0 || end > data.length) throw unreadable();
  const headers = readHeaders(data.toString('utf8', start, end));
  return {
    path: headers.get('path')?.toLowerCase() ?? '',
    requestId: headers.get('x-requestid') ?? '',
    body: data.subarray(isBinary ? end : end + 2 * LINE_END.length),
  };
}

export function writeMessage(path: string, requestId: string, body: object): string {
  const headers = [
    `X-RequestId:${requestId}`,
    `Path:${path}`,
    'Content-Type:application/json; charset=utf-8',
  ];
  return [...headers, '', JSON.stringify(body)].join(LINE_END);
}
