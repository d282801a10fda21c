import { inBrowser, LONG_PHONE, type Print } from './lib/inBrowser';

/**
 * With 300 roles, and with the 1000 that a player can have room for: a re-check of all dots, and a tap in the altar's
 * list. Then the draw calls of the tab with their cards.
 */
export default async function roles(print: Print): Promise<void> {
  await inBrowser(['roles.dots_ms', 'roles.rise_tap_ms'], print);
  await inBrowser(['roles.dots_of_1000_ms', 'roles.rise_tap_of_1000_ms'], print);
  await inBrowser(['roles.draw_calls'], print, LONG_PHONE);
}
