/** A filled outline on a field of 640 by 480. */
export type Shape = readonly [color: string, path: string];

const box = (x: number, y: number, width: number, height: number) =>
  `M${x} ${y}h${width}v${height}h${-width}z`;

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/** A five-pointed star; `turn` is in degrees, 0 has a point at the top. */
function star({ x, y, r, turn = 0 }: { x: number; y: number; r: number; turn?: number }) {
  const points = Array.from({ length: 10 }, (_, index) => {
    const angle = ((turn - 90 + index * 36) * Math.PI) / 180;
    const reach = index % 2 === 0 ? r : r * 0.382;
    return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  });
  return `M${points.join('L')}z`;
}

const rows = (...colors: string[]): Shape[] =>
  colors.map((color, index) => {
    const height = 480 / colors.length;
    return [color, box(0, index * height, 640, height)];
  });

const columns = (...colors: string[]): Shape[] =>
  colors.map((color, index) => {
    const width = 640 / colors.length;
    return [color, box(index * width, 0, width, 480)];
  });

const cross = (color: string, width: number): Shape => [
  color,
  box(240 - width / 2, 0, width, 480) + box(0, 240 - width / 2, 640, width),
];

function unitedStates(): Shape[] {
  const stripe = 480 / 13;
  const white = [1, 3, 5, 7, 9, 11].map((row) => box(0, row * stripe, 640, stripe));
  const stars = Array.from({ length: 9 }, (_, row) =>
    Array.from({ length: row % 2 === 0 ? 6 : 5 }, (_, column) =>
      star({ x: 24 + column * 42 + (row % 2) * 21, y: 26 + row * 26, r: 12 }),
    ),
  );
  return [
    ['#B31942', box(0, 0, 640, 480)],
    ['#FFFFFF', white.join('')],
    ['#0A3161', box(0, 0, 258, 7 * stripe)],
    ['#FFFFFF', stars.flat().join('')],
  ];
}

const unitedKingdom: Shape[] = [
  ['#012169', box(0, 0, 640, 480)],
  [
    '#FFFFFF',
    'M0 0h72l248 186L568 0h72v54L392 240l248 186v54h-72L320 294 72 480H0v-54l248-186L0 54z',
  ],
  [
    '#C8102E',
    'M0 0l240 180h-48L0 36zM640 0L400 180h-48L592 0zM640 480L400 300h48l192 144zM0 480l240-180h48L48 480z',
  ],
  ['#FFFFFF', box(240, 0, 160, 480) + box(0, 160, 640, 160)],
  ['#C8102E', box(272, 0, 96, 480) + box(0, 192, 640, 96)],
];

function greece(): Shape[] {
  const stripe = 480 / 9;
  const white = [1, 3, 5, 7].map((row) => box(0, row * stripe, 640, stripe));
  const side = 5 * stripe;
  return [
    ['#0D5EAF', box(0, 0, 640, 480)],
    ['#FFFFFF', white.join('')],
    ['#0D5EAF', box(0, 0, side, side)],
    ['#FFFFFF', box(2 * stripe, 0, stripe, side) + box(0, 2 * stripe, side, stripe)],
  ];
}

const spain: Shape[] = [
  ['#AA151B', box(0, 0, 640, 480)],
  ['#F1BF00', box(0, 120, 640, 240)],
  // The two pillars with the crowned shield between them.
  ['#F7F4EC', box(138, 210, 14, 90) + box(248, 210, 14, 90)],
  ['#AA151B', `${box(132, 226, 26, 10)}${box(242, 226, 26, 10)}M164 204h72v64a36 36 0 0 1-72 0z`],
  ['#F7F4EC', 'M200 204h36v42h-36zM164 246h36v57a36 36 0 0 1-36-35z'],
  ['#F1BF00', 'M172 212h20v26h-20zM208 254h20v24h-20z'],
  ['#005BBF', circle(200, 248, 9)],
  ['#C8A227', 'M168 200l-6-26 18 10 20-18 20 18 18-10-6 26z'],
];

const portugal: Shape[] = [
  ['#DA291C', box(0, 0, 640, 480)],
  ['#046A38', box(0, 0, 256, 480)],
  ['#FFE900', circle(256, 240, 88)],
  ['#DA291C', 'M204 186h104v66a52 52 0 0 1-104 0z'],
  ['#FFFFFF', 'M222 204h68v48a34 34 0 0 1-68 0z'],
  ['#002D72', [circle(256, 222, 8), circle(256, 244, 8), circle(256, 266, 8)].join('')],
  ['#002D72', circle(236, 244, 8) + circle(276, 244, 8)],
];

const brazil: Shape[] = [
  ['#009739', box(0, 0, 640, 480)],
  ['#FEDD00', 'M320 44l264 196-264 196L56 240z'],
  ['#012169', circle(320, 240, 100)],
  ['#FFFFFF', 'M223 214a290 290 0 0 1 190 60l-8 18a270 270 0 0 0-185-56z'],
  [
    '#FFFFFF',
    [
      [280, 270],
      [310, 295],
      [345, 300],
      [300, 320],
      [360, 210],
    ]
      .map(([x = 0, y = 0]) => star({ x, y, r: 8 }))
      .join(''),
  ],
];

const turkey: Shape[] = [
  ['#E30A17', box(0, 0, 640, 480)],
  ['#FFFFFF', circle(240, 240, 120)],
  ['#E30A17', circle(270, 240, 96)],
  ['#FFFFFF', star({ x: 392, y: 240, r: 62, turn: -90 })],
];

const china: Shape[] = [
  ['#EE1C25', box(0, 0, 640, 480)],
  ['#FFFF00', star({ x: 120, y: 120, r: 72 })],
  ['#FFFF00', star({ x: 240, y: 48, r: 24, turn: 23 }) + star({ x: 288, y: 96, r: 24, turn: 46 })],
  ['#FFFF00', star({ x: 288, y: 168, r: 24 }) + star({ x: 240, y: 216, r: 24, turn: 20 })],
];

/** Three bars of a trigram, square to the line from the middle of the flag. */
function trigram({ x, y, broken }: { x: number; y: number; broken: number[] }): string {
  const length = Math.hypot(x, y);
  const [outX, outY] = [x / length, y / length];
  const at = (along: number, out: number) =>
    `${(320 + x + outX * out - outY * along).toFixed(1)} ${(240 + y + outY * out + outX * along).toFixed(1)}`;
  const bar = (from: number, to: number, out: number) =>
    `M${at(from, out)}L${at(to, out)}L${at(to, out + 14)}L${at(from, out + 14)}z`;
  return [0, 1, 2]
    .map((row) => {
      const out = row * 22 - 29;
      return broken.includes(row) ? bar(-42, -4, out) + bar(4, 42, out) : bar(-42, 42, out);
    })
    .join('');
}

const southKorea: Shape[] = [
  ['#FFFFFF', box(0, 0, 640, 480)],
  ['#0047A0', circle(320, 240, 100)],
  ['#CD2E3A', 'M236.8 184.5a100 100 0 0 1 166.4 111a50 50 0 0 0-83.2-55.5a50 50 0 0 1-83.2-55.5z'],
  [
    '#000000',
    trigram({ x: -175, y: -117, broken: [] }) + trigram({ x: 175, y: 117, broken: [0, 1, 2] }),
  ],
  [
    '#000000',
    trigram({ x: 175, y: -117, broken: [0, 2] }) + trigram({ x: -175, y: 117, broken: [1] }),
  ],
];

const slovakia: Shape[] = [
  ...rows('#FFFFFF', '#0B4EA2', '#EE1C25'),
  ['#FFFFFF', 'M92 104h216v140c0 70-50 112-108 138-58-26-108-68-108-138z'],
  ['#EE1C25', 'M104 116h192v128c0 62-44 100-96 124-52-24-96-62-96-124z'],
  [
    '#0B4EA2',
    'M122 300c14-22 40-24 52-8 10-22 42-22 52 0 12-16 38-14 52 8-18 30-46 52-78 68-32-16-60-38-78-68z',
  ],
  ['#FFFFFF', box(191, 140, 18, 154) + box(160, 168, 80, 18) + box(148, 212, 104, 18)],
];

/** The flags by their codes. */
export const flagShapes = {
  Us: unitedStates(),
  Gb: unitedKingdom,
  De: rows('#000000', '#DD0000', '#FFCE00'),
  Fr: columns('#000091', '#FFFFFF', '#E1000F'),
  Gr: greece(),
  It: columns('#008C45', '#F4F5F0', '#CD212A'),
  Jp: [
    ['#FFFFFF', box(0, 0, 640, 480)],
    ['#BC002D', circle(320, 240, 144)],
  ],
  Fi: [['#FFFFFF', box(0, 0, 640, 480)], cross('#002F6C', 120)],
  Es: spain,
  Pl: rows('#FFFFFF', '#DC143C'),
  Pt: portugal,
  Nl: rows('#AE1C28', '#FFFFFF', '#21468B'),
  Cz: [...rows('#FFFFFF', '#D7141A'), ['#11457E', 'M0 0l320 240L0 480z']],
  Dk: [['#C8102E', box(0, 0, 640, 480)], cross('#FFFFFF', 68)],
  Id: rows('#E70011', '#FFFFFF'),
  Ro: columns('#002B7F', '#FCD116', '#CE1126'),
  Ru: rows('#FFFFFF', '#0039A6', '#D52B1E'),
  Sk: slovakia,
  Tr: turkey,
  Cn: china,
  Ua: rows('#0057B7', '#FFD700'),
  Kr: southKorea,
  Nb: [['#BA0C2F', box(0, 0, 640, 480)], cross('#FFFFFF', 120), cross('#00205B', 60)],
  Se: [['#006AA7', box(0, 0, 640, 480)], cross('#FECC02', 96)],
  Br: brazil,
} satisfies Record<string, Shape[]>;
