import { useAtomValue, useSetAtom } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isMobile } from '../../core/platform/device';
import { chatWidthAtom, talkingToTutorAtom } from '../../core/state/chatScreenAtoms';
import { Card } from '../../ui/base/Card';
import { Text } from '../../ui/base/Text';
import { appStyles } from '../../ui/theme/appStyles';
import { SPACER_SIZE } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/ThemeContext';

type ChatBigWrapperProps = {
  conversationName?: string;
  headerLeft: () => ReactNode;
  headerRight?: () => ReactNode;
  /** The messages and the input. */
  children: ReactNode;
};

/** The page around the conversation on big screens: its name, and a card with a header bar. */
export function ChatBigWrapper(props: ChatBigWrapperProps) {
  const { conversationName, headerLeft, headerRight, children } = props;
  const theme = useTheme();
  const setChatWidth = useSetAtom(chatWidthAtom);
  const isTutor = useAtomValue(talkingToTutorAtom);
  const barColor = theme[isTutor ? 'background-color-tutor' : 'background-basic-color-2'];
  const pageWidth = isMobile
    ? appStyles.bigScreenContentWidthBiggest
    : appStyles.bigScreenContentWidthBig;

  return (
    <View style={[styles.page, pageWidth, { minWidth: undefined }]}>
      <Text category="h3" role="heading" center style={styles.title}>
        {conversationName}
      </Text>
      <View style={styles.row}>
        <Card
          pressable={false}
          radius="md"
          shadow="md"
          withBorder
          onLayout={({ nativeEvent }) => setChatWidth(nativeEvent.layout.width)}
          backgroundColor={theme['background-basic-color-1']}
          style={[styles.card, { borderColor: theme['background-basic-color-1'] }]}
        >
          <View style={[styles.bar, { backgroundColor: barColor }]}>
            {headerLeft()}
            {headerRight?.()}
          </View>
          {children}
        </Card>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 550,
    maxHeight: isMobile ? '90%' : '93%',
    marginTop: SPACER_SIZE.lg,
  },
  title: { marginBottom: SPACER_SIZE.md },
  row: { flex: 1, flexDirection: 'row' },
  card: { flex: 1, overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACER_SIZE.md,
  },
});
