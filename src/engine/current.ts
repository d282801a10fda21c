import type { Engine } from './Engine';

/** The running engine. A restart of the page, or the next test, puts a fresh one here. */
export let engine: Engine;

export function runEngine(next: Engine): void {
  engine = next;
}
