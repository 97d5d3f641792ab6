import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { chromium, type Page } from '@playwright/test';
import { installedBrowser } from '~/scripts/browser.js';
import { bundleClient } from './bundle.ts';

export interface TestBrowser {
  /** A page in a browser profile of its own; with a port, `window.client` is connected to it. */
  open(port?: number, settings?: object): Promise<Page>;
  close(): Promise<void>;
}

/** Serves the test page on a port of its own, so that calls are cross-origin, and starts Chromium. */
export async function openBrowser(): Promise<TestBrowser> {
  const script = await bundleClient({ format: 'iife', minify: true });
  const web = createServer((req, res) => {
    const [type, content] =
      req.url === '/page.js'
        ? ['text/javascript', script]
        : ['text/html', '<!doctype html><script src="/page.js"></script>'];
    res.writeHead(200, { 'Content-Type': `${type}; charset=utf-8` }).end(content);
  });
  await new Promise<void>((resolve) => web.listen(0, '127.0.0.1', resolve));
  const address = `http://localhost:${(web.address() as AddressInfo).port}/`;
  const browser = await chromium.launch({
    executablePath: installedBrowser(),
    args: ['--disable-gpu', '--disable-background-networking', '--disable-component-update'],
  });
  return {
    async open(port, settings) {
      const context = await browser.newContext();
      // tsx wraps the functions that tests send to the page in "__name".
      await context.addInitScript('globalThis.__name = (f) => f; globalThis.log = [];');
      const page = await context.newPage();
      page.on('pageerror', (error) => console.error('page error:', error));
      await page.goto(address);
      if (port) await connect(page, port, settings);
      return page;
    },
    async close() {
      await browser.close();
      web.close();
    },
  };
}

/** Gives the page a fresh client in `window.client`. */
export const connect = (page: Page, port: number, settings?: object): Promise<void> =>
  page.evaluate(
    ([toPort, how]) => {
      window.client = window.fb.connect({ port: toPort, settings: how });
    },
    [port, settings] as const,
  );

/** Waits until the listeners of the page have logged so much, and gives all of it. */
export async function logged<Entry>(page: Page, atLeast: number): Promise<Entry[]> {
  await page.waitForFunction((count) => window.log.length >= count, atLeast, { polling: 10 });
  return page.evaluate(() => window.log as never[]);
}
