import { useAtomValue, useStore } from 'jotai';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { trackActivity } from '@/accounts/tracking/tracking';
import { switchAddressee } from '@/conversation/screen/session/switchAddressee';
import { mixpanelEvents } from '@/core/config/constants';
import { KEYS_STRING } from '@/core/config/dataNames';
import { userAccountAtom } from '@/core/state/appAtoms';
import {
  disablePartnerSwitchingAtom,
  talkingToTutorAtom,
  tutorImageUrlAtom,
} from '@/core/state/chatScreenAtoms';
import { getBoolean, set } from '@/core/storage/keyValueStore';
import { useSyncState } from '@/core/storage/useSyncState';
import { useText } from '@/i18n/useText';
import { Badge } from '@/ui/controls/Badge';
import { hideAllToasts, showToast } from '@/ui/dialogs/toast';
import { useTheme } from '@/ui/theme/ThemeContext';
import { TutorIntroModal } from './TutorIntroModal';

/** So many turns to the tutor come with a word on which language to speak. */
const TOASTS = 3;

/** Turns from the partner to the tutor and back. The first time, the tutor says hello. */
export function TutorBadge({
  disabled,
  style,
}: {
  disabled: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useText();
  const theme = useTheme();
  const store = useStore();
  const { knownLanguage = '', mainLanguage = '' } = useAtomValue(userAccountAtom) ?? {};
  const isWithTutor = useAtomValue(talkingToTutorAtom);
  const isDisabled = useAtomValue(disablePartnerSwitchingAtom) || disabled;
  const imgUrl = useAtomValue(tutorImageUrlAtom);
  const [toastCount, setToastCount] = useSyncState(0, KEYS_STRING.TUTOR_TOAST_SHOWN);
  const [isIntroOpen, setIntroOpen] = useState(false);

  const sayWhichLanguage = () => {
    const language = t('helpers.languageNames.', isWithTutor ? mainLanguage : knownLanguage);
    const key = isWithTutor ? 'toastBack' : 'toast';
    hideAllToasts();
    const text1 = t('components.TutorBadge.', key, { knownLanguage: language });
    showToast({ type: 'info', text1, duration: 2000 });
    if (!isWithTutor) setToastCount(toastCount + 1);
  };
  const handlePress = () => {
    if (isDisabled) return;
    if (toastCount < TOASTS) sayWhichLanguage();
    if (!isWithTutor) {
      const event = mixpanelEvents.helperOpened;
      trackActivity({ mixpanel: true, ads: false, event, properties: { helperName: 'tutor' } });
    }
    switchAddressee(store);
  };
  const checkShowIntroModal = () => {
    if (getBoolean(KEYS_STRING.TUTOR_INTRO_MODAL_SHOWN)) handlePress();
    else setIntroOpen(true);
  };
  const handleConfirmedModal = () => {
    set(KEYS_STRING.TUTOR_INTRO_MODAL_SHOWN, true);
    setIntroOpen(false);
    handlePress();
  };

  const backgroundColor =
    theme[isWithTutor ? 'background-color-tutor' : 'transparent-background-accent-color-tutor'];
  const borderColor = isWithTutor ? theme['color-tutor-500'] : 'transparent';
  return (
    <>
      <Badge
        text="Tutor"
        imgUrl={imgUrl}
        isFilled={isWithTutor}
        aria-pressed={isWithTutor}
        disabled={isDisabled}
        fontToForce={isDisabled ? undefined : theme['text-basic-color']}
        onPress={checkShowIntroModal}
        style={[
          { borderWidth: 2, borderColor: 'transparent' },
          !isDisabled && { backgroundColor, borderColor },
          style,
        ]}
      />
      {isIntroOpen && (
        <TutorIntroModal
          knownLanguage={knownLanguage}
          imgUrl={imgUrl}
          onConfirm={handleConfirmedModal}
          onClose={() => setIntroOpen(false)}
        />
      )}
    </>
  );
}
