// The modules through which the app stores, hands over and finds conversations.

import * as queries from '../../../src/conversation/data/chatQueries';
import * as records from '../../../src/conversation/data/chatRecords';
import * as store from '../../../src/conversation/data/messageStore';
import { authFB } from '../../../src/core/backend/backend';
import { platformSignInAnonymously } from '../../../src/core/platform/auth';
import { platformGetDocs } from '../../../src/core/platform/database';

window.chats = { ...queries, ...records, ...store, platformGetDocs };
window.signIn = async () => (await platformSignInAnonymously(authFB)).user.uid;
window.learner = () => authFB.currentUser;
