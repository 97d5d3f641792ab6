import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isMobile } from '@/core/platform/device/device';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { useIsCrampedByKeyboard } from '@/ui/keyboard/useRoom';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { ChatHelpers } from './ChatHelpers';
import type { HelpedChat } from './HelperContents';
import type { HelperID } from './helperIDs';

/** The helpers beside the conversation, on big screens. */
export function HelperColumn(chat: HelpedChat) {
  const t = useText();
  const [value, setValue] = useState<HelperID>();
  const isCramped = useIsCrampedByKeyboard();
  return (
    <View role="complementary" style={styles.column}>
      {!isCramped && (
        <Text role="heading" category="h5" shouldUseFeixen style={styles.title}>
          {t('components.ChatBigWrapper.', 'helperTitle')}
        </Text>
      )}
      <ChatHelpers chat={chat} selectedHelper={{ value, setValue }} />
    </View>
  );
}

const styles = StyleSheet.create({
  // On phones a share comes on top of the least width, and no tablet's share is larger than that.
  column: isMobile ? { width: 300 } : { flex: 1, minWidth: 300 },
  title: { paddingLeft: SPACER_SIZE.sm, marginBottom: SPACER_SIZE.sm },
});
