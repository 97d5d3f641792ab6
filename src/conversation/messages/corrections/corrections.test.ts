import { getCorrectionDiff } from './correctionDiff';
import { getExplanationPoints, getVerdict } from './verdicts';

const signs = { plain: '', added: '*', removed: '~' };

/** Added pieces in stars, struck ones in tildes. */
const show = (original: string, correction: string) =>
  getCorrectionDiff(original, correction)
    .map(({ text, look }) => signs[look] + text + signs[look])
    .join('');

test.each([
  ['I like tea.', 'I like tea.', 'I like tea.'],
  ['I drinks tea.', 'I drink tea.', 'I *drink* tea.'],
  ['I like the tea.', 'I like tea.', 'I like ~the~ tea.'],
  ['I like tea', 'I like green tea', 'I like *green *tea'],
  ['Where are you.', 'Where are you?', 'Where are you?'],
  ['Hello world', 'Hello, world', 'Hello, world'],
  ['I am go the home', 'I am going back home', 'I am *going back* home'],
  ['the I go', 'I go back there', 'I go *back there*'],
  ['Я идёшь домой', 'Я иду домой', 'Я *иду* домой'],
  ['Θέλω τον καφές', 'Θέλω τον καφέ', 'Θέλω τον *καφέ*'],
  ['我想喝茶了', '我想喝咖茶', '我想喝*咖*茶~了~'],
  ['저는 커피를 좋아해', '저는 커피를 좋아해요', '저는 커피를 *좋아해요*'],
  ["I don't knows", "I don't know", "I don't *know*"],
])('the difference between "%s" and "%s" reads well', (original, correction, shown) => {
  expect(show(original, correction)).toBe(shown);
});

test.each([
  ['•One • • two•', ['One', 'two']],
  ['Just this', ['Just this']],
  ['', []],
])('an explanation "%s" is cut into its points', (explanation, points) => {
  expect(getExplanationPoints(explanation)).toEqual(points);
});

test('a verdict of a later version reads as a suggestion', () => {
  expect(getVerdict('ok')).toMatchObject({ textKey: 'suggestion', hasSuggestion: true });
  expect(getVerdict('correct')).toMatchObject({ textKey: 'success', hasSuggestion: false });
});
