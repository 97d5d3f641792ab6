import { Text, type TextProps } from '@/ui/base/Text';

/** A text with <b>bold</b> and <it>italic</it> pieces; the tutor writes so. */
export function BasicFormattingFromString({ text, ...look }: TextProps & { text: string }) {
  return (
    <Text {...look}>
      {cutFormattedText(text).map(({ text: piece, format }, place) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text keep their places
          key={place}
          {...(format === 'b' && { weight: 'bold' })}
          italics={format === 'it'}
        >
          {piece}
        </Text>
      ))}
    </Text>
  );
}

type Piece = { text: string; format?: 'b' | 'it' };

/** Tags don't nest, and none reaches over a line break. */
const cutFormattedText = (text: string): Piece[] =>
  text
    .split(/(<b>.*?<\/b>|<it>.*?<\/it>)/)
    .filter((piece) => piece !== '')
    .map((piece) => {
      const [, format, inner = ''] = /^<(b|it)>(.*)<\/\1>$/.exec(piece) ?? [];
      return format ? { text: inner, format: format as Piece['format'] } : { text: piece };
    });
