/** Runs in the page before its own scripts. Times are milliseconds since 1970, as in Node. */
export function installStopwatch() {
  const now = () => performance.timeOrigin + performance.now();

  // Words that can be tapped stand side by side without blanks.
  const letters = (text) => text.replace(/\s/g, '');
  const isThere = ({ selector, text = '' }) =>
    [...document.querySelectorAll(selector)].some(
      (element) =>
        letters(element.textContent).includes(letters(text)) && element.checkVisibility(),
    );

  window.stopwatch = {
    /** When the last click was made; the wait for a busy page is part of what follows it. */
    clickedAt: 0,
    /** Gives the time at which the first frame with all of these elements has been drawn. */
    shown: (...wanted) =>
      new Promise((resolve) => {
        const afterPaint = new MessageChannel();
        afterPaint.port1.onmessage = () => resolve(now());
        const look = () =>
          wanted.every(isThere) ? afterPaint.port2.postMessage(0) : requestAnimationFrame(look);
        requestAnimationFrame(look);
      }),
  };
  const noteClick = (event) => {
    window.stopwatch.clickedAt = performance.timeOrigin + event.timeStamp;
  };
  addEventListener('pointerup', noteClick, true);
}

/** Starts to watch for the elements; the returned function gives the time at which they showed. */
export async function watchFor(page, ...wanted) {
  await page.evaluate((elements) => {
    window.shownAt = window.stopwatch.shown(...elements);
  }, wanted);
  return () => waitUntilShown(page, wanted);
}

export async function waitUntilShown(page, wanted) {
  const shownAt = await page.evaluate(() =>
    Promise.race([window.shownAt, new Promise((resolve) => setTimeout(resolve, 60_000))]),
  );
  if (!shownAt) throw new Error(`${page.url()} never showed ${JSON.stringify(wanted)}.`);
  return shownAt;
}

/** Milliseconds from a click on the control until the elements show. */
export async function timeClick(control, ...wanted) {
  const page = control.page();
  const shownAt = await watchFor(page, ...wanted);
  await control.click();
  return (await shownAt()) - (await page.evaluate(() => window.stopwatch.clickedAt));
}

export const now = () => performance.timeOrigin + performance.now();

export function median(values) {
  const sorted = values.toSorted((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return (sorted[Math.floor(middle)] + sorted[Math.ceil(middle)]) / 2;
}
