import { render } from '@testing-library/react-native';
import { Carousel } from './Carousel';

test('the end is reported when it comes near, and again when a longer row has come to its end', () => {
  jest.useFakeTimers();
  const onEndReached = jest.fn();
  const row = (length: number, index: number) => (
    <Carousel
      data={Array.from({ length })}
      index={index}
      itemWidth={100}
      style={{ width: 100 }}
      onEndReachedThreshold={1}
      onEndReached={onEndReached}
    />
  );
  const { rerender } = render(row(4, 0));
  const steps = [row(4, 1), row(4, 2), row(4, 3), row(8, 3), row(8, 6)];
  const reports = steps.map((step) => {
    rerender(step);
    return onEndReached.mock.calls.length;
  });
  expect(reports).toEqual([0, 1, 1, 1, 2]);
});
