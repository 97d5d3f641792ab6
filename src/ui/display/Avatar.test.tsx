import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Avatar } from './Avatar';

type Props = ComponentProps<typeof Avatar>;
const anna = { photoURL: '', displayName: 'Anna Smith' };

test.each<[string, Props, string]>([
  ['the first two letters of a name', { using: anna }, '"AN"'],
  ['a whole sign where a name begins with one', { using: '😀x' }, '"😀X"'],
  ['the photo', { using: { ...anna, photoURL: 'a.png' } }, 'a.png'],
  ['the partner before the learner', { using: anna, conversationPartnerImg: 'p.png' }, 'p.png'],
  [
    'the tutor before the partner',
    { isTutor: true, tutorImg: 't.png', conversationPartnerImg: 'p.png' },
    't.png',
  ],
])('shows %s', (_, props, expected) => {
  render(<Avatar {...props} />);
  expect(JSON.stringify(screen.toJSON())).toContain(expected);
});

test('a tutor without a picture is no learner', () => {
  render(<Avatar isTutor using="Anna" />);
  expect(screen.queryByText('AN')).toBeNull();
});
