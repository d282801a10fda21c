import { pictures } from '#art/lazy';
import { guestHouse } from '#art/places/guestHouse';
import { mapleCourt, medalLion } from '#art/places/medalLion';
import { place } from '#art/places/Place';
import { document } from '#art/svg';
import { glow, tint } from '#ui/main/art/doors/parts';

const HALO = 260;

export const yardArt = pictures('ui/faction', {
  pavilion: () => place(medalLion),
  court: () => place(mapleCourt),
  inn: () => place(guestHouse),
  /** Behind a medal. */
  halo: (isLit: boolean) => document(HALO, HALO, glow(HALO / 2, HALO / 2, HALO / 2, isLit ? tint.ember : tint.indigo)),
});
