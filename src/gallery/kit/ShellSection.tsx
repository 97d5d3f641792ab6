import { use, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CompletedBadge } from '@/learning/CompletedBadge';
import { ModalWindow } from '@/ui/base/ModalWindow';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { CustomListEntry } from '@/ui/shell/CustomListEntry';
import { HomeSkeleton } from '@/ui/shell/HomeSkeleton';
import { MergedBlobsBackground } from '@/ui/shell/MergedBlobsBackground';
import { Stepper } from '@/ui/shell/Stepper';
import { ThemeContext, useTheme } from '@/ui/theme/ThemeContext';
import { Section, Specimen } from '../Specimen';

const steps = [{ title: 'Language' }, { title: 'Level' }, { title: 'Start', iconName: 'flash' }];

export function ShellSection() {
  const [step, setStep] = useState(1);
  const [cover, setCover] = useState<Cover>();
  return (
    <Section title="Pieces of the frame">
      <Specimen name="steps; done ones lead back" style={{ width: 400 }}>
        <Stepper stepData={steps} currentStep={step} onElementPress={setStep} />
        <Button size="small" onPress={() => setStep(Math.min(step + 1, steps.length))}>
          Next step
        </Button>
      </Specimen>
      <Specimen name="list entries">
        <CustomListEntry text="A round bullet" hasBottomMargin />
        <CustomListEntry bulletType="diamond" hasBottomMargin>
          <Text weight="bold">A diamond</Text>
        </CustomListEntry>
        <CustomListEntry text="A square" bulletType="square" />
      </Specimen>
      <Specimen name="mastered, by level">
        <View style={{ flexDirection: 'row', gap: 16 }}>
          {(['A1', 'A2', 'A3'] as const).map((level) => (
            <View key={level} style={{ width: 48, height: 48 }}>
              <Text>{level}</Text>
              <CompletedBadge completed level={level} />
            </View>
          ))}
        </View>
      </Specimen>
      <Specimen name="whole screens; a press closes them">
        <Button size="small" appearance="outline" onPress={() => setCover('splash')}>
          Start-up, signed out
        </Button>
        <Button size="small" appearance="outline" onPress={() => setCover('cards')}>
          Start-up, signed in
        </Button>
        <Button size="small" appearance="outline" onPress={() => setCover('blobs')}>
          Background
        </Button>
      </Specimen>
      {cover && <CoverWindow cover={cover} onClose={() => setCover(undefined)} />}
    </Section>
  );
}

type Cover = 'splash' | 'cards' | 'blobs';

function CoverWindow({ cover, onClose }: { cover: Cover; onClose: () => void }) {
  const theme = useTheme();
  const { theme: themeName } = use(ThemeContext);
  const background = theme['background-basic-color-1'];
  return (
    <ModalWindow visible onRequestClose={onClose}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: background }]}>
        {cover === 'blobs' ? (
          <MergedBlobsBackground />
        ) : (
          <HomeSkeleton
            isLoggedIn={cover === 'cards'}
            isDark={themeName === 'dark'}
            wrapperBackgroundColor={background}
            cardBackgroundColor={theme['background-basic-color-2']}
            lineBackgroundColor={theme['background-basic-color-4']}
            skeletonBackgroundGradient={theme['background-basic-color-4']}
            overlayBackgroundColor="transparent"
          />
        )}
      </View>
      <Pressable
        role="button"
        aria-label="Close"
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
    </ModalWindow>
  );
}
