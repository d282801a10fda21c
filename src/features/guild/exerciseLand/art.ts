import { at } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { emptyYard, strawYard } from '#art/places/strawYard';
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
  yard: () => place(strawYard),
  ring: () =>
    framed(
      RING.width,
      RING.height,
      0xa85a3c,
      glimpse(at(0, 0, { scale: 0.8 }, emptyYard), { left: 30, top: 104, ...RING }).svg,
    ),
  drum: () => document(DRUM, DRUM, drumHead()),
});
