/** Computers can't be felt. */
export const lightImpact = () => {};
