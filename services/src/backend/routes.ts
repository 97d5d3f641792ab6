import { chatRoutes } from './chat/chatRoutes.ts';
import { chatUtilRoutes } from './chatUtil/chatUtilRoutes.ts';
import { vocabularyRoutes } from './learning/vocabularyRoutes.ts';
import { llmRoutes } from './llm/llmRoutes.ts';
import { loopsRoutes } from './loops/loopsRoutes.ts';
import type { Routes } from './route.ts';
import { urlRoutes } from './url/urlRoutes.ts';
import { userRoutes } from './user/userRoutes.ts';

/** Everything that the backend's address answers to. */
export const routes: Routes = {
  ...chatRoutes,
  ...chatUtilRoutes,
  ...llmRoutes,
  ...loopsRoutes,
  ...urlRoutes,
  ...userRoutes,
  ...vocabularyRoutes,
};
