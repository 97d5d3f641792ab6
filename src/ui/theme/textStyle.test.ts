import { fontFamilies } from './fonts';
import { fontFamilyOf, fontSizeOf, type TypeOptions } from './textStyle';

test.each<[TypeOptions, keyof typeof fontFamilies]>([
  [{}, 'inter'],
  [{ weight: 'bold' }, 'interBold'],
  [{ weight: '600' }, 'interBold'],
  [{ weight: 500 }, 'inter'],
  [{ category: 'h4' }, 'inter'],
  [{ category: 'h5', weight: 'normal' }, 'interBold'],
  [{ category: 'h3' }, 'feixenBold'],
  [{ category: 'h3', shouldUseFeixen: false }, 'inter'],
  [{ category: 'p1', shouldUseFeixen: true, weight: 400 }, 'feixenBold'],
])('%j is set in %s', (options, family) => {
  expect(fontFamilyOf(options)).toBe(fontFamilies[family]);
});

test.each<[TypeOptions, number]>([
  [{ size: 'sm' }, 12],
  [{ size: 30 }, 30],
  [{ category: 'h5', size: 'sm' }, 24],
  [{ category: 'h6', size: 11 }, 20],
  [{ category: 's1', size: 'xxxl' }, 18],
  [{ category: 'label', size: 'lg' }, 16],
])('%j is %d points high', (options, fontSize) => {
  expect(fontSizeOf(options)).toBe(fontSize);
});
