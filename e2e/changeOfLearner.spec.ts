/*
 * Checks that a change of account mixes up nothing between two learners, first when a visitor logs
 * in to an existing account, then when a second tab changes the learner while the first stands
 * still. The requests of the first case are collected from the moment of the change and searched
 * for the visitor's language. In both cases the analytics must hear nothing of the new learner
 * before the terms are accepted. logOut ends on the form where logIn can begin.
 */
import { expect, type Page, test } from './fixtures';
import {
  acceptTerms,
  createLearner,
  PASSWORD,
  type Services,
  signInNewLearner,
  userId,
} from './learner';
import { button } from './talk';

async function logIn(page: Page, email: string) {
  await page.getByText('Log in', { exact: true }).click();
  await page.getByPlaceholder('name@example.com').fill(email);
  await page.getByPlaceholder('Password').fill(PASSWORD);
  await page.getByTestId('loginButton').click();
}

async function logOut(page: Page) {
  await button(page, 'Logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
}

/** What the services of analytics have been told since then, but for what names this learner. */
async function reportsSince(time: number, { address }: Services, uid: string) {
  const reports: { time: number }[] = await (await fetch(`${address}/reports`)).json();
  // The id is looked for anywhere in the report's text, so it counts at whatever depth it stands.
  return reports.filter((report) => report.time >= time && !JSON.stringify(report).includes(uid));
}

/** Everything that the page asks the backend for or writes into the database, as text. */
function collectRequests(page: Page) {
  const requests: string[] = [];
  page.on('request', (request) => {
    // A stray percent sign would make decodeURIComponent throw, so those without two word
    // characters behind them are taken out first: "50% off" becomes "50 off", while "%22" stays
    // and is decoded.
    const text = decodeURIComponent(request.postData()?.replace(/%(?!\w\w)/g, '') ?? '');
    if (/apiv3|Write/.test(request.url())) requests.push(`${request.url()} ${text}`);
  });
  return requests;
}

test('who has tried the app and logs in finds their account as they left it', async ({
  page,
  services,
}) => {
  const email = await createLearner(services, 'frFR');
  await page.goto('/');
  await button(page, 'Try it without an Account').click();
  await acceptTerms(page);
  await expect(page).toHaveURL(/prechat/);
  await page.goto('/signup');

  const visitor = await userId(page);
  // Begins after the visitor's own requests, which rightly name English.
  const requests = collectRequests(page);
  const start = Date.now();
  await logIn(page, email);
  await expect(page.getByRole('checkbox', { name: 'I agree' })).toBeVisible();
  await expect(page.getByTestId('homeScreen')).toBeVisible();
  // Without this wait the list could still be empty, and the check below would pass without having
  // seen anything.
  await expect.poll(() => requests.join()).toContain('exploringWorlds');
  // The visitor's language was English; they had accepted the terms, the owner of the account hasn't.
  expect(requests.filter((request) => /"learnLanguage":"enUS"/.test(request))).toEqual([]);
  // Reports that name the visitor may still come in. Anything else would be about the owner, who
  // hasn't agreed yet.
  expect(await reportsSince(start, services, visitor)).toEqual([]);
});

test('a tab that slept while another learner logged in shows and touches only what is theirs', async ({
  page,
  context,
  services,
}) => {
  await signInNewLearner(page, services, 'esES');
  const next = await createLearner(services, 'frFR');
  const first = await userId(page);
  await page.goto('/accountSettings');
  await expect(button(page, 'Pick a language to learn: Spanish')).toBeVisible();
  const second = await context.newPage();
  await second.goto('/accountSettings');
  await expect(button(second, 'Logout')).toBeVisible();

  const sleep = await context.newCDPSession(page);
  await sleep.send('Debugger.enable');
  // The page's scripts stop here, so it can't react to what the second tab does until the debugger
  // is switched off.
  await sleep.send('Debugger.pause');
  const start = Date.now();
  await logOut(second);
  await logIn(second, next);
  await expect(second.getByRole('checkbox', { name: 'I agree' })).toBeVisible();
  // Has to come before the terms are accepted, since reports about the next learner are only ruled
  // out until then.
  expect(await reportsSince(start, services, first)).toEqual([]);
  await acceptTerms(second);
  await second.goto('/accountSettings');
  await second.getByRole('switch', { name: 'Night Mode' }).click();

  // The page runs on, and has to catch up with all that it missed.
  await sleep.send('Debugger.disable');
  await expect(page).toHaveURL(/home/);
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Account Settings').click();
  await expect(button(page, 'Pick a language to learn: French')).toBeVisible();
  // The switch was pressed in the other tab during the sleep, so it shows that the new learner's
  // settings have arrived here.
  await expect(page.getByRole('switch', { name: 'Night Mode' })).toBeChecked();
});
