import { notBuilt, type Routes } from '../route.ts';

export const llmRoutes: Routes = {
  'POST /v3/llm/magic3': notBuilt('language-model tasks'),
};
