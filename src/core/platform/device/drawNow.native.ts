/** An app is all there is of itself, so its screens may follow when their turn comes. */
export const drawNow = (change: () => void) => change();
