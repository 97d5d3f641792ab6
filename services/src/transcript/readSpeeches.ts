import { MOST_CHARACTERS, type SentMessage } from '../backend/bodies.ts';
import { PARTNER, TUTOR } from '../partner/conversation.ts';
import { ServiceError } from '../wire/http.ts';
import type { Speech } from './transcriptPdf.ts';

const MOST_MESSAGES = 3000;

const EMOJI = /\p{Emoji_Presentation}|\p{Extended_Pictographic}\uFE0F|\u200D|\uFE0F/gu;

/** A text of the request as it can be printed: without the tutor's tags, and without emojis. */
export function printable(text: unknown): string {
  if (typeof text !== 'string') return '';
  return text
    .normalize()
    .replace(/<\/?(b|it)>/g, '')
    .replace(EMOJI, '')
    .replace(/[^\S\n]+/g, ' ')
    .trim();
}

type Cast = {
  learnLanguage: string;
  knownLanguage: string;
  names: Partial<Record<Speech['speaker'], string>>;
};

/** The request's messages, which come newest first, in the order in which they were said. */
export function readSpeeches(messages: SentMessage[], cast: Cast): Speech[] {
  const speeches = messages.flatMap((message) => toSpeech(message, cast)).reverse();
  const length = speeches
    .flatMap(({ name, said, correction, notes }) => [{ text: name }, said, correction, ...notes])
    .reduce((sum, passage) => sum + (passage?.text?.length ?? 0), 0);
  if (speeches.length > MOST_MESSAGES || length > MOST_CHARACTERS) {
    throw new ServiceError('INVALID_ARGUMENT', 'The conversation is too long for one file.', 413);
  }
  return speeches;
}

function toSpeech({ from, content: texts }: SentMessage, cast: Cast): Speech[] {
  const learnt = (text: unknown) => ({ text: printable(text), accent: cast.learnLanguage });
  const known = (text: unknown) => ({ text: printable(text), accent: cast.knownLanguage });
  const [said, ...notes] = [learnt(texts.textLearn), known(texts.textKnown)].filter(
    ({ text }) => text,
  );
  if (!said) return [];

  const speaker = from === PARTNER ? 'partner' : from === TUTOR ? 'tutor' : 'learner';
  const speech = { speaker, name: cast.names[speaker], said, notes } as const;
  const correction = learnt(texts.correction);
  if (!correction.text || correction.text === said.text) return [speech];
  const explanation = known(printable(texts.explanation).replace(/\s*•/g, '\n•'));
  return [{ ...speech, correction, notes: [...notes, explanation] }];
}
