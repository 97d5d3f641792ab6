import { libraryAddresses, ownAddresses, serve } from './addresses.ts';
import { answerBackend, type Trouble } from './backend/answer.ts';
import { startPartner } from './partner/partner.ts';
import type { Rules } from './rules/access.ts';
import { learnerRules } from './rules/learnerRules.ts';
import { createSpeechSocket } from './speech/recognition/speechSocket.ts';
import { cleanUpAfterChats } from './stores/chatCleanup.ts';
import type { Mail } from './stores/outbox.ts';
import { openStores, type Stores } from './stores/stores.ts';
import { listen } from './wire/listen.ts';
import { WebChannelServer } from './wire/webchannel.ts';

interface ServicesOptions {
  /** The SQLite file that holds everything; ":memory:" keeps nothing. */
  dataFile: string;
  /** For documents, sign-in, files and pages; a free one unless given. */
  port?: number;
  /** For the backend's HTTP address; a free one unless given. */
  backendPort?: number;
  /** The address to listen on; only this machine unless given. */
  host?: string;
  /** Hears of each mail that lands in the outbox. */
  onMail?(mail: Mail): void;
  /** Who may read and write what. Only tests of the protocols change it. */
  rules?: Rules;
}

export interface Services extends Stores {
  port: number;
  backendPort: number;
  /** Makes routes of the backend slow or fail, and the "partner" slow or silent; see `Trouble`. */
  troubles: Map<string, Trouble>;
  /** Stops in good order: clients are told and come back quickly. */
  stop(): Promise<void>;
}

/** Starts everything that the app needs outside itself. */
export async function startServices(options: ServicesOptions): Promise<Services> {
  const { dataFile, port = 0, backendPort = 0, host = '127.0.0.1', onMail = () => {} } = options;
  const { close, ...stores } = openStores(dataFile, onMail);
  cleanUpAfterChats(stores.documents);
  const channels = new WebChannelServer();
  const rules = options.rules ?? learnerRules(stores.documents);
  const addresses = [...libraryAddresses(stores, channels, rules), ...ownAddresses(stores)];
  const troubles = new Map<string, Trouble>();
  const partner = startPartner({ records: stores.records, troubles });
  const speech = createSpeechSocket();

  try {
    const main = await listen(
      { port, host, setting: 'PORT', upgrade: speech.upgrade },
      (req, res) => serve(addresses, req, res),
    );
    const backend = await listen({ port: backendPort, host, setting: 'BACKEND_PORT' }, (req, res) =>
      answerBackend({ stores, servicesPort: main.port, troubles }, req, res),
    ).catch(async (error) => {
      await main.stop();
      throw error;
    });
    return {
      ...stores,
      port: main.port,
      backendPort: backend.port,
      troubles,
      async stop() {
        const stopped = Promise.all([main.stop(), backend.stop()]);
        channels.stop();
        speech.stop();
        partner.stop();
        await stopped;
        close();
      },
    };
  } catch (error) {
    partner.stop();
    close();
    throw error;
  }
}
