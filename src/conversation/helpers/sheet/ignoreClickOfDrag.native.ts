/** On phones a drag cancels the press that it began with. */
export function ignoreClickOfDrag() {}
