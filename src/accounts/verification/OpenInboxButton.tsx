import { useAtomValue } from 'jotai';
import type { StyleProp, ViewStyle } from 'react-native';
import { isWeb } from '@/core/platform/device/device';
import { userAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Button } from '@/ui/controls/Button';
import { knownWebmailDomains } from './knownWebmailDomains';
import { openInbox } from './openInbox';

type OpenInboxButtonProps = {
  /** The signed-in user's address unless given. */
  email?: string;
  appearance?: 'filled' | 'outline';
  style?: StyleProp<ViewStyle>;
  /** Called once the inbox is open. */
  postPress?: () => void;
};

/** Leads to the learner's mail. Browsers only know the way to some mail services. */
export function OpenInboxButton({ email, appearance, style, postPress }: OpenInboxButtonProps) {
  const t = useText();
  const user = useAtomValue(userAtom);
  const address = email ?? user?.email ?? '';
  const domain = address.split('@')[1] ?? '';
  if (!address || (isWeb && !knownWebmailDomains.has(domain))) return null;

  const openEmailInbox = async () => {
    try {
      await openInbox(domain, t('components.OpenInboxButton.', 'whichEmail'));
      postPress?.();
    } catch (error) {
      console.warn('No mail app could be opened', error);
    }
  };
  return (
    <Button appearance={appearance} style={style} onPress={openEmailInbox}>
      {t('components.OpenInboxButton.', 'openInbox')}
    </Button>
  );
}
