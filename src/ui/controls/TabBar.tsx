import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type Size, SPACER_SIZE } from '../theme/sizes';
import { Badge } from './Badge';
import { HorizontalScrollList } from './HorizontalScrollList';

type Tab<Value> = { label: string; value: Value };

type TabBarProps<Value extends string | number> = {
  tabs: readonly Tab<Value>[];
  activeTab: Value;
  /** Also called for the tab that is active already. */
  onChange: (value: Value) => void;
  size?: Size;
  /** Its paddings also place the arrows. */
  style?: StyleProp<ViewStyle>;
  /** Whether a finger scrolls it. */
  scrollable?: boolean;
};

/** A row of pills, one of them active. */
export function TabBar<Value extends string | number>({
  tabs,
  activeTab,
  onChange,
  size,
  style,
  scrollable = false,
}: TabBarProps<Value>) {
  const { paddingLeft } = StyleSheet.flatten(style) ?? {};
  const endMargin = typeof paddingLeft === 'number' ? 2 * paddingLeft : 0;
  return (
    <HorizontalScrollList
      data={tabs}
      style={style}
      scrollable={scrollable}
      buttonSize={size}
      initialScrollIndex={tabs.findIndex(({ value }) => value === activeTab)}
      renderItem={({ label, value }, index) => (
        <Badge
          role="tab"
          aria-selected={value === activeTab}
          text={label}
          size={size}
          isFilled={value === activeTab}
          onPress={() => onChange(value)}
          style={{ marginRight: index === tabs.length - 1 ? endMargin : SPACER_SIZE.xs }}
        />
      )}
    />
  );
}
