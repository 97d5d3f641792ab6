import { Path, Svg } from 'react-native-svg';
import { useTheme } from '@/ui/theme/ThemeContext';

/** Soft outlines on a square of 200 by 200. */
export const blobs = [
  {
    color: 'background-shape-yellow',
    outline:
      'M188 100C191 118 177 150 162 162C147 174 119 175 100 174C81 172 58 167 45 155C33 142 24 120 23 100C21 80 23 49 36 36C49 23 82 16 100 19C118 22 131 41 146 54C160 68 185 82 188 100z',
  },
  {
    color: 'background-shape-violet',
    outline:
      'M186 100C188 119 174 148 159 159C145 170 121 165 100 165C79 166 50 175 36 164C22 153 16 119 18 100C20 81 35 63 49 49C63 35 83 14 100 14C117 14 137 34 152 48C166 62 185 81 186 100z',
  },
  {
    color: 'background-shape-green',
    outline:
      'M194 100C195 118 173 145 157 157C141 169 118 172 100 171C82 171 62 165 47 153C32 141 12 119 10 100C9 81 22 48 37 37C52 27 81 34 100 35C119 37 138 35 154 46C169 57 194 82 194 100z',
  },
  {
    color: 'background-shape-cyan',
    outline:
      'M176 100C176 119 170 143 158 158C145 172 118 189 100 187C82 186 66 163 52 148C38 134 19 118 16 100C14 82 25 51 39 39C53 27 80 27 100 27C120 28 146 29 159 41C172 53 177 81 176 100z',
  },
] as const;

export function Blob({ blob, size }: { blob: (typeof blobs)[number]; size: number }) {
  const theme = useTheme();
  return (
    <Svg width={size} height={size} viewBox="0 0 200 200">
      <Path d={blob.outline} fill={theme[blob.color]} />
    </Svg>
  );
}
