import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the phone ask for a review of the app, over the app itself. The phone may decide not to. */
export async function askForReview() {
  if (await isAvailableAsync()) await requestReview();
}
