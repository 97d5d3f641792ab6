import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { toWav } from '~/services/src/speech/wav';
import { expect, type Page, test } from './fixtures';
import { signInNewLearner } from './learner';
import { withMicrophone } from './talk';

/** What the browser's test microphone hears, from the moment that it is opened. */
const voice = join(tmpdir(), `talvora-voice-${process.pid}.wav`);

test.use(withMicrophone(voice));

const sentence = 'Ich gehe heute mit meinem Hund spazieren.';
const speaker = (page: Page) => page.getByRole('button', { name: `Listen: ${sentence}` });
const microphone = (page: Page) => page.getByRole('button', { name: 'Microphone' }).last();

test.beforeEach(async ({ page, services }) => {
  await signInNewLearner(page, services);
  await page.goto('/ui');
  await page.getByRole('tab', { name: 'Speech' }).click();
});

/** Lets the microphone hear the sentence as the app has just spoken it. */
async function repeatAfter(speech: { url: string }) {
  const header = 44;
  const rate = 22_050;
  const samples = new Int16Array((await (await fetch(speech.url)).arrayBuffer()).slice(header));
  const withSilence = new Int16Array(samples.length + 10 * rate);
  withSilence.set(samples, rate / 2);
  writeFileSync(voice, toWav(withSilence, rate));
}

test('a learner hears a sentence, reads it aloud and is praised', async ({ page }) => {
  const answer = page.waitForResponse(/chatUtil\/tts/);
  await speaker(page).click();
  await expect(page.getByRole('button', { name: `Stop: ${sentence}` })).toBeVisible();
  await repeatAfter(await (await answer).json());
  await expect(speaker(page)).toBeVisible();
  // What the microphone needs is there before: in the middle of a talk a new version may have taken it away.
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('speechLibrary')),
  );

  await microphone(page).click();
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByText('Good job!')).toBeVisible({ timeout: 15_000 });
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'false');

  // The app's own voice must not pass for the learner's.
  await page.waitForTimeout(1000); // quick presses count as one
  await microphone(page).click();
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'true');
  await speaker(page).click();
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'false');
});

test('a learner is told why nobody listens, and can try again', async ({ page, consoleErrors }) => {
  await page.route(/speechToken/, (route) => route.abort());
  await microphone(page).click();
  await expect(page.getByText('Something went wrong, try again..')).toBeVisible();
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'false');
  await page.unroute(/speechToken/);
  consoleErrors.length = 0; // of the request that was cut off

  await page.evaluate(() => {
    const unplugged = new DOMException('Requested device not found', 'NotFoundError');
    navigator.mediaDevices.getUserMedia = () => Promise.reject(unplugged);
  });
  await page.waitForTimeout(1000); // quick presses count as one
  await microphone(page).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Your device does not have a microphone.');
  await dialog.getByRole('button').click();
  await page.evaluate(() => Reflect.deleteProperty(navigator.mediaDevices, 'getUserMedia'));

  await page.waitForTimeout(1000);
  await microphone(page).click();
  await expect(microphone(page)).toHaveAttribute('aria-pressed', 'true');
});
