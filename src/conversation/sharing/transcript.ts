import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { storageDict } from '@/core/backend/backend';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { aiInChat, firebaseStorageBuckets } from '@/core/config/dataNames';
import { platformGetDownloadURL, platformStorageRef } from '@/core/platform/cloud/files';
import type { AuthUser, UserAccount } from '@/core/records/account';
import type { ChatMessage } from '@/core/records/message';

/** What the backend makes a transcript of. */
export type TranscriptRequest = {
  /** Newest first. */
  chatMessages: ChatMessage[];
  about?: string;
  /** The chat's name. */
  displayName?: string;
  knownLanguage?: string;
  aiName?: string;
  /** The chat's id. */
  sceneId: string;
  /** The partner's role. */
  conversationPartner?: string;
};

type Situation = {
  account: Pick<UserAccount, 'mainLanguage' | 'knownLanguage'> | null;
  /** Newest first. */
  messages: ChatMessage[];
  isPlacement: boolean;
  /** The conversation is being reviewed. */
  showLevelProgress: boolean;
  /** The footer of the messages offers to leave. */
  hasFinishFooterAction: boolean;
};

const languagesWithoutTranscript: (string | undefined)[] = ['jaJP', 'cmnCN', 'koKR'];

/** Whether the transcript's button stands where the learner would answer. */
export function isTranscriptOffered({ account, messages: [newest], ...chat }: Situation): boolean {
  const languages = [account?.mainLanguage, account?.knownLanguage];
  if (languages.some((language) => languagesWithoutTranscript.includes(language))) return false;
  if (chat.isPlacement) return false;
  if (chat.showLevelProgress) return true;
  return chat.hasFinishFooterAction && newest !== undefined && newest.from !== aiInChat.AI_TUTOR;
}

/** Has the transcript written as a file, and gives the link to it. */
export async function exportTranscript(body: TranscriptRequest, user: AuthUser | null) {
  const response = await fetchFromAPI(fullApiRoutes.POST_CHAT_TRANSCRIPT, { user, body });
  const { filePath, fileName }: { filePath: string; fileName: string } = await response.json();
  const bucket = storageDict[firebaseStorageBuckets.transcripts];
  if (!bucket) throw new Error('The bucket of the transcripts has no name.');
  return { link: await platformGetDownloadURL(platformStorageRef(bucket, filePath)), fileName };
}
