import { format } from 'node:util';

interface Expected {
  readonly pattern: string | RegExp;
  readonly logged: string[];
}

let expected: Expected[] = [];
let unexpected: string[] = [];

const fits = (text: string, pattern: string | RegExp) =>
  typeof pattern === 'string' ? text.includes(pattern) : pattern.test(text);

/**
 * Allows the running test to log errors that contain or match this, and fails it if it logs none. Returns the list to
 * which they will be added.
 */
export function expectError(pattern: string | RegExp): readonly string[] {
  const logged: string[] = [];
  expected.push({ pattern, logged });
  return logged;
}

/** Takes the place of `console.error`. */
export function noteError(...values: unknown[]): void {
  const text = format(...values);
  const fitting = expected.filter(({ pattern }) => fits(text, pattern));
  for (const { logged } of fitting) logged.push(text);
  if (fitting.length === 0) unexpected.push(text);
}

/** Returns unexpected errors that were logged, and expected ones that were not, each once. Then forgets both. */
export function takeFaults(): string[] {
  const missing = expected.filter(({ logged }) => logged.length === 0);
  const faults = [
    ...[...new Set(unexpected)].map(text => `Logged an error: ${text}`),
    ...missing.map(({ pattern }) => `Logged no error with ${pattern}`),
  ];
  expected = [];
  unexpected = [];
  return faults;
}
