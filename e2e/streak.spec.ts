/*
 * Follows a learner from the end of a first chat through the review and the streak news to the
 * account tab, and checks what each of them reports.
 */
import { expect, test } from './fixtures';
import { button, openChat, preferTyping, talkToTheEnd } from './talk';

test('a first conversation brings progress, words and a warm-up, but no streak day yet', async ({
  page,
  services,
}) => {
  test.slow();
  await preferTyping(page);
  await openChat(page, services);
  await talkToTheEnd(page);
  await button(page, 'Review').click();
  await button(page, 'Finish').click();

  await expect(page.getByRole('heading', { name: /^Good work/ })).toBeVisible();
  const skill = page.getByRole('progressbar', { name: /^I can understand and use simple/ });
  await expect(skill).toHaveAttribute('aria-valuenow', '40');
  await button(page, 'Continue').click();
  const news = page.getByRole('heading', { name: 'Streak Warm-up' });
  await expect(news).toBeVisible();
  await page.reload();
  await expect(news).toBeVisible();
  await expect(button(page, 'Finish')).toBeInViewport();
  await button(page, 'Finish').click();

  await expect(page).toHaveURL(/home$/);
  // Going back from home must not lead into the finished streak page again.
  await page.goBack();
  await expect(page).not.toHaveURL(/home$/);
  await expect(page).not.toHaveURL(/streak$/);
  await page.goForward();
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByText(/^[1-9]\d*words used$/).first()).toBeVisible();
  // The dot stands for one character between number and label; the u flag lets it match an emoji
  // that takes two code units.
  await expect(page.getByText(/^0.Streak$/u).first()).toBeVisible();
});
