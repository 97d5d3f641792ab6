import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeInUp, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { authFB } from '@/core/backend/backend';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { loginCategory } from '@/core/config/dataNames';
import { processFlags } from '@/core/config/flags';
import type { RouteParams } from '@/core/navigation/routeParams';
import { AuthenticatedTabRoutes, ConversationRoutes } from '@/core/navigation/routes';
import type { SignInResult } from '@/core/platform/cloud/auth';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useKeyboardVisible, useWish } from '@/core/storage/hooks';
import { isBigScreen } from '@/core/storage/screenSize';
import { useSavedRouteParams } from '@/core/storage/useSavedRouteParams';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { LogoMark } from '@/ui/display/Logo';
import { FormScrollView } from '@/ui/keyboard/FormScrollView';
import { MergedBlobsBackground } from '@/ui/shell/MergedBlobsBackground';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { LoginView } from './login/LoginView';
import { getInterfaceAccent } from './record/interfaceAccent';
import { createUserAccount } from './record/userAccountWriters';
import { signUpWithAnonymous } from './signIn';

type SignupProps = NativeStackScreenProps<Pick<RouteParams, 'signup' | 'preChat'>, 'signup'>;

/** The language that everybody starts with; the placement conversation asks for the real one. */
const FIRST_LANGUAGE = 'enUS';

/** Signing up, logging in, or trying the app without an account. */
export function Signup({ route, navigation }: SignupProps) {
  const t = useText();
  const { width, height } = useWindowDimensions();
  const isKeyboardVisible = useKeyboardVisible();
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  const savedParams = useSavedRouteParams<{ isLogin: boolean }>(route);
  const [isLogin, setIsLogin] = useState(savedParams?.isLogin ?? false);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [isSigningIn, setIsSigningIn] = useState(false);
  const trial = useTrial(account, () =>
    navigation.navigate(ConversationRoutes.PreChat, {
      backScreen: AuthenticatedTabRoutes.Home,
      isCustomScene: false,
      isTrial: true,
    }),
  );
  const mode = isLogin ? loginCategory.LOGIN : loginCategory.SIGNUP;

  usePreventRemove(true, () => {});
  // Without a record of theirs, someone who is signed in could go nowhere from here.
  const signOutIfStranded = useEffectEvent(() => {
    if (user && !account) authFB.signOut();
  });
  useEffect(() => signOutIfStranded(), []);

  const onDirectSignUp = ({ user: newUser }: SignInResult) =>
    createUserAccount(newUser, account, FIRST_LANGUAGE, getInterfaceAccent());

  return (
    <View style={styles.screen}>
      <MergedBlobsBackground />
      <FormScrollView
        contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}
      >
        <View style={[styles.column, { width: Math.min(width - 32, 500) }]}>
          {height > 700 && <LogoMark height={64} style={styles.logo} />}
          <Text category={isBigScreen(width) ? 'h1' : 'h2'} role="heading" center>
            {t('screens.signup.', `${mode}.title`)}
          </Text>
          {height > 700 && (
            <Text size="lg" center>
              {t('screens.signup.', `${mode}.desc`)}
            </Text>
          )}
          <LoginView
            loginRenderMethod={mode}
            switchLoginRenderMethod={() => setIsLogin(!isLogin)}
            signupModal={false}
            isOpen={isFocused}
            disabled={trial.isStarting}
            setIsSigningIn={setIsSigningIn}
            user={user}
            email={email}
            setEmail={setEmail}
            password={password}
            setPassword={setPassword}
            error={trial.error}
            onSignupSuccess={onDirectSignUp}
          />
          {!isLogin && !isKeyboardVisible && (
            <Animated.View entering={FadeInUp} exiting={FadeOutDown}>
              <Button
                appearance="secondary"
                size="large"
                loading={trial.isStarting}
                disabled={isSigningIn}
                onPress={trial.onTryPress}
              >
                {t('screens.signup.', 'tryIt')}
              </Button>
            </Animated.View>
          )}
        </View>
      </FormScrollView>
    </View>
  );
}

/** Lets a visitor in without an account: an anonymous identity, its record, a first conversation. */
function useTrial(account: UserAccount | null, openConversation: () => void) {
  const t = useText();
  const makeWish = useWish();
  const [isStarting, setIsStarting] = useState(false);
  const [error, setError] = useState('');

  const onTryPress = async () => {
    const isWanted = makeWish();
    setIsStarting(true);
    setError('');
    try {
      const result = await signUpWithAnonymous();
      if (result.state === 'error') throw new Error(result.msg);
      const { user } = result.credentials;
      await createUserAccount(user, account, FIRST_LANGUAGE, getInterfaceAccent());
      // Another tab may have signed somebody in meanwhile.
      if (!isWanted()) return;
      requestPlacement(user, account);
      openConversation();
    } catch (failure) {
      console.error('The trial could not start', failure);
      setError(t('components.LoginView.errorMessage.', 'unknown'));
    } finally {
      setIsStarting(false);
    }
  };
  return { onTryPress, isStarting, error };
}

/** Nobody waits: the next screen finds the conversation once the backend has made it. */
function requestPlacement(user: AuthUser, account: UserAccount | null) {
  const body = {
    learnLanguage: account?.mainLanguage ?? FIRST_LANGUAGE,
    knownLanguage: account?.knownLanguage ?? FIRST_LANGUAGE,
    isDev: processFlags.useDevApi,
  };
  fetchFromAPI(fullApiRoutes.POST_CHAT_NEW_PLACEMENT, { user, body }).catch(() => {});
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { alignSelf: 'center' },
  column: { gap: SPACER_SIZE.md, paddingVertical: SPACER_SIZE.lg },
});
