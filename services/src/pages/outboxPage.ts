import type { ServerResponse } from 'node:http';
import type { Mail, MailKind, Outbox } from '../stores/outbox.ts';
import { escapeHtml, sendPage } from './page.ts';

const texts: Record<MailKind, { subject: string; link: string; address: string }> = {
  VERIFY_EMAIL: {
    subject: 'Confirm your address',
    link: 'Confirm this address',
    address: '/verify',
  },
  PASSWORD_RESET: {
    subject: 'Choose a new password',
    link: 'Choose a new password',
    address: '/password',
  },
  VERIFY_AND_CHANGE_EMAIL: {
    subject: 'Confirm your new address',
    link: 'Use this address from now on',
    address: '/verify',
  },
};

export const subjectOf = (mail: Mail): string => texts[mail.kind].subject;

/** Lists the mails. Codes stand behind "#", which browsers send to nobody. */
export function sendOutbox(res: ServerResponse, outbox: Outbox): void {
  const mails = outbox.list().map((mail) => {
    const { subject, link, address } = texts[mail.kind];
    const action = outbox.isValid(mail)
      ? `<a class="button" href="${address}#${outbox.codeOf(mail)}">${link}</a>`
      : `<span class="quiet">${mail.used ? 'Done: its link worked once.' : 'Its link is too old.'}</span>`;
    const language = mail.language && `, written in ${escapeHtml(mail.language)}`;
    return `<article class="card">
<h2>${subject}</h2>
<p>To ${escapeHtml(mail.email)}<br>
<span class="quiet">${new Date(mail.sent).toLocaleString('en-GB')}${language}</span></p>
${action}
</article>`;
  });
  sendPage(res, {
    title: 'Outbox',
    body: `<p>Mails that Talvora would send. Here they stay on this machine.</p>
${mails.join('\n') || '<p class="card">No mail yet. Reload the page when you expect one.</p>'}`,
  });
}
