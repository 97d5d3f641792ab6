import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { AppState, type AppStateStatus, Linking, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { authFB } from '@/core/backend/backend';
import { settings } from '@/core/config/settings';
import { isWeb } from '@/core/platform/device/device';
import type { AuthUser } from '@/core/records/account';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useWish } from '@/core/storage/hooks';
import { useText } from '@/i18n/useText';
import { CloseButton } from '@/ui/base/CloseButton';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { showToast } from '@/ui/dialogs/toast';
import { bold } from '@/ui/richText/bold';
import { tRich } from '@/ui/richText/tRich';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { sendVerificationEmail } from '../accountEmails';
import { getInterfaceAccent } from '../record/interfaceAccent';
import { CheckVerificationStatusBtn } from './CheckVerificationStatusBtn';
import { checkVerification } from './checkVerification';
import { MailIllustration } from './MailIllustration';
import { OpenInboxButton } from './OpenInboxButton';
import { hasGotMail, rememberMail } from './sentMails';

/** The filled button walks the learner round: open the inbox, check, send again. */
type Step = 'inbox' | 'status' | 'send';

const PREFIX = 'screens.emailVerification.';

/** A toast would lie on the buttons otherwise. */
const ROOM_FOR_TOASTS = 136;

/**
 * Waits until the learner has confirmed their address. It leads nowhere itself: as soon as the user
 * is seen to be verified, the app shows the home screen.
 */
export function EmailVerification() {
  const t = useText();
  const insets = useSafeAreaInsets();
  const user = useAtomValue(userAtom);
  const [highlightedStep, setHighlightedStep] = useState<Step>('inbox');
  const [isSpamModalOpen, setIsSpamModalOpen] = useState(false);
  const navigation = use(NavigationContext);
  const mail = useVerificationMail(user);

  const look = (step: Step) => (highlightedStep === step ? 'filled' : 'outline');
  const confirmSent = () => showToast({ type: 'success', text1: t(PREFIX, 'emailSent') });

  const sendFirstMail = useEffectEvent(async () => {
    if (!user || hasGotMail(user) || !(await mail.sendEmail())) return;
    // Whoever signs up in a conversation is still there, and the note would cover its answers.
    if (navigation?.isFocused() !== false) confirmSent();
  });
  const resend = async () => {
    if (!(await mail.sendEmail())) return;
    setHighlightedStep('inbox');
    setIsSpamModalOpen(true);
  };
  const closeSpamModal = () => {
    setIsSpamModalOpen(false);
    confirmSent();
  };

  useEffect(() => {
    sendFirstMail();
  }, [user?.uid, user?.email]);
  useRefreshOnReturn(user);

  return (
    <ScrollView
      contentContainerStyle={[
        styles.screen,
        {
          paddingTop: insets.top + SPACER_SIZE.xxxl,
          paddingBottom: insets.bottom + ROOM_FOR_TOASTS,
        },
      ]}
    >
      <MailIllustration />
      <Text category="h3" role="heading" center>
        {t(PREFIX, 'title')}
      </Text>
      <Text size="lg" center style={styles.description}>
        {tRich('screens.emailVerification.description', {
          emailAddress: (_inner, place) => bold(user?.email ?? '', place),
        })}
      </Text>
      <View style={styles.actions}>
        <Group style={styles.row}>
          <Button
            appearance={look('send')}
            loading={mail.isSending}
            onPress={resend}
            style={styles.half}
          >
            {t(PREFIX, 'resend')}
          </Button>
          <OpenInboxButton
            appearance={look('inbox')}
            postPress={() => setHighlightedStep('status')}
            style={styles.half}
          />
        </Group>
        <CheckVerificationStatusBtn
          appearance={look('status')}
          postPress={() => setHighlightedStep('send')}
        />
        <Text size="sm" italics center>
          {t(PREFIX, 'checkSpam')}
        </Text>
      </View>
      <CloseButton
        size="lg"
        testID="signOut"
        onPress={() => authFB.signOut()}
        style={[styles.close, { top: insets.top }]}
      />
      <CheckSpamModal visible={isSpamModalOpen} email={user?.email ?? ''} onDone={closeSpamModal} />
    </ScrollView>
  );
}

/** Sends the mail and tells whether it went out; a failure shows as a toast. Whoever has left hears neither. */
function useVerificationMail(user: AuthUser | null) {
  const t = useText();
  const account = useAtomValue(userAccountAtom);
  const makeWish = useWish();
  const [isSending, setIsSending] = useState(false);

  const sendEmail = async (): Promise<boolean> => {
    if (!user?.email) return false;
    const isWanted = makeWish();
    setIsSending(true);
    try {
      await sendVerificationEmail(user.email, account?.knownLanguage || getInterfaceAccent());
      if (isWanted()) rememberMail(user);
      return isWanted();
    } catch {
      if (isWanted()) showToast({ type: 'error', text1: t(PREFIX, 'errorUnknown') });
      return false;
    } finally {
      setIsSending(false);
    }
  };
  return { sendEmail, isSending };
}

/** The address is usually confirmed outside the app. */
function useRefreshOnReturn(user: AuthUser | null) {
  const isFocused = useIsFocused();
  useEffect(() => {
    // A first conversation may go on above this screen, and would be lost with the page.
    if (!user || (isWeb && !isFocused)) return;
    let isWanted = true;
    const handleAppStateChange = (state: AppStateStatus) => {
      if (state !== 'active') return;
      checkVerification(user, () => isWanted).catch((error) =>
        console.warn('The address was not checked', error),
      );
    };
    const subscription = AppState.addEventListener('change', handleAppStateChange);
    return () => {
      isWanted = false;
      subscription.remove();
    };
  }, [user, isFocused]);
}

type CheckSpamModalProps = { visible: boolean; email: string; onDone: () => void };

function CheckSpamModal({ visible, email, onDone }: CheckSpamModalProps) {
  const t = useText();

  const askForHelp = () => {
    const subject = encodeURIComponent(t(PREFIX, 'helpEmail.emailSubject'));
    const body = encodeURIComponent(`${t(PREFIX, 'helpEmail.emailBody')} ${email}`);
    Linking.openURL(`mailto:${settings.helpEmail}?subject=${subject}&body=${body}`);
  };
  return (
    <Modal
      visible={visible}
      title={t(PREFIX, 'checkSpamModal.title')}
      onRequestClose={onDone}
      footer={
        <Group style={styles.row}>
          <Button appearance="outline" onPress={askForHelp} style={styles.shrink}>
            {t(PREFIX, 'checkSpamModal.stillNothing')}
          </Button>
          <Button onPress={onDone} style={[styles.shrink, { maxWidth: '60%' }]}>
            {t(PREFIX, 'checkSpamModal.button')}
          </Button>
        </Group>
      }
    >
      {t(PREFIX, 'checkSpamModal.desc')}
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: SPACER_SIZE.md,
    paddingHorizontal: SPACER_SIZE.md,
  },
  description: { maxWidth: 480 },
  actions: { width: 300, gap: SPACER_SIZE.smd },
  row: { gap: SPACER_SIZE.sm },
  half: { flex: 1 },
  shrink: { flexShrink: 1 },
  close: { position: 'absolute', right: 0 },
});
