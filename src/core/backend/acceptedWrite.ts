/** A refusal takes no longer than this on a working connection. */
const REFUSAL_WAIT_MS = 2000;

/**
 * Ends when the write is stored, or when it has waited so long that it must be lying in the
 * database's queue, from where it goes out with the next connection. Fails only when it is refused.
 */
export function acceptedWrite(write: Promise<unknown>, waitMs = REFUSAL_WAIT_MS): Promise<void> {
  return new Promise((resolve, reject) => {
    let fail = reject;
    const timer = setTimeout(() => {
      fail = (error) => console.error('A write that had waited was refused', error);
      resolve();
    }, waitMs);
    write
      .then(
        () => resolve(),
        (error) => fail(error),
      )
      .finally(() => clearTimeout(timer));
  });
}
