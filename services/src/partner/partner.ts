import type { Trouble } from '../backend/answer.ts';
import { prepareNextChat } from '../backend/chat/nextChat.ts';
import { assess } from '../backend/learning/assessment.ts';
import type { RecordChange, Records, RecordWrite } from '../stores/records.ts';
import {
  answersAfter,
  type Conversation,
  createMessage,
  learnerTurns,
  newestOfLearner,
  PARTNER,
  readConversation,
  type StoredMessage,
  TUTOR,
  textsOfPartner,
  withTurn,
} from './conversation.ts';
import { startCorrections } from './corrections.ts';
import { openJobs } from './jobs.ts';
import { createPartnerTurn } from './partnerTurn.ts';
import { openReplies } from './runningReplies.ts';
import { createTasks } from './tasks.ts';
import { titleOf } from './topics.ts';
import { answerAsTutor, reviewOf } from './tutor.ts';

/** The pace of somebody who answers quickly. */
const QUICKEST_REPLY_MS = 600;
const SLOWEST_REPLY_MS = 1400;
const REVIEW_STEP_MS = 1200;

interface Options {
  records: Records;
  /** An entry "partner" slows the answers down; with a status there are none. */
  troubles: ReadonlyMap<string, Trouble>;
}

/**
 * The conversation partner and the tutor. They act on each hand-over, which is a write of the app to a
 * chat's "messageState". One reply at a time is on its way in a chat; corrections run to their end.
 */
export function startPartner({ records, troubles }: Options): { stop(): void } {
  const jobs = openJobs();
  const replies = openReplies(jobs, troubles);
  const correctTurns = startCorrections(records, jobs);

  /**
   * Answers the learner's newest message, unless an answer stands behind it or is on its way; without
   * a message, the partner opens the conversation.
   */
  function answer(conversation: Conversation): void {
    const { path, chat } = conversation;
    const newest = newestOfLearner(conversation);
    if (replies.answers(path, newest?.id)) return;
    if (answersAfter(conversation, newest).length > 0) return;

    const addressee = newest?.isMockMessage ? chat.currentReceiver : newest?.to;
    replies.start(path, newest?.id, async (pause) => {
      await pause(QUICKEST_REPLY_MS + Math.random() * (SLOWEST_REPLY_MS - QUICKEST_REPLY_MS));
      const stored = readConversation(records, path);
      if (!stored) return;
      const current = withTurn(stored, newest);
      const writes =
        newest && addressee === TUTOR
          ? [tutorSays(current, { textKnown: answerAsTutor(current, newest) })]
          : partnerSays(current);
      records.write(...writes);
    });
  }

  function partnerSays(conversation: Conversation): RecordWrite[] {
    const { path, chat } = conversation;
    const used = records.list(`${path}/predefinedMessages`).map((prepared) => prepared.path);
    const count = (chat.numberOfMessages?.[PARTNER] ?? 0) + 1;
    const isOpening = textsOfPartner(conversation).length === 0;
    const name = chat.topic && titleOf(chat.topic, chat.knownLanguage);
    // The learner may have chosen other languages since the chat was made.
    const freshStart = {
      tasks: createTasks(chat.knownLanguage, chat.conversationLevel),
      ...(name && { conversationName: name, 'conversationHandling.description.about': name }),
      ...(chat.conversationType === 'placement' && { estimatedLevels: [] }),
    };
    return [
      ...used.map((remove) => ({ remove })),
      ...createPartnerTurn(conversation),
      {
        update: path,
        data: { [`numberOfMessages.${PARTNER}`]: count, ...(isOpening && freshStart) },
      },
    ];
  }

  /**
   * The tutor looks back on the conversation. A review that was broken off goes on where it stood,
   * after the answer if it was a question that came in between.
   */
  function review(conversation: Conversation): void {
    const { path } = conversation;
    const newest = newestOfLearner(conversation);
    const isAsked = isQuestionToTutor(newest) && answersAfter(conversation, newest).length === 0;
    const said = answersAfter(conversation, learnerTurns(conversation).at(-1)).map(
      ({ content }) => content.textKnown,
    );
    const left = reviewOf(conversation).filter(({ textKnown }) => !said.includes(textKnown));
    if (isAsked) {
      left.unshift({ textKnown: answerAsTutor(conversation, newest), stayLoading: true });
    }
    records.write({ update: path, data: { isReviewing: true } });
    replies.start(path, newest?.id, async (pause) => {
      for (const content of left) {
        await pause(REVIEW_STEP_MS);
        const current = readConversation(records, path);
        if (!current) return;
        records.write(tutorSays(current, content));
      }
      if (records.get(path)) records.write({ update: path, data: { isReviewing: undefined } });
    });
  }

  function finish(conversation: Conversation): void {
    assess(records, conversation);
    prepareNextChat(records, conversation);
  }

  function takeOver({ path, fieldPaths }: RecordChange): void {
    const stored = readConversation(records, path);
    if (!stored) return;
    const { messageState: state, isReviewing, temporaryTranscriptMessages } = stored.chat;
    const isTurn = fieldPaths.includes('temporaryTranscriptMessages');
    const turn = isTurn ? (temporaryTranscriptMessages?.at(-1) as StoredMessage) : undefined;
    const conversation = withTurn(stored, turn);
    // So that the same state is a change when it is handed over once more.
    records.write({ update: path, data: { messageState: 'taken', lastEditedBy: 'backend' } });

    const newest = newestOfLearner(conversation);
    const goesOn = isQuestionToTutor(newest) || !fieldPaths.includes('lastSender');
    if (isReviewing && state === 'loading' && goesOn) {
      if (!replies.answers(path, newest?.id)) review(conversation);
      return;
    }
    // What another device of the learner sends late stands before their wish for the review.
    const isLate = isReviewing && replies.answers(path, newest?.id);
    if (isReviewing && !isLate) {
      records.write({ update: path, data: { isReviewing: undefined } });
    }
    if (state !== 'loading' && !isLate) replies.end(path);
    if (state && state !== 'loaded') correctTurns(conversation);

    const actions: Partial<Record<string, () => void>> = {
      loading: () => answer(conversation),
      giveFeedback: () => {
        finish(conversation);
        review(conversation);
      },
      doAssessment: () => finish(conversation),
    };
    if (state) actions[state]?.();
  }

  const stopListening = records.onAppWrite((change) => {
    const [chats = '', chatId, below, messageId] = change.path.split('/');
    if (chats !== 'chatsNBT' && chats !== 'chatsDev') return;
    const path = `${chats}/${chatId}`;
    const isDeleted = change.after === null;
    if (below) {
      const isAnswered = below === 'messages' && replies.answers(path, messageId);
      if (isDeleted && isAnswered) replies.end(path);
    } else if (isDeleted) replies.end(path);
    else if (change.fieldPaths.includes('messageState')) takeOver(change);
  });

  return {
    stop() {
      stopListening();
      jobs.stop();
    },
  };
}

function tutorSays(conversation: Conversation, content: StoredMessage['content']): RecordWrite {
  const message = createMessage(conversation, TUTOR, content);
  return { set: `${conversation.path}/messages/${message.id}`, data: { ...message } };
}

const isQuestionToTutor = (message: StoredMessage | undefined): message is StoredMessage =>
  message?.to === TUTOR && !message.isMockMessage;
