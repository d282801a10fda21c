import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

setFlagsFromString('--expose_gc');
const collectGarbage: () => void = runInNewContext('gc');

/** In megabytes. */
export function usedMemory(): number {
  collectGarbage();
  return process.memoryUsage().heapUsed / 1e6;
}
