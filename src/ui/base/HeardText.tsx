import type { ComponentProps } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';

/** A text for whoever listens to the page. It can't be seen or copied, and takes no room. */
export function HeardText(props: ComponentProps<typeof Text>) {
  return <Text {...props} style={heardOnly} />;
}

const styles = StyleSheet.create({
  heard: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    opacity: 0,
    userSelect: 'none',
    pointerEvents: 'none',
    // Else each letter would get a line, and be read out alone. Only browsers know this one.
    whiteSpace: 'pre',
  } as TextStyle,
});

/** Makes such a text of another one, while something else shows in its place. */
export const heardOnly = styles.heard;
