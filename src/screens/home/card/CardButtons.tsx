import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { conversationType } from '@/core/config/constants';
import { useCloseOnLeaving } from '@/core/navigation/useCloseOnLeaving';
import { useText } from '@/i18n/useText';
import { Spacer } from '@/ui/base/Spacer';
import { Button } from '@/ui/controls/Button';
import { BUTTON_HEIGHT, SPACER_SIZE } from '@/ui/theme/sizes';
import { ChatDescriptionModal } from '../lazyParts';
import { type CardChat, isWaitingForChat } from './chatCardRules';

const HEIGHT = BUTTON_HEIGHT.sm + SPACER_SIZE.sm + BUTTON_HEIGHT.md;

type CardButtonsProps = CardChat & {
  titleId: string;
  growth: SharedValue<number>;
  /** Missing for a conversation that can't be held again. */
  onStart?: () => void;
};

/** What can be done with the conversation of a big card. */
export function CardButtons({ growth, onStart, titleId, ...card }: CardButtonsProps) {
  const t = useText();
  // The dialog stays in place while it fades away.
  const [description, setDescription] = useState<'unread' | 'open' | 'closed'>('unread');
  const close = () => setDescription((last) => (last === 'open' ? 'closed' : last));
  useCloseOnLeaving(close);
  const isWaiting = isWaitingForChat(card);
  // Only browsers know it. On phones the title is read right before the buttons.
  const whose = { 'aria-describedby': titleId };
  const style = useAnimatedStyle(() => ({
    display: growth.get() > 0 ? 'flex' : 'none',
    height: growth.get() * HEIGHT,
    opacity: growth.get() ** 3,
  }));

  return (
    <Animated.View style={[styles.buttons, style]}>
      {isWaiting && card.chatType === conversationType.PERSONALIZED ? (
        <Spacer height={BUTTON_HEIGHT.sm} />
      ) : (
        <Button {...whose} appearance="ghost" size="small" onPress={() => setDescription('open')}>
          {t('components.ChatCard.', 'modalButtons.moreDetails')}
        </Button>
      )}
      <Button
        {...whose}
        loading={isWaiting}
        disabled={!onStart}
        onPress={onStart}
        style={styles.start}
      >
        {t('components.ChatCard.', 'modalButtons.start')}
      </Button>
      {card.chatType && description !== 'unread' && (
        <ChatDescriptionModal
          visible={description === 'open'}
          onClose={close}
          chatType={card.chatType}
          chatSkills={card.chat?.skills}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'stretch', alignItems: 'center', gap: SPACER_SIZE.sm },
  start: { alignSelf: 'stretch' },
});
