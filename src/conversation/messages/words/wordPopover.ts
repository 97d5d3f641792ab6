import { atom, type createStore } from 'jotai';
import { t } from '@/i18n/text';
import type { Box } from '@/ui/dialogs/placePopover';
import { showToast } from '@/ui/dialogs/toast';
import { getWordTranslation, type WordInContext } from './wordTranslation';

export type WordPopoverState = {
  messageId: string;
  wordIndex: number;
  /** The tapped word. */
  originalContent: string;
  translatedContent: string;
  status: 'loading' | 'ok';
  /** Where the word stands, seen from the list. */
  place: Box;
};

/** The word whose meaning shows, if any. */
export const wordPopoverAtom = atom<WordPopoverState | null>(null);

type Store = ReturnType<typeof createStore>;

type TappedWord = WordInContext & Pick<WordPopoverState, 'messageId' | 'wordIndex' | 'place'>;

/** Shows what a word means. An answer that comes when another word is open changes nothing. */
export async function openWord(store: Store, tapped: TappedWord) {
  const { messageId, wordIndex, word, place } = tapped;
  const opened: WordPopoverState = {
    messageId,
    wordIndex,
    originalContent: word,
    translatedContent: '',
    status: 'loading',
    place,
  };
  store.set(wordPopoverAtom, opened);
  const isStillOpen = () => store.get(wordPopoverAtom) === opened;
  const translatedContent = await getWordTranslation(tapped).catch((error) =>
    console.error(`"${word}" could not be translated:`, error),
  );
  if (!isStillOpen()) return;
  store.set(
    wordPopoverAtom,
    translatedContent ? { ...opened, translatedContent, status: 'ok' } : null,
  );
  if (!translatedContent) showTranslationFailure();
}

export const showTranslationFailure = () =>
  showToast({
    type: 'error',
    text1: t('components.ChatMessages.ChatMessage.', 'translationIssue'),
  });
