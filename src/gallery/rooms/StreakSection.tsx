import { useState } from 'react';
import { View } from 'react-native';
import type { StreakDotFillType } from '@/core/records/progress';
import { StreakConnector } from '@/screens/streak/dots/StreakConnector';
import { StreakDot } from '@/screens/streak/dots/StreakDot';
import { StreakDotRow } from '@/screens/streak/dots/StreakDotRow';
import { FlameHeader } from '@/screens/streak/flames/FlameHeader';
import { PostChatStreakState } from '@/screens/streak/postChatStreakState';
import { Button } from '@/ui/controls/Button';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Section, Specimen } from '../Specimen';

const fillTypes: StreakDotFillType[] = ['empty', 'saved', 'warmup', 'streak'];

/** The days and the flames of the streak, before and after a conversation. */
export function StreakSection() {
  const theme = useTheme();
  const [isAfter, setAfter] = useState(false);
  const [endings, setEndings] = useState<string[]>([]);
  const ended = (name: string) => () => setEndings((names) => [...names, name]);
  // Flames have no way back, so each round gets new ones.
  const [round, setRound] = useState(0);
  const today = isAfter ? 'streak' : 'empty';

  function toggle() {
    setEndings([]);
    setAfter(!isAfter);
    if (isAfter) setRound(round + 1);
  }

  return (
    <Section title="Streak">
      <Specimen name={`ended: ${endings.join(', ') || 'nothing'}`} style={{ width: '100%' }}>
        <Button size="small" onPress={toggle}>
          {isAfter ? 'Before the conversation' : 'After the conversation'}
        </Button>
      </Specimen>
      {fillTypes.map((filled) => (
        <Specimen key={filled} name={filled}>
          <StreakDot filled={filled} />
          <StreakDot filled={filled} showSmall />
        </Specimen>
      ))}
      <Specimen name="late and quick">
        <StreakDot
          filled={today}
          animationStartDelay={600}
          dotFillDuration={150}
          noSound
          onAnimationEnd={ended('dot')}
        />
      </Specimen>
      <Specimen name="slow, own colours">
        <StreakConnector
          filled={isAfter}
          connectorWidth={96}
          connectorFillDuration={2000}
          connectorEmptyColor={theme['color-secondary-default']}
          fillColor={theme['color-secondary-500']}
          connectorFilledColor={theme['color-secondary-500']}
          onAnimationEnd={ended('line')}
        />
      </Specimen>
      <Specimen name="a row">
        <StreakDotRow
          fillTypes={['empty', 'streak', 'saved', today]}
          checkColor={theme['text-alternate-color']}
          onLastDotAnimationEnd={ended('row')}
        />
      </Specimen>
      <Specimen name="given ranges, no animation">
        <StreakDotRow
          fillTypes={['warmup', 'warmup', 'empty', today]}
          streakRanges={[{ start: 0, end: 1 }]}
          fillColor={theme['accent-color-2-500']}
          checkColor={theme['text-alternate-color']}
          showSmall
          noAnimation
        />
      </Specimen>
      <View style={{ width: '100%' }} />
      {Object.values(PostChatStreakState).map((state) => (
        <Specimen key={state} name={state}>
          <FlameHeader key={round} state={state} animateHeader={isAfter} />
        </Specimen>
      ))}
    </Section>
  );
}
