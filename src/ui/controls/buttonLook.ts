import type { ViewStyle } from 'react-native';
import type { Theme } from '../theme/themes';

export type ButtonStatus =
  'basic' | 'primary' | 'success' | 'info' | 'warning' | 'danger' | 'control';
export type ButtonAppearance = 'filled' | 'outline' | 'ghost' | 'secondary' | 'primary';

type ButtonState = {
  appearance: ButtonAppearance;
  status: ButtonStatus;
  disabled: boolean;
  /** Held, or under the mouse. */
  isActive: boolean;
};

type ButtonLook = { color: string; box: ViewStyle };

/** The colours of a button. Filled ones carry the theme's alternate text colour. */
export function buttonLook(state: ButtonState, theme: Theme): ButtonLook {
  const { appearance, disabled } = state;
  if (appearance === 'ghost') return ghostLook(state, theme);
  if (appearance === 'outline' || appearance === 'secondary') return outlineLook(state, theme);
  if (!disabled) return filledLook(state, theme);
  const backgroundColor = theme['color-basic-transparent-400'];
  return { color: theme['text-disabled-color'], box: { backgroundColor } };
}

function filledLook({ status, isActive }: ButtonState, theme: Theme): ButtonLook {
  if (status === 'basic' || status === 'control') {
    const backgroundColor = theme[`background-basic-color-${isActive ? 4 : 3}` as const];
    return { color: theme['text-basic-color'], box: { backgroundColor } };
  }
  const backgroundColor = theme[`color-${status}-${isActive ? 600 : 500}` as const];
  return { color: theme['text-alternate-color'], box: { backgroundColor } };
}

function outlineLook(state: ButtonState, theme: Theme): ButtonLook {
  const color = lineColor(state, theme);
  const box: ViewStyle = { borderWidth: 1, borderColor: color };
  if (state.appearance === 'secondary') {
    const backgroundColor = theme['color-secondary-default'];
    return { color, box: { ...box, backgroundColor, borderColor: backgroundColor } };
  }
  return { color, box: { ...box, backgroundColor: restingOrActive(state, theme) } };
}

const ghostLook = (state: ButtonState, theme: Theme): ButtonLook => ({
  color: lineColor(state, theme),
  box: { backgroundColor: restingOrActive(state, theme) },
});

const restingOrActive = ({ isActive, disabled }: ButtonState, theme: Theme) =>
  isActive && !disabled ? theme['color-basic-transparent-300'] : 'transparent';

function lineColor({ status, disabled }: ButtonState, theme: Theme): string {
  if (disabled) return theme['text-disabled-color'];
  if (status === 'basic') return theme['text-basic-color'];
  return status === 'control' ? theme['text-control-color'] : theme[`color-${status}-500`];
}
