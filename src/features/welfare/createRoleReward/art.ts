import { pictures } from '#art/lazy';
import { banner } from '#art/scenes/banner';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at } from '#art/shapes';
import { BANNER } from '../gift/art';

const GROUND = 108;

export const art = pictures('ui/createRoleReward', {
  /** The gate in the morning, with room for the spirit of the lamp at its right. */
  morning: () =>
    banner(
      { ...BANNER, mood: 'dawn', seed: 6 },
      isle({ x: 306, y: GROUND, scale: 0.62 }, moods.dawn) +
        at(296, GROUND, 0.62, hall({ storeys: 2, width: 120 })) +
        pine(338, GROUND, 0.55),
    ),
});
