import { type GlyphName, glyphs } from './glyphs';
import { css, linear, mix, path } from './svg';
import { type Shades, shades } from './theme';

/** What signs are made of. */
export const materials = {
  gold: shades(0xfff0bd, 0xe0a944, 0x8a5a1c),
  jade: shades(0xe2f5e4, 0x74b794, 0x2b6a55),
  cinnabar: shades(0xffd3bd, 0xd2523a, 0x7d2117),
  azure: shades(0xddf1fb, 0x5aa3cb, 0x245d83),
  violet: shades(0xf0defc, 0xa077cc, 0x57337f),
  silver: shades(0xffffff, 0xc3c9cc, 0x79848b),
  wood: shades(0xf0d5ae, 0xa9753f, 0x633c1b),
  rose: shades(0xfff0ee, 0xec9fa6, 0xa34a5c),
  ink: shades(0xc9c5bd, 0x6a655e, 0x34302c),
  leaf: shades(0xf0f7c4, 0xa3c04f, 0x55731e),
} satisfies Record<string, Shades>;

export type Material = keyof typeof materials;

/** The materials of a row of chests, from the least to the finest. */
export const chestMaterials: readonly Material[] = ['wood', 'silver', 'azure', 'violet', 'gold'];

/** A sign as a solid thing in a square of 100: dark round it, lit from the upper left. `id` must be its own in a picture. */
export function emboss(glyph: GlyphName, { light, base, deep }: Shades, id = 'o', edgeWidth = 8): string {
  const d = glyphs[glyph];
  const edge = css(mix(deep, 0x0a0604, 0.62));
  return (
    `<defs>${linear(id, [light, base, deep], 'x2=".6" y2="1"')}<clipPath id="${id}c">${path(d, '')}</clipPath></defs>` +
    path(d, `fill="${edge}" stroke="${edge}" stroke-width="${edgeWidth}" stroke-linejoin="round"`) +
    path(d, `fill="url(#${id})"`) +
    `<g clip-path="url(#${id}c)" fill="none" stroke-width="3">` +
    path(d, `stroke="${css(light)}" transform="translate(1.6 2.2)" opacity=".9"`) +
    path(d, `stroke="${css(deep)}" transform="translate(-1.4 -2)" opacity=".5"`) +
    '</g>'
  );
}

/** The same sign as one flat colour. */
export const flat = (glyph: GlyphName, color: number, attributes = ''): string =>
  path(glyphs[glyph], `fill="${css(color)}" ${attributes}`);
