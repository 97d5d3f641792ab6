import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { AnimatedTrophy } from '@/conversation/postChat/AnimatedTrophy';
import { SkillProgressCard } from '@/learning/SkillProgressCard';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Section, Specimen } from '../Specimen';

type Show = Partial<ComponentProps<typeof SkillProgressCard>>;

const greeting = {
  description: 'I can greet people.',
  iconName: 'waving-hand',
  level: 'A2',
} as const;

/** For the kit's gallery: the cards of skills, still and after a conversation. */
export function SkillCards() {
  const [show, setShow] = useState<Show>({ progress: 0.4 });
  const [endings, setEndings] = useState(0);
  const run = (progress: number) =>
    setShow({ progress, oldProgress: 0.4, animationDuration: 1500 });
  return (
    <Section title="Learning">
      <Specimen name="never practised, begun, mastered" style={{ width: 358 }}>
        <SkillProgressCard {...greeting} />
        <SkillProgressCard {...greeting} progress={0.29} />
        <SkillProgressCard {...greeting} progress={1} />
      </Specimen>
      <Specimen name="after a conversation" style={{ width: 358 }}>
        <SkillProgressCard
          {...greeting}
          {...show}
          hideBadge
          flyInLeft
          index={0}
          newProgress={1}
          masteredSkillDelay={1000}
          onProgressAnimationEnded={() => setEndings((count) => count + 1)}
        />
        <Button size="small" onPress={() => run(0.7)}>
          Make progress
        </Button>
        <Button size="small" onPress={() => setShow({ progress: 1, showMastered: true })}>
          Master it
        </Button>
        <Button size="small" appearance="outline" onPress={() => setShow({ progress: 0.4 })}>
          Start again
        </Button>
        <Text>Ended {endings} times</Text>
      </Specimen>
      <TrophyShelf />
    </Section>
  );
}

function TrophyShelf() {
  const [count, setCount] = useState(0);
  return (
    <Specimen name="trophies: 100 wide, with two fireworks" style={{ width: 358 }}>
      <View style={{ width: '100%', height: 140 }}>
        {[...Array(count).keys()].map((place) => (
          <AnimatedTrophy
            key={place}
            trophiesCount={count}
            trophyIndex={place}
            sizeLarge={100}
            fireworkLoops={2}
          />
        ))}
      </View>
      <Button size="small" onPress={() => setCount(count + 1)}>
        Award a trophy
      </Button>
    </Specimen>
  );
}
