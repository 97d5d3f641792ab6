import { useAtomValue } from 'jotai';
import { type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { translateText } from '@/core/backend/dataOperations';
import { textTypes } from '@/core/config/dataNames';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Icon, type IconProps } from '@/ui/base/Icon';
import { ReanimatedFlip } from '@/ui/display/ReanimatedFlip';
import { Spinner } from '@/ui/progress/Spinner';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE, type Size } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { showTranslationFailure } from './words/wordPopover';

/** The same text in the learnt and in the known language. */
type TextPair = { textLearn?: string; textKnown?: string };

export type TextSide = (typeof textTypes)[keyof typeof textTypes];

export type TranslateButtonHandle = {
  /** Does what a press on the button does. */
  onTranslatePress: () => void;
};

type TranslateButtonProps<Pair extends TextPair> = Pick<
  IconProps,
  'showPressable' | 'pressableBackground' | 'style'
> & {
  ref?: Ref<TranslateButtonHandle>;
  message: Pair;
  /** Gets the pair with both sides. */
  setMessage: (message: Pair) => void;
  /** Gets the side that was missing; nothing when both were there. */
  onTranslate?: (addedSide?: TextSide) => void;
  size?: Size | number;
  iconColor?: string;
  /** A light spinner, for a button on a strong colour. */
  whiteLoader?: boolean;
  /** The spinner takes no room of its own. */
  makeSpinnerAbsolute?: boolean;
};

/** Fills in the missing side of a text pair, and tells its owner to show the other side. */
export function TranslateButton<Pair extends TextPair>(props: TranslateButtonProps<Pair>) {
  const { ref, message, setMessage, onTranslate, size = 'md', iconColor, ...rest } = props;
  const { whiteLoader, makeSpinnerAbsolute, ...iconProps } = rest;
  const t = useText();
  const theme = useTheme();
  const account = useAtomValue(userAccountAtom);
  const [side, setSide] = useState<0 | 1>(1);
  const [isTranslating, setTranslating] = useState(false);

  const onTranslatePress = async () => {
    if (isTranslating) return;
    setSide(side === 1 ? 0 : 1);
    const missingSide = findMissingSide(message);
    if (!missingSide) {
      setMessage(message);
      onTranslate?.();
      return;
    }
    setTranslating(true);
    const translation = await translateTo(missingSide, message, account).catch((error) =>
      console.error('A text could not be translated:', error),
    );
    setTranslating(false);
    if (!translation) return showTranslationFailure();
    setMessage({ ...message, [missingSide]: translation });
    onTranslate?.(missingSide);
  };
  useImperativeHandle(ref, () => ({ onTranslatePress }));

  if (account?.knownLanguage === account?.mainLanguage) return null;
  const length = typeof size === 'number' ? size : ICON_SIZE[size];
  const square = { width: length, height: length };
  if (isTranslating) {
    return (
      <View
        style={[
          square,
          { alignItems: 'center', justifyContent: 'center' },
          makeSpinnerAbsolute && { position: 'absolute' },
        ]}
      >
        <Spinner
          size="small"
          color={theme[whiteLoader ? 'text-control-color' : 'color-primary-default']}
        />
      </View>
    );
  }
  const icon = (
    <Icon
      name="translate"
      pack={iconPackEnum.materialCommunity}
      size={size}
      color={iconColor ?? theme['text-basic-color']}
      accessibilityLabel={t('components.ChatColumns.HelperColumn.helperList.', 'translate.title')}
      onPress={onTranslatePress}
      {...iconProps}
    />
  );
  return <ReanimatedFlip side={side} front={icon} back={icon} style={square} />;
}

/** An empty text is missing too. */
function findMissingSide({ textLearn, textKnown }: TextPair): TextSide | undefined {
  if (!textLearn && textKnown) return textTypes.LEARN;
  return !textKnown && textLearn ? textTypes.KNOWN : undefined;
}

function translateTo(side: TextSide, pair: TextPair, account: UserAccount | null) {
  const { mainLanguage = '', knownLanguage = '' } = account ?? {};
  return side === textTypes.LEARN
    ? translateText(pair.textKnown ?? '', knownLanguage, mainLanguage)
    : translateText(pair.textLearn ?? '', mainLanguage, knownLanguage);
}
