import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import type { IconPackName } from '../theme/iconPacks';
import { ICON_SIZE, SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';

type Step = { title: string; iconName?: string; iconPack?: IconPackName };

type StepperProps = {
  stepData: readonly Step[];
  /** The steps before it are done. */
  currentStep: number;
  /** Called when a done step is pressed. */
  onElementPress?: (index: number) => void;
  disablePress?: boolean;
  hideConnectors?: boolean;
};

/** A row of steps joined by lines. */
export function Stepper({ stepData, ...rest }: StepperProps) {
  return (
    <View style={styles.row}>
      {stepData.map((step, index) => (
        <StepItem
          key={step.title}
          step={step}
          index={index}
          stepCount={stepData.length}
          {...rest}
        />
      ))}
    </View>
  );
}

type StepItemProps = Omit<StepperProps, 'stepData'> & {
  step: Step;
  index: number;
  stepCount: number;
};

export function StepItem(props: StepItemProps) {
  const { step, index, stepCount, currentStep, onElementPress, disablePress, hideConnectors } =
    props;
  const isDone = currentStep > index;
  const done = useSharedValue(isDone ? 1 : 0);

  useEffect(() => {
    done.set(withTiming(isDone ? 1 : 0, { duration: 500 }));
  }, [isDone, done]);

  return (
    <>
      <Pressable
        role="button"
        disabled={!isDone || disablePress}
        onPress={() => onElementPress?.(index)}
        style={styles.step}
      >
        <StepHead step={step} number={index + 1} isDone={isDone} done={done} />
        <Text size="lg" weight={currentStep === index ? 'bold' : undefined}>
          {step.title}
        </Text>
      </Pressable>
      {index < stepCount - 1 && <Connector done={done} isHidden={hideConnectors} />}
    </>
  );
}

type StepHeadProps = { step: Step; number: number; isDone: boolean; done: SharedValue<number> };

function StepHead({ step, number, isDone, done }: StepHeadProps) {
  const theme = useTheme();
  const content = useAnimatedStyle(() => ({ opacity: 1 - done.get() }));
  const check = useAnimatedStyle(() => ({
    opacity: done.get(),
    transform: [{ translateY: 2 * done.get() - 2 }],
  }));
  const ring = theme['color-primary-500'];
  return (
    <View style={[styles.head, { borderColor: ring, borderWidth: isDone ? 0 : 2 }]}>
      <Animated.View style={content}>
        {step.iconName ? (
          <Icon name={step.iconName} pack={step.iconPack} />
        ) : (
          <Text size="xl">{number}</Text>
        )}
      </Animated.View>
      <Animated.View style={[styles.check, { backgroundColor: ring }, check]}>
        <Icon name="checkmark-outline" color={theme['color-basic-100']} />
      </Animated.View>
    </View>
  );
}

function Connector({ done, isHidden }: { done: SharedValue<number>; isHidden?: boolean }) {
  const theme = useTheme();
  const colors = [theme['color-primary-200'], theme['color-primary-500']];
  const line = useAnimatedStyle(() => ({
    backgroundColor: isHidden ? 'transparent' : interpolateColor(done.get(), [0, 1], colors),
  }));
  return <Animated.View style={[styles.connector, line]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  step: { alignItems: 'center' },
  head: {
    width: ICON_SIZE.xl,
    height: ICON_SIZE.xl,
    marginBottom: SPACER_SIZE.md,
    borderRadius: ICON_SIZE.xl,
    alignItems: 'center',
    justifyContent: 'center',
  },
  check: {
    position: 'absolute',
    left: -2,
    width: ICON_SIZE.xl,
    height: ICON_SIZE.xl,
    borderRadius: ICON_SIZE.xl,
    alignItems: 'center',
    justifyContent: 'center',
  },
  connector: {
    flex: 1,
    height: SPACER_SIZE.sm,
    marginHorizontal: SPACER_SIZE.md,
    marginTop: (ICON_SIZE.xl - SPACER_SIZE.sm) / 2,
    borderRadius: SPACER_SIZE.sm,
  },
});
