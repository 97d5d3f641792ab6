import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { themeAtom } from '@/core/state/appAtoms';
import { blobs } from '@/screens/home/background/Blob';
import { useTheme } from '@/ui/theme/ThemeContext';

const Blob0 = { outline: blobs[0].outline, width: 305, height: 243 };
const Blob1 = { outline: blobs[1].outline, width: 278, height: 238 };
const Blob2 = { outline: blobs[2].outline, width: 275, height: 276 };
const Blob3 = { outline: blobs[3].outline, width: 357, height: 230 };

const darkColors = {
  'color-tutor-500': '#4E3F6B',
  'accent-color-1-500': '#605C44',
  'accent-color-2-500': '#36653F',
  'accent-color-3-500': '#366769',
};

/** Each place is left, top and scale. */
const decoration = [
  { shape: Blob1, color: 'color-tutor-500', phone: [-165, 10, 1.5], big: [-186, 10, 1.5], turn: 0 },
  {
    shape: Blob3,
    color: 'accent-color-3-500',
    phone: [180, -20, 1],
    big: [380, -20, 1.5],
    turn: 160,
  },
  {
    shape: Blob2,
    color: 'accent-color-1-500',
    phone: [230, 620, 1.5],
    big: [430, 520, 1.5],
    turn: 0,
  },
  {
    shape: Blob3,
    color: 'color-tutor-500',
    phone: [630, -20, 1.3],
    big: [1020, -20, 1.3],
    turn: 270,
  },
  { shape: Blob2, color: 'accent-color-2-500', phone: [880, 750, 2], big: [1280, 650, 2], turn: 0 },
  {
    shape: Blob0,
    color: 'accent-color-1-500',
    phone: [1440, 40, 1.9],
    big: [2190, 40, 1.9],
    turn: 0,
  },
] as const;

/** The soft shapes that travel behind the pages, as strong as a text on them allows. */
export function TutorialBlobs({ isBig }: { isBig: boolean }) {
  const theme = useTheme();
  const isDark = useAtomValue(themeAtom) === 'dark';
  return decoration.map(({ shape, color, phone, big, turn }) => {
    const [left, top, scale] = isBig ? big : phone;
    const { outline, ...size } = shape;
    const transform = [{ scale }, { rotate: `${turn}deg` }];
    return (
      <View key={left} aria-hidden style={{ position: 'absolute', left, top, transform }}>
        <Svg {...size} viewBox="0 0 200 200" preserveAspectRatio="none">
          <Path
            d={outline}
            fill={(isDark ? darkColors : theme)[color]}
            opacity={isDark ? 0.55 : 0.2}
          />
        </Svg>
      </View>
    );
  });
}
