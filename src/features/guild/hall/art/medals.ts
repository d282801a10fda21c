import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { at, onBothSides, oval } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';

const SIZE = 128;

/** By type, from 1: the sign, the enamel behind it, and the points of the rim. */
const medals: readonly (readonly [GlyphName, Material, number])[] = [
  ['sunbeams', 'cinnabar', 12],
  ['peaks', 'jade', 6],
  ['crossedSwords', 'violet', 8],
  ['carps', 'azure', 10],
  ['lotus', 'rose', 5],
];

function rim(points: number): string {
  const corner = (index: number) => {
    const radius = index % 2 ? 43 : 55;
    const angle = (index * Math.PI) / points;
    return `${(radius * Math.sin(angle)).toFixed(1)} ${(-radius * Math.cos(angle)).toFixed(1)}`;
  };
  return `M${Array.from({ length: 2 * points }, (_, index) => corner(index)).join('L')}z`;
}

function medal(type: number, isLit: boolean): string {
  const [sign, enamel, points] = medals[type - 1];
  const metal = isLit ? materials.gold : materials.ink;
  const field = isLit ? materials[enamel] : materials.ink;
  const edge = `stroke="${css(metal.deep)}" stroke-width="2.4" stroke-linejoin="round"`;
  return (
    `<defs>${linear('metal', [metal.light, metal.base, metal.deep])}${linear('field', [field.deep, field.base])}</defs>` +
    onBothSides(path('M-6 20L-24 68-31 55-46 57-30 14z', `fill="${css(field.base)}" ${edge}`)) +
    path(rim(points), `fill="url(#metal)" ${edge}`) +
    path(oval(0, 0, 35), `fill="url(#field)" ${edge}`) +
    at(-25, -25, 0.5, emboss(sign, isLit ? metal : materials.silver, 'sign', 6))
  );
}

export const medalArt = pictures('ui/faction', {
  medal: (type: number, isLit: boolean) => document(SIZE, SIZE, at(SIZE / 2, 57, 1, medal(type, isLit))),
});
