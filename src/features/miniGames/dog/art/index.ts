import { pick } from '#art/chance';
import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { cloud, cranes } from '#art/scenes/life';
import { color } from '#art/theme';
import { unitDrawing } from './units';

/** Light ones, so that ink can be seen on them. */
const skies = [
  { mood: 'snow', shade: 0xdfe9f0 },
  { mood: 'spring', shade: color.jadeLight },
  { mood: 'dawn', shade: color.paper },
  { mood: 'autumn', shade: color.paperDeep },
] as const;

const inTheAir =
  cranes(560, 250, 0.7) +
  cloud(130, 1120, 1.2, color.white, color.paperEdge) +
  cloud(590, 1190, 1, color.white, color.paperEdge, true);

export const unitArt = pictures('DogHead/Unit', { xyx_gt: unitDrawing });

export const dogArt = pictures('ui/dogHead', {
  piece: unitDrawing,
  bg: (index: number) => backdrop({ ...pick(skies, index), horizon: 1060, seed: index + 2 }, inTheAir),
});
