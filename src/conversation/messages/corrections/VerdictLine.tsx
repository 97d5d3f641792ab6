import { useAtom } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lightImpact } from '@/core/platform/device/haptics';
import type { ChatMessage } from '@/core/records/message';
import { rewardedMessagesAtom } from '@/core/state/chatScreenAtoms';
import { hashString } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import { EmojiReward } from '@/speech/rewards/EmojiReward';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { Verdict } from './verdicts';

type VerdictLineProps = { verdict: Verdict; chatMessage: ChatMessage };

/** The verdict in a word or two; a message without mistakes earns some emojis. */
export function VerdictLine({ verdict, chatMessage }: VerdictLineProps) {
  const { icon, iconColor, textKey } = verdict;
  const t = useText();
  const theme = useTheme();
  const [praise] = useState(() => Math.floor(Math.random() * 4.9));
  const text = t(
    'components.ChatMessages.ChatMessage.',
    textKey === 'success' ? `success.${praise}` : textKey,
  );
  return (
    <View style={styles.line}>
      {icon ? (
        <Icon name={icon.name} pack={icon.pack} size={18} color={theme[iconColor]} />
      ) : (
        <Text size="sm">🤔</Text>
      )}
      <Text size="sm">{text}</Text>
      {textKey === 'success' && <Reward chatMessage={chatMessage} />}
    </View>
  );
}

/** Plays once for each message. */
function Reward({ chatMessage: { id, content } }: { chatMessage: ChatMessage }) {
  const [rewarded, setRewarded] = useAtom(rewardedMessagesAtom);
  const wasAlreadyRewarded = rewarded.includes(id);
  const onRewardedEnd = () => {
    if (!wasAlreadyRewarded) setRewarded((ids) => [...ids, id]);
  };
  return (
    <EmojiReward
      count={3}
      hashNumber={hashString(content.textLearn ?? '')}
      showOriginEmoji
      wasAlreadyRewarded={wasAlreadyRewarded}
      onAnimationStart={lightImpact}
      onAnimationEnd={onRewardedEnd}
      onDisabledMount={onRewardedEnd}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACER_SIZE.sm,
    paddingHorizontal: 40,
  },
});
