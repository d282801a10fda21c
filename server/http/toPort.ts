import { stop } from '../stop';

/** What `--port` names; 0 is any free one. */
export function toPort(text: string): number {
  const port = /^\d+$/.test(text) ? Number(text) : Number.NaN;
  return port < 2 ** 16 ? port : stop(`--port takes a number up to 65535, not "${text}"`);
}
