import type { FieldValue, Timestamp } from 'firebase/firestore';

type Placed = {
  totalMsgsAtGeneration: number;
  createdAt?: Timestamp | FieldValue | Date | null;
};

/** In milliseconds. Until the server has stored the message, a marker stands for its time. */
function getStoredTime({ createdAt }: Placed): number | undefined {
  if (createdAt instanceof Date) return createdAt.getTime();
  return createdAt && 'toMillis' in createdAt ? createdAt.toMillis() : undefined;
}

/** Whether the server has stored the message. */
export const isConfirmed = (message: Placed) => getStoredTime(message) !== undefined;

/**
 * The order of a conversation, oldest first, for the app and the services. Two devices can give the
 * same number; then the message that was stored first comes first.
 */
export const compareMessages = (a: Placed, b: Placed): number =>
  a.totalMsgsAtGeneration - b.totalMsgsAtGeneration || timeOf(a) - timeOf(b);

const timeOf = (message: Placed) => getStoredTime(message) ?? Number.MAX_SAFE_INTEGER;
