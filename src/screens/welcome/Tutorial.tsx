import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isWeb } from '@/core/platform/device/device';
import { shownTutorialAtom } from '@/core/state/appAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { CloseButton } from '@/ui/base/CloseButton';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { Pagination } from '../home/Pagination';
import { TutorialBlobs } from './tutorial/TutorialBlobs';
import { TutorialPage } from './tutorial/TutorialPage';

const pages = [0, 1, 2, 3] as const;
const SLIDE_DURATION = 500;

/** Introduces the app in four pages. It fills the room that it is given. */
export function Tutorial({ onClose }: { onClose?: () => void }) {
  const t = useText();
  const { width: windowWidth } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const setShown = useSetAtom(shownTutorialAtom);
  const [frameWidth, setFrameWidth] = useState(0);
  const { page, target, animatedLeftPosition, onContinue } = useSlide();
  const isBig = isBigScreen(windowWidth);
  const { top, bottom } = isBig ? { top: 0, bottom: SPACER_SIZE.md } : insets;
  const width = frameWidth || (isBig ? 0 : windowWidth);
  const isLast = page === pages.length - 1;
  const translateX = animatedLeftPosition.interpolate({
    inputRange: [0, 1],
    outputRange: [0, -width],
  });

  function onFinish() {
    setShown(true);
    onClose?.();
  }

  return (
    <View
      style={styles.frame}
      onLayout={({ nativeEvent }) => setFrameWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <TutorialBlobs isBig={isBig} />
      </Animated.View>
      <Animated.View
        // Android would read it anew at each step of the slide.
        aria-live={isWeb ? 'polite' : undefined}
        style={[styles.pages, { marginTop: top, transform: [{ translateX }] }]}
      >
        {width > 0 &&
          pages.map((index) => (
            <TutorialPage
              key={index}
              index={index}
              componentWidth={width}
              isCurrent={index === page}
              isReached={index <= target}
            />
          ))}
      </Animated.View>
      <View style={[styles.footer, { paddingBottom: bottom + SPACER_SIZE.md }]}>
        <Pagination totalItems={pages.length} currentIndex={page} />
        <Button size="large" style={styles.button} onPress={isLast ? onFinish : onContinue}>
          {t('components.Tutorial.', isLast ? 'start' : 'continue')}
        </Button>
      </View>
      <CloseButton
        size="lg"
        style={[styles.close, { top: top + SPACER_SIZE.sm }]}
        onPress={onFinish}
      />
    </View>
  );
}

/** The position counts in pages, so that it stays right when the width changes. */
function useSlide() {
  const isStill = useReducedMotion();
  const [animatedLeftPosition] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);
  const [target, setTarget] = useState(0);

  function onContinue() {
    if (target !== page) return;
    setTarget(page + 1);
    Animated.timing(animatedLeftPosition, {
      toValue: page + 1,
      duration: isStill ? 0 : SLIDE_DURATION,
      useNativeDriver: Platform.OS !== 'web',
    }).start(() => setPage(page + 1));
  }
  return { page, target, animatedLeftPosition, onContinue };
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
  footer: { alignItems: 'center' },
  button: { minWidth: 230 },
  close: { position: 'absolute', right: SPACER_SIZE.md },
});
