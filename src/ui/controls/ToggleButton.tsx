import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import { Tooltip } from '../dialogs/Tooltip';
import type { IconPackName } from '../theme/iconPacks';
import { useTheme } from '../theme/ThemeContext';

type OptionIcon = { name: string; pack?: IconPackName };

type ToggleButtonProps = {
  /** The value of the option that is on: 1 the middle one, 2 the right one. */
  toggle: number;
  setValue: (value: number) => void;
  primaryColor: string;
  primaryColorSemiTransparent: string;
  data: {
    leftText?: string;
    /** Without it there is no middle option. */
    middleIcon?: OptionIcon;
    middleText?: string;
    middleTooltipShow?: boolean;
    middleTooltipText?: string;
    middleTooltipOnClose?: () => void;
    rightIcon: OptionIcon;
    rightText: string;
    rightTooltipShow?: boolean;
    rightTooltipText?: string;
    rightTooltipOnClose?: () => void;
  };
};

/** A pill of one or two options, each of which can explain itself. */
export function ToggleButton({ data, ...button }: ToggleButtonProps) {
  const { leftText, middleText, rightText } = data;
  const isCrowded = Boolean(
    leftText && middleText && rightText && `${leftText}${middleText}${rightText}`.length > 23,
  );
  const shared = { ...button, isCrowded };
  return (
    <View
      style={[
        styles.pill,
        {
          borderColor: button.primaryColor,
          backgroundColor: button.primaryColorSemiTransparent,
        },
      ]}
    >
      {data.middleIcon && (
        <ToggleOption
          {...shared}
          value={1}
          icon={data.middleIcon}
          text={middleText ?? ''}
          tooltip={data.middleTooltipShow ? data.middleTooltipText : undefined}
          onTooltipClose={data.middleTooltipOnClose}
        />
      )}
      <ToggleOption
        {...shared}
        value={2}
        icon={data.rightIcon}
        text={rightText}
        tooltip={data.rightTooltipShow ? data.rightTooltipText : undefined}
        onTooltipClose={data.rightTooltipOnClose}
      />
    </View>
  );
}

type ToggleOptionProps = Pick<ToggleButtonProps, 'toggle' | 'setValue' | 'primaryColor'> & {
  value: number;
  icon: OptionIcon;
  text: string;
  isCrowded: boolean;
  tooltip?: string;
  onTooltipClose?: () => void;
};

function ToggleOption(props: ToggleOptionProps) {
  const { toggle, setValue, primaryColor, value, icon, text, isCrowded } = props;
  const isOn = toggle === value;
  const theme = useTheme();
  const color = isOn ? theme['text-alternate-color'] : primaryColor;
  const option = (
    <Pressable
      role="button"
      aria-pressed={isOn}
      onPress={() => setValue(value)}
      style={[
        styles.option,
        isCrowded ? styles.crowded : styles.roomy,
        isOn && { backgroundColor: primaryColor },
      ]}
    >
      <Icon {...icon} size="smd" color={color} />
      <Text size={text.length > 15 ? 10 : 'md'} weight="bold" color={color}>
        {text}
      </Text>
    </Pressable>
  );
  return (
    <Tooltip
      visible={props.tooltip !== undefined}
      onBackdropPress={() => props.onTooltipClose?.()}
      anchor={() => option}
    >
      {props.tooltip}
    </Tooltip>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignSelf: 'flex-start', borderRadius: 100, borderWidth: 2 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, borderRadius: 100 },
  roomy: { padding: 16 },
  crowded: { paddingHorizontal: 8, paddingVertical: (16 * 2) / 3 },
});
