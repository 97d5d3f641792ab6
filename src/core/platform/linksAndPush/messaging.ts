/** What a push message carries: the text that showed, and where it leads. */
export type PushMessage = {
  notification?: { body?: string };
  data?: Record<string, string>;
};

/* Push messages only reach phones; in the browser nothing ever arrives. */

export const hasPushMessages: boolean = false;

export async function getPushToken(_uid: string): Promise<string> {
  throw new Error('A browser gets no push messages.');
}

export async function deletePushToken() {}

export const onPushTokenRefresh = (_listener: (token: string) => void) => () => {};

export const onPushMessageOpened = (_listener: (message: PushMessage) => void) => () => {};

export const getInitialPushMessage = async (): Promise<PushMessage | null> => null;
