import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { db } from '@/core/backend/backend';
import { firebaseCollection } from '@/core/config/dataNames';
import { platformDoc, platformGetDoc } from '@/core/platform/cloud/database';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type PerformanceBannerProps = {
  isFocused: boolean;
  /** Learns how much room the banner takes; 0 while there is none. */
  setDegradedPerformanceBannerHeight: (height: number) => void;
};

/** Says at the top of the screen that the services are slow, until the learner has read it. */
export function PerformanceBanner(props: PerformanceBannerProps) {
  const { isFocused, setDegradedPerformanceBannerHeight: reportHeight } = props;
  const t = useText();
  const theme = useTheme();
  const { top } = useSafeAreaInsets();
  const [isShown, setIsShown] = useState(false);

  function show(isDegraded: boolean) {
    setIsShown(isDegraded);
    if (!isDegraded) reportHeight(0);
  }

  const takeAnswer = useEffectEvent(show);
  useEffect(() => {
    let isWanted = true;
    platformGetDoc(platformDoc(db, firebaseCollection.settings, 'misc')).then(
      (settings) =>
        isWanted && settings.exists && takeAnswer(!!settings.data()?.degradedPerformance),
      (error) => console.warn('Nothing is known of the performance:', error),
    );
    return () => {
      isWanted = false;
    };
  }, [isFocused]);

  if (!isShown) return null;
  const color = theme['color-basic-100'];
  return (
    <Pressable
      role="button"
      onPress={() => show(false)}
      // Under another screen it has no height, and still needs its room when the learner is back.
      onLayout={({ nativeEvent: { layout } }) => layout.height && reportHeight(layout.height)}
      style={[styles.banner, { top, backgroundColor: theme['color-primary-500'] }]}
    >
      <Text weight="bold" color={color} style={styles.text}>
        {t('screens.home.', 'degradedPerformance')}
      </Text>
      <Icon name="close-outline" color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1000,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACER_SIZE.sm,
  },
  text: { flexShrink: 1, marginHorizontal: SPACER_SIZE.sm },
});
