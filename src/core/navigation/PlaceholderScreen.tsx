import { useNavigation, useRoute } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useText } from '../../i18n/useText';
import { CloseButton } from '../../ui/base/CloseButton';
import { Text } from '../../ui/base/Text';
import { SPACER_SIZE } from '../../ui/theme/sizes';
import { userAccountAtom, userAtom } from '../state/appAtoms';
import { safeGoBack } from './navigationHelpers';
import { ConversationRoutes } from './routes';
import { screenName, type TitledRoute } from './screenTitles';

const conversationRoutes: string[] = Object.values(ConversationRoutes);

/** Stands for a screen that is still to be built: its title, and the way back. */
export function PlaceholderScreen({ children }: { children?: ReactNode }) {
  const t = useText();
  const navigation = useNavigation();
  const route = useRoute();
  const { top } = useSafeAreaInsets();
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);

  return (
    <View style={styles.screen}>
      <Text category="h3" role="heading">
        {screenName(t, route.name as TitledRoute)}
      </Text>
      {children}
      {conversationRoutes.includes(route.name) && (
        <CloseButton
          style={[styles.close, { top: top + SPACER_SIZE.sm }]}
          onPress={() => safeGoBack(navigation, route, user, userAccount, false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACER_SIZE.md },
  close: { position: 'absolute', left: SPACER_SIZE.sm },
});
