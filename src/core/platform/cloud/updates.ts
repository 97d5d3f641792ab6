/*
 * Whoever opens the page gets the newest version, and an open page looks for it by itself when it misses
 * a file (`public/index.html`).
 */

export const checkForUpdate = async (): Promise<boolean> => false;

export const fetchUpdate = async (): Promise<boolean> => false;

export const reloadApp = async () => window.location.reload();
