import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { valley } from '#art/scenes/backdrop';
import { distance, full } from '#art/scenes/distance';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at, onBothSides, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import { block, darker, glow, line, pennant, solid, tint } from '#ui/main/art/doors/parts';
import { colorList } from '../rules/banner';

const WIDTH = 720;
const HEIGHT = 1280;

/** Darkens the picture from a height down, so that rows stand out from it. */
function dusk(from: number, shade: number): string {
  const stops = [0, 0.92, 1, 1].map(opacity => [shade, opacity] as const);
  return `<defs>${linear('dusk', stops)}</defs>${path(`M0 ${from}H${WIDTH}V${HEIGHT}H0z`, 'fill="url(#dusk)"')}`;
}

/** Where each stands, how large it is, and its storeys. */
const seats = [
  [236, 196, 0.34, 1],
  [486, 190, 0.38, 2],
  [112, 262, 0.62, 2],
  [612, 268, 0.6, 1],
  [360, 268, 0.84, 2],
];

/** Many small mountains, each under a flag of its own. */
function manySeats(): string {
  const { autumn } = moods;
  const drawings = seats.map(([x, y, scale, storeys], index) => {
    const house =
      pine(-84, 0, 0.7, autumn.pine) + hall({ storeys, width: 130 }) + pennant(80, 0, 112, colorList[index]);
    return isle({ x, y, scale, isMirrored: index % 2 === 0 }, autumn) + at(x, y, scale, house);
  });
  const below = valley({ mood: 'autumn', horizon: 400, seed: 5, shade: color.night });
  return distance('autumn', WIDTH, HEIGHT, 520, 5) + drawings.join('') + dusk(270, color.night) + below;
}

/** Pillars and a curtain around a latticed wall. A long phone cuts off 65 at each side and 155 above. */
function greatHall(lacquer: number): string {
  const wall = darker(lacquer, 0.62);
  const bars = Array.from({ length: 15 }, (_, index) => `M${24 + 48 * index} 120V520M0 ${136 + 26 * index}H${WIDTH}`);
  const curtain = 'M0 96H360V164Q300 208 240 164Q180 208 120 164Q60 208 0 164z';
  return (
    full(WIDTH, HEIGHT, css(wall)) +
    glow(170, 270, 300, tint.ember) +
    line(bars.join(''), darker(lacquer, 0.78), 4, 'stroke-opacity=".55"') +
    onBothSides(
      block(70, HEIGHT, 60, HEIGHT, lacquer) +
        solid(curtain, lacquer) +
        line('M360 158Q300 200 240 158Q180 200 120 158Q60 200 0 158', tint.gold, 2.4),
      WIDTH,
    ) +
    wash(`M0 0H${WIDTH}V100H0z`, darker(lacquer, 0.4)) +
    dusk(380, darker(lacquer, 0.72))
  );
}

export const art = pictures('ui/faction', {
  seats: () => document(WIDTH, HEIGHT, manySeats()),
  greatHall: (league: boolean) => document(WIDTH, HEIGHT, greatHall(league ? tint.indigo : tint.red)),
  sign: (glyph: GlyphName, material: Material) => document(56, 56, at(4, 4, 0.48, emboss(glyph, materials[material]))),
});
