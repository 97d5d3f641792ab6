/*
 * Gives a test file a phone's surroundings: a process with local services, a data folder of its
 * own and a network that can be cut. The constructor hands `outside` into the sandbox; `setup()`
 * then starts the services and publishes their ports, which the addresses in the sandbox are built
 * from. `teardown()` cuts the network before it takes the rest apart.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestEnvironment } from 'jest-environment-node';
import NodeSocket from 'ws';
import type { Outside } from './outside';

const root = join(__dirname, '..', '..');
const UnitEnvironment: typeof TestEnvironment = require(join(root, 'scripts/jest/environment'));

/** The world around one phone: local services of its own, and the network that leads to them. */
export default class PhoneEnvironment extends UnitEnvironment {
  private readonly folder = mkdtempSync(join(tmpdir(), 'talvora-phone-'));
  private readonly power = createPower();
  private readonly rejections: unknown[] = [];
  /**
   * Kept as a field because `process.off` needs the very function that `process.on` was given.
   */
  private readonly noteRejection = (error: unknown) => this.rejections.push(error);
  private services?: ChildProcess;

  // Jest runs the setup files before `setup()`.
  constructor(...parts: ConstructorParameters<typeof TestEnvironment>) {
    super(...parts);
    const { rejections, power } = this;
    // `rejections` is the same array on both sides, so it has to be emptied in place, never
    // replaced.
    const outside: Outside = {
      ...power.network,
      Response,
      AbortController,
      TextDecoder,
      rejections,
    };
    // The sandbox mixes its own buffers with Node's, and the speech client asks `instanceof`.
    const buffers = { ArrayBuffer, DataView, Int8Array, Int16Array, Uint8Array };
    Object.assign(this.global, { outside }, buffers);
  }

  async setup() {
    await super.setup();
    const DATA_FILE = join(this.folder, 'data.sqlite');
    // Port 0 lets the system choose free ports, so that both phones can run side by side. The
    // chosen ones come back through the piped output.
    this.services = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'services.mjs')], {
      cwd: root,
      env: { ...process.env, PORT: '0', BACKEND_PORT: '0', DATA_FILE },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    const { port, backendPort } = await portsOf(this.services);
    this.global.talvoraLocalPorts = { services: port, backend: backendPort };
    // A phone only logs them; Node would end.
    process.on('unhandledRejection', this.noteRejection);
  }

  async teardown() {
    this.power.turnOff();
    await super.teardown();
    // `kill` gives false if the process has already gone, and then no `exit` would come to wait
    // for. The folder goes last, once nobody holds the database in it.
    if (this.services?.kill('SIGKILL')) await once(this.services, 'exit');
    process.off('unhandledRejection', this.noteRejection);
    rmSync(this.folder, { recursive: true, force: true });
  }
}

function portsOf(services: ChildProcess) {
  return new Promise<{ port: number; backendPort: number }>((resolve, reject) => {
    services.once('exit', () => reject(new Error('The local services did not start.')));
    let output = '';
    services.stdout?.on('data', (text) => {
      // Output arrives in pieces, so it is gathered until the closing brace is there. Later calls
      // of `resolve` or `reject` change nothing.
      output += text;
      const found = /ready: (\{.*\})/.exec(output)?.[1];
      if (found) resolve(JSON.parse(found));
    });
  });
}

/** An app never ends by itself. Once its phone is off, no answer arrives any more. */
function createPower() {
  let isOn = true;
  const sockets: NodeSocket[] = [];
  const never = new Promise<never>(() => {});

  class Socket extends NodeSocket {
    constructor(address: string, options: NodeSocket.ClientOptions) {
      super(address, options);
      sockets.push(this);
    }
  }

  // `fetch` looks at `isOn` twice: a request made after the end never starts, and one under way is
  // held back, since `finally` waits for the promise that its callback returns.
  return {
    network: {
      fetch: ((...request) =>
        isOn ? fetch(...request).finally(() => (isOn ? undefined : never)) : never) as typeof fetch,
      Socket: Socket as typeof NodeSocket,
    },
    turnOff() {
      isOn = false;
      // Ending a socket that is still connecting raises an error, which would be thrown if no
      // listener took it.
      for (const socket of sockets)
        socket
          .removeAllListeners()
          .on('error', () => {})
          .terminate();
    },
  };
}
