/*
 * Takes visitors and learners through sign-up, login, password reset and sign-out, with the
 * failures that can happen on the way. The helpers chain: signUp ends on the screen that asks to
 * verify the address, and confirmAddress goes on from there to the home screen. Accounts get
 * random addresses, so that no test meets the account of another. Several tests cut the connection
 * or hold answers back on purpose, and the hook after each test takes the errors that this causes
 * out of consoleErrors.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { acceptTerms, followMail, PASSWORD, userId } from './learner';

const newAddress = () => `ada-${Math.random().toString(36).slice(2)}@example.com`;

/**
 * A Locator is accepted too, so that a test can mean the field in a dialog and not the one on the
 * page behind it.
 */
const emailField = (page: Page | Locator) => page.getByPlaceholder('name@example.com');
const passwordField = (page: Page) => page.getByPlaceholder('Password');
const verification = (page: Page) => page.getByRole('heading', { name: 'Verify your email' });
const problem = (page: Page) => page.getByRole('alert');

/**
 * Presses whichever of the two buttons the form shows, so it serves for sign-up and for login.
 * Without a password it types the one that signUp registers; tests that want a refusal pass
 * another.
 */
async function submit(page: Page, { email, password = PASSWORD }: Record<string, string>) {
  await emailField(page).fill(email ?? '');
  await passwordField(page).fill(password);
  await page.getByTestId(/^(signup|login)Button$/).click();
}

/**
 * Leaves the page signed in, with the terms accepted and the address not yet confirmed. Tests that
 * need the form again press signOut next.
 */
async function signUp(page: Page, email: string) {
  await page.goto('/');
  await submit(page, { email });
  await acceptTerms(page);
  await expect(verification(page)).toBeVisible();
}

/**
 * Needs the page on the verification screen. The link from the mail is used in a tab of its own,
 * and the page is then told to look again.
 */
async function confirmAddress(page: Page, services: { address: string }, email: string) {
  const { tab } = await followMail(page, services, email);
  await expect(tab.getByRole('status')).toContainText('is confirmed');
  await tab.close();
  await page.getByRole('button', { name: 'Check status' }).click();
  await expect(page).toHaveURL(/home/);
}

/** Whether a press on the middle of the button would reach it now, and not what lies over it. */
const takesPress = (button: Locator) =>
  button.evaluate((element) => {
    // A button at x 20 that is 100 wide is asked at 70. An element also contains itself, so the
    // button and the text inside it both count, while something that lies on top does not.
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

/** The browser reports every refusal and every lost connection; these tests provoke them. */
test.afterEach(({ consoleErrors }) => {
  const expected =
    /Failed to load resource|fetchfromApi to|proficiency|auth\/|trial could not start|Request Timeout/;
  // What matches no pattern stays in the list, so an error that these tests don't provoke isn't
  // lost.
  const others = consoleErrors.filter((text) => !expected.test(text));
  // The same array is emptied and refilled, since whoever else holds it would not see a new one.
  consoleErrors.splice(0, consoleErrors.length, ...others);
});

test('a visitor tries it without an account, signs up and stays the same person', async ({
  page,
  services,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Try it without an Account' }).dblclick();
  await expect(page).toHaveURL(/prechat/);
  await acceptTerms(page);
  // The id is compared after the sign-up and again after the confirmation, as either step could
  // put another account in the visitor's place.
  const visitor = await userId(page);
  expect(visitor).toBeTruthy();

  const email = newAddress();
  await page.goto('/signup');
  await submit(page, { email });
  await expect(verification(page)).toBeVisible();
  expect(await userId(page)).toBe(visitor);
  await confirmAddress(page, services, email);
  expect(await userId(page)).toBe(visitor);
});

test('each mistake is put into words, and nothing typed is lost', async ({ page, context }) => {
  const email = newAddress();
  await signUp(page, email);
  await page.getByTestId('signOut').click();

  await passwordField(page).fill('abc');
  // With a name alone, toHaveAttribute asks that the attribute is there, whatever its value.
  await expect(page.getByText('6 characters. Includes a number')).toHaveAttribute('aria-live');
  // This password has the length and the number that the hint asks for, so the refusal can only be
  // about the address.
  await submit(page, { email, password: 'another1' });
  await expect(problem(page)).toHaveText(/already in use/);
  // Seven letters without a number, with a fresh address: now it is the password that is refused.
  await submit(page, { email: newAddress(), password: 'letters' });
  await expect(problem(page)).toHaveText(/incorrect/);
  await page.getByTestId('switchToLogin').click();
  // The message has to go with the form. If it stayed, the next check for "incorrect" would pass
  // on the old text.
  await expect(problem(page)).toBeHidden();
  await emailField(page).fill(email);
  await passwordField(page).fill('another1');
  await passwordField(page).press('Enter');
  await expect(problem(page)).toHaveText(/incorrect/);

  await context.setOffline(true);
  await submit(page, { email });
  await expect(problem(page)).toHaveText(/unknown error/);
  await context.setOffline(false);
  await expect(emailField(page)).toHaveValue(email);
  // Only the button is pressed, with the fields as the failed attempt left them, so the login
  // succeeds only if both were kept.
  await page.getByTestId('loginButton').dblclick();
  await expect(verification(page)).toBeVisible();
});

test('after a late refusal the button takes the next press at once', async ({ page }) => {
  // The refusal comes 100 ms late, when the form is already waiting for its answer.
  await page.route('**/accounts:signUp*', async (route) => {
    await page.waitForTimeout(100);
    await route.abort();
  });
  await page.goto('/');
  await submit(page, { email: newAddress() });
  await expect(problem(page)).toHaveText(/unknown error/);
  await emailField(page).focus();
  // The question is put once, without a retry. A click would wait until the button was free, and
  // so hide the very delay that this test looks for.
  expect(await takesPress(page.getByTestId('signupButton'))).toBe(true);
});

test('without a connection the trial says so and starts at the second press', async ({
  page,
  context,
}) => {
  await page.goto('/');
  const tryIt = page.getByRole('button', { name: 'Try it without an Account' });
  await expect(tryIt).toBeVisible();
  await context.setOffline(true);
  await tryIt.click();
  await expect(problem(page)).toHaveText(/unknown error/);
  await context.setOffline(false);
  await tryIt.click();
  await expect(page).toHaveURL(/prechat/);
});

test('without a connection neither the terms nor the check of the address hold anyone up', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await submit(page, { email: newAddress() });
  await expect(page.getByText('Verification email sent')).toBeVisible();
  // The mail and the terms must both have arrived before the connection goes, since the test is
  // about answering them without one.
  await expect(page.getByRole('checkbox', { name: 'I agree' })).toBeVisible();
  await context.setOffline(true);
  await acceptTerms(page);
  await page.getByRole('button', { name: 'Check status' }).dblclick();
  await expect(page.getByText('please try again later')).toBeVisible();
  await expect(verification(page)).toBeVisible();
});

test('coming back from the inbox sends no second mail, asking for it does', async ({
  page,
  services,
}) => {
  const email = newAddress();
  await signUp(page, email);
  await page.reload();
  await expect(verification(page)).toBeVisible();
  await page.getByRole('button', { name: 'Resend Email' }).click();
  await page.getByRole('button', { name: "I'll check the spam" }).click();
  await expect(page.getByText('Verification email sent')).toBeVisible();
  const { numberOfMails } = await followMail(page, services, email);
  // One mail comes from the sign-up and one from the button. A third would mean that the reload
  // had sent its own.
  expect(numberOfMails).toBe(2);
});

test('whoever leaves before the address is checked is not followed by the answers', async ({
  page,
}) => {
  // The function given to a Promise runs at once, so answer is already the real resolve when the
  // test calls it. Until then the requests caught below wait for hasLeft.
  let answer = () => {};
  const hasLeft = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Set before the sign-up, so that no matching request of the page slips through early.
  await page.route(/veritaserum|securetoken/, async (route) => {
    await hasLeft;
    await route.continue();
  });
  await signUp(page, newAddress());
  await page.getByRole('button', { name: 'Check status' }).click();
  await page.getByTestId('signOut').click();
  await emailField(page).fill('somebody@else');
  // The waits begin before answer lets the requests go, as waitForResponse misses what came before
  // its call.
  const answers = [/veritaserum/, /securetoken/].map((address) => page.waitForResponse(address));
  answer();
  await Promise.all(answers);
  // That nothing happens can't be waited for, so the late answers get half a second to show an
  // effect.
  await page.waitForTimeout(500);
  await expect(page.getByText('Verification email sent')).toBeHidden();
  await expect(emailField(page)).toHaveValue('somebody@else');
});

test('a forgotten password is replaced through a mail', async ({ page, context, services }) => {
  const email = newAddress();
  await signUp(page, email);
  await page.getByTestId('signOut').click();
  await page.getByTestId('switchToLogin').click();
  await page.getByRole('button', { name: 'Forgot your password?' }).click();

  const dialog = page.getByRole('dialog');
  await expect(dialog.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await emailField(dialog).fill(email);
  await context.setOffline(true);
  await dialog.getByRole('button', { name: 'Submit' }).click();
  await expect(problem(page)).toHaveText(/unknown error/);
  await context.setOffline(false);
  // Enter sends what the field still holds, so the address must have survived the failed attempt.
  await emailField(dialog).press('Enter');
  await expect(dialog).toContainText(`A reset link was sent to ${email}`);
  await dialog.getByRole('button', { name: 'Close' }).click();

  const { tab } = await followMail(page, services, email);
  await tab.getByLabel('New password').fill('changed2');
  await tab.getByRole('button', { name: 'Save' }).click();
  await expect(tab.getByRole('status')).toContainText('is saved');
  await tab.close();

  // The old password is tried first, to show that it has stopped working.
  await submit(page, { email });
  await expect(problem(page)).toHaveText(/incorrect/);
  await submit(page, { email, password: 'changed2' });
  // The mail has proved the address.
  await expect(page).toHaveURL(/home/);
});

test('a second tab follows when the first signs out', async ({ page, context }) => {
  const email = newAddress();
  await signUp(page, email);
  // Pages of one context share their storage, so this tab is signed in without a login. It is
  // never reloaded, so the sign-out has to reach it by itself.
  const second = await context.newPage();
  await second.goto('/');
  await expect(verification(second)).toBeVisible();
  await page.getByTestId('signOut').click();
  await expect(emailField(page)).toBeVisible();
  await expect(emailField(second)).toBeVisible();
});

test('who has signed up by e-mail stays it when Google answers after all', async ({
  page,
  context,
}) => {
  await page.goto('/');
  // The wait starts before the click, or the new page could open while nobody listens.
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  const google = await opened;
  const email = newAddress();
  await submit(page, { email });
  await acceptTerms(page);
  await google.getByLabel('Another address').fill(newAddress());
  // This request must not come. The wait gives up after two seconds, and its rejection is what
  // lets the test pass.
  const signIn = page.waitForRequest(/signInWithIdp/, { timeout: 2000 });
  await google.getByRole('button', { name: 'Sign in' }).click();
  await expect(signIn).rejects.toThrow('Timeout');
  await expect(page.getByText(email)).toBeVisible();
});

test('a test person signs in where Google would ask, and accepts terms that have changed', async ({
  page,
  context,
  services,
}) => {
  await page.goto('/');
  const signIn = page.getByRole('button', { name: 'Continue with Google' });
  const cancelled = context.waitForEvent('page');
  await signIn.click();
  // Cancelling has to free the button, which is then used for the real sign-in.
  await (await cancelled).getByRole('link', { name: 'Cancel' }).click();
  await expect(signIn).toBeEnabled();

  const opened = context.waitForEvent('page');
  await signIn.click();
  const google = await opened;
  await expect(google.getByText('not Google')).toBeVisible();
  await google.getByLabel('Another address').fill(newAddress());
  await google.getByRole('button', { name: 'Sign in' }).click();
  await acceptTerms(page);
  await expect(page).toHaveURL(/home/);

  const connections: string[] = [];
  page.on('request', (request) => {
    const url = request.url();
    // A request with a number as RID and no SID opens a new session of the database's channel.
    // Later requests name their session, so they are not counted.
    if (/Listen.channel.*&RID=\d/.test(url) && !url.includes('&SID=')) connections.push(url);
  });
  await page.reload();
  await expect(page).toHaveURL(/home/);
  await expect(page.getByRole('checkbox', { name: 'I agree' })).toBeHidden();

  const terms = await context.newPage();
  await terms.goto(`${services.address}/terms-of-service`);
  expect(connections, "the database's connections since the start").toHaveLength(1);
  // The app is reloaded only after this page has loaded again, or it might still find the old
  // terms.
  const changed = terms.waitForEvent('load');
  await terms.getByRole('button', { name: 'Change it now' }).click();
  await changed;
  await page.reload();
  await acceptTerms(page);
});
