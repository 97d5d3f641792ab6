import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { APP_NAME } from '@/core/config/constants';
import { settings } from '@/core/config/settings';
import { isWeb } from '@/core/platform/device/device';
import { openAddress } from '@/core/platform/device/openAddress';
import { shareFile, shareText } from '@/core/platform/device/share';
import { userAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Card } from '@/ui/base/Card';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { copyLink, reportSharingFailure } from './copyLink';
import { LinkField } from './LinkField';

type ShareTranscriptModalProps = {
  /** The link to the transcript. */
  sharePath: string;
  /** Its file on this phone. */
  mobileSharePath?: string;
  webShareModalVisible: boolean;
  setWebShareModalVisible: (isVisible: boolean) => void;
  conversationName?: string;
};

const texts = 'components.Modals.shareTranscriptModal.';

/** The link to a transcript, and the ways to look at it and to pass it on. */
export function ShareTranscriptModal(props: ShareTranscriptModalProps) {
  const { sharePath: url, mobileSharePath: file, conversationName: about = '' } = props;
  const t = useText();
  const name = useAtomValue(userAtom)?.displayName ?? '';
  const [isCopied, setCopied] = useState(false);
  const values = { url, about, name, appName: APP_NAME };
  const close = () => props.setWebShareModalVisible(false);

  function copy() {
    copyLink(url, t(texts, 'shareTranscriptCopied'));
    setCopied(true);
  }
  /** A phone that couldn't take the file still passes the link on. */
  const share = () =>
    file ? shareFile(file) : shareText({ title: t(texts, 'title'), message: url });
  const view = () =>
    openAddress(url).catch((error) => {
      console.error('The transcript did not open:', error);
      return share();
    });
  function email() {
    const body = encodeURIComponent(t(texts, 'email.body2', values));
    const subject = encodeURIComponent(t(texts, 'email.subject1', values));
    return openAddress(`mailto:?body=${body}&subject=${subject}`);
  }
  function message() {
    const text = encodeURIComponent(t(texts, 'whatsapp.body2', values));
    return openAddress(`${settings.messengerShareAddress}?text=${text}`);
  }

  return (
    <Modal
      visible={props.webShareModalVisible}
      canClose
      onClose={close}
      title={t(texts, 'title')}
      bigScreenStyle={{ width: 440 }}
      footer={
        <Group position="right">
          <Button appearance="outline" onPress={close}>
            {t(texts, 'close')}
          </Button>
        </Group>
      }
    >
      <LinkField
        aria-label={t(texts, 'title')}
        value={url}
        isCopied={isCopied}
        onCopy={copy}
        onFocus={copy}
      />
      <Group position="even" style={styles.actions}>
        <ActionCard icon="open-in-new" label={t(texts, 'view.title')} action={view} />
        {isWeb ? (
          <>
            <ActionCard icon="email-outline" label={t(texts, 'email.title')} action={email} />
            <ActionCard icon="whatsapp" label="WhatsApp" action={message} />
          </>
        ) : (
          <ActionCard icon="share" label={t('components.ShareScene.', 'share')} action={share} />
        )}
      </Group>
    </Modal>
  );
}

type ActionCardProps = { icon: string; label: string; action: () => Promise<void> };

function ActionCard({ icon, label, action }: ActionCardProps) {
  return (
    <Card
      withBorder
      showPressable
      padding="sm"
      radius="md"
      onPress={() => action().catch(reportSharingFailure)}
      style={styles.action}
    >
      <Icon name={icon} pack={iconPackEnum.materialCommunity} size="lg" />
      <Text center>{label}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  actions: { marginTop: SPACER_SIZE.md, flexWrap: 'wrap' },
  // Phones have one action less, and "Share" is a long word in some languages.
  action: { width: isWeb ? '30%' : '45%', minWidth: 90, alignItems: 'center', gap: 4 },
});
