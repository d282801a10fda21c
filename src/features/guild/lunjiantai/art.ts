import { hushed } from '#art/grounds/parts';
import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { teaBridge } from '#art/places/teaBridge';
import { framed } from '#art/scenes/banner';
import { terrace, tint } from '#art/scenes/parts';
import { at } from '#art/shapes';
import { document } from '#art/svg';

export const POSTER = { width: 516, height: 380 };

function pedestal(rank: number) {
  const dye = [tint.gold, tint.steel, 0xc98d5c][rank];
  return document(180, 70, at(90, 0, 1, terrace(48, 84, 22, tint.darkStone) + terrace(28, 72, 8, dye)));
}

export const art = pictures('ui/lunjiantai', {
  gorge: () => place(teaBridge),
  /** For rows that it shines through. */
  quietGorge: () => place(hushed(teaBridge, 0x16383e)),
  poster: () =>
    framed(POSTER.width, POSTER.height, 0x1f4c50, glimpse(teaBridge, { left: 102, top: 196, ...POSTER }).svg),
  pedestal,
});
