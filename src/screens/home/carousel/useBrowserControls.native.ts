/** Phones have only the finger. */
export const useBrowserControls = () => undefined;
