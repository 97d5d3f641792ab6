import type { Auth } from 'firebase/auth';
import { useEffect, useEffectEvent, useState } from 'react';
import { isMobile } from '@/core/platform/device/device';
import { drawNow } from '@/core/platform/device/drawNow';
import type { AuthUser } from '@/core/records/account';
import { refreshFirebaseUser } from './refreshFirebaseUser';

type AuthState = [user: AuthUser | null, loading: boolean];

/**
 * Follows who is signed in. Loading ends with the first user, or nobody, that the sign-in service
 * reports, and begins again when somebody else signs in. Each user is loaded afresh before it is
 * published.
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

/** Calls back with each sign-in, sign-out and refreshed user until the returned function is called. */
export function followAuth(auth: Auth, onState: (...state: AuthState) => void): () => void {
  let latestEvent = 0;
  let publishedUid: string | undefined;
  let seenToken: string | undefined;
  let wasAnonymous = false;

  function publish(user: AuthUser | null, isLoading: boolean) {
    publishedUid = user?.uid;
    onState(user, isLoading);
  }

  async function publishCurrentUser() {
    latestEvent += 1;
    const event = latestEvent;
    wasAnonymous = auth.currentUser?.isAnonymous ?? false;
    // Whatever a screen still did would be done in the new user's name, however slowly they load.
    if (publishedUid && publishedUid !== auth.currentUser?.uid) {
      drawNow(() => publish(null, true));
    }
    // Offline, the user is published as the device remembers them.
    await auth.currentUser?.reload().catch((error) => console.warn('User not reloaded', error));
    if (event !== latestEvent) return;
    publish(auth.currentUser && freshObject(auth.currentUser), false);
  }

  async function publishSignIn(user: AuthUser | null) {
    await publishCurrentUser();
    // A new token restarts the database's connection, so the first reads get a head start.
    if (user && user === auth.currentUser) refreshFirebaseUser(user, true);
  }

  const stopFollowingSignIn = auth.onAuthStateChanged((user) => void publishSignIn(user));

  /** Reloading the user is reported as a change too, so only a new token counts. */
  async function publishNewToken(user: AuthUser | null) {
    const token = await user?.getIdToken().catch(() => undefined);
    if (!token || token === seenToken) return;
    seenToken = token;
    publishCurrentUser();
  }

  /** An anonymous learner who signs up keeps their id, so no sign-in is reported. */
  function publishSignUp(user: AuthUser | null) {
    if (wasAnonymous && user && !user.isAnonymous) publishCurrentUser();
  }

  const stopFollowingToken = auth.onIdTokenChanged(isMobile ? publishNewToken : publishSignUp);

  return () => {
    latestEvent += 1;
    stopFollowingSignIn();
    stopFollowingToken();
  };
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
