/*
 * Turns the name of a sign and of a material into an embossed picture on a sheet of 100 by 100,
 * with gold as the default.
 */
import { emboss, type Material, materials } from './emboss';
import type { GlyphName } from './glyphs';
import { pictures } from './lazy';
import { document } from './svg';

const { glyph } = pictures('ui/glyphs', {
  glyph: (name: GlyphName, material: Material) => document(100, 100, emboss(name, materials[material])),
});

/** A sign alone, as a solid thing. */
export const glyphPicture = (name: GlyphName, material: Material = 'gold') => glyph(name, material);
