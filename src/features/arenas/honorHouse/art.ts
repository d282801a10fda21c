import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { threeDoors } from '#art/places/threeDoors';
import { at } from '#art/shapes';
import { document } from '#art/svg';
import { terrace, tint } from '#ui/main/art/doors/parts';

const METALS = [tint.gold, tint.steel, 0xc58a5a];

export const art = pictures('ui/honorHouse', {
  hall: () => place(threeDoors),
  podium: (rank: number) =>
    document(190, 90, at(95, 66, 1, terrace(0, 90, 18, tint.marble) + terrace(-18, 72, 22, METALS[rank - 1]))),
});
