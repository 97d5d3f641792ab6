/* The browser build reports no crashes; its console has them. */

export function startCrashReporter() {}

export function setCrashContext(_context: Record<string, unknown>) {}

export const reportCrash = (error: unknown) => console.error(error);
