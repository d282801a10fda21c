import { thing } from '#art/icons/items';
import { pictures } from '#art/lazy';
import { distance } from '#art/scenes/distance';
import { isle } from '#art/scenes/isle';
import { type MoodName, moods } from '#art/scenes/moods';
import { at, oval, plaque, turned } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

const WIDTH = 720;
const HEIGHT = 1280;
const HORIZON = 700;

export const TAB = { width: 140, height: 68 } as const;

/** Lanterns that were let go, the far ones small: each with its place and size. */
const lanterns = [
  [70, 250, 0.3],
  [345, 170, 0.24],
  [640, 200, 0.42],
  [585, 560, 0.5],
  [430, 600, 0.3],
];

const LANTERN =
  path('M-22 44C-40 0-40-46 0-48C40-46 40 0 22 44z', 'fill="url(#paper)"') + path(oval(0, 44, 22, 6), 'fill="#fff6d8"');

function feast(mood: MoodName) {
  const glow = radial('glow', [
    [color.goldLight, 0.7],
    [color.goldLight, 0],
  ]);
  const lights = lanterns.map(
    ([x, y, scale]) => path(oval(x, y, 110 * scale), 'fill="url(#glow)"') + at(x, y, scale, LANTERN),
  );
  return document(
    WIDTH,
    HEIGHT,
    `${distance(mood, WIDTH, HEIGHT, HORIZON, 8)}<defs>${glow}${linear('paper', [color.cinnabarLight, 0xffe3a0])}</defs>${lights.join('')}`,
  );
}

/** The light behind the guest, and the rock that she stands on. */
function stand() {
  const rays = Array.from({ length: 14 }, (_, i) =>
    turned(200, 200, (360 / 14) * i, path('M0 0L-20 -200H20z', 'fill="url(#ray)"')),
  );
  const ray = linear('ray', [
    [color.goldLight, 0],
    [color.goldLight, 0.75],
  ]);
  return document(400, 520, `<defs>${ray}</defs>${rays.join('')}${isle({ x: 200, y: 390, scale: 0.9 }, moods.fire)}`);
}

function tab(shades: readonly number[], edge: number) {
  const { width, height } = TAB;
  return document(
    width,
    height,
    `<defs>${linear('silk', shades)}</defs>` +
      path(plaque(2, 2, width - 4, height - 4, 10), `fill="url(#silk)" stroke="${css(edge)}" stroke-width="3"`) +
      path(plaque(8, 8, width - 16, height - 16, 7), `fill="none" stroke="${css(edge)}" stroke-opacity=".5"`),
  );
}

export const art = pictures('ui/firstRecharge', {
  feast,
  stand,
  spell: () => document(50, 50, at(0, 0, 0.5, thing(['curledFlame', 'gold']))),
  tab: () => tab([0x6e2c22, 0x3a1a1a], color.gold),
  tabSelected: () => tab([0xfff3cf, color.goldLight, color.gold], color.cinnabarDeep),
});
