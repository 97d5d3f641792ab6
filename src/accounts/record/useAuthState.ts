import type { Auth } from 'firebase/auth';
import { useEffect, useEffectEvent, useState } from 'react';
import { isMobile } from '@/core/platform/device/device';
import { drawNow } from '@/core/platform/device/drawNow';
import type { AuthUser } from '@/core/records/account';
import { refreshFirebaseUser } from './refreshFirebaseUser';

type AuthState = [user: AuthUser | null, loading: boolean];

/**
 * Follows who is signed in. Loading ends with the first user, or nobody, that the sign-in service
 * reports, and begins again when somebody else signs in.
 */
export function useAuthState(
  auth: Auth,
  onChange: (user: AuthUser | null) => void = () => {},
): AuthState {
  const [state, setState] = useState<AuthState>([null, true]);

  const publish = useEffectEvent((...current: AuthState) => {
    onChange(current[0]);
    setState(current);
  });
  useEffect(() => followAuth(auth, (...current) => publish(...current)), [auth]);
  return state;
}

/**
 * Calls back with each sign-in, sign-out and changed user until the returned function is called. The
 * sign-in service's client has just loaded each of them afresh: doing that here once more would
 * restart the database's connection, as every new token does.
 */
export function followAuth(auth: Auth, onState: (...state: AuthState) => void): () => void {
  let published: AuthUser | null | undefined;
  let wasAnonymous: boolean | undefined;
  let wasConfirmed: boolean | undefined;

  return auth.onIdTokenChanged((user) => {
    const isAnonymous = user?.isAnonymous;
    // In a browser, a confirmed address waits until the page loads anew.
    const isConfirmed = isMobile && user?.emailVerified;
    const isSameUser = user === published;
    if (isSameUser && isAnonymous === wasAnonymous && isConfirmed === wasConfirmed) return;
    // Whatever a screen still did would be done in the new user's name.
    if (published && published.uid !== user?.uid) drawNow(() => onState(null, true));
    if (user && !isSameUser) renewOldToken(user);
    published = user;
    wasAnonymous = isAnonymous;
    wasConfirmed = isConfirmed;
    onState(user && freshObject(user), false);
  });
}

/** One from before the address was confirmed would tell the backend so for up to an hour. */
async function renewOldToken(user: AuthUser) {
  if (!user.emailVerified) return;
  try {
    const { claims } = await user.getIdTokenResult();
    if (!claims.email_verified) refreshFirebaseUser(user, true);
  } catch (error) {
    console.warn('The token was not checked', error);
  }
}

/**
 * The client library changes its one user object in place, which no atom would notice. Each
 * published user is therefore an object of its own that stands for the library's: it reads the same
 * values, and what is called on it happens to the real one.
 */
export function freshObject(user: AuthUser): AuthUser {
  return new Proxy(user, {
    get(target, key) {
      const value = Reflect.get(target, key, target);
      return typeof value === 'function' ? value.bind(target) : value;
    },
  });
}
