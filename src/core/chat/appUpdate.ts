import { KEYS_STRING } from '../config/dataNames';
import { checkForUpdate, fetchUpdate } from '../platform/cloud/updates';
import { getString, set } from '../storage/keyValueStore';

const DAY = 24 * 60 * 60 * 1000;
const MAX_REVIEW_PROMPTS = 3;

/** Compares dotted versions part by part, as numbers. */
export function versionNumberGreaterThan(a: string | undefined, b: string | undefined): boolean {
  if (!a || !b) return false;
  const partsOfA = a.split('.');
  const partsOfB = b.split('.');
  for (let at = 0; at < Math.max(partsOfA.length, partsOfB.length); at++) {
    const partOfA = Number.parseInt(partsOfA[at] ?? '0', 10);
    const partOfB = Number.parseInt(partsOfB[at] ?? '0', 10);
    if (partOfA > partOfB) return true;
    if (partOfA < partOfB) return false;
  }
  return false;
}

/**
 * Looks for an over-the-air update and fetches it. The check counts as done before the fetch ends,
 * so that a slow download holds nobody up.
 */
export async function onFetchUpdateAsync(
  onUpdateReady: (isNew: boolean) => void,
  onCheckDone: () => void,
) {
  try {
    const isAvailable = await checkForUpdate().finally(onCheckDone);
    if (isAvailable) onUpdateReady(await fetchUpdate());
  } catch (error) {
    console.warn('The check for an update failed; the next start tries again.', error);
  }
}

/**
 * Whether the learner may be asked for a review: at most three times in 180 days and not twice
 * within a week. A "yes" counts as asked.
 */
export function canAskForAppReview(): boolean {
  const now = Date.now();
  const recent = readReviewDates().filter((date) => now - date <= 180 * DAY);
  if (recent.length >= MAX_REVIEW_PROMPTS) return false;
  if (recent.some((date) => date >= now - 7 * DAY)) return false;

  set(KEYS_STRING.APP_REVIEW_DATES, JSON.stringify([...recent, now]));
  return true;
}

/** A list that can't be read counts as empty. */
function readReviewDates(): number[] {
  try {
    const dates: unknown = JSON.parse(getString(KEYS_STRING.APP_REVIEW_DATES) ?? '[]');
    return Array.isArray(dates) ? dates.filter((date) => typeof date === 'number') : [];
  } catch {
    return [];
  }
}
