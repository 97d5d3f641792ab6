import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { mxTrack, trackActivity } from '@/accounts/tracking/tracking';
import { mixpanelEvents } from '@/core/config/constants';
import { canShareFiles, downloadFile } from '@/core/platform/device/share';
import { userAtom } from '@/core/state/appAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Button } from '@/ui/controls/Button';
import { Spinner } from '@/ui/progress/Spinner';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { reportSharingFailure } from './copyLink';
import { ShareTranscriptModal } from './ShareTranscriptModal';
import { exportTranscript, type TranscriptRequest } from './transcript';

type ShareTranscriptButtonProps = {
  transcripRequestArgs: TranscriptRequest;
  conversationName?: string;
};

type Export =
  | { status: 'none' | 'rendering' | 'downloading' }
  /** Only phones with a share sheet have a file. */
  | { status: 'ready'; link: string; file?: string };

/** Turns the conversation into a PDF, once, and offers ways to pass it on. */
export function ShareTranscriptButton(props: ShareTranscriptButtonProps) {
  const { transcripRequestArgs, conversationName } = props;
  const t = useText();
  const theme = useTheme();
  const user = useAtomValue(userAtom);
  const isBig = useIsBigScreen();
  const [exported, setExported] = useState<Export>({ status: 'none' });
  const [isOpen, setOpen] = useState(false);
  const isFocused = useIsFocused();
  const isBusy = exported.status === 'rendering' || exported.status === 'downloading';

  // Whoever has gone on meanwhile wants no dialog over the next screen.
  useEffect(() => {
    if (!isFocused) setOpen(false);
  }, [isFocused]);

  async function createFile(): Promise<Export> {
    const { link, fileName } = await exportTranscript(transcripRequestArgs, user);
    const canShareNative = await canShareFiles();
    if (!canShareNative) return { status: 'ready', link };
    setExported({ status: 'downloading' });
    const file = await downloadFile(link, fileName);
    mxTrack({ event: mixpanelEvents.transcriptExported });
    return { status: 'ready', link, file };
  }
  function press() {
    trackActivity({ mixpanel: true, ads: false, event: mixpanelEvents.transcriptExported });
    setOpen(true);
    if (exported.status !== 'none') return;
    setExported({ status: 'rendering' });
    createFile().then(setExported, (error) => {
      reportSharingFailure(error);
      setExported({ status: 'none' });
    });
  }

  const icon =
    exported.status === 'rendering' ? (
      <Spinner size="small" color={theme['color-primary-default']} />
    ) : (
      <Icon
        name="file-pdf"
        pack={iconPackEnum.fontAwesome}
        size="smd"
        color={theme['text-basic-color']}
      />
    );
  const label = isBig ? 'shareTranscript' : 'shareTranscriptShort';
  return (
    <>
      <Button
        appearance="ghost"
        size="small"
        icon={icon}
        aria-busy={isBusy}
        onPress={press}
        style={{ margin: SPACER_SIZE.sm }}
      >
        {t('components.shareTranscriptButton.', isBusy ? 'generatingTranscript' : label)}
      </Button>
      {exported.status === 'ready' && (
        <ShareTranscriptModal
          sharePath={exported.link}
          mobileSharePath={exported.file}
          webShareModalVisible={isOpen}
          setWebShareModalVisible={setOpen}
          conversationName={conversationName}
        />
      )}
    </>
  );
}
