/** The lists of phones can't scroll to a part of a row. */
export const bringIntoView = () => {};
