import { useAudioPlayer } from 'expo-audio';
import { useAtomValue } from 'jotai';
import { useId, useLayoutEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet } from 'react-native';
import { updateLegalAgreementTimestamp } from '@/core/backend/dataOperations';
import { isLocalMode, localServices, settings } from '@/core/config/settings';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { tRich } from '@/ui/richText/tRich';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { CatPicture } from './CatPicture';
import { DogPicture } from './DogPicture';

type LegalModalProps = {
  visible: boolean;
  /** Called after agreeing, also when the agreement could not be stored. */
  onContinue: () => void;
  userId?: string;
  /** Without it the only way on is to agree. */
  canClose?: boolean;
  onBackdropPress?: () => void;
};

const PREFIX = 'components.LegalModal.';

/** Where the two texts are; the local services have them too. */
const website = isLocalMode
  ? `http://${localServices.host}:${localServices.port}`
  : settings.webAddress;

const animals = [
  {
    name: '🐶',
    Picture: DogPicture,
    sound: require('~/assets/sounds/legalModal/doggo.wav'),
  },
  {
    name: '🐱',
    Picture: CatPicture,
    sound: require('~/assets/sounds/legalModal/catty.wav'),
  },
] as const;

/** Has the learner accept the terms of service and the privacy policy. */
export function LegalModal(props: LegalModalProps) {
  const { visible, onContinue, userId, canClose, onBackdropPress } = props;
  const t = useText();
  const textId = useId();
  const account = useAtomValue(userAccountAtom);
  const [hasAgreed, setHasAgreed] = useState(false);
  const [isStoring, setIsStoring] = useState(false);

  useLayoutEffect(() => {
    setHasAgreed(false);
    setIsStoring(false);
  }, [visible]);

  const onAgree = async () => {
    setIsStoring(true);
    if (userId && account) await updateLegalAgreementTimestamp(userId);
    onContinue();
  };

  return (
    <Modal
      aria-labelledby={textId}
      visible={visible}
      canClose={canClose}
      onBackdropPress={onBackdropPress}
      cardStyle={styles.card}
      footer={
        <Group position="center" style={{ marginTop: SPACER_SIZE.sm }}>
          <Button disabled={!hasAgreed} loading={isStoring} onPress={onAgree}>
            {t(PREFIX, 'button')}
          </Button>
        </Group>
      }
    >
      <Animal />
      <Text nativeID={textId} size="lg" center style={styles.text}>
        {tRich('components.LegalModal.text', {
          linkTerms: (inner, position) => (
            <Text key={position} isLink href={`${website}/terms-of-service`}>
              {inner}
            </Text>
          ),
          linkPrivacy: (inner, position) => (
            <Text key={position} isLink href={`${website}/privacy-policy`}>
              {inner}
            </Text>
          ),
        })}
      </Text>
      <CheckBox
        checked={hasAgreed}
        onChange={setHasAgreed}
        accessibilityLabel={t(PREFIX, 'checkbox')}
      >
        <Text size="lg" weight="600">
          {t(PREFIX, 'checkbox')}
        </Text>
      </CheckBox>
    </Modal>
  );
}

/** A dog or a cat that answers when it is pressed. */
function Animal() {
  const [{ name, Picture, sound }] = useState(() => animals[Math.random() > 0.5 ? 0 : 1]);
  const player = useAudioPlayer(sound);
  const [scale] = useState(() => new Animated.Value(1));

  const pulse = () => {
    const options = { duration: 100, useNativeDriver: Platform.OS !== 'web' };
    Animated.sequence([
      Animated.timing(scale, { toValue: 1.1, ...options }),
      Animated.timing(scale, { toValue: 1, ...options }),
    ]).start();
  };
  const answer = () => {
    pulse();
    player.seekTo(0);
    player.play();
  };
  return (
    <Pressable role="button" accessibilityLabel={name} onPress={answer} style={styles.animal}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Picture size={175} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  animal: {
    alignSelf: 'center',
    borderRadius: 100,
    overflow: 'hidden',
    marginBottom: SPACER_SIZE.md,
  },
  text: { marginBottom: SPACER_SIZE.md },
});
