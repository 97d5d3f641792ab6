/*
 * Tries the language pickers on the `/ui` page twice, by touch and by keyboard. Both runs start
 * from the "Languages" tab, choose a language to learn through a button whose accessible name then
 * includes the choice, and go on to a dialog that shows the chosen code on the page and closes
 * itself.
 */
import { expect, test } from './fixtures';

test.beforeEach(async ({ page }) => {
  await page.goto('/ui');
  await page.getByRole('tab', { name: 'Languages' }).click();
});

test.describe('by touch', () => {
  // `tap()` throws in a context without touch support.
  test.use({ hasTouch: true });

  test('picks languages on a phone', async ({ page }) => {
    const learn = page.getByRole('button', { name: /^Pick a language to learn/ });
    await learn.tap();
    await page.getByRole('radio', { name: 'Japanese' }).tap();
    await expect(learn).toHaveAccessibleName('Pick a language to learn: Japanese');

    // The language to learn can't be the mother tongue as well.
    await page.getByRole('button', { name: /^What language do you speak/ }).tap();
    await expect(page.getByRole('radio', { name: 'Italian' })).toBeVisible();
    // An unopened list would have no Japanese either, so Italian must be visible first.
    await expect(page.getByRole('radio', { name: 'Japanese' })).toHaveCount(0);
    await page.getByRole('radio', { name: 'Italian' }).tap();

    await page.getByRole('button', { name: 'Switch the language' }).tap();
    await page.getByRole('dialog').getByRole('button', { name: 'Ukrainian' }).tap();
    await expect(page.getByText('ukUA')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});

test.describe('by keyboard', () => {
  test.use({ viewport: { width: 1280, height: 800 } });

  test('picks languages on a big screen', async ({ page }) => {
    const learn = page.getByRole('button', { name: /^Pick a language to learn/ });
    await learn.press('Enter');
    // The arrow key counts from here: one step down from Brazilian Portuguese is Chinese, which
    // Enter then picks.
    await expect(page.getByRole('radio', { name: 'Brazilian Portuguese' })).toBeFocused();
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await expect(learn).toHaveAccessibleName('Pick a language to learn: Chinese');
    await expect(learn).toBeFocused();

    const dialog = page.getByRole('dialog');
    await page.getByRole('button', { name: 'All languages' }).press('Enter');
    await dialog.getByRole('button', { name: 'Greek' }).press('Enter');
    await expect(page.getByText('elGR')).toBeVisible();
    await expect(dialog).toHaveCount(0);

    await page.getByRole('button', { name: 'All languages' }).press('Enter');
    // Leaving by "Done" without a choice must keep the Greek picked before.
    await dialog.getByRole('button', { name: 'Done', exact: true }).press('Enter');
    await expect(dialog).toHaveCount(0);
    await expect(page.getByText('elGR')).toBeVisible();
  });
});
