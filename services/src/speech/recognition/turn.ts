import * as v from 'valibot';
import { AnyText, Count, check, Name, objectOf } from '~/services/src/wire/check.ts';
import { createEar } from './ear.ts';
import { assess, beginningOf, nextLine, phraseOf } from './phrases.ts';

/** The client passes on what it was given, a number or its digits. */
const Milliseconds = v.union([Count, v.pipe(v.string(), v.digits())]);

const Detection = v.optional(
  objectOf({
    segmentation: v.optional(objectOf({ segmentationSilenceTimeoutMs: v.optional(Milliseconds) })),
  }),
);

const Assessment = objectOf({ referenceText: v.optional(AnyText) });

/** What the client says about a turn. Only what is read here is named. */
export const SpeechContext = objectOf({
  phraseDetection: v.optional(
    objectOf({
      language: v.optional(Name),
      enrichment: v.optional(objectOf({ pronunciationAssessment: v.optional(Assessment) })),
      INTERACTIVE: Detection,
      interactive: Detection,
      conversation: Detection,
    }),
  ),
});
export type SpeechContext = v.InferOutput<typeof SpeechContext>;

const Format = v.object({ rate: v.pipe(v.number(), v.minValue(8000), v.maxValue(192_000)) });

interface TurnOptions {
  context: SpeechContext;
  /** Such as "de-DE"; the context may name another one. */
  language: string;
  /** Ends after one utterance, or when none comes. */
  isInteractive: boolean;
  /** The first piece of the audio: how a sound file begins. */
  header: Buffer;
  send(path: string, body: object): void;
  /** Hears of an answer that could not be made. */
  fail(error: unknown): void;
}

const DEFAULT_SILENCE = 700;
/** Milliseconds that an interactive turn waits for the first word. */
const FIRST_WORD_WAIT_MS = 5000;
/** The protocol counts in ten-thousandths of a millisecond. */
const TICKS = 10_000;

/** Listens to the audio of one turn and answers as the real service would. */
export function createTurn(options: TurnOptions) {
  const { context, language, isInteractive, header, send, fail } = options;
  const { phraseDetection = {} } = context;
  const locale = phraseDetection.language ?? language;
  const { referenceText } = phraseDetection.enrichment?.pronunciationAssessment ?? {};
  const { segmentation } =
    phraseDetection.INTERACTIVE ??
    phraseDetection.interactive ??
    phraseDetection.conversation ??
    {};
  const { rate } = check(Format, { rate: header.readUInt32LE(24) });
  let text = '';
  let shown = '';
  let samplesHeard = 0;
  let isOver = false;
  let lastAnswer = Promise.resolve();

  const now = () => ({ Offset: Math.round((samplesHeard / rate) * 1000) * TICKS });
  const end = () => {
    if (isOver) return;
    isOver = true;
    lastAnswer = lastAnswer.then(() => send('turn.end', {})).catch(fail);
  };
  const answer = async (said: string, spoken: number) => {
    const details = referenceText ? await assess(said, locale, spoken) : {};
    send('speech.phrase', { ...now(), Duration: spoken * TICKS, ...phraseOf(said, details) });
  };

  const ear = createEar({
    rate,
    silence: Number(segmentation?.segmentationSilenceTimeoutMs) || DEFAULT_SILENCE,
    onStart() {
      text = referenceText || nextLine(locale);
      send('speech.startDetected', now());
    },
    onSpeech(spoken) {
      const heard = beginningOf(text, locale, spoken);
      if (heard === shown) return;
      shown = heard;
      send('speech.hypothesis', { ...now(), Duration: spoken * TICKS, Text: heard });
    },
    onEnd(spoken) {
      send('speech.endDetected', now());
      const said = text;
      lastAnswer = lastAnswer.then(() => answer(said, spoken)).catch(fail);
      text = shown = '';
      if (isInteractive) end();
    },
  });

  send('turn.start', { context: { serviceTag: 'local' } });
  return {
    /** An empty piece is the last one. */
    hear(audio: Buffer) {
      if (isOver) return;
      if (audio.length === 0) {
        ear.end();
        end();
        return;
      }
      const samples = new Int16Array(audio.length >> 1).map((_, at) => audio.readInt16LE(2 * at));
      samplesHeard += samples.length;
      ear.hear(samples);
      const waited = (samplesHeard / rate) * 1000;
      if (!isInteractive || text || isOver || waited < FIRST_WORD_WAIT_MS) return;
      send('speech.phrase', { ...now(), Duration: 0, RecognitionStatus: 'InitialSilenceTimeout' });
      end();
    },
  };
}
