import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Group } from '../base/Group';
import { Modal } from '../base/Modal';
import { Text } from '../base/Text';
import { Button } from '../controls/Button';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { DialogList } from './DialogList';

type Entry<Key extends string | number> = {
  key: Key;
  /** A text, or a ready-made element. */
  display: ReactNode;
};

type GeneralSelectionModalProps<Key extends string | number> = {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
  setSelection: (key: Key) => void;
  content: readonly Entry<Key>[];
  /** For the button that closes without a choice. */
  buttonText: string;
  title: string;
};

/** Lists choices; picking one reports it and closes the dialog. */
export function GeneralSelectionModal<Key extends string | number>({
  modalVisible,
  setModalVisible,
  setSelection,
  content,
  buttonText,
  title,
}: GeneralSelectionModalProps<Key>) {
  const close = () => setModalVisible(false);
  return (
    <Modal
      visible={modalVisible}
      title={title}
      canClose
      onClose={close}
      footer={
        <Group position="right">
          <Button onPress={close}>{buttonText}</Button>
        </Group>
      }
    >
      <DialogList>
        <View style={{ marginBottom: SPACER_SIZE.md }}>
          {content.map(({ key, display }) => (
            <GeneralSelectionElement
              key={key}
              display={display}
              onPress={() => {
                setSelection(key);
                close();
              }}
            />
          ))}
        </View>
      </DialogList>
    </Modal>
  );
}

function GeneralSelectionElement({
  display,
  onPress,
}: {
  display: ReactNode;
  onPress: () => void;
}) {
  const theme = useTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed, hovered }) => [
        styles.row,
        (pressed || hovered) && { backgroundColor: theme['background-basic-color-3'] },
      ]}
    >
      {typeof display === 'string' ? (
        <Text category="h6" weight="bold">
          {display}
        </Text>
      ) : (
        display
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    padding: SPACER_SIZE.md,
    borderRadius: 12,
  },
});
