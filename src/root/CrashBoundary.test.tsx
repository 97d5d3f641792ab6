import { render, screen } from '@testing-library/react-native';
import { reportError } from '@/core/platform/reports/crashReporter';
import { UIWrapper } from './UIWrapper';

jest.mock('@/core/platform/reports/crashReporter');
jest.mock('./App', () => ({
  App() {
    throw new Error('broken');
  },
}));

test('a crash above the screens is reported, and does not blame the connection', () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(<UIWrapper />);
  expect(screen.getByText(/^An error occurred/)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Try again' })).toBeTruthy();
  expect(reportError).toHaveBeenCalledWith(new Error('broken'));
});
