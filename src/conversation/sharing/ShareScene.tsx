import { useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { APP_NAME } from '@/core/config/constants';
import { isWeb } from '@/core/platform/device/device';
import { shareText } from '@/core/platform/device/share';
import { h } from '@/i18n/text';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { copyLink, reportSharingFailure } from './copyLink';
import { LinkField } from './LinkField';
import { useSceneLink } from './useSceneLink';

type ShareSceneProps = { transcriptId: string; conversationName?: string; learnLanguage: string };

const texts = 'components.ShareScene.';

/** Gives the learner a link with which someone else can play the same scene. */
export function ShareScene(props: ShareSceneProps) {
  const { transcriptId, conversationName = '', learnLanguage } = props;
  const t = useText();
  const theme = useTheme();
  const field = useRef<TextInputInstance>(null);
  const [isCopied, setCopied] = useState(false);
  const chat = { transcriptId, conversationName, learnLanguage };
  const { link, isLoading, hasFailed, retry } = useSceneLink(chat);

  function copyToClipboard() {
    if (!link) return;
    copyLink(link, t(texts, 'shareTranscriptCopied'));
    setCopied(true);
  }
  function shareMobile() {
    if (!link) return;
    const values = { language: h(`languageNames.${learnLanguage}`), appName: APP_NAME };
    const title = t(texts, 'shareDialog.title1', values);
    const about = conversationName;
    const message = t(texts, 'shareDialog.message1', { ...values, url: link, about });
    const tintColor = theme['color-primary-500'];
    shareText({ title, message, url: message, tintColor }).catch(reportSharingFailure);
  }
  const onCopyPress = isWeb ? copyToClipboard : shareMobile;

  const icon = (
    <Icon
      name={isWeb ? 'clipboard-outline' : 'share'}
      size="smd"
      color={theme['color-secondary-default']}
    />
  );
  return (
    <View style={{ gap: SPACER_SIZE.smd }}>
      <Text size="xl" weight="600" role="heading" center>
        {t(texts, 'desc')}
      </Text>
      <LinkField
        ref={field}
        label={t(texts, 'disclaimer')}
        value={isLoading ? t(texts, 'loading') : link}
        error={hasFailed ? t('common.', 'error') : undefined}
        disabled={!link}
        tabIndex={-1}
        isCopied={isCopied}
        onCopy={copyToClipboard}
        onFocus={() => {
          field.current?.blur();
          onCopyPress();
        }}
      />
      <Group position="right">
        {hasFailed ? (
          <Button onPress={retry}>{t('common.', 'tryAgain')}</Button>
        ) : (
          <Button disabled={!link} icon={link ? icon : undefined} onPress={onCopyPress}>
            {t(texts, isWeb ? 'copy' : 'share')}
          </Button>
        )}
      </Group>
    </View>
  );
}
