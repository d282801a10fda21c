import { pictures } from '#art/lazy';
import { torchRing, torchStairs } from '#art/places/cloudRing';
import { place } from '#art/places/Place';
import { oval } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { line, solid, thing, tint } from '#ui/main/art/doors/parts';

/** The bracket's lines: from above to the right, from below to the right, and straight. */
const lines = [
  () => document(143, 80, line('M6 4V74H122', tint.gold, 4)),
  () => document(143, 103, line('M6 74V10H122', tint.gold, 4)),
  () => document(16, 100, line('M8 0V100', tint.gold, 4)),
];

export const art = pictures('ui/eternalPinnacle', {
  ring: () => place(torchRing),
  /** Behind the bracket and the podiums. */
  stairs: () => place(torchStairs),
  line: (resIdx: number) => lines[resIdx](),
  emptySeat: () => document(84, 84, solid(oval(42, 42, 39), tint.gold) + solid(oval(42, 42, 35), color.night)),
  report: () => document(44, 44, solid(oval(22, 22, 20), tint.indigo) + thing('scroll', 'gold', 22, 22, 28)),
});
