import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NUM_ACTIVE_SKILLS } from '@/core/config/constants';
import { AuthenticatedTabRoutes } from '@/core/navigation/routes';
import { PlatformShortcuts } from '@/core/platform/views/PlatformShortcuts';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useToday } from '@/core/utils/useToday';
import { useText } from '@/i18n/useText';
import { getAccentColorFromUserAccount, getLevelFromUserAccount } from '@/learning/curriculum';
import { SKILL_PROGRESS_CARD_HEIGHT } from '@/learning/skillCard/skillCardSizes';
import { verifyStreak } from '@/learning/streakRules';
import { Card } from '@/ui/base/Card';
import { Icon } from '@/ui/base/Icon';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { Text } from '@/ui/base/Text';
import { useIsCrampedByKeyboard, useRoom } from '@/ui/keyboard/useRoom';
import { HorizontalProgressBar } from '@/ui/progress/HorizontalProgressBar';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { getPackProgress } from './header/packProgress';
import { useDropdown } from './header/useDropdown';
import { ActiveSkills } from './lazyParts';

/** Without the room for the status bar and the row that opens the list. */
export const HOME_PROGRESS_HEADER_HEIGHT = 90;
/** On big screens; on phones it fills the width. */
export const PROGRESS_HEADER_WIDTH = 400;

const FULL_LIST = (SKILL_PROGRESS_CARD_HEIGHT + SPACER_SIZE.md) * NUM_ACTIVE_SKILLS + ICON_SIZE.lg;
const listHeightIn = (windowHeight: number) => (windowHeight < 780 ? FULL_LIST - 175 : FULL_LIST);

const CLOSED_CARD_END = SPACER_SIZE.sm + HOME_PROGRESS_HEADER_HEIGHT + ICON_SIZE.lg;

/** With more letters than this, a level's name fits a small phone only in smaller type. */
const LONG_TITLE = 18;

export type HomeProgressHeaderHandle = { closeDropdown: () => void };

type HomeProgressHeaderProps = {
  ref?: Ref<HomeProgressHeaderHandle>;
  /** Room for a banner above the header. */
  offsetTop: number;
  /** The height of the screen's content, with the banner. */
  maxDropdownHeight: number;
  /** Hears when the list begins and ends to cover that content. */
  onToggle?: (isOpen: boolean) => void;
};

/** The learner's level, streak and pack, over the home screen; below it their skills, when opened. */
export function HomeProgressHeader(props: HomeProgressHeaderProps) {
  const { ref, offsetTop, maxDropdownHeight, onToggle } = props;
  const t = useText();
  const theme = useTheme();
  const { height } = useWindowDimensions();
  const { width } = useRoom();
  const isCramped = useIsCrampedByKeyboard();
  const accent = getAccentColorFromUserAccount(useAtomValue(userAccountAtom));
  const isBig = useIsBigScreen();
  const room = maxDropdownHeight - offsetTop;
  // On a big screen the content lies under the card, whose lower end has to stay within it.
  const dropdown = useDropdown(
    isBig ? Math.min(listHeightIn(height), room - CLOSED_CARD_END) : room,
  );
  const { isOpen, openDropdown, closeDropdown } = dropdown;
  useImperativeHandle(ref, () => ({ closeDropdown }));
  useEffect(() => onToggle?.(isOpen), [isOpen, onToggle]);

  // A keyboard that leaves so little needs it for the field.
  const hidden = isCramped && { display: 'none' as const };
  const toggle = isOpen ? closeDropdown : openDropdown;
  const backgroundColor = theme[`background-${accent}` as const];
  const lowerEdge = `inset 0px -2px 0px ${theme[`border-${accent}` as const]}`;
  const content = (
    <>
      {isOpen && <PlatformShortcuts keyName="escape" onKeyDown={closeDropdown} />}
      <Progress width={isBig ? PROGRESS_HEADER_WIDTH : width} />
      <Animated.View style={[styles.list, { backgroundColor }, dropdown.listStyle]}>
        {dropdown.hasOpened && <ActiveSkills isMoving={dropdown.isMoving} />}
      </Animated.View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={t('components.headerBars.homeProgressHeader.', 'workingTowards')}
        onPress={toggle}
        style={[styles.opener, { backgroundColor, boxShadow: lowerEdge }]}
      >
        <Icon
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          pack={iconPackEnum.materialCommunity}
          size="lg"
          color={theme['text-basic-color']}
        />
      </Pressable>
    </>
  );

  if (!isBig) {
    return (
      <Pressable
        {...pointerOnly}
        onPress={toggle}
        style={[styles.frame, { top: offsetTop, left: 0, width }, hidden]}
      >
        {content}
      </Pressable>
    );
  }
  return (
    <>
      <Animated.View
        style={[styles.dim, dropdown.dimStyle, { pointerEvents: isOpen ? 'auto' : 'none' }]}
      >
        <Pressable
          aria-hidden
          {...pointerOnly}
          onPress={closeDropdown}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Card
        pressable={false}
        radius="lg"
        shadow="sm"
        style={[styles.frame, styles.card, { top: SPACER_SIZE.sm + offsetTop }, hidden]}
      >
        {content}
      </Card>
    </>
  );
}

function Progress({ width }: { width: number }) {
  const t = useText();
  const theme = useTheme();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const account = useAtomValue(userAccountAtom);
  const accent = getAccentColorFromUserAccount(account);
  const { pack, progress } = getPackProgress(account);
  const title = t('levels.', `${getLevelFromUserAccount(account)}.title`);
  const streak = verifyStreak(account, useToday())?.current ?? 0;
  return (
    <View
      style={[
        styles.progress,
        { height: HOME_PROGRESS_HEADER_HEIGHT + top, paddingTop: top },
        { backgroundColor: theme['background-basic-color-0'] },
      ]}
    >
      <View style={styles.titleRow}>
        <Text
          category="h5"
          role="heading"
          shouldUseFeixen
          numberOfLines={1}
          style={[styles.title, title.length > LONG_TITLE && styles.longTitle]}
        >
          {title}
        </Text>
        <Pressable
          role="button"
          aria-label={`${t('screens.account.statsCardSubtitles.', 'streak')}: ${streak}`}
          onPress={() => navigation.navigate(AuthenticatedTabRoutes.Account)}
          style={styles.streak}
        >
          <Icon
            name="local-fire-department"
            pack={iconPackEnum.material}
            color={theme['text-basic-color']}
          />
          <Text size="lg" weight="bold">
            {streak}
          </Text>
        </Pressable>
      </View>
      <View style={styles.packRow}>
        <Text size="xxl" weight="bold">
          {pack}
        </Text>
        <HorizontalProgressBar
          accessibilityLabel={title}
          progress={progress}
          width={width * 0.65}
          height={16}
          borderWidth={0}
          borderRadius={100}
          fillColor={theme[`${accent}-500`]}
          unfilledColor={theme[`track-${accent}`]}
        />
        <Text size="xxl" weight="bold">
          {pack + 1}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // It comes first for the keyboard, and lies above what follows.
  frame: { position: 'absolute', zIndex: 1, overflow: 'hidden' },
  card: {
    alignSelf: 'center',
    width: PROGRESS_HEADER_WIDTH,
    marginBottom: 0,
  },
  dim: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: '#000000' },
  list: { width: '100%', overflow: 'hidden' },
  opener: { alignItems: 'center', width: '100%' },
  progress: { paddingHorizontal: SPACER_SIZE.md, paddingBottom: SPACER_SIZE.smd },
  titleRow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  longTitle: { fontSize: 20 },
  title: { flexShrink: 1 },
  streak: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm, minHeight: 40 },
  packRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
