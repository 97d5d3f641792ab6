import { useEffect } from 'react';
import { settings } from '@/core/config/settings';

type PixelQueue = ((...call: unknown[]) => void) & {
  callMethod?: (...call: unknown[]) => void;
  queue: unknown[][];
  loaded: boolean;
  version: string;
};

/** Meta's page-view pixel, for deployments that have one. */
export function MetaPixel({ canTrack }: { canTrack: boolean }) {
  useEffect(() => {
    if (!canTrack || !settings.metaPixelId) return;
    const elements = [loadPixel(settings.metaPixelId), imageWithoutScripts(settings.metaPixelId)];
    document.head.append(...elements);
    return () => {
      for (const element of elements) element.remove();
    };
  }, [canTrack]);
  return null;
}

/** Calls wait in `fbq` until Meta's script takes them over. */
function loadPixel(id: string): HTMLScriptElement {
  const page = window as unknown as { fbq?: PixelQueue; _fbq?: PixelQueue };
  const queue: unknown[][] = [];
  const fbq: PixelQueue = Object.assign(
    (...call: unknown[]) => {
      if (fbq.callMethod) fbq.callMethod(...call);
      else queue.push(call);
    },
    { queue, loaded: true, version: '2.0' },
  );
  page.fbq ??= fbq;
  page._fbq ??= page.fbq;
  page.fbq('init', id);
  page.fbq('track', 'PageView');
  return Object.assign(document.createElement('script'), {
    async: true,
    src: settings.metaPixelScript,
  });
}

function imageWithoutScripts(id: string): HTMLElement {
  const element = document.createElement('noscript');
  const image = document.createElement('img');
  const query = new URLSearchParams({ id, ev: 'PageView', noscript: '1' });
  Object.assign(image, { width: 1, height: 1, src: `${settings.metaPixelAddress}?${query}` });
  image.style.display = 'none';
  element.append(image);
  return element;
}
