import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';

const main = fileURLToPath(new URL('../../src/main.ts', import.meta.url));

export interface ServicesProcess {
  child: ChildProcess;
  port: number;
  backendPort: number;
  /** What it has printed so far. */
  output(): string;
}

/** Runs the services as their command line does; fails with what they print when they don't start. */
export async function startProcess(environment: Record<string, string>): Promise<ServicesProcess> {
  const child = spawn(process.execPath, ['--import', 'tsx', main], {
    env: { ...process.env, PORT: '0', BACKEND_PORT: '0', ...environment },
  });
  let printed = '';
  const ports = await new Promise<{ port: number; backendPort: number }>((resolve, reject) => {
    const collect = (text: Buffer): void => {
      printed += text;
      const ready = /ready: (\{.*\})/.exec(printed)?.[1];
      if (ready) resolve(JSON.parse(ready));
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.once('exit', (code) => reject(new Error(`ended with ${code}: ${printed}`)));
  });
  return { child, ...ports, output: () => printed };
}

export async function end(child: ChildProcess, signal: NodeJS.Signals): Promise<void> {
  child.kill(signal);
  await once(child, 'exit');
}
