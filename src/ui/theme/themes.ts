/*
 * Builds the light and the dark colour map from one table, in which each key holds a pair of
 * colours. Most pairs are written out, while those of the three accents are generated from a hue
 * each, and the two groups are merged into one object. The type of valid keys is read off that
 * object, and each theme is made by picking one side of every pair. Both themes therefore have the
 * same keys. All of this runs once, when the module loads, so the table must stand before the
 * themes made from it.
 */
import { dayShapes, nightSurfaces as night, palette, translucent } from './palette';

/**
 * In the pairs below, slate is used for dark sides only, and grey for light sides except in
 * "text-control-color", which is grey[0] in both themes. The orchid scale isn't taken out here
 * because accentKeys reaches it through palette[hue].
 */
const { indigo, coral, teal, honey, sky, green, red, grey, slate } = palette;

/** The colour in the light theme, then the one in the dark theme. */
type Shades = readonly [light: string, dark: string];

/** The three colours that tell the levels apart. */
export type AccentKey = 'accent-color-1' | 'accent-color-2' | 'accent-color-3';

/**
 * For each of these, `color-${status}-500`, `color-${status}-600` and `text-${status}-color` are
 * theme keys. Step 700 is not there for all: "info" has none.
 */
export type Status = 'basic' | 'primary' | 'success' | 'info' | 'warning' | 'danger';

/*
 * The dark theme turns every scale round: a step that is deep by day is pale by night. So the same
 * two keys stand on each other in both themes, as "color-basic-100" does on "color-primary-500".
 * Its surfaces stay cool and quiet; what a pale tint says by day, an edge says by night.
 */
const sharedKeys = {
  'color-primary-default': [indigo[600], indigo[400]],
  'color-primary-100': [indigo[100], night.indigo.plain],
  'color-primary-200': [indigo[300], indigo[700]],
  'color-primary-300': [indigo[300], night.indigo.raised],
  'color-primary-400': [indigo[600], indigo[400]],
  'color-primary-500': [indigo[600], indigo[400]],
  'color-primary-600': [indigo[700], indigo[300]],
  'color-primary-700': [indigo[800], indigo[100]],
  'color-primary-disabled': [translucent(indigo[600], 0.3), translucent(indigo[400], 0.3)],
  'color-primary-disabled-inactive': [
    translucent(indigo[600], 0.12),
    translucent(indigo[400], 0.14),
  ],
  'color-primary-transparent-100': [translucent(indigo[600], 0.08), translucent(indigo[400], 0.1)],
  'color-primary-transparent-300': [translucent(indigo[600], 0.09), translucent(indigo[400], 0.16)],

  'color-secondary-default': [coral[100], night.coral.plain],
  'color-secondary-500': [coral[600], coral[300]],
  'color-secondary-600': [coral[700], coral[200]],
  'color-secondary-transparent-300': [translucent(coral[600], 0.1), night.coral.plain],

  'color-success-500': [green[600], green[300]],
  'color-success-600': [green[700], green[200]],
  'color-success-700': [green[700], green[300]],
  'color-info-500': [sky[600], sky[300]],
  'color-info-600': [sky[700], sky[200]],
  'color-warning-500': [honey[600], honey[300]],
  'color-warning-600': [honey[700], honey[200]],
  'color-warning-700': [honey[700], honey[300]],
  'color-danger-500': [red[600], red[300]],
  'color-danger-600': [red[700], red[200]],
  'color-danger-700': [red[600], red[300]],

  'color-basic-100': [grey[0], slate[950]],
  'color-basic-200': [grey[200], slate[850]],
  'color-basic-400': [grey[400], slate[700]],
  'color-basic-500': [grey[600], slate[400]],
  'color-basic-600': [grey[700], slate[400]],
  'color-basic-700': [grey[800], slate[200]],
  'color-basic-800': [grey[900], slate[100]],
  'color-basic-default': [grey[500], slate[500]],
  'color-basic-disabled': [grey[300], slate[700]],
  'color-basic-focus-border': [grey[700], slate[300]],
  'color-basic-background-1': [grey[200], slate[850]],
  'color-basic-transparent-300': [translucent(grey[600], 0.08), translucent(slate[400], 0.12)],
  'color-basic-transparent-400': [translucent(grey[600], 0.16), translucent(slate[400], 0.18)],
  'color-basic-transparent-500': [translucent(grey[600], 0.4), translucent(slate[400], 0.4)],
  'color-basic-transparent-600': [translucent(grey[700], 0.7), translucent(slate[300], 0.7)],

  'background-basic-color-0': [grey[0], slate[900]],
  'background-basic-color-1': [grey[50], slate[950]],
  'background-basic-color-2': [grey[0], slate[900]],
  'background-basic-color-3': [grey[100], slate[850]],
  'background-basic-color-4': [grey[200], slate[800]],
  'background-basic-color-5': [indigo[100], night.indigo.plain],
  'background-alternative-color-1': [indigo[600], indigo[400]],
  'background-alternative-color-2': [indigo[800], indigo[300]],
  'background-alternative-color-4': [indigo[700], indigo[300]],
  'background-alternative-color-5': [indigo[700], indigo[300]],
  'background-alternative-2-color-1': [indigo[100], slate[800]],

  'background-shape-yellow': [dayShapes.yellow, night.honey.plain],
  'background-shape-violet': [dayShapes.violet, night.orchid.plain],
  'background-shape-green': [dayShapes.green, night.teal.plain],
  'background-shape-cyan': [dayShapes.cyan, night.sky.plain],

  'border-basic-color-1': [grey[200], slate[800]],
  'border-basic-color-2': [grey[300], slate[700]],
  'border-basic-color-3': [grey[100], slate[850]],
  'border-basic-color-4': [grey[200], slate[800]],
  /** Outlines a shape whose own colour is close to what it lies on. */
  'border-shape-color': [indigo[500], indigo[500]],
  'shadow-color': [grey[800], slate[1000]],

  'text-basic-color': [grey[900], slate[100]],
  'text-alternate-color': [grey[0], slate[950]],
  'text-hint-color': [grey[700], slate[400]],
  'text-disabled-color': [grey[500], slate[500]],
  'text-control-color': [grey[0], grey[0]],
  'text-primary-color': [indigo[700], indigo[300]],
  'text-secondary-color': [indigo[100], indigo[900]],
  'text-primary-disabled-color': [translucent(indigo[600], 0.6), translucent(indigo[400], 0.6)],
  'text-success-color': [green[700], green[300]],
  'text-info-color': [sky[700], sky[300]],
  'text-warning-color': [honey[700], honey[300]],
  'text-danger-color': [red[600], red[300]],
  'text-color-basic': [grey[700], slate[400]],

  'text-color-tutor': [teal[800], teal[200]],
  'background-color-tutor': [teal[100], night.teal.plain],
  'border-color-tutor': [teal[100], teal[600]],
  'color-tutor-500': [teal[600], teal[300]],
  'transparent-background-accent-color-tutor': [
    translucent(teal[500], 0.16),
    translucent(teal[500], 0.2),
  ],

  'color-switch-on-track': [indigo[600], indigo[400]],
  'color-switch-off-track': [grey[400], slate[700]],
  'color-switch-off-track-disabled': [grey[200], slate[800]],
  'color-switch-on-thumb': [grey[0], slate[950]],
  'color-switch-off-thumb': [grey[0], slate[300]],
  'color-switch-off-thumb-disabled': [grey[100], slate[700]],
} satisfies Record<string, Shades>;

/**
 * The nine keys of one accent, such as "background-accent-color-1". Keep this list in step with
 * the object in accentKeys, whose cast hides any difference: a key named only here would pass the
 * type check and be undefined at run time, and one built only there could not be used as a
 * ThemeKey.
 */
type AccentThemeKey<A extends AccentKey> =
  | `${A}-500`
  | `${A}-600`
  | `background-${A}`
  | `background-0-${A}`
  | `background-2-${A}`
  | `border-${A}`
  | `track-${A}`
  | `text-${A}`
  | `text-2-${A}`;

/**
 * Generic in the accent so that the result is typed with that accent's own keys, not those of all
 * three. The hue has to be present both in the palette and among the night surfaces, since the
 * light sides come from the first and many dark sides from the second.
 */
function accentKeys<A extends AccentKey>(accent: A, hue: 'honey' | 'sky' | 'orchid') {
  const scale = palette[hue];
  // These stand in for the light steps 50, 100 and 200 of the three backgrounds: where
  // "background-0-" takes scale[50] by day it takes deep by night, and so on up to raised.
  const { deep, plain, raised } = night[hue];
  // By day the border has the same scale[100] as the plain background and so doesn't show on it;
  // by night it is a translucent scale[300] that does. The "-500" colours must stay opaque in both
  // themes, as the tests demand. For "accent-color-2" with "sky", the first entry is
  // "accent-color-2-500" with sky[500] and sky[300].
  const accentColors: Record<string, Shades> = {
    [`${accent}-500`]: [scale[500], scale[300]],
    [`${accent}-600`]: [scale[200], raised],
    [`background-${accent}`]: [scale[100], plain],
    [`background-0-${accent}`]: [scale[50], deep],
    [`background-2-${accent}`]: [scale[200], raised],
    [`border-${accent}`]: [scale[100], translucent(scale[300], 0.6)],
    [`track-${accent}`]: [translucent(scale[500], 0.25), slate[700]],
    [`text-${accent}`]: [scale[500], scale[300]],
    [`text-2-${accent}`]: [scale[700], scale[200]],
  };
  // These are exactly the keys of the type, which TypeScript can't see in computed keys.
  return accentColors as Record<AccentThemeKey<A>, Shades>;
}

/**
 * A later spread would overwrite an equal key from an earlier one, but the groups share none. A
 * pair added to sharedKeys reaches both themes and ThemeKey with no further change.
 */
const keys = {
  ...sharedKeys,
  ...accentKeys('accent-color-1', 'honey'),
  ...accentKeys('accent-color-2', 'sky'),
  ...accentKeys('accent-color-3', 'orchid'),
};

/**
 * This is a union of exact names because sharedKeys is checked with "satisfies". Annotated as a
 * Record<string, Shades> instead, it would widen the type to string, and misspelt keys would
 * compile.
 */
export type ThemeKey = keyof typeof keys;
/**
 * Read-only for the compiler alone; the objects are not frozen at run time.
 */
export type Theme = Readonly<Record<ThemeKey, string>>;

/**
 * The index is the position in Shades, 0 for light and 1 for dark, so the order within every pair
 * decides which theme a colour lands in.
 */
function themeOf(index: 0 | 1): Theme {
  // For "text-basic-color", index 0 gives grey[900] and index 1 gives slate[100].
  const entries = Object.entries<Shades>(keys).map(([key, shades]) => [key, shades[index]]);
  // The entries are typed as plain string arrays, for which Object.fromEntries returns any, so the
  // compiler doesn't compare the result with Theme. It is complete because every entry of keys was
  // mapped.
  return Object.fromEntries(entries);
}

export const lightTheme = themeOf(0);
export const darkTheme = themeOf(1);
