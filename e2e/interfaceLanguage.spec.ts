/*
 * Follows the interface language from a German browser to an account whose known language is
 * Spanish, and counts the locale files fetched on the way. A visitor without an account then goes
 * through the placement, where the tasks must be in German too.
 */
import { expect, test } from './fixtures';
import { createLearner, PASSWORD } from './learner';
import { button, preferTyping } from './talk';

test.use({ locale: 'de-DE' });

test('the app speaks the language of the browser, then that of the account, and loads no other', async ({
  page,
  services,
}) => {
  // A set counts a file once, however often it is requested; listening must begin before the first
  // page load.
  const loaded = new Set<string>();
  page.on('request', (request) => {
    if (request.url().includes('/locale-')) loaded.add(request.url());
  });
  // This learner learns Italian and knows Spanish; the interface must follow the second.
  const email = await createLearner(services, 'itIT', 'esES');

  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Willkommen' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'de');
  expect(loaded.size).toBe(1);

  await page.getByTestId('switchToLogin').click();
  await page.getByPlaceholder('name@example.com').fill(email);
  await page.getByPlaceholder('Passwort').fill(PASSWORD);
  await page.getByTestId('loginButton').click();
  const next = page.getByRole('dialog').getByRole('button', { name: 'Continuar' });
  await expect(next).toBeVisible();
  expect(loaded.size).toBe(2);
  // From then on the app begins in it.
  loaded.clear();
  await page.reload();
  await expect(next).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'es');
  // One file means that the reload went straight to Spanish, without fetching German first.
  expect(loaded.size).toBe(1);
});

test("a visitor's placement sets its tasks in their language", async ({ page }) => {
  await preferTyping(page);
  await page.goto('/');
  await button(page, 'Ohne Konto ausprobieren').click();
  await page.getByRole('checkbox').click();
  for (const name of ['Weiter', 'Gespräch starten', 'Wähle eine Sprache...']) {
    await button(page, name).click();
  }
  await page.getByText('Spanisch').first().click();
  for (const name of ['Ja', 'Klingt gut!', '0/3 Aufgaben']) await button(page, name).click();
  await expect(page.getByText('Antworte deinem Gesprächspartner.')).toBeVisible();
  await expect(page.getByText('Conversation partner')).toBeHidden();
});
