import { expect, test } from './fixtures';

test('a visitor without an account lands on the sign-up page', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveURL(/signup/);
  await expect(page.getByRole('heading', { name: 'Welcome' })).toBeVisible();
});
