import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GENERATED_IMAGE_SIZE, GENERATED_IMAGE_SIZE_DISPLAY_SMALL } from '@/core/config/constants';
import { conversationPartnerImageUrlAtom } from '@/core/state/chatScreenAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { ImageModal } from '@/ui/dialogs/ImageModal';
import { SkeletonLoading } from '@/ui/progress/SkeletonLoading';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

/** How long a picture that is still being drawn is waited for. */
const DRAWING_WAIT_MS = 10000;

/** A generated picture among the messages: the one at this address, or else the chat's scene. */
export function ChatConversationImage({ imgPath }: { imgPath?: string }) {
  const t = useText();
  const theme = useTheme();
  const { width } = useWindowDimensions();
  const sceneAddress = useAtomValue(conversationPartnerImageUrlAtom);
  const address = imgPath ?? sceneAddress;
  const [isGone, setGone] = useState(false);
  const [isOver, setOver] = useState(false);
  const [isModalVisible, setModalVisible] = useState(false);
  const side = isBigScreen(width) ? GENERATED_IMAGE_SIZE : GENERATED_IMAGE_SIZE_DISPLAY_SMALL;

  useEffect(() => {
    const timer = setTimeout(() => setOver(true), DRAWING_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  if (isGone || (!address && isOver)) return null;
  return (
    <View style={[styles.square, { width: side, height: side }]}>
      {address ? (
        <View style={styles.picture}>
          <Image
            accessible={false}
            source={{ uri: address }}
            onError={() => setGone(true)}
            style={[styles.picture, { backgroundColor: theme['background-basic-color-2'] }]}
          />
          <View style={styles.info}>
            <Icon
              name="info-outline"
              color={theme['text-control-color']}
              accessibilityLabel={t('components.ImageModal.type.', 'custom.title')}
              onPress={() => setModalVisible(true)}
            />
          </View>
        </View>
      ) : (
        <SkeletonLoading
          width={side}
          height={side}
          borderRadius={CARD_RADIUS.lg}
          backgroundGradient={theme['background-basic-color-4']}
        />
      )}
      <ImageModal
        visible={isModalVisible}
        onBackdropPress={() => setModalVisible(false)}
        modalProp={{ modalType: 'custom', onReport: () => setGone(true) }}
      />
    </View>
  );
}

const PICTURE_SIDE = 290;

const styles = StyleSheet.create({
  square: { alignSelf: 'center', alignItems: 'center', justifyContent: 'flex-end' },
  picture: { width: PICTURE_SIDE, height: PICTURE_SIDE, borderRadius: CARD_RADIUS.xxl },
  /** Dark enough for the glyph to be seen on any picture. */
  info: {
    position: 'absolute',
    top: SPACER_SIZE.sm,
    right: SPACER_SIZE.sm,
    borderRadius: 100,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
