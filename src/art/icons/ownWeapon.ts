import type { Drawing } from '#engine';
import { type Material, materials } from '../emboss';
import { type GlyphName, glyphs } from '../glyphs';
import { small } from './badges';

/** Large enough for the window in which it is raised. */
const SIZE = 240;

/** The weapon that belongs to a role, from a name like "bow-wood"; any other name gives a sword. */
export function ownWeapon(name: string): Drawing {
  const [shape, material] = name.split('-');
  const glyph = shape in glyphs ? (shape as GlyphName) : 'spiritSword';
  return small(glyph, materials[material as Material] ?? materials.silver, SIZE);
}
