import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { Card } from '../base/Card';
import { SkeletonLoading } from '../progress/SkeletonLoading';
import { Spinner } from '../progress/Spinner';
import { appStyles } from '../theme/appStyles';
import { CARD_PADDING, CARD_RADIUS, FONT_SIZE, SPACER_SIZE } from '../theme/sizes';

type HomeSkeletonProps = CardColors & {
  /** Shows the cards of a home screen; otherwise the splash picture. */
  isLoggedIn: boolean;
  wrapperBackgroundColor: string;
  lineBackgroundColor: string;
};

/** Covers the app until its first screen is ready. */
export function HomeSkeleton({
  isLoggedIn,
  wrapperBackgroundColor,
  lineBackgroundColor,
  ...cardColors
}: HomeSkeletonProps) {
  const { height } = useWindowDimensions();
  if (!isLoggedIn) return <SplashPicture />;

  const line = <View style={[styles.line, { backgroundColor: lineBackgroundColor }]} />;
  const cards = Array.from({ length: Math.ceil(height / 230) }, (_, index) => index);
  return (
    <View style={[styles.cover, { backgroundColor: wrapperBackgroundColor }]}>
      <View style={[styles.column, appStyles.bigScreenContentWidth]}>
        {cards.map((card) => (
          <View key={card}>
            {line}
            <SkeletonCard {...cardColors} />
          </View>
        ))}
        {line}
      </View>
    </View>
  );
}

type CardColors = {
  cardBackgroundColor: string;
  skeletonBackgroundGradient: string;
  /** A veil over each card, in the light theme only. */
  overlayBackgroundColor: string;
  isDark: boolean;
};

function SkeletonCard({
  cardBackgroundColor,
  skeletonBackgroundGradient,
  overlayBackgroundColor,
  isDark,
}: CardColors) {
  const shape = { backgroundGradient: skeletonBackgroundGradient, width: 77, borderRadius: 77 };
  return (
    <Card pressable={false} radius="xl" backgroundColor={cardBackgroundColor} style={styles.card}>
      <View style={styles.shapes}>
        <SkeletonLoading {...shape} height={77} style={styles.circle} />
        <SkeletonLoading {...shape} height={FONT_SIZE.md} style={styles.words} />
      </View>
      {!isDark && <View style={[styles.veil, { backgroundColor: overlayBackgroundColor }]} />}
    </Card>
  );
}

function SplashPicture() {
  const { width, height } = useWindowDimensions();
  return (
    <View style={styles.splash}>
      <Animated.Image
        exiting={FadeOut}
        source={require('~/assets/images/splash/splash.png')}
        resizeMode="contain"
        style={{ width: Math.min(width, 3072), height }}
      />
      <View style={[styles.spinner, { bottom: height / 5 }]}>
        <Spinner size="large" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
  column: { flex: 1, flexDirection: 'column-reverse', alignItems: 'center' },
  line: {
    alignSelf: 'center',
    width: 20,
    height: 60,
    marginTop: -SPACER_SIZE.md,
  },
  card: { width: 160, height: 160, alignSelf: 'center' },
  shapes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    padding: CARD_PADDING.md,
  },
  circle: { marginBottom: SPACER_SIZE.md, marginRight: SPACER_SIZE.sm },
  words: { marginBottom: SPACER_SIZE.sm, marginRight: SPACER_SIZE.sm },
  veil: { ...StyleSheet.absoluteFill, borderRadius: CARD_RADIUS.xl },
  splash: { ...StyleSheet.absoluteFill, alignItems: 'center', backgroundColor: '#FFFFFF' },
  spinner: { position: 'absolute', alignSelf: 'center' },
});
