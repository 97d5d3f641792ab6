/*
 * Plays whole conversations, guided and free, and checks what remains of them: stored messages,
 * transcript, settings and shared link. The exercises are solved by solveExercise, which returns a
 * sentence only once it stands among the learner's messages, so the steps after it can build on
 * that. Copied links are read back from the clipboard, which needs the permissions set here.
 */
import { exercise, solveExercise } from './exercises';
import { expect, test } from './fixtures';
import { signInNewLearner } from './learner';
import {
  button,
  enterChat,
  messageField,
  messagesOf,
  openChat,
  preferTyping,
  say,
  startPlacement,
  talkToTheEnd,
  withVoice,
} from './talk';

test.use({ ...withVoice(), permissions: ['microphone', 'clipboard-read', 'clipboard-write'] });
test.describe.configure({ timeout: 180_000 });

test('a guided conversation comes to its end, and its transcript is passed on', async ({
  page,
  services,
}) => {
  await preferTyping(page);
  const chats = await openChat(page, services);
  await button(page, 'Open chat settings').click();
  await page.getByRole('radio', { name: 'Guided' }).click();
  await page.keyboard.press('Escape');

  const said: string[] = [];
  while (said.length < 5) said.push(await solveExercise(page));
  await expect(button(page, 'Review')).toBeVisible();
  const stored = await chats.read('A chat');
  // Text, order and number must all agree. solveExercise presses Submit twice in a row, so a
  // sentence that was sent twice would show up here.
  expect(stored.filter(({ sender }) => sender === 'learner').map(({ text }) => text)).toEqual(said);

  await button(page, 'Review').click();
  await button(page, 'Download').click();
  await button(page, 'Copy to clipboard').click();
  await expect(page.getByText('Link copied to clipboard')).toBeVisible();
  // Fetched by the test and not by the page, so the link has to work without the learner's browser
  // session. A PDF file begins with %PDF-.
  const file = await fetch(await page.evaluate(() => navigator.clipboard.readText()));
  expect(await file.text()).toMatch(/^%PDF-/);
});

test('who has never spoken is guided through the placement, and may speak freely', async ({
  page,
}) => {
  await preferTyping(page);
  await startPlacement(page, 'No');
  await solveExercise(page);
  await expect(messageField(page)).toBeHidden();
  await exercise(page).getByRole('button', { name: 'Speak freely' }).click();
  await say(page, 'Soy Ada.');
  // One message opens the talk, and one answers each of the learner's two turns.
  await expect(messagesOf(page, 'partner')).toHaveCount(3);
});

test.describe('at the third message', () => {
  // Leaves out autoRecordTip, so that this tip can open. The other two count as seen, or they
  // would take a press meant for something else.
  test.use({ seenTips: { chatInputTip: true, helperTip: true } });

  test('the tip leads to the settings, which outlast a reload', async ({ page, services }) => {
    await page.addInitScript(() => localStorage.setItem('autoRecord', 'false'));
    await openChat(page, services);
    for (const text of ['Hola.', 'Soy Ada.', 'Muy bien.']) await say(page, text);
    const tip = page.getByText('turn auto-recording on or off');
    await tip.click();
    await expect(tip).toBeHidden();
    await expect(messageField(page)).toBeFocused();

    const corrections = page.getByRole('switch', { name: 'Always Show Correction' });
    await button(page, 'Open chat settings').click();
    await corrections.click();
    await page.getByRole('slider').press('ArrowRight');
    await button(page, 'Shortcuts').click();
    await expect(page.getByText('Replay last message')).toBeVisible();

    // A full load drops everything in memory, so the settings checked below must come from where
    // they were stored.
    await page.goto('/home');
    await enterChat(page);
    await button(page, 'Continue').click();
    await expect(messagesOf(page, 'learner')).toHaveCount(3);
    await page.keyboard.press('Shift+S');
    await expect(corrections).toBeChecked();
    await expect(page.getByRole('slider')).toHaveAttribute('aria-valuenow', '1');
    await expect(tip).toBeHidden();
    await page.keyboard.press('Shift+S');
    await expect(corrections).toBeHidden();
  });
});

test('a newcomer opens a shared scene, without what was said, and still has the placement before them', async ({
  page,
  services,
  browser,
}) => {
  await preferTyping(page);
  await openChat(page, services);
  await say(page, 'Es un secreto.');
  await page.getByText('Share Scene').click();
  await expect(page.getByRole('textbox', { name: /Psst/ })).toHaveValue(/^http/);
  await page.getByText('Copy to clipboard').click();
  await expect(page.getByText('Link copied to clipboard')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());

  // This page gets a browser context of its own, without the first learner's sign-in or storage.
  // The fixtures don't look after it: its console errors are not collected, and the test closes it
  // itself.
  const friend = await browser.newPage();
  await preferTyping(friend);
  await signInNewLearner(friend, services);
  await friend.goto(link);
  await button(friend, 'Start Conversation').click();
  // The only message is the partner's, so "Es un secreto." did not travel with the scene.
  await expect(messagesOf(friend)).toHaveCount(1);
  await expect(messagesOf(friend, 'partner')).toHaveCount(1);

  await talkToTheEnd(friend);
  await button(friend, 'Back').click();
  await button(friend, 'Finish').click();
  await expect(friend.getByTestId('homeScreen').locator('[aria-expanded]')).toHaveCount(1);
  // Finishing a shared scene must not count as the placement, which is still on offer.
  await expect(friend.getByText('Placement Test')).toBeVisible();
  await friend.close();
});
