import type { ServerResponse } from 'node:http';
import { sendPage } from './page.ts';

/** Stands for the link service, which leads each phone to its store. */
export const sendDownloadPage = (res: ServerResponse): void =>
  sendPage(res, {
    title: 'Get the app',
    body: '<p>From here a phone would be led to its app store. Local services have none.</p>',
  });
