import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createRef } from 'react';
import { getTTS } from '@/core/backend/dataOperations';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import {
  isCorrectionModalOpenAtom,
  mendedMessageAtom,
  micIsListeningAtom,
} from '@/core/state/chatScreenAtoms';
import { playTextToSpeech } from './playback';
import { isRecognizing } from './recognizer';
import { TTSButton, type TTSButtonHandle, type TTSButtonProps } from './TTSButton';

jest.mock('@/core/backend/dataOperations', () => ({ getTTS: jest.fn() }));
jest.mock('./playback', () => ({ playTextToSpeech: jest.fn(), stopAllTTS: jest.fn() }));
jest.mock('./recognizer', () => ({ endRecognition: jest.fn(), isRecognizing: jest.fn() }));
jest.mock('./mediaVolume', () => ({ getMediaVolume: async () => 1 }));

const fetching = jest.mocked(getTTS);
const playing = jest.mocked(playTextToSpeech);

function renderButton(first: Partial<TTSButtonProps> = {}, learner?: 'speaks' | 'has pressed') {
  const store = createStore();
  store.set(userAccountAtom, { mainLanguage: 'deDE', knownLanguage: 'enUS' } as UserAccount);
  if (learner === 'speaks') store.set(micIsListeningAtom, 'recognizing');
  jest.mocked(isRecognizing).mockReturnValue(learner === 'has pressed');
  const draw = (props: Partial<TTSButtonProps>) => (
    <Provider store={store}>
      <TTSButton text="Hallo" speed="normal" {...props} />
    </Provider>
  );
  const { rerender } = render(draw(first));
  return {
    store,
    change: (props: Partial<TTSButtonProps>) => rerender(draw({ ...first, ...props })),
  };
}

const press = () => act(async () => fireEvent.press(screen.getByRole('button')));
const settle = () => act(async () => {});

/** What came out of the loudspeaker, and the end of the last playback. */
const played = () => playing.mock.calls.map(([url]) => url);
const finish = () => act(async () => playing.mock.lastCall?.[2]?.());
const stop = () => act(async () => playing.mock.lastCall?.[1]?.());

beforeEach(() => {
  jest.clearAllMocks();
  fetching.mockImplementation(async (text, accent, speed) => {
    const url = `${accent} ${speed} ${text}`;
    return { url, fileName: url };
  });
});

test('speech is fetched once for each text and speed', async () => {
  const { change } = renderButton();
  await press();
  await stop();
  await press();
  await stop();
  change({ speed: 'slow' });
  await press();
  await stop();
  expect(played()).toEqual(['deDE normal Hallo', 'deDE normal Hallo', 'deDE slow Hallo']);
  expect(fetching).toHaveBeenCalledTimes(2);
});

test('when fetching fails, no other sentence is spoken', async () => {
  const { change } = renderButton();
  await press();
  await stop();
  fetching.mockResolvedValueOnce(1);
  change({ speed: 'slow' });
  await press(); // the old speed says the right thing
  await stop();
  fetching.mockResolvedValueOnce(1);
  change({ text: 'Tschüss' });
  await press();
  await stop();
  await press(); // tries again
  expect(played()).toEqual(['deDE normal Hallo', 'deDE normal Hallo', '', 'deDE normal Tschüss']);
});

test.each<[string, Partial<TTSButtonProps>, 'speaks' | 'has pressed' | undefined, number]>([
  ['by itself', { tooltipVisible: false }, undefined, 1],
  ['not while a hint may show', {}, undefined, 0],
  ['not while somebody listens', { tooltipVisible: false }, 'speaks', 0],
  ['not while the microphone opens', { tooltipVisible: false }, 'has pressed', 0],
])('a new message speaks once, %s', async (_, props, learner, times) => {
  const { change } = renderButton({ autoplay: true, shouldLoad: true, ...props }, learner);
  await settle();
  change({ tooltipVisible: false, shouldLoad: false });
  change({ tooltipVisible: false, shouldLoad: true });
  await settle();
  expect(played()).toHaveLength(times);
});

test('a new message waits until nobody corrects, and whoever asks for it early hears it once', async () => {
  const ref = createRef<TTSButtonHandle>();
  const { store, change } = renderButton({ ref, autoplay: true, tooltipVisible: false });
  const set = (...[isReading, isMending]: boolean[]) =>
    act(async () => {
      store.set(isCorrectionModalOpenAtom, isReading === true);
      store.set(mendedMessageAtom, isMending ? { id: 'mine' } : null);
    });
  await set(true);
  await act(async () => ref.current?.playSound());
  change({ shouldLoad: true });
  await settle();
  await set(false, true);
  expect(played()).toEqual([]);
  await set();
  await set(true);
  await set();
  expect(played()).toEqual(['deDE normal Hallo']);
});

test('speech that arrives after its button has gone stays silent', async () => {
  renderButton({ autoplay: true, shouldLoad: true, tooltipVisible: false });
  screen.unmount();
  await settle();
  expect(fetching).toHaveBeenCalledTimes(1);
  expect(played()).toEqual([]);
});

test('the first speech that runs to its end is reported, unless it was stopped by hand', async () => {
  const onFirstSpeakDone = jest.fn();
  renderButton({ onFirstSpeakDone });
  await press();
  await finish();
  await press();
  await finish();
  expect(onFirstSpeakDone).toHaveBeenCalledTimes(1);

  screen.unmount();
  renderButton({ onFirstSpeakDone });
  await press();
  await press();
  await press();
  await finish();
  expect(onFirstSpeakDone).toHaveBeenCalledTimes(1);
});
