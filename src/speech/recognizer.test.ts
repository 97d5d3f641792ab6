import { openAudioInput, SESSION_LIMIT } from './recognition/audioInput';
import { createRecognizer, loadSpeechClient } from './recognition/speechClient';
import { ANSWER_LIMIT, type RecognitionOptions, startRecognition } from './recognizer';
import { getTokenOrRefresh } from './speechToken';

jest.mock('./recognition/audioInput', () => ({ openAudioInput: jest.fn(), SESSION_LIMIT: 2000 }));
jest.mock('./recognition/speechClient', () => ({
  loadSpeechClient: jest.fn(),
  createRecognizer: jest.fn(),
}));
jest.mock('./speechToken', () => ({ getTokenOrRefresh: jest.fn(), forgetToken: () => {} }));

/** The client's recognizer, whose events the test sends. */
function fakeRecognizer() {
  const recognizer = {
    startContinuousRecognitionAsync: jest.fn(),
    stopContinuousRecognitionAsync: jest.fn(),
    close: jest.fn(),
  } as Record<string, jest.Mock>;
  const say = (event: string, text = '') => recognizer[event]?.(null, { result: { text } });
  return { recognizer, say };
}

const listen = (options: Partial<RecognitionOptions> = {}) => {
  const heard: string[] = [];
  const recognition = startRecognition({
    accent: 'deDE',
    onStart: () => heard.push('start'),
    onPartial: (text) => heard.push(`${text}...`),
    onFinal: (text) => heard.push(text),
    onEnd: () => heard.push('end'),
    onError: () => heard.push('error'),
    ...options,
  });
  return { recognition, heard };
};

const settle = () => jest.advanceTimersByTimeAsync(0);

let microphones: { close: jest.Mock }[];
let clients: ReturnType<typeof fakeRecognizer>[];

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  microphones = [];
  clients = [];
  jest.mocked(loadSpeechClient).mockResolvedValue({ CancellationReason: { Error: 0 } } as never);
  jest.mocked(openAudioInput).mockImplementation(async () => {
    const microphone = { close: jest.fn(), config: {} as never };
    microphones.push(microphone);
    return microphone;
  });
  jest.mocked(createRecognizer).mockImplementation(() => {
    clients.push(fakeRecognizer());
    return clients.at(-1)?.recognizer as never;
  });
  const token = { token: 'secret', region: 'west', fetchType: 'read' } as const;
  jest.mocked(getTokenOrRefresh).mockResolvedValue(token);
});

test('after a stop, the last words still come, and nothing else', async () => {
  const { recognition, heard } = listen();
  await settle();
  clients[0]?.say('recognizing', 'ich');
  recognition.stop();
  expect(microphones[0]?.close).toHaveBeenCalled();
  clients[0]?.say('recognizing', 'ich gehe');
  clients[0]?.say('recognized', 'Ich gehe.');
  clients[0]?.say('sessionStopped');
  expect(heard).toEqual(['start', 'ich...', 'Ich gehe.']);
  expect(microphones[0]?.close).toHaveBeenCalledTimes(1);
});

test('a new start takes the microphone, and late words of the old one are lost', async () => {
  const first = listen();
  await settle();
  const second = listen();
  await settle();
  clients[0]?.say('recognized', 'old');
  clients[1]?.say('recognized', 'new');
  expect(first.heard).toEqual(['start', 'end']);
  expect(second.heard).toEqual(['start', 'new']);
  expect(microphones.map(({ close }) => close.mock.calls.length > 0)).toEqual([true, false]);

  second.recognition.cancel();
  clients[1]?.say('recognized', 'too late');
  expect(second.heard).toEqual(['start', 'new']);
});

test.each([
  ['microphone', openAudioInput],
  ['token', getTokenOrRefresh],
])('a stop also ends a start that waits for the %s', async (_, awaited) => {
  let arrive = (_: unknown) => {};
  const late = new Promise((resolve) => {
    arrive = resolve;
  });
  jest.mocked(awaited).mockReturnValueOnce(late as never);
  const { recognition, heard } = listen();
  await settle();
  recognition.stop();
  const lateMicrophone = { close: jest.fn() };
  if (awaited === openAudioInput) microphones.push(lateMicrophone);
  arrive(awaited === openAudioInput ? lateMicrophone : { token: 'secret' });
  await settle();
  expect([heard, clients]).toEqual([[], []]);
  expect(microphones).toHaveLength(1);
  expect(microphones[0]?.close).toHaveBeenCalled();
});

test.each([
  [
    'the microphone is refused',
    () => jest.mocked(openAudioInput).mockRejectedValue('no'),
    ['error'],
  ],
  [
    'there is no token',
    () =>
      jest
        .mocked(getTokenOrRefresh)
        .mockResolvedValue({ token: '', region: '', fetchType: 'fetch', error: 'offline' }),
    ['error'],
  ],
  ['the service is out of reach', () => undefined, ['start', 'error']],
])('whoever listens is told when %s', async (_, prepare, expected) => {
  prepare();
  const { heard } = listen();
  await jest.advanceTimersByTimeAsync(SESSION_LIMIT);
  expect(heard).toEqual(expected);
  for (const { close } of microphones) expect(close).toHaveBeenCalled();
});

test('a service that was reached has time to answer on a slow line, but not for ever', async () => {
  const { heard } = listen();
  await jest.advanceTimersByTimeAsync(SESSION_LIMIT - 1);
  clients[0]?.say('sessionStarted');
  await jest.advanceTimersByTimeAsync(ANSWER_LIMIT - 1);
  expect(heard).toEqual(['start']);
  await jest.advanceTimersByTimeAsync(1);
  expect(heard).toEqual(['start', 'error']);
  expect(microphones[0]?.close).toHaveBeenCalled();
});

test('the token is on its way while the client loads, for which nobody waits for ever', async () => {
  jest.mocked(getTokenOrRefresh).mockClear();
  jest.mocked(loadSpeechClient).mockReturnValue(new Promise(() => {}));
  const { heard } = listen();
  expect(getTokenOrRefresh).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(ANSWER_LIMIT);
  expect([heard, microphones]).toEqual([['error'], []]);
});

test('a session that the service ends turns the microphone off', async () => {
  const { heard } = listen();
  await settle();
  jest.mocked(createRecognizer).mock.lastCall?.[1].onMessage();
  await jest.advanceTimersByTimeAsync(10 * SESSION_LIMIT);
  expect(heard).toEqual(['start']);
  clients[0]?.say('sessionStopped');
  expect(heard).toEqual(['start', 'end']);
  expect(microphones[0]?.close).toHaveBeenCalled();
});
