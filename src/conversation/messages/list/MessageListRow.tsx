import { useSetAtom } from 'jotai';
import { memo, type Ref } from 'react';
import { Pressable } from 'react-native';
import type { ChatMessage as Message } from '@/core/records/message';
import type { TTSButtonHandle } from '@/speech/TTSButton';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { appStyles } from '@/ui/theme/appStyles';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { ChatConversationImage } from '../ChatConversationImage';
import { ChatMessage } from '../ChatMessage';
import { wordPopoverAtom } from '../words/wordPopover';
import type { MessageRow } from './messageRows';

type MessageListRowProps = Omit<MessageRow, 'key' | 'message'> & {
  message: Message;
  speakerRef?: Ref<TTSButtonHandle>;
};

/**
 * A message with the pictures around it. Every new message draws the list again, so the rows that
 * it doesn't change are kept.
 */
export const MessageListRow = memo(function MessageListRow(props: MessageListRowProps) {
  const { message, hasScenePicture, ...row } = props;
  return (
    <>
      {hasScenePicture && <ListPicture />}
      <ChatMessage chatMessage={message} {...row} />
      {message.imagePath && <ListPicture imgPath={message.imagePath} />}
    </>
  );
});

export function ListPicture({ imgPath }: { imgPath?: string }) {
  const closeWord = useSetAtom(wordPopoverAtom);
  return (
    <Pressable
      {...pointerOnly}
      onPress={() => closeWord(null)}
      style={[appStyles.normalCursor, { alignItems: 'center', marginVertical: SPACER_SIZE.sm }]}
    >
      <ChatConversationImage imgPath={imgPath} />
    </Pressable>
  );
}
