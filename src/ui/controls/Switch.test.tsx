import { render, screen } from '@testing-library/react-native';
import { lightTheme } from '../theme/themes';
import { Switch } from './Switch';

test.each([
  [false, 'color-switch-off-track'],
  [true, 'color-switch-on-track'],
] as const)('on an iPhone, a switch that is %s has the colour of its state', (value, color) => {
  render(<Switch value={value} />);
  expect(screen.getByRole('switch')).toHaveStyle({ backgroundColor: lightTheme[color] });
});
