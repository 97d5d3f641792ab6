import { useAtom, useAtomValue } from 'jotai';
import { trackActivity } from '@/accounts/tracking/tracking';
import { mixpanelEvents } from '@/core/config/constants';
import {
  autoRecordTipVisibleAtom,
  chatSettingsVisibleAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { HeaderRight } from '../screen/frame/HeaderRight';

/** The right end of the header, on small and big screens. The tutor's header has none. */
export function SettingsButton() {
  const [showsSettings, setShowsSettings] = useAtom(chatSettingsVisibleAtom);
  const [showsTip, setShowsTip] = useAtom(autoRecordTipVisibleAtom);
  if (useAtomValue(talkingToTutorAtom)) return null;
  return (
    <HeaderRight
      tooltipVisible={showsTip}
      setToolTipVisible={setShowsTip}
      overflowMenuVisible={showsSettings}
      setOverflowMenuVisible={(isVisible) => {
        setShowsSettings(isVisible);
        trackActivity({ mixpanel: true, ads: false, event: mixpanelEvents.settingsOpened });
      }}
    />
  );
}
