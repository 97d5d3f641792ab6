import { isWriting } from './isWriting';

const held = { ctrlKey: false, altKey: false, metaKey: false };

test.each([
  ['letters, signs and blanks', ['s', 'S', 'ñ', 'Ж', 'ㅎ', 'لا', '¿', '1', ' '], {}, true],
  ['what begins a letter', ['Dead', 'Process'], {}, true],
  ['a sign with Option', ['¿', '¡', '@', 'Dead'], { altKey: true }, true],
  ['a menu', ['f', '1', 'Tab'], { altKey: true }, false],
  ['a command', ['c', 'v', 'Dead'], { ctrlKey: true }, false],
  ['a command on a Mac', ['c', ' '], { metaKey: true }, false],
  ['other keys', ['Enter', 'Tab', 'Shift', 'ArrowUp', 'F1', 'Unidentified'], {}, false],
])('%s: %j with %j', (_, keys, more, expected) => {
  expect(keys.filter((key) => isWriting({ ...held, ...more, key }) !== expected)).toEqual([]);
});
