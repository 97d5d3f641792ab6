import { fileURLToPath } from 'node:url';
import { subjectOf } from './pages/outboxPage.ts';
import { startServices } from './server.ts';

const { PORT = '8082', BACKEND_PORT = '5003', SERVICES_HOST, DATA_FILE } = process.env;

// Work that nobody waits for fails alone: all other learners are served on.
process.on('unhandledRejection', (error) => console.error(error));

try {
  const services = await startServices({
    dataFile: DATA_FILE ?? fileURLToPath(new URL('../../.data/services.sqlite', import.meta.url)),
    port: Number(PORT),
    backendPort: Number(BACKEND_PORT),
    host: SERVICES_HOST || undefined,
    onMail: (mail) => console.log(`Mail to ${mail.email}: ${subjectOf(mail)}`),
  });
  const { port, backendPort } = services;
  console.log(`Local services are ready: ${JSON.stringify({ port, backendPort })}`);
  let isStopping = false;
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.on(signal, () => {
      // Ctrl-C comes from the terminal and, once more, from whoever started this process.
      if (isStopping) return;
      isStopping = true;
      services.stop().then(() => process.exit(0));
    });
  }
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
