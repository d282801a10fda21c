import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { greatPorch } from '#art/places/greatPorch';
import { place } from '#art/places/Place';
import { signpost } from '#art/places/signpost';
import { at } from '#art/shapes';
import { document } from '#art/svg';

export const art = pictures('ui/faction', {
  seats: () => place(signpost),
  greatHall: (league: boolean) => place(greatPorch(league ? 'league' : 'guild')),
  sign: (glyph: GlyphName, material: Material) => document(56, 56, at(4, 4, 0.48, emboss(glyph, materials[material]))),
});
