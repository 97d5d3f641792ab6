import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getChatDocument } from '@/conversation/data/chatRecords';
import { ChatPicture } from '@/conversation/preChat/ChatPicture';
import { conversationType } from '@/core/config/constants';
import { platformOnSnapshotDocument } from '@/core/platform/cloud/database';
import { readChat } from '@/core/records/chat';
import { userAccountAtom } from '@/core/state/appAtoms';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { PlusIcon } from '@/ui/display/PlusIcon';
import { useTheme } from '@/ui/theme/ThemeContext';
import { IMG_SIZE } from './cardSizes';
import type { CardChat } from './chatCardRules';

const FULL_SIZE = 2 * IMG_SIZE;

type CardPictureProps = CardChat & {
  growth: SharedValue<number>;
  /** Shows a plus sign: the learner describes the scene. */
  isCustomScene: boolean;
  onStart?: () => void;
};

/** The round picture of a card, which grows with it. Pressing it is a shortcut for the start button. */
export function CardPicture({ growth, isCustomScene, onStart, ...card }: CardPictureProps) {
  const theme = useTheme();
  const accent = getAccentColorFromUserAccount(useAtomValue(userAccountAtom));
  const img = useChatImage(card);
  const isShortcut = Boolean(onStart && img);
  const circle = useAnimatedStyle(() => {
    const side = IMG_SIZE * (1 + growth.get());
    return { width: side, height: side };
  });
  const picture = useAnimatedStyle(() => {
    const share = (1 + growth.get()) / 2;
    const inset = (FULL_SIZE * (share - 1)) / 2;
    return { left: inset, top: inset, transform: [{ scale: share }] };
  });

  return (
    <Animated.View
      style={[styles.circle, { backgroundColor: theme[`background-${accent}` as const] }, circle]}
    >
      <Pressable
        aria-hidden
        {...pointerOnly}
        disabled={!isShortcut}
        onPress={onStart}
        // Else the browser would still give it the presses that are meant for the card behind it.
        style={!isShortcut && { pointerEvents: 'none' }}
      >
        <Animated.View style={[styles.picture, picture]}>
          {isCustomScene ? (
            <PlusIcon size={45} color={theme['color-primary-default']} />
          ) : (
            <ChatPicture
              size={FULL_SIZE}
              chat={{ img, isTrialConversation: card.chatType === conversationType.PLACEMENT }}
            />
          )}
        </Animated.View>
      </Pressable>
    </Animated.View>
  );
}

/** The name of the chat's picture. The backend may write it when the card already shows. */
function useChatImage({ chatId, chat }: CardChat): string | undefined {
  const [found, setFound] = useState<{ chatId: string; img: string }>();
  const img = chat?.img ?? (found?.chatId === chatId ? found?.img : undefined);

  useEffect(() => {
    if (!chatId || img) return;
    return platformOnSnapshotDocument(getChatDocument(chatId), {
      next: (snapshot) => {
        const name = readChat(snapshot)?.img;
        if (name) setFound({ chatId, img: name });
      },
    });
  }, [chatId, img]);

  return img;
}

const styles = StyleSheet.create({
  circle: { borderRadius: IMG_SIZE, overflow: 'hidden' },
  picture: {
    position: 'absolute',
    width: FULL_SIZE,
    height: FULL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
