import type { ServerResponse } from 'node:http';
import type { Records } from '../stores/records.ts';
import { sendPage } from './page.ts';

const TIMES = 'settings/legalTimestamps';

const texts = {
  'terms-of-service': { title: 'Terms of Service', field: 'TERMS_OF_SERVICE_MODIFIED' },
  'privacy-policy': { title: 'Privacy Policy', field: 'PRIVACY_POLICY_MODIFIED' },
} as const;

export type LegalText = keyof typeof texts;

/** Stands in for a legal text of the product's web site, and tells when it last changed. */
export function sendLegalPage(res: ServerResponse, text: LegalText, records: Records): void {
  const { title, field } = texts[text];
  const seconds = records.get<Record<string, number>>(TIMES)?.[field] ?? 0;
  const changed = new Date(seconds * 1000).toLocaleString('en-GB');
  sendPage(res, {
    title,
    body: `<p class="card">Talvora runs on this machine only, and nothing that you enter leaves it. A public
Talvora shows its own text here.</p>
<p>Last changed: <time>${changed}</time></p>
<p><button>Change it now</button></p>
<p class="quiet">After a change, everybody has to accept the text again.</p>`,
    script: `
const button = document.querySelector('button');
button.onclick = async () => {
  button.disabled = true;
  await fetch(location.pathname, { method: 'POST' }).catch(() => {});
  location.reload();
};`,
  });
}

export function changeLegalText(text: LegalText, records: Records): void {
  records.write({ update: TIMES, data: { [texts[text].field]: Math.floor(Date.now() / 1000) } });
}
