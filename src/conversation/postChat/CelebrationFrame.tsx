import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { soundManager } from '@/speech/sounds/soundManager';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type CelebrationFrameProps = {
  children: ReactNode;
  buttonText: string;
  onPress: () => void;
  disabled?: boolean;
  /** Turning it on slides the button in from below. */
  isButtonShown?: boolean;
  /** The button has slid into its place. */
  onButtonShown?: () => void;
};

/** The screens after a conversation: news with sounds, and one button that leads on. */
export function CelebrationFrame(props: CelebrationFrameProps) {
  const { children, buttonText, onPress, disabled, isButtonShown = true, onButtonShown } = props;
  const theme = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const isBig = useIsBigScreen();
  const isInPlace = useReducedMotion() || isButtonShown;

  useEffect(() => {
    return () => {
      soundManager.stopAllSounds();
    };
  }, []);

  const buttonStyle = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: withTiming(isInPlace ? 0 : 400, { duration: 800 }, (isDone) => {
          if (isDone && isButtonShown && onButtonShown) scheduleOnRN(onButtonShown);
        }),
      },
    ],
  }));
  const backgroundColor = theme['background-color-tutor'];
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom, backgroundColor }]}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <Animated.View style={[styles.footer, isBig && styles.bigFooter, buttonStyle]}>
        <Button size="large" disabled={disabled} onPress={onPress}>
          {buttonText}
        </Button>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  scroller: { width: '100%' },
  content: { flexGrow: 1 },
  footer: { width: '100%', padding: SPACER_SIZE.xl, paddingTop: SPACER_SIZE.md },
  bigFooter: { maxWidth: 400 + 2 * SPACER_SIZE.xl },
});
