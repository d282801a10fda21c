import { inBrowser, type Print } from './lib/inBrowser';

/** A grid of 500 item icons that opens and is flicked through. */
export default (print: Print): Promise<void> => inBrowser(['bag.p99_ms'], print);
