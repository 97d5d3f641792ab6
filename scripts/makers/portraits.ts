/*
 * Builds portraits as strings of SVG elements without the outer `svg` element, which the caller
 * adds with a view box of 200 by 200. The strings are put together once, as the module loads, so
 * helpers and colours must stand above their first use. Later elements cover earlier ones: the
 * order inside a string is its depth.
 */
import { palette } from '@/ui/theme/palette';

const { teal, indigo, coral, honey, sky, orchid, grey } = palette;

/**
 * Without the fill of none, SVG would fill the bowl of the curve with black.
 */
const smile = (color: string, d: string) =>
  `<path fill="none" stroke="${color}" stroke-width="5" stroke-linecap="round" d="${d}"/>`;

type Robot = { field: string; body: string; ears: string; lamp: string; light: string };

/** A tutor. On a field of 200 by 200, like all portraits. */
const robot = ({ field, body, ears, lamp, light }: Robot, extras = '') => `
  <rect width="200" height="200" fill="${field}"/>
  <path fill="${body}" d="M46 204c0-32 22-48 54-48s54 16 54 48z"/>
  <circle cx="100" cy="182" r="9" fill="${coral[300]}"/>
  <path fill="${grey[400]}" d="M88 140h24v20H88z"/>
  <path fill="${grey[500]}" d="M97 28h6v22h-6z"/>
  <circle cx="100" cy="26" r="9" fill="${lamp}"/>
  <rect x="34" y="78" width="16" height="34" rx="7" fill="${ears}"/>
  <rect x="150" y="78" width="16" height="34" rx="7" fill="${ears}"/>
  <rect x="44" y="46" width="112" height="100" rx="34" fill="${grey[50]}"/>
  <rect x="56" y="64" width="88" height="64" rx="24" fill="${teal[900]}"/>
  <circle cx="81" cy="88" r="8" fill="${light}"/>
  <circle cx="119" cy="88" r="8" fill="${light}"/>
  ${smile(light, 'M84 107c8 9 24 9 32 0')}${extras}`;

/**
 * It serves under its own name and as `milo` below, so a new colour here changes both pictures.
 */
export const tutorPortrait = robot({
  field: teal[200],
  body: indigo[600],
  ears: indigo[500],
  lamp: coral[400],
  light: teal[200],
});

/**
 * Fits the eyes of `robot`: the rings end at 81 + 14 = 95 and 119 - 14 = 105, just where the
 * bridge of 10 begins and ends. Move them together with the eyes.
 */
const glasses = `<g fill="none" stroke="${honey[300]}" stroke-width="4">
  <circle cx="81" cy="87" r="14"/><circle cx="119" cy="87" r="14"/><path d="M95 86h10"/></g>`;

/**
 * The knot ends at 164 + 6 = 170, above the round button on the chest, which starts at 182 - 9 =
 * 173.
 */
const bow = `<path fill="${coral[400]}" d="M100 164l-24-12v24zM100 164l24-12v24z"/>
  <circle cx="100" cy="164" r="6" fill="${coral[600]}"/>`;

/** The learners' tutors, by the name of the file. */
export const tutors: Record<string, string> = {
  milo: tutorPortrait,
  nori: robot(
    { field: honey[200], body: teal[600], ears: teal[500], lamp: honey[400], light: honey[200] },
    bow,
  ),
  ada: robot(
    { field: orchid[200], body: orchid[600], ears: orchid[500], lamp: sky[400], light: sky[200] },
    glasses,
  ),
};

/** The conversation partner. */
export const partnerPortrait = `
  <rect width="200" height="200" fill="${sky[200]}"/>
  <path fill="${grey[850]}" d="M46 104c-4-44 20-72 54-72s58 28 54 72c-1 22 6 34 4 50H42c-2-16 5-28 4-50z"/>
  <path fill="${coral[400]}" d="M36 204c0-34 26-46 64-46s64 12 64 46z"/>
  <path fill="${honey[400]}" d="M84 136h32v26c-8 12-24 12-32 0z"/>
  <path fill="${honey[300]}" d="M100 48c27 0 41 20 41 46 0 30-19 52-41 52S59 124 59 94c0-26 14-46 41-46z"/>
  <path fill="${grey[850]}" d="M56 96c0-40 20-56 48-56 24 0 40 18 40 52-26-2-46-12-56-30-4 18-14 30-32 34z"/>
  <circle cx="83" cy="99" r="5" fill="${grey[900]}"/>
  <circle cx="117" cy="99" r="5" fill="${grey[900]}"/>
  <circle cx="74" cy="113" r="7" fill="${coral[300]}" opacity="0.6"/>
  <circle cx="126" cy="113" r="7" fill="${coral[300]}" opacity="0.6"/>
  ${smile(grey[900], 'M86 119c7 9 21 9 28 0')}`;
