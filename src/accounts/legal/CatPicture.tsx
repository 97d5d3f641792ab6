import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import { palette } from '@/ui/theme/palette';

const { coral, green, grey } = palette;

export function CatPicture({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 200 200">
      <Circle cx={100} cy={100} r={100} fill={coral[200]} />
      <Path fill={grey[600]} d="M44 214c-2-48 22-74 56-74s58 26 56 74Z" />
      <Path fill={grey[50]} d="M80 214c-2-36 8-58 20-58s22 22 20 58Z" />
      <Path
        fill={grey[600]}
        d="M54 84C46 62 44 40 50 28c16 4 32 16 40 30ZM146 84c8-22 10-44 4-56-16 4-32 16-40 30Z"
      />
      <Path
        fill={coral[300]}
        d="M60 70c-5-13-6-24-4-30 10 4 18 10 24 18ZM140 70c5-13 6-24 4-30-10 4-18 10-24 18Z"
      />
      <Path
        fill={grey[600]}
        d="M100 50c36 0 56 22 56 52 0 30-24 48-56 48s-56-18-56-48c0-30 20-52 56-52Z"
      />
      <Path
        stroke={grey[800]}
        strokeWidth={5}
        strokeLinecap="round"
        d="M100 52v16M86 54l3 14M114 54l-3 14"
      />
      <Path
        fill={grey[50]}
        d="M100 106c12-6 30 4 28 20-2 16-16 22-28 22s-26-6-28-22c-2-16 16-26 28-20Z"
      />
      <Eye x={76} />
      <Eye x={124} />
      <Path fill={coral[500]} d="M92 115c2-3 14-3 16 0 0 5-5 9-8 9s-8-4-8-9Z" />
      <Path
        fill="none"
        stroke={grey[900]}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M100 124v4M84 128c4 8 13 8 16 1 3 7 12 7 16-1"
      />
      <Path
        stroke={grey[900]}
        strokeOpacity={0.55}
        strokeWidth={2.2}
        strokeLinecap="round"
        d="M62 120l-28-6M62 127l-28 2M138 120l28-6M138 127l28 2"
      />
    </Svg>
  );
}

function Eye({ x }: { x: number }) {
  return (
    <>
      <Ellipse cx={x} cy={96} rx={11} ry={11.5} fill={green[300]} />
      <Ellipse cx={x} cy={96} rx={4.6} ry={9.5} fill={grey[900]} />
      <Circle cx={x + 2.5} cy={91} r={2.6} fill={grey[0]} />
    </>
  );
}
