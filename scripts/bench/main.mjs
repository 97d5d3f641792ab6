/*
 * Starts the services, two web servers and two browsers, takes the measurements one after another
 * and prints them as a table. A learner is signed up once, and the stored state of that browser
 * then opens the signed-in pages without another sign-in. The parts share the services' records,
 * so the order of writing and removing chats matters. When a measurement fails, the browsers,
 * servers and temporary folder are still cleared away.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, loadavg, tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import learners from '~/e2e/learner.ts';
import { startServices } from '~/services/src/server.ts';
import { openBrowser } from '~/services/test/support/browser.ts';
import { serveWeb } from '../serve-web.mjs';
import { measureConversation, signInBareClient, writeChat } from './conversation.mjs';
import { measureCrowd } from './crowd.mjs';
import { measureFirstPicture, measureFirstScreens } from './firstScreen.mjs';
import { installStopwatch } from './stopwatch.mjs';
import { printTable } from './table.mjs';

/**
 * JSON with the folders of two finished builds, under "app" and "libraries". Without the setting
 * the parse throws before the services start.
 */
const builds = JSON.parse(process.env.BUILDS);
const folder = mkdtempSync(join(tmpdir(), 'talvora-bench-'));
const services = await startServices({ dataFile: join(folder, 'data.sqlite') });
// The benchmark writes the replies itself, so that it knows when.
services.troubles.set('partner', { status: 503 });

const localPorts = { services: services.port, backend: services.backendPort };
const app = await serveWeb({ folder: builds.app, localPorts });
const libraries = await serveWeb({ folder: builds.libraries });
const address = `http://localhost:${app.port}`;
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
const bareBrowser = await openBrowser();

/**
 * Each call makes a context of its own, so cache and storage start empty apart from a given
 * storageState. The stopwatch goes onto the context before its page exists, because visits call
 * window.stopwatch while the document loads. Closing the context is left to the caller.
 */
async function openPage(options) {
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ viewport, baseURL: address, ...options });
  await context.addInitScript(installStopwatch);
  return context.newPage();
}

/** Signs up a learner who types and has seen the hints; gives their id and what their browser keeps. */
async function signIn() {
  const page = await openPage();
  const email = await learners.signInNewLearner(page, {
    address: `http://localhost:${services.port}`,
    backendPort: services.backendPort,
  });
  await page.evaluate(() => {
    const hints = { chatInputTip: true, helperTip: true, autoRecordTip: true };
    localStorage.setItem('tooltipsShown', JSON.stringify(hints));
    localStorage.setItem('autoRecord', 'false');
  });
  // Taken after the hints are stored, so that the copy holds them too. Playwright leaves IndexedDB
  // out unless asked, and Firebase's web client keeps a sign-in there by default.
  const storageState = await page.context().storageState({ indexedDB: true });
  await page.context().close();
  return { email, uid: services.accounts.byEmail(email).uid, storageState };
}

try {
  const { email, uid, storageState } = await signIn();
  // A newcomer's Home would offer the placement in front of the chats that are measured.
  services.records.write({ update: writeChat(services, uid, 1).path, data: { completed: true } });

  console.log('Measuring the first screen ...');
  // Home's visits end when "Chat of 10" shows, so the chat has to exist before the rounds begin.
  const chat = writeChat(services, uid, 10);
  const visits = await measureFirstScreens(openPage, {
    libraries: {
      address: `http://localhost:${libraries.port}`,
      wanted: [{ selector: '[data-testid=ready]', text: 'Ready' }],
    },
    signUp: { address, wanted: [{ selector: '[role=heading]' }, { selector: 'button' }] },
    home: {
      address,
      storageState,
      wanted: [{ selector: '[data-testid=homeScreen]', text: 'Chat of 10' }],
    },
  });
  chat.remove();
  const firstPicture = await measureFirstPicture(openPage, address);

  console.log('Measuring the conversation ...');
  const bareClient = await bareBrowser.open(services.port);
  await signInBareClient(bareClient, { email, password: learners.PASSWORD });
  const page = await openPage({ storageState });
  await page.goto('/');
  const times = await measureConversation({ page, bareClient, services, uid });

  console.log('Measuring the services among 1,000 learners ...');
  await page.context().close();
  const crowd = await measureCrowd();

  printTable(visits, { ...times, firstPicture }, crowd);
  console.log(
    `Medians. Load of this machine: ${loadavg()[0].toFixed(1)} on ${availableParallelism()} cores.`,
  );
} finally {
  // The browsers close while the servers they talk to still run. The folder goes last, since the
  // services have their data file in it.
  await Promise.all([browser.close(), bareBrowser.close()]);
  await Promise.all([app.stop(), libraries.stop(), services.stop()]);
  rmSync(folder, { recursive: true, force: true });
}
// The client library keeps a timer for most of a minute after its last stream.
process.exit(0);
