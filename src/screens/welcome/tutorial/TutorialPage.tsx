import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { APP_NAME } from '@/core/config/constants';
import { settings } from '@/core/config/settings';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Wordmark } from '@/ui/display/Logo';
import { CARD_RADIUS, ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { AnimatedMark } from '../AnimatedMark';
import { TutorialDrawing } from './TutorialDrawing';

const PICTURE_RATIO = 0.57;
const WIDEST_PICTURE = 280;

type TutorialPageProps = {
  index: 0 | 1 | 2 | 3;
  componentWidth: number;
  isCurrent: boolean;
  /** The page shows, or is sliding in: its drawing starts to move. */
  isReached: boolean;
};

export function TutorialPage({ index, componentWidth, isCurrent, isReached }: TutorialPageProps) {
  const t = useText();
  return (
    <View aria-hidden={!isCurrent} style={[styles.page, { width: componentWidth }]}>
      {index === 0 ? (
        <View style={styles.logo}>
          <AnimatedMark size={120} />
          <Wordmark height={ICON_SIZE.xxl} />
        </View>
      ) : (
        <Picture page={index} isReached={isReached} />
      )}
      <InfoView
        title={t('components.Tutorial.', `${index}.title`, { appName: APP_NAME })}
        description={t('components.Tutorial.', `${index}.description`)}
      />
    </View>
  );
}

/** The app in use, as big as the page's room allows. */
function Picture({ page, isReached }: { page: 1 | 2 | 3; isReached: boolean }) {
  const theme = useTheme();
  const [room, setRoom] = useState(0);
  const height = Math.min(room, WIDEST_PICTURE / PICTURE_RATIO);
  const look = {
    height,
    width: height * PICTURE_RATIO,
    backgroundColor: theme['background-basic-color-1'],
    borderColor: theme['border-basic-color-2'],
  };
  return (
    <View
      aria-hidden
      style={styles.pictureRoom}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      <View style={[styles.picture, look]}>
        {settings.tutorialPicturesUrl ? (
          <Recording page={page} />
        ) : (
          isReached && <TutorialDrawing page={page} />
        )}
      </View>
    </View>
  );
}

/** A deployment's own recording. Its first frame stands in until it has loaded. */
function Recording({ page }: { page: number }) {
  const [isLoaded, setLoaded] = useState(false);
  const address = `${settings.tutorialPicturesUrl}tutorialSheetGifs/page${page}`;
  const gifUrl = `${address}.gif`;
  const gifPlaceholderUrl = `${address}frame1.png`;
  return (
    <>
      <Image
        source={{ uri: gifUrl }}
        style={StyleSheet.absoluteFill}
        onLoad={() => setLoaded(true)}
      />
      {!isLoaded && <Image source={{ uri: gifPlaceholderUrl }} style={StyleSheet.absoluteFill} />}
    </>
  );
}

function InfoView({ title, description }: { title: string; description: string }) {
  const theme = useTheme();
  return (
    <View style={styles.info}>
      <Text role="heading" category="h5" shouldUseFeixen center>
        {title}
      </Text>
      <Text size="lg" weight="bold" center color={theme['text-hint-color']}>
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: SPACER_SIZE.xxl, paddingHorizontal: SPACER_SIZE.lg },
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACER_SIZE.lg },
  pictureRoom: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: {
    position: 'absolute',
    borderRadius: CARD_RADIUS.xl,
    borderWidth: 1,
    overflow: 'hidden',
  },
  // A long text takes its room from the picture, so it never runs under the button.
  info: { minHeight: '26%', maxWidth: 480, gap: SPACER_SIZE.sm, paddingTop: SPACER_SIZE.lg },
});
