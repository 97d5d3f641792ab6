// The modules through which the app stores, hands over and finds conversations.

import * as queries from '@/conversation/data/chatQueries';
import * as records from '@/conversation/data/chatRecords';
import * as store from '@/conversation/data/messageStore';
import { authFB } from '@/core/backend/backend';
import { platformSignInAnonymously } from '@/core/platform/cloud/auth';
import { platformGetDocs } from '@/core/platform/cloud/database';

window.chats = { ...queries, ...records, ...store, platformGetDocs };
window.signIn = async () => (await platformSignInAnonymously(authFB)).user.uid;
window.learner = () => authFB.currentUser;
