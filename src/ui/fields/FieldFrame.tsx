import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../base/Text';
import { useTheme } from '../theme/ThemeContext';
import type { Status } from '../theme/themes';

type FieldFrameProps = {
  label?: string;
  /** What is wrong with the entry; shown below it. */
  error?: string;
  /** Ties the error to its field for screen readers. */
  errorId?: string;
  /** The colour of the edge; an error has its own unless given. */
  status?: Status;
  isFocused?: boolean;
  disabled?: boolean;
  /** Margins and places in the layout count for the whole, everything else for the box. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The box that a text field or a choice is entered in, with its label and what is wrong with it. */
export function FieldFrame({
  label,
  error,
  errorId,
  status = error ? 'danger' : 'basic',
  isFocused = false,
  disabled = false,
  style,
  children,
}: FieldFrameProps) {
  const theme = useTheme();
  const { place, box } = splitStyle(style);
  const borderColor = () => {
    if (status !== 'basic') return theme[`color-${status}-500`];
    return theme[isFocused ? 'color-primary-default' : 'border-basic-color-2'];
  };
  return (
    <View style={place}>
      {Boolean(label) && (
        <Text category="label" weight="bold" style={styles.label}>
          {label}
        </Text>
      )}
      <View
        style={[
          styles.box,
          { borderColor: borderColor(), backgroundColor: theme['background-basic-color-2'] },
          disabled && { backgroundColor: theme['background-basic-color-3'] },
          box,
        ]}
      >
        {children}
      </View>
      {Boolean(error) && (
        <Text
          nativeID={errorId}
          aria-live="polite"
          category="c1"
          status="danger"
          style={styles.error}
        >
          {error}
        </Text>
      )}
    </View>
  );
}

const placeKeys =
  /^(margin|flex|align|position|top|left|right|bottom|width|minWidth|maxWidth|zIndex)/;

function splitStyle(style: StyleProp<ViewStyle>) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const isPlace = ([key]: [string, unknown]) => placeKeys.test(key);
  return {
    place: Object.fromEntries(entries.filter(isPlace)) as ViewStyle,
    box: Object.fromEntries(entries.filter((entry) => !isPlace(entry))) as ViewStyle,
  };
}

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  box: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 12 },
  error: { marginTop: 6 },
});
