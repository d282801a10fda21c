import { lazily, pictures } from '#art/lazy';
import type { Picture } from '#engine';
import { ICON_SIZE } from './parts';

const SIDE = 3 * ICON_SIZE;

const art = pictures('ui/large', {
  thing: (display: number) => lazily(SIDE, SIDE, async () => (await import('#art/things')).largeItemDrawing(display)),
});

/** The large picture of one item, without its tile. `display` is the item's column of that name. */
export const largeThing = (display: number): Picture => art.thing(display);
