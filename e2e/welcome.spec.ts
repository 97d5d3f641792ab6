/*
 * Tests what learners meet at first or just once: the tutorial, the welcome sheet, the news of the
 * name, and the way into a first conversation. Several tests dismiss something, come back by a
 * reload or a new visit, and check that it stays away. Two set a big window, because the layout
 * there differs from the phone's.
 */
import { expect, type Page, test } from './fixtures';
import { acceptTerms, signInOnNewDevice } from './learner';
import { signInWithProgress } from './progress';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('on a phone the tutorial leads to the sign-up, a page at a time', async ({ page }) => {
  await page.goto('/tutorial');
  const next = page.getByRole('button', { name: 'Continue' });
  // A double click may turn one page only; otherwise the heading expected next would already be
  // out of view.
  await next.dblclick();
  await expect(heading(page, 'Practice a language in open conversations')).toBeInViewport();
  await next.click();
  await expect(heading(page, 'Work toward skills')).toBeInViewport();
  await next.click();
  await page.getByRole('button', { name: 'Get started!' }).click();
  await expect(heading(page, 'Welcome')).toBeVisible();

  await page.goto('/tutorial');
  await expect(heading(page, 'Welcome')).toBeVisible();
});

test('a big screen shows the tutorial after the legal terms, once', async ({ page, services }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await signInOnNewDevice(page, services);
  const sheet = page.getByRole('dialog', { name: 'Welcome to Talvora!' });
  await expect(sheet).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();

  await page.reload();
  // Leaves the home screen and returns, so the sheet gets another chance to open after the reload.
  await page.getByRole('banner').getByRole('link', { name: 'Progress' }).click();
  await expect(heading(page, 'Newbie 1')).toBeVisible();
  await page.getByRole('banner').getByRole('link', { name: 'Home' }).click();
  // toBeHidden alone would pass before a sheet had time to come. This click waits for the home
  // screen and fails if something covers the text.
  await page.getByText('This is the start of your great learning journey').click();
  await expect(sheet).toBeHidden();
});

test('an early learner hears of the new name once, and gets a badge', async ({
  page,
  services,
}) => {
  const learner = await signInWithProgress(page, services);
  // Has to be a Date, which toValue stores as a timestamp; a string would be stored as text.
  await learner.changeRecord({ created: new Date('2023-11-01') });
  await page.reload();
  await expect(heading(page, 'Welcome to Talvora')).toBeVisible();
  // Only who uses the keyboard is shown where the focus is.
  await expect(page.locator(':focus')).toHaveCSS('outline-style', 'none');
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus')).toHaveCSS('outline-style', 'solid');
  await page.getByRole('button', { name: 'Great!' }).click();

  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: /OG 3 Level/ }).click();
  await expect(page.getByText('You were here before it was cool.')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByText('This is the start of your great learning journey').click();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('on a big screen too a sheet stands at the bottom and is dragged away', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  // The positions below are read once, so a sheet that is still sliding would make them wrong.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/ui');
  await page.getByRole('button', { name: 'The legacy sheet' }).click();
  // Hovering waits until the heading stands still, which boundingBox does not do.
  await heading(page, 'Big update!').hover();
  const { y = 0 } = (await heading(page, 'Big update!').boundingBox()) ?? {};
  const end = await page.getByRole('button', { name: 'Great!' }).boundingBox();
  // In a window 800 high, a button that starts below 700 is at the bottom. A missing box fails
  // here too.
  expect(end?.y).toBeGreaterThan(700);
  // Takes hold 16 pixels above the heading, in the middle of the 1280 wide window, and pulls down
  // 166 pixels in ten steps, so that the page sees a movement and not a jump.
  await page.mouse.move(640, y - 16);
  await page.mouse.down();
  await page.mouse.move(640, y + 150, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('who reloads before their first conversation is ready is still asked for a language', async ({
  page,
}) => {
  const laterCode = /laterScreens-\w+\.js/;
  // A handler that does nothing leaves the request hanging, so the first conversation cannot get
  // ready. It applies once; after the reload the script loads normally.
  await page.route(laterCode, () => {}, { times: 1 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Try it without an Account' }).click();
  await expect(page).toHaveURL(/prechat/);
  await page.reload();
  await acceptTerms(page);
  await expect(heading(page, 'Meeting a new friend')).toBeVisible();
  await page.getByRole('button', { name: 'Start Conversation' }).click();
  await expect(page.getByText('what language do you want to learn?')).toBeVisible();
});
