/** The browser keeps no transcripts. */
export function deleteAllLocalPDFs() {}
