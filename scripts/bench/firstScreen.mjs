import { waitUntilShown } from './stopwatch.mjs';

const ROUNDS = 11;

/** Opens the address with an empty cache: the time until the elements show, and the scripts for it. */
async function visit(openPage, { address, storageState, wanted }) {
  const page = await openPage({ storageState });
  await page.addInitScript((elements) => {
    window.shownAt = window.stopwatch.shown(...elements);
  }, wanted);
  await page.goto(address, { waitUntil: 'commit' });
  const shownAt = await waitUntilShown(page, wanted);
  // A script that was asked for in time counts, even if it was still on its way.
  await page.waitForTimeout(300);
  const result = await page.evaluate((end) => {
    const time = end - performance.timeOrigin;
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < time);
    return { time, bytes: scripts.reduce((sum, script) => sum + script.encodedBodySize, 0) };
  }, shownAt);
  await page.context().close();
  return result;
}

/** The visits to each of the pages, by its name. They take turns, so that a busy moment hits all. */
export async function measureFirstScreens(openPage, pages) {
  const visits = Object.fromEntries(Object.keys(pages).map((name) => [name, []]));
  // The first round warms up the servers and the browser.
  for (let round = 0; round <= ROUNDS; round += 1) {
    for (const [name, page] of Object.entries(pages)) {
      const result = await visit(openPage, page);
      if (round > 0) visits[name].push(result);
    }
  }
  return visits;
}

/** What page tests take for a phone. */
const phoneLine = { latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8 };
const PHONE_SLOWDOWN = 4;

/** Milliseconds until a newcomer on such a phone sees anything but an empty page, in each round. */
export async function measureFirstPicture(openPage, address) {
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const page = await openPage();
    const browser = await page.context().newCDPSession(page);
    await browser.send('Network.emulateNetworkConditions', { offline: false, ...phoneLine });
    await browser.send('Emulation.setCPUThrottlingRate', { rate: PHONE_SLOWDOWN });
    await page.goto(address, { waitUntil: 'commit' });
    const time = await page.evaluate(
      () =>
        new Promise((resolve) => {
          const report = (list) =>
            list
              .getEntriesByName('first-contentful-paint')
              .map(({ startTime }) => resolve(startTime));
          new PerformanceObserver(report).observe({ type: 'paint', buffered: true });
        }),
    );
    times.push(time);
    await page.context().close();
  }
  return times;
}
