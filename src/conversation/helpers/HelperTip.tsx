import { useAtom, useAtomValue, useStore } from 'jotai';
import { type ReactElement, useEffect } from 'react';
import { View } from 'react-native';
import { userAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom, helperToolTipVisibleAtom } from '@/core/state/chatScreenAtoms';
import { toolTipsShownAtom } from '@/core/state/chatSettingsAtoms';
import { Text } from '@/ui/base/Text';
import { Tooltip } from '@/ui/dialogs/Tooltip';
import { bold } from '@/ui/richText/bold';
import { tRich } from '@/ui/richText/tRich';
import { appStyles } from '@/ui/theme/appStyles';
import { useTheme } from '@/ui/theme/ThemeContext';
import { filterMsgsUserToPartner } from '../data/chatRecords';

const MESSAGES_BEFORE_TIP = 2;

/**
 * Points out the helpers, once, after the learner's second message. It is open only while it can
 * be seen and closed, since no reply is spoken meanwhile.
 */
export function HelperTip({ children }: { children: ReactElement }) {
  const theme = useTheme();
  const store = useStore();
  const [isOpen, setOpen] = useAtom(helperToolTipVisibleAtom);
  const uid = useAtomValue(userAtom)?.uid ?? '';
  const sentCount = filterMsgsUserToPartner(useAtomValue(chatMessagesAtom), uid).length;

  useEffect(() => {
    if (sentCount === MESSAGES_BEFORE_TIP && !store.get(toolTipsShownAtom).helperTip) setOpen(true);
  }, [sentCount, store]);
  useEffect(() => () => setOpen(false), []);

  const backgroundColor = theme['background-basic-color-1'];
  return (
    <Tooltip
      visible={isOpen}
      onBackdropPress={() => setOpen(false)}
      placement="top"
      anchor={() => children}
      copy={<View style={[appStyles.tooltipWrapperStyle, { backgroundColor }]}>{children}</View>}
    >
      <Text>{tRich('components.ChatBigWrapper.helperTooltip2', { b: bold })}</Text>
    </Tooltip>
  );
}
