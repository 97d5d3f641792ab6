/** How long someone would take to type the text: 95 to 104 ms a character, at most 6.9 s. */
export function stringLengthDependentDelay(text: string): number {
  const base = Math.min(3000, 45 * text.length);
  return base + base * (1.1 + 0.2 * Math.random());
}

export const sleep = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Gives up waiting after a while; what was started goes on. */
export async function withTimeout<Result>(work: Promise<Result>, ms: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Request Timeout')), ms);
  });
  return Promise.race([work, timeout]).finally(() => clearTimeout(timer));
}

/** Waits as long as typing the text would take. */
export const delayPromise = (text: string) => sleep(stringLengthDependentDelay(text));

export const getTimeInSeconds = () => Math.floor(Date.now() / 1000);

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Seconds as "01:05". */
export function formatTimer(seconds: number): string {
  const whole = Math.round(seconds);
  return `${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}

/** A day as "05.03.24". */
export function formatDate(time: Date | number): string {
  const date = new Date(time);
  const year = date.getFullYear() % 100;
  return `${twoDigits(date.getDate())}.${twoDigits(date.getMonth() + 1)}.${year}`;
}

/** Seconds since 1970, from a time that may be in milliseconds. */
export function timestampSafetyWrapper(time: number): number {
  const digits = String(time).length;
  if (digits === 10) return time;
  if (digits === 13) return Math.floor(time / 1000);
  console.warn('Invalid timestamp', time);
  return time;
}
