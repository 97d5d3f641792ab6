import { APP_NAME } from '@/core/config/constants';
import { useText } from '@/i18n/useText';
import { isSafari } from '@/speech/microphone/browser';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

const PREFIX = 'components.Modals.MicModal.';

type InputModalProps = {
  showInputModal: boolean;
  setShowInputModal: (isVisible: boolean) => void;
  /** Hears the choice: true for the microphone, false for the keyboard. */
  setUseMic?: (useMic: boolean) => void;
  /** Whether the browser is one that can record; all can but Safari. */
  canRecord?: boolean;
};

/** Lets the learner choose between keyboard and microphone, or says why only the keyboard works. */
export function InputModal(props: InputModalProps) {
  const { showInputModal, setShowInputModal, setUseMic, canRecord = !isSafari } = props;
  const theme = useTheme();
  const t = useText();
  const close = () => setShowInputModal(false);
  const choose = (useMic: boolean) => {
    setUseMic?.(useMic);
    close();
  };
  return (
    <Modal
      visible={showInputModal}
      title={t(PREFIX, 'title')}
      canClose
      onClose={close}
      footer={
        <Group position="right" style={{ gap: SPACER_SIZE.sm }}>
          <Button
            appearance="outline"
            onPress={() => choose(false)}
            icon={
              <Icon
                name="keyboard"
                pack={iconPackEnum.material}
                size="smd"
                color={theme['color-primary-default']}
              />
            }
          >
            {t(PREFIX, 'keyboard')}
          </Button>
          <Button
            appearance={canRecord ? 'filled' : 'outline'}
            disabled={!canRecord}
            onPress={() => choose(true)}
            icon={
              <Icon
                name="mic-outline"
                size="smd"
                color={theme[canRecord ? 'text-alternate-color' : 'text-disabled-color']}
              />
            }
          >
            {t(PREFIX, 'mic')}
          </Button>
        </Group>
      }
    >
      <Text>{t(PREFIX, canRecord ? 'text1' : 'textSafari1', { appName: APP_NAME })}</Text>
    </Modal>
  );
}
