import { useAtomValue } from 'jotai';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { type TtsSpeed, ttsSpeed } from '@/core/config/constants';
import { chatMessageSpeedAtom } from '@/core/state/chatSettingsAtoms';
import { useText } from '@/i18n/useText';
import { Icon, type IconProps } from '@/ui/base/Icon';
import { Spinner } from '@/ui/progress/Spinner';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { SoundWave } from './SoundWave';
import { type SpeakerOptions, useSpeaker } from './useSpeaker';

export type TTSButtonHandle = {
  /** Plays what has been fetched. */
  playSound: () => void;
};

export type TTSButtonProps = Omit<SpeakerOptions, 'speed'> & {
  ref?: Ref<TTSButtonHandle>;
  /** The speed of the chat settings unless another is given. */
  speed?: TtsSpeed;
  /** Fetches the audio once this is true; else the first press does. */
  shouldLoad?: boolean;
  /** Plays once this is true. */
  shouldPlay?: boolean;
  /** Shows the loudspeaker at every speed; a snail else stands for the others. */
  forceSpeakerIcon?: boolean;
  /** Adds a sound wave, for messages that show no text. */
  showWave?: boolean;
  iconColor?: string;
  /** Greys the glyph. It can still be pressed. */
  disabled?: boolean;
  appearance?: IconProps['appearance'];
  size?: IconProps['size'];
  style?: StyleProp<ViewStyle>;
  /** Where the button stands; the one beside a translation keeps a distance. */
  ttsButtonType?: 'translate' | 'message' | 'hint' | 'vocabulary';
  shouldHide?: boolean;
};

/** Speaks a text aloud, and stops when it is pressed again. */
export function TTSButton(props: TTSButtonProps) {
  const t = useText();
  const { ref, shouldLoad, shouldPlay, showWave, shouldHide, style, ttsButtonType } = props;
  const theme = useTheme();
  const chatSpeed = useAtomValue(chatMessageSpeedAtom);
  const speed = props.speed ?? chatSpeed;
  const { isPlaying, isLoading, loadSound, playSound, onSpeakerPress } = useSpeaker({
    ...props,
    speed,
  });

  const hasText = props.text !== '';
  useImperativeHandle(ref, () => ({ playSound }));
  const load = useEffectEvent(loadSound);
  const play = useEffectEvent(playSound);
  useEffect(() => {
    if (shouldLoad && hasText) load();
  }, [shouldLoad, hasText]);
  useEffect(() => {
    if (shouldPlay) play();
  }, [shouldPlay]);

  if (shouldHide) return null;

  const glyph = glyphOf({
    isPlaying,
    isSlow: speed !== ttsSpeed.NORMAL && !props.forceSpeakerIcon,
  });
  const size = showWave ? 'lg' : (props.size ?? 'md');
  const label = `${t('common.', glyph.action)}: ${props.text}`;
  const color = props.disabled ? theme['text-disabled-color'] : props.iconColor;
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }, style]}>
      <View style={ttsButtonType === 'translate' && { padding: SPACER_SIZE.sm }}>
        {isLoading ? (
          <Spinner size="small" style={typeof size === 'string' && squareOf(ICON_SIZE[size])} />
        ) : (
          <Icon
            name={glyph.name}
            pack={glyph.pack}
            size={size}
            appearance={props.appearance}
            color={color ?? theme['text-basic-color']}
            accessibilityLabel={label}
            onPress={onSpeakerPress}
            style={style}
          />
        )}
      </View>
      {showWave && (
        <Pressable role="button" accessibilityLabel={label} onPress={onSpeakerPress}>
          <SoundWave isPlaying={isPlaying} />
        </Pressable>
      )}
    </View>
  );
}

/** The spinner takes the glyph's place exactly, so that the text beside it stays where it is. */
const squareOf = (side: number) => ({ width: side, height: side });

function glyphOf({ isPlaying, isSlow }: { isPlaying: boolean; isSlow: boolean }) {
  if (isPlaying) return { name: 'stop', pack: iconPackEnum.material, action: 'stop' } as const;
  if (isSlow)
    return { name: 'snail', pack: iconPackEnum.materialCommunity, action: 'listenSlowly' } as const;
  return { name: 'volume-up', pack: undefined, action: 'listen' } as const;
}
