import { hushed } from '#art/grounds/parts';
import { at as drawnAt } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { plinths, threeDoors } from '#art/places/threeDoors';
import { terrace, tint } from '#art/scenes/parts';
import { at } from '#art/shapes';
import { document } from '#art/svg';

const METALS = [tint.gold, tint.steel, 0xc58a5a];

export const art = pictures('ui/honorHouse', {
  hall: () => place(threeDoors),
  /** Behind lists: its doors would shine through the gaps. */
  quietHall: () => place(hushed(threeDoors, 0x431820)),
  plinths: () => glimpse(drawnAt(0, 0, { scale: 0.8 }, plinths), { left: -124, top: -198, width: 248, height: 236 }),
  podium: (rank: number) =>
    document(190, 90, at(95, 66, 1, terrace(0, 90, 18, tint.marble) + terrace(-18, 72, 22, METALS[rank - 1]))),
});
