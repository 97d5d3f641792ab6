import { Path, Rect, Svg } from 'react-native-svg';
import { ICON_SIZE } from '@/ui/theme/sizes';

/** The microphone on the button. Contrast themes give it the colour of texts, as they do with glyphs. */
export function MicrophonePicture({ color }: { color: string }) {
  return (
    <Svg viewBox="0 0 32 32" width={ICON_SIZE.lg} height={ICON_SIZE.lg} color={color} aria-hidden>
      <Rect x={11.5} y={4} width={9} height={15.5} rx={4.5} fill="currentColor" />
      <Path
        d="M7.5 15.5a8.5 8.5 0 0 0 17 0M16 24v4M12 28h8"
        fill="none"
        stroke="currentColor"
        strokeWidth={2.4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
