type Measurement = {
  /** Size of the ring around the microphone; 1 is that of the button. */
  ring: number;
  /** The learner has been quiet for so long that they are done. */
  isOver: boolean;
};

const CLOSING_SILENCE_MS = 3000;

/** Tells speech from quiet. The first measurements show how loud the room is; any unit will do. */
export function createLoudnessMeter(roomMeasurements: number) {
  const room = createMean();
  const speech = createMean();
  let lastLoudAt: number | undefined;

  return (loudness: number, now: number): Measurement => {
    lastLoudAt ??= now;
    if (room.count() < roomMeasurements) room.add(loudness);
    if (loudness > 2 * room.value()) speech.add(loudness);

    const isQuiet = loudness === 0 || loudness < 2 * room.value();
    if (!isQuiet) lastLoudAt = now;
    const full = Math.max(speech.value(), 5 * room.value());
    return {
      ring: 0.9 + (full > 0 ? (0.5 * loudness) / full : 0),
      isOver: isQuiet && now - lastLoudAt > CLOSING_SILENCE_MS,
    };
  };
}

function createMean() {
  let sum = 0;
  let count = 0;
  return {
    add(value: number) {
      sum += value;
      count += 1;
    },
    count: () => count,
    value: () => (count > 0 ? sum / count : 0),
  };
}
