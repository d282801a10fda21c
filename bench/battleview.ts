import { inBrowser, type Print } from './lib/inBrowser';

/** Twelve fighters with buffs under an area spell, at the top speed. */
export default (print: Print): Promise<void> => inBrowser(['battleview.work_ms', 'battleview.worst_ms'], print);
