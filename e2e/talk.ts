import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { toWav } from '~/services/src/speech/wav';
import { launchOptions } from './browser';
import { signInWithChats } from './chats';
import { expect, type Page } from './fixtures';
import { acceptTerms, type Services } from './learner';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Where the learner writes; helpers beside or below it have fields of their own. */
export const messageField = (page: Page) => page.getByTestId('messageField');
export const sendButton = (page: Page) => button(page, 'Send message');
export const microphone = (page: Page) => button(page, 'Microphone');

/** The messages on the screen, oldest first. */
export const messagesOf = (page: Page, sender?: 'learner' | 'partner' | 'tutor') =>
  page.getByTestId(new RegExp(`^message-${sender ?? ''}`));

const store = (page: Page, settings: Record<string, unknown>) =>
  page.addInitScript((entries) => {
    if (location.protocol !== 'http:') return;
    for (const [key, value] of entries) localStorage.setItem(key, JSON.stringify(value));
  }, Object.entries(settings));

const tooltipsShown = { chatInputTip: true, helperTip: true, autoRecordTip: true };

/** To be called before the app is opened: the microphone stays off, and no hint covers the chat. */
export const preferTyping = (page: Page) => store(page, { autoRecord: false, tooltipsShown });

/**
 * The same for a learner who lets the app listen, and has the partner speak fast. After so many
 * seconds of silence what was said is sent by itself; with 0 never.
 */
export const preferSpeaking = (page: Page, autoSubmit = 0) =>
  store(page, { autoSubmit, chatSettingsSpeed: 'fast', tooltipsShown });

/** From the home screen into its first chat. */
export async function enterChat(page: Page) {
  await page
    .getByRole('button', { name: /^(Start|Continue)$/ })
    .first()
    .click();
  await button(page, 'Start Conversation').click();
  await expect(page.getByTestId('chatScreen')).toBeVisible();
}

/** Signs a new learner in and opens a chat, in which the partner has said the first line. */
export async function openChat(page: Page, services: Services, language?: string) {
  const chats = await signInWithChats(page, services, language);
  await chats.write(['An earlier chat'], true);
  await chats.write(['A chat'], false);
  await page.reload();
  await expect(page.getByText('A chat')).toBeVisible();
  await enterChat(page);
  await expect(messagesOf(page, 'partner')).toHaveCount(1);
  return chats;
}

/** From the first page into the placement chat, with the answer to whether one has spoken before. */
export async function startPlacement(
  page: Page,
  hasSpoken: 'Yes' | 'No' = 'Yes',
  language = 'Spanish',
) {
  await page.goto('/');
  await button(page, 'Try it without an Account').click();
  await acceptTerms(page);
  await button(page, 'Start Conversation').click();
  await button(page, 'Select a language...').click();
  await page.getByText(language).first().click();
  await button(page, hasSpoken).click();
  await button(page, 'Sounds good!').click();
}

/** Types a message as soon as it is the learner's turn, and sends it. */
export async function say(page: Page, text: string) {
  await messageField(page).fill(text);
  await sendButton(page).click();
}

/** Five messages complete a beginner's chat: the tutor then offers to continue or to review. */
export async function talkToTheEnd(page: Page) {
  for (const text of ['Hola.', 'Soy Ada.', 'Muy bien.', 'Me gusta.', 'Gracias.']) {
    await say(page, text);
  }
  await expect(button(page, 'Review')).toBeVisible();
}

/** For `test.use`: whenever the microphone opens, it hears two seconds of sound, then silence. */
export function withVoice() {
  const rate = 16_000;
  const samples = new Int16Array(12 * rate).map((_, at) =>
    at > rate / 2 && at < 2.5 * rate ? 10_000 * Math.sin((at * 2 * Math.PI * 220) / rate) : 0,
  );
  const voice = join(tmpdir(), `talvora-talk-${process.pid}.wav`);
  writeFileSync(voice, toWav(samples, rate));
  return withMicrophone(voice);
}

/** For `test.use`: whenever the microphone opens, it hears what this sound file holds then. */
export function withMicrophone(voice: string) {
  process.once('exit', () => rmSync(voice, { force: true }));
  return {
    permissions: ['microphone'],
    launchOptions: launchOptions(
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      '--autoplay-policy=no-user-gesture-required',
      `--use-file-for-fake-audio-capture=${voice}`,
    ),
  };
}
