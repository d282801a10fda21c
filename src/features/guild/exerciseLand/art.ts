import { pictures } from '#art/lazy';
import { frostYard } from '#art/places/frostYard';
import { glimpse, place } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { line, solid, tint } from '#art/scenes/parts';
import { oval } from '#art/shapes';
import { document } from '#art/svg';

export const RING = { width: 516, height: 250 };
export const DRUM = 76;

/** Seen from above, for a tier's number. */
function drumHead(): string {
  const middle = DRUM / 2;
  const studs = line(oval(middle, middle, 32), tint.gold, 3, 'stroke-dasharray="0.1 10"');
  return solid(oval(middle, middle, 36), tint.red) + studs + solid(oval(middle, middle, 28), tint.paper);
}

export const art = pictures('ui/exerciseLand', {
  yard: () => place(frostYard),
  ring: () => framed(RING.width, RING.height, 0x6c4c4c, glimpse(frostYard, { left: 102, top: 196, ...RING }).svg),
  drum: () => document(DRUM, DRUM, drumHead()),
});
