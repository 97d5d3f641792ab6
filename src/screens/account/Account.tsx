import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AuthenticatedStackRoutes } from '@/core/navigation/routes';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/display/Avatar';
import { appStyles } from '@/ui/theme/appStyles';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Figures } from './Figures';
import { LearnLanguageCard } from './LearnLanguageCard';

/** Who the learner is, what they learn, and what they have reached. */
export function Account() {
  const t = useText();
  const theme = useTheme();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const user = useAtomValue(userAtom);
  const learnLanguage = useAtomValue(userAccountAtom)?.mainLanguage;
  const name = user?.displayName;
  // Browsers don't shrink a text to fit.
  const hasLongWord = name?.split(' ').some((word) => word.length > 11);

  return (
    <ScrollView contentContainerStyle={{ paddingTop: top }}>
      <View style={[styles.column, appStyles.bigScreenContentWidthMinWidth]}>
        <View style={styles.header}>
          <Avatar size="xxl" using={name ? user : undefined} />
          <Text
            role={name ? 'heading' : undefined}
            category={hasLongWord ? 'h5' : 'h3'}
            numberOfLines={name?.includes(' ') ? 2 : 1}
            adjustsFontSizeToFit
            style={styles.name}
          >
            {name}
          </Text>
          <Icon
            name="settings"
            pack={iconPackEnum.material}
            accessibilityLabel={t(
              'helpers.screenNames.conversationStack.',
              'authCheck.authenticatedStack.accountSettings',
            )}
            color={theme['text-basic-color']}
            onPress={() => navigation.navigate(AuthenticatedStackRoutes.AccountSettings)}
          />
        </View>
        <LearnLanguageCard />
        {/* Another language has its own figures. */}
        <Figures key={learnLanguage} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', gap: SPACER_SIZE.md, padding: SPACER_SIZE.md },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.md },
  name: { flex: 1 },
});
