/** What the ear notices; `spoken` is how many milliseconds were loud so far. */
interface EarEvents {
  onStart(): void;
  onSpeech(spoken: number): void;
  /** The utterance is over; the ear waits for the next one. */
  onEnd(spoken: number): void;
}

interface EarOptions extends EarEvents {
  /** Samples per second. */
  rate: number;
  /** Milliseconds of quiet that end an utterance. */
  silence: number;
}

const SLICE = 50;
/** Speech is three times as loud as the room, and in any case between these; 1 is the loudest. */
const FAINTEST_SPEECH = 0.01;
const CLEAR_SPEECH = 0.05;
/** So much has to be loud before it counts as speech, not as a click. */
const SHORTEST_SPEECH = 150;
const LONGEST_UTTERANCE = 20_000;

/** Tells speech from quiet by loudness alone. Time is that of the audio, not of the clock. */
export function createEar({ rate, silence, onStart, onSpeech, onEnd }: EarOptions) {
  const sliceLength = (rate * SLICE) / 1000;
  let slice: number[] = [];
  let background = 1;
  let loud = 0;
  let quiet = 0;
  let length = 0;

  const end = () => {
    const spoken = loud;
    loud = quiet = length = 0;
    if (spoken >= SHORTEST_SPEECH) onEnd(spoken);
  };
  const hearSlice = (loudness: number) => {
    // The background follows at once when it gets quieter, and slowly when it gets louder.
    background = Math.min(loudness, background * 1.01);
    const border = Math.min(Math.max(3 * background, FAINTEST_SPEECH), CLEAR_SPEECH);
    const isLoud = loudness > border;
    if (!isLoud && loud === 0) return;
    length += SLICE;
    quiet = isLoud ? 0 : quiet + SLICE;
    if (isLoud) {
      const wasSpeech = loud >= SHORTEST_SPEECH;
      loud += SLICE;
      if (!wasSpeech && loud >= SHORTEST_SPEECH) onStart();
      if (loud >= SHORTEST_SPEECH) onSpeech(loud);
    }
    if (quiet >= silence || length >= LONGEST_UTTERANCE) end();
  };

  return {
    hear(samples: Int16Array) {
      for (const sample of samples) {
        slice.push(sample / 32768);
        if (slice.length < sliceLength) continue;
        hearSlice(Math.sqrt(slice.reduce((sum, value) => sum + value * value, 0) / slice.length));
        slice = [];
      }
    },
    /** No more audio comes: what was said counts as it is. */
    end,
  };
}
