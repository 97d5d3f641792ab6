import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the phone ask for a review of the app, over the app itself. The phone may decide not to. */
export async function askForReview() {
  try {
    if (await isAvailableAsync()) await requestReview();
  } catch (error) {
    // Android refuses without a connection, and for an app that didn't come from its store.
    console.warn('The phone did not ask for a review', error);
  }
}
