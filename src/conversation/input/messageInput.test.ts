import { createStore } from 'jotai';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import type { AuthUser } from '@/core/records/account';
import type { ChatMessage } from '@/core/records/message';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  inputMessageAtom,
  learnerTypesAtom,
  micIsListeningAtom,
  talkingToTutorAtom,
  transcriptIdAtom,
} from '@/core/state/chatScreenAtoms';
import { autoSubmitAtom } from '@/core/state/chatSettingsAtoms';
import { explainFailure } from '@/speech/microphone/explainFailure';
import { type RecognitionOptions, startRecognition } from '@/speech/recognizer';
import { createMessageInput } from './messageInput';

jest.useFakeTimers();
jest.mock('@/core/backend/backend', () => ({ db: 'db' }));
jest.mock('@/speech/microphone/explainFailure', () => ({ explainFailure: jest.fn() }));
jest.mock('@/speech/playback', () => ({ stopAllTTS: jest.fn() }));
jest.mock('@/speech/recognizer', () => ({
  startRecognition: jest.fn(() => ({ stop: jest.fn(), cancel: jest.fn() })),
}));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: (_db: unknown, collection: string, id: string) => ({ path: `${collection}/${id}` }),
  platformSetDoc: jest.fn().mockResolvedValue(undefined),
  platformDocUpdate: jest.fn().mockResolvedValue(undefined),
  platformIncrement: (by: number) => by,
  platformServerTimestamp: () => 'now',
}));

const reply = { id: 'r', from: 'ai_conversationpartner', to: 'ann', content: {} } as ChatMessage;

function openChat() {
  const store = createStore();
  store.set(userAtom, { uid: 'ann' } as AuthUser);
  store.set(userAccountAtom, { userId: 'ann', mainLanguage: 'frFR', knownLanguage: 'enUS' });
  store.set(transcriptIdAtom, 'chat');
  store.set(chatMessagesAtom, [reply]);
  const input = createMessageInput(store);
  input.open();
  return {
    store,
    input,
    getText: () => store.get(inputMessageAtom),
    getSent: () =>
      store
        .get(chatMessagesAtom)
        .filter(({ from }) => from === 'ann')
        .map(({ content }) => content.textLearn ?? content.textKnown),
    answer: () => store.set(chatMessagesAtom, (messages) => [reply, ...messages]),
    /** Starts to listen; gives what the speech service tells. */
    listen(): Required<RecognitionOptions> {
      input.listen();
      return latestRecognition();
    },
  };
}

function latestRecognition() {
  const options = jest.mocked(startRecognition).mock.lastCall?.[0] as Required<RecognitionOptions>;
  options.onStart();
  return options;
}

test('a last word that comes after the sending corrects that message, and only that', () => {
  const { input, getText, getSent, answer, listen } = openChat();
  const speech = listen();
  speech.onPartial('I like');
  input.send();
  expect(getText()).toBe('');
  speech.onFinal('I like to swim.', '');
  expect(getSent()).toEqual(['I like to swim.']);
  expect(platformDocUpdate).toHaveBeenLastCalledWith(expect.anything(), {
    'content.textLearn': 'I like to swim.',
  });

  answer();
  input.type('And you?');
  speech.onFinal('In the sea.', '');
  jest.advanceTimersByTime(5000);
  expect(getText()).toBe('And you?');
  expect(getSent()).toEqual(['I like to swim.']);
});

test('what the learner types stays as it is, whatever the speech service still says', () => {
  const { input, store, getText, listen } = openChat();
  const speech = listen();
  speech.onPartial('good morning');
  input.focus();
  expect(store.get(micIsListeningAtom)).toBe('stopped');
  input.type('Good morning, Leo');
  speech.onFinal('Good morning.', '');
  expect(getText()).toBe('Good morning, Leo');

  input.moveCaret({ start: 4, end: 4 });
  input.blur();
  input.moveCaret({ start: 0, end: 0 });
  listen().onPartial('grey');
  expect(getText()).toBe('Good grey morning, Leo');

  input.replace('I like');
  listen().onPartial('tea');
  expect(getText()).toBe('I like tea');
});

test('a noise makes no speaker of somebody who types, a spoken message does', () => {
  const { input, store, getSent, listen } = openChat();
  input.type('One');
  input.clear();
  listen().onPartial('hm');
  expect(store.get(learnerTypesAtom)).toBe(true);
  input.send();
  expect([getSent(), store.get(learnerTypesAtom)]).toEqual([['Hm'], false]);
});

test('a text that can not be sent yet stays in the field', () => {
  const { input, getText, getSent, answer } = openChat();
  input.type(' ');
  input.send();
  expect(getSent()).toEqual([]);
  input.type('One');
  input.send();
  jest.advanceTimersByTime(600);
  input.replace('Two');
  input.send();
  answer();
  input.send();
  expect([getText(), getSent()]).toEqual(['Two', ['One']]);

  jest.setSystemTime(0); // whoever sets the clock back doesn't have to wait until it has caught up
  jest.advanceTimersByTime(500);
  input.send();
  expect([getText(), getSent()]).toEqual(['', ['Two', 'One']]);
});

test('a keyboard that hands back what was sent is not heard, a learner who says it again is', () => {
  const { input, getText, getSent, answer } = openChat();
  input.type('Sí');
  input.send();
  for (const echo of ['Sí', 'Sí ', 'Sí.', 'Si']) input.type(echo);
  expect(getText()).toBe('');

  answer();
  input.type('Sí');
  expect(getText()).toBe('Sí');
  jest.advanceTimersByTime(1000);
  input.send();
  expect(getSent()).toEqual(['Sí', 'Sí']);
});

test.each([
  { what: 'is sent by itself', seconds: 2, stop: () => {}, sent: ['Hello.'] },
  { what: 'waits where nothing else is wished', seconds: 0, stop: () => {}, sent: [] },
  {
    what: 'waits when the learner has stopped it',
    seconds: 2,
    stop: (input: ReturnType<typeof createMessageInput>) => input.stopByHand(),
    sent: [],
  },
])('an utterance $what', ({ seconds, stop, sent }) => {
  const { input, store, getText, getSent, listen } = openChat();
  store.set(autoSubmitAtom, seconds);
  const speech = listen();
  expect(speech.silenceTimeout).toBe(seconds ? '2000' : '5000');
  speech.onPartial('hello');
  stop(input);
  speech.onFinal('Hello.', '');
  expect(getSent()).toEqual(sent);
  expect(getText()).toBe(sent.length > 0 ? '' : 'Hello.');
  expect(store.get(micIsListeningAtom)).toBe('stopped');
});

test('turning to the tutor goes on in the other language, and drops what was said before', () => {
  const { input, store, getText, getSent, listen } = openChat();
  const french = listen();
  french.onPartial('bon');
  store.set(talkingToTutorAtom, true);
  french.onPartial('bonjour');
  input.switchLanguage(true);
  expect(store.get(micIsListeningAtom)).toBe('recognizing');
  const english = latestRecognition();
  expect([french.accent, english.accent]).toEqual(['frFR', 'enUS']);
  french.onFinal('Bonjour.', '');
  french.onEnd();
  english.onPartial('what is that');
  expect(getText()).toBe('Bon what is that');
  input.send();
  expect(getSent()).toEqual(['Bon what is that']);
  english.onFinal('What is that?', '');
  expect(store.get(chatMessagesAtom)[0]?.content).toEqual({
    type: 'ann',
    textKnown: 'Bon What is that?',
  });

  const getAccents = () => jest.mocked(startRecognition).mock.calls.map(([{ accent }]) => accent);
  const before = getAccents();
  input.switchLanguage(false);
  expect(getAccents()).toEqual(before);
  input.pressMicrophone(); // while it opens
  input.switchLanguage(false);
  expect(getAccents()).toEqual([...before, 'enUS', 'frFR']);
});

test('a press turns off only what the learner can have seen', () => {
  const { input, store } = openChat();
  const pressAfter = (milliseconds: number) => {
    jest.advanceTimersByTime(milliseconds);
    input.pressMicrophone();
    return store.get(micIsListeningAtom);
  };
  input.listen();
  latestRecognition();
  expect([pressAfter(1199), pressAfter(1)]).toEqual(['recognizing', 'stopped']);

  input.pressMicrophone();
  latestRecognition();
  expect(pressAfter(100)).toBe('stopped');

  const { length } = jest.mocked(startRecognition).mock.calls;
  input.pressMicrophone();
  pressAfter(1000); // nothing has happened yet
  latestRecognition();
  expect([pressAfter(100), pressAfter(600)]).toEqual(['recognizing', 'stopped']);
  expect(startRecognition).toHaveBeenCalledTimes(length + 1);
});

test('right after an utterance the first words of the next one wait', () => {
  const { store, getText, listen } = openChat();
  store.set(autoSubmitAtom, null as never);
  const first = listen();
  expect(first.silenceTimeout).toBe('2500');
  first.onFinal('Hello.', '');
  const second = listen();
  jest.advanceTimersByTime(1499);
  second.onPartial('how');
  expect(getText()).toBe('Hello.');
  jest.advanceTimersByTime(1);
  second.onPartial('how are');
  expect(getText()).toBe('Hello. how are');
});

test('a broken session leaves nobody listening, and the words that were understood', () => {
  const { store, getText, listen } = openChat();
  const speech = listen();
  speech.onPartial('hello');
  speech.onError(new Error('broken'));
  expect(explainFailure).toHaveBeenCalledTimes(1);
  expect(store.get(micIsListeningAtom)).toBe('stopped');
  expect(getText()).toBe('Hello');
});
