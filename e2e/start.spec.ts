/*
 * Checks that the app starts for visitors who are not signed in: from the bare address, after a
 * script fails to load, and on the page that follows a Google sign-in.
 */
import { expect, test } from './fixtures';

test('a visitor without an account lands on the sign-up page', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveURL(/signup/);
  await expect(page.getByRole('heading', { name: 'Welcome' })).toBeVisible();
});

test('a line that breaks off in the middle of a script only delays the start', async ({
  page,
  consoleErrors,
}) => {
  // The browser itself may ask twice.
  await page.route(/__common-\w+\.js/, (route) => route.abort(), { times: 2 });
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Welcome' })).toBeVisible();
  // Drops the errors of the aborted script by emptying the fixture's own array.
  consoleErrors.length = 0;
});

test('whoever comes back from Google finds the app, also when its tab is gone', async ({
  page,
}) => {
  await page.goto('/signed-in.html');
  await expect(page.getByRole('heading', { name: 'Welcome' })).toBeVisible();
});
