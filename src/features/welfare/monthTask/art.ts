import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { banner } from '#art/scenes/banner';
import type { MoodName } from '#art/scenes/moods';
import { at } from '#art/shapes';

export const GROUP = { width: 584, height: 216 } as const;

/** The road, the table, the household. */
const groups: readonly (readonly [MoodName, GlyphName])[] = [
  ['dawn', 'boot'],
  ['autumn', 'wine'],
  ['night', 'jar'],
];

export const art = pictures('ui/monthTask', {
  group(iconId: number) {
    const [mood, sign] = groups[iconId % groups.length];
    return banner({ ...GROUP, mood, seed: 4 + iconId }, at(462, 14, 0.9, emboss(sign, materials.gold)));
  },
});
