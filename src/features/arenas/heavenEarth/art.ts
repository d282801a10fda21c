import type { Material } from '#art/emboss';
import { pictures } from '#art/lazy';
import { iceLake } from '#art/places/iceLake';
import { place } from '#art/places/Place';
import { pennant, terrace, thing, tint, wisp } from '#art/scenes/parts';
import { at, onBothSides } from '#art/shapes';
import { document } from '#art/svg';

/** By the row of the pyramid, from the top. */
const rows: readonly { readonly stone: number; readonly metal: Material; readonly cloth: number }[] = [
  { stone: tint.gold, metal: 'gold', cloth: tint.red },
  { stone: tint.marble, metal: 'azure', cloth: tint.indigo },
  { stone: tint.stone, metal: 'jade', cloth: tint.teal },
];

function dais(row: number): string {
  const { stone, cloth } = rows[row - 1];
  const flags = onBothSides(pennant(60, -22, 84, cloth));
  return terrace(0, 86, 14, tint.marble) + flags + terrace(-14, 66, 12, stone) + onBothSides(wisp(-58, 10, 0.8));
}

export const art = pictures('ui/heavenEarth', {
  lake: () => place(iceLake),
  dais: (row: number) => document(200, 140, at(100, 114, 1, dais(row))),
  throne: (row: number) => document(100, 100, thing('throne', rows[row - 1].metal, 50, 50, 96)),
});
