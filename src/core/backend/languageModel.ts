import type { AccentCode } from '../../accounts/types';
import type { llmTask } from '../config/constants';
import { withTimeout } from '../utils/timing';
import { fullApiRoutes } from './apiRoutes';
import { fetchFromAPI } from './fetchFromAPI';

type TaskParams = { learnLanguage: AccentCode; knownLanguage: AccentCode } & Record<
  string,
  unknown
>;

/** Writing takes the model a while; after this time nothing comes any more. */
const PATIENCE_MS = 30_000;

/** Has the backend's language model do a task. Each task has its own parameters and answer. */
export async function askLanguageModel(
  task: keyof typeof llmTask,
  params: TaskParams,
): Promise<unknown> {
  const body = {
    llmTask: task,
    requestLanguage: params.learnLanguage,
    do: { llmTask: task, params },
  };
  const request = fetchFromAPI(fullApiRoutes.POST_LLM_REQUEST, { body });
  const response = await withTimeout(request, PATIENCE_MS);
  return response.json();
}
