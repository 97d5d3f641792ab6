import { useSetAtom } from 'jotai';
import { APP_NAME } from '@/core/config/constants';
import { modalVisibleAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';

const PREFIX = 'components.Modals.MicModal.';

type InputModalProps = {
  showInputModal: boolean;
  setShowInputModal: (isVisible: boolean) => void;
};

/** Says in Safari why the learner has to type there. */
export function InputModal({ showInputModal, setShowInputModal }: InputModalProps) {
  const t = useText();
  const setModalVisible = useSetAtom(modalVisibleAtom);
  const close = () => setShowInputModal(false);
  return (
    <Modal
      visible={showInputModal}
      setModalVisibleAtom={setModalVisible}
      title={t(PREFIX, 'title')}
      canClose
      onClose={close}
      footer={
        <Group position="right" style={{ gap: SPACER_SIZE.sm }}>
          <Button
            appearance="outline"
            onPress={close}
            icon={<Icon name="keyboard" pack={iconPackEnum.material} size="smd" />}
          >
            {t(PREFIX, 'keyboard')}
          </Button>
          <Button disabled icon={<Icon name="mic-outline" size="smd" disabled />}>
            {t(PREFIX, 'mic')}
          </Button>
        </Group>
      }
    >
      <Text>{t(PREFIX, 'textSafari1', { appName: APP_NAME })}</Text>
    </Modal>
  );
}
