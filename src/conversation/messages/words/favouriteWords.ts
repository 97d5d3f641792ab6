/** A word as the list of favourites holds it, whatever stands around it in a sentence. */
export const sanitizeWord = (word: string): string =>
  word.replace(/[.,\-/#!?‘“$%^&*;:{}=_`~()]/g, '').toLowerCase();

export function toggleFavouriteWord(favourites: string[], word: string): string[] {
  const entry = sanitizeWord(word);
  return favourites.includes(entry)
    ? favourites.filter((favourite) => favourite !== entry)
    : [...favourites, entry];
}

/** The words that the learner has starred in this chat. */
export type FavouritedWords = {
  value: string[];
  setValue: (words: string[]) => void;
  valueRef: { readonly current: string[] };
};
