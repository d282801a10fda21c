import { at } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { cushion, noonFields, threshingFloor } from '#art/places/threshingFloor';

/** The floor is drawn from the foot of its tree, so much of it above that and so much below. */
export const SCENE = { width: 760, above: 380, below: 260 };

export const art = pictures('ui/preachArea', {
  fields: () => place(noonFields),
  floor: () =>
    glimpse(threshingFloor, {
      left: -SCENE.width / 2,
      top: -SCENE.above,
      width: SCENE.width,
      height: SCENE.above + SCENE.below,
    }),
  seat: () => glimpse(cushion, { left: -85, top: -28, width: 170, height: 70 }),
  /** What waits in an empty slot. */
  cushion: () => glimpse(at(0, 0, { scale: 0.64 }, cushion), { left: -45, top: -18, width: 90, height: 44 }),
});
