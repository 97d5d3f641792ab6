/*
 * Drives the chat's helper panel in a browser: its badges, tasks, hints and translator, and the
 * tutor beside it. Storage is seeded ahead of navigation, then a test opens a chat and finds its
 * way through two locators, one for the panel and one for the badges that open it. Later steps
 * build on what earlier ones left behind, such as a draft in the message field or a task count, so
 * their order matters.
 */
import { expect, type Page, test } from './fixtures';
import {
  button,
  messageField,
  messagesOf,
  microphone,
  openChat,
  say,
  startPlacement,
  withVoice,
} from './talk';

// `helperTip` is left out of the tips already seen, because the first test waits for that tip and
// clicks it.
test.use({ ...withVoice(), seenTips: { chatInputTip: true, autoRecordTip: true } });
test.beforeEach(({ page }) =>
  page.addInitScript(() => localStorage.setItem('autoRecord', 'false')),
);

const helper = (page: Page) => page.getByTestId('helper');
/**
 * Buttons inside the panel can share a badge's name, as "Translator" does, so the name is combined
 * with `aria-expanded`.
 */
const badge = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).and(page.locator('[aria-expanded]'));

test('on a phone a learner is shown the helpers, drags them open and says a hint', async ({
  page,
  services,
}) => {
  const isClosed = () => expect(helper(page)).toHaveCSS('height', '0px');
  // A negative distance pulls up and a positive one down. The ten steps give the page a movement
  // to follow instead of one jump.
  const drag = async (name: string | RegExp, distance: number) => {
    const { x = 0, y = 0 } = (await badge(page, name).boundingBox()) ?? {};
    await page.mouse.move(x + 20, y + 20);
    await page.mouse.down();
    await page.mouse.move(x + 20, y + 20 + distance, { steps: 10 });
    await page.mouse.up();
  };
  await openChat(page, services);
  await say(page, 'Hola.');
  await say(page, 'Y tú?');
  const tip = page.getByText('Get help here.');
  await expect(tip).toBeVisible();
  await expect(messagesOf(page, 'partner')).toHaveCount(3);
  await tip.click();
  expect(await page.evaluate(() => localStorage.tooltipsShown)).toContain('"helperTip":true');

  // The badge under the mouse is not pressed by the drag.
  await drag('Translator', -300);
  // How fast the mouse was at last decides between the two open heights.
  await expect(helper(page)).toHaveCSS('height', /^(210|242)px/);
  await expect(badge(page, '2/3 Tasks')).toHaveAttribute('aria-expanded', 'true');
  await expect(helper(page).getByRole('checkbox', { checked: true })).toHaveCount(2);
  await drag('Translator', 230);
  await isClosed();
  // `dispatchEvent` gives false when a handler cancels the event, so true means that the drags
  // have left the context menu usable.
  const hasMenu = await messageField(page).evaluate((field) =>
    field.dispatchEvent(new MouseEvent('contextmenu', { bubbles: true, cancelable: true })),
  );
  expect(hasMenu).toBe(true);

  await badge(page, 'Hints').click();
  const practise = helper(page).getByRole('button', { name: /^Say/ }).first();
  // The label is read before the translation is switched, since `practise` looks the button up
  // anew on each use. Afterwards a label "Say... Hola" would leave "Hola", which the recognised
  // speech must equal.
  const meaning = (await practise.getAttribute('aria-label')) ?? '';
  await helper(page).getByRole('button', { name: 'Translator' }).first().click();
  await expect(practise).not.toHaveAttribute('aria-label', meaning);
  const words = (await practise.getAttribute('aria-label'))?.replace('Say... ', '') ?? '';
  await practise.click();
  await microphone(page).last().click();
  await expect(messageField(page)).toHaveValue(words, { timeout: 30_000 });
  await badge(page, 'Hints').click();
  await isClosed();

  await button(page, 'Tutor').click();
  await button(page, 'Good to know').click();
  const toast = page.getByText('Speak to the Tutor in English').locator('../..');
  // Under the mouse it stays.
  await toast.hover();
  await expect(async () => {
    // A toast without a box gets the height Infinity and a field without one the top 0, so the
    // comparison fails and `toPass` tries again.
    const { y = 0, height = Infinity } = (await toast.boundingBox()) ?? {};
    expect(y + height).toBeLessThan((await messageField(page).boundingBox())?.y ?? 0);
  }).toPass({ timeout: 2000 });
});

test('in a wide window a learner looks a word up and asks the tutor', async ({
  page,
  services,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openChat(page, services);
  await expect(helper(page)).toContainText('Answer your partner.');
  await page.keyboard.press('Shift+2');
  await messageField(page).fill('Tengo un');
  await button(page, 'Open chat settings').click();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  const known = helper(page).getByRole('textbox', { name: 'English' });
  const learnt = helper(page).getByRole('textbox', { name: 'Spanish' });
  await known.pressSequentially('cat');
  await helper(page).getByRole('button', { name: 'Clear' }).first().click();
  // These keys go wherever the focus is: clearing must leave it in the English box, or "dog" would
  // land elsewhere.
  await page.keyboard.type('dog\n');
  await expect(learnt).toHaveValue('perro');
  // Neither the Enter in the settings nor the one in the translator may send or alter the draft.
  await expect(messageField(page)).toHaveValue('Tengo un');
  await badge(page, 'Feedback').click();
  await expect(known).toBeHidden();
  await badge(page, 'Translator').click();
  await expect(learnt).toHaveValue('perro');

  await button(page, 'Tutor').click();
  await button(page, 'Good to know').click();
  await expect(page.getByText('Speak to the Tutor in English')).toBeVisible();
  await say(page, 'What is "cat"?');
  await expect(messagesOf(page, 'tutor')).toContainText('gato');
  await button(page, 'Tutor').click();
  await say(page, 'Tengo un perro.');
  await expect(messagesOf(page, 'partner')).toHaveCount(2);
  await expect(badge(page, '1/3 Tasks')).toBeVisible();
});

test('a first chat in Japanese has Japanese hints, and can be read by a beginner', async ({
  page,
}) => {
  await startPlacement(page, 'Yes', 'Japanese');
  // How "friend" is read, above its characters.
  await expect(messagesOf(page, 'partner').getByText('ともだち')).toBeVisible({ timeout: 20_000 });
  await badge(page, 'Hints').click();
  await helper(page).getByRole('button', { name: 'Translator' }).first().click();
  // One Hiragana character is enough to match; `\p{...}` works only with the `u` flag.
  await expect(helper(page).getByText(/\p{Script=Hiragana}/u)).toBeVisible();
});
