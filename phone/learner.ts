import { fireEvent, screen } from '@testing-library/react-native/pure';
import { getDefaultStore } from 'jotai';
import { pause, until } from './screen';

type Name = string | RegExp;

export const isShown = (text: Name) => screen.queryAllByText(text).at(-1);

export const see = (text: Name) => until(`the text ${text}`, () => isShown(text));

export const findButton = (name: Name, role = 'button') =>
  screen.queryAllByRole(role, { name, disabled: false }).at(-1);

export const press = async (name: Name, role = 'button') =>
  fireEvent.press(await until(`the ${role} ${name}`, () => findButton(name, role)));

export const pressText = async (text: Name) => fireEvent.press(await see(text));

/** Gives the field. */
export async function fill(placeholder: string, text: string) {
  const find = () => screen.queryAllByPlaceholderText(placeholder).at(-1);
  fireEvent.changeText(await until(`the field ${placeholder}`, find), text);
  return until(`${text} in its field`, () => find()?.props.value === text && find());
}

export const messagesOf = (sender: 'learner' | 'partner' | 'tutor') =>
  screen.queryAllByTestId(new RegExp(`^message-${sender}`));

export const messageField = () => screen.queryByTestId('messageField');

const myTurn = () =>
  until("the learner's turn", () => messageField()?.props.editable && messageField());

/** Sends what is in the field, and waits until it has gone. */
export const send = () =>
  until('the message to go', () => {
    // Soon after a message the button is there before it sends again.
    const button = findButton('Send message');
    if (button) fireEvent.press(button);
    return !messageField()?.props.value;
  });

export async function say(text: string) {
  fireEvent.changeText(await myTurn(), text);
  await until(`${text} in the field`, () => messageField()?.props.value === text);
  await send();
  // Some keyboards hand back what was sent, with a blank more.
  messageField()?.props.onChangeText(`${text} `);
  await pause(100);
  if (messageField()?.props.value) throw new Error('The message stands in the field again.');
}

export async function pressMicrophone() {
  await pause(1000); // quicker presses count as one
  await press('Microphone');
}

export async function acceptTerms() {
  await press(/I agree/, 'checkbox');
  await press('Continue');
}

/** The microphone opens by itself, or waits to be pressed. Of the first-use tips only its own is new. */
export function prefer(way: 'speaking' | 'typing') {
  const { autoRecordAtom, toolTipsShownAtom } = require('@/core/state/chatSettingsAtoms');
  const store = getDefaultStore();
  store.set(autoRecordAtom, way === 'speaking');
  store.set(toolTipsShownAtom, { chatInputTip: false, helperTip: true, autoRecordTip: true });
}
