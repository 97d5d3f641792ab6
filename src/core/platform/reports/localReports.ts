import { localServices } from '@/core/config/settings';

/**
 * Tells the local services what an outside service would have been told. They keep it, so that
 * nothing leaves this machine.
 */
export function reportLocally(report: {
  service: string;
  call: string;
  [detail: string]: unknown;
}) {
  const { host, port } = localServices;
  const request = { method: 'POST', body: JSON.stringify(report), keepalive: true };
  // Like an analytics client, this never troubles the app with a report that didn't arrive.
  fetch(`http://${host}:${port}/reports`, request).catch(() => undefined);
}
