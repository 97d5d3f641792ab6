import { firebaseCollection } from '../../core/config/dataNames';
import { processFlags } from '../../core/config/flags';

/** The chats of the API in use; ask at each access, since the start-up checks may switch it. */
export const getChatsCollectionName = (): string =>
  processFlags.useDevApi ? firebaseCollection.chatsDev : firebaseCollection.chats;
