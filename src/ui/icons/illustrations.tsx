import { Path, Svg, type SvgProps } from 'react-native-svg';
import { palette } from '../theme/palette';

const { indigo, coral, teal, honey } = palette;

/** A colour and the outline that it fills, on a square of 64 by 64. */
type Shape = readonly [color: string, path: string];

function illustration(...shapes: Shape[]) {
  return (props: SvgProps) => (
    <Svg viewBox="0 0 64 64" width={64} height={64} role="img" {...props}>
      {shapes.map(([color, path]) => (
        <Path key={path} fill={color} d={path} />
      ))}
    </Svg>
  );
}

const star = (x: number, y: number, size: number) =>
  `M${x} ${y - size}q${size * 0.2} ${size * 0.8} ${size} ${size}q${-size * 0.8} ${size * 0.2} ${-size} ${size}` +
  `q${-size * 0.2} ${-size * 0.8} ${-size} ${-size}q${size * 0.8} ${-size * 0.2} ${size} ${-size}z`;

export const SvgGraduationCap = illustration(
  [indigo[800], 'M15 28v16c0 8 34 8 34 0V28z'],
  [indigo[600], 'M30 13.5q2-1 4 0L60 25q2 1 0 2L34 38.5q-2 1-4 0L4 27q-2-1 0-2z'],
  [honey[400], 'M53 28h3v14a4.5 4.5 0 1 1-3 0z'],
);

export const SvgPropellerHat = illustration(
  [teal[500], 'M32 14c-6-6-18-6-21-2s13 6 21 2c8 4 24 2 21-2s-15-4-21 2z'],
  [indigo[800], 'M30.5 13h3v10h-3z'],
  [coral[400], 'M10 46a22 24 0 0 1 44 0z'],
  [honey[300], 'M24 46c0-14 4-21 8-24 4 3 8 10 8 24z'],
  [indigo[600], 'M9 44h46a4 4 0 0 1 0 8H9a4 4 0 0 1 0-8z'],
);

export const SvgWizardHat = illustration(
  [indigo[800], 'M5 50c0-4 12-8 27-8s27 4 27 8-12 8-27 8S5 54 5 50z'],
  [indigo[600], 'M44 6c-3 3-4 5-3 9l8 34c-6 4-28 4-34 0 5-18 14-38 29-43z'],
  [coral[400], 'M17 42c7 4 23 4 30.5 0l1.5 7c-6 4-28 4-34 0z'],
  [honey[300], star(32, 29, 6)],
);

export const SvgMagicWand = illustration(
  [indigo[800], 'M38 22l4 4L14 56a3 3 0 0 1-5-5z'],
  [indigo[300], 'M38 22l4 4-7 7.5-4.5-4z'],
  [honey[400], star(45, 18, 13)],
  [coral[400], star(20, 17, 6)],
  [teal[400], star(50, 45, 7)],
);

export const SvgTranslateIcon = illustration(
  [coral[400], 'M32 24h22a6 6 0 0 1 6 6v20a6 6 0 0 1-6 6H32a6 6 0 0 1-6-6V30a6 6 0 0 1 6-6z'],
  [
    '#FFFFFF',
    'M42 31h3v4h8v3h-2q-1 6-5 10 3 2 7 3l-1 3q-5-1-8.5-4Q40 53 35 54l-1-3q4-1 7-3-4-4-5-10h-2v-3h8zM39 38q1 5 4.5 8 3.5-3 4.5-8z',
  ],
  [indigo[600], 'M10 8h22a6 6 0 0 1 6 6v20a6 6 0 0 1-6 6H10a6 6 0 0 1-6-6V14a6 6 0 0 1 6-6z'],
  ['#FFFFFF', 'M19 14h4l7 20h-4l-1.5-5h-7L16 34h-4zM21 19l-2.5 7h5z'],
);

export const SvgCap = illustration(
  [teal[500], 'M8 42c0-16 9-26 22-26s22 10 22 26z'],
  [teal[700], 'M29 12h3a2 2 0 0 1 2 2v3h-7v-3a2 2 0 0 1 2-2z'],
  [honey[300], 'M24 42c0-12 2-20 6.5-26C35 22 37 30 37 42z'],
  [indigo[600], 'M8 40h44c6 1 9 4 10 8 0 3-3 3-6 2-14-5-30-5-48-4a3 3 0 0 1 0-6z'],
);
