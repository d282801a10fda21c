import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { cranes, pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at, mirrored, oval, wash } from '#art/shapes';
import { css, path } from '#art/svg';
import { color } from '#art/theme';

/** In a straw hat, bowing to the right. */
const traveller = (robe: number) =>
  wash('M-13 0C-13-22-8-38 3-46L13-40C12-34 20-32 24-28C22-22 14-22 10-24C11-14 12-8 13 0z', robe) +
  wash(oval(11, -50, 6.5), color.paperDeep) +
  wash('M-5-57L16-66L30-48z', color.goldDeep);

const bridge =
  path('M-110 0Q0-34 110 0', `fill="none" stroke="${css(color.inkSoft)}" stroke-width="8"`) +
  path(
    'M-104-18Q0-52 104-18M-104-18v16M-52-30v17M0-35v18M52-30v17M104-18v16',
    `fill="none" stroke="${css(color.cinnabar)}" stroke-width="3"`,
  );

const { spring } = moods;
const GROUND = 290;

export const art = pictures('ui/friend', {
  /** Two who meet on a bridge. */
  meeting: () =>
    backdrop(
      { mood: 'spring', horizon: 540, seed: 3, shade: color.jadeDeep },
      isle({ x: 180, y: GROUND, scale: 0.75 }, spring) +
        isle({ x: 540, y: GROUND, scale: 0.75, isMirrored: true }, spring) +
        pine(150, GROUND, 0.8) +
        at(555, GROUND, 0.7, hall({ storeys: 1, width: 96 })) +
        at(325, GROUND - 18, 1, traveller(color.azure)) +
        at(395, GROUND - 18, 1, mirrored(traveller(color.cinnabarDeep))) +
        at(360, GROUND, 1, bridge) +
        cranes(250, 200, 0.6),
    ),
});
