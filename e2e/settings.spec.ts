/*
 * Tests the account tab and its settings against running services: the counts, language and level,
 * credentials, signing out and deleting the account. Most of the setup goes through
 * signInPractised, which leaves the page on the account tab. What the page claims is then checked
 * from outside with canSignIn, which tries an address and password directly at the sign-in
 * service. Requests are cut off or held back with routes to provoke failures, and the hook after
 * each test removes the console errors that this causes.
 */
import type { Request } from '@playwright/test';
import { expect, type Page, test } from './fixtures';
import { followMail, PASSWORD, post, type Services } from './learner';
import { signInWithProgress } from './progress';
import { button } from './talk';

/**
 * The settings have two buttons of the same name: the first saves name, address and password, the
 * last saves the languages. Both helpers depend on that order.
 */
const saveCredentials = (page: Page) => button(page, 'Save settings').first().click();
const saveLanguages = (page: Page) => button(page, 'Save settings').last().click();
const accountTab = (page: Page) => page.getByRole('tab', { name: 'Account' });
/**
 * A number and its label are matched as one text without a space between them, as in "3words
 * used".
 */
const figure = (page: Page, text: string) => page.getByText(text, { exact: true }).first();

/** A learner who has been placed in Spanish and has held some conversations. */
async function signInPractised(page: Page, services: Services) {
  const learner = await signInWithProgress(page, services);
  // Written under a dotted key, so entries for other languages in skillMetadata are left alone.
  const entry = { activeLevel: 'A1', chatsFinished: 3, lowestActivePackIndex: 0, activeSkills: {} };
  await learner.changeRecord({ 'skillMetadata.esES': entry });
  await accountTab(page).click();
  return learner;
}

async function choose(page: Page, select: string, option: string) {
  await page.getByRole('button', { name: select }).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
}

/**
 * Expects the dialog to be open already. A wrong password leaves it open, so this can be called
 * again without saving again.
 */
async function confirmWith(page: Page, password: string) {
  const dialog = page.getByRole('dialog', { name: 'Reauthentication Needed' });
  await dialog.getByPlaceholder('Password').fill(password);
  await dialog.getByRole('button', { name: 'Continue' }).click();
}

/**
 * Gives false for whatever makes the request fail, not just for a refused password.
 */
const canSignIn = ({ address }: Services, email: string, password: string) =>
  post(`${address}/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword`, {
    email,
    password,
  }).then(
    () => true,
    () => false,
  );

/** New projects tell nobody which addresses they know, and want a new one confirmed before it counts. */
const hideAddresses = ({ address }: Services, enableImprovedEmailPrivacy: boolean) =>
  fetch(`${address}/emulator/v1/projects/talvora-local/config`, {
    method: 'PATCH',
    body: JSON.stringify({ emailPrivacyConfig: { enableImprovedEmailPrivacy } }),
  });

/** The browser reports the refusals that these tests provoke. */
test.afterEach(({ consoleErrors }) => {
  const expected = /Failed to load resource|fetchfromApi to|auth\/|not deleted|not be saved/;
  const others = consoleErrors.filter((text) => !expected.test(text));
  consoleErrors.splice(0, consoleErrors.length, ...others);
});

test('the account tab counts what was reached in the language that is being learnt', async ({
  page,
  services,
}) => {
  const learner = await signInPractised(page, services);
  await page.getByRole('tab', { name: 'Home' }).click();
  await learner.meetWords(['amigos']);
  // A word counts as mastered above 0.8, so "nearly" stays out and "known" is the one that counts.
  // Together with "amigos" they make three words used. Likewise the skill at 0.999 is not
  // mastered, and the one at 1 is.
  await learner.practiseWord('nearly', 0.8);
  await learner.practiseWord('known', 0.81);
  await learner.practiseSkill('4832d490', 1);
  await learner.practiseSkill('a68eefcc', 0.999);
  await accountTab(page).click();
  for (const text of ['1skills mastered', '1words mastered', '3words used']) {
    await expect(figure(page, text)).toBeVisible();
  }

  await page.getByRole('button', { name: /currently studying/ }).click();
  await page.getByRole('button', { name: 'Danish' }).click();
  // The counts belong to one language: after the switch to Danish the three Spanish words no
  // longer show.
  await expect(page.getByRole('button', { name: /^Danish.*currently studying/ })).toBeVisible();
  await expect(figure(page, '0words used')).toBeVisible();
});

test('level, language and theme outlast a reload; feedback arrives; signing out forgets', async ({
  page,
  services,
}) => {
  // Triples the time limit for this long path through several saves, a reload and a second
  // sign-in.
  test.slow();
  const { email } = await signInPractised(page, services);
  await button(page, 'Account Settings').click();
  await choose(page, 'Choose your language level', 'Competent');
  // The next press asks again for the level's first chat.
  await page.route('**/v3/chat/**', (route) => route.abort());
  await saveLanguages(page);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.unroute('**/v3/chat/**');
  // Waiting starts before the press, or a quick response could be over before anyone listens.
  const chat = page.waitForResponse((response) => response.url().endsWith('/magicWoods'));
  await saveLanguages(page);
  expect((await chat).ok()).toBe(true);
  await expect(page.getByText('Saved!')).toBeVisible();

  await choose(page, 'Pick a language to learn', 'French');
  await expect(page.getByText('Choose your language level')).toBeHidden();
  await saveLanguages(page);
  await expect(page.getByText('Saved!')).toBeVisible();
  await page.getByRole('switch', { name: 'Night Mode' }).click();

  // Loads the app afresh, so what shows from here on was stored and is not left over in memory.
  await page.goto('/account');
  await button(page, 'Account Settings').click();
  await expect(page.getByRole('switch', { name: 'Night Mode' })).toBeChecked();
  // The level is kept for each language: it was hidden for French, and Spanish brings "Competent"
  // back.
  await choose(page, 'Pick a language to learn: French', 'Spanish');
  await expect(button(page, 'Choose your language level: Competent')).toBeVisible();

  await button(page, 'Send Feedback').click();
  await page.getByPlaceholder('I appreciate that...').fill('the tutor');
  await page.getByRole('radio', { name: 'Very disappointed' }).click();
  await button(page, 'Submit').click();
  await expect(page.getByRole('dialog')).toBeHidden();

  await button(page, 'Logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByRole('heading', { name: 'Welcome' })).toBeVisible();
  // The stored value is JSON, so the quotation marks are part of it. A missing entry passes as
  // well.
  expect(await page.evaluate(() => localStorage.getItem('themeNew'))).not.toBe('"dark"');

  await page.getByText('Log in', { exact: true }).click();
  await page.getByPlaceholder('name@example.com').fill(email);
  await page.getByPlaceholder('Password').fill(PASSWORD);
  await page.getByTestId('loginButton').click();
  await expect(page).toHaveURL(/home$/);
});

// Makes two tests, one for each way of changing an address; the ending of the title keeps their
// names apart.
for (const needsMail of [true, false]) {
  test(`a name changes at once; address and password after the old password${needsMail ? ' and a mail' : ''}`, async ({
    page,
    services,
  }) => {
    // The setting belongs to the whole project and outlasts a test, so each run sets it
    // explicitly, also when it is to be off.
    await hideAddresses(services, needsMail);
    const { email } = await signInPractised(page, services);
    await button(page, 'Account Settings').click();
    await page.getByRole('textbox', { name: 'First Name' }).fill('Grace');
    // A new password that is not repeated does not stop the name from being saved, and it stays in
    // its field. The name alone also needs no old password.
    await page.getByPlaceholder('New Password', { exact: true }).fill('unrepeated2');
    await saveCredentials(page);
    await expect(page.getByText('Saved!')).toBeVisible();
    await expect(page.getByPlaceholder('New Password', { exact: true })).toHaveValue('unrepeated2');
    await page.goBack();
    await expect(page.getByRole('heading', { name: 'Grace' })).toBeVisible();

    await button(page, 'Account Settings').click();
    const newEmail = `new-${email}`;
    await page.getByRole('textbox', { name: 'Email' }).fill(newEmail);
    await page.getByPlaceholder('New Password', { exact: true }).fill('another2');
    await page.getByPlaceholder('Repeat new password').fill('another2');
    await saveCredentials(page);
    await confirmWith(page, 'wrong123');
    // Accepts either word order, as in "wrong password" or "password is incorrect".
    await expect(
      page
        .getByRole('dialog')
        .getByText(/password.*(wrong|incorrect)|(wrong|incorrect).*password/i),
    ).toBeVisible();
    // Neither the unrepeated password nor the change refused just now may have reached the
    // account.
    expect(await canSignIn(services, email, PASSWORD)).toBe(true);
    await confirmWith(page, PASSWORD);
    await expect(page.getByText('Saved!')).toBeVisible();
    // Goes by what the service does, not by needsMail. If the new address does not work yet, the
    // old one must stay in force with the new password already valid, until the link in the mail
    // is followed.
    if (!(await canSignIn(services, newEmail, 'another2'))) {
      await expect(page.getByText(`in the email we sent to ${newEmail}`)).toBeVisible();
      await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue(email);
      expect(await canSignIn(services, email, 'another2')).toBe(true);
      await followMail(page, services, email);
    }
    // Asks repeatedly, since the new address may take a moment to count.
    await expect.poll(() => canSignIn(services, newEmail, 'another2')).toBe(true);
  });
}

test('a refused deletion says so and keeps the learner signed in; the next one ends it all', async ({
  page,
  services,
}) => {
  const { email } = await signInPractised(page, services);
  await button(page, 'Account Settings').click();
  // Cuts off the deletion itself, not the password check before it, so the learner gets past the
  // dialog and the account must survive.
  await page.route('**/v3/user/account', (route) => route.abort());
  await button(page, 'Delete Account').click();
  await confirmWith(page, PASSWORD);
  await expect(page.getByText(/^An error occur/)).toBeVisible();
  await button(page, 'Ok').click();
  expect(await canSignIn(services, email, PASSWORD)).toBe(true);

  await page.unroute('**/v3/user/account');
  await button(page, 'Delete Account').click();
  await confirmWith(page, PASSWORD);
  await expect(page.getByRole('heading', { name: 'Welcome' })).toBeVisible();
  expect(await canSignIn(services, email, PASSWORD)).toBe(false);
});

test('a deletion that is called off while the password is checked never happens', async ({
  page,
  services,
}) => {
  const { email } = await signInPractised(page, services);
  await button(page, 'Account Settings').click();
  let answer = () => {};
  // The function given to a Promise runs at once, so answer already holds the real resolve when
  // the route is set up.
  const isCalledOff = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/accounts:signInWithPassword*', async (route) => {
    // Keeps the password check open until answer is called, which leaves time to close the dialog
    // in between.
    await isCalledOff;
    await route.continue();
  });
  await button(page, 'Delete Account').click();
  await confirmWith(page, PASSWORD);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  const isDeletion = (request: Request) => request.method() === 'DELETE';
  // Starts listening before the check is let through, so a deletion sent straight afterwards would
  // be noticed.
  const deletion = page.waitForRequest(isDeletion, { timeout: 2000 });
  answer();
  // Here the timeout is the success: two seconds went by without a DELETE request.
  await expect(deletion).rejects.toThrow('Timeout');
  expect(await canSignIn(services, email, PASSWORD)).toBe(true);
});
