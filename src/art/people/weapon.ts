import { emboss, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import type { Person } from './traits';

/** These stick out over the shoulder with their hilt, the others with their head. */
const hilted: readonly GlyphName[] = ['broadsword', 'jian', 'longSword', 'spiritSword', 'lute', 'flute', 'dagger'];

/** What a character fights with, in a square of 100. */
export const weapon = ({ weapon: [glyph, material] }: Person, edgeWidth: number): string =>
  emboss(glyph, materials[material], 'w', edgeWidth);

/** The weapon on the back, in the space of the portrait. */
export function carried(who: Person): string {
  const turn = hilted.includes(who.weapon[0]) ? 180 : 0;
  return `<g transform="translate(124 158) rotate(${turn}) scale(1.5) translate(-50 -50)">${weapon(who, 3)}</g>`;
}
