import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useCloseOnLeaving } from '@/core/navigation/useCloseOnLeaving';
import type { Achievement } from '@/core/records/progress';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { LOGO_MARKER } from '@/learning/achievements';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { LogoLetter } from '@/ui/display/Logo';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type BadgeProps = { achievement: Achievement };

/** An achievement of the learner's. A press tells more about it. */
export function AchievementBadge({ achievement }: BadgeProps) {
  const t = useText();
  const theme = useTheme();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useCloseOnLeaving(close);
  const { id } = achievement;
  return (
    <>
      <Pressable role="button" onPress={() => setOpen(true)} style={styles.pressArea}>
        <AchievementBadgeBasic achievement={achievement} />
      </Pressable>
      <Modal
        aria-label={t('helpers.achievements.', `${id}.title`)}
        visible={isOpen}
        canClose
        onClose={close}
        footer={
          <Group position="right">
            <Button onPress={close}>{t('components.AchievementBadge.modal.', 'ok')}</Button>
          </Group>
        }
      >
        <View style={styles.details}>
          <AchievementBadgeBasic achievement={achievement} />
          <Text category="h3" center>
            {t('helpers.achievements.', `${id}.title`)}
          </Text>
          <Text size="lg" center color={theme['text-hint-color']}>
            {t('helpers.achievements.', `${id}.description`)}
          </Text>
        </View>
      </Modal>
    </>
  );
}

/** The badge alone. */
function AchievementBadgeBasic({ achievement }: BadgeProps) {
  const t = useText();
  const theme = useTheme();
  const accent = getAccentColorFromUserAccount(useAtomValue(userAccountAtom));
  return (
    <View style={[styles.badge, { backgroundColor: theme[`background-${accent}`] }]}>
      <BadgeIcon icon={achievement.icon} />
      <Text weight="bold" center>
        {t('helpers.achievements.', `${achievement.id}.title`)}
      </Text>
      <View>
        <Text category="h3" center>
          {achievement.level}
        </Text>
        <Text weight="bold" center>
          {t('components.AchievementBadge.', 'level')}
        </Text>
      </View>
    </View>
  );
}

function BadgeIcon({ icon }: { icon: Achievement['icon'] }) {
  if (icon.type === 'icon' && icon.name) return <Icon name={icon.name} pack={icon.pack} />;
  if (icon.content === LOGO_MARKER) return <LogoLetter width={ICON_SIZE.md} height={44} />;
  return (
    <Text category="h4" shouldUseFeixen>
      {icon.content}
    </Text>
  );
}

const styles = StyleSheet.create({
  pressArea: { borderRadius: 100 },
  badge: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: 100,
    height: 150,
    padding: SPACER_SIZE.sm,
    borderRadius: 100,
  },
  details: { alignItems: 'center', gap: SPACER_SIZE.sm },
});
