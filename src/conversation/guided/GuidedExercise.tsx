import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { guidedMode } from '@/core/config/constants';
import type { ChatMessage } from '@/core/records/message';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { FillInTheBlanksCard } from '@/speech/practice/FillInTheBlanksCard';
import { PronunciationExerciseCard } from '@/speech/pronunciation/PronunciationExerciseCard';
import { HeardText } from '@/ui/base/HeardText';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { ShuffledSentenceInput } from './ShuffledSentenceInput';

type GuidedExerciseProps = {
  turn: ChatMessage;
  /** What the sentence means, where the turn itself doesn't say. */
  translation?: string;
  onSolved: () => void;
};

const doNothing = () => {};

/** The exercise that a prepared turn asks for. */
export function GuidedExercise(props: GuidedExerciseProps) {
  const { turn, onSolved } = props;
  const { width } = useWindowDimensions();
  const { textLearn = '', textKnown } = turn.content;
  const { type = guidedMode.pronounce, data = {} } = turn.exerciseData ?? {};

  if (type === guidedMode.pronounce) return <ReadAloud {...props} />;
  if (type === guidedMode.shuffle && data.answerSentenceWords) {
    return (
      <ShuffledSentenceInput
        answerSentence={textLearn}
        answerSentenceWords={data.answerSentenceWords}
        extraWords={data.extraWords ?? []}
        translation={textKnown}
        actionButtonType="send"
        onCorrect={onSolved}
      />
    );
  }
  if (type === guidedMode.cloze && data.sentence && data.answer) {
    return (
      <View style={{ marginBottom: SPACER_SIZE.md }}>
        <FillInTheBlanksCard
          isInputMode
          sentence={data.sentence}
          answer={data.answer}
          options={[...(data.incorrectOptions ?? []), data.answer]}
          sentenceTranslationComplete={textKnown ?? ''}
          cardWidth={width}
          tryNumber={1}
          shouldPlayTTS={{ value: true, setValue: doNothing }}
          onCorrect={onSolved}
          onIncorrect={doNothing}
          onFlyOut={doNothing}
        />
      </View>
    );
  }
  return (
    <Text center style={{ marginVertical: SPACER_SIZE.lg }}>
      Unknown Mode
    </Text>
  );
}

/** How long the learner sees how well they have read. */
const PRAISE_MS = 1000;

function ReadAloud({ turn: { content }, translation, onSolved }: GuidedExerciseProps) {
  const { learnt } = useTextLanguages();
  const [isRead, setRead] = useState(false);
  const solve = useEffectEvent(onSolved);
  useEffect(() => {
    if (!isRead) return;
    const timer = setTimeout(() => solve(), PRAISE_MS);
    return () => clearTimeout(timer);
  }, [isRead]);

  return (
    <>
      <HeardText {...learnt}>{content.textLearn}</HeardText>
      <View aria-live="off">
        <PronunciationExerciseCard
          textToPronounce={content.textLearn ?? ''}
          translation={{ value: content.textKnown || translation }}
          canEditTranslation={false}
          onCorrect={() => setRead(true)}
        />
      </View>
    </>
  );
}
