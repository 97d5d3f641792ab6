import {
  chatInputRefAtom,
  disablePartnerSwitchingAtom,
  micIsListeningAtom,
  talkingToTutorAtom,
} from '../../core/state/chatScreenAtoms';
import type { ChatSession } from './chatSession';

/** Turns from the partner to the tutor or back. The two speak different languages. */
export function switchAddressee(session: ChatSession) {
  if (session.get(disablePartnerSwitchingAtom)) return;
  const wasWithTutor = session.get(talkingToTutorAtom);
  session.set(talkingToTutorAtom, !wasWithTutor);
  if (session.get(micIsListeningAtom) === 'stopped') return;
  session.get(chatInputRefAtom).current?.switchRecognizerAndRestartRecognition(wasWithTutor, false);
}
