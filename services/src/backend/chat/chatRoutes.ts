import { notBuilt, type Routes } from '../route.ts';

export const chatRoutes: Routes = {
  'POST /v3/chat/magicWoods': notBuilt('personalized chats'),
  'POST /v3/chat/exploringWorlds': notBuilt('placement chats'),
  'POST /v3/chat/customScene': notBuilt('custom chats'),
  'POST /v3/chat/oldAdventure': notBuilt('copies of shared chats'),
  'POST /v3/chat/transcriptExport': notBuilt('transcripts as files'),
};
