import { inBrowser, type Print } from './lib/inBrowser';

/** The bag with 500 pieces of equipment opens and is flicked through. */
export default (print: Print): Promise<void> => inBrowser(['bag.p99_ms'], print);
