/*
 * Exercises the home screen, where a carousel offers conversations to start and a list above it
 * keeps the past ones. Signing in gives an object that writes chats straight to the learner's
 * account: with `true` they turn up in the list, with `false` as cards, the first title in the
 * middle. Usually a reload follows, so that the app starts with them; the test with two browsers
 * does without it and relies on live updates. Where a card stands is judged by measuring its title
 * against the middle of the window.
 */
import { signInWithChats } from './chats';
import { expect, type Page, test } from './fixtures';

const numbered = (name: string, count: number) =>
  Array.from({ length: count }, (_, place) => `${name} ${place + 1}`);

const DAY = 24 * 60 * 60 * 1000;

const pastChats = (page: Page) => page.getByTestId('homeScreen').locator('[aria-expanded]');

/** The title of the card in the middle of the carousel. */
const title = (page: Page, name: string) => page.getByTestId('homeScreen').getByText(name);

/** How far the middle of something is from the middle of the window. */
async function distanceFromMiddle(page: Page, name: string) {
  const box = await title(page, name).boundingBox();
  const width = page.viewportSize()?.width ?? 0;
  // In a 390 px window a title at x 95 that is 200 px wide gives 95 + 100 - 195 = 0. One without a
  // box counts as a whole window away, so polling goes on.
  return box ? Math.abs(Math.round(box.x + box.width / 2 - width / 2)) : width;
}
const expectInMiddle = (page: Page, name: string) =>
  expect.poll(() => distanceFromMiddle(page, name)).toBeLessThan(3);

test('a new learner meets the placement card and starts with it', async ({ page, services }) => {
  const requests: string[] = [];
  // Listening starts before the sign-in, so that the count at the end covers the first load as
  // well as the dialog and the next screen.
  page.on('request', (request) => requests.push(request.url()));
  await signInWithChats(page, services);
  await expect(page.getByRole('heading', { name: 'Newbie' })).toBeVisible();
  await page.getByRole('button', { name: 'more details' }).click();
  await expect(page.getByRole('dialog')).toContainText('Discover Your Starting Point');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

  await page.setViewportSize({ width: 360, height: 560 });
  const start = page.getByRole('button', { name: 'Start', exact: true });
  // Checked before the click, which would itself scroll the button into view in this small window.
  await expect(start).toBeInViewport();
  await expect(start).toHaveAccessibleDescription('Meeting a new friend');
  await start.click();
  await expect(page).toHaveURL(/prechat/);
  await expect(page.getByRole('heading', { name: 'Meeting a new friend' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Start Conversation' })).toBeEnabled();
  expect(requests.filter((url) => url.includes('exploringWorlds'))).toHaveLength(1);
});

test("a newcomer with a friend's scene is asked for their language, however late they begin", async ({
  page,
  services,
}) => {
  const chats = await signInWithChats(page, services);
  await chats.write(["A friend's scene"], false);
  // The page's clock must be two days ahead before the reload, so that the app starts with the
  // late date.
  await page.clock.install({ time: Date.now() + 2 * DAY });
  await page.reload();
  await expect(title(page, "A friend's scene")).toBeVisible();
  await expectInMiddle(page, 'Meeting a new friend');
  await page.getByRole('button', { name: 'Start', exact: true }).nth(1).click();
  await page.getByRole('button', { name: 'Start Conversation' }).click();
  await expect(page.getByText('what language do you want to learn?')).toBeVisible();
});

test('past conversations come page by page, and nothing moves under the eyes', async ({
  page,
  services,
}) => {
  const chats = await signInWithChats(page, services);
  await chats.write(numbered('Past', 25), true);
  await chats.write(['Open'], false);
  await page.reload();
  await expectInMiddle(page, 'Open');
  await expect(pastChats(page)).toHaveCount(10);

  await page.mouse.move(195, 300);
  await page.mouse.wheel(0, -1500);
  // Names match as substrings: "Past 8" is found once among 1 to 25, while "Past 2" would also
  // match "Past 20".
  const seen = title(page, 'Past 8');
  await expect(seen).toBeInViewport();
  const before = await seen.boundingBox();
  await expect(pastChats(page)).toHaveCount(20);
  // Older entries are added above, so unless the scroll position is corrected they push this one
  // down. Its box must stay equal in place and size.
  expect(await seen.boundingBox()).toEqual(before);

  await page.getByRole('button', { name: 'Past 8' }).press('Enter');
  const start = page.getByRole('button', { name: 'Start', exact: true });
  // With fewer than three Start buttons `last()` would pick another one, so the count is awaited
  // first.
  await expect(start).toHaveCount(3);
  await start.last().click();
  await page.getByTestId('prechatScreen').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('button', { name: 'Past 8', expanded: true })).toBeInViewport();

  await page.mouse.move(195, 300);
  await page.mouse.wheel(0, -20000);
  await expect(pastChats(page)).toHaveCount(25);
  // The last page adds five entries above the point reached, so it takes a second scroll to get to
  // the top.
  await page.mouse.wheel(0, -20000);
  await page.getByRole('button', { name: 'Past 25' }).click();
  await expect(page.getByRole('button', { name: 'Past 25', expanded: true })).toBeInViewport();
});

test('a window too tall to scroll gets older conversations too', async ({ page, services }) => {
  // The first ten entries fit into this height, so the other two must load without a scroll event.
  await page.setViewportSize({ width: 390, height: 3400 });
  const chats = await signInWithChats(page, services);
  await chats.write(numbered('Past', 12), true);
  await page.reload();
  await expect(pastChats(page)).toHaveCount(12);
});

test('two browsers see the same chats at once; three may be open', async ({
  page,
  services,
  browser,
  baseURL,
}) => {
  const chats = await signInWithChats(page, services);
  await chats.write(['Yesterday'], true);
  await chats.write(['Second', 'First'], false);
  // The copy carries the sign-in over to the second browser, so it has to be taken after signing
  // in.
  const state = await page.context().storageState({ indexedDB: true });
  const context = await browser.newContext({ storageState: state, baseURL });
  const other = await context.newPage();
  await other.goto('/home');
  await expectInMiddle(other, 'Second');
  await expectInMiddle(page, 'Second');

  await other.getByRole('button', { name: 'New conversation' }).click();
  const dots = page.getByRole('button', { name: 'Start', exact: true });
  // The two written chats, the new one and the card for another topic make four.
  await expect(dots).toHaveCount(4);
  await expect.poll(() => distanceFromMiddle(page, 'Second')).toBeGreaterThan(100);
  await other.getByRole('button', { name: 'New conversation' }).click();
  await expect(other.getByText('You can only generate 3')).toBeVisible();

  await chats.finish('Second');
  await expect(page.getByRole('button', { name: 'Second', expanded: false })).toBeVisible();
  await expect(dots).toHaveCount(3);
  await context.close();
});

test('the carousel obeys mouse, wheel and keys, and leaves the buttons alone', async ({
  page,
  services,
}) => {
  const chats = await signInWithChats(page, services);
  await chats.write(['Yesterday'], true);
  await chats.write(['Three', 'Two', 'One'], false);
  await page.reload();
  await expectInMiddle(page, 'Three');

  // Ten moves spread over the time set the speed: 60 px in 500 ms springs back, 120 px in 500 ms
  // turns one card, and -900 px in 300 ms runs on to the last card.
  async function drag(dx: number, milliseconds: number) {
    await page.mouse.move(195, 560);
    await page.mouse.down();
    for (let step = 1; step <= 10; step++) {
      await page.mouse.move(195 + (dx * step) / 10, 560);
      await page.waitForTimeout(milliseconds / 10);
    }
    await page.mouse.up();
  }
  await drag(60, 500);
  await expectInMiddle(page, 'Three');
  await drag(120, 500);
  await expectInMiddle(page, 'Two');
  await drag(-900, 300);
  await expectInMiddle(page, 'Do you want to talk about something else?');

  await page.mouse.move(195, 560);
  await page.mouse.wheel(-60, 0);
  await expectInMiddle(page, 'Three');
  // From left to right the cards are One, Two, Three and the other topic, so index 2 is the card
  // in the middle and two arrows lead to One.
  await page.getByRole('button', { name: 'Start', exact: true }).nth(2).focus();
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await expectInMiddle(page, 'One');
  await page.keyboard.press('Tab');
  await expectInMiddle(page, 'Two');

  // A hand that trembles while it presses.
  const start = page.getByRole('button', { name: 'Start', exact: true }).nth(1);
  const { x = 0, y = 0 } = (await start.boundingBox()) ?? {};
  await page.mouse.move(x + 50, y + 20);
  await page.mouse.down();
  // Moving 3 px across and 1 px down between press and release must still count as a click, not as
  // a drag.
  await page.mouse.move(x + 53, y + 21);
  await page.mouse.up();
  await expect(page.getByRole('heading', { name: 'Two' })).toBeVisible();
});

test('a scene of the learner becomes a conversation; an unused one leaves no trace', async ({
  page,
  services,
}) => {
  const chats = await signInWithChats(page, services);
  await chats.write(['Yesterday'], true);
  await chats.write(['Open'], false);
  await page.reload();
  await expectInMiddle(page, 'Open');
  // `last()` is looked up at each use: first it finds the Start of the side card, later the one
  // that submits the topic.
  const start = page.getByRole('button', { name: 'Start', exact: true }).last();
  // A wider window shows the edge of the next card.
  await page.setViewportSize({ width: 500, height: 844 });
  // `position` is counted from the button's top left corner and keeps the press on the edge that
  // shows; the default would be the centre.
  await start.click({ position: { x: 20, y: 20 } });
  await expectInMiddle(page, 'Something else');
  await page.getByTestId('carousel').getByRole('button', { name: 'Back' }).click();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByRole('button', { name: 'Start', exact: true }).first().focus();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await start.click();
  await expect(page.getByText('A topic is required')).toBeVisible();
  await page.getByRole('button', { name: 'Shuffle' }).click();
  await page.getByLabel('Conversation about').fill('an old lighthouse');
  await start.click();
  await expect(page.getByRole('heading', { name: 'an old lighthouse' })).toBeVisible();

  await page.getByTestId('prechatScreen').getByRole('button', { name: 'Close' }).click();
  await expect(page).toHaveURL(/home/);
  // Only "Yesterday" is listed: closing the scene before it begins adds no entry.
  await expect(pastChats(page)).toHaveCount(1);
  await expect(page.getByLabel('Conversation about')).toHaveValue('an old lighthouse');
});

test('a learner with nothing to start gets a conversation by waiting', async ({
  page,
  services,
}) => {
  const chats = await signInWithChats(page, services);
  await chats.write(['Yesterday'], true);
  await page.reload();
  await expect(title(page, 'Loading chat...')).toBeVisible();
  // Being hidden also holds for a card that never appeared, so it has to be seen first.
  await expect(title(page, 'Loading chat...')).toBeHidden({ timeout: 20_000 });
  await expect(page.getByRole('button', { name: 'New conversation' })).toBeVisible();
});
