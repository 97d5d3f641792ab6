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
import { CARD_RADIUS } from '@/ui/theme/sizes';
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

  const backgroundColor = theme['background-basic-color-2'];
  return (
    <Tooltip
      visible={isOpen}
      onBackdropPress={() => setOpen(false)}
      placement="top"
      anchor={() => children}
      copy={<View style={{ backgroundColor, borderRadius: CARD_RADIUS.md }}>{children}</View>}
    >
      <Text>{tRich('components.ChatBigWrapper.helperTooltip2', { b: bold })}</Text>
    </Tooltip>
  );
}
