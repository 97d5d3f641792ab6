/** How loud the device plays, 0 to 1. Browsers don't tell, so they count as loud. */
export const getMediaVolume = async (): Promise<number> => 1;
