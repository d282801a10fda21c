import { inBrowser, type Print } from './lib/inBrowser';

/** The sword platform's field, dragged with all 60 positions held and three attacks from each. */
export default (print: Print): Promise<void> => inBrowser(['battlefield.work_ms'], print);
