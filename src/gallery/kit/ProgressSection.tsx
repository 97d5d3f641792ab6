import { use, useState } from 'react';
import { Easing, View } from 'react-native';
import { usePrevious, useRetry } from '@/core/storage/hooks';
import { sleep } from '@/core/utils/timing';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Divider } from '@/ui/display/Divider';
import { HorizontalProgressBar } from '@/ui/progress/HorizontalProgressBar';
import { LoadingDots } from '@/ui/progress/LoadingDots';
import { SkeletonLoading } from '@/ui/progress/SkeletonLoading';
import { ThemeContext, useTheme } from '@/ui/theme/ThemeContext';
import { Section, Specimen } from '../Specimen';

export function ProgressSection() {
  const theme = useTheme();
  const { theme: themeUsed } = use(ThemeContext);
  const [progress, setProgress] = useState(0.4);
  const [isSliding, setSliding] = useState(false);
  const accents = ['accent-color-1', 'accent-color-2', 'accent-color-3'] as const;
  return (
    <Section title="Progress and waiting">
      <Specimen name="progress bars" style={{ width: 280 }}>
        {accents.map((accent) => (
          <HorizontalProgressBar
            key={accent}
            accessibilityLabel="Progress"
            progress={progress}
            easing={Easing.linear}
            height={8}
            borderWidth={0}
            fillColor={theme[`${accent}-500`]}
            unfilledColor={theme[`track-${accent}`]}
            onAnimationStart={() => setSliding(true)}
            onAnimationEnd={() => setSliding(false)}
          />
        ))}
        <HorizontalProgressBar
          accessibilityLabel="Progress that jumps"
          progress={progress}
          animated={false}
          height={12}
          borderColor={theme['color-primary-default']}
          fillColor={theme['color-primary-default']}
        />
        <View style={{ flexDirection: 'row', gap: 8, alignItems: 'center' }}>
          <Button size="small" onPress={() => setProgress(progress >= 1 ? 0 : progress + 0.2)}>
            Go on
          </Button>
          <Text>{isSliding ? 'sliding' : 'at rest'}</Text>
        </View>
      </Specimen>
      <Specimen name="skeletons">
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <SkeletonLoading themeUsed={themeUsed} width={77} height={77} borderRadius={77} />
          <View style={{ gap: 8 }}>
            <SkeletonLoading themeUsed={themeUsed} width={160} height={14} />
            <SkeletonLoading themeUsed={themeUsed} width={120} height={14} />
          </View>
        </View>
      </Specimen>
      <Specimen name="somebody is typing">
        <LoadingDots />
        <LoadingDots size={12} color={theme['text-color-tutor']} />
      </Specimen>
      <FailingRequest />
      <FormerValue />
      <Specimen name="dividers" style={{ width: 280 }}>
        <Divider />
        <Divider appearance="solid" size="md" label="or" />
        <Divider label="left" labelPosition="left" />
        <Divider label="right" labelPosition="right" />
      </Specimen>
    </Section>
  );
}

const failingRequest = () => () => sleep(300).then(() => Promise.reject(new Error('No answer')));

function FailingRequest() {
  const [asyncFunction, setRequest] = useState(failingRequest);
  const { loading, failures } = useRetry({ asyncFunction });
  return (
    <Specimen name="useRetry: counts up to 2, never asks by itself">
      <Button size="small" onPress={() => setRequest(failingRequest)}>
        Ask again
      </Button>
      <Text>{loading ? 'asking' : `failures: ${failures}`}</Text>
    </Specimen>
  );
}

function FormerValue() {
  const [{ count }, setState] = useState({ count: 0 });
  const previous = usePrevious(count);
  return (
    <Specimen name="usePrevious: the value of the render before">
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Button size="small" onPress={() => setState({ count: count + 1 })}>
          Count
        </Button>
        <Button size="small" appearance="outline" onPress={() => setState({ count })}>
          Render again
        </Button>
      </View>
      <Text>{`now ${count}, before ${previous ?? 'nothing'}`}</Text>
    </Specimen>
  );
}
