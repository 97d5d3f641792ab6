import { act, renderHook } from '@testing-library/react-native';
import { clearChatHelperStates } from '@/conversation/data/chatHelperStates';
import { translateText } from '@/core/backend/dataOperations';
import { type Side, useTranslator } from './useTranslator';

jest.mock('@/core/backend/dataOperations', () => ({ translateText: jest.fn() }));
jest.mock('@/speech/playback', () => ({ stopAllTTS: jest.fn() }));

let requests: { resolve: (text: string) => void; reject: (error: Error) => void }[];

beforeEach(() => {
  jest.useFakeTimers();
  clearChatHelperStates();
  requests = [];
  jest
    .mocked(translateText)
    .mockReset()
    .mockImplementation(() => new Promise((resolve, reject) => requests.push({ resolve, reject })));
});

function open() {
  const { result, unmount } = renderHook(() => useTranslator({ known: 'enUS', learn: 'deDE' }));
  const type = (text: string, side: Side, pause = 700) =>
    act(() => {
      result.current.onSearchEdit(text, side);
      jest.advanceTimersByTime(pause);
    });
  return { result, type, close: unmount };
}
const answer = (place: number, text: string) => act(async () => requests[place]?.resolve(text));

test('one request for each pause, from the side that was typed in; older answers are dropped', async () => {
  const { result, type } = open();
  type('Hu', 'learn', 699);
  type('Hu\r\nnd', 'learn');
  type('Hunde', 'learn');
  expect(jest.mocked(translateText).mock.calls).toEqual([
    ['Hund', 'deDE', 'enUS'],
    ['Hunde', 'deDE', 'enUS'],
  ]);
  await answer(0, 'dog');
  expect(result.current).toMatchObject({ texts: { known: '' }, pendingSide: 'learn' });
  await answer(1, 'dogs');
  expect(result.current).toMatchObject({ texts: { known: 'dogs' }, pendingSide: undefined });

  type('', 'known');
  expect(result.current.texts).toEqual({ known: '', learn: '' });
  expect(requests).toHaveLength(2);
});

test('a failure ends the wait, and the earlier translation does not pass for the new one', async () => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  const { result, type } = open();
  type('dog', 'known');
  await answer(0, 'Hund');
  type('cat', 'known');
  await act(async () => requests[1]?.reject(new Error('offline')));
  expect(result.current).toMatchObject({
    texts: { known: 'cat', learn: '' },
    pendingSide: undefined,
    failedSide: 'known',
  });
});

test('an answer reaches the translator that was closed meanwhile, but not the next chat', async () => {
  const first = open();
  first.type('dog', 'known', 100);
  first.close();
  const second = open();
  await answer(0, 'Hund');
  expect(second.result.current.texts).toEqual({ known: 'dog', learn: 'Hund' });

  second.type('cat', 'known');
  second.close();
  clearChatHelperStates();
  await answer(1, 'Katze');
  expect(open().result.current.texts).toEqual({ known: '', learn: '' });
});
