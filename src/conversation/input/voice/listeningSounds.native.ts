/** Phones record on the same channel that they play on, and tell by touch that they listen. */
export const loadListeningSounds = () => {};
export const playListeningStart = () => {};
export const playListeningStop = () => {};
