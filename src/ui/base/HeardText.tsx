import { StyleSheet, Text, type TextProps } from 'react-native';

/** A text for whoever listens to the page. It can't be seen or copied, and takes no room. */
export function HeardText(props: TextProps) {
  return <Text {...props} style={styles.heard} />;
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
  },
});
