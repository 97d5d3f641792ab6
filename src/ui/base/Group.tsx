import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const spreading = {
  left: 'flex-start',
  right: 'flex-end',
  center: 'center',
  even: 'space-evenly',
  apart: 'space-between',
} as const;

type GroupProps = {
  /** How the children spread along the row. */
  position?: keyof typeof spreading;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A row as wide as there is room. */
export function Group({ position = 'apart', style, children }: GroupProps) {
  return (
    <View
      style={[{ flexDirection: 'row', width: '100%', justifyContent: spreading[position] }, style]}
    >
      {children}
    </View>
  );
}
