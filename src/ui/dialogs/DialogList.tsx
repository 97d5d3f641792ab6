import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import {
  type NativeScrollEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Icon } from '../base/Icon';
import { translucent } from '../theme/palette';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';

/** The choices of a dialog. While more of them follow below, the list fades into an arrow. */
export function DialogList({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const maxHeight = 0.6 * useWindowDimensions().height;
  const [contentHeight, setContentHeight] = useState(0);
  const [isAtEnd, setAtEnd] = useState(false);
  const surface = theme['background-basic-color-2'];

  const follow = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
    setAtEnd(contentOffset.y + layoutMeasurement.height >= contentSize.height - SPACER_SIZE.md);

  return (
    <View style={styles.box}>
      <ScrollView
        // The dialog scrolls, too, and Android would leave every finger to that.
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        style={{ maxHeight }}
      >
        {children}
      </ScrollView>
      {contentHeight > maxHeight + SPACER_SIZE.md && !isAtEnd && (
        <LinearGradient
          colors={[translucent(surface, 0), surface]}
          locations={[0, 0.75]}
          style={styles.fade}
        >
          <Icon name="chevron-down-outline" hint />
        </LinearGradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: SPACER_SIZE.sm },
  fade: {
    ...StyleSheet.absoluteFill,
    top: 'auto',
    height: 56,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
});
