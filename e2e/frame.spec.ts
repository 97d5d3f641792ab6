/*
 * Drives the exported web app in a browser and checks its frame: addresses, titles, history,
 * window widths, the theme, and what shows when code or the database can't be reached. Failures
 * are staged with page.route, which aborts chosen requests until the route is lifted or used up.
 * The errors these leave in the console collect in the shared consoleErrors array, and the hook
 * below thins it out before the fixture demands that it be empty. Tests that need an account sign
 * in a new learner first, since one worker's tests share the same services and data.
 */
import { expect, test } from './fixtures';
import { acceptTerms, signInNewLearner } from './learner';
import { button } from './talk';

/** Parts of the backend may be missing, and one test cuts the connection. */
test.afterEach(({ consoleErrors }) => {
  // Drops the errors that match any of these patterns, in upper or lower case. "Failed to load
  // resource", which an aborted request leaves, goes away, while "A flash of light" from the theme
  // test stays and fails it.
  const others = consoleErrors.filter(
    (text) => !/Failed to load|proficiency|fetchfrom|Firestore backend/i.test(text),
  );
  // Empties and refills the same array. The fixture holds a reference to it and checks it after
  // this hook, so a new array would go unnoticed there.
  consoleErrors.splice(0, consoleErrors.length, ...others);
});

test('a learner finds each place by its tab, its address, a reload and the way back', async ({
  page,
  services,
}) => {
  await signInNewLearner(page, services);
  await page.getByRole('tab', { name: 'Progress' }).click();
  await expect(page).toHaveURL(/progress$/);
  await expect(page).toHaveTitle('Progress | Talvora');
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Progress' })).toHaveAttribute(
    'aria-selected',
    'true',
  );

  await page.goto('/account');
  await page.getByRole('button', { name: 'Account Settings' }).click();
  await expect(page).toHaveTitle('Account Settings | Talvora');
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page).toHaveURL(/account$/);
  await page.getByRole('button', { name: 'Account Settings' }).click();
  // Opening the settings has to add a history entry, so that the way back closes them and does not
  // leave the account screen.
  await page.goBack();
  await expect(page).toHaveURL(/account$/);

  // Now the settings start from their address alone, with no press on the account screen before
  // them. Close must still lead to the account.
  await page.goForward();
  await page.reload();
  await expect(page).toHaveTitle('Account Settings | Talvora');
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page).toHaveURL(/account$/);

  await page.goto('/nowhere');
  await expect(page).toHaveURL(/home$/);
});

test('the screens around a conversation have their addresses, too', async ({ page, services }) => {
  await signInNewLearner(page, services);
  // The order counts: postchat is visited last, so one step back must give the title of prepare.
  const titles = { prechat: 'Preparation', prepare: 'Prepare', postchat: 'Post Chat' };
  for (const [path, title] of Object.entries(titles)) {
    await page.goto(`/${path}`);
    await expect(page).toHaveTitle(`${title} | Talvora`);
  }
  await page.goBack();
  await expect(page).toHaveTitle('Prepare | Talvora');
});

test('a shared conversation opens once; a reload does not open it again', async ({
  page,
  services,
}) => {
  await signInNewLearner(page, services);
  await page.goto('/chat?deeplink=true&conversationId=shared');
  await expect(page).toHaveURL(/prechat$/);
  // The link must not stay behind the preparation screen in the history, or going back would open
  // the conversation again.
  await page.goBack();
  await expect(page).toHaveURL(/home$/);
  await page.reload();
  // The address says home even before the reload is through. Waiting for the tab makes sure that
  // the app has started and had its chance to move elsewhere.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(page).toHaveURL(/home$/);
});

test('a window that becomes too narrow for the header bar gets its tabs', async ({
  page,
  services,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await signInNewLearner(page, services);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeHidden();
  await page.getByRole('banner').getByRole('link', { name: 'Progress' }).press('Enter');
  await expect(page).toHaveURL(/progress$/);
  await page.getByRole('banner').getByRole('link', { name: 'Account' }).press('Enter');
  // The covered tabs lie between the bar and the open one.
  await expect(button(page, 'Account Settings')).toBeVisible();
  // press() has put the focus on the Account link, so this single Tab starts from there and must
  // skip every control of the covered screens.
  await page.keyboard.press('Tab');
  await expect(button(page, 'Account Settings')).toBeFocused();
  await page.goBack();
  await expect(page).toHaveURL(/progress$/);

  // The page is not loaded again, so the running app has to swap the bar for the tabs by itself.
  await page.setViewportSize({ width: 900, height: 800 });
  await expect(page.getByRole('banner')).toBeHidden();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page).toHaveURL(/home$/);

  await page.setViewportSize({ width: 320, height: 800 });
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(button(page, 'Account Settings')).toBeInViewport({ ratio: 1 });
});

test('below the bar of a phone, the invitation to the phone app can be read and closed', async ({
  page,
}) => {
  // A CDP session exists only in Chromium, so this test can't run in another browser.
  const browser = await page.context().newCDPSession(page);
  const insets = { top: 47, topMax: 47 };
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets });
  await page.goto('/');
  const top = async () => (await button(page, 'Get it').boundingBox())?.y;
  // The comparison is strict: with an inset of 47 pixels, a button that starts at 47 still fails.
  await expect.poll(top).toBeGreaterThan(insets.top);
  await button(page, 'Close').click();
  await expect(button(page, 'Get it')).toBeHidden();
});

test('without the database the learner hears why, and goes on when it is back', async ({
  page,
  services,
}) => {
  await signInNewLearner(page, services);
  const database = /google\.firestore/;
  // The block has to stand before the reload, or the new page could reach the database first and
  // show no alert.
  await page.route(database, (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('alert')).toContainText('check your internet connection');
  // Lifted only after the alert was seen, and without a reload: the page must find the way back on
  // its own. The database client pauses between attempts, so the tab gets more time than usual.
  await page.unroute(database);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible({ timeout: 40_000 });
});

test('the theme that someone chose is there from the first moment of the next visit', async ({
  page,
}) => {
  await page.goto('/ui');
  await page.getByRole('switch', { name: 'Dark theme' }).click();
  await expect(page.getByRole('switch', { name: 'Dark theme' })).toBeChecked();

  const ground = () => page.evaluate(() => getComputedStyle(document.body).backgroundColor);
  // Without its scripts the app can't set the theme later, so the colour read below comes from
  // what the page itself brings along.
  await page.route('**/*.js', (route) => route.abort());
  await page.reload();
  expect(await ground()).toBe('rgb(20, 22, 31)');
  await page.unroute('**/*.js');
  // Runs before the page's own scripts, but only from the next load on. Whenever a class changes
  // while the root element is not dark, it logs an error, and consoleErrors turns that into a
  // failure.
  await page.addInitScript(() => {
    new MutationObserver(() => {
      if (!document.documentElement.classList.contains('dark')) console.error('A flash of light');
    }).observe(document, { subtree: true, attributeFilter: ['class'] });
  });
  await page.reload();
  await page.getByRole('switch', { name: 'Dark theme' }).waitFor();
  await expect(page.getByRole('switch', { name: 'Dark theme' })).toBeChecked();
});

test('the theme follows the device until the learner has chosen one', async ({ page }) => {
  const darkTheme = page.getByRole('switch', { name: 'Dark theme' });
  await page.emulateMedia({ colorScheme: 'dark' });
  await page.goto('/ui');
  await darkTheme.waitFor();
  await expect(darkTheme).toBeChecked();
  // Nothing was chosen in this fresh browser context, so the change must reach the open page
  // without a reload.
  await page.emulateMedia({ colorScheme: 'light' });
  await expect(darkTheme).not.toBeChecked();
});

test('a screen whose code does not arrive says so, and the others go on', async ({
  page,
  services,
}) => {
  const laterCode = /(laterScreens|Icons)-\w+\.js/;
  await page.route(laterCode, (route) => route.abort());
  await signInNewLearner(page, services);
  await page.getByRole('tab', { name: 'Progress' }).click();
  await expect(page.getByRole('alert')).toContainText('check your internet connection');

  await page.unroute(laterCode);
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByRole('button', { name: 'Account Settings' })).toBeVisible();
});

test('terms whose code did not arrive are asked for again', async ({ page }) => {
  // The first two requests fail and later ones pass, so the route needs no lifting.
  await page.route(/LegalModal-\w+\.js/, (route) => route.abort(), { times: 2 });
  await page.goto('/');
  await button(page, 'Try it without an Account').click();
  // Until they come, the visitor can't go on.
  await expect(page.getByRole('dialog')).toContainText('check your internet connection');
  await acceptTerms(page);
});

test('a page that misses a file loads the new version, over no text and once', async ({ page }) => {
  await page.route('/', async (route) => {
    // Only requests made by the page's scripts get the changed answer. Real page loads pass
    // through, so the running page keeps its old file names and differs from what it fetches.
    if (route.request().resourceType() !== 'fetch') return route.continue();
    const response = await route.fetch();
    // For example, app.js" becomes app.js?new", which looks like a version with other files.
    const newPage = (await response.text()).replaceAll('.js"', '.js?new"');
    // The host's own script is no part of the version.
    const body = newPage.replace('</head>', '<script defer src="/blocked.js"></script></head>');
    await route.fulfill({ response, body });
  });
  await page.route(/(replaced|blocked)\.js/, (route) => route.abort());
  const missFile = async () => {
    // The tag's request is aborted, so the promise rejects. That is the missed file wanted here,
    // hence the empty catch.
    await page.addScriptTag({ url: '/_expo/replaced.js' }).catch(() => {});
    await page.waitForTimeout(1500);
  };
  let loads = 0;
  page.on('load', () => {
    loads += 1;
  });

  await page.goto('/');
  const email = page.getByPlaceholder('name@example.com');
  await email.fill('ada');
  await missFile();
  // The half-typed address would be lost in a reload, so the page has to wait. Clearing the field
  // is enough to let it go on.
  expect(loads).toBe(1);
  await email.clear();
  await expect.poll(() => loads).toBe(2);
  // The fetched page still names other files than the loaded one. An app that reloaded at each
  // difference would go round in circles; the count must stay at 2.
  await missFile();
  expect(loads).toBe(2);
});
