/*
 * Merges two Latvian text objects into one default export.
 */
import curriculum from './curriculum';
import interfaceTexts from './interface';

/**
 * The spread is shallow: a top-level key present in both comes whole from curriculum.
 */
export default { ...interfaceTexts, ...curriculum };
