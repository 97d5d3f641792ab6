import { getPathFromState, type LinkingOptions } from '@react-navigation/native';
import { isLocalMode } from '@/core/config/settings';
import type { ChatParams, RouteParams } from '@/core/navigation/routeParams';
import { ConversationRoutes, DEEP_LINK_KEY, DEEP_LINK_VALUE } from '@/core/navigation/routes';
import { getLinkPrefixes } from '@/core/platform/linksAndPush/openedLinks';

/**
 * The app's addresses. Parameters stay out of them; only a conversation has an address that can be
 * shared.
 */
export const linking: LinkingOptions<RouteParams> = {
  prefixes: getLinkPrefixes(),
  config: {
    // Gives a screen that was opened by its address something to go back to.
    initialRouteName: 'authChecked',
    screens: {
      authChecked: {
        path: '',
        screens: {
          tab: {
            path: '',
            screens: {
              home: { path: 'home', alias: [''] },
              account: 'account',
              progress: 'progress',
            },
          },
          accountSettings: 'accountSettings',
          signup: 'signup',
          tutorial: 'tutorial',
          welcome: 'welcome',
        },
      },
      preChat: 'prechat',
      prepare: 'prepare',
      chat: 'chat',
      postChat: 'postchat',
      streak: 'streak',
      ...(isLocalMode && { ui: 'ui' }),
      NotFound: '*',
    },
  } as LinkingOptions<RouteParams>['config'],
  getPathFromState(state, options) {
    const [path = '/'] = getPathFromState(state, options).split('?');
    if (path !== '/chat') return path;
    const chat = state.routes.find((route) => route.name === ConversationRoutes.Chat);
    const chatId = (chat?.params as ChatParams | undefined)?.transcriptId;
    if (!chatId) return path;
    return `${path}?${DEEP_LINK_KEY}=${DEEP_LINK_VALUE}&conversationId=${chatId}`;
  },
};
