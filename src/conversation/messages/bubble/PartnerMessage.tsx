import { useAtomValue } from 'jotai';
import { type Ref, use } from 'react';
import { textTypes } from '@/core/config/dataNames';
import type { ChatMessage } from '@/core/records/message';
import { userAccountAtom } from '@/core/state/appAtoms';
import { audioOnlyAtom } from '@/core/state/chatSettingsAtoms';
import { ssmlGender } from '@/i18n/aiNames';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { TTSButton, type TTSButtonHandle } from '@/speech/TTSButton';
import { useTheme } from '@/ui/theme/ThemeContext';
import { ConversationContext } from '../ConversationContext';
import { TranslateButton } from '../TranslateButton';
import { MessageWords } from '../words/MessageWords';
import { MessageBubble } from './MessageBubble';
import { messageStyles } from './messageStyles';
import { TypingDots } from './TypingDots';
import { useTwoSides } from './useTwoSides';

type PartnerMessageProps = {
  chatMessage: ChatMessage;
  shouldShowSingleWordTranslation: boolean;
  /** Speaks as soon as the speech is there. */
  autoplay: boolean;
  speakerRef?: Ref<TTSButtonHandle>;
};

/** What the partner says: to read word by word, to hear and to translate. */
export function PartnerMessage({ chatMessage, speakerRef, ...row }: PartnerMessageProps) {
  const { textLearn, textKnown } = chatMessage.content;
  const theme = useTheme();
  const accent = getAccentColorFromUserAccount(useAtomValue(userAccountAtom));
  const audioOnly = useAtomValue(audioOnlyAtom);
  const { ttsGender = ssmlGender.male, ...conversation } = use(ConversationContext);
  const { side, onPress, translateProps } = useTwoSides(chatMessage);
  const isKnownShown = side === textTypes.KNOWN;
  const colors = {
    backgroundColor: theme[`background-${accent}` as const],
    edgeColor: theme[`border-${accent}` as const],
  };

  if (!textLearn && !textKnown) {
    return (
      <MessageBubble {...colors} style={messageStyles.received}>
        <TypingDots />
      </MessageBubble>
    );
  }
  const buttons = (
    <>
      <TTSButton
        ref={speakerRef}
        ttsButtonType="message"
        text={textLearn || textKnown || ''}
        autoplay={row.autoplay}
        tooltipVisible={conversation.tooltipVisible}
        gender={ttsGender}
        voiceSessionHash={conversation.randomSessionHash}
        shouldLoad
        forceSpeakerIcon
        size="lg"
        shouldHide={isKnownShown && !audioOnly}
        showWave={audioOnly}
        onFirstSpeakDone={conversation.micStartListening}
      />
      {!audioOnly && <TranslateButton {...translateProps} />}
    </>
  );
  return (
    <MessageBubble
      {...colors}
      isUnsafe={chatMessage.isUnsafe}
      buttons={buttons}
      onPress={onPress}
      style={messageStyles.received}
    >
      {!audioOnly && (
        <MessageWords
          messageId={chatMessage.id}
          text={(chatMessage.content[side] ?? '').trim()}
          isLearnt={!isKnownShown}
          isInWords={!isKnownShown && row.shouldShowSingleWordTranslation}
        />
      )}
    </MessageBubble>
  );
}
