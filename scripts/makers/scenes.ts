/*
 * Composes each scene as a string of SVG elements, without the outer `svg` element that the caller
 * has to add. Small helpers turn a colour and some numbers into one element; reusable figures are
 * drawn around their own 0, 0 and set into the field with `moved`. Everything is built once while
 * the module loads, so a helper or figure has to stand above the first scene that uses it. SVG
 * paints in the order of the text, so each array runs from back to front, and moving an entry
 * changes what it hides. The scenes meet in the exported record, whose keys become names of files.
 */
import { palette } from '@/ui/theme/palette';

const { indigo, coral, teal, honey, sky, orchid, green, red, grey } = palette;

/** Sand, wood and fur: duller than the palette's honey. */
const ochre = '#BC7D00';

/*
 * The pictures of the conversations: flat shapes on a calm field of 200 by 200. Cards show them in a
 * circle, so the corners hold nothing that matters.
 */

const field = (color: string) => `<rect width="200" height="200" fill="${color}"/>`;

/**
 * Has to stay a single self-closing element: `ownScene` adds an attribute by replacing its end.
 */
const path = (color: string, d: string) => `<path fill="${color}" d="${d}"/>`;

/**
 * The fill of none matters, as SVG would otherwise fill the open curve with black. Round ends
 * reach half the width beyond the path, so a line of width 8 that starts at x = 108 begins to show
 * at 104.
 */
const line = (color: string, width: number, d: string) =>
  `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${d}"/>`;

const dot = (color: string, x: number, y: number, radius: number) =>
  `<circle fill="${color}" cx="${x}" cy="${y}" r="${radius}"/>`;

/**
 * `x` and `y` are the upper left corner, unlike `dot`, which takes the middle.
 */
type Box = { x: number; y: number; width: number; height: number; rx?: number };

const box = (color: string, { x, y, width, height, rx = 0 }: Box) =>
  `<rect fill="${color}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${rx}"/>`;

/**
 * SVG applies the list from right to left: the drawing is scaled, then turned about its own 0, 0,
 * and only then shifted. So `x` and `y` are where its 0, 0 lands in the field, whatever the scale.
 * A tree at 34, 134 with scale 0.95 has the middle of its crown at 134 - 46 * 0.95 = 90.3. Widths
 * of lines are scaled as well, and a positive turn goes clockwise.
 */
const moved = (drawing: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;

/**
 * Flat underneath at y = 14, where the path closes; the four arcs above run from left to right.
 */
const cloud = (color: string) =>
  path(color, 'M-30 14a14 14 0 0 1 2-28 20 20 0 0 1 38-6 17 17 0 0 1 20 17 9 9 0 0 1 0 17z');

/**
 * Its tip lies at y = 14 and its top at y = -16, so 0, 0 is close to the middle.
 */
const heart = (color: string) =>
  path(color, 'M0 14C-22 0-18-16-8-16c5 0 8 4 8 7 0-3 3-7 8-7C18-16 22 0 0 14z');

/**
 * A minus sign also separates numbers: the path starts at 0, -14 and goes to 4, -5. Both are
 * absolute, and only after the `l` is each pair a step from the last corner.
 */
const star = (color: string) => path(color, 'M0-14 4-5l10 1-7 7 2 10-9-5-9 5 2-10-7-7 10-1z');

/**
 * 0, 0 is the foot of the trunk, so a tree keeps its place on the ground at any scale. The crown
 * comes after the trunk and hides its top: the large circle reaches down to -46 + 22 = -24, while
 * the trunk goes up to -34.
 */
const tree = (crown: string) =>
  line(honey[700], 6, 'M0 0v-34') +
  dot(crown, 0, -46, 22) +
  dot(crown, -14, -34, 14) +
  dot(crown, 14, -34, 14);

/**
 * `long` chooses between two cuts of hair and also adds a layer of hair behind the shoulders.
 */
type Look = { hair: string; skin: string; shirt: string; long?: boolean };

/** Head and shoulders; the head's middle is at 0, 0. */
function person({ hair, skin, shirt, long }: Look): string {
  // The order is what makes the face visible: hair at the back, shirt, neck, head, the hair over
  // the forehead, and the face last. Short hair leaves an empty string, which adds nothing when
  // joined. The shirt ends in a straight edge at y = 66, which a scene usually hides behind
  // something in front.
  return [
    long
      ? path(hair, 'M-22-2c-2-20 8-28 22-28s24 8 22 28c0 14 4 20 2 30h-48c-2-10 2-16 2-30z')
      : '',
    path(shirt, 'M-32 66c0-30 12-40 32-40s32 10 32 40z'),
    path(skin, 'M-7 14H7v14c-4 5-10 5-14 0z'),
    dot(skin, 0, 0, 19),
    path(
      hair,
      long
        ? 'M-20 2c0-20 8-28 22-28s19 9 18 22c-10 0-20-4-24-12-2 8-8 14-16 18z'
        : 'M-20-2c-2-18 8-26 21-26 12 0 21 8 19 25-6-3-9-7-11-12-8 5-19 6-25 5-1 3-2 6-4 8z',
    ),
    dot(grey[900], -7, 2, 2.2),
    dot(grey[900], 7, 2, 2.2),
    line(grey[900], 2.2, 'M-5 9c3 4 7 4 10 0'),
  ].join('');
}

/**
 * These looks lack a shirt, which `person` requires, so each use spreads one and adds it. What
 * follows the spread wins: `family` gives the child the skin of `fair` but other hair.
 */
const brown = { hair: honey[900], skin: honey[300] };
const dark = { hair: grey[850], skin: honey[600] };
const fair = { hair: honey[400], skin: coral[200] };

/**
 * The near hill comes last to hide the lower edges of the shirts. The left one ends at 112 + 66 *
 * 0.95 = 174.7, while the hill starts at about 155 there.
 */
const meeting = [
  field(sky[200]),
  dot(honey[300], 148, 46, 15),
  moved(cloud(sky[50]), 62, 48, 0.8),
  path(green[300], 'M0 130c50-26 120-24 200 0v70H0z'),
  moved(tree(green[500]), 34, 134, 0.95),
  moved(tree(green[600]), 172, 130, 0.75),
  moved(person({ ...brown, shirt: coral[400], long: true }), 74, 112, 0.95),
  moved(person({ ...dark, shirt: indigo[500] }), 128, 108, 0.95),
  path(green[400], 'M0 166c60-16 140-16 200 0v34H0z'),
].join('');

/**
 * The second plate has no `cx` or `cy`, which SVG takes as 0, so `moved` sets its middle at 136,
 * 172 along with what lies on it. The first plate has its place in the field written into it.
 */
const food = [
  field(honey[200]),
  path(honey[400], 'M0 138h200v62H0z'),
  `<ellipse cx="76" cy="146" rx="50" ry="10" fill="${grey[50]}"/>`,
  path(coral[400], 'M42 88h64v30c0 18-14 26-32 26s-32-8-32-26z'),
  line(coral[400], 8, 'M108 98c18-4 20 24-4 24'),
  `<ellipse cx="74" cy="88" rx="32" ry="7" fill="${honey[800]}"/>`,
  line(grey[0], 4, 'M62 74c-6-8 6-12 0-20M78 74c-6-8 6-12 0-20'),
  moved(
    `<ellipse rx="32" ry="7" fill="${grey[50]}"/>` +
      path(
        ochre,
        'M-28-2c-2-24 10-36 28-36S30-26 28-2c-6 2-10-2-12-8-10-6-22-6-32 0-2 6-6 10-12 8z',
      ) +
      line(honey[700], 3, 'M-12-34l4 18M12-34l-4 18'),
    136,
    172,
    0.95,
  ),
].join('');

/**
 * Both handles come before their bags, which cover the open ends: the left handle goes down to 82
 * and its bag starts at 78. The stripe stays inside the right bag, whose sides spread from 106 and
 * 158 at the top to 100 and 164 at the bottom.
 */
const shopping = [
  field(orchid[200]),
  path(orchid[300], 'M0 150h200v50H0z'),
  line(indigo[800], 5, 'M60 82V66a18 18 0 0 1 36 0v16'),
  path(indigo[500], 'M44 78h68l6 82H38z'),
  moved(heart(indigo[200]), 78, 122, 0.9),
  line(coral[800], 5, 'M118 104V92a14 14 0 0 1 28 0v12'),
  path(coral[400], 'M106 100h52l6 60h-64z'),
  box(coral[200], { x: 106, y: 124, width: 53, height: 10 }),
].join('');

/**
 * The plane is drawn level with its nose to the right, and the turn of -12 lifts the nose. The
 * suitcase starts at y = 96 and so covers the ends of its handle at 98. Its two straps lie 14 from
 * either side: 70 - 56 and 144 - 130.
 */
const travel = [
  field(sky[200]),
  moved(cloud(sky[50]), 52, 66, 0.8),
  moved(cloud(sky[50]), 158, 88, 0.6),
  moved(
    path(grey[50], 'M-34 4c0-6 4-8 10-8h36c16 0 24 6 26 10-2 4-10 6-22 6h-40z') +
      path(indigo[400], 'M-34 4l-8-18h10l10 10zM-4 4l-14 24h10L14 6z') +
      path(indigo[300], 'M2-4-6-20h8l14 16z') +
      line(sky[600], 3, 'M4 1h16'),
    118,
    50,
    0.95,
    -12,
  ),
  path(teal[300], 'M0 156h200v44H0z'),
  line(honey[900], 6, 'M84 98V82h32v16'),
  box(coral[400], { x: 56, y: 96, width: 88, height: 68, rx: 10 }),
  box(coral[600], { x: 70, y: 96, width: 8, height: 68 }),
  box(coral[600], { x: 122, y: 96, width: 8, height: 68 }),
  dot(honey[200], 100, 122, 10),
  moved(star(teal[500]), 100, 146, 0.6),
].join('');

/**
 * Each place is the upper left corner of a window, so with a width of 8 the next column needs a
 * larger step than that.
 */
const windows = (color: string, places: [number, number][]) =>
  places.map(([x, y]) => box(color, { x, y, width: 8, height: 10, rx: 2 })).join('');

/**
 * The road starts at y = 166 and is painted over the feet of the houses, which end at 174 or 182.
 * The windows keep 8 from the walls: in the tall house, which spans 52 to 94, they start at 60 and
 * end at 78 + 8 = 86. Places left out of the grid are dark windows.
 */
const city = [
  field(indigo[200]),
  dot(honey[200], 142, 48, 16),
  box(indigo[300], { x: 22, y: 84, width: 40, height: 90 }),
  box(indigo[300], { x: 148, y: 92, width: 34, height: 90 }),
  box(indigo[600], { x: 52, y: 54, width: 42, height: 120, rx: 4 }),
  path(indigo[600], 'M70 54l3-18 3 18z'),
  windows(honey[300], [
    [60, 66],
    [78, 66],
    [60, 86],
    [78, 106],
    [60, 106],
    [78, 126],
  ]),
  box(teal[500], { x: 100, y: 82, width: 50, height: 92, rx: 4 }),
  windows(teal[100], [
    [108, 94],
    [121, 94],
    [134, 94],
    [108, 114],
    [134, 114],
    [121, 134],
    [108, 134],
  ]),
  path(grey[600], 'M0 166h200v34H0z'),
  line(grey[100], 4, 'M40 184h20M80 184h20M120 184h20'),
  moved(tree(green[400]), 166, 168, 0.5),
].join('');

/**
 * The roof comes after the chimney and hides its lower end: the slope passes x = 128 at about y =
 * 76, and the chimney goes down to 82. The bars of the left window cross in its middle, at 58 + 9
 * = 67 and 108 + 9 = 117.
 */
const home = [
  field(teal[200]),
  moved(cloud(teal[50]), 146, 52, 0.7),
  path(green[300], 'M0 146c60-12 140-12 200 0v54H0z'),
  moved(tree(green[500]), 158, 156, 0.9),
  box(coral[700], { x: 116, y: 52, width: 12, height: 30 }),
  box(honey[100], { x: 50, y: 92, width: 84, height: 68, rx: 3 }),
  path(coral[500], 'M92 46l58 48c2 3 0 6-4 6H38c-4 0-6-3-4-6z'),
  path(indigo[500], 'M84 160v-32a12 12 0 0 1 24 0v32z'),
  dot(honey[300], 102, 144, 2.4),
  box(sky[300], { x: 58, y: 108, width: 18, height: 18, rx: 3 }),
  line(grey[0], 2.5, 'M67 108v18M58 117h18'),
  box(sky[300], { x: 114, y: 108, width: 14, height: 18, rx: 3 }),
].join('');

/**
 * The child comes after both parents and so stands in front of them.
 */
const family = [
  field(coral[200]),
  moved(heart(coral[400]), 100, 42, 1),
  moved(person({ ...fair, shirt: teal[500], long: true }), 62, 96, 1.1),
  moved(person({ ...brown, shirt: indigo[500] }), 138, 92, 1.15),
  moved(person({ ...fair, hair: honey[800], shirt: honey[400] }), 100, 132, 0.85),
  path(coral[300], 'M0 172c60-10 140-10 200 0v28H0z'),
].join('');

/**
 * The friends sit between the back of the sofa and its seat. Their shirts end at 90 + 66 * 1.05 =
 * 159.3, behind the seat, which spans 142 to 176. The three dots are joined on their own, because
 * the outer `join` would turn a nested array into text with commas.
 */
const friends = [
  field(honey[100]),
  path(honey[200], 'M0 158h200v42H0z'),
  path(honey[300], 'M26 110c0-10 8-16 18-16h112c10 0 18 6 18 16v60H26z'),
  moved(person({ ...dark, shirt: teal[500], long: true }), 70, 90, 1.05),
  moved(person({ ...fair, shirt: orchid[500] }), 130, 90, 1.05),
  box(honey[400], { x: 18, y: 142, width: 164, height: 34, rx: 14 }),
  line(honey[700], 2.5, 'M100 146v26'),
  path(
    indigo[300],
    'M84 30h32a10 10 0 0 1 10 10v8a10 10 0 0 1-10 10h-10l-6 8-6-8H84a10 10 0 0 1-10-10v-8a10 10 0 0 1 10-10z',
  ),
  [88, 100, 112].map((x) => dot(grey[0], x, 44, 3)).join(''),
].join('');

/**
 * The pot comes last, as its rim at y = 126 covers the ends of the leaves at 128.
 */
const work = [
  field(sky[200]),
  box(sky[100], { x: 42, y: 34, width: 54, height: 44, rx: 4 }),
  line(sky[400], 4, 'M52 66l12-12 10 8 14-16'),
  path(ochre, 'M0 142h200v58H0z'),
  path(honey[600], 'M0 142h200v8H0z'),
  box(grey[800], { x: 60, y: 84, width: 84, height: 56, rx: 6 }),
  box(indigo[200], { x: 66, y: 90, width: 72, height: 44, rx: 2 }),
  line(indigo[500], 4, 'M74 102h32M74 112h48M74 122h22'),
  path(grey[300], 'M48 138h108l6 8H42z'),
  path(coral[500], 'M160 126h18v10a6 6 0 0 1-6 6h-6a6 6 0 0 1-6-6z'),
  path(
    green[500],
    'M36 128c-14-10-12-26-6-32 8 6 8 20 6 32zM38 128c-2-14 6-24 14-26 2 10-4 22-14 26z',
  ),
  path(coral[400], 'M26 126h22l-3 18H29z'),
].join('');

/**
 * The two pages mirror each other about x = 100, so a change to one needs its counterpart in the
 * other. The cover is painted first and shows as a rim of 6 at the sides, from 24 to 30 and from
 * 170 to 176.
 */
const learning = [
  field(green[200]),
  path(green[300], 'M0 152h200v48H0z'),
  path(indigo[600], 'M24 98c28-8 54-6 76 6 22-12 48-14 76-6v64c-28-8-54-6-76 6-22-12-48-14-76-6z'),
  path(grey[50], 'M30 92c28-8 50-6 70 6v62c-20-12-42-14-70-6z'),
  path(grey[100], 'M170 92c-28-8-50-6-70 6v62c20-12 42-14 70-6z'),
  line(
    grey[400],
    3,
    'M42 106c16-3 30-2 44 4M42 120c16-3 30-2 44 4M42 134c16-3 30-2 44 4M114 110c14-6 28-7 44-4M114 124c14-6 28-7 44-4',
  ),
  path(
    honey[300],
    'M100 28c16 0 26 11 26 25 0 9-5 14-9 19-2 3-3 5-3 8H86c0-3-1-5-3-8-4-5-9-10-9-19 0-14 10-25 26-25z',
  ),
  box(grey[500], { x: 88, y: 80, width: 24, height: 8, rx: 3 }),
  line(honey[600], 3, 'M94 78V60l6 5 6-5v18'),
].join('');

/**
 * The steps of the pulse line add up to no height, -20 + 40 - 28 + 8 = 0, so it leaves at y = 86,
 * where it came in. A new peak has to keep that sum.
 */
const health = [
  field(teal[200]),
  path(teal[300], 'M0 146h200v54H0z'),
  moved(heart(coral[300]), 100, 84, 4.1),
  line(grey[0], 6, 'M38 86h30l10-20 16 40 12-28 6 8h50'),
  path(
    red[500],
    'M146 124c-14-8-28 0-28 18 0 16 12 28 20 28 4 0 6-2 8-2s4 2 8 2c8 0 20-12 20-28 0-18-14-26-28-18z',
  ),
  line(honey[800], 4, 'M146 126c0-6 2-10 6-14'),
  path(green[500], 'M152 116c4-8 12-10 18-8-2 8-10 12-18 8z'),
].join('');

/**
 * The lower edge of the umbrella is four bows of 19, together the 76 of the arc above, so the path
 * closes where it began. The stick at x = 146 is half way, 108 + 38, and its top is hidden because
 * it is painted first.
 */
const weather = [
  field(sky[200]),
  dot(honey[200], 134, 62, 34),
  dot(honey[300], 134, 62, 25),
  moved(cloud(grey[0]), 92, 84, 1.5),
  line(sky[500], 5, 'M66 118l-5 14M92 118l-5 14'),
  path(green[300], 'M0 164c60-14 140-14 200 0v36H0z'),
  line(indigo[800], 5, 'M146 128v38a7 7 0 0 0 14 0'),
  path(
    coral[400],
    'M108 136a38 38 0 0 1 76 0c-4-5-15-5-19 0-4-5-15-5-19 0-4-5-15-5-19 0-4-5-15-5-19 0z',
  ),
].join('');

/**
 * Kite, string and bows have absolute places of their own. The string starts at the kite's lowest
 * corner, 126, 84, so all of them must move together.
 */
const freeTime = [
  field(sky[100]),
  moved(cloud(sky[200]), 54, 62, 0.8),
  path(green[300], 'M0 138c50-30 110-30 200 6v56H0z'),
  line(grey[600], 2.5, 'M126 84c-8 22-26 18-34 36'),
  path(coral[400], 'M134 28l26 30-34 26-18-34z'),
  path(honey[300], 'M134 28l-8 56-18-34z'),
  path(orchid[400], 'M112 102l12 2-8 8zM96 116l12 2-8 8z'),
  moved(person({ ...brown, shirt: indigo[500] }), 76, 124, 0.8),
  path(green[400], 'M0 178c70-20 130-14 200 0v22H0z'),
].join('');

/**
 * The books touch without gaps: 92 + 20 = 112 and 112 + 22 = 134. Their pages end level with the
 * covers, as in 42 + 76 = 34 + 84 = 118. The bucket follows the round pieces and hides their lower
 * parts. The defaults of 0 only satisfy the types, as each row has both numbers.
 */
const stories = [
  field(indigo[300]),
  path(indigo[400], 'M0 150h200v50H0z'),
  box(teal[500], { x: 34, y: 134, width: 84, height: 20, rx: 4 }),
  box(grey[50], { x: 42, y: 138, width: 76, height: 12 }),
  box(coral[400], { x: 42, y: 112, width: 78, height: 22, rx: 4 }),
  box(grey[50], { x: 50, y: 117, width: 70, height: 12 }),
  box(honey[400], { x: 30, y: 92, width: 80, height: 20, rx: 4 }),
  box(grey[50], { x: 38, y: 96, width: 72, height: 12 }),
  path(grey[800], 'M40 58h62v30H40z'),
  path(grey[50], 'M40 46l60-10 2 11-60 10z'),
  path(grey[800], 'M52 44l10-2 6 11-10 2zM76 40l10-2 6 11-10 2z'),
  path(grey[50], 'M66 66l14 8-14 8z'),
  ...[
    [132, 92],
    [146, 86],
    [160, 92],
    [139, 84],
    [153, 82],
  ].map(([x = 0, y = 0]) => dot(honey[100], x, y, 9)),
  path(coral[500], 'M122 94h48l-6 62h-36z'),
  path(grey[50], 'M134 94h8l1 62h-6zM150 94h8l-3 62h-6z'),
].join('');

/**
 * The left animal is layered tail, body, ears, head, so that the head covers the base of the ears.
 * The other one's legs start at y = 162, the lowest point of its body.
 */
const animals = [
  field(green[200]),
  path(green[300], 'M0 148c60-12 140-12 200 0v52H0z'),
  line(ochre, 9, 'M100 162c16 4 20-8 14-18'),
  path(ochre, 'M42 168c-4-44 10-66 32-66s36 22 32 66z'),
  path(ochre, 'M44 68l4-28 20 14zM104 68l-4-28-20 14z'),
  path(coral[300], 'M50 60l2-12 9 7zM98 60l-2-12-9 7z'),
  `<ellipse cx="74" cy="84" rx="34" ry="32" fill="${honey[400]}"/>`,
  dot(grey[900], 61, 80, 4),
  dot(grey[900], 87, 80, 4),
  path(coral[500], 'M70 90h8l-4 5z'),
  line(grey[900], 2.5, 'M74 95c-2 5-8 5-10 1M74 95c2 5 8 5 10 1'),
  path(honey[100], 'M60 168c-2-20 4-30 14-30s16 10 14 30z'),
  path(
    sky[500],
    'M120 150c-4-26 10-38 26-38 18 0 26 14 24 30l14 4c-8 12-20 16-32 16-16 0-28-4-32-12z',
  ),
  path(sky[700], 'M140 138c10-4 22-2 28 6-8 8-22 8-28-6z'),
  dot(grey[900], 138, 126, 3),
  path(honey[400], 'M125 128l-13 4 13 5z'),
  line(honey[700], 3, 'M142 162v10M152 162v10'),
].join('');

/**
 * The hills inside the screen end exactly at its edges: the steps 28 + 18 + 14 + 22 lead from 39
 * to 121, and the base lies at 77 + 52 = 129.
 */
const technology = [
  field(indigo[100]),
  path(indigo[200], 'M0 152h200v48H0z'),
  box(grey[700], { x: 32, y: 70, width: 96, height: 66, rx: 7 }),
  box(sky[200], { x: 39, y: 77, width: 82, height: 52, rx: 3 }),
  dot(honey[300], 64, 98, 9),
  path(teal[400], 'M39 129l28-24 18 14 14-10 22 20z'),
  path(grey[500], 'M68 136h24l4 18H64z'),
  box(grey[500], { x: 52, y: 152, width: 56, height: 6, rx: 3 }),
  box(indigo[800], { x: 116, y: 86, width: 46, height: 80, rx: 9 }),
  box(grey[50], { x: 121, y: 94, width: 36, height: 62, rx: 3 }),
  box(coral[300], { x: 125, y: 100, width: 22, height: 10, rx: 5 }),
  box(indigo[300], { x: 131, y: 115, width: 22, height: 10, rx: 5 }),
  box(coral[300], { x: 125, y: 130, width: 16, height: 10, rx: 5 }),
  line(indigo[400], 5, 'M126 62c8-8 22-8 30 0M133 71c4-4 12-4 16 0'),
].join('');

/**
 * 0, 0 is the middle of the balloon. The string starts at y = 18, inside the edge at 19, and is
 * painted first, so no gap shows.
 */
const balloon = (color: string) =>
  line(grey[500], 2, 'M0 18c-4 14 4 20 0 40') +
  `<ellipse rx="15" ry="19" fill="${color}"/>` +
  path(color, 'M-4 22h8l-4-6z');

/**
 * The icing's lower edge is four bows of 23, which lead from 146 back to 54, the full width of the
 * cake. `String` and `Number` change no value: TypeScript sees a row of mixed entries as text or
 * number, and `dot` wants them apart.
 */
const celebrations = [
  field(orchid[100]),
  moved(balloon(indigo[400]), 44, 72, 0.95),
  moved(balloon(honey[300]), 158, 66, 0.95),
  moved(balloon(teal[400]), 140, 46, 0.8),
  path(orchid[300], 'M0 156h200v44H0z'),
  `<ellipse cx="100" cy="160" rx="58" ry="9" fill="${grey[0]}"/>`,
  path(coral[300], 'M54 118c0-6 4-10 10-10h72c6 0 10 4 10 10v40H54z'),
  path(
    grey[0],
    'M54 118c0-6 4-10 10-10h72c6 0 10 4 10 10v10c-8 10-15 10-23 0-8 10-15 10-23 0-8 10-15 10-23 0-8 10-15 10-23 0z',
  ),
  ...[78, 100, 122].map(
    (x) =>
      line(indigo[500], 6, `M${x} 106V88`) + path(honey[400], `M${x} 68c6 7 6 14 0 14s-6-7 0-14z`),
  ),
  ...[
    [62, 34, coral[400]],
    [92, 50, teal[500]],
    [112, 26, indigo[400]],
    [76, 62, honey[400]],
  ].map(([x, y, color]) => dot(String(color), Number(x), Number(y), 4)),
].join('');

/**
 * The marked day is the third in the second row: its box starts at 56 + 2 * 20 = 96 and 102 + 19 =
 * 121. The tick is drawn at fixed places inside it and does not follow when another day is chosen.
 * The pencil is drawn upright with its tip at y = 32, and the turn of 28 swings the tip to the
 * lower left.
 */
const plans = [
  field(indigo[200]),
  moved(star(honey[200]), 150, 50, 1),
  moved(star(honey[200]), 52, 44, 0.6),
  moved(star(honey[200]), 168, 92, 0.5),
  path(indigo[300], 'M0 156h200v44H0z'),
  box(grey[0], { x: 46, y: 66, width: 96, height: 98, rx: 10 }),
  path(coral[400], 'M46 76c0-6 4-10 10-10h76c6 0 10 4 10 10v16H46z'),
  line(indigo[800], 6, 'M70 58v16M118 58v16'),
  ...[0, 1, 2].flatMap((row) =>
    [0, 1, 2, 3].map((column) =>
      box(row === 1 && column === 2 ? teal[400] : grey[200], {
        x: 56 + column * 20,
        y: 102 + row * 19,
        width: 14,
        height: 13,
        rx: 3,
      }),
    ),
  ),
  line(grey[0], 3, 'M99 127l3 4 6-7'),
  moved(
    path(honey[400], 'M-5-40h10v60l-5 12-5-12z') +
      path(honey[100], 'M-5 20H5L0 32z') +
      box(coral[300], { x: -5, y: -48, width: 10, height: 9, rx: 3 }),
    150,
    140,
    1,
    28,
  ),
].join('');

/**
 * The second bubble covers a corner of the first and just misses the heart, whose tip is at 76 +
 * 14 * 1.3 = 94.2; the bubble's rounded corner starts at about 94.7 there. The star sits in the
 * middle of its bubble, at 125, 121.
 */
const opinions = [
  field(teal[100]),
  path(teal[200], 'M0 160h200v40H0z'),
  path(
    indigo[500],
    'M44 40h70a16 16 0 0 1 16 16v36a16 16 0 0 1-16 16H74l-20 18 2-18H44a16 16 0 0 1-16-16V56a16 16 0 0 1 16-16z',
  ),
  moved(heart(indigo[100]), 79, 76, 1.3),
  path(
    coral[400],
    'M92 88h66a16 16 0 0 1 16 16v34a16 16 0 0 1-16 16h-8l2 18-20-18H92a16 16 0 0 1-16-16v-34a16 16 0 0 1 16-16z',
  ),
  moved(star(coral[100]), 125, 121, 1.4),
].join('');

/**
 * The light beam is the one shape that needs opacity, so it is added to the finished text;
 * `replace` with a string changes the first match, and `path` gives just one. The floor hides the
 * beam's foot, and the star follows the beam so as not to be tinted. The valance comes last, over
 * the tops of the curtains, with five bows of 40 across the 200.
 */
const ownScene = [
  field(indigo[800]),
  path(honey[200], 'M100 24l46 130H54z').replace('/>', ' opacity="0.35"/>'),
  path(ochre, 'M0 150h200v50H0z'),
  path(honey[600], 'M0 150h200v8H0z'),
  moved(star(honey[300]), 100, 112, 2.3),
  path(coral[500], 'M0 0h64c2 50-14 96-44 150H0zM200 0h-64c-2 50 14 96 44 150h20z'),
  line(
    coral[700],
    4,
    'M20 10c4 50-4 90-14 130M42 10c2 50-10 90-26 136M180 10c-4 50 4 90 14 130M158 10c-2 50 10 90 26 136',
  ),
  path(
    coral[400],
    'M0 0h200v26c-12 16-28 16-40 0-12 16-28 16-40 0-12 16-28 16-40 0-12 16-28 16-40 0-12 16-28 16-40 0z',
  ),
].join('');

/** By the name under which a chat asks for its picture. */
export const scenes: Record<string, string> = {
  meeting,
  food,
  shopping,
  travel,
  city,
  home,
  family,
  friends,
  work,
  learning,
  health,
  weather,
  freeTime,
  stories,
  animals,
  technology,
  celebrations,
  plans,
  opinions,
  ownScene,
};
