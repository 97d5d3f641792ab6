import { useNavigation, useRoute } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS_STRING } from '@/core/config/dataNames';
import { safeGoBack } from '@/core/navigation/navigationHelpers';
import type { PrepareParams } from '@/core/navigation/routeParams';
import { AuthenticatedStackRoutes, AuthenticatedTabRoutes } from '@/core/navigation/routes';
import { isWeb } from '@/core/platform/device/device';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useSavedRouteParams } from '@/core/storage/useSavedRouteParams';
import { useSyncState } from '@/core/storage/useSyncState';
import { useText } from '@/i18n/useText';
import { CloseButton } from '@/ui/base/CloseButton';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { FormScrollView } from '@/ui/keyboard/FormScrollView';
import { HorizontalProgressBar } from '@/ui/progress/HorizontalProgressBar';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { ConfettiComponent, type ConfettiHandle } from '../rewards/ConfettiComponent';
import { FillInTheBlanksCard } from './FillInTheBlanksCard';
import { FocusLanding } from './FocusLanding';
import { LoadingRing } from './LoadingRing';
import { PracticeEnd } from './PracticeEnd';
import { usePractice } from './usePractice';

const PREFIX = 'screens.chat.prepare.';

/** The learner practises words of their vocabulary: ten sentences, each with a gap. */
export function Prepare() {
  const t = useText();
  const theme = useTheme();
  const navigation = useNavigation();
  const route = useRoute();
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const isBig = useIsBigScreen();
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  const { origin, proficiencyLevel } = useSavedRouteParams<PrepareParams>(route) ?? {};
  const practice = usePractice(
    origin === AuthenticatedTabRoutes.Progress ? proficiencyLevel : undefined,
  );
  const { currentCard, hasFinished } = practice;
  const [shouldPlayTTS, setShouldPlayTTS] = useSyncState(true, KEYS_STRING.SHOULD_PLAY_TTS);
  const [rewarded, setRewarded] = useState<string[]>([]);
  const confetti = useRef<ConfettiHandle>(null);

  useEffect(() => {
    if (hasFinished) confetti.current?.congratulate();
  }, [hasFinished]);

  const openProgress = () =>
    navigation.navigate(
      AuthenticatedStackRoutes.Tab,
      { screen: AuthenticatedTabRoutes.Progress },
      { pop: true },
    );

  const cardWidth = Math.min(400, width - 2 * SPACER_SIZE.md);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.header}>
        <CloseButton
          size="lg"
          onPress={() => safeGoBack(navigation, route, user, account, false)}
        />
        <View style={styles.bar}>
          <HorizontalProgressBar
            accessibilityLabel={t(PREFIX, 'studyTypeFlashCards.title1')}
            progress={practice.progress}
            height={8}
            borderWidth={0}
            borderRadius={8}
            fillColor={theme['color-primary-default']}
            unfilledColor={theme['color-primary-disabled-inactive']}
          />
        </View>
      </View>
      <FormScrollView contentContainerStyle={styles.content}>
        <Text category={isBig ? 'h1' : 'h3'} role="heading" center>
          {t(PREFIX, `studyTypeFlashCards.${hasFinished ? 'backTitleMadeIt' : 'title1'}`)}
        </Text>
        <View
          aria-live={isWeb ? 'polite' : undefined}
          style={[styles.area, { width: cardWidth, minHeight: cardWidth + 75 }]}
        >
          <FocusLanding content={currentCard?.sentence ?? 'the end'} />
          {practice.isLoading && (
            <>
              <Text size="lg" weight="bold" center>
                {t(PREFIX, 'studyTypeFlashCards.loadingDesc')}
              </Text>
              <LoadingRing />
            </>
          )}
          {currentCard && (
            <FillInTheBlanksCard
              sentence={currentCard.sentence}
              answer={currentCard.answer}
              options={currentCard.options}
              tryNumber={currentCard.tryNumber}
              sentenceTranslationComplete={currentCard.sentenceTranslation}
              cardWidth={cardWidth}
              shouldPlayTTS={{ value: shouldPlayTTS, setValue: setShouldPlayTTS }}
              alreadyRewardedVocab={{ value: rewarded, setValue: setRewarded }}
              onIncorrect={practice.onIncorrect}
              onFlyOut={practice.onFlyOut}
            />
          )}
          {!practice.isLoading && !currentCard && (
            <PracticeEnd practice={practice} onFinish={openProgress} />
          )}
        </View>
        {currentCard && (
          <Button appearance="ghost" onPress={openProgress}>
            {t(PREFIX, 'studyPhase2.finish1')}
          </Button>
        )}
      </FormScrollView>
      <ConfettiComponent ref={confetti} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: SPACER_SIZE.md },
  bar: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACER_SIZE.md,
    padding: SPACER_SIZE.md,
  },
  area: { alignItems: 'center', justifyContent: 'center', gap: SPACER_SIZE.md },
});
