import { firebaseApiEndpoints as endpoints } from '../config/dataNames';

export const apiV3Routers = {
  CHAT: '/v3/chat',
  CHAT_UTIL: '/v3/chatUtil',
  LLM: '/v3/llm',
  LOOPS: '/v3/loops',
  URL: '/v3/url',
  USER: '/v3/user',
} as const;

type Paths = Record<string, `/${string}`>;

/** A table that also gives the name for a path; of two names for one path, the later one. */
function twoWay<const Table extends Paths>(table: Table) {
  const names = Object.fromEntries(Object.entries(table).map(([name, path]) => [path, name]));
  return { ...names, ...table } as Table & { readonly [path: `/${string}`]: string | undefined };
}

export const chatAPIEndpoints = twoWay({
  POST_NEW_PERSONALIZED_CHAT: endpoints.NEW_SCENE_GENERATION,
  POST_NEW_PLACEMENT_CHAT: endpoints.NEW_SCENE_TRIAL,
  POST_NEW_CUSTOM_CHAT: endpoints.CUSTOM_SCENE,
  POST_COPY_EXISTING_CHAT: endpoints.CHAT_COPY,
  POST_CHAT_TRANSCRIPT: endpoints.TRANSCRIPT_EXPORT,
});

export const chatUtilAPIEndpoints = twoWay({
  POST_CREATE_TTS: endpoints.TTS,
  GET_AZURE_STT_TOKEN: endpoints.AZURE_STT_TOKEN,
  POST_TRANSLATE_TEXT: endpoints.TRANSLATION,
  POST_FILTER_CONTENT: endpoints.CONTENT_FILTER,
  POST_PRONUNCATION: endpoints.PRONUNCIATIONS,
  POST_SEGMENT: endpoints.SEGMENT,
});

export const llmAPIEndpoints = twoWay({ POST_LLM_REQUEST: endpoints.TASK_SPECIFIC });

export const loopsAPIEndpoints = twoWay({
  POST_EVENT: endpoints.LOOPS_EVENT,
  POST_UPDATE_USER: endpoints.LOOPS_USER_UPDATE,
  GET_SUBSCRIPTION_STATUS: endpoints.LOOPS_SUBSCRIPTION,
});

export const urlAPIEndpoints = twoWay({ POST_SHORTEN_URL: endpoints.URL_SHORTENER });

export const userAPIEndpoints = twoWay({
  POST_NEW_ACCOUNT: endpoints.ACCOUNT,
  DELETE_ACCOUNT: endpoints.ACCOUNT,
  POST_VERIFY_ACCOUNT: endpoints.VERIFY,
  POST_RESET_PASSWORD: endpoints.RESET_PASSWORD,
  POST_SET_TUTOR: endpoints.CREATE_TUTOR,
  POST_VERIFY_AFFILIATE: endpoints.AFFILIATE_VERIFICATION,
});

const { CHAT, CHAT_UTIL, LLM, LOOPS, URL, USER } = apiV3Routers;

/** The backend's routes, as `fetchFromAPI` takes them. Names that begin with GET or DELETE say the method. */
export const fullApiRoutes = twoWay({
  POST_CHAT_NEW_PERSONALIZED: `${CHAT}${chatAPIEndpoints.POST_NEW_PERSONALIZED_CHAT}`,
  POST_CHAT_NEW_PLACEMENT: `${CHAT}${chatAPIEndpoints.POST_NEW_PLACEMENT_CHAT}`,
  POST_CHAT_NEW_CUSTOM: `${CHAT}${chatAPIEndpoints.POST_NEW_CUSTOM_CHAT}`,
  POST_CHAT_COPY: `${CHAT}${chatAPIEndpoints.POST_COPY_EXISTING_CHAT}`,
  POST_CHAT_TRANSCRIPT: `${CHAT}${chatAPIEndpoints.POST_CHAT_TRANSCRIPT}`,
  POST_CHAT_UTIL_CREATE_TTS: `${CHAT_UTIL}${chatUtilAPIEndpoints.POST_CREATE_TTS}`,
  GET_CHAT_UTIL_STT_TOKEN: `${CHAT_UTIL}${chatUtilAPIEndpoints.GET_AZURE_STT_TOKEN}`,
  POST_CHAT_UTIL_TRANSLATE_TEXT: `${CHAT_UTIL}${chatUtilAPIEndpoints.POST_TRANSLATE_TEXT}`,
  POST_CHAT_UTIL_FILTER_CONTENT: `${CHAT_UTIL}${chatUtilAPIEndpoints.POST_FILTER_CONTENT}`,
  POST_CHAT_UTIL_PRONUNCIATION: `${CHAT_UTIL}${chatUtilAPIEndpoints.POST_PRONUNCATION}`,
  POST_CHAT_UTIL_SEGMENT: `${CHAT_UTIL}${chatUtilAPIEndpoints.POST_SEGMENT}`,
  POST_LLM_REQUEST: `${LLM}${llmAPIEndpoints.POST_LLM_REQUEST}`,
  POST_LOOPS_EVENT: `${LOOPS}${loopsAPIEndpoints.POST_EVENT}`,
  POST_LOOPS_UPDATE_USER: `${LOOPS}${loopsAPIEndpoints.POST_UPDATE_USER}`,
  GET_LOOPS_SUBSCRIPTION_STATUS: `${LOOPS}${loopsAPIEndpoints.GET_SUBSCRIPTION_STATUS}`,
  POST_URL_SHORTEN: `${URL}${urlAPIEndpoints.POST_SHORTEN_URL}`,
  POST_USER_NEW_ACCOUNT: `${USER}${userAPIEndpoints.POST_NEW_ACCOUNT}`,
  DELETE_USER_ACCOUNT: `${USER}${userAPIEndpoints.DELETE_ACCOUNT}`,
  POST_USER_VERIFY_ACCOUNT: `${USER}${userAPIEndpoints.POST_VERIFY_ACCOUNT}`,
  POST_USER_RESET_PASSWORD: `${USER}${userAPIEndpoints.POST_RESET_PASSWORD}`,
  POST_USER_SET_TUTOR: `${USER}${userAPIEndpoints.POST_SET_TUTOR}`,
  POST_USER_VERIFY_AFFILIATE: `${USER}${userAPIEndpoints.POST_VERIFY_AFFILIATE}`,
});
