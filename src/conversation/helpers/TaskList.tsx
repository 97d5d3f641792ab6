import { Pressable, StyleSheet, View } from 'react-native';
import { isWeb } from '@/core/platform/device/device';
import type { ChatTask } from '@/core/records/chat';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { Text } from '@/ui/base/Text';
import { hideAllToasts, showToast } from '@/ui/dialogs/toast';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type MarkProps = { disabled?: boolean };

/** What the learner is to achieve in this chat. The chat ticks the tasks off, not the learner. */
export function TaskList({ tasks = [], disabled }: MarkProps & { tasks?: ChatTask[] }) {
  const t = useText();
  const theme = useTheme();
  const grey = theme['text-disabled-color'];
  const explain = () => {
    hideAllToasts();
    const text1 = t('components.TaskList.', 'autoCheck');
    const placement = isWeb ? 'center' : 'bottom';
    showToast({ type: 'info', text1, placement, duration: 4000, onPress: hideAllToasts });
  };

  return (
    <Pressable {...pointerOnly} onPress={explain} style={styles.list}>
      {tasks.length === 0 && <Text color={grey}>{t('components.TaskList.', 'noTasks')}</Text>}
      {tasks.map(({ taskText, achieved }) => (
        <View
          key={taskText}
          accessible
          role="checkbox"
          aria-checked={achieved}
          aria-disabled
          style={styles.task}
        >
          <View style={styles.mark}>
            {achieved ? (
              <TaskTickedElement disabled={disabled} />
            ) : (
              <TaskUntickedElement disabled={disabled} />
            )}
          </View>
          <Text size="xl" color={disabled ? grey : undefined} style={styles.text}>
            {taskText}
          </Text>
        </View>
      ))}
    </Pressable>
  );
}

export function TaskTickedElement({ disabled }: MarkProps) {
  const color = useTheme()[disabled ? 'text-disabled-color' : 'color-primary-default'];
  return <Icon name="checkmark-circle-2" size="md" color={color} />;
}

export function TaskUntickedElement({ disabled }: MarkProps) {
  const backgroundColor = useTheme()[disabled ? 'text-disabled-color' : 'color-basic-default'];
  return <View style={[styles.dot, { backgroundColor }]} />;
}

const DOT = (2 / 3) * ICON_SIZE.sm;

const styles = StyleSheet.create({
  list: { gap: SPACER_SIZE.smd, paddingVertical: 4 },
  task: { flexDirection: 'row', gap: SPACER_SIZE.sm },
  mark: {
    width: ICON_SIZE.md,
    height: ICON_SIZE.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT },
  text: { flex: 1 },
});
