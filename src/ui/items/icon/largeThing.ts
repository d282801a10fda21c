import { lazily, pictures } from '#art/lazy';
import type { Picture } from '#engine';
import { ICON_SIZE } from './parts';

const SIDE = 3 * ICON_SIZE;

const art = pictures('ui/large', {
  thing: (display: number) => lazily(SIDE, SIDE, async () => (await import('#art/things')).largeItemDrawing(display)),
});

/** An item by itself, where it is the picture and not one of many: by the column `display`. */
export const largeThing = (display: number): Picture => art.thing(display);
