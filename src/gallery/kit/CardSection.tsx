import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { FlipCard, type FlipCardHandle } from '@/ui/display/FlipCard';
import { GradientImage } from '@/ui/display/GradientImage';
import { RANDOM_GRADIENTS } from '@/ui/display/gradients';
import { PlusIcon } from '@/ui/display/PlusIcon';
import { ReanimatedFlip } from '@/ui/display/ReanimatedFlip';
import {
  SvgCap,
  SvgGraduationCap,
  SvgMagicWand,
  SvgPropellerHat,
  SvgTranslateIcon,
  SvgWizardHat,
} from '@/ui/icons/illustrations';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Section, Specimen } from '../Specimen';

const cardSize = { width: 200, height: 120 };

export function CardSection() {
  const theme = useTheme();
  const flipCard = useRef<FlipCardHandle>(null);
  const [side, setSide] = useState<0 | 1>(1);
  const icon = <Icon name="sync-outline" size="lg" />;
  return (
    <Section title="Cards and pictures">
      <Specimen name="flip card">
        <View style={cardSize}>
          <FlipCard
            frontElement={<Text category="h6">der Hund</Text>}
            backElement={<Text category="h6">the dog</Text>}
          />
        </View>
      </Specimen>
      <Specimen name="bare faces, turned from outside">
        <View style={[cardSize, { height: 72 }]}>
          <FlipCard
            ref={flipCard}
            isCard={false}
            startFlipped
            frontElement={<Button status="success">Front</Button>}
            backElement={<Button status="info">Back</Button>}
          />
        </View>
        <Button size="small" appearance="outline" onPress={() => flipCard.current?.flipCard()}>
          Turn
        </Button>
      </Specimen>
      <Specimen name="an icon that spins">
        <Button
          appearance="ghost"
          accessibilityLabel="Spin"
          onPress={() => setSide(side === 1 ? 0 : 1)}
          icon={
            <ReanimatedFlip
              side={side}
              front={icon}
              back={icon}
              style={{ width: 32, height: 32 }}
            />
          }
        />
      </Specimen>
      <Specimen name="plus sign">
        <PlusIcon size={45} color={theme['color-primary-default']} />
      </Specimen>
      <Specimen name="illustrations">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          <SvgCap />
          <SvgPropellerHat />
          <SvgGraduationCap />
          <SvgWizardHat />
          <SvgMagicWand />
          <SvgTranslateIcon />
        </View>
      </Specimen>
      <Specimen name={`${RANDOM_GRADIENTS.length} gradients stand in for missing pictures`}>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>
          {RANDOM_GRADIENTS.map((_, id) => (
            <GradientImage
              // biome-ignore lint/suspicious/noArrayIndexKey: the place in the table is the id
              key={id}
              pseudoRandomGradientId={id}
              style={{ width: 40, height: 28, borderRadius: 6 }}
            />
          ))}
        </View>
      </Specimen>
    </Section>
  );
}
