/*
 * Guards the English texts against blank strings, gaps in numbered variants, repeated lines and
 * lost bold markup. The helper flattens nested groups into a plain list of strings, which most of
 * the tests then filter, count or match. The tests only read the imported object, so their order
 * does not matter. The counts in the table are exact: adding or removing a variant means changing
 * its row as well.
 */
import texts from './en/locale';

const { tutorMessages } = texts.screens.postChatStreak;
const { askFinish0Tutor, finish1User, finish6Tutor } = texts.screens.chat.index.hardcodedResponses;
const { inputPlaceholderTutor } = texts.components.ChatColumns.MessageColumn.ChatInput;

/**
 * Strings are the leaves and everything else is descended into, so { a: 'x', b: { 0: 'y' } } gives
 * ['x', 'y']. A number has no values and drops out silently, while null makes Object.values throw.
 */
function allTexts(group: object): string[] {
  return Object.values(group).flatMap((child) =>
    typeof child === 'string' ? [child] : allTexts(child),
  );
}

test('no text is empty', () => {
  expect(allTexts(texts).filter((text) => !text.trim())).toEqual([]);
});

// The screens draw by number, so a gap would show up as an empty bubble now and then.
test.each([
  ['scene suggestions', texts.helpers.sceneBuilder, 126],
  ['streak goes on', tutorMessages.streakWarmup, 18],
  ['streak begins', tutorMessages.nothingStreak, 18],
  ['streak grew', tutorMessages.streakStreak, 17],
  ['warm-up only', tutorMessages.nothingWarmup, 16],
  ['message goal reached', askFinish0Tutor, 31],
  ['learner wants to finish', finish1User, 5],
  ['last words of the tutor', finish6Tutor, 2],
  ['hints for questions', inputPlaceholderTutor, 11],
  ['praise', texts.components.ChatMessages.ChatMessage.success, 6],
  ['loading', texts.screens.postChat.loadingTexts, 5],
  ['thanks', texts.components.Modals.FeedbackModal.randomThanks, 3],
])('%s: complete', (_name, variants, count) => {
  // Named keys beside the numbered ones are ignored. Object.keys lists integer keys in ascending
  // order, so no sort is needed.
  const numbers = Object.keys(variants).filter((key) => /^\d+$/.test(key));
  // A count of 3 expects ['0', '1', '2']; with 1 missing, the keys ['0', '2'] fail, and so does an
  // extra '3'.
  expect(numbers).toEqual(Array.from({ length: count }, (_, index) => String(index)));
});

test('no two scenes and no two lines of the tutor are alike', () => {
  const topics = Object.values(texts.helpers.sceneBuilder).map((scene) => scene.about);
  // Both groups go into one list, so a line shared between them fails too. The comparison is
  // exact: texts differing only in case or spacing count as different.
  const lines = [...allTexts(tutorMessages), ...allTexts(askFinish0Tutor)];
  expect(new Set(topics).size).toBe(topics.length);
  expect(new Set(lines).size).toBe(lines.length);
});

test('the question at the message goal names both buttons in bold', () => {
  for (const question of allTexts(askFinish0Tutor)) {
    // The lazy .*? ends each match at its own closing tag; a greedy one would join both buttons
    // into a single match. The order counts, and a third bold part fails as well.
    expect(question.match(/<b>.*?<\/b>/g)).toEqual(['<b>continue</b>', '<b>review</b>']);
  }
});
