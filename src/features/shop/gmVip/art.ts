import type { Material } from '#art/emboss';
import { materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { registrySky } from '#art/places/greatSeal';
import { place } from '#art/places/Place';
import { glow, line, solid, thing, tint, wisp } from '#art/scenes/parts';
import { at, each, onBothSides, oval, plaque, rounded, turned } from '#art/shapes';
import { document } from '#art/svg';

/** The sign of each tier, and the silk that it is mounted on. */
const signs: readonly (readonly [GlyphName, Material])[] = [
  ['gourd', 'wood'],
  ['peaks', 'jade'],
  ['heron', 'azure'],
  ['yinYang', 'violet'],
  ['cauldron', 'gold'],
  ['dragonHead', 'cinnabar'],
];

/** A hanging scroll about (0, 0), with one seal more for each tier. */
function charter(number: number): string {
  const [glyph, material] = signs[number];
  const { base, deep } = materials[material];
  const seal = (i: number) =>
    turned(17 * (i - number / 2), 72, i % 2 ? 6 : -5, solid(rounded(-7, -7, 14, 14, 2), tint.red));
  const rod = (y: number) =>
    solid(rounded(-86, y, 172, 12, 5), tint.wood) + onBothSides(solid(oval(-88, y + 6, 7), tint.gold));
  return (
    glow(0, 0, 140, base) +
    line('M-50-112L0-136 50-112', tint.gold, 2.4) +
    solid(rounded(-76, -106, 152, 212, 2), deep) +
    solid(plaque(-63, -90, 126, 182, 8), tint.paper) +
    line(oval(0, -26, 48), base, 2) +
    thing(glyph, material, 0, -26, 72) +
    line('M-42 36H42M-42 50H26', tint.stone, 4, 'stroke-dasharray="8 7"') +
    each(number + 1, seal) +
    rod(-116) +
    rod(104) +
    wisp(-84, 122, 1) +
    wisp(92, 92, 0.7)
  );
}

export const art = pictures('ui/gmVip', {
  registry: () => place(registrySky('dusk')),
  charter: (number: number) => document(280, 280, at(140, 142, 1, charter(number))),
});
