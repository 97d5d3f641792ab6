import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { mxTrack } from '@/accounts/tracking/tracking';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { platformGetDocs } from '@/core/platform/cloud/database';
import { canShareFiles, downloadFile, shareFile, shareText } from '@/core/platform/device/share';
import type { AuthUser } from '@/core/records/account';
import type { ChatMessage } from '@/core/records/message';
import { userAtom } from '@/core/state/appAtoms';
import { conversationPartnerImageUrlAtom } from '@/core/state/chatScreenAtoms';
import { getString } from '@/core/storage/keyValueStore';
import { toastsAtom } from '@/ui/dialogs/toast';
import { clearChatHelperStates } from '../data/chatHelperStates';
import { ShareScene } from './ShareScene';
import { ShareTranscriptButton } from './ShareTranscriptButton';
import { isTranscriptOffered } from './transcript';

const mockScreen = { isFocused: true };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockScreen.isFocused }));
jest.mock('@/accounts/tracking/tracking');
jest.mock('@/core/backend/backend', () => ({
  storageDict: { 'talvora-local-transcripts': 'bucket' },
}));
jest.mock('@/core/backend/fetchFromAPI');
jest.mock('@/core/platform/cloud/database');
jest.mock('@/core/platform/device/share');
jest.mock('@/core/platform/cloud/files', () => ({
  platformStorageRef: (bucket: string, path: string) => `${bucket}/${path}`,
  platformGetDownloadURL: async (file: string) => `https://${file}`,
}));

const store = getDefaultStore();
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const answerWith = (answer: object) =>
  jest.mocked(fetchFromAPI).mockResolvedValue({ json: async () => answer } as Response);
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(shareFile).mockResolvedValue();
  jest.mocked(shareText).mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

describe('the transcript', () => {
  const from = (sender: string) => [{ from: sender }] as ChatMessage[];
  const leaving = { showLevelProgress: false, hasFinishFooterAction: true };

  test.each([
    ['during the review', {}, true],
    ['while talking', { showLevelProgress: false }, false],
    ['in a placement', { isPlacement: true }, false],
    ['learning Korean', { account: { mainLanguage: 'koKR', knownLanguage: 'enUS' } }, false],
    ['knowing Japanese', { account: { mainLanguage: 'enUS', knownLanguage: 'jaJP' } }, false],
    ['after a last question', { ...leaving, messages: from('ada') }, true],
    ['after its answer', leaving, false],
    ['without messages', { ...leaving, messages: [] }, false],
  ])('is offered or not %s', (_, change, isOffered) => {
    const review = {
      account: { mainLanguage: 'esES', knownLanguage: 'enUS' },
      messages: from('ai_tutor'),
      isPlacement: false,
      showLevelProgress: true,
      hasFinishFooterAction: false,
    };
    expect(isTranscriptOffered({ ...review, ...change })).toBe(isOffered);
  });

  test('is made anew after a failure, else only once, and a phone shares its file', async () => {
    answerWith({ filePath: 'ada/a-b.pdf', fileName: 'a-b.pdf' });
    jest.mocked(canShareFiles).mockResolvedValue(true);
    jest.mocked(downloadFile).mockRejectedValueOnce(new Error('full')).mockResolvedValue('file:a');
    render(<ShareTranscriptButton transcripRequestArgs={{ chatMessages: [], sceneId: 'chat' }} />);
    await press('Download');
    expect(store.get(toastsAtom)).toMatchObject([{ type: 'error' }]);

    fireEvent.press(screen.getByRole('button', { name: 'Download' }));
    await press('Generating PDF...');
    expect(downloadFile).toHaveBeenLastCalledWith('https://bucket/ada/a-b.pdf', 'a-b.pdf');
    fireEvent.press(screen.getByText('Close'));
    await press('Download');
    await press('Share');
    expect(shareFile).toHaveBeenCalledWith('file:a');
    expect(fetchFromAPI).toHaveBeenCalledTimes(2);
    expect(mxTrack).toHaveBeenCalledTimes(1);
  });

  test('opens no dialog over the screen that a learner has gone on to', async () => {
    answerWith({ filePath: 'ada/a-b.pdf', fileName: 'a-b.pdf' });
    jest.mocked(canShareFiles).mockResolvedValue(false);
    const draw = (isFocused: boolean) => {
      mockScreen.isFocused = isFocused;
      return <ShareTranscriptButton transcripRequestArgs={{ chatMessages: [], sceneId: 'a' }} />;
    };
    render(draw(true));
    fireEvent.press(screen.getByRole('button', { name: 'Download' }));
    screen.rerender(draw(false));
    await pass();
    expect(screen.queryByText('Close')).toBeNull();
    screen.rerender(draw(true));
    await press('Download');
    expect(screen.getByText('Close')).toBeOnTheScreen();
  });
});

describe('the link to a scene', () => {
  const open = () =>
    render(<ShareScene transcriptId="chat" conversationName="Tea" learnLanguage="esES" />);
  const find = (...links: string[]) => {
    const docs = links.map((shortUrl) => ({ data: () => ({ shortUrl }) }));
    jest.mocked(platformGetDocs).mockResolvedValue({ docs } as never);
  };

  beforeEach(() => {
    clearChatHelperStates();
    store.set(userAtom, { uid: 'ada' } as AuthUser);
    store.set(conversationPartnerImageUrlAtom, 'picture');
    answerWith({ shortUrl: 'https://new' });
    find();
  });

  test('is made when the picture is known, and lasts for the visit', async () => {
    store.set(conversationPartnerImageUrlAtom, '');
    open();
    await pass(1000);
    expect(screen.getByDisplayValue('Loading...')).toBeOnTheScreen();
    act(() => store.set(conversationPartnerImageUrlAtom, 'picture'));
    await pass();
    expect(jest.mocked(fetchFromAPI).mock.calls[0]?.[1]?.body).toMatchObject({
      data: {
        linkData: { route: 'preChat', conversationId: 'chat' },
        openGraphData: { ogImage: 'picture' },
      },
    });

    screen.unmount();
    open();
    await press('Share');
    expect(jest.mocked(shareText).mock.calls[0]?.[0].message).toMatch(
      /"Tea" in Spanish.*\nhttps:\/\/new$/,
    );
    expect(platformGetDocs).toHaveBeenCalledTimes(1);
  });

  test('of an earlier visit is used again, also after a failure', async () => {
    find('https://old');
    jest.mocked(platformGetDocs).mockRejectedValueOnce(new Error('no network'));
    open();
    await pass();
    expect(screen.getByText(/An error occurred/)).toBeOnTheScreen();
    await press('Try again');
    expect(screen.getByDisplayValue('https://old')).toBeOnTheScreen();
    expect(fetchFromAPI).not.toHaveBeenCalled();
  });

  test('that comes after the chat has closed is not left for the next chat', async () => {
    open();
    act(() => jest.advanceTimersByTime(0));
    screen.unmount();
    await pass();
    expect(fetchFromAPI).toHaveBeenCalled();
    expect(getString('shareUrl')).toBeUndefined();
  });
});
