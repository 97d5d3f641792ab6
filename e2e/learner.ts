import { expect, type Page } from './fixtures';

export const PASSWORD = 'secret1';

export type Services = { address: string; backendPort: number };

/** Sends JSON to the services, as a learner with a token, and gives their answer. */
export async function post(address: string, body: object, token = '') {
  const response = await fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`${address} answers ${response.status}`);
  return response.json();
}

/** Makes a learner with a confirmed address and a record of their own; gives their address. */
export async function createLearner(
  { address, backendPort }: Services,
  language: string,
  knownLanguage = 'enUS',
): Promise<string> {
  const email = `ada-${Math.random().toString(36).slice(2)}@example.com`;
  const account = (call: string, body: object) =>
    post(`${address}/identitytoolkit.googleapis.com/v1/accounts:${call}`, body);

  const { idToken } = await account('signUp', { email, password: PASSWORD });
  await account('sendOobCode', { requestType: 'VERIFY_EMAIL', idToken });
  const outbox = await (await fetch(`${address}/outbox`)).text();
  await account('update', { oobCode: new RegExp(`${email}[^#]*#([^"]+)`).exec(outbox)?.[1] });

  const backend = `http://localhost:${backendPort}/talvora-local/europe-west1/apiv3`;
  const languages = { knownLanguage, mainLanguage: language };
  await post(`${backend}/v3/user/account`, languages, idToken);
  return email;
}

/** The id that the browser keeps for whoever is signed in. */
export const userId = (page: Page) =>
  page.evaluate(() => {
    const [, user] = Object.entries(localStorage).find(([key]) => key.includes(':authUser:')) ?? [];
    return JSON.parse(user).uid as string;
  });

export async function acceptTerms(page: Page) {
  const agree = page.getByRole('checkbox', { name: 'I agree' });
  const next = page
    .getByRole('dialog', { name: /Terms of Service/ })
    .getByRole('button', { name: 'Continue', exact: true });
  await expect(next).toBeDisabled({ timeout: 30_000 });
  await agree.click();
  await next.click();
  await expect(agree).toBeHidden();
}

/**
 * Signs a new learner in, who then stands on the home screen. Gives their address. The device has
 * shown the tutorial, which would otherwise cover a big screen.
 */
export async function signInNewLearner(page: Page, services: Services, language?: string) {
  await page.addInitScript(() => {
    if (location.protocol === 'http:') localStorage.setItem('wasOnboardingSheetShown', 'true');
  });
  return signInOnNewDevice(page, services, language);
}

export async function signInOnNewDevice(page: Page, services: Services, language = 'esES') {
  const email = await createLearner(services, language);
  await page.goto('/');
  await page.getByText('Log in', { exact: true }).click();
  await page.getByPlaceholder('name@example.com').fill(email);
  await page.getByPlaceholder('Password').fill(PASSWORD);
  await page.getByTestId('loginButton').click();
  await acceptTerms(page);
  await page.waitForURL(/home/);
  return email;
}

/** Follows the link of the newest mail to this address, in a tab of its own. */
export async function followMail(page: Page, services: { address: string }, email: string) {
  const tab = await page.context().newPage();
  await tab.goto(`${services.address}/outbox`);
  const mails = tab.getByRole('article').filter({ hasText: email });
  const numberOfMails = await mails.count();
  await mails.first().getByRole('link').click();
  await expect(tab).not.toHaveURL(/outbox|#/);
  return { tab, numberOfMails };
}
