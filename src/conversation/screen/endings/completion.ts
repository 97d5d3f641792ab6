type Counts = {
  /** The learner's messages to the partner. */
  sent: number;
  /** How many of them an earlier visit has left. */
  sentBefore: number;
  required: number;
};

/** The share of the required messages that is done, 0 to 1. A chat that had ended counts anew. */
export function getCompletion({ sent, sentBefore, required }: Counts): number {
  const hadEnded = sentBefore >= required && sent >= sentBefore;
  return Math.min(1, (hadEnded ? sent - sentBefore : sent) / required);
}

/** Whether the last of these messages was the one that completes the chat. */
export const isJustComplete = (counts: Counts): boolean =>
  getCompletion(counts) === 1 && getCompletion({ ...counts, sent: counts.sent - 1 }) < 1;
