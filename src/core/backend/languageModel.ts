import type { llmTask } from '../config/constants';
import { BACKEND_WAIT_MS } from '../config/waits';
import type { AccentCode } from '../records/account';
import { withTimeout } from '../utils/timing';
import { fullApiRoutes } from './apiRoutes';
import { fetchFromAPI } from './fetchFromAPI';

type TaskParams = { learnLanguage: AccentCode; knownLanguage: AccentCode } & Record<
  string,
  unknown
>;

/** Has the backend's language model do a task. Each task has its own parameters and answer. */
export async function askLanguageModel(
  task: keyof typeof llmTask,
  params: TaskParams,
): Promise<unknown> {
  const llmTaskRequest = {
    llmTask: task,
    requestLanguage: params.learnLanguage,
    do: { llmTask: task, params },
  };
  const request = fetchFromAPI(fullApiRoutes.POST_LLM_REQUEST, { body: llmTaskRequest });
  const response = await withTimeout(request, BACKEND_WAIT_MS);
  return response.json();
}
