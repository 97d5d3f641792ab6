import { randomUUID } from 'node:crypto';
import { APP_NAME } from '@/core/config/constants.ts';
import { firebaseStorageBuckets } from '@/core/config/dataNames.ts';
import type { UserAccount } from '@/core/records/account.ts';
import { accentToLanguage, languageToLocale } from '@/i18n/languages.ts';
import { loadLocale } from '@/i18n/text.ts';
import type { RouteContext } from '../backend/route.ts';
import { learnerOf, type StoredChat } from '../partner/conversation.ts';
import { localeOf } from '../translation/words.ts';
import { ServiceError } from '../wire/http.ts';
import { printable, readSpeeches } from './readSpeeches.ts';

const LONGEST_NAME = 300;

const readName = (text: unknown) => printable(text).replaceAll('\n', ' ').slice(0, LONGEST_NAME);

/**
 * Writes a conversation of the caller's as a PDF into their own folder. Only they can ask for the
 * link to it; whoever gets the link from them can read it.
 */
export async function exportTranscript(context: RouteContext<'transcript'>): Promise<object> {
  const { body, caller, chats, records, files, accounts } = context;
  const chat = records.get<StoredChat>(`${chats}/${body.sceneId}`);
  if (!chat || learnerOf(chat) !== caller.uid) {
    throw new ServiceError('PERMISSION_DENIED', 'Only your own chats can be exported.', 403);
  }
  const accent = body.knownLanguage;
  const { helpers } = await loadLocale(languageToLocale(accentToLanguage[accent] ?? 'english'));
  const tutor = records.get<UserAccount>(`userAccount/${caller.uid}`)?.tutor;
  const join = (...parts: unknown[]) => parts.map(readName).filter(Boolean).join(' · ');
  const speeches = readSpeeches(body.chatMessages, {
    learnLanguage: chat.learnLanguage,
    knownLanguage: accent,
    names: {
      learner: readName(caller.name),
      partner: join(body.aiName, body.conversationPartner),
      tutor: join(tutor?.name, helpers?.misc?.tutorName),
    },
  });
  const now = new Date();
  const title = readName(body.displayName) || APP_NAME;
  const about = readName(body.about) === title ? '' : body.about;
  const day = now.toLocaleDateString(localeOf(accent), { dateStyle: 'long' });

  // The fonts are big, and most runs of the services write no transcript.
  const { writePdf } = await import('./transcriptPdf.ts');
  const content = await writePdf({
    title: { text: title, accent },
    subtitle: { text: join(about, APP_NAME, day), accent },
    speeches,
  });
  if (!accounts.byId(caller.uid)) {
    throw new ServiceError('UNAUTHENTICATED', 'The account was deleted meanwhile.', 401);
  }
  // Each export has a name of its own, so that a link that was passed on stays as it is.
  const fileName = `${APP_NAME}-${now.toISOString().slice(0, 10)}-${randomUUID().slice(0, 8)}.pdf`;
  const filePath = `transcripts/${caller.uid}/${fileName}`;
  files.put(firebaseStorageBuckets.transcripts, filePath, { type: 'application/pdf', content });
  return { filePath, fileName };
}
