import { View } from 'react-native';
import type { ConversationType } from '@/core/records/chat';
import { useText } from '@/i18n/useText';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { CustomListEntry } from '@/ui/shell/CustomListEntry';
import { SPACER_SIZE } from '@/ui/theme/sizes';

type ChatDescriptionModalProps = {
  visible: boolean;
  onClose: () => void;
  chatType: ConversationType;
  /** Ids of the skills that the chat practises. */
  chatSkills?: string[];
};

/** Says what kind of chat this is, and what it practises. */
export function ChatDescriptionModal(props: ChatDescriptionModalProps) {
  const { visible, onClose, chatType, chatSkills = [] } = props;
  const t = useText();
  return (
    <Modal
      visible={visible}
      title={t('components.ChatCard.', `modalTitle.${chatType}`)}
      canClose
      onClose={onClose}
    >
      <View style={{ gap: SPACER_SIZE.smd }}>
        <Text>{t('components.ChatCard.', `modalDescription.${chatType}`)}</Text>
        {chatSkills.map((id) => (
          <CustomListEntry key={id} text={t('skills.', `${id}.description`)} />
        ))}
      </View>
    </Modal>
  );
}
