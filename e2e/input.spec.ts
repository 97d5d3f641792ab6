import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { signInWithChats } from './chats';
import { expect, type Page, test } from './fixtures';

/** What the browser's test microphone hears, again and again: two seconds of speech, then silence. */
const voice = join(tmpdir(), `talvora-input-${process.pid}.wav`);
writeFileSync(
  voice,
  toWav((second) => (second > 0.5 && second < 2.5 ? 0.3 : 0), 12),
);

test.use({
  permissions: ['microphone'],
  launchOptions: {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      '--autoplay-policy=no-user-gesture-required',
      `--use-file-for-fake-audio-capture=${voice}`,
    ],
  },
});

function toWav(loudness: (second: number) => number, seconds: number): Buffer {
  const rate = 16_000;
  const wav = Buffer.alloc(44 + 2 * rate * seconds);
  wav.write('RIFF', 0);
  wav.writeUInt32LE(wav.length - 8, 4);
  wav.write('WAVEfmt ', 8);
  for (const [place, value] of [16, 0x10001, rate, 2 * rate, 0x100002].entries()) {
    wav.writeUInt32LE(value, 16 + 4 * place);
  }
  wav.write('data', 36);
  wav.writeUInt32LE(wav.length - 44, 40);
  for (let at = 0; at < rate * seconds; at += 1) {
    const sample = loudness(at / rate) * Math.sin((at * 2 * Math.PI * 220) / rate);
    wav.writeInt16LE(Math.round(sample * 32_767), 44 + 2 * at);
  }
  return wav;
}

const field = (page: Page) => page.getByTestId('chatScreen').getByRole('textbox');
const send = (page: Page) => page.getByRole('button', { name: 'Send message' });
const microphone = (page: Page) => page.getByRole('button', { name: 'Microphone' });
/** The app listens by itself, but not before the partner has finished speaking. */
const hearsWords = (page: Page) => expect(field(page)).toHaveValue(/^\S+ \S+/, { timeout: 30_000 });
const partnerHasAnswered = (page: Page) => expect(field(page)).toBeEnabled();

async function openChat(page: Page, services: Parameters<typeof signInWithChats>[1]) {
  const chats = await signInWithChats(page, services);
  await chats.write(['A chat'], false);
  await page.reload();
  await expect(page.getByText('A chat')).toBeVisible();
  await page.getByRole('button', { name: 'Start', exact: true }).first().click();
  await page.getByRole('button', { name: 'Start Conversation' }).click();
  await partnerHasAnswered(page);
}

test('a learner types, also in Japanese, and loses no letter', async ({ page, services }) => {
  await page.addInitScript(() => localStorage.setItem('autoRecord', 'false'));
  await openChat(page, services);
  await field(page).click();
  const keyboard = await page.context().newCDPSession(page);
  for (const text of ['n', 'に', 'にほ', 'にほん']) {
    const end = text.length;
    await keyboard.send('Input.imeSetComposition', {
      text,
      selectionStart: end,
      selectionEnd: end,
    });
    await expect(field(page)).toHaveValue(text);
  }
  const enter = { key: 'Enter', code: 'Enter', windowsVirtualKeyCode: 229 };
  await keyboard.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', ...enter });
  await keyboard.send('Input.insertText', { text: '日本' });
  await page.keyboard.type(' t, s');
  await expect(field(page)).toHaveValue('日本 t, s');
  await page.keyboard.press('Enter');
  await expect(field(page)).toHaveValue('');
  await expect(page.getByText('日本 t, s')).toBeVisible();

  await partnerHasAnswered(page);
  await field(page).fill('Y tú?');
  await page.waitForTimeout(2500);
  await expect(field(page)).toHaveValue('Y tú?');
  await send(page).click();
  await expect(field(page)).toHaveValue('');
  await expect(page.getByText('Y tú?')).toHaveCount(1);
});

test('a learner speaks after each reply, and the last words of a sent message still arrive', async ({
  page,
  services,
}) => {
  await openChat(page, services);
  const hint = page.getByText("It's recording now, say something!");
  await expect(hint).toBeVisible({ timeout: 30_000 });
  await hearsWords(page);
  await expect(hint).toBeHidden();

  const [first, second] = (await field(page).inputValue()).split(' ');
  await send(page).click();
  await expect(field(page)).toHaveValue('');
  await expect(page.getByText(new RegExp(`^${first} ${second}.*[.?!]$`))).toBeVisible();

  await hearsWords(page);
  await field(page).click();
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'false');
  await page.keyboard.press('End');
  await page.keyboard.type(' Gracias');
  await expect(field(page)).toHaveValue(/^\S.* Gracias$/);
});

test('one recognition at a time, in the language of whom the learner talks to', async ({
  page,
  services,
}) => {
  const sockets: { language: string | null; isOpen: boolean }[] = [];
  page.on('websocket', (socket) => {
    const { pathname, searchParams } = new URL(socket.url());
    if (!pathname.startsWith('/speech')) return;
    const recognition = { language: searchParams.get('language'), isOpen: true };
    sockets.push(recognition);
    socket.on('close', () => {
      recognition.isOpen = false;
    });
  });
  await openChat(page, services);
  await hearsWords(page);
  await page.keyboard.press('Shift+T');
  await expect
    .poll(() => sockets)
    .toEqual([
      { language: 'es-ES', isOpen: false },
      { language: 'en-US', isOpen: true },
    ]);
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'true');
  await page.keyboard.press('Space');
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'false');
  await expect.poll(() => sockets.some(({ isOpen }) => isOpen)).toBe(false);
});
