import type { Records, RecordWrite } from '../stores/records.ts';
import { type Conversation, learnerTurns, readConversation } from './conversation.ts';
import { correct, estimateLevel } from './correction.ts';
import type { Jobs, Pause } from './jobs.ts';
import { findFulfilledTask } from './tasks.ts';
import { explain, tutorTextsOf } from './tutor.ts';

const CORRECTION_MS = 400;

/** The message may arrive later than the hand-over; after so many looks it counts as deleted. */
const MOST_LOOKS = 15;

/** Gives the function that corrects and explains all turns of a conversation that lack either. */
export function startCorrections(records: Records, jobs: Jobs): (chat: Conversation) => void {
  const inWork = new Set<string>();

  async function correctTurn(path: string, id: string, pause: Pause): Promise<void> {
    const message = `${path}/messages/${id}`;
    for (let looks = 0; looks < MOST_LOOKS; looks += 1) {
      await pause(CORRECTION_MS);
      if (records.get(message)) break;
    }
    const conversation = readConversation(records, path);
    const turn = conversation?.messages.find((other) => other.id === id);
    // Who has accepted the correction meanwhile is still told what was wrong before.
    const text = turn?.content.originalMessage ?? turn?.content.textLearn;
    if (!conversation || !turn || !text) return;
    const { correction, slips } = correct(text, conversation.chat.learnLanguage);
    const explained = { 'content.explanation': explain(slips, tutorTextsOf(conversation)) };
    if (turn.content.correctionStatus) {
      records.write({ update: message, data: explained });
      return;
    }
    const { ofChat, taskFulfilled } = rate(conversation, text, turn.isPredefinedMessage);
    const ofMessage = {
      ...explained,
      'content.correctionStatus': slips.length > 0 ? 'flagged' : 'correct',
      'content.correction': correction,
      ...(taskFulfilled !== undefined && { 'content.taskFulfilled': taskFulfilled }),
    };
    // In one write: once the reply is there, the app offers no retry that could bring the rest.
    records.write({ update: message, data: ofMessage }, ...ofChat);
  }

  return (conversation) => {
    for (const { id, content } of learnerTurns(conversation)) {
      const isDone = content.correctionStatus && content.explanation !== undefined;
      if (!content.textLearn || isDone || inWork.has(id)) continue;
      inWork.add(id);
      jobs.start((pause) =>
        correctTurn(conversation.path, id, pause).finally(() => inWork.delete(id)),
      );
    }
  };
}

/** What the message says about the learner's level, and which task it fulfils. */
function rate(
  { path, chat, messages }: Conversation,
  text: string,
  wasPrepared = false,
): { taskFulfilled: number | undefined; ofChat: RecordWrite[] } {
  const { learnLanguage: accent, conversationLevel: level = 'A1' } = chat;
  // A task is open again when the message that fulfilled it has been taken back.
  const fulfilled = new Set(messages.map(({ content }) => content.taskFulfilled));
  const tasks = (chat.tasks ?? []).map((task, place) => ({
    ...task,
    achieved: fulfilled.has(place),
  }));
  const taskFulfilled = findFulfilledTask(tasks, { message: text, accent, level });
  const achieved = tasks.map((task, place) =>
    place === taskFulfilled ? { ...task, achieved: true } : task,
  );
  // A sentence that was given to a guided learner doesn't show what they can say.
  const levels = [
    ...(chat.estimatedLevels ?? []),
    wasPrepared ? 'A1' : estimateLevel(text, accent),
  ];
  const data = {
    ...(taskFulfilled !== undefined && { tasks: achieved }),
    ...(chat.conversationType === 'placement' && { estimatedLevels: levels }),
  };
  return {
    taskFulfilled,
    ofChat: Object.keys(data).length > 0 ? [{ update: path, data }] : [],
  };
}
