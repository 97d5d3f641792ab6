import { followAccount } from '@/accounts/record/followAccount';
import { authFB } from '@/core/backend/backend';
import { DATABASE_WAIT_MS } from '@/core/config/waits';
import type { AuthUser } from '@/core/records/account';
import { followChatsEarly, getLastLanguages } from '@/screens/home/chats/earlyChats';

let endOfThisStart: (() => void) | undefined;

/**
 * Asks for what the home screen shows as soon as the remembered user is known, once in a start.
 * Neither user nor record is published from here: the database client hands what it has to the
 * listener that follows. Ends by itself, with any change of user, or with the returned function.
 */
export function readAhead(): () => void {
  if (endOfThisStart) return endOfThisStart;
  let stopReading: (() => void) | undefined;
  const timer = setTimeout(end, DATABASE_WAIT_MS);
  const stopWatching = authFB.onAuthStateChanged((user) => {
    if (!user || stopReading) return end();
    stopReading = askFor(user);
  });

  function end() {
    clearTimeout(timer);
    stopWatching();
    stopReading?.();
  }
  endOfThisStart = end;
  return end;
}

/** With the languages of the last visit the chats need not wait for the record, which decides. */
function askFor({ uid: userId, isAnonymous }: AuthUser) {
  let asked = '';
  let stopChats: (() => void) | undefined;

  function askForChats(knownLanguage?: string, learnLanguage?: string) {
    const languages = [knownLanguage, learnLanguage].join();
    if (isAnonymous || !knownLanguage || !learnLanguage || languages === asked) return;
    asked = languages;
    stopChats?.();
    stopChats = followChatsEarly({ userId, knownLanguage, learnLanguage });
  }

  const stopAccount = followAccount(userId, (record) =>
    askForChats(record?.knownLanguage, record?.mainLanguage),
  );
  askForChats(...getLastLanguages());
  return () => {
    stopAccount();
    stopChats?.();
  };
}
