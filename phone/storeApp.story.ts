/*
 * Plays one learner's way through the running app, from signing in through a chat, sharing and
 * reminders to signing out and updating. The steps run in order and build on one another: the link
 * shared early is opened later, and an event tracked in one step is awaited in the next. Each step
 * acts on the screen or the simulated device, then checks what is shown or what `system`, `told`
 * and `cloud` have recorded. A new step therefore has to leave the app where the following one
 * expects it.
 */
import { getDefaultStore } from 'jotai';
import { linkLibraries, openLink, openNotification, pushToken, told } from './device/libraries';
import { isAndroid } from './device/nativeModules';
import { permissions } from './device/permissions';
import { offerUpdate, pressBack, system } from './device/system';
import { windows } from './device/windows';
import { acceptTerms, isShown, messagesOf, prefer, press, pressText, say, see } from './learner';
import { cloud, connectCloud, createLearner, storeSettings } from './outside/cloud';
import { startApp, step, until } from './screen';

/* A learner who comes to a new phone, on the app as it is built with an account at every service. */

const finishDownload = offerUpdate();

/** The value of one of the app's atoms, which exist only once it has started. */
const stateOf = (atom: string) =>
  getDefaultStore().get<Record<string, unknown>>(require('@/core/state/appAtoms')[atom]);

/**
 * The libraries are required inside a function so that importing this story does not load them;
 * `startApp` receives it after `linkLibraries` has run.
 */
function loadLibraries() {
  require('@react-native-firebase/analytics');
  require('@react-native-firebase/messaging');
  require('@sentry/react-native');
  require('mixpanel-react-native');
  require('react-native-branch');
  require('react-native-fbsdk-next');
}

step('the learner signs in at the prompt of Google or Apple', async () => {
  // The account's provider has to fit the button pressed below: Google on Android, Apple
  // otherwise.
  await createLearner(isAndroid ? 'google.com' : 'apple.com');
  connectCloud();
  linkLibraries();
  startApp({ settings: storeSettings(), loadLibraries });
  prefer('typing');
  await see('Welcome to Talvora!');
  await press('Close');
  await pressText('Log in');
  await press(isAndroid ? /Google/ : /Apple/);
  await acceptTerms();
  await see('Progress');
});

step('the remote values wait for the next start', async () => {
  const { activateRemoteConfig } = require('@/core/config/remoteConfig');
  const setValues = jest.fn();
  await until('the values of the project', async () => {
    // Activates anew at each attempt and looks at the latest call only, so earlier attempts that
    // still gave other values do no harm.
    await activateRemoteConfig(setValues);
    return setValues.mock.lastCall[0].title === 'From afar';
  });
});

step('a notification opens the newest chat', async () => {
  await see('Start');
  openNotification({
    data: { type: 'dailyReminder', route: 'preChat', conversationId: 'newest' },
    notification: { body: 'Time for a chat!' },
  });
  await press('Start Conversation');
  await until('the first line', () => messagesOf('partner').length === 1);
});

step('its scene is shared as a link', async () => {
  await press('Share Scene');
  await press('Share');
  // Takes the first address out of the shared text, up to the next white space; `until` hands it
  // on once it is there.
  const short = await until('the share sheet', () => system.shared[0]?.match(/http\S+/)?.[0]);
  // Without following the redirect, the response still carries the `location` header, which must
  // equal the only link the cloud holds.
  const { headers } = await fetch(short, { redirect: 'manual' });
  expect([...cloud.links.keys()]).toEqual([headers.get('location')]);
});

step('the back button asks before it leaves the chat, also on a busy phone', async () => {
  await say('Hola.');
  // Spans the back press and the answer to its dialog; the reset below keeps the later steps at
  // normal speed.
  windows.delay = 1500;
  expect(pressBack()).toBe(true);
  await press('Cancel');
  windows.delay = 0;
});

step('the chat is talked to its end, and its transcript passed on', async () => {
  // With the greeting of the step before, the learner has said five things by the end of this
  // loop.
  for (const text of ['es una buena idea', 'Muy bien.', 'Me gusta.', 'Gracias.']) await say(text);
  await press('Review');
  await press('Download');
  await pressText('Share');
  // Index 1 is the second thing shared; index 0 is the scene's link from the earlier step.
  await until('the file', () => system.shared[1]?.endsWith('.pdf'));
  // Counted before the press, so that a page opened earlier cannot pass for this one.
  const pages = system.opened.length;
  await pressText('View');
  await until('the browser', () => system.opened.length > pages);
  await press('Close');
});

step('the learner is asked for a review and about reminders, and celebrates', async () => {
  await until('the review prompt', () => system.reviewPrompts === 1);
  await press('Finish');
  await press('Allow');
  await see('Good work, here is your progress:');
  expect(stateOf('userAccountAtom')).toMatchObject({
    acceptedNotifications: true,
    token: pushToken(),
  });
  await press('Continue');
  await see(/^Streak/);
  await press('Finish');
  await see('Progress');
});

step('who has forbidden reminders and picks an hour hears where to allow them', async () => {
  // Withdraws on the device what the learner allowed in the step before.
  permissions.notifications = false;
  await pressText('Account');
  await press('Account Settings');
  await press('6 pm');
  await press('7 pm', 'radio');
  await see(/activate push notifications/);
  await press('Close');
  // The back press must not come while the dialog is still open, or it could act on that instead
  // of the screen.
  await until('the dialog to close', () => !stateOf('modalVisibleAtom'));
  pressBack();
  await pressText('Home');
});

step('the shared link opens the scene', async () => {
  // A map yields pairs, so this takes the address and data of its first link, the one shared from
  // the scene.
  const [[address, data] = ['', {}]] = cloud.links;
  openLink(address, data);
  await press('Start Conversation');
  await until('the first line', () => messagesOf('partner').length === 1);
});

step('the services of analytics hear from the app', async () => {
  const { trackActivity } = require('@/accounts/tracking/tracking');
  trackActivity({ event: 'walked', mixpanel: false, ads: true });
  await until('the event', () => told.firebase.includes('KLB_walked'));
  const expected = expect.arrayContaining([stateOf('userAtom').uid, 'KLB_walked']);
  // `told` may have no other service than these two, but their lists may hold further entries
  // besides the learner's id and the event.
  expect(told).toEqual({ firebase: expected, meta: expected });
  // Mixpanel is checked by another event, since `walked` was tracked with `mixpanel: false`.
  await until('a batch of events', () => cloud.mixpanelEvents.includes('KLB_1_chatFinished'));
});

step(
  'the next person gets an address of their own, and is reported once they have agreed',
  async () => {
    // Kept from before the sign-out, to prove that the next person's address differs.
    const address = pushToken();
    require('@/core/backend/backend').authFB.signOut();
    await press('Try it without an Account');
    await until('the address', () => {
      const { token } = (stateOf('userAccountAtom') ?? {}) as { token?: string };
      // The account may still be empty or hold the old token for a while, so it has to be present,
      // new and equal to the device's current one.
      return token && token !== address && token === pushToken();
    });
    const { trackActivity } = require('@/accounts/tracking/tracking');
    trackActivity({ event: 'waited', mixpanel: false, ads: true });
    await see(/I agree/);
    // Tracked before the terms are accepted, the event must be held back; the next step expects it
    // to arrive after all.
    expect(told.firebase).not.toContain('KLB_waited');
  },
);

step('a new version and a forced update are told of once the terms are accepted', async () => {
  expect(isShown(/^Update ready/)).toBeUndefined();
  await require('@/root/checks/versionChecks').checkAppVersion('0.9.0');
  // The download offered at the top of the story ends only now, so the check above sees no prompt
  // for it.
  finishDownload();
  await acceptTerms();
  await until('the event', () => told.firebase.includes('KLB_waited'));
  await press('OK');
  await press('Restart');
  await until('the restart', () => system.restarts === 1);
});
