import { isShortcut } from './shortcuts';

type Press = Parameters<typeof isShortcut>[1];

const press = (key: string, more: Partial<Press> = {}): Press => ({
  key,
  code: '',
  shiftKey: false,
  ctrlKey: false,
  altKey: false,
  metaKey: false,
  repeat: false,
  isComposing: false,
  target: { tagName: 'BODY' },
  ...more,
});

const shift = { shiftKey: true };

test.each<[string, Press, boolean]>([
  ['space', press(' '), true],
  ['enter', press('Enter'), true],
  ['enter', press('Enter', shift), false],
  ['shift+t', press('T', shift), true],
  ['shift+R', press('R', shift), true],
  ['shift+t', press('t'), false],
  ['shift+1', press('!', { ...shift, code: 'Digit1' }), true],
  ['shift+1', press('1', { code: 'Digit1' }), false],
  ['shift+1', press('"', { ...shift, code: 'Digit2' }), false],

  ['space', press(' ', { target: { tagName: 'TEXTAREA' } }), false],
  ['shift+t', press('T', { ...shift, target: { tagName: 'INPUT' } }), false],
  ['enter', press('Enter', { target: { tagName: 'DIV', isContentEditable: true } }), false],
  ['enter', press('Enter', { isComposing: true }), false],
  ['escape', press('Escape', { target: { tagName: 'TEXTAREA' } }), true],

  ['space', press(' ', { target: { tagName: 'BUTTON' } }), false],
  ['enter', press('Enter', { target: { tagName: 'DIV', role: 'button' } }), false],
  ['shift+t', press('T', { ...shift, target: { tagName: 'BUTTON' } }), true],

  ['space', press(' ', { ctrlKey: true }), false],
  ['shift+t', press('T', { ...shift, metaKey: true }), false],
  ['space', press(' ', { repeat: true }), false],
])('"%s" and %j: %s', (shortcut, event, expected) =>
  expect(isShortcut(shortcut, event, true)).toBe(expected),
);

test('after a click a button leaves Space to the shortcut, and a field does not', () => {
  const afterClick = (tagName: string) =>
    isShortcut('space', press(' ', { target: { tagName } }), false);
  expect([afterClick('BUTTON'), afterClick('TEXTAREA')]).toEqual([true, false]);
});
