import { pictures } from '#art/lazy';
import { distance } from '#art/scenes/distance';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';

const WIDTH = 720;
const HEIGHT = 1280;
const HORIZON = 620;
/** Puts the sun behind the guest. */
const SEED = 8;

const { dawn } = moods;

const gate = (x: number, y: number): string =>
  isle({ x, y, scale: 0.7 }, dawn) + pine(x + 52, y, 0.6) + at(x - 8, y, 0.75, hall({ storeys: 1, width: 110 }));

/** Still in the shade, so that the calendar stands out from it. */
function valley(): string {
  const shade = [0, 0.9, 1].map(opacity => [color.jadeDeep, opacity] as const);
  return `<defs>${linear('shade', shade)}</defs>${path(`M0 ${HORIZON - 100}H${WIDTH}V${HEIGHT}H0z`, 'fill="url(#shade)"')}`;
}

export const art = pictures('ui/sign', {
  /** The mountain's gate at sunrise, when the roll is called. */
  morning: () => document(WIDTH, HEIGHT, distance('dawn', WIDTH, HEIGHT, HORIZON, SEED) + gate(545, 226) + valley()),
});
