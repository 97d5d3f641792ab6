/*
 * Plays whole conversations, typed and spoken, and checks that the screen and the database end
 * with the same messages in the same order. openChat or startPlacement begins one, say adds what
 * the learner writes, and expectConversation compares the page with what chats.read finds, by a
 * line of senders such as "partner learner partner". In between, tests cut the network, swallow
 * receipts, reload the page, or go back to an earlier message. The two that cut the network clear
 * its errors from consoleErrors at their end.
 */
import type { Locator } from '@playwright/test';
import { expect, type Page, test } from './fixtures';
import { PASSWORD, type Services } from './learner';
import {
  button,
  enterChat,
  messageField,
  messagesOf,
  openChat,
  preferSpeaking,
  preferTyping,
  say,
  sendButton,
  startPlacement,
  withVoice,
} from './talk';

test.use(withVoice());
// A single wait in these tests may take two minutes, so each test gets three.
test.describe.configure({ timeout: 180_000 });

type Chats = Awaited<ReturnType<typeof openChat>>;

/**
 * The number makes each text unique, so a lost, doubled or swapped message shows: two sentences
 * are "Frase número 1." and "Frase número 2.".
 */
const sentences = (count: number) =>
  Array.from({ length: count }, (_, place) => `Frase número ${place + 1}.`);

/** Shows the oldest messages too, and gives who has said each one. */
async function shownSenders(page: Page) {
  await messagesOf(page).first().scrollIntoViewIfNeeded();
  // The test id holds the sender, so "message-partner" becomes "partner", the same word that
  // chats.read gives.
  return messagesOf(page).evaluateAll((rows) =>
    rows.map((row) => row.getAttribute('data-testid')?.replace('message-', '')),
  );
}

/** The screen and the database agree on who said what, and every turn has its correction. */
async function expectConversation(page: Page, chats: Chats, senders: string, said: string[]) {
  // Messages and corrections come in one by one, so both sides are read afresh until they agree or
  // 20 seconds have passed.
  await expect(async () => {
    const stored = await chats.read('A chat');
    expect(stored.map(({ sender }) => sender).join(' ')).toBe(senders);
    expect((await shownSenders(page)).join(' ')).toBe(senders);
    // An empty correction counts as one. A turn still without any is missing from the list, and
    // the block is tried again.
    const turns = stored.filter(({ correction }) => correction !== undefined);
    expect(turns.map(({ text }) => text)).toEqual(said);
  }).toPass({ timeout: 20_000 });
  // Finds the learner's messages that carry a word of praise. Each text in said must turn up in
  // one of them, in this order, so said may hold only sentences that get praise.
  const praised = messagesOf(page, 'learner').filter({
    hasText: /Excellent|Perfect|Great|Awesome|Nice/,
  });
  await expect(praised).toContainText(said);
}

/** Presses a button while the hand moves a little, which marks a letter at most. */
async function slipOn(page: Page, control: Locator) {
  // The mouse moves six pixels to the side between press and release, and the page still has to
  // take it for a press.
  await control.hover({ position: { x: 2, y: 8 } });
  await page.mouse.down();
  await control.hover({ position: { x: 8, y: 8 } });
  await page.mouse.up();
}

/** The browser reports each request that finds no network. */
function forgetLostRequests(consoleErrors: string[]) {
  const others = consoleErrors.filter((text) => !/DISCONNECTED|Failed to fetch/.test(text));
  // Changes the array in place, because the fixture hands out this very one.
  consoleErrors.splice(0, consoleErrors.length, ...others);
}

/** Notes what a screen reader says: texts that come into a place which was there before, and is live. */
const listenToNews = (page: Page) =>
  page.getByRole('log').evaluate((log) => {
    const heard: string[] = [];
    const readOut = ({ type, target, addedNodes }: MutationRecord) => {
      // When characters change, the target is a text node, which has no closest, so its parent is
      // asked instead.
      const place = target instanceof Element ? target : target.parentElement;
      // The nearest live region decides: if it is switched off, nothing that comes into it is read
      // out.
      if (place?.closest('[aria-live], [role=log]')?.getAttribute('aria-live') === 'off') return;
      for (const node of type === 'characterData' ? [target] : addedNodes) {
        // Works on a copy, so that the silent parts can be taken out without touching the page.
        const news = document.createElement('div');
        news.append(node.cloneNode(true));
        for (const silent of news.querySelectorAll('[aria-live=off]')) silent.remove();
        heard.push(news.textContent);
      }
    };
    const changes = { childList: true, characterData: true, subtree: true };
    new MutationObserver((records) => records.forEach(readOut)).observe(log, changes);
    // The list lives on the window, where expectHeardLines picks it up. Loading another page drops
    // it, so a test that has left the chat must listen anew.
    Object.assign(window, { heard });
  });

/** Of what the partner has said, only the newest lines were read out, each once. */
async function expectHeardLines(page: Page, chats: Chats, count: number) {
  const stored = await chats.read('A chat');
  const lines = stored.flatMap(({ sender, text = '' }) => (sender === 'partner' ? text : []));
  const heard = await page.evaluate(() => (window as unknown as { heard: string[] }).heard);
  // Texts that hold no line of the partner are passed over. The others must match the last lines
  // one for one, so a line heard twice fails as much as a missing one.
  expect(heard.filter((text) => lines.some((line) => text.includes(line)))).toEqual(
    lines.slice(-count).map((line) => expect.stringContaining(line)),
  );
}

/**
 * The result ends in a space, so that the next sender can follow at once: turns(2) and "partner"
 * give five senders. Used alone it would never equal a joined list.
 */
const turns = (count: number) => 'partner learner '.repeat(count);

async function reviewAndFinish(page: Page) {
  await button(page, 'Review').click();
  await button(page, 'Finish').click({ timeout: 30_000 });
  await expect(page).toHaveURL(/postchat/i);
}

async function endPlacement(page: Page, services: Services) {
  const email = `ada-${Math.random().toString(36).slice(2)}@example.com`;
  await button(page, 'Sign up').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByPlaceholder('name@example.com').fill(email);
  await dialog.getByPlaceholder('Password').fill(PASSWORD);
  await dialog.getByTestId('signupButton').click();
  await button(page, 'Sounds good!').click();
  await button(page, 'Select an option').click();
  await page.getByText('Friends and Family').click();
  await page.getByPlaceholder("What's your name?").fill('Ada ');
  await page.keyboard.press('Enter');
  await expect(messagesOf(page, 'tutor').last()).toContainText('great to meet you Ada');
  await button(page, 'Finish').click();

  await expect(page.getByRole('heading', { name: 'Verify your email' })).toBeVisible();
  const inbox = await page.context().newPage();
  await inbox.goto(`${services.address}/outbox`);
  await inbox.getByRole('article').filter({ hasText: email }).first().getByRole('link').click();
  await expect(inbox.getByRole('status')).toContainText('is confirmed');
  await inbox.close();
  await button(page, 'Check status').click();
  await expect(page).toHaveURL(/home/);

  const pastChat = page.getByRole('button', { name: 'Meeting a new friend' });
  await pastChat.click({ position: { x: 80, y: 50 } });
  await expect(pastChat).toHaveAttribute('aria-expanded', 'true');
}

test('a visitor talks, signs up, gets a level and a tutor, and comes home', async ({
  page,
  services,
}) => {
  await preferTyping(page);
  await startPlacement(page);
  for (const text of sentences(7)) await say(page, text);
  // Only the numbered sentences count here, and the seventh has to be on the screen before the
  // sign-up begins.
  await expect(messagesOf(page, 'learner').filter({ hasText: 'Frase' }).last()).toContainText('7.');
  await endPlacement(page, services);
});

test('a learner speaks through a conversation in a wide window', async ({ page, services }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await preferSpeaking(page, 1);
  const chats = await openChat(page, services);
  // Nothing is typed in this test. It waits until the spoken turns are through, and only then
  // reads from the database what was said.
  await expect(button(page, 'Review')).toBeVisible({ timeout: 120_000 });
  const stored = await chats.read('A chat');
  const said = stored.flatMap(({ sender, text = '' }) => (sender === 'learner' ? text : []));
  // A Set drops doubles, so a sentence that was sent twice would leave fewer than five.
  expect(new Set(said).size).toBe(5);
  await expectConversation(page, chats, `${turns(5)}tutor`, said);
  await reviewAndFinish(page);
});

test('ten seconds without a network lose nothing, nor does a reload in them', async ({
  page,
  services,
  context,
  consoleErrors,
}) => {
  await preferTyping(page);
  const chats = await openChat(page, services);
  const said = sentences(5);
  for (const [place, text] of said.entries()) {
    await messageField(page).fill(text);
    // The third message goes out without a network. It has to appear on the screen all the same,
    // though no answer can come.
    if (place === 2) await context.setOffline(true);
    await sendButton(page).click();
    await expect(messagesOf(page, 'learner').last()).toContainText(text);
    if (place !== 2) continue;
    await page.waitForTimeout(10_000);
    // The opening line and the answers to the first two messages make three. A fourth would have
    // needed the network.
    await expect(messagesOf(page, 'partner')).toHaveCount(3);
    await context.setOffline(false);
  }
  await expectConversation(page, chats, `${turns(5)}tutor`, said);

  await context.setOffline(true);
  // This reload fails and takes with it all that the page had in memory, so the conversation has
  // to come back from what is stored.
  await expect(page.reload()).rejects.toThrow(/DISCONNECTED/);
  await context.setOffline(false);
  await page.reload();
  await reviewAndFinish(page);
  forgetLostRequests(consoleErrors);
});

test('a message that is written again, since its receipt was lost, keeps its answer', async ({
  page,
  services,
  context,
  consoleErrors,
}) => {
  await preferTyping(page);
  // Runs before the page's own scripts at every load, so the app finds this fetch in place of the
  // browser's. It changes nothing until losesReceipts is set on the window.
  await page.addInitScript(() => {
    const { fetch } = window;
    window.fetch = async (...request) => {
      const response = await fetch(...request);
      if (!response.body || !response.url.includes('Firestore/Write/')) return response;
      const line = new TransformStream({
        transform(piece, browser) {
          const isReceipt = new TextDecoder().decode(piece).includes('writeResults');
          // A piece with a receipt is left out, while the rest of the stream flows on. The
          // database has taken the write, but the page never hears of it.
          if (!isReceipt || !('losesReceipts' in window)) browser.enqueue(piece);
        },
      });
      return new Response(response.body.pipeThrough(line), response);
    };
  });
  const chats = await openChat(page, services);
  // Set only now, so that the opening of the chat still gets its receipts.
  await page.evaluate(() => Object.assign(window, { losesReceipts: true }));
  await say(page, 'Hola.');
  // The opening line, the learner's message and its answer are stored, although the page has no
  // receipt.
  await expect.poll(async () => (await chats.read('A chat')).length).toBe(3);
  await context.setOffline(true);
  // Removed while the network is cut, so that the next connection brings its receipts through.
  await page.evaluate(() => Reflect.deleteProperty(window, 'losesReceipts'));
  await context.setOffline(false);

  await say(page, 'Gracias.');
  // Five messages in all: had the second writing made a new one or wiped the answer, the senders
  // would differ.
  await expectConversation(page, chats, `${turns(2)}partner`, ['Hola.', 'Gracias.']);
  forgetLostRequests(consoleErrors);
});

test('ten quick messages are all there, and still when the chat is opened again', async ({
  page,
  services,
}) => {
  await preferTyping(page);
  const chats = await openChat(page, services);
  await listenToNews(page);
  const said = sentences(10);
  for (const [place, text] of said.entries()) {
    await say(page, text);
    // After the fifth message the tutor steps in, and the conversation goes on only once this is
    // pressed.
    if (place === 4) await button(page, 'Continue').click();
  }
  // The press on Continue is stored as a message of the learner without a correction, so there are
  // eleven of theirs but only ten texts in said.
  await expectConversation(page, chats, `${turns(5)}tutor learner ${turns(5)}partner`, said);
  // Of the partner's eleven lines, the first was there before the listening began.
  await expectHeardLines(page, chats, 10);

  await page.goto('/home');
  await enterChat(page);
  // A list of one pattern also demands that just one message shows.
  await expect(messagesOf(page)).toHaveText([/pick up where you left off/]);
  await page.getByTestId('chatBackButton').click();
  await button(page, 'Finish').click();
  await enterChat(page);
  await listenToNews(page);
  await button(page, 'Continue').click();
  // The tutor's line and the press on Continue are gone now: ten turns and the partner's last line
  // make 21 messages.
  await expectConversation(page, chats, `${turns(10)}partner`, said);
  await say(page, 'Otra vez.');
  await expectConversation(page, chats, `${turns(11)}partner`, [...said, 'Otra vez.']);

  // Of twelve lines, two are read out: the one with which the chat goes on, and the answer to the
  // new message. The older ones come back in silence.
  await expectHeardLines(page, chats, 2);

  // Who drags over a line marks it, and neither translates it nor asks for a word.
  const words = messagesOf(page, 'partner').last().locator('[aria-expanded=false]');
  const count = await words.count();
  await words.first().hover();
  await page.mouse.down();
  await words.nth(2).hover();
  await page.mouse.up();
  // The drag runs from the first word to the third, so the second must be marked whole.
  expect(await page.evaluate(() => String(getSelection()))).toContain(
    await words.nth(1).textContent(),
  );
  // A word that had opened would no longer match aria-expanded=false, and the count would drop.
  await expect(words).toHaveCount(count);

  // Another width moves the words away from the meaning that shows.
  const meaning = page.getByText('In-context translation:');
  await slipOn(page, words.first());
  await expect(meaning).toBeVisible();
  await page.setViewportSize({ width: 600, height: 844 });
  await expect(meaning).toBeHidden();

  const address = page.url();
  await page.reload();
  await expect(messagesOf(page, 'learner').last()).toContainText('Otra vez.');
  await page.goBack();
  // Going back asks first, and Cancel has to leave the learner at the same address.
  await button(page, 'Cancel').click();
  await expect(page).toHaveURL(address);

  // Once the chat is left, its address is a link to its scene: it opens a copy, and the chat stays.
  await page.goto('/home');
  await expect(page.getByTestId('homeScreen')).toBeVisible();
  await page.goto(address);
  await button(page, 'Start Conversation').click();
  // The copy starts with a single message, unlike the chat whose address was opened.
  await expect(messagesOf(page)).toHaveCount(1);
  // Eleven turns of two messages and the partner's last line make 23, as before the copy.
  expect(await chats.read('A chat')).toHaveLength(23);
});

test('a mended message takes the conversation back, even from its review', async ({
  page,
  services,
}) => {
  await preferTyping(page);
  const chats = await openChat(page, services);
  // The second message holds a doubled word, so it is the one that gets a suggestion. Three more
  // follow it, which the mending has to take back.
  for (const text of ['Hola.', 'Es una una buena idea.', ...sentences(3)]) await say(page, text);
  await button(page, 'Review').click();
  await expect(button(page, 'Finish')).toBeVisible({ timeout: 30_000 });

  // The review may have pushed the message out of the rows that are drawn.
  await messagesOf(page).first().scrollIntoViewIfNeeded();
  await slipOn(page, page.getByText('Suggestion'));
  // Who listens doesn't hear the word that was struck.
  await expect(page.getByRole('log')).toMatchAriaSnapshot('- text: Es una buena idea.');
  await button(page, 'Correct it').click();
  const exercise = page.getByRole('dialog');
  await exercise.getByRole('button', { name: 'Edit' }).click();
  // The new text is given in English and shown in Spanish, which is then spoken.
  await exercise.getByRole('textbox', { name: 'English' }).fill('I need a little more time.');
  await page.keyboard.press('Enter');
  await expect(exercise).toContainText('Necesito');
  await exercise.getByRole('button', { name: 'Microphone' }).click();

  const said = ['Hola.', 'Necesito un poco más de tiempo.'];
  // Only the first turn is left from before. The mended message takes the second place, and the
  // three sentences and the review are gone from the screen and the database.
  await expectConversation(page, chats, `${turns(2)}partner`, said);
  await say(page, 'Gracias.');
  await expectConversation(page, chats, `${turns(3)}partner`, [...said, 'Gracias.']);
});

test('a chat that is deleted elsewhere waits for no message, and leads on', async ({
  page,
  services,
}) => {
  await preferTyping(page);
  const chats = await openChat(page, services);
  // The chat goes from the database while the page still has it open, and the page has to find
  // that out by itself.
  await chats.remove('A chat');
  await button(page, 'Try again').click();
  await expect(page).toHaveURL(/home/);
});
