import { useAtom } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import { autoSubmitAtom } from '@/core/state/chatSettingsAtoms';
import { useText } from '@/i18n/useText';
import { Slider } from '@/ui/controls/Slider';
import { bold } from '@/ui/richText/bold';
import { tRich } from '@/ui/richText/tRich';
import { SettingRow } from './SettingRow';

const texts = 'components.Modals.ChatSettingsModal.';

/** After how many seconds of silence a spoken message is sent. Stored when the slider is let go. */
export function AutoSubmitSetting({ disabled }: { disabled: boolean }) {
  const t = useText();
  const [stored, store] = useAtom(autoSubmitAtom);
  const [dragged, setDragged] = useState<number>();
  const seconds = dragged ?? stored;

  const time = `${seconds}${t(texts, 'autoSubmitRowDescSeconds').charAt(0)} `;
  const description =
    seconds > 0
      ? tRich(`${texts}autoSubmitRowDesc`, { b: (_, place) => bold(time, place) })
      : tRich(`${texts}autoSubmitRowDescDont`, { b: bold });
  return (
    <SettingRow title={t(texts, 'autoSubmitRow')} description={description} isLocked={disabled}>
      <View style={{ flex: 1, minWidth: 120 }}>
        <Slider
          accessibilityLabel={t(texts, 'autoSubmitRow')}
          minimum={0}
          maximum={5}
          step={1}
          value={seconds}
          disabled={disabled}
          onChange={setDragged}
          onRelease={(value) => {
            store(value);
            setDragged(undefined);
          }}
        />
      </View>
    </SettingRow>
  );
}
