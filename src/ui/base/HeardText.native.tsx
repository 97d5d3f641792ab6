/** Phones read out what is seen. */
export const HeardText = () => null;
