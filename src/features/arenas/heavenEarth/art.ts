import type { Material } from '#art/emboss';
import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { at, onBothSides } from '#art/shapes';
import { document } from '#art/svg';
import { glow, pennant, stairs, terrace, thing, tint, wisp } from '#ui/main/art/doors/parts';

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

const clouds = onBothSides(wisp(120, 560, 3.2) + wisp(200, 840, 3.8) + wisp(70, 1080, 3.4), 720);
const ascent = `${glow(360, 400, 260, 0xffd98a)}<g opacity=".4">${at(360, 1180, 2, stairs(0, -340, 44))}${clouds}</g>`;

export const art = pictures('ui/heavenEarth', {
  sky: () => backdrop({ mood: 'spirit', horizon: 980, seed: 21, shade: 0x241c44 }, ascent),
  dais: (row: number) => document(200, 140, at(100, 114, 1, dais(row))),
  throne: (row: number) => document(100, 100, thing('throne', rows[row - 1].metal, 50, 50, 96)),
});
