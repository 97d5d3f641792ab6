import { useAtom, useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { View } from 'react-native';
import { ttsSpeed, ttsSpeedMappings } from '@/core/config/constants';
import { isWeb } from '@/core/platform/device/device';
import { userAccountAtom } from '@/core/state/appAtoms';
import { transcriptIdAtom } from '@/core/state/chatScreenAtoms';
import {
  audioOnlyAtom,
  autoExpandLastSuggestionAtom,
  autoRecordAtom,
  chatMessageSpeedAtom,
  freeModeAtom,
  showPronunciationAtom,
} from '@/core/state/chatSettingsAtoms';
import { useText } from '@/i18n/useText';
import { isSafari } from '@/speech/microphone/browser';
import { pronunciationWrapper } from '@/speech/segmentation';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Modal } from '@/ui/base/Modal';
import { Button } from '@/ui/controls/Button';
import { SegmentedControl } from '@/ui/controls/SegmentedControl';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { updateFirestoreTranscript } from '../data/chatRecords';
import { AutoSubmitSetting } from './AutoSubmitSetting';
import { SettingRow } from './SettingRow';
import { ToggleSwitchSetting } from './ToggleSwitchSetting';

type ChatSettingsModalProps = {
  visible: { value: boolean };
  onClose: () => void;
  setKeyboardShortcutsModalVisible: (isVisible: boolean) => void;
  /** The app is listening, with the time of silence that it has started with. */
  autoSubmitDisabled: boolean;
};

const texts = 'components.Modals.ChatSettingsModal.';

/** How conversations go on this device. Every change holds at once. */
export function ChatSettingsModal(props: ChatSettingsModalProps) {
  const { visible, onClose, setKeyboardShortcutsModalVisible, autoSubmitDisabled } = props;
  const t = useText();
  useCorrectionSettingInChat();

  const showShortcuts = () => {
    onClose();
    setKeyboardShortcutsModalVisible(true);
  };
  return (
    <Modal
      visible={visible.value}
      canClose
      onClose={onClose}
      title={t(texts, 'title')}
      bigScreenStyle={{ width: 440 }}
    >
      <View style={{ gap: SPACER_SIZE.md }}>
        <ModeSetting />
        <SpeedSetting />
        <ReadingSettings />
        <TurnSettings />
        {!isSafari && <AutoSubmitSetting disabled={autoSubmitDisabled} />}
        {isWeb && (
          <SettingRow title={t(texts, 'keyboardShortcuts')}>
            <Button
              appearance="outline"
              icon={<Icon name="keyboard" pack={iconPackEnum.materialCommunity} size="smd" />}
              onPress={showShortcuts}
            >
              {t(texts, 'seeKeyboardShortcuts')}
            </Button>
          </SettingRow>
        )}
        <Group position="right">
          <Button onPress={onClose}>{t(texts, 'close')}</Button>
        </Group>
      </View>
    </Modal>
  );
}

/** The backend learns from the open chat whether its corrections are wanted first. */
function useCorrectionSettingInChat() {
  const store = useStore();
  useEffect(
    () =>
      store.sub(autoExpandLastSuggestionAtom, () => {
        const chatId = store.get(transcriptIdAtom);
        const correctionBeforeMessage = store.get(autoExpandLastSuggestionAtom);
        if (chatId) updateFirestoreTranscript({ correctionBeforeMessage }, chatId);
      }),
    [store],
  );
}

function ModeSetting() {
  const t = useText();
  const [isFree, setFree] = useAtom(freeModeAtom);
  return (
    <View style={{ marginBottom: SPACER_SIZE.lg - SPACER_SIZE.md }}>
      <SettingRow title={t(texts, 'mode')} wraps>
        <SegmentedControl
          accessibilityLabel={t(texts, 'mode')}
          data={[
            { label: t(texts, 'free'), value: true },
            { label: t(texts, 'guided'), value: false },
          ]}
          value={isFree}
          onChange={setFree}
        />
      </SettingRow>
    </View>
  );
}

const speedIcons = { slow: 'snail', normal: 'walk', fast: 'run-fast' };

function SpeedSetting() {
  const t = useText();
  const theme = useTheme();
  const [speed, setSpeed] = useAtom(chatMessageSpeedAtom);
  const speeds = Object.values(ttsSpeed).map((value) => ({
    value,
    accessibilityLabel: `${ttsSpeedMappings[value]}×`,
    label: (
      <Icon
        name={speedIcons[value]}
        pack={iconPackEnum.materialCommunity}
        color={theme[value === speed ? 'text-basic-color' : 'color-basic-500']}
      />
    ),
  }));
  return (
    <SettingRow title={t(texts, 'ttsRow')}>
      <SegmentedControl
        accessibilityLabel={t(texts, 'ttsRow')}
        data={speeds}
        value={speed}
        onChange={setSpeed}
      />
    </SettingRow>
  );
}

/** What the learner sees of the partner's words. */
function ReadingSettings() {
  const t = useText();
  const account = useAtomValue(userAccountAtom);
  const [audioOnly, setAudioOnly] = useAtom(audioOnlyAtom);
  const [showPronunciation, setShowPronunciation] = useAtom(showPronunciationAtom);
  return (
    <>
      <ToggleSwitchSetting
        title={t(texts, 'audioOnlyRow')}
        value={audioOnly}
        onToggle={setAudioOnly}
      />
      <ToggleSwitchSetting
        title={t(texts, 'pronunciation')}
        showingCondition={pronunciationWrapper(account, true)}
        value={pronunciationWrapper(account, showPronunciation)}
        disabled={audioOnly}
        onToggle={setShowPronunciation}
      />
    </>
  );
}

/** After a reply the learner reads their correction or answers at once, never both. */
function TurnSettings() {
  const t = useText();
  const [showsCorrection, setShowsCorrection] = useAtom(autoExpandLastSuggestionAtom);
  const [autoRecord, setAutoRecord] = useAtom(autoRecordAtom);
  return (
    <>
      <ToggleSwitchSetting
        title={t(texts, 'autoExpandSuggestion1')}
        value={showsCorrection}
        onToggle={(isOn) => {
          setAutoRecord(false);
          setShowsCorrection(isOn);
        }}
      />
      <ToggleSwitchSetting
        title={t(texts, 'autorecordRow')}
        description={t(texts, 'autorecordRowDesc')}
        showingCondition={!isSafari}
        value={autoRecord}
        onToggle={(isOn) => {
          setShowsCorrection(false);
          setAutoRecord(isOn);
        }}
      />
    </>
  );
}
