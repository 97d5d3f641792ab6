import { useAtomValue, useSetAtom } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsExerciseBeside } from '@/conversation/guided/useIsExerciseBeside';
import { HelperColumn } from '@/conversation/helpers/HelperColumn';
import type { HelpedChat } from '@/conversation/helpers/HelperContents';
import { isMobile } from '@/core/platform/device/device';
import { chatWidthAtom, talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { Card } from '@/ui/base/Card';
import { Text } from '@/ui/base/Text';
import { LEAST_HEIGHT_WITH_BARS, useRoom } from '@/ui/keyboard/useRoom';
import { appStyles } from '@/ui/theme/appStyles';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type ChatBigWrapperProps = HelpedChat & {
  headerLeft: () => ReactNode;
  headerRight?: () => ReactNode;
  /** Stands in place of the two on small screens. */
  headerMobile: () => ReactNode;
  /** The messages and the input. */
  children: ReactNode;
};

const LEAST_HEIGHT = 550;

/**
 * The page around the conversation on big screens: its name, its card and the helpers. On small ones
 * the card is all there is. It stays the same card, so that turning a phone interrupts nothing.
 */
export function ChatBigWrapper(props: ChatBigWrapperProps) {
  const { headerLeft, headerRight, headerMobile, children, ...chat } = props;
  const theme = useTheme();
  const setChatWidth = useSetAtom(chatWidthAtom);
  const isTutor = useAtomValue(talkingToTutorAtom);
  const barColor = theme[isTutor ? 'background-color-tutor' : 'background-basic-color-2'];
  const cardColor = theme['background-basic-color-1'];
  const isExerciseBeside = useIsExerciseBeside();
  const room = useRoom();
  const isBig = useIsBigScreen();
  const { top, bottom } = useSafeAreaInsets();
  // On a phone on its side, and above a tablet's keyboard, the title makes room for the messages.
  const isLow = room.height - top - bottom < LEAST_HEIGHT + SPACER_SIZE.lg;

  return (
    <View
      style={
        isBig ? [styles.page, isLow && styles.lowPage, pageWidthIn(room.width)] : styles.filling
      }
    >
      {isBig && !isLow && (
        <Text category="h3" role="heading" center style={styles.title}>
          {chat.conversationName}
        </Text>
      )}
      <View style={styles.row}>
        <Card
          pressable={false}
          {...(isBig && { radius: 'md', shadow: 'md', withBorder: true })}
          onLayout={({ nativeEvent }) => setChatWidth(nativeEvent.layout.width)}
          backgroundColor={isBig ? cardColor : 'transparent'}
          style={isBig ? [styles.card, { borderColor: cardColor }] : styles.filling}
        >
          {isBig ? (
            <View
              style={[
                styles.bar,
                isLow && styles.lowBar,
                { backgroundColor: barColor },
                room.height < LEAST_HEIGHT_WITH_BARS && { display: 'none' },
              ]}
            >
              {headerLeft()}
              {headerRight?.()}
            </View>
          ) : (
            headerMobile()
          )}
          {children}
        </Card>
        {isBig && !isExerciseBeside && <HelperColumn {...chat} />}
      </View>
    </View>
  );
}

/** A share of the window within limits, but never more than the window has. */
function pageWidthIn(windowWidth: number) {
  const limits = appStyles[isMobile ? 'bigScreenContentWidthBiggest' : 'bigScreenContentWidthBig'];
  const room = windowWidth - 2 * SPACER_SIZE.md;
  return { width: room, ...limits, minWidth: Math.min(Number(limits.minWidth ?? 0), room) };
}

const styles = StyleSheet.create({
  filling: { flex: 1, marginBottom: 0 },
  page: {
    flex: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: LEAST_HEIGHT,
    maxHeight: isMobile ? '90%' : '93%',
    marginTop: SPACER_SIZE.lg,
  },
  lowPage: {
    minHeight: 0,
    maxHeight: '100%',
    marginTop: SPACER_SIZE.sm,
    marginBottom: SPACER_SIZE.sm,
  },
  title: { marginBottom: SPACER_SIZE.md },
  row: { flex: 1, flexDirection: 'row', gap: SPACER_SIZE.md },
  card: { flex: 2, overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACER_SIZE.md,
  },
  lowBar: { paddingVertical: 2 },
});
