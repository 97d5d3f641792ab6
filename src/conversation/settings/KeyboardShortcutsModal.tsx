import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type KeyboardShortcutsModalProps = {
  visible: { value: boolean; set: (isVisible: boolean) => void };
};

const texts = 'components.Modals.KeyboardShortcutsModal.';

const withShift = [
  ['+T', 'toggleTutorMode'],
  ['+R', 'replayLastMessage'],
  ['+S', 'openSettings'],
  ['+1', 'openTasks'],
  ['+2', 'openTranslator'],
  ['+3', 'openHints'],
  ['+4', 'openFeedback'],
  ['+5', 'openShareScene'],
] as const;

/** Lists the keys of the conversation. Each is heard by the part of the screen that it concerns. */
export function KeyboardShortcutsModal({ visible }: KeyboardShortcutsModalProps) {
  const t = useText();
  const close = () => visible.set(false);
  return (
    <Modal
      visible={visible.value}
      canClose
      onClose={close}
      title={t(texts, 'title')}
      bigScreenStyle={{ width: 440 }}
      footer={
        <Group position="right">
          <Button appearance="outline" onPress={close}>
            {t(texts, 'close')}
          </Button>
        </Group>
      }
    >
      <View role="list" style={{ gap: SPACER_SIZE.sm }}>
        <Shortcut keyText={t(texts, 'spaceKey')} description={t(texts, 'recordingStart')} />
        <Shortcut keyText="Enter" description={t(texts, 'sendMessage')} />
        {withShift.map(([keyText, effect]) => (
          <Shortcut key={effect} hasShift keyText={keyText} description={t(texts, effect)} />
        ))}
      </View>
    </Modal>
  );
}

type ShortcutProps = { keyText: string; hasShift?: boolean; description: string };

function Shortcut({ keyText, hasShift, description }: ShortcutProps) {
  const theme = useTheme();
  return (
    <View role="listitem" style={styles.row}>
      <View style={[styles.key, { backgroundColor: theme['background-basic-color-3'] }]}>
        {hasShift && (
          <View role="img" aria-label="Shift">
            <Icon name="apple-keyboard-shift" pack={iconPackEnum.materialCommunity} size="smd" />
          </View>
        )}
        <Text size="lg" weight="bold">
          {keyText}
        </Text>
      </View>
      <Text style={{ flex: 1 }}>{description}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.md },
  key: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 112,
    paddingVertical: 4,
    paddingHorizontal: SPACER_SIZE.sm,
    borderRadius: CARD_RADIUS.md,
  },
});
