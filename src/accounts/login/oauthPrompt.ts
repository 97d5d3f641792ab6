import { AuthRequest, exchangeCodeAsync, makeRedirectUri, ResponseType } from 'expo-auth-session';
import { discovery as google } from 'expo-auth-session/providers/google';
import { randomUUID } from 'expo-crypto';
import { dismissAuthSession } from 'expo-web-browser';
import { Platform } from 'react-native';
import { isLocalMode, localServices, settings } from '@/core/config/settings';
import { isWeb, PlatformSelect } from '@/core/platform/device/device';

export type PromptAnswer =
  | { type: 'success'; idToken: string }
  | { type: 'error' }
  /** The learner closed the window or said no. */
  | { type: 'dismiss' };

type PromptRequest = { provider: 'google.com' | 'apple.com'; nonce?: string };

/**
 * Gets everything ready for asking who the learner is, and gives the function that asks. Local mode
 * asks a page of the local services, which offers made-up identities.
 */
export async function preparePrompt(ask: PromptRequest): Promise<() => Promise<PromptAnswer>> {
  const service = isLocalMode ? testIdentities : google;
  const usesToken = isLocalMode || isWeb;
  const request = new AuthRequest({
    clientId: isLocalMode ? 'local' : PlatformSelect(settings.googleClientIds),
    redirectUri: makeRedirectUri({ native: `${appId}:/oauthredirect`, path: 'signed-in.html' }),
    responseType: usesToken ? ResponseType.IdToken : ResponseType.Code,
    usePKCE: !usesToken,
    scopes: ['openid', 'profile', 'email'],
    extraParams: {
      ...(usesToken && { nonce: ask.nonce ?? randomUUID() }),
      ...(isLocalMode && { provider: ask.provider }),
    },
  });
  await request.makeAuthUrlAsync(service);

  return async () => {
    // A window that nobody waits for any more would keep the new one from opening.
    if (isWeb) dismissAuthSession();
    const result = await request.promptAsync(service, windowOptions);
    if (result.type === 'error') {
      return { type: result.error?.code === 'access_denied' ? 'dismiss' : 'error' };
    }
    if (result.type !== 'success') return { type: 'dismiss' };
    const idToken = usesToken ? result.params.id_token : await exchange(request, result.params);
    return idToken ? { type: 'success', idToken } : { type: 'error' };
  };
}

const appId = Platform.OS === 'ios' ? settings.iosBundleId : settings.androidPackage;
const windowOptions = { windowFeatures: { width: 515, height: 680 } };

const testIdentities = {
  authorizationEndpoint: `http://${localServices.host}:${localServices.port}/test-sign-in`,
};

/** Installed apps get a code, which only they can turn into the token. */
async function exchange(request: AuthRequest, { code = '' }: Record<string, string>) {
  const { clientId, redirectUri, codeVerifier = '' } = request;
  const extraParams = { code_verifier: codeVerifier };
  const tokens = await exchangeCodeAsync({ clientId, redirectUri, code, extraParams }, google);
  return tokens.idToken;
}
