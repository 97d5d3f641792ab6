/** Phones read out what is seen. */
export const HeardText = () => null;

export const heardOnly = { display: 'none' } as const;
