import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import { palette } from '@/ui/theme/palette';

const { sky, honey, coral, grey } = palette;

export function DogPicture({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 200 200">
      <Circle cx={100} cy={100} r={100} fill={sky[200]} />
      <Path fill={honey[300]} d="M40 214C40 160 64 142 100 142S160 160 160 214Z" />
      <Path fill={honey[50]} d="M78 214C76 176 86 158 100 158S124 176 122 214Z" />
      <Path fill={coral[500]} d="M64 146c20 14 52 14 72 0l-2 12c-20 12-48 12-68 0Z" />
      <Circle cx={100} cy={170} r={7} fill={honey[300]} stroke={honey[600]} strokeWidth={2} />
      <Path
        fill={honey[300]}
        d="M100 36c36 0 52 26 52 56 0 36-22 60-52 60S48 128 48 92c0-30 16-56 52-56Z"
      />
      <Path
        fill={honey[50]}
        d="M100 38c8 18 8 38 18 54 14 20 8 58-18 58S68 112 82 92c10-16 10-36 18-54Z"
      />
      <Path
        fill={honey[600]}
        d="M62 44C40 38 24 58 26 92c1 18 10 28 18 22 12-10 14-38 28-60 0-4-4-8-10-10ZM138 44c22-6 38 14 36 48-1 18-10 28-18 22-12-10-14-38-28-60 0-4 4-8 10-10Z"
      />
      <Eye x={77} />
      <Eye x={123} />
      <Path fill={coral[400]} d="M88 126c0 22 24 22 24 0Z" />
      <Path
        fill="none"
        stroke={grey[900]}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M100 116v8M80 120c4 10 16 10 20 4 4 6 16 6 20-4"
      />
      <Path fill={grey[900]} d="M100 118c-8 0-14-8-12-13 2-4 22-4 24 0 2 5-4 13-12 13Z" />
    </Svg>
  );
}

function Eye({ x }: { x: number }) {
  return (
    <>
      <Ellipse cx={x} cy={86} rx={7} ry={8.5} fill={grey[900]} />
      <Circle cx={x + 2.5} cy={82.5} r={2.6} fill={grey[0]} />
    </>
  );
}
