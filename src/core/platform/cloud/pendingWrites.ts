let pendingCount = 0;

const askBeforeClosing = (event: Event) => event.preventDefault();

/** A write that the service hasn't confirmed is lost with the tab, so the browser warns meanwhile. */
export function guardWrite<Result>(write: Promise<Result>): Promise<Result> {
  pendingCount += 1;
  globalThis.addEventListener('beforeunload', askBeforeClosing);
  return write.finally(() => {
    pendingCount -= 1;
    if (pendingCount === 0) globalThis.removeEventListener('beforeunload', askBeforeClosing);
  });
}
