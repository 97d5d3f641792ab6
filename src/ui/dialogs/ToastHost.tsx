import { getDefaultStore, useAtomValue } from 'jotai';
import { use, useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOut, LinearTransition } from 'react-native-reanimated';
import { modalVisibleAtom } from '@/core/state/appAtoms';
import { CloseButton } from '../base/CloseButton';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import { appStyles } from '../theme/appStyles';
import { SPACER_SIZE } from '../theme/sizes';
import { ThemeContext, useTheme } from '../theme/ThemeContext';
import { Overlay } from './Overlay';
import { hideToast, type Toast, toastFloorAtom, toastsAtom } from './toast';

const looks = {
  success: { icon: 'checkmark-circle-2', color: 'color-success-500' },
  error: { icon: 'alert-circle', color: 'color-danger-500' },
  info: { icon: 'info', color: 'color-info-500' },
} as const;

const placements = ['center', 'bottom'] as const;

/** Shows the app's toasts; of those in one place the newest is the lowest. */
export function ToastHost() {
  const toasts = useAtomValue(toastsAtom, { store: getDefaultStore() });
  const controls = useAtomValue(toastFloorAtom, { store: getDefaultStore() });
  // Behind a dialog nothing can be pressed, and a higher toast would cover the dialog's buttons.
  const floor = useAtomValue(modalVisibleAtom) ? 0 : controls;
  const context = use(ThemeContext);
  // Dark in both themes: by day that stands out, and by night a white card would dazzle.
  return (
    <Overlay>
      <ThemeContext value={{ ...context, theme: 'dark' }}>
        {placements.map((place) => (
          <View
            key={place}
            aria-live="polite"
            // Android has no view of its own for what only holds others, and so nothing to listen to.
            collapsable={false}
            pointerEvents="box-none"
            style={styles.stack}
          >
            <View pointerEvents="none" style={styles.above} />
            {toasts
              .filter(({ placement = 'bottom' }) => placement === place)
              .map((toast) => (
                <ToastCard key={toast.id} toast={toast} />
              ))}
            <View
              pointerEvents="none"
              style={
                place === 'center'
                  ? { flex: 1, minHeight: floor }
                  : [styles.floor, { height: floor }]
              }
            />
          </View>
        ))}
      </ThemeContext>
    </Overlay>
  );
}

function ToastCard({ toast }: { toast: Toast }) {
  const { id, type, text1, text2, duration = 4000, onPress } = toast;
  const theme = useTheme();
  const [lastMove, setLastMove] = useState(0);
  const look = looks[type];

  useEffect(() => {
    // iOS has no live regions.
    if (Platform.OS !== 'ios') return;
    AccessibilityInfo.announceForAccessibility([text1, text2].filter(Boolean).join('. '));
  }, [text1, text2]);

  // A mouse that moves over it holds it; one that rests there, perhaps from before, doesn't.
  useEffect(() => {
    const timer = setTimeout(() => hideToast(id), duration);
    return () => clearTimeout(timer);
  }, [id, duration, lastMove]);

  return (
    <Animated.View
      entering={FadeInDown.duration(200)}
      exiting={FadeOut.duration(150)}
      layout={LinearTransition.duration(200)}
      style={styles.place}
    >
      <Pressable
        onPress={onPress}
        onPointerMove={({ timeStamp }) => setLastMove(timeStamp)}
        role={onPress ? 'button' : undefined}
        tabIndex={onPress ? 0 : -1}
        style={[
          styles.card,
          { backgroundColor: theme['background-basic-color-4'], borderColor: theme[look.color] },
          !onPress && appStyles.normalCursor,
        ]}
      >
        <Icon name={look.icon} color={theme[look.color]} />
        <View style={styles.texts}>
          <Text weight="bold">{text1}</Text>
          {text2 && <Text>{text2}</Text>}
        </View>
        <CloseButton color={theme['text-basic-color']} onPress={() => hideToast(id)} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stack: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: SPACER_SIZE.md,
  },
  above: { flex: 1 },
  // Where the controls leave no room above them, the toast still stays on the screen.
  floor: { flexShrink: 1, minHeight: 2 * SPACER_SIZE.xxl - SPACER_SIZE.sm },
  place: { width: '100%', maxWidth: 440 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 16,
    borderWidth: 1,
    boxShadow: '0px 8px 24px rgba(0, 0, 0, 0.18)',
  },
  texts: { flex: 1, paddingVertical: 6 },
});
