import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { WordUsageLevel } from '@/core/config/constants';
import { AuthenticatedTabRoutes, ConversationRoutes } from '@/core/navigation/routes';
import { userAccountAtom } from '@/core/state/appAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Button } from '@/ui/controls/Button';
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
  const level = t('screens.progressOverview.proficiencyLevels.', list);
  return (
    <Animated.View
      style={[
        styles.place,
        { width: Math.min(width - 16, 500) - 32 },
        { bottom: hasRoomBelow ? 2 * SPACER_SIZE.xxl : SPACER_SIZE.sm },
        motion,
      ]}
    >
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
            color={theme[disabled ? 'text-disabled-color' : 'text-alternate-color']}
          />
        }
      >
        {t('screens.progressOverview.', 'buttons.practiceVocabulary', { level })}
      </Button>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', alignSelf: 'center' } });
