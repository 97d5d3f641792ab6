import { render, screen } from '@testing-library/react-native';
import { View, type ViewInstance } from 'react-native';
import { CoveredContext } from '../keyboard/useRoom';
import { Popover } from './Popover';

test('a popover follows its element when the keyboard goes', () => {
  let top = 400;
  const measureInWindow: ViewInstance['measureInWindow'] = (tell) => tell(0, top, 300, 40);
  const anchor = { current: { measureInWindow } as ViewInstance };
  const popover = (keyboard: number) => (
    <CoveredContext value={{ sides: 0, keyboard }}>
      <Popover anchor={anchor} onClose={() => {}} copy={<View testID="copy" />}>
        {null}
      </Popover>
    </CoveredContext>
  );
  const placeOfCopy = () =>
    screen.getByTestId('copy', { includeHiddenElements: true }).parent?.parent;

  render(popover(300));
  expect(placeOfCopy()).toHaveStyle({ top: 400 });
  top = 700;
  screen.rerender(popover(0));
  expect(placeOfCopy()).toHaveStyle({ top: 700 });
});
