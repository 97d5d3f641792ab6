/* The browser always loads the newest version, so there is nothing to look for. */

export const checkForUpdate = async (): Promise<boolean> => false;

export const fetchUpdate = async (): Promise<boolean> => false;

export const reloadApp = async () => window.location.reload();
