import { inBrowser, LONG_PHONE, type Print } from './lib/inBrowser';

/** With 300 roles: a re-check of all dots, and a tap in the altar's list; and the draw calls of the tab with their cards. */
export default async function roles(print: Print): Promise<void> {
  await inBrowser(['roles.dots_ms', 'roles.rise_tap_ms'], print);
  await inBrowser(['roles.draw_calls'], print, LONG_PHONE);
}
