import { getMobileOperatingSystemInBrowser, isMobile } from '@/core/platform/device/device';
import {
  chatInputRefAtom,
  disablePartnerSwitchingAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import type { ChatSession } from './chatSession';

/** Milliseconds that a phone gets before its microphone listens in the other language. */
const PHONE_DELAY = 200;

/** Turns from the partner to the tutor or back. The two speak different languages. */
export function switchAddressee(session: Pick<ChatSession, 'get' | 'set'>) {
  if (session.get(disablePartnerSwitchingAtom)) return;
  session.set(talkingToTutorAtom, !session.get(talkingToTutorAtom));

  const listenAnew = () => {
    const input = session.get(chatInputRefAtom).current;
    input?.switchRecognizerAndRestartRecognition(!session.get(talkingToTutorAtom), false);
  };
  const isPhone = isMobile || getMobileOperatingSystemInBrowser() !== 'unknown';
  if (isPhone) setTimeout(listenAnew, PHONE_DELAY);
  else listenAnew();
}
