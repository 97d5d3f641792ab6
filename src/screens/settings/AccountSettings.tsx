import { useAtomValue } from 'jotai';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { accountProvider } from '@/core/config/dataNames';
import { isMobile } from '@/core/platform/device/device';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { getAccountProvider } from '@/core/utils/account';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { FormScrollView } from '@/ui/keyboard/FormScrollView';
import { appStyles } from '@/ui/theme/appStyles';
import { FONT_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { CredentialsSection } from './CredentialsSection';
import { DisplaySection } from './DisplaySection';
import { FeedbackSection } from './FeedbackSection';
import { LanguageSection } from './LanguageSection';
import type { LearnerProps } from './learnerProps';
import { NotificationsSection } from './NotificationsSection';
import { PrivacySection } from './PrivacySection';

const VERSION = 'v2.7.0';

const sections = {
  credentials: CredentialsSection,
  language: LanguageSection,
  display: DisplaySection,
  feedback: FeedbackSection,
  notifications: NotificationsSection,
  privacy: PrivacySection,
};

type SectionName = keyof typeof sections;

/** Google and Apple accounts can change their name only, and only once they have one here. */
function sectionsFor({ user, account }: LearnerProps): SectionName[] {
  const hasCredentials =
    Boolean(account.skillMetadata) || getAccountProvider(user) === accountProvider.EMAIL;
  const isShown: Partial<Record<SectionName, boolean>> = {
    credentials: hasCredentials,
    notifications: isMobile,
  };
  return (Object.keys(sections) as SectionName[]).filter((name) => isShown[name] ?? true);
}

/** Everything that learners can change about their account and the app. */
export function AccountSettings() {
  const t = useText();
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  // Both are gone for a moment when the learner signs out.
  if (!user || !account) return null;

  return (
    <FormScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      <View style={[styles.column, appStyles.bigScreenContentWidthSmall]}>
        {sectionsFor({ user, account }).map((name) => {
          const Section = sections[name];
          return (
            <View key={name} style={styles.section}>
              {/* The longest names are single words, which would break on the smallest phones. */}
              <Text category="h3" role="heading" size={width < 360 ? 22 : undefined}>
                {t('screens.accountSettings.index.tabLabels.', name)}
              </Text>
              <Section user={user} account={account} />
            </View>
          );
        })}
        <Text size="sm" italics color={theme['color-basic-600']} style={styles.version}>
          {VERSION}
        </Text>
      </View>
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', padding: SPACER_SIZE.md },
  section: { marginTop: 4, marginBottom: SPACER_SIZE.sm },
  version: { marginTop: -FONT_SIZE.sm, paddingRight: SPACER_SIZE.md, textAlign: 'right' },
});
