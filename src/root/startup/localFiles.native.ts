import { File, Paths } from 'expo-file-system';

/** Exported transcripts are only needed until they are shared. */
export function deleteAllLocalPDFs() {
  try {
    for (const entry of Paths.document.list()) {
      const isTranscript = entry.name.includes('.pdf') && entry.name.includes('-');
      if (entry instanceof File && isTranscript) entry.delete();
    }
  } catch (error) {
    console.warn('Old transcripts could not be deleted', error);
  }
}
