import { renderHook } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { useFieldInView } from './useFieldInView';

const boxAt = (top: number, height: number) => ({
  measureInWindow: (answer: (...box: number[]) => void) => answer(0, top, 300, height),
});

// The list reaches from 100 to 400 and is scrolled by 200; a field is 40 high and wants 32 around it.
test.each([
  ['below the list', 500, {}, [372]],
  ['in view', 200, {}, []],
  ['in view of a list that stands on its head', 200, { isInverted: true }, [200, 200]],
  ['above the list', 50, {}, [118]],
  [
    'above a list that stands on its head, also where that keeps its height',
    50,
    { isInverted: true },
    [282, 282],
  ],
  ['of another list', 500, { isOwn: false }, []],
])('a field %s', (_, fieldTop, options: { isInverted?: boolean; isOwn?: boolean }, offsets) => {
  jest
    .spyOn(TextInput.State, 'currentlyFocusedInput')
    .mockReturnValue(boxAt(fieldTop, 40) as never);
  const list = { getNativeScrollRef: () => boxAt(100, 300), scrollTo: jest.fn() };
  const props = renderHook(() => useFieldInView(() => list as never, options)).result.current;

  props.onScroll({ nativeEvent: { contentOffset: { y: 200 } } } as never);
  if (options.isOwn !== false) props.onFocus();
  props.onLayout();
  expect(list.scrollTo.mock.calls.map(([{ y }]) => y)).toEqual(offsets);
});
