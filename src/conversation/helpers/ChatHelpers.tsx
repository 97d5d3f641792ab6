import { useAtomValue } from 'jotai';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { trackActivity } from '@/accounts/tracking/tracking';
import { mixpanelEvents } from '@/core/config/constants';
import { PlatformShortcuts } from '@/core/platform/views/PlatformShortcuts';
import { chatMessagesAtom, hideHelpersAtom } from '@/core/state/chatScreenAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { Card } from '@/ui/base/Card';
import { useIsCrampedByKeyboard } from '@/ui/keyboard/useRoom';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { HelperBadges } from './HelperBadges';
import { type HelpedChat, HelperContents } from './HelperContents';
import { HelperTip } from './HelperTip';
import { type HelperID, helperIDs, type SelectedHelper } from './helperIDs';
import { getInitialHelper } from './helperRules';
import { tickTasks } from './tickTasks';

type ChatHelpersProps = {
  chat: HelpedChat;
  selectedHelper: SelectedHelper;
  /** How high and how clear the open helper is in the sheet of small screens. */
  animatedHelperStyle?: AnimatedStyle<ViewStyle>;
};

/** A row of badges and, below it, the helper that the learner has chosen. */
export function ChatHelpers({ chat, selectedHelper, animatedHelperStyle }: ChatHelpersProps) {
  const { value: selected, setValue: select } = selectedHelper;
  const tasks = tickTasks(chat.tasks, useAtomValue(chatMessagesAtom));
  const isBig = useIsBigScreen();
  const hidesBadges = useIsCrampedByKeyboard() && isBig;

  const selectFirst = useEffectEvent((forBig: boolean) =>
    select(getInitialHelper(forBig, tasks.length > 0)),
  );
  useEffect(() => selectFirst(isBig), [isBig]);

  const onBadgePress = (helperName: HelperID) => {
    if (!isBig && helperName === selected) return select(undefined);
    select(helperName);
    const event = mixpanelEvents.helperOpened;
    trackActivity({ mixpanel: true, ads: false, event, properties: { helperName } });
  };
  const contents = selected && (
    <HelperContents key={selected} helper={selected} chat={{ ...chat, tasks }} />
  );

  return (
    <View style={styles.panel}>
      <View style={hidesBadges && { display: 'none' }}>
        <HelperTip>
          <HelperBadges tasks={tasks} selected={selected} onPress={onBadgePress} />
        </HelperTip>
      </View>
      {isBig ? (
        contents && <HelperCard>{contents}</HelperCard>
      ) : (
        <Animated.View testID="helper" style={[styles.contents, animatedHelperStyle]}>
          {contents}
        </Animated.View>
      )}
      {Object.values(helperIDs).map((helper, place) => (
        <PlatformShortcuts
          key={helper}
          keyName={`shift+${place + 1}`}
          onKeyDown={() => select(helper)}
        />
      ))}
    </View>
  );
}

function HelperCard({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const isHeldBack = useAtomValue(hideHelpersAtom);
  const veil = { backgroundColor: theme['color-primary-disabled-inactive'] };
  return (
    <Card pressable={false} shadow="md" radius="md" withBorder style={styles.card}>
      <View testID="helper" style={styles.contents}>
        {children}
      </View>
      {isHeldBack && <View style={[StyleSheet.absoluteFill, veil]} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  // Where the window is low or the keyboard is up, the helper gives way and scrolls.
  panel: { flexShrink: 1 },
  contents: { flexShrink: 1, overflow: 'hidden' },
  card: { flexShrink: 1, overflow: 'hidden', marginTop: SPACER_SIZE.sm },
});
