import { inBrowser, type Print } from './lib/inBrowser';

/** The last level of the dog game, with a line of full length. */
export default (print: Print): Promise<void> => inBrowser(['minigame.work_ms'], print);
