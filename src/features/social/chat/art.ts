import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { lanternLine } from '#art/scenes/lanterns';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at } from '#art/shapes';
import { color } from '#art/theme';

const GROUND = 215;

export const art = pictures('ui/chat', {
  /** The wayside tea house, where travellers sit up late. */
  teaHouse: () =>
    backdrop(
      { mood: 'night', horizon: 420, seed: 6, shade: color.nightDeep },
      isle({ x: 530, y: GROUND, scale: 0.8 }, moods.night) +
        pine(600, GROUND, 0.6, moods.night.pine) +
        at(520, GROUND, 0.75, hall({ storeys: 1, width: 120 })) +
        lanternLine(720, 20, 10, 7, 0.7),
    ),
});
