import { type ReactNode, useSyncExternalStore } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { findLocalizedText, onLocaleChange } from '@/i18n/text';
import type { KeyBelow } from '@/i18n/textKeys';
import { Text } from '../base/Text';

/**
 * Draws the piece that follows an opening tag. `position` is the number of elements before it and
 * serves as its key.
 */
type TagHandler = (inner: string | undefined, position: number) => ReactNode;

export type TagHandlers = Record<string, TagHandler>;

type MarkedUpText = { text: string; handlers: TagHandlers; style?: StyleProp<TextStyle> };

/** Cuts a marked-up text into elements. Tags do not nest: a handler gets exactly one piece. */
export function richElements({ text, handlers, style }: MarkedUpText): ReactNode[] {
  const pieces = text.match(/<[^>]+>|[^<]+/g) ?? [];
  const elements: ReactNode[] = [];
  for (let index = 0; index < pieces.length; index += 1) {
    const piece = pieces[index] ?? '';
    const position = elements.length;
    if (/<\/\w+>/.test(piece)) continue;

    const tagName = /^<(\w+)>$/.exec(piece)?.[1];
    const handler = tagName && Object.hasOwn(handlers, tagName) ? handlers[tagName] : undefined;
    if (handler) {
      index += 1;
      const element = handler(pieces[index], position);
      if (element) elements.push(element);
    } else if (tagName) {
      elements.push(<Text key={`${position}${piece}`}>{piece}</Text>);
    } else {
      elements.push(
        <Text key={position} style={style}>
          {piece}
        </Text>,
      );
    }
  }
  return elements;
}

type RichTextProps = Omit<MarkedUpText, 'text'> & { fullKey: string; leadingText: string };

function RichText({ fullKey, leadingText, ...markup }: RichTextProps) {
  const text = useSyncExternalStore(onLocaleChange, () => findLocalizedText(fullKey));
  return richElements({ text: leadingText + text, ...markup });
}

/**
 * A text whose <tags> are drawn by the handlers of their names; it goes inside a `Text`. Safe to
 * call while rendering: the element looks its text up itself and so follows the language.
 */
export function tRich<Key extends string>(
  fullKey: KeyBelow<'', Key>,
  handlers: TagHandlers,
  style?: StyleProp<TextStyle>,
  leadingText = '',
): ReactNode {
  return <RichText fullKey={fullKey} handlers={handlers} style={style} leadingText={leadingText} />;
}
