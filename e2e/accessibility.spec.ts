import AxeBuilder from '@axe-core/playwright';
import { signInWithChats } from './chats';
import { expect, type Page, test } from './fixtures';
import { button, enterChat, messagesOf, preferTyping, say } from './talk';

/** Looks at the screen by day and by night, and fails for what would shut somebody out. */
async function expectAccessible(page: Page, screen: string) {
  for (const colorScheme of ['dark', 'light'] as const) {
    await page.emulateMedia({ colorScheme });
    await expect(page.locator('html')).toHaveCSS('color-scheme', colorScheme);
    const axe = new AxeBuilder({ page }).setLegacyMode().options({ resultTypes: ['violations'] });
    const { violations } = await axe.analyze();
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
  await chats.write(['An earlier chat'], true);
  await chats.write(['A chat'], false);
  await page.reload();
  await expect(page.getByText('A chat')).toBeVisible();
  await expectAccessible(page, 'Home');

  await enterChat(page);
  await say(page, 'hola que tal');
  await expect(messagesOf(page, 'partner')).toHaveCount(2);
  await expectAccessible(page, 'chat');

  await page.goto('/progress');
  await expect(page.getByRole('heading', { name: 'Newbie 1' })).toBeVisible();
  await expectAccessible(page, 'progress');

  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByText('words used').first()).toBeVisible();
  await expectAccessible(page, 'account');

  await button(page, 'Account Settings').click();
  await expect(page.getByText('Credentials').first()).toBeVisible();
  await expectAccessible(page, 'settings');
});
