/*
 * Drives the progress screens in a browser: the empty state of a new learner, skills and words at
 * different stages, favorites, and a whole round of practice. State is put in place through the
 * functions that signInWithProgress returns, and the tests then read it off the tabs. For the
 * practice round, hearExercises copies the backend's answer on its way to the page, and findOption
 * matches those exercises with the card on the screen, so that a test can press a right or a wrong
 * option on purpose.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signInNewLearner } from './learner';
import { signInWithProgress } from './progress';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const practice = (page: Page) => page.getByRole('button', { name: /^Practice words/ });

/** What is read out when it comes. */
const news = (page: Page) => page.locator('[aria-live=polite]');

type Exercise = { answer: string; sentenceTranslationComplete: string };

/** Gives the exercises that the backend writes, each before the page has it. */
async function hearExercises(page: Page): Promise<Exercise[]> {
  // Returned while still empty and filled by the route later, so a caller has to keep this same
  // array.
  const exercises: Exercise[] = [];
  await page.route('**/magic3', async (route) => {
    const response = await route.fetch();
    // Stored before the page gets its answer, so an exercise that can be seen is already in the
    // array.
    exercises.push(...(await response.json()));
    await route.fulfill({ response });
  });
  return exercises;
}

/** The option that fits, or one that doesn't, once one card stands alone and waits for a choice. */
async function findOption(page: Page, exercises: Exercise[], isRight: boolean) {
  const options = page.getByRole('group').getByRole('button');
  // The verdict on the previous answer has to go first, or the options of a finished card could be
  // taken for those of the next.
  await expect(news(page).getByText(/^(Correct|Try again)!$/)).toHaveCount(0);
  await expect(options).toHaveCount(3);
  const card = await page.getByRole('group').locator('..').innerText();
  const shown = (await options.allTextContents()).map((text) => text.toLowerCase());
  // The sentence alone may not tell two exercises apart, so the answer must also be among the
  // options. Case is ignored because an option may be capitalised differently from the answer.
  const exercise = exercises.find(
    ({ answer, sentenceTranslationComplete }) =>
      card.includes(sentenceTranslationComplete) && shown.includes(answer.toLowerCase()),
  );
  // With the options "casa", "país", "tiempo" and the answer "país", isRight true gives place 1,
  // and false gives place 0, the first option that differs.
  const place = shown.findIndex((text) => (text === exercise?.answer.toLowerCase()) === isRight);
  return options.nth(place);
}

test('a new learner sees the way ahead, and nothing that never ends', async ({
  page,
  services,
}) => {
  await signInNewLearner(page, services);
  await tab(page, 'Progress').click();
  await expect(page.getByRole('heading', { name: 'Newbie 1' })).toBeVisible();
  await expect(page.getByText('0/6')).toHaveCount(5);

  await tab(page, 'Vocabulary').click();
  await expect(page.getByText('There is nothing to see here yet')).toBeVisible();
  await expect(practice(page)).toBeDisabled();
  await tab(page, 'Favorites').click();
  await expect(page.getByText('You have not favorited any words yet')).toBeVisible();

  await page.goto('/prepare');
  await expect(page.getByText('There is nothing to see here yet')).toBeVisible();
  await page.getByRole('button', { name: 'Back to progress overview' }).click();
  await expect(page).toHaveURL(/progress$/);
});

test('what the learner has reached shows, and a mark belongs to its word', async ({
  page,
  services,
}) => {
  const learner = await signInWithProgress(page, services);
  // Progress of 1 completes a skill and 0.999 does not: the first makes "1/6", the second is shown
  // as "99%", cut off rather than rounded up to 100.
  await learner.practiseSkill('4832d490', 1);
  await learner.practiseSkill('a68eefcc', 0.999);
  await learner.meetWords(['amigos', 'país', 'tiempo']);
  await tab(page, 'Progress').click();
  await expect(page.getByText('1/6')).toBeVisible();
  await expect(page.getByText('99%')).toBeVisible();

  await tab(page, 'Vocabulary').click();
  await tab(page, 'Started').click();
  await page.getByRole('button', { name: /^país, / }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByText('country', { exact: true })).toBeVisible();
  await expect(dialog.getByText('Example')).toBeVisible();
  await dialog.getByRole('button', { name: 'Favorite: país' }).click();
  await dialog.getByRole('button', { name: 'Ok' }).click();

  await tab(page, 'Favorites').click();
  await page.getByRole('button', { name: /^país, / }).click();
  const star = dialog.getByRole('button', { name: 'Favorite: país' });
  await star.click();
  // The mark is taken off and set again from within the favorites, so the dialog has to stay open
  // although its word has just left that list.
  await expect(star).toHaveAttribute('aria-pressed', 'false');
  await star.click();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
  await dialog.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('button', { name: /^país, / })).toBeVisible();

  // No reload follows: the page has to take up the new language by itself. The favorite stays with
  // the Spanish word while its translation turns from "country" to "Land".
  await learner.changeRecord({ knownLanguage: 'deDE' });
  await tab(page, 'Vokabeln').click();
  await tab(page, 'Favoriten').click();
  await page.getByRole('button', { name: /^país, / }).click();
  await expect(dialog.getByText('Land', { exact: true })).toBeVisible();
  await page.goBack();
  await expect(dialog).toBeHidden();
});

test('a round of practice by mouse and keyboard, after a first attempt without the backend', async ({
  page,
  services,
  consoleErrors,
}) => {
  const learner = await signInWithProgress(page, services);
  const words = ['amigos', 'país', 'tiempo'];
  // An empty transcript with favorites: the words are marked without having been used, so they
  // start at 0 %.
  await learner.meetWords([], words);
  await tab(page, 'Progress').click();
  await tab(page, 'Vocabulary').click();
  await tab(page, 'Favorites').click();
  // A locator searches anew at each use, which is why the same one finds three words here and one
  // after the round.
  const unscored = page.getByRole('button', { name: /, 0 %$/ });
  await expect(unscored).toHaveCount(3);

  await page.route('**/magic3', (route) => route.abort());
  await practice(page).click();
  await expect(page.getByText('An error occurred')).toBeVisible();
  // Playwright asks the route added last first, so this one answers from now on although the
  // aborting route is still in place.
  const exercises = await hearExercises(page);
  await page.getByRole('button', { name: 'Try again' }).click();

  // The wait starts before the first answer is given, since a response that arrives earlier than
  // its wait would be missed.
  const report = page.waitForResponse('**/py_vocabParsing_*');
  await page.getByRole('button', { name: 'Listen', exact: true }).click();
  await (await findOption(page, exercises, false)).press('Enter');
  await expect(news(page).getByText('Try again!')).toBeAttached();
  // The keys go on in the next exercise.
  await findOption(page, exercises, true);
  await expect(news(page).getByText('Gap')).toBeAttached();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('group').getByRole('button').first()).toBeFocused();
  const bar = page.getByRole('progressbar', { name: 'Fill in the blanks' });
  // The wrong answer before has not moved the bar. Three right ones fill it, and two of three show
  // as 66, cut off rather than rounded.
  for (const percent of ['33', '66', '100']) {
    await (await findOption(page, exercises, true)).press('Enter');
    await expect(bar).toHaveAttribute('aria-valuenow', percent);
  }
  await report;
  await expect(page.getByRole('heading', { name: 'You made it!' })).toBeVisible();
  await expect(page.getByText('You just practiced 3 words.')).toBeVisible();
  // No word is being learnt yet, so there is no more, and the finished round stays.
  await page.getByRole('button', { name: 'More' }).click();
  await expect(page.getByText('There is nothing to see here yet')).toBeVisible();
  await expect(page.getByText('You just practiced 3 words.')).toBeVisible();
  await page.getByRole('button', { name: 'Back to progress overview' }).click();
  // The word that was wrong at first has gained nothing.
  await expect(page.getByRole('button', { name: /, 30 %$/ })).toHaveCount(2);
  await expect(unscored).toHaveCount(1);

  const unexpected = consoleErrors.filter((text) => !/Failed to load|magic3|exercises/.test(text));
  // Changes the fixture's array in place; assigning a new array would only rebind the local name.
  consoleErrors.splice(0, consoleErrors.length, ...unexpected);
});
