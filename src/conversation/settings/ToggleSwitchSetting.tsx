import { Switch } from '@/ui/controls/Switch';
import { showToast } from '@/ui/dialogs/toast';
import { SettingRow } from './SettingRow';

type ToggleSwitchSettingProps = {
  title: string;
  value: boolean;
  onToggle: (value: boolean) => void;
  description?: string;
  /** While it holds, the switch stays as it is and `errorMessage` says why. */
  errorCondition?: boolean;
  errorMessage?: string;
  disabled?: boolean;
  /** False leaves the row out. */
  showingCondition?: boolean;
};

/** A setting that is on or off. */
export function ToggleSwitchSetting(props: ToggleSwitchSettingProps) {
  const { title, value, onToggle, description, disabled = false, showingCondition = true } = props;
  const { errorCondition, errorMessage = '' } = props;
  if (!showingCondition) return null;
  const refuse = () => showToast({ type: 'error', text1: errorMessage });
  return (
    <SettingRow title={title} description={description}>
      <Switch
        accessibilityLabel={title}
        value={value}
        disabled={disabled}
        onValueChange={errorCondition ? refuse : onToggle}
      />
    </SettingRow>
  );
}
