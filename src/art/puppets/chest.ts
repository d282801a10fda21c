import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import { emboss, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import { document } from '../svg';
import { only, pulse, rays } from './light';

const parts = ['closed', 'open'];

const thing = (glyph: GlyphName): Drawing =>
  document(100, 100, `<svg viewBox="-6 -6 112 112">${emboss(glyph, materials.gold)}</svg>`);

const closed: SkeletonAnimation = { length: 1, tracks: { ...only('closed', parts), 'rays.opacity': [[0, 0]] } };

const open: SkeletonAnimation = { length: 1, tracks: { ...only('open', parts), 'rays.opacity': pulse(1, 0.5, 0.9) } };

const ready: SkeletonAnimation = {
  length: 1.6,
  tracks: {
    ...only('closed', parts),
    'rays.angle': [
      [0, 0],
      [1.6, 45],
    ],
    'closed.angle': [
      [0, 0],
      [0.1, 7],
      [0.2, -7],
      [0.3, 5],
      [0.4, -5],
      [0.5, 0],
      [1.6, 0],
    ],
  },
};

/** A chest that shakes while it can be opened; the animation's name says in which state it is. */
export const chest = (): SkeletonData => ({
  width: 110,
  height: 110,
  parts: [
    { name: 'rays', picture: rays(materials.gold) },
    { name: 'closed', picture: thing('chest') },
    { name: 'open', picture: thing('openChest') },
  ],
  animations: {
    '*': ready,
    ...Object.fromEntries(
      ['lan', 'jin'].flatMap(kind => [
        [`${kind}-close`, closed],
        [`${kind}-keling`, ready],
        [`${kind}-open`, open],
      ]),
    ),
  },
});
