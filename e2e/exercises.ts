import { enUS } from '~/services/src/partner/lines/enUS';
import { esES } from '~/services/src/partner/lines/esES';
import { expect, type Page } from './fixtures';
import { button, messagesOf, microphone } from './talk';

export const exercise = (page: Page) => page.getByTestId('guidedExercise');

/** The Spanish sentence that the exercise asks for, known by its English meaning. */
async function readExercise(page: Page): Promise<string> {
  await expect(exercise(page)).toBeVisible({ timeout: 20_000 });
  const shown = await exercise(page).innerText();
  const place = enUS.learnerReplies.findIndex((text) => shown.includes(text));
  const sentence = esES.learnerReplies[place];
  if (!sentence) throw new Error(`No sentence is known for: ${shown}`);
  return sentence;
}

async function pickWords(page: Page, words: string[]) {
  for (const name of words) {
    const pool = page.getByTestId('availableWords');
    await pool.getByRole('button', { name, exact: true }).first().click();
  }
}

/** A busy machine loses parts of the voice. Then the learner reads again, or goes on when they may. */
async function readAloud(page: Page, sentence: string) {
  const said = messagesOf(page, 'learner').filter({ hasText: sentence });
  const idleMicrophone = microphone(page).and(page.locator('[aria-pressed="false"]'));
  await expect(async () => {
    if (await said.isVisible()) return;
    await idleMicrophone.or(button(page, 'Continue')).click({ timeout: 2000 });
    await expect(said).toBeVisible({ timeout: 8000 });
  }).toPass({ timeout: 60_000 });
}

/** Solves whichever exercise comes next, and gives its sentence once that is sent. */
export async function solveExercise(page: Page): Promise<string> {
  const sentence = await readExercise(page);
  const options = exercise(page).getByRole('group').getByRole('button');
  if (await page.getByTestId('availableWords').isVisible()) {
    await pickWords(page, sentence.split(' '));
    await button(page, 'Submit').dblclick();
  } else if (await microphone(page).isVisible()) {
    await readAloud(page, sentence);
  } else {
    const words: string[] = sentence.match(/\p{L}+/gu) ?? [];
    const name = (await options.allInnerTexts()).find((option) => words.includes(option));
    await options.getByText(name ?? '', { exact: true }).click();
  }
  await expect(messagesOf(page, 'learner').last()).toContainText(sentence, { timeout: 20_000 });
  return sentence;
}
