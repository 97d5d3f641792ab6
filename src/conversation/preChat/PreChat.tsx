import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS } from '@/core/config/dataNames';
import type { PreChatParams } from '@/core/navigation/routeParams';
import { ConversationRoutes } from '@/core/navigation/routes';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useSavedRouteParams } from '@/core/storage/useSavedRouteParams';
import { useText } from '@/i18n/useText';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { CloseButton } from '@/ui/base/CloseButton';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { ChatDescriptionModal } from './ChatDescriptionModal';
import { ChatPicture } from './ChatPicture';
import { getHeading, getSubtitle, isPlacement } from './preChatTexts';
import { type PreChatProps, useLeaveSteps } from './useLeaveSteps';
import { usePreparedChat } from './usePreparedChat';

const COLUMN_WIDTH = 500;

/** Between choosing a chat and talking: what it is about, while the backend prepares it. */
export function PreChat(props: PreChatProps) {
  const params = useSavedRouteParams<PreChatParams>(props.route) ?? {};
  // A link or a notification can bring another chat while the screen is open; so can the search.
  return <Visit key={params.chatId} {...props} params={params} />;
}

function Visit({ route, navigation, params }: PreChatProps & { params: PreChatParams }) {
  const t = useText();
  const theme = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const userAccount = useAtomValue(userAccountAtom);
  const [isWaiting, setIsWaiting] = useState(true);
  const [isDescriptionOpen, setIsDescriptionOpen] = useState(false);
  const { chatId, chat, isReady, problem } = usePreparedChat(params, {
    isOpen: isWaiting,
    onPlacementFound: (found) => navigation.setParams({ ...params, chatId: found }),
  });
  const preChatNavigateBack = useLeaveSteps({ route, navigation }, { params, chatId, isWaiting });

  function goToConversation() {
    if (!chatId) return;
    setIsWaiting(false);
    navigation.navigate(ConversationRoutes.Chat, {
      backScreen: params.backScreen,
      transcript: chat,
      transcriptId: chatId,
      // A trial deletes what was said before, which nobody wants who has come to its end.
      ...(!params.isCustomScene && { isTrial: isPlacement(params, chat) && !chat?.completed }),
    });
  }

  const hasFailed = problem === 'errorMessage';
  const skills = (params.isShared ? chat : params.chat)?.skills ?? [];
  const subtitle = getSubtitle(t, params, chat);
  const pictureSize = Math.round((Math.min(COLUMN_WIDTH, width) * 2) / 3);
  const backgroundColor = params.isTutorSession
    ? theme['background-color-tutor']
    : theme[`background-0-${getAccentColorFromUserAccount(userAccount)}`];

  return (
    <View testID={TEST_IDS.PRECHAT_SCREEN} style={[styles.screen, { backgroundColor }]}>
      <ScrollView
        contentContainerStyle={[styles.column, { paddingTop: top, paddingBottom: bottom }]}
      >
        <View style={styles.scene}>
          <ChatPicture chat={chat} size={pictureSize} isMissing={hasFailed} />
          <Text category="h3" role="heading" center style={styles.heading}>
            {getHeading(t, params, chat)}
          </Text>
          {subtitle && (
            <Text weight="bold" color={theme['text-hint-color']} center>
              {subtitle}
            </Text>
          )}
        </View>
        <View style={[styles.buttons, { width: pictureSize }]}>
          {problem && (
            <Text role="status" center>
              {t('components.ChatCard.', problem)}
            </Text>
          )}
          {skills.length > 0 && (
            <Button appearance="ghost" onPress={() => setIsDescriptionOpen(true)}>
              {t('components.ChatColumns.PreChat.', 'moreDetails')}
            </Button>
          )}
          <Button
            testID={TEST_IDS.PRECHAT_START_BUTTON}
            size="large"
            loading={!isReady && !hasFailed}
            disabled={hasFailed}
            onPress={goToConversation}
          >
            {t('components.ChatColumns.PreChat.', 'startConvo')}
          </Button>
        </View>
      </ScrollView>
      <CloseButton
        size="lg"
        style={[styles.close, { top: top + SPACER_SIZE.sm }]}
        onPress={preChatNavigateBack}
      />
      <ChatDescriptionModal
        visible={isDescriptionOpen}
        onClose={() => setIsDescriptionOpen(false)}
        chatType="personalized"
        chatSkills={skills}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: {
    flexGrow: 1,
    alignSelf: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: COLUMN_WIDTH,
  },
  scene: {
    flexGrow: 2,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACER_SIZE.md,
    padding: SPACER_SIZE.md,
  },
  // A word that is too long for the line breaks.
  heading: { maxWidth: '100%' },
  buttons: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SPACER_SIZE.sm,
    paddingVertical: SPACER_SIZE.md,
  },
  close: { position: 'absolute', right: SPACER_SIZE.sm },
});
