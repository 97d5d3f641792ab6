/** A phone's keyboard would cover the answer. */
export function useFocusReturn() {}
