import { inBrowser, LONG_PHONE, type Print } from './lib/inBrowser';

/** The main screen with every button and door, while its landscape is dragged; and what its fullest tab draws. */
export default async function main(print: Print): Promise<void> {
  await inBrowser(['main.work_ms'], print);
  await inBrowser(['main.screens_filled', 'main.draw_calls'], print, LONG_PHONE);
}
