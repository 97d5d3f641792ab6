/*
 * Runs axe over the main screens in both colour schemes, and checks in a forced-colours theme that
 * controls differ by more than their own shades. The first test is one long walk: each screen is
 * reached from the state that the one before has left, from the sign-up through a conversation to
 * the settings. Before a look it waits for something that the screen shows, since axe judges only
 * what is drawn at that moment.
 */
import AxeBuilder from '@axe-core/playwright';
import type { Locator } from '@playwright/test';
import { signInWithChats } from './chats';
import { expect, type Page, test } from './fixtures';
import { button, enterChat, messagesOf, preferTyping, say } from './talk';

/** Looks at the screen by day and by night, and fails for what would shut somebody out. */
async function expectAccessible(page: Page, screen: string) {
  // Light comes last, so the walk goes on in the light scheme after each look.
  for (const colorScheme of ['dark', 'light'] as const) {
    await page.emulateMedia({ colorScheme });
    // Without this wait, axe could still measure the colours of the scheme before.
    await expect(page.locator('html')).toHaveCSS('color-scheme', colorScheme);
    // Legacy mode lets axe finish in the page itself instead of in a blank page opened for it.
    const axe = new AxeBuilder({ page }).setLegacyMode().options({ resultTypes: ['violations'] });
    const { violations } = await axe.analyze();
    // A rule that three elements break gives three findings, each with the rule's id and the
    // element's HTML. Minor and moderate impacts pass.
    const findings = violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
    expect(findings, `${screen}, ${colorScheme}`).toEqual([]);
  }
}

// A text that is still fading in would be measured as too pale. A trace would record the
// checker's whole source at each look.
test.use({ contextOptions: { reducedMotion: 'reduce' }, trace: 'off' });

test('the main screens can be read and used by everybody, in both themes', async ({
  page,
  services,
}) => {
  test.slow();
  await preferTyping(page);
  await page.goto('/');
  await expect(button(page, 'Try it without an Account')).toBeVisible();
  await expectAccessible(page, 'sign-up');

  const chats = await signInWithChats(page, services);
  // Each call dates its first chat a minute back, so the chat of the second call comes out
  // slightly newer.
  await chats.write(['An earlier chat'], true);
  await chats.write(['A chat'], false);
  await page.reload();
  await expect(page.getByText('A chat')).toBeVisible();
  await expectAccessible(page, 'Home');

  const skills = button(page, 'You are working towards');
  await skills.click();
  await expectAccessible(page, 'Home with the skills');
  await expect(button(page, 'Start')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(skills).toHaveAttribute('aria-expanded', 'false');

  await enterChat(page);
  await say(page, 'hola que tal');
  // The partner opens the chat, so the second message is the answer.
  await expect(messagesOf(page, 'partner')).toHaveCount(2);
  await expectAccessible(page, 'chat');

  // A common laptop's window at 200 %.
  await page.setViewportSize({ width: 683, height: 325 });
  // At 200 % a window of 1366 by 650 pixels leaves 683 by 325 for the layout, and the newest
  // message must still show almost whole.
  await expect(messagesOf(page, 'partner').last()).toBeInViewport({ ratio: 0.9 });
  await page.setViewportSize({ width: 390, height: 844 });

  await page.goto('/progress');
  await expect(page.getByRole('heading', { name: 'Newbie 1' })).toBeVisible();
  await expectAccessible(page, 'progress');

  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByText('words used').first()).toBeVisible();
  await expectAccessible(page, 'account');

  // A new screen is named to whoever listens, and the keys begin at its top.
  await expect(page.locator('[aria-live]').getByText('Account', { exact: true })).toBeAttached();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Account Settings')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByText('Credentials').first()).toBeVisible();
  await expectAccessible(page, 'settings');
});

test('in a contrast theme, controls can be seen, and what is on or chosen stands out', async ({
  page,
}) => {
  // The browser now replaces most colours with a small system palette, so states that differ only
  // by their own shades would look the same.
  await page.emulateMedia({ forcedColors: 'active' });
  await page.goto('/ui');
  await page.getByRole('tab', { name: 'Choices' }).click();
  // Takes the first match, since evaluate throws when a locator finds several elements.
  const colorOf = (control: Locator) =>
    control.first().evaluate((element) => getComputedStyle(element).backgroundColor);

  for (const [on, off] of [
    [page.getByRole('switch', { checked: true }), page.getByRole('switch', { checked: false })],
    [page.getByRole('radio', { checked: true }), page.getByRole('radio', { checked: false })],
    [page.getByRole('tab', { selected: true }), page.getByRole('tab', { selected: false })],
  ] as const) {
    expect(await colorOf(on)).not.toBe(await colorOf(off));
  }
  // The thumb is found by its place, as a div right after another div inside the slider, so a
  // change to that nesting breaks this line.
  const thumb = page.getByRole('slider').first().locator('div div + div');
  expect(await colorOf(thumb)).not.toBe(await colorOf(page.locator('body')));
});
