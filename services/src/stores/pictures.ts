import { readdirSync, readFileSync } from 'node:fs';
import { firebaseStorageBuckets } from '@/core/config/dataNames.ts';
import type { Files } from './files.ts';

const folder = new URL('../../pictures/', import.meta.url);

/** Puts the pictures of chats and tutors where the app looks for them; what is there already stays. */
export function storePictures(files: Files): void {
  for (const group of readdirSync(folder)) {
    for (const name of readdirSync(new URL(`${group}/`, folder))) {
      const content = readFileSync(new URL(`${group}/${name}`, folder));
      const place = [firebaseStorageBuckets.generatedImages, `images/${group}/${name}`] as const;
      if (!files.holds(...place, content)) files.put(...place, { type: 'image/png', content });
    }
  }
}
