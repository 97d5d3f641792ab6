import { type ComponentType, useEffect, useState } from 'react';

type StandIns = {
  /** Shows while the code is on its way. */
  Waiting?: ComponentType;
  /** Shows when it did not come, until it does. */
  Failed?: ComponentType;
};

/** Milliseconds until missing code is asked for again: a second more with each failure. */
const retryDelay = (failures: number) => Math.min(failures, 10) * 1000;

/**
 * A component whose code is fetched when it first shows, or earlier by `preload`. React's `lazy`
 * would hold it back for 300 ms however quickly the code comes, and never ask again after a failure.
 *
 * Code that a new version has replaced never comes. The web's page finds that out by itself, and loads
 * anew (`public/index.html`).
 */
export function loadedLater<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { Waiting, Failed }: StandIns = {},
) {
  const code: { Component?: ComponentType<Props> } = {};

  async function fetchCode() {
    code.Component ??= await load();
  }

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each part, as its module loads
  function LoadedLater(props: Props) {
    'use no memo'; // the code comes from outside React
    const [, setLoaded] = useState(false);
    const [failures, setFailures] = useState(0);
    const { Component } = code;
    useEffect(() => {
      if (Component) return;
      const ask = () =>
        fetchCode().then(
          () => setLoaded(true),
          (error) => {
            if (failures === 0) console.error('Failed to load a part of the app', error);
            setFailures(failures + 1);
          },
        );
      if (failures === 0) return void ask();
      const timer = setTimeout(ask, retryDelay(failures));
      return () => clearTimeout(timer);
    }, [failures]);

    if (Component) return <Component {...props} />;
    const StandIn = failures > 0 ? Failed : Waiting;
    return StandIn ? <StandIn /> : null;
  }

  // After a failure the component asks again when it shows.
  return Object.assign(LoadedLater, { preload: () => void fetchCode().catch(() => {}) });
}
