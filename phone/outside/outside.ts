import type NodeSocket from 'ws';

/** What the environment hands into jest's sandbox. */
export type Outside = {
  /** Node's own, since the presets take the network away. */
  fetch: typeof fetch;
  Response: typeof Response;
  AbortController: typeof AbortController;
  TextDecoder: typeof TextDecoder;
  Socket: typeof NodeSocket;
  /** Promises that failed without anybody's notice. */
  rejections: unknown[];
};

type Globals = { outside: Outside; talvoraLocalPorts: { services: number; backend: number } };

// The environment has put these there.
const globals = globalThis as unknown as Globals;

export const { outside } = globals;
export const servicesAddress = () => `http://localhost:${globals.talvoraLocalPorts.services}`;
export const backendAddress = () =>
  `http://localhost:${globals.talvoraLocalPorts.backend}/talvora-local/europe-west1/`;
