import { trackActivity } from '@/accounts/tracking/tracking';
import { updateFirestoreTranscript } from '@/conversation/data/chatRecords';
import { postLearnerLine, postTutorLine, runStep } from '@/conversation/script/mockMessage';
import { mixpanelEvents } from '@/core/config/constants';
import { aiInChat } from '@/core/config/dataNames';
import {
  chatInputRefAtom,
  disablePartnerSwitchingAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { hashString } from '@/core/utils/text';
import type { ChatSession } from '../session/chatSession';

const prefix = 'screens.chat.index.';
const NUMBER_OF_OFFERS = 30;

type Offer = { id: string; onContinue: () => void; onReview: () => void };

/** The chat is complete: the tutor asks whether to go on or to look back on it. */
export async function offerToFinish(session: ChatSession, { id, onContinue, onReview }: Offer) {
  const context = session.getContext();
  const { t, transcriptId } = context;
  session.set(disablePartnerSwitchingAtom, true);
  session.set(talkingToTutorAtom, true);
  const isStored = session.hasMessage(id);
  // Drawn by the id, so that all devices draw the same.
  const variant = hashString(id) % NUMBER_OF_OFFERS;
  await postTutorLine(context, t(prefix, `hardcodedResponses.askFinish0Tutor.${variant}`), {
    id,
    skipUpdatingTranscript: true,
    actions: [
      {
        element: 'button',
        type: 'secondary',
        text: t(prefix, 'continueButton'),
        iconName: 'message-circle-outline',
        action() {
          onContinue();
          trackAnswer('continue');
          runStep(continueTalking(session));
        },
      },
      {
        element: 'button',
        type: 'primary',
        text: t(prefix, 'reviewButton'),
        iconName: 'book-open-outline',
        action() {
          onReview();
          trackAnswer('review');
        },
      },
    ],
  });
  // Whoever has left has asked for the assessment, which corrects as well. Whoever has mended a message waits
  // for its answer.
  if (isStored || !session.isOpen() || !session.hasMessage(id)) return;
  updateFirestoreTranscript({ messageState: 'correctButDontRespond' }, transcriptId);
}

const trackAnswer = (type: 'continue' | 'review') =>
  trackActivity({
    mixpanel: true,
    ads: false,
    event: mixpanelEvents.chatFinished,
    properties: { type },
  });

async function continueTalking(session: ChatSession) {
  const context = session.getContext();
  const answer = context.t(prefix, 'hardcodedResponses.continue1User.0');
  session.get(chatInputRefAtom).current?.switchRecognizerAndRestartRecognition(true, true);
  await postLearnerLine(context, answer, {
    transcriptState: 'loading',
    overrideReceiver: aiInChat.AI_CONVERSATIONPARTNER,
  });
}
