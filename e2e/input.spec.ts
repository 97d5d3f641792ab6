/*
 * Checks how words get into the message field, by composing, typing or speaking, and who holds the
 * keyboard meanwhile. A preference for typing or speaking, and the stricter sound rule, are set
 * before the chat opens, because the app must find them when it starts. After that the tests
 * follow the field's value, the microphone's `aria-pressed` and the speech sockets. The same keys
 * serve as text or as shortcuts depending on the state, which is why capitals and the space key
 * turn up so often.
 */
import { expect, type Page, test } from './fixtures';
import {
  button,
  messageField,
  messagesOf,
  microphone,
  openChat,
  preferSpeaking,
  preferTyping,
  sendButton,
  withVoice,
} from './talk';

test.use(withVoice());
// A single wait for heard words may take 30 seconds, and a test can contain several.
test.describe.configure({ timeout: 120_000 });

/** The app listens by itself, but not before the partner has finished speaking. */
const hearsWords = (page: Page) =>
  expect(messageField(page)).toHaveValue(/^\S+ \S+/, { timeout: 30_000 });

/** The button that ends what the partner is saying. */
const speech = (page: Page) => page.getByRole('button', { name: /^Stop: / });

/** What a keyboard shows while a word is composed, and the word that Enter then accepts. */
const compositions = [
  { language: 'jaJP', lang: 'ja-JP', steps: ['n', 'に', 'にほ', 'にほん'], word: '日本' },
  { language: 'cmnCN', lang: 'zh-CN', steps: ['n', 'ni', 'ni h', 'ni hao'], word: '你好' },
  { language: 'koKR', lang: 'ko-KR', steps: ['ㅎ', '하', '한'], word: '한' },
];

for (const { language, lang, steps, word } of compositions) {
  test(`a learner of ${language} composes a word, and taps those of the partner`, async ({
    page,
    services,
  }) => {
    await preferTyping(page);
    await openChat(page, services, language);
    await messageField(page).click();
    // Playwright's own keyboard doesn't compose, so DevTools commands do it, which ties these
    // tests to Chromium.
    const keyboard = await page.context().newCDPSession(page);
    for (const text of steps) {
      // The caret goes to the end of the composition: for "にほん" both ends are 3.
      const caret = { selectionStart: text.length, selectionEnd: text.length };
      await keyboard.send('Input.imeSetComposition', { text, ...caret });
      await expect(messageField(page)).toHaveValue(text);
    }
    const enter = { key: 'Enter', code: 'Enter', windowsVirtualKeyCode: 229 };
    await keyboard.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', ...enter });
    await keyboard.send('Input.insertText', { text: word });
    // The Enter before may only accept the word; had it sent the message, the field would no
    // longer begin with it. The capitals T and S, shortcuts elsewhere, must arrive as text.
    await page.keyboard.type(' T, S');
    await expect(messageField(page)).toHaveValue(`${word} T, S`);
    await page.keyboard.press('Enter');
    // For whoever types, a capital is no shortcut, not even while the field is closed.
    await page.keyboard.press('Shift+S');
    await expect(messagesOf(page, 'learner')).toContainText([`${word} T, S`]);

    await expect(messagesOf(page, 'partner')).toHaveCount(2);
    // The next message can be typed at once.
    await expect(messageField(page)).toBeFocused();
    const words = messagesOf(page, 'partner').last().locator('[aria-expanded]');
    await expect(words.first()).toHaveAttribute('lang', lang);
    // A screen reader says only what comes into a place that was there before.
    await page.locator('[aria-live="polite"]').evaluateAll((places) => {
      for (const place of places) place.setAttribute('data-known', '');
    });
    // Only regions marked before the tap are searched, so one created together with its text
    // doesn't count.
    const heard = page.locator('[data-known]').getByText('In-context translation:');
    for (const tapped of [words.first(), words.nth(1)]) {
      await tapped.click();
      await expect(heard).toBeVisible();
      await expect(page.getByLabel(`Favorite: ${await tapped.textContent()}`)).toBeVisible();
    }
    await page.keyboard.press('Escape');
    await expect(heard).toBeHidden();
    // The last click was on a word and not on the field, yet these keys must end up in the message
    // as "So T".
    for (const key of ['Shift+S', 'o', 'Space', 'Shift+T']) await page.keyboard.press(key);
    await expect(messageField(page)).toHaveValue(/So T$/);
  });
}

/**
 * Plays Safari's rule, only stricter: a press lets those players sound that it loads. The effects
 * are let off: the app loads them as the chat opens.
 */
const allowSoundAsSafari = (page: Page) =>
  page.addInitScript(() => {
    // The originals are kept before they are replaced; otherwise the new methods would call
    // themselves.
    const { load, play } = HTMLMediaElement.prototype;
    const allowed = new WeakSet<HTMLMediaElement>();
    HTMLMediaElement.prototype.load = function () {
      // `window.event` is set only while a handler runs, so a `load` from a timer doesn't make the
      // player allowed.
      if (['click', 'keydown'].includes(window.event?.type ?? '')) allowed.add(this);
      load.call(this);
    };
    // Being `async`, it turns the throw into a rejected promise, which is how a browser's `play`
    // refuses.
    HTMLMediaElement.prototype.play = async function () {
      if (!allowed.has(this) && !this.src.includes('/assets/'))
        throw new DOMException('No press has loaded this player.', 'NotAllowedError');
      return play.call(this);
    };
  });

test('a learner speaks after each reply, and the last words of a sent message still arrive', async ({
  page,
  services,
}) => {
  await allowSoundAsSafari(page);
  await openChat(page, services);
  // The hint leaves with the first word, within a second: look for it in every frame.
  const hint = "It's recording now, say something!";
  await page.waitForFunction((text) => document.body.textContent?.includes(text), hint);
  await hearsWords(page);
  await expect(page.getByText(hint)).toBeHidden();

  // Read before sending, because the field is emptied then. If it held "buenos días cómo", the
  // message shown must begin with "buenos días" and end with a punctuation mark.
  const [first, second] = (await messageField(page).inputValue()).split(' ');
  await sendButton(page).click();
  await expect(messageField(page)).toHaveValue('');
  await expect(page.getByText(new RegExp(`^${first} ${second}.*[.?!]$`))).toBeVisible();

  await hearsWords(page);
  await messageField(page).click();
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'false');
  // The click put the caret wherever it landed; typing must continue after the last heard word.
  await messageField(page).evaluate((field: HTMLTextAreaElement) =>
    field.setSelectionRange(field.value.length, field.value.length),
  );
  await page.keyboard.type(' Gracias');
  await expect(messageField(page)).toHaveValue(/^\S.* Gracias$/);

  await microphone(page).click();
  await expect(messageField(page)).toHaveValue(/ Gracias \S+ \S+/);
  // Here Space ends the recording instead of typing a blank, and the finished text then closes
  // with punctuation.
  await page.keyboard.press('Space');
  await expect(messageField(page)).toHaveValue(/ Gracias .*[.?!]$/);
});

test('whoever writes in a helper keeps the keyboard when the partner has spoken', async ({
  page,
  services,
}) => {
  await preferSpeaking(page);
  await openChat(page, services);
  await button(page, 'Feedback').click();
  const field = page.getByLabel('What do you love about Talvora?');
  await field.click();
  await expect(speech(page)).toBeVisible();
  await page.keyboard.type('It');
  await expect(speech(page)).toBeHidden();
  // That the focus is not taken can't be awaited, so the app gets half a second to do it before
  // the typing goes on.
  await page.waitForTimeout(500);
  await page.keyboard.type(' listens');
  await expect(field).toHaveValue('It listens');
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'false');
});

test('one recognition at a time, in the language of whom the learner talks to', async ({
  page,
  services,
}) => {
  // Entries stay in order of opening and are changed when their socket closes, so polling sees the
  // current state and comparing the whole list also rules out an extra recognition.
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
  await preferSpeaking(page);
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

  // A badge that was clicked doesn't keep the space key.
  await page.evaluate(() => localStorage.setItem('tutorIntroModalShown', 'true'));
  await button(page, 'Tutor').click();
  await page.keyboard.press('Space');
  // The click has led back from the tutor to the partner, so the third recognition must be
  // Spanish; until it opens, the entry is undefined.
  await expect.poll(() => sockets[2]).toEqual({ language: 'es-ES', isOpen: true });
});
