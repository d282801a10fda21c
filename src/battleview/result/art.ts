import { materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { onBothSides, plaque } from '#art/shapes';
import { css, document, linear, mix, path, radial } from '#art/svg';
import { color, type Shades } from '#art/theme';
import type { Mood } from './ShownResult';

const moodShades: Record<Mood, { readonly silk: Shades; readonly trim: Shades }> = {
  win: { silk: { light: 0xe2694a, base: 0xa92f22, deep: 0x4d1210 }, trim: materials.gold },
  damage: { silk: { light: 0x9a6cc4, base: 0x5c3585, deep: 0x26153d }, trim: materials.gold },
  loss: { silk: { light: 0x64798a, base: 0x364754, deep: 0x161f28 }, trim: materials.silver },
};

/** The left half of the ribbon: its tail, whole or torn, and the fold behind which it lies. */
const TAIL = 'M150 44C110 62 60 40 8 58L38 92L14 130C66 112 112 136 150 118z';
const TORN_TAIL = 'M150 48C116 70 74 62 30 92L52 98L34 122L62 116L54 146C88 128 120 140 150 120z';
const FOLD = 'M112 108L150 104V124z';
const CLOTH = 'M112 26C200 6 440 6 528 26V110C440 90 200 90 112 110z';
const HEMS = 'M112 35C200 15 440 15 528 35M112 101C200 81 440 81 528 101';

const STAR = 'M50 6L63 35L95 38L71 60L78 92L50 75L22 92L29 60L5 38L37 35z';
const FACETS = 'M50 6L50 53L63 35zM95 38L50 53L71 60zM78 92L50 53L50 75zM22 92L50 53L29 60zM5 38L50 53L37 35z';

export const art = pictures('ui/battleResult', {
  /** Lies behind the word for the result. */
  ribbon: (mood: Mood) => {
    const { silk, trim } = moodShades[mood];
    const edge = `stroke="${css(trim.base)}" stroke-width="3" stroke-linejoin="round"`;
    const half =
      path(mood === 'loss' ? TORN_TAIL : TAIL, `fill="url(#t)" ${edge}`) + path(FOLD, `fill="${css(silk.deep)}"`);
    return document(
      640,
      150,
      `<defs>${linear('t', [silk.base, silk.deep])}${linear('c', [silk.light, silk.base, mix(silk.base, silk.deep, 0.6)])}</defs>` +
        onBothSides(half, 640) +
        path(CLOTH, `fill="url(#c)" ${edge}`) +
        path(HEMS, `fill="none" stroke="${css(trim.light)}" stroke-width="1.5" opacity=".6"`),
    );
  },

  /** The light that the team stands in. */
  sky: (mood: Mood) => {
    const { silk, trim } = moodShades[mood];
    const middle = mood === 'loss' ? silk.light : trim.light;
    const light = radial('l', [
      [middle, 0.85],
      [silk.light, 0.45],
      [silk.base, 0.18],
      [silk.base, 0],
    ]);
    return document(240, 240, `<defs>${light}</defs><circle cx="120" cy="120" r="120" fill="url(#l)"/>`);
  },

  /** What the panels lie on. */
  board: (mood: Mood) => {
    const { silk, trim } = moodShades[mood];
    const ground = css(mix(silk.deep, 0x0c0c12, 0.35));
    return document(
      96,
      96,
      path(
        plaque(2, 2, 92, 92, 12),
        `fill="${ground}" fill-opacity=".9" stroke="${css(trim.base)}" stroke-width="2.5"`,
      ) + path(plaque(8, 8, 80, 80, 10), `fill="none" stroke="${css(trim.base)}" opacity=".35"`),
      28,
    );
  },

  /** Leads up to a title from the left. */
  flourish: () => {
    const fade = linear(
      'f',
      [
        [color.goldLight, 0],
        [color.goldLight, 0.9],
      ],
      'x2="1" y2="0"',
    );
    return document(
      110,
      14,
      `<defs>${fade}</defs>${path('M0 6h94v2H0z', 'fill="url(#f)"')}${path('M102 1l6 6-6 6-6-6z', `fill="${css(color.goldLight)}"`)}`,
    );
  },

  star: () =>
    document(
      100,
      100,
      `<defs>${linear('s', [0xfffbe0, 0xffd45e, 0xe08a1e])}</defs>` +
        path(STAR, 'fill="url(#s)" stroke="#6b3a10" stroke-width="7" stroke-linejoin="round" paint-order="stroke"') +
        path(FACETS, 'fill="#b8640f" opacity=".38"'),
    ),
  emptyStar: () =>
    document(
      100,
      100,
      path(STAR, 'fill="#1d1418" fill-opacity=".85" stroke="#8a7050" stroke-width="4" stroke-linejoin="round"'),
    ),

  petal: () => document(24, 24, path('M12 1C21 7 21 17 12 23C3 17 3 7 12 1z', 'fill="#fff"')),
  rain: () => document(48, 48, path('M29 1L19 47', 'stroke="#fff" stroke-width="1.4" stroke-linecap="round"')),
});
