import { spawn } from 'node:child_process';
import { join } from 'node:path';
import {
  expoCommand,
  expoEnvironment,
  installPackages,
  loadSettings,
  portIsFree,
  root,
  tsxCommand,
} from './machine.mjs';

loadSettings();

const ports = {
  WEB_PORT: Number(process.env.WEB_PORT ?? 8081),
  SERVICES_PORT: Number(process.env.SERVICES_PORT ?? 8082),
  BACKEND_PORT: Number(process.env.BACKEND_PORT ?? 5003),
};
const usesRealProject = Boolean(process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID);
if (usesRealProject) {
  delete ports.SERVICES_PORT;
  delete ports.BACKEND_PORT;
}

for (const [name, port] of Object.entries(ports)) {
  if (await portIsFree(port)) continue;
  console.error(
    `Port ${port} is in use by another program. Choose another one with ${name}, such as: ${name}=${port + 100} npm start`,
  );
  process.exit(1);
}

installPackages();

const children = [];
let ending = false;

function end(code) {
  if (ending) return;
  ending = true;
  process.exitCode = code;
  // The terminal tells them of Ctrl-C, too, and a second signal would cut them short.
  setTimeout(() => {
    for (const child of children) child.kill('SIGTERM');
  }, 500).unref();
}

/** Starts a part of Talvora; when one part ends, all of them do. */
function run(args, environment) {
  const child = spawn(process.execPath, args, {
    cwd: root,
    env: { ...process.env, ...environment },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  child.on('exit', (code) => end(code ?? 0));
  children.push(child);
  return child;
}

process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

if (!usesRealProject) {
  // They start anew when their code changes, as the app does.
  const args = [tsxCommand, 'watch', '--clear-screen=false', join('services', 'src', 'watched.ts')];
  const services = run(args, {
    PORT: String(ports.SERVICES_PORT),
    BACKEND_PORT: String(ports.BACKEND_PORT),
  });
  services.stdout.pipe(process.stdout);
  let haveStarted = false;
  services.stdout.on('data', (text) => {
    haveStarted ||= String(text).includes('Local services are ready');
    if (!String(text).includes('The local services have stopped')) return;
    if (haveStarted) console.log('They start again as soon as you save a file that they read.');
    else end(1);
  });
}

const web = run([expoCommand, 'start', '--web', '--port', String(ports.WEB_PORT)], {
  ...expoEnvironment,
  EXPO_PUBLIC_LOCAL_SERVICES_PORT: String(ports.SERVICES_PORT ?? ''),
  EXPO_PUBLIC_LOCAL_BACKEND_PORT: String(ports.BACKEND_PORT ?? ''),
});

const address = `http://localhost:${ports.WEB_PORT}`;

const read = async (path) => (await fetch(new URL(path, address))).text();

/** The first page's code, as soon as the bundler answers. */
async function readFirstCode() {
  while (!ending) {
    try {
      const script = /<script src="([^"]+)"/.exec(await read('/'))?.[1];
      return script ? await read(script.replaceAll('&amp;', '&')) : '';
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 300));
    }
  }
  return '';
}

/** Screens and libraries that the first page does without, each in a file of its own. */
const laterPart = /(?<=")\/(?:node_modules|src(?!\/i18n))\/[^"]+\.bundle\?[^"]+/g;

/** Has the parts compiled that this code fetches later, so that no press waits for the bundler. */
async function compileLaterParts(code, asked = new Set()) {
  const paths = [...new Set(code.match(laterPart))].filter((path) => !asked.has(path));
  for (const path of paths) asked.add(path);
  await Promise.allSettled(paths.map(async (path) => compileLaterParts(await read(path), asked)));
}

console.log('Compiling the app (about a minute the first time) ...');
await compileLaterParts(await readFirstCode());
if (!ending) {
  web.stdout.pipe(process.stdout);
  console.log(`\nTalvora is ready: ${address}`);
  if (!usesRealProject) {
    console.log(
      'Try it without an account, or sign up with any address: its mails arrive at ' +
        `http://localhost:${ports.SERVICES_PORT}/outbox`,
    );
  }
  console.log('Press Ctrl-C to stop.');
}
