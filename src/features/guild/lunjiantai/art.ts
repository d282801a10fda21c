import { hushed } from '#art/grounds/parts';
import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { beforeFall, teaBridge } from '#art/places/teaBridge';
import { framed } from '#art/scenes/banner';
import { terrace, tint } from '#art/scenes/parts';
import { at } from '#art/shapes';
import { document, linear, path } from '#art/svg';

/** The sword and its bridge, down to where the mist begins. */
export const BEFORE_FALL = { left: 214, top: 160, width: 292, height: 400 };

export const POSTER = { width: 516, height: 380 };

function pedestal(rank: number) {
  const dye = [tint.gold, tint.steel, 0xc98d5c][rank];
  return document(180, 70, at(90, 0, 1, terrace(48, 84, 22, tint.darkStone) + terrace(28, 72, 8, dye)));
}

export const art = pictures('ui/lunjiantai', {
  gorge: () => place(teaBridge),
  beforeFall: () => glimpse(beforeFall, BEFORE_FALL),
  /** Water that falls, as fast as the eye sees it. */
  streak: () => {
    const white = [0, 0.9, 0.9, 0].map(opacity => [0xffffff, opacity] as const);
    return document(80, 80, `<defs>${linear('s', white)}</defs>${path('M37 0h6v80h-6z', 'fill="url(#s)"')}`);
  },
  /** For rows that it shines through. */
  quietGorge: () => place(hushed(teaBridge, 0x16383e)),
  poster: () =>
    framed(POSTER.width, POSTER.height, 0x1f4c50, glimpse(teaBridge, { left: 102, top: 196, ...POSTER }).svg),
  pedestal,
});
