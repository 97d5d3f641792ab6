import type { ComponentType } from 'react';
import type { ChatMessageAction } from '@/core/records/message';
import { ChatMessageActionButton } from './ChatMessageActionButton';
import { ChatMessageActionGeneralInput } from './ChatMessageActionGeneralInput';
import { ChatMessageActionGeneralSelect } from './ChatMessageActionGeneralSelect';
import { ChatMessageActionLanguageSelect } from './ChatMessageActionLanguageSelect';

const elements: Record<string, ComponentType<{ element: ChatMessageAction }> | undefined> = {
  button: ChatMessageActionButton,
  generalInput: ChatMessageActionGeneralInput,
  generalSelect: ChatMessageActionGeneralSelect,
  languageSelect: ChatMessageActionLanguageSelect,
};

/** The control of an answer. A stored message only has the captions of its answers, which give none. */
export function messageActionToElement(action: ChatMessageAction | string, place: number) {
  if (typeof action === 'string') return null;
  const Element = elements[action.element];
  return Element && <Element key={place} element={action} />;
}
