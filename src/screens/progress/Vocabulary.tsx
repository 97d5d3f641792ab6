import { type RefObject, useState } from 'react';
import { useCloseOnLeaving } from '@/core/navigation/useCloseOnLeaving';
import { useText } from '@/i18n/useText';
import { useWordLists } from '@/learning/progress/useWordLists';
import { getWordList, type Word } from '@/learning/progress/words';
import { showToast } from '@/ui/dialogs/toast';
import { WordCard } from './WordCard';
import { WordElementModal } from './WordElementModal';
import { WordList } from './WordList';

type VocabularyProps = {
  /** The number of the selected list. */
  vocabProficiencyTab: number;
  vocabProficiencyTabRef: RefObject<number>;
};

/** The words that the learner has met, with a way to practise them. */
export function Vocabulary({ vocabProficiencyTab, vocabProficiencyTabRef }: VocabularyProps) {
  const t = useText();
  const { words, hasFailed, getMoreVocabulary, toggleMark } = useWordLists(
    vocabProficiencyTab,
    vocabProficiencyTabRef,
  );
  const [translations, setTranslations] = useState<Record<string, string>>({});
  /** The dialog keeps its word while it fades, and whatever list the word is in by then. */
  const [openWord, setOpenWord] = useState<Word>();
  const [isWordOpen, setWordOpen] = useState(false);
  useCloseOnLeaving(() => setWordOpen(false));

  const toTranslateable = ({ id, text }: Word) => ({
    textLearn: text,
    textKnown: translations[id],
  });

  const setTextKnown = (textKnown: string, wordId: string) =>
    setTranslations((known) => ({ ...known, [wordId]: textKnown }));

  async function favoriteToggle({ id, favorite = false }: Word) {
    const showInDialog = (mark: boolean) =>
      setOpenWord((word) => (word?.id === id ? { ...word, favorite: mark } : word));
    showInDialog(!favorite);
    try {
      await toggleMark(id, favorite);
    } catch (error) {
      console.error('The mark could not be stored:', error);
      showInDialog(favorite);
      showToast({ type: 'error', text1: t('common.', 'error') });
    }
  }

  return (
    <>
      <WordList
        // Each list starts at its top, with the button in sight; so does one that is read anew.
        key={`${vocabProficiencyTab} ${Boolean(words?.length)}`}
        list={getWordList(vocabProficiencyTab)}
        words={words}
        hasFailed={hasFailed}
        onMoreWanted={getMoreVocabulary}
        renderWord={(word) => (
          <WordCard
            translateable={toTranslateable(word)}
            score={word.score}
            favorite={word.favorite}
            favoriteToggle={() => favoriteToggle(word)}
            setWordModalVisible={() => {
              setOpenWord(word);
              setWordOpen(true);
            }}
          />
        )}
      />
      {openWord && (
        <WordElementModal
          visible={isWordOpen}
          word={toTranslateable(openWord)}
          type={openWord.tag}
          favorite={openWord.favorite}
          wordId={openWord.id}
          setVisible={setWordOpen}
          setTextKnown={setTextKnown}
          favoriteToggle={() => favoriteToggle(openWord)}
        />
      )}
    </>
  );
}
