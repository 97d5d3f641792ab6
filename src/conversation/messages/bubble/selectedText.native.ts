/** Phones mark texts without a press. */
export const hasSelectedText = () => false;
