import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import { chestMaterials, emboss, type Material, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import { document } from '../svg';
import { only, pulse, rays } from './light';

const parts = ['open', ...chestMaterials];

const thing = (glyph: GlyphName, material: Material): Drawing =>
  document(100, 100, `<svg viewBox="-6 -6 112 112">${emboss(glyph, materials[material])}</svg>`);

/** What the animations call a chest, and what it is made of. */
const kinds: Record<string, Material> = { hui: 'wood', lan: 'azure', jin: 'gold' };

const closed = (material: Material): SkeletonAnimation => ({
  length: 1,
  tracks: { ...only(material, parts), 'rays.opacity': [[0, 0]] },
});

const open: SkeletonAnimation = { length: 1, tracks: { ...only('open', parts), 'rays.opacity': pulse(1, 0.5, 0.9) } };

const ready = (material: Material): SkeletonAnimation => ({
  length: 1.6,
  tracks: {
    ...only(material, parts),
    'rays.angle': [
      [0, 0],
      [1.6, 45],
    ],
    [`${material}.angle`]: [
      [0, 0],
      [0.1, 7],
      [0.2, -7],
      [0.3, 5],
      [0.4, -5],
      [0.5, 0],
      [1.6, 0],
    ],
  },
});

/** A chest that shakes while it can be opened; the animation's name says in which state it is. */
export const chest = (): SkeletonData => ({
  width: 110,
  height: 110,
  parts: [
    { name: 'rays', picture: rays(materials.gold) },
    ...chestMaterials.map(material => ({ name: material, picture: thing('chest', material) })),
    { name: 'open', picture: thing('openChest', 'gold') },
  ],
  animations: {
    '*': ready('gold'),
    ...Object.fromEntries(chestMaterials.map((material, i) => [`lingqu_${i + 1}`, ready(material)])),
    ...Object.fromEntries(
      Object.entries(kinds).flatMap(([kind, material]) => [
        [`${kind}-close`, closed(material)],
        [`${kind}-keling`, ready(material)],
        [`${kind}-open`, open],
        [`${kind}-openjingtai`, open],
      ]),
    ),
  },
});
