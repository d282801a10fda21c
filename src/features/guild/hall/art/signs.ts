import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { at } from '#art/shapes';
import { document } from '#art/svg';

export const signArt = pictures('ui/faction', {
  sign: (glyph: GlyphName, material: Material) => document(56, 56, at(4, 4, 0.48, emboss(glyph, materials[material]))),
});
