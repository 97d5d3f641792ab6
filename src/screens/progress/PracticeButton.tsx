import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { WordUsageLevel } from '@/core/config/constants';
import { AuthenticatedTabRoutes, ConversationRoutes } from '@/core/navigation/routes';
import { userAccountAtom } from '@/core/state/appAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { wordProficiencyData } from '@/learning/progress/words';
import { Icon } from '@/ui/base/Icon';
import { Button } from '@/ui/controls/Button';
import { appStyles } from '@/ui/theme/appStyles';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

const MOTION = { duration: 200 };

type PracticeButtonProps = {
  list: WordUsageLevel;
  disabled: boolean;
  /** Gets out of the way while the learner reads on. The keyboard brings it back. */
  isHidden: boolean;
};

/** Floats over the words and opens the practice with them. */
export function PracticeButton({ list, disabled, isHidden }: PracticeButtonProps) {
  const t = useText();
  const theme = useTheme();
  const navigation = useNavigation();
  const account = useAtomValue(userAccountAtom);
  const { width, height } = useWindowDimensions();
  const [isInUse, setInUse] = useState(false);
  const isAway = isHidden && !isInUse;
  const motion = useAnimatedStyle(() => ({
    opacity: withTiming(isAway ? 0 : 1, MOTION),
    transform: [{ translateY: withTiming(isAway ? height + 100 : 0, MOTION) }],
  }));

  const onPracticeButtonClick = () =>
    navigation.navigate(ConversationRoutes.Prepare, {
      origin: AuthenticatedTabRoutes.Progress,
      learnLanguage: account?.mainLanguage,
      knownLanguage: account?.knownLanguage,
      proficiencyLevel: list,
    });

  const hasRoomBelow = height > 1100 && isBigScreen(width);
  const level = t('screens.progressOverview.', wordProficiencyData[list].tPath);
  return (
    <Animated.View
      style={[
        styles.place,
        appStyles.bigScreenContentWidthSmall,
        { bottom: hasRoomBelow ? 2 * SPACER_SIZE.xxl : SPACER_SIZE.sm },
        motion,
      ]}
    >
      <View style={[styles.button, { maxWidth: Math.min(width - 16, 500) - 32 }]}>
        <Button
          disabled={disabled}
          onPress={onPracticeButtonClick}
          onFocus={() => setInUse(true)}
          onBlur={() => setInUse(false)}
          icon={
            <Icon
              name="card-text-outline"
              pack={iconPackEnum.materialCommunity}
              size={20}
              color={theme[disabled ? 'text-disabled-color' : 'color-secondary-default']}
            />
          }
        >
          {t('screens.progressOverview.', 'buttons.practiceVocabulary', { level })}
        </Button>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // As wide as the list, which the button never exceeds.
  place: {
    position: 'absolute',
    alignSelf: 'center',
    width: '100%',
    paddingHorizontal: SPACER_SIZE.md,
    pointerEvents: 'box-none',
  },
  button: { alignSelf: 'center', width: '100%' },
});
