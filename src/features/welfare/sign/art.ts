import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at } from '#art/shapes';
import { color } from '#art/theme';

const { dawn } = moods;

const gate = (x: number, y: number): string =>
  isle({ x, y, scale: 0.7 }, dawn) + pine(x + 52, y, 0.6) + at(x - 8, y, 0.75, hall({ storeys: 1, width: 110 }));

export const art = pictures('ui/sign', {
  /** The mountain's gate at sunrise, when the roll is called. */
  morning: () => backdrop({ mood: 'dawn', horizon: 620, seed: 8, shade: color.jadeDeep }, gate(545, 226)),
});
