import { act, render } from '@testing-library/react-native';
import type { ChatMessage } from '@/core/records/message';
import { showToast } from '@/ui/dialogs/toast';
import { onCorrectionUpdateSetMessage, onSubmitEditingHandler } from '../messageUpdates';
import { CorrectionExercise } from './CorrectionExercise';

type Say = (pronounced: string, translation: string, isEdited: boolean) => void;
const mockDialog: { say?: Say } = {};

jest.mock('./CorrectMeModal', () => ({
  CorrectMeModal({ onCorrect }: { onCorrect: Say }) {
    mockDialog.say = onCorrect;
    return null;
  },
}));
jest.mock('../messageUpdates', () => ({
  onCorrectionUpdateSetMessage: jest.fn(),
  onSubmitEditingHandler: jest.fn(),
}));
jest.mock('@/ui/dialogs/toast', () => ({ showToast: jest.fn() }));
jest.useFakeTimers();

const message = { id: 'm', content: { textLearn: 'Yo gusta.', correction: 'Me gusta.' } };

test.each([
  ['the better sentence is kept as the correction, once', false, 1, 0],
  ['a sentence with another sense changes nothing when it can not be sent', true, 0, 1],
])('%s', async (_, isEdited, corrections, sendings) => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(onSubmitEditingHandler).mockRejectedValue(new Error('no connection'));
  render(
    <CorrectionExercise
      chatMessage={message as ChatMessage}
      translation=""
      onClose={() => {}}
      onCorrected={() => {}}
    />,
  );
  mockDialog.say?.('Me gusta.', 'I like it.', isEdited);
  mockDialog.say?.('Me gusta.', 'I like it.', isEdited);
  await act(async () => jest.runAllTimers());
  expect(onCorrectionUpdateSetMessage).toHaveBeenCalledTimes(corrections);
  expect(onSubmitEditingHandler).toHaveBeenCalledTimes(sendings);
  expect(showToast).toHaveBeenCalledTimes(sendings);
});
