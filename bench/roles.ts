import { inBrowser, LONG_PHONE, type Print } from './lib/inBrowser';

/**
 * Measures a re-check of all red points, and a tap in the altar's list, with 300 roles and with the maximum of 1000.
 * Then counts the draw calls of the tab with the roles' cards.
 */
export default async function roles(print: Print): Promise<void> {
  await inBrowser(['roles.dots_ms', 'roles.rise_tap_ms'], print);
  await inBrowser(['roles.dots_of_1000_ms', 'roles.rise_tap_of_1000_ms'], print);
  await inBrowser(['roles.draw_calls'], print, LONG_PHONE);
}
