import { inBrowser, type Print } from './lib/inBrowser';

/** The league war's map: dragged while 60 armies march, and redrawn after a capture. */
export default (print: Print): Promise<void> => inBrowser(['war.work_ms', 'war.capture_ms'], print);
