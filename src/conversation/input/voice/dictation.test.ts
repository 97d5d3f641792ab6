import { beginDictation, continueAfter, hearFinal, hearPartial, textOf } from './dictation';

test.each([
  {
    what: 'starts an empty text',
    text: '',
    partials: ['to', 'to swim'],
    shown: 'To swim',
    final: 'To swim.',
    result: 'To swim.',
  },
  {
    what: 'goes to the end where no caret is known',
    text: 'I like',
    partials: ['to', 'to swim'],
    shown: 'I like to swim',
    final: 'to swim',
    result: 'I like to swim',
  },
  {
    what: 'adds no second blank',
    text: 'I like ',
    partials: ['to swim'],
    shown: 'I like to swim',
    final: 'to swim',
    result: 'I like to swim',
  },
  {
    what: 'goes into the middle',
    text: 'I swimming',
    caret: 1,
    partials: ['really', 'really like'],
    shown: 'I really like swimming',
    final: 'Really like.',
    result: 'I really like swimming',
  },
  {
    what: 'goes in front',
    text: 'like it',
    caret: 0,
    partials: ['we'],
    shown: 'We like it',
    final: 'We.',
    result: 'We like it',
  },
  {
    what: 'keeps a last word that no partial result held',
    text: 'I swimming',
    caret: 1,
    partials: ['really'],
    shown: 'I really swimming',
    final: 'really like',
    result: 'I really like swimming',
  },
  {
    what: 'replaces what is selected',
    text: 'I hate tea',
    caret: [2, 6],
    partials: ['love'],
    shown: 'I love tea',
    final: 'Love.',
    result: 'I love tea',
  },
  {
    what: 'has no blank before a question mark',
    text: '',
    partials: ['how are you'],
    shown: 'How are you',
    final: 'How are you ?',
    result: 'How are you?',
  },
  {
    what: 'adds no blanks to Japanese',
    text: '私は',
    partials: ['泳ぐ'],
    shown: '私は泳ぐ',
    final: '泳ぐ。',
    result: '私は泳ぐ。',
  },
  {
    what: 'needs no partial result',
    text: '',
    partials: [],
    shown: '',
    final: 'Yes.',
    result: 'Yes.',
  },
])('speech $what', ({ text, caret, partials, shown, final, result }) => {
  const [start, end = start] = [caret].flat();
  const place = start === undefined ? undefined : { start, end: end ?? start };
  const heard = partials.reduce(hearPartial, beginDictation(text, place));
  expect(textOf(heard)).toBe(shown);
  expect(textOf(hearFinal(heard, final))).toBe(result);
});

test('a second utterance follows the first', () => {
  const first = hearFinal(beginDictation('', undefined), 'Hello.');
  expect(textOf(hearPartial(continueAfter(first), 'how are you'))).toBe('Hello. how are you');
});
