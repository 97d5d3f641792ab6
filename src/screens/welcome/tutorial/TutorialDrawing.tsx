import type { ComponentProps } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/ThemeContext';
import { DrawingLayer } from '../DrawingLayer';

const { indigo, coral, teal, honey, sky, grey } = palette;

/** The app in use, without a word, so that it serves in every language. */
export function TutorialDrawing({ page }: { page: 1 | 2 | 3 }) {
  if (page === 1) return <Conversation />;
  return page === 2 ? <Skills /> : <Tutor />;
}

const Layer = (props: Omit<ComponentProps<typeof DrawingLayer>, 'viewBox'>) => (
  <DrawingLayer viewBox="0 0 171 300" {...props} />
);

function Conversation() {
  return (
    <>
      <Layer>
        <Cafe />
        <InputBar />
      </Layer>
      <Layer entrance="rise" delay={500}>
        <Bubble from="partner" y={104} lines={[88, 54]} />
      </Layer>
      <Layer entrance="rise" delay={1200}>
        <Bubble from="learner" y={146} lines={[72]} />
      </Layer>
      <Layer entrance="rise" delay={1900}>
        <Bubble from="partner" y={178} lines={[70, 92]} />
      </Layer>
      <Layer entrance="rise" delay={2600}>
        <Bubble from="learner" y={220} lines={[90, 46]} />
      </Layer>
    </>
  );
}

const skills = [
  { y: 112, accent: 'accent-color-1', before: 30, after: 78 },
  { y: 172, accent: 'accent-color-2', before: 58, after: 125 },
  { y: 232, accent: 'accent-color-3', before: 18, after: 56 },
] as const;

function Skills() {
  const theme = useTheme();
  const bar = { x: 23, height: 8, rx: 4 };
  return (
    <>
      <Layer>
        <Circle cx={85.5} cy={56} r={40} fill={theme['background-accent-color-1']} />
        <Trophy />
        {skills.map(({ y, accent, before }) => (
          <G key={y} transform={`translate(0 ${y})`}>
            <Rect x={12} width={147} height={52} rx={11} fill={theme[`background-${accent}`]} />
            <Lines x={23} y={11} lines={[90, 56]} color={theme[`text-2-${accent}`]} />
            <Rect {...bar} y={34} width={125} fill={theme[`background-2-${accent}`]} />
            <Rect {...bar} y={34} width={before} fill={theme[`${accent}-500`]} />
          </G>
        ))}
      </Layer>
      {skills.map(({ y, accent, after }, place) => (
        <Layer key={y} entrance="grow" origin="14% 50%" delay={500 + place * 500}>
          <Rect {...bar} y={y + 34} width={after} fill={theme[`${accent}-500`]} />
        </Layer>
      ))}
      <Layer entrance="pop" origin="82% 63%" delay={1900}>
        <Tick x={140} y={189} />
      </Layer>
      <Layer entrance="pop" origin="50% 19%" delay={2200}>
        <Sparkle x={32} y={34} color={coral[400]} />
        <Sparkle x={140} y={28} color={indigo[400]} />
        <Sparkle x={142} y={80} color={teal[400]} />
      </Layer>
    </>
  );
}

function Tutor() {
  const theme = useTheme();
  const line = { height: 5, rx: 2.5 };
  return (
    <>
      <Layer>
        <Bubble from="partner" y={16} lines={[88, 54]} />
        <Bubble from="learner" y={58} lines={[96]} />
        <InputBar />
      </Layer>
      <Layer entrance="rise" delay={700}>
        <Rect x={43} y={86} width={116} height={25} rx={9} fill={theme['color-basic-200']} />
        <Rect {...line} x={53} y={96} width={24} fill={theme['color-basic-default']} />
        <Rect {...line} x={82} y={96} width={26} fill={theme['color-danger-500']} opacity={0.5} />
        <Path d="M80 102l30-7" stroke={theme['color-danger-500']} strokeWidth={1.5} />
        <Rect {...line} x={114} y={96} width={35} fill={theme['color-success-500']} />
      </Layer>
      <Layer entrance="pop" origin="20% 48%" delay={1400}>
        <TutorFace />
      </Layer>
      <Layer entrance="rise" delay={1800}>
        <Bubble from="tutor" y={170} lines={[112, 98, 60]} />
      </Layer>
      <Layer entrance="rise" delay={2700}>
        <Bubble from="learner" y={226} lines={[84]} />
        <Tick x={41} y={238} />
      </Layer>
    </>
  );
}

const speakers = {
  partner: { fill: 'color-secondary-default', text: 'color-secondary-600' },
  learner: { fill: 'color-primary-default', text: 'text-alternate-color' },
  tutor: { fill: 'background-color-tutor', text: 'text-color-tutor' },
} as const;

type BubbleProps = { from: keyof typeof speakers; y: number; lines: number[] };

function Bubble({ from, y, lines }: BubbleProps) {
  const theme = useTheme();
  const fill = theme[speakers[from].fill];
  const width = Math.max(...lines) + 20;
  const x = from === 'learner' ? 159 - width : 12;
  return (
    <>
      <Rect x={x} y={y} width={width} height={14 + 10 * lines.length} rx={11} fill={fill} />
      <Rect x={from === 'learner' ? 147 : x} y={y} width={12} height={12} fill={fill} />
      <Lines x={x + 10} y={y + 10} lines={lines} color={theme[speakers[from].text]} />
    </>
  );
}

/** Strokes of the given lengths stand for a text. */
function Lines({ x, y, lines, color }: { x: number; y: number; lines: number[]; color: string }) {
  const strokes = lines.map((length, row) => `M${x + 2} ${y + 2 + row * 10}h${length - 4}`);
  return (
    <Path d={strokes.join('')} stroke={color} strokeWidth={4} strokeLinecap="round" opacity={0.6} />
  );
}

function InputBar() {
  const theme = useTheme();
  const onButton = theme['text-alternate-color'];
  return (
    <>
      <Rect x={12} y={266} width={116} height={24} rx={12} fill={theme['color-basic-200']} />
      <Circle cx={146} cy={278} r={13} fill={theme['color-primary-default']} />
      <Rect x={143} y={270.5} width={6} height={10} rx={3} fill={onButton} />
      <Path
        d="M140.5 277.5a5.5 5.5 0 0 0 11 0M146 283v2.5"
        stroke={onButton}
        strokeWidth={1.4}
        strokeLinecap="round"
        fill="none"
      />
    </>
  );
}

/** The conversation partner behind a counter. */
const Cafe = () => (
  <>
    <Rect x={12} y={12} width={147} height={82} rx={11} fill={honey[100]} />
    <Rect x={24} y={24} width={40} height={34} rx={6} fill={sky[200]} />
    <Circle cx={52} cy={35} r={5} fill={honey[300]} />
    <Path d="M88 82a24 24 0 0 1 48 0z" fill={indigo[500]} />
    <Circle cx={112} cy={40} r={17} fill={coral[900]} />
    <Circle cx={112} cy={45} r={14} fill={coral[300]} />
    <Path d="M97 42a15 15 0 0 1 30 0q-13-1-19-8q-3 6-11 8z" fill={coral[900]} />
    <Circle cx={107} cy={46} r={1.5} fill={grey[900]} />
    <Circle cx={117} cy={46} r={1.5} fill={grey[900]} />
    <Path d="M108 51a4 4 0 0 0 8 0z" fill={grey[0]} />
    <Path d="M12 80h147v3a11 11 0 0 1-11 11H23a11 11 0 0 1-11-11z" fill={coral[500]} />
    <Circle cx={69} cy={72} r={3.5} stroke={grey[0]} strokeWidth={2} fill="none" />
    <Path d="M50 66h18v8a6 6 0 0 1-6 6h-6a6 6 0 0 1-6-6z" fill={grey[0]} />
  </>
);

const Trophy = () => (
  <G transform="translate(85.5 56)">
    <Path
      d="M-15-17h-9q0 17 13 18M15-17h9q0 17-13 18"
      stroke={honey[500]}
      strokeWidth={3.5}
      strokeLinejoin="round"
      fill="none"
    />
    <Rect x={-3} y={6} width={6} height={13} fill={honey[500]} />
    <Path d="M-16-23h32v15a16 16 0 0 1-32 0z" fill={honey[400]} />
    <Rect x={-13} y={17} width={26} height={8} rx={3} fill={indigo[500]} />
    <Sparkle x={0} y={-9} color={grey[0]} />
  </G>
);

const TutorFace = () => (
  <G transform="translate(34 143)">
    <Circle r={22} fill={teal[200]} />
    <Path d="M0-15v6" stroke={grey[500]} strokeWidth={1.5} />
    <Circle cy={-15.5} r={2.5} fill={coral[400]} />
    <Rect x={-17} y={-3} width={34} height={9} rx={2} fill={indigo[500]} />
    <Rect x={-14} y={-10} width={28} height={24} rx={8} fill={grey[50]} />
    <Rect x={-11} y={-6} width={22} height={16} rx={6} fill={teal[900]} />
    <Circle cx={-4.5} r={2} fill={teal[200]} />
    <Circle cx={4.5} r={2} fill={teal[200]} />
    <Path d="M-4 4.5q4 4 8 0" stroke={teal[200]} strokeLinecap="round" fill="none" />
  </G>
);

function Tick({ x, y }: { x: number; y: number }) {
  const theme = useTheme();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r={9} fill={theme['color-success-500']} />
      <Path
        d="M-4 0l3 3l5-6"
        stroke={theme['text-alternate-color']}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </G>
  );
}

const Sparkle = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <Path d={`M${x} ${y - 8}q1 7 8 8q-7 1-8 8q-1-7-8-8q7-1 8-8z`} fill={color} />
);
