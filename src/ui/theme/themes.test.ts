/*
 * Checks that the colours of both themes can be told apart where they meet. Hex strings are parsed
 * into channels, translucent colours are blended onto what lies under them, and the luminance of
 * the two results gives a contrast ratio. Hand-kept tables name which key stands on which, and
 * both themes are measured against the same tables. Two further tests look at the hue of dark
 * surfaces and at the format of certain colours.
 */
import { darkTheme, lightTheme, type Theme, type ThemeKey } from './themes';

/**
 * Red, green and blue run from 0 to 255, but alpha from 0 to 1.
 */
type Rgba = [red: number, green: number, blue: number, alpha: number];

function parse(hex: string): Rgba {
  // Six digits give three pairs, so alpha falls back to 255, which is opaque. "#33669980" gives
  // 51, 102, 153 and 128, an alpha of about 0.5.
  const [red = 0, green = 0, blue = 0, alpha = 255] = (hex.match(/[0-9A-F]{2}/gi) ?? []).map(
    (pair) => Number.parseInt(pair, 16),
  );
  return [red, green, blue, alpha / 255];
}

/** What one sees where a colour lies on an opaque one. */
function blend([r, g, b, alpha]: Rgba, under: Rgba): Rgba {
  // White at alpha 0.2 on black gives 255 * 0.2 + 0 * 0.8 = 51.
  const mix = (top: number, bottom: number) => top * alpha + bottom * (1 - alpha);
  return [mix(r, under[0]), mix(g, under[1]), mix(b, under[2]), 1];
}

/**
 * Ignores alpha, so a translucent colour has to be blended first.
 */
function luminance([r, g, b]: Rgba) {
  const linear = (channel: number) => {
    const value = channel / 255;
    // Undoes the sRGB curve, which is a straight line near black. Channel 10 gives 0.039 / 12.92 =
    // 0.003, and channel 128 gives about 0.216.
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(r) + 0.7152 * linear(g) + 0.0722 * linear(b);
}

function contrast(theme: Theme, text: ThemeKey, background: ThemeKey) {
  // The order matters: the background is made opaque on the page colour first, because the text is
  // then blended onto that result.
  const surface = blend(parse(theme[background]), parse(theme['background-basic-color-1']));
  const ink = blend(parse(theme[text]), surface);
  // Sorting puts the lighter one on top of the fraction whichever theme is measured, so the ratio
  // is never below 1. Equal colours give 1, black and white 1.05 / 0.05 = 21.
  const [dark = 0, light = 0] = [luminance(surface), luminance(ink)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/**
 * Keep the order: the tables below take the first three or four with slice, so a key put in the
 * middle changes what they test.
 */
const surfaces: ThemeKey[] = [
  'background-basic-color-0',
  'background-basic-color-1',
  'background-basic-color-2',
  'background-basic-color-3',
  'background-basic-color-4',
];
const accents = ['accent-color-1', 'accent-color-2', 'accent-color-3'] as const;
const homeShapes = (['yellow', 'violet', 'green', 'cyan'] as const).map(
  (color) => `background-shape-${color}` as const,
);

/** Every text colour with the backgrounds that it stands on in the app. */
const pairs: [text: ThemeKey, backgrounds: ThemeKey[]][] = [
  [
    'text-basic-color',
    [
      ...surfaces,
      'background-basic-color-5',
      'background-color-tutor',
      'transparent-background-accent-color-tutor',
      'color-secondary-default',
      'color-primary-300',
      ...accents.flatMap(
        (accent) =>
          [`background-${accent}`, `background-0-${accent}`, `background-2-${accent}`] as const,
      ),
    ],
  ],
  [
    'text-hint-color',
    [...surfaces, ...homeShapes, ...accents.map((accent) => `background-${accent}` as const)],
  ],
  ['text-color-basic', surfaces],
  [
    'text-alternate-color',
    [
      'color-primary-default',
      'color-primary-600',
      'color-success-500',
      'color-info-500',
      'color-warning-500',
      'color-danger-500',
    ],
  ],
  ['color-primary-default', accents.map((accent) => `background-${accent}` as const)],
  ['color-basic-100', ['color-primary-500', 'color-basic-600']],
  ['color-basic-500', surfaces.slice(0, 3)],
  ['color-basic-600', [...surfaces, 'color-basic-200']],
  ['color-basic-700', [...surfaces, 'color-secondary-default']],
  ['color-basic-800', surfaces],
  ['color-primary-default', [...surfaces.slice(0, 4), 'color-secondary-default']],
  ['color-primary-400', surfaces.slice(0, 3)],
  ['color-primary-500', ['color-primary-transparent-300']],
  ['color-secondary-default', ['color-primary-default']],
  ['color-secondary-500', ['color-secondary-transparent-300', ...surfaces.slice(0, 3)]],
  ['text-primary-color', ['text-secondary-color', 'color-secondary-default']],
  ['text-secondary-color', ['color-primary-default']],
  ['text-success-color', surfaces.slice(0, 4)],
  ['text-info-color', surfaces.slice(0, 4)],
  ['text-warning-color', surfaces.slice(0, 4)],
  ['text-danger-color', surfaces.slice(0, 4)],
  ['color-success-500', surfaces.slice(0, 3)],
  ['color-info-500', surfaces.slice(0, 3)],
  ['color-warning-500', surfaces.slice(0, 3)],
  ['color-danger-500', surfaces.slice(0, 3)],
  ['text-color-tutor', ['background-color-tutor', ...surfaces.slice(0, 3)]],
  ['background-basic-color-1', ['background-alternative-color-1']],
  ['background-alternative-color-2', surfaces.slice(0, 3)],
];

/** Bars, dots and outlines that carry meaning, with what they lie on. */
const shapes: typeof pairs = [
  ['border-shape-color', [...surfaces.slice(0, 3), 'background-color-tutor']],
  ...accents.map((accent): (typeof pairs)[number] => [
    `${accent}-500`,
    ['background-basic-color-0'],
  ]),
];

test('no surface of the dark theme is brown or olive: blue is the strongest part of each', () => {
  const warm = Object.entries(darkTheme).filter(([key, color]) => {
    const [red, green, blue] = blend(parse(color), parse(darkTheme['background-basic-color-1']));
    // Matches from the start of the key, so "transparent-background-accent-color-tutor", borders
    // and text are left out.
    const isSurface = /^(background|track|color-secondary-(default|transparent))/.test(key);
    // A tie counts as warm too, so a neutral grey fails.
    return isSurface && blue <= Math.max(red, green);
  });
  expect(warm).toEqual([]);
});

describe.each([
  ['light', lightTheme],
  ['dark', darkTheme],
])('the %s theme', (_, theme) => {
  test.each([
    ['text', pairs, 4.5],
    ['shape', shapes, 3],
  ])('sets every %s apart from what it stands on', (_kind, table, least) => {
    // Collects every failing pair with its ratio, so that one run shows them all. A ratio equal to
    // the minimum passes.
    const poor = table.flatMap(([text, backgrounds]) =>
      backgrounds
        .map((background) => ({ text, background, contrast: contrast(theme, text, background) }))
        .filter((pair) => pair.contrast < least),
    );
    expect(poor).toEqual([]);
  });

  test('gives plain hex colours where translucent shades are made from them', () => {
    const keys: ThemeKey[] = [
      'color-primary-default',
      'color-primary-100',
      'color-primary-500',
      ...accents.map((accent) => `${accent}-500` as const),
    ];
    // Exactly six uppercase digits: a colour with its own alpha pair fails, and so does a
    // lowercase one.
    for (const key of keys) expect(theme[key]).toMatch(/^#[0-9A-F]{6}$/);
  });
});
