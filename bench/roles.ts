import { inBrowser, type Print } from './lib/inBrowser';

/** With 300 roles: a re-check of all dots, and a tap in the altar's list. */
export default (print: Print): Promise<void> => inBrowser(['roles.dots_ms', 'roles.rise_tap_ms'], print);
