import { useRef, useState } from 'react';
import { View } from 'react-native';
import { MicrophoneButton } from '@/speech/microphone/MicrophoneButton';
import { FillInTheBlanksCard } from '@/speech/practice/FillInTheBlanksCard';
import { FlashCardDeck } from '@/speech/practice/FlashCardDeck';
import { PronunciationExerciseCard } from '@/speech/pronunciation/PronunciationExerciseCard';
import { AlertShakeWrapper } from '@/speech/rewards/AlertShakeWrapper';
import { ConfettiComponent, type ConfettiHandle } from '@/speech/rewards/ConfettiComponent';
import { EmojiReward } from '@/speech/rewards/EmojiReward';
import { TTSButton } from '@/speech/TTSButton';
import { Button } from '@/ui/controls/Button';
import { Section, Specimen, useReports } from '../Specimen';

const flashCards = [
  { textLearn: 'der Hund', textKnown: 'the dog' },
  { textLearn: 'spazieren gehen', textKnown: 'to go for a walk' },
  { textLearn: 'heute', textKnown: 'today' },
];

/** For the kit's gallery: speaking and listening. It sounds once somebody is signed in. */
export function SpeechSection() {
  const [isListening, setListening] = useState(false);
  return (
    <Section title="Speech">
      <Specimen name="speaker: normal, slow, for messages without text">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
          <TTSButton text="Hello" speed="normal" />
          <TTSButton text="Good morning" speed="slow" />
          <TTSButton text="How are you?" speed="normal" showWave />
        </View>
      </Specimen>
      <Specimen name="microphone: at rest or listening, with a loud voice, disabled">
        <View style={{ flexDirection: 'row', gap: 48, padding: 40 }}>
          <MicrophoneButton
            isListening={isListening}
            onPressIn={() => setListening(!isListening)}
          />
          <MicrophoneButton isListening={isListening} singleRingLoudness={1.3} />
          <MicrophoneButton isListening={false} disabled />
        </View>
      </Specimen>
      <Reading />
      <Gap />
      <Specimen name="flash cards: a press turns one">
        <FlashCardDeck words={flashCards} cardWidth={320} />
      </Specimen>
      <Rewards />
    </Section>
  );
}

function Reading() {
  const { report, reports } = useReports();
  return (
    <Specimen name="reading aloud" style={{ width: 340 }}>
      <View style={{ width: '100%' }}>
        <PronunciationExerciseCard
          textToPronounce="Ich gehe heute mit meinem Hund spazieren."
          translation={{
            value: 'I am going for a walk with my dog today.',
            setValue: (sentence) => report(`setValue: ${sentence}`),
          }}
          parentStateCopy={{ setValue: (state) => report(`state: ${state}`) }}
          cardWidth={340}
          wrapInCard
        />
      </View>
      {reports}
    </Specimen>
  );
}

function Gap() {
  const { report, reports } = useReports();
  const [isSpoken, setSpoken] = useState(true);
  return (
    <Specimen name="a gap to fill">
      <FillInTheBlanksCard
        sentence="_ bellt laut."
        answer="er"
        options={['er', 'wir', 'du']}
        sentenceTranslationComplete="He barks loudly."
        cardWidth={320}
        tryNumber={0}
        shouldPlayTTS={{ value: isSpoken, setValue: setSpoken }}
        onCorrect={(tryNumber) => report(`onCorrect: ${tryNumber}`)}
        onIncorrect={() => report('onIncorrect')}
        onFlyOut={(isWrong) => report(isWrong ? 'onFlyOut: wrong' : 'onFlyOut')}
      />
      {reports}
    </Specimen>
  );
}

function Rewards() {
  const confetti = useRef<ConfettiHandle>(null);
  const [rewards, setRewards] = useState(0);
  const [isWrong, setWrong] = useState(false);
  return (
    <>
      <Specimen name="right and wrong">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
          <Button onPress={() => setRewards(rewards + 1)}>Reward</Button>
          {rewards > 0 && (
            <EmojiReward key={rewards} count={3} hashNumber={rewards} showOriginEmoji />
          )}
          <AlertShakeWrapper animateCondition={isWrong} onAnimationEnd={() => setWrong(false)}>
            <Button status="danger" onPress={() => setWrong(true)}>
              Shake
            </Button>
          </AlertShakeWrapper>
          <Button appearance="outline" onPress={() => confetti.current?.congratulate()}>
            Confetti
          </Button>
        </View>
      </Specimen>
      <ConfettiComponent ref={confetti} enableOnAndroid />
    </>
  );
}
