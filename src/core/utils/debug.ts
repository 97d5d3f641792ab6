export function assert(condition: unknown, message = 'Assertion failed'): asserts condition {
  if (!condition) throw new Error(message);
}

export const jsonLog = (value: unknown, label: string) =>
  console.log(label, JSON.stringify(value, null, 2));
