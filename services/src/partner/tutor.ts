import type { ChatMessageContent } from '@/core/records/message.ts';
import { translateWord } from '../translation/wordList.ts';
import { type Conversation, learnerTurns, type StoredMessage } from './conversation.ts';
import { correct, type Slip } from './correction.ts';
import { type TutorTexts, tutorTexts } from './texts/tutorTexts.ts';

export const tutorTextsOf = ({ chat }: Conversation): TutorTexts =>
  tutorTexts[chat.knownLanguage] ?? (tutorTexts.enUS as TutorTexts);

/** Why a message was corrected, or that nothing was found, as items. */
export function explain(slips: readonly Slip[], texts: TutorTexts): string {
  const reasons = slips.map((slip) => texts[slip]);
  return (reasons.length > 0 ? reasons : [texts.flawless]).map((reason) => `• ${reason}`).join(' ');
}

/**
 * The tutor knows single words of both languages: the one in quotes, the last one or the only one of
 * the question.
 */
export function answerAsTutor(conversation: Conversation, question: StoredMessage): string {
  const texts = tutorTextsOf(conversation);
  if (question.isMockMessage) return texts.ask;
  const { knownLanguage, learnLanguage } = conversation.chat;
  const text = question.content.textKnown ?? '';
  const quoted = /["“„«‚'「](.+?)["”“»‘'」]/u.exec(text)?.[1];
  const plain = text.replace(/[\s.!?？。;]+$/u, '');
  for (const word of [quoted, plain, plain.split(/\s+/).at(-1)]) {
    const translation =
      word &&
      (translateWord(word, knownLanguage, learnLanguage) ??
        translateWord(word, learnLanguage, knownLanguage));
    if (translation) return `${word} = <b>${translation}</b>`;
  }
  return texts.unknown;
}

/** The tutor's messages after a conversation. */
export function reviewOf(conversation: Conversation): ChatMessageContent[] {
  const texts = tutorTextsOf(conversation);
  const turns = learnerTurns(conversation).map(({ content }) => content.textLearn ?? '');
  const corrections = turns
    .map((text) => ({ text, ...correct(text, conversation.chat.learnLanguage) }))
    .filter(({ slips }) => slips.length > 0);
  const worst = corrections.sort((a, b) => b.slips.length - a.slips.length)[0];
  const lines = [
    texts.count.replace('{{count}}', String(turns.length)),
    worst ? texts.again.replace('{{text}}', () => `<b>${worst.correction}</b>`) : texts.flawless,
    texts.goOn,
  ];
  return lines.map((textKnown, place) => {
    const isLast = place === lines.length - 1;
    return { textKnown, stayLoading: !isLast, ...(isLast && { finalShitSandwhich: true }) };
  });
}
