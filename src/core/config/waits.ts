/** Without a connection the database would wait for one, however long it takes. */
export const DATABASE_WAIT_MS = 10_000;

/** The backend's longer work, such as writing or translating; after this time nothing comes. */
export const BACKEND_WAIT_MS = 30_000;
