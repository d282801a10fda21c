import { inBrowser, type Print } from './lib/inBrowser';

/** The longest frame after an item arrives, with 300 roles and 500 pieces of equipment, while a screen lists them. */
export default (print: Print): Promise<void> =>
  inBrowser(['arrival.roles_ms', 'arrival.bag_ms', 'arrival.altar_ms'], print);
