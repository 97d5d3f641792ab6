import { notBuilt, type Routes } from '../route.ts';

/** Functions of their own, beside the API; each parses the words of a group of languages. */
const parsers = [0, 1, 2, 3, 4, 5].map((group) => [
  `POST /py_vocabParsing_${group}`,
  notBuilt('vocabulary parser'),
]);

export const vocabularyRoutes: Routes = {
  ...Object.fromEntries(parsers),
  'POST /updateProficiency': notBuilt('scores for words'),
};
