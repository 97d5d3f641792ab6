import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';

type LeaveDialogProps = {
  visible: boolean;
  /** The conversation has come to its end, with or without its review. */
  isOver: boolean;
  /** What follows is how far the learner has come, not the home page. */
  leadsToProgress: boolean;
  onCancel: () => void;
  onLeave: () => void;
};

const texts = 'screens.chat.index.backAlertModal.';

/** Makes sure that nobody breaks a conversation off by accident. */
export function LeaveDialog({ visible, onCancel, onLeave, ...ending }: LeaveDialogProps) {
  const t = useText();
  const overText = ending.leadsToProgress ? 'descFinish' : 'descHome';
  return (
    <Modal
      visible={visible}
      canClose
      onClose={onCancel}
      title={t(texts, 'title')}
      footer={
        <Group position="right" style={{ gap: SPACER_SIZE.sm }}>
          <Button onPress={onCancel}>{t(texts, 'cancel')}</Button>
          <Button appearance="outline" onPress={onLeave}>
            {t(texts, 'ok2')}
          </Button>
        </Group>
      }
    >
      {t(texts, ending.isOver ? overText : 'descNotFinish')}
    </Modal>
  );
}
