/** The web app stands in no store. */
export async function askForReview() {}
