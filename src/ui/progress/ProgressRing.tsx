import { Circle, Svg } from 'react-native-svg';
import { useTheme } from '../theme/ThemeContext';

type ProgressRingProps = {
  /** The fraction done, 0 to 1. */
  progress: number;
  size: number;
  strokeWidth: number;
  /** How the line ends. */
  lineCap?: 'round' | 'butt';
  trackColor?: string;
};

/** A ring that fills clockwise from the top. */
export function ProgressRing(props: ProgressRingProps) {
  const { progress, size, strokeWidth, lineCap = 'round', trackColor } = props;
  const theme = useTheme();
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <Svg width={size} height={size} aria-hidden>
      <Circle {...ring} stroke={trackColor ?? theme['color-primary-disabled-inactive']} />
      {progress > 0 && (
        <Circle
          {...ring}
          stroke={theme['color-primary-default']}
          strokeLinecap={lineCap}
          strokeDasharray={[length * Math.min(progress, 1), length]}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      )}
    </Svg>
  );
}
