import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';

/** A part of the gallery. Its specimens stand side by side as far as there is room. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  const theme = useTheme();
  return (
    <View
      role="region"
      aria-label={title}
      style={[
        styles.section,
        {
          backgroundColor: theme['background-basic-color-2'],
          borderColor: theme['border-basic-color-1'],
        },
      ]}
    >
      <Text category="h4" shouldUseFeixen role="heading">
        {title}
      </Text>
      <View style={styles.specimens}>{children}</View>
    </View>
  );
}

type SpecimenProps = {
  /** What sets this one apart: "disabled", "size lg". */
  name: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One component in one of its states. */
export function Specimen({ name, style, children }: SpecimenProps) {
  const theme = useTheme();
  return (
    <View style={[styles.specimen, style]}>
      <Text category="c1" color={theme['text-hint-color']}>
        {name}
      </Text>
      {children}
    </View>
  );
}

/** The last things that a specimen has told its owner, in their order. */
export function useReports() {
  const [lines, setLines] = useState<string[]>([]);
  const report = (line: string) => setLines((before) => [...before, line].slice(-4));
  const reports = (
    <Text role="log" category="c1">
      {lines.join('\n')}
    </Text>
  );
  return { report, reports };
}

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16, borderRadius: 16, borderWidth: 1 },
  specimens: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
  specimen: { gap: 8, alignItems: 'flex-start', maxWidth: '100%' },
});
