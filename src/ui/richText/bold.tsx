import { Text } from '../base/Text';

/** Draws a tag of a rich text in bold. */
export const bold = (text: string | undefined, place: number) => (
  <Text key={place} weight="bold">
    {text}
  </Text>
);
