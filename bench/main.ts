import { inBrowser, type Print } from './lib/inBrowser';

/** The main screen with every button and door, while its landscape is dragged. */
export default (print: Print): Promise<void> => inBrowser(['main.work_ms'], print);
