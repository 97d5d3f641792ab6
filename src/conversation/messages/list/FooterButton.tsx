import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { trackActivity } from '@/accounts/tracking/tracking';
import { mixpanelEvents } from '@/core/config/constants';
import { talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { Icon } from '@/ui/base/Icon';
import { Button } from '@/ui/controls/Button';
import type { ButtonAppearance } from '@/ui/controls/buttonLook';
import type { IconPackName } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { Theme } from '@/ui/theme/themes';
import { fadingIn } from '../bubble/messageStyles';
import { useSinglePress } from '../useSinglePress';

/** A button below the newest message, such as the one that ends the conversation. */
export type FooterAction = {
  text: string;
  iconName: string;
  iconPack?: IconPackName;
  appearance: ButtonAppearance;
  action: () => void;
  /** Pressing it counts as skipping the rest. */
  isSkip?: boolean;
  /** It leaves the chat, and so needs no reply that is still awaited. */
  wouldLeave?: boolean;
};

type FooterButtonProps = { footerAction: FooterAction; loadingResponse: boolean };

/** Leads out of the conversation, or on to its review. */
export function FooterButton({ footerAction, loadingResponse }: FooterButtonProps) {
  const { text, iconName, iconPack, appearance, action, isSkip, wouldLeave } = footerAction;
  const theme = useTheme();
  const talkingToTutor = useAtomValue(talkingToTutorAtom);
  const disabled = loadingResponse && !wouldLeave;
  const look = footerLook({ disabled, isFilled: appearance === 'filled', talkingToTutor }, theme);
  const press = useSinglePress(() => {
    if (isSkip) {
      trackActivity({ mixpanel: true, ads: false, event: mixpanelEvents.skippedShitSandwhich });
    }
    action();
  });
  return (
    <Animated.View style={[styles.footer, fadingIn]}>
      <Button
        size="small"
        appearance={appearance}
        disabled={disabled}
        icon={<Icon name={iconName} pack={iconPack} size="smd" color={look.color} />}
        onPress={press}
        style={[styles.button, look.box]}
      >
        {text}
      </Button>
    </Animated.View>
  );
}

type FooterState = { disabled: boolean; isFilled: boolean; talkingToTutor: boolean };

function footerLook({ disabled, isFilled, talkingToTutor }: FooterState, theme: Theme) {
  if (disabled) {
    const box = { backgroundColor: theme['color-basic-transparent-500'] };
    return { color: theme['color-basic-transparent-600'], box };
  }
  if (isFilled) {
    const box = { backgroundColor: theme['color-primary-default'] };
    return { color: theme['text-alternate-color'], box };
  }
  const family = talkingToTutor ? 'secondary' : 'primary';
  const color = theme[`color-${family}-500` as const];
  const backgroundColor = theme[`color-${family}-transparent-300` as const];
  return { color, box: { backgroundColor, borderColor: color } };
}

const styles = StyleSheet.create({
  footer: { alignSelf: 'flex-end', marginTop: 4, marginRight: SPACER_SIZE.sm },
  button: { borderWidth: 2, borderColor: 'transparent' },
});
