/*
 * Plays a newcomer's path through the app: tutorial, placement by voice and by typing, sign-up,
 * confirmed address, and a look round the tabs. The steps share one app, started in the first of
 * them, and go on from the screen and the messages that earlier ones left, so their order matters.
 * They steer what the phone hears and how long it speaks through `audio`, act as the learner, and
 * wait with `until` for the effect.
 */
import { fireEvent, screen } from '@testing-library/react-native/pure';
import { getDefaultStore } from 'jotai';
import { StyleSheet } from 'react-native';
import { audio } from './device/audio';
import { isAndroid } from './device/nativeModules';
import { insets, pressBack, showApp, system } from './device/system';
import {
  acceptTerms,
  fill,
  findButton,
  isShown,
  messageField,
  messagesOf,
  prefer,
  press,
  pressMicrophone,
  pressText,
  say,
  see,
  send,
} from './learner';
import { line, sockets } from './outside/network';
import { servicesAddress } from './outside/outside';
import { findViews, pause, startApp, step, until } from './screen';

/* A newcomer, on the app as it is built without any settings. */

const email = 'ada@example.com';

const speech = () => until('speech', () => audio.speaking().length === 1);
/**
 * Gives the recorder itself, as the last operand, and only once the button is drawn too.
 */
const recording = () =>
  until('the recording', () => findButton('Microphone') && audio.recording()[0]);
/**
 * A halted recorder isn't enough: a socket left open keeps the step waiting as well.
 */
const microphoneOff = () =>
  until(
    'the microphone and its socket to close',
    () => audio.recording().length === 0 && !sockets.some(({ isOpen }) => isOpen()),
  );

step('the first start leads through the tutorial into the placement', async () => {
  startApp({ loadLibraries: () => require('microsoft-cognitiveservices-speech-sdk') });
  prefer('speaking');
  await see('Welcome to Talvora!');
  // The number of pages isn't fixed here: a try presses Continue where it finds it, until the last
  // page's button appears.
  await until('the last page', () => {
    const next = findButton('Continue');
    if (next) fireEvent.press(next);
    return findButton('Get started!');
  });
  await press('Get started!');
  await press('Try it without an Account');
  await acceptTerms();
  await press('Start Conversation');
  await press('Select a language...');
  await pressText('Spanish');
  await press('Yes');
  await press('Sounds good!');
});

step('the partner speaks, the app listens, and what the learner says is sent', async () => {
  const { options } = await recording();
  prefer('typing');
  expect(options).toEqual({ sampleRate: 16_000, channels: 1, encoding: 'int16' });
  // On an iPhone a play counts only while the session is for playback and not measuring, so 1
  // means that the partner was audible before the recording took the session over.
  expect(audio.players.filter(({ isSpeech }) => isSpeech).at(-1)?.timesHeard).toBe(1);
  const context = await until('the speech service', () =>
    sockets[0]?.texts.find((text) => text.includes('speech.context')),
  );
  expect(JSON.parse(context.slice(context.indexOf('{'))).phraseDetection).toEqual({
    INTERACTIVE: { segmentation: { mode: 'custom', segmentationSilenceTimeoutMs: '5000' } },
    mode: 'Interactive',
  });

  // These are 20 chunks of 100 ms, heard at four times the clock's speed, so in about half a
  // second. Silence follows.
  audio.voice = 2000;
  await until('the words', () => messageField()?.props.value);
  await microphoneOff();
  // A player reads its length when it is made, so this comes before the reply. Ten minutes keep
  // that speech going into the next step.
  audio.speechLength = 600_000;
  await send();
  await until('the reply', () => messagesOf('partner').length === 2);
});

step('speech ends at its button and at the microphone, which ends at the speaker', async () => {
  await speech();
  expect(audio.speaking()[0]?.timesHeard).toBe(1);
  await press(/^Stop: /);
  await until('silence', () => audio.speaking().length === 0);

  await press(/^Listen: /);
  await speech();
  await pressMicrophone();
  await recording();
  expect(audio.speaking()).toHaveLength(0);

  system.volume = 0.05;
  await press(/^Listen: /);
  await see('Please turn the volume up');
  system.volume = 0.5;
  await speech();
  await microphoneOff();
  audio.speechLength = 300;
  await press(/^Stop: /);
  // Players stay in this list for good, so the check covers the voices of all the steps so far.
  await until('every voice to be released', () =>
    audio.players.every(({ isSpeech, isReleased }) => !isSpeech || isReleased),
  );
});

step('speech ends when the learner leaves the app, and what comes meanwhile waits', async () => {
  audio.speechLength = 600_000;
  await press(/^Listen: /);
  await speech();
  showApp(false);
  await until('its end', () => !findButton(/^Stop: /));
  showApp(true);
  // Leaving marks a playing voice as waiting, and the return plays it again unless the app has
  // removed it. The pause gives such a voice time to show.
  await pause(200);
  expect(audio.speaking()).toHaveLength(0);

  showApp(false);
  // Awaited only after the return, so that the silence can be checked while the app is away.
  const started = press(/^Listen: /);
  await pause(1000);
  expect(audio.speaking()).toHaveLength(0);
  showApp(true);
  await started;
  await speech();
  audio.speechLength = 300;
  await press(/^Stop: /);
});

step('a call ends the recording, and the app notices', async () => {
  await pressMicrophone();
  const recorder = await recording();
  // This stops the buffers without any event, so their absence is all that the recorder tells the
  // app.
  recorder.halt();
  await microphoneOff();
});

step(
  'whoever leaves the app while they speak finds their words in the field, and no more',
  async () => {
    const { autoSubmitAtom } = require('@/core/state/chatSettingsAtoms');
    getDefaultStore().set(autoSubmitAtom, 10);
    const sent = messagesOf('learner').length;
    audio.voice = 600_000;
    await pressMicrophone();
    await until('the first words', () => messageField()?.props.value);
    showApp(false);
    await microphoneOff();
    showApp(true);
    expect(messageField()?.props.value).toMatch(/[.?!]$/);
    expect(messagesOf('learner')).toHaveLength(sent);
    await press('Clear');
    // What is left of the ten minutes would be heard by the next recording.
    audio.voice = 0;
    getDefaultStore().set(autoSubmitAtom, 0);
  },
);

step('a reading counts, also on a slow line to the speech service', async () => {
  line.delay = 2500;
  await press('Hints');
  const hint = await until('a hint', () => findButton(/^Say/));
  const meaning = hint.props.accessibilityLabel;
  await pressText(meaning.replace(/^Say\.\.\. /, ''));
  const sentence = await until(
    'the sentence behind it',
    () => hint.props.accessibilityLabel !== meaning && hint.props.accessibilityLabel,
  );
  fireEvent.press(hint);
  // The app first measures the room, and the service doesn't wait long for a word.
  Object.assign(audio, { silence: 1000, voice: 2000 });
  // By the clock, the silence takes about 250 ms and the voice 500 ms.
  await pressMicrophone();
  const text = await until('the hint in the field', () => messageField()?.props.value);
  expect(sentence).toContain(text);
  await microphoneOff();
  line.delay = 0;
});

step('a sound effect is heard after a recording, and each time', async () => {
  await pressMicrophone();
  await recording();
  const { SoundEnums, soundManager } = require('@/speech/sounds/soundManager');
  const playEffect = async () => {
    await soundManager.playSoundByName(SoundEnums.MESSAGE_CORRECT);
    await until('its end', () => audio.players.every(({ timer }) => !timer));
  };
  await playEffect();
  // On an iPhone a new audio mode would have cut the recording off.
  expect(audio.recording()).toHaveLength(1);
  await pressMicrophone();
  await microphoneOff();

  // Summed over all players, so it doesn't matter whether an effect reuses one or makes another.
  const timesHeard = () => audio.players.reduce((sum, player) => sum + player.timesHeard, 0);
  const before = timesHeard();
  await playEffect();
  await playEffect();
  expect(timesHeard() - before).toBe(2);
  // On Android a player that keeps the session active holds the focus after its end, until it is
  // removed.
  expect(audio.silencesOthers()).toBe(false);
});

step('the placement is typed to its end, and the visitor signs up', async () => {
  for (let turn = 2; turn <= 7; turn++) await say(`Frase número ${turn}.`);
  await press('Sign up');
  await fill('name@example.com', email);
  await fill('Password', 'secret1');
  // Several views may carry this id, and the last one is pressed. With none, undefined keeps the
  // wait going.
  fireEvent.press(await until('the way on', () => screen.queryAllByTestId('signupButton').at(-1)));
  await press('Sounds good!');
  await press('Select an option');
  await pressText('Friends and Family');
  fireEvent(await fill("What's your name?", 'Ada'), 'submitEditing', { nativeEvent: {} });
  await press('Finish');
});

step('the mail app leads to the link that confirms the address', async () => {
  await press('Open Inbox');
  await until('the mail app', () => system.opened.includes('message://'));
  const oobCode = await until('the mail', async () => {
    const outbox = await (await fetch(`${servicesAddress()}/outbox`)).text();
    // Takes what stands between the first # after the address and the next quote: #abc" gives abc.
    // Before the mail is there, the result is undefined.
    return new RegExp(`${email}[^#]*#([^"]+)`).exec(outbox)?.[1];
  });
  // The code is redeemed outside the app, which learns of it through the check that follows.
  await fetch(`${servicesAddress()}/identitytoolkit.googleapis.com/v1/accounts:update`, {
    method: 'POST',
    body: JSON.stringify({ oobCode }),
  });
  await press('Check status');
  await see('Progress');
});

step("the tabs lie above the system's bar", () => {
  let bar = findViews(({ role }) => role === 'tablist')[0] ?? null;
  // Climbs to the nearest view with a height of its own, starting at the tab list.
  while (bar && !StyleSheet.flatten(bar.props.style)?.height) bar = bar.parent;
  const { height, paddingBottom } = StyleSheet.flatten(bar?.props.style);
  // An iPhone lets touches through its inset; Android's three buttons take them.
  const covered = isAndroid ? insets.bottom : 0;
  // On Android the bar must be at least 88 high, 48 of it padding; on an iPhone 40 will do.
  expect(height - covered).toBeGreaterThanOrEqual(40);
  expect(paddingBottom).toBeGreaterThanOrEqual(covered);
});

step('progress, account and settings open, and the back button leads out', async () => {
  await pressText('Progress');
  await pressText('Vocabulary');
  await see('Favorites');
  await pressText('Account');
  await press('Account Settings');
  await see('Night Mode');
  expect(pressBack()).toBe(true);
  await until('the settings to close', () => !isShown('Night Mode'));
  await pressText('Home');
  await press('You are working towards');
  expect(pressBack()).toBe(true);
  // Each try presses back again, until no listener takes the press.
  await until('the skills to close', () => !pressBack());
});
