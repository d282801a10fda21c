import { at } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { feet, guestHouse } from '#art/places/guestHouse';
import { longLion, sunsetCourt } from '#art/places/longLion';
import { glimpse, place } from '#art/places/Place';
import { glow, tint } from '#art/scenes/parts';
import { document } from '#art/svg';

const HALO = 260;

export const yardArt = pictures('ui/faction', {
  pavilion: () => place(longLion),
  court: () => place(sunsetCourt),
  inn: () => place(guestHouse),
  feet: () => glimpse(at(0, 0, { scale: 1.5 }, feet), { left: -84, top: -90, width: 168, height: 156 }),
  /** Behind a medal. */
  halo: (isLit: boolean) => document(HALO, HALO, glow(HALO / 2, HALO / 2, HALO / 2, isLit ? tint.ember : tint.indigo)),
});
