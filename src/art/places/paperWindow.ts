/*
 * Paints a window of tinted paper with faint shadows on it: a branch, its leaves and a cat. The
 * index picks the tint, and the rest stays the same. Shadows keep an opacity near 0.2 so that the
 * paper stays light, and the wooden frame comes last to cover their ends at the edges.
 */
import { pick } from '../chance';
import { fade, shine } from '../grounds/parts';
import { all, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';

const wood = shades(0xc89878, 0x8a5c4c, 0x4c3234);

const tints = [0xeaf2f8, 0xe8f6e4, 0xfdf4dc, 0xfbeade] as const;

/** Paper in a window's frame, light enough to draw on. Whoever passes outside leaves only a shadow. */
export const paperWindow = (index: number): Part => {
  const paper = pick(tints, index);
  return all(
    fade('paper', [0xffffff, paper, paper], 'M0 0H720V1386H0z'),
    shine('day', 0xffffff, 500, 380, 360, 420, 0.9),
    line(
      '#b8a898',
      `${each(5, column => `M${130 + column * 115} 0V1386`)}${each(9, row => `M0 ${130 + row * 150}H720`)}`,
      5,
      0.3,
    ),
    line(
      '#7c9488',
      '700,-20! 620,60 520,90 430,150/620,60! 600,180 560,300/560,80! 520,200 500,330/480,110! 450,210 440,290',
      7,
      0.2,
    ),
    patch(
      '#7c9488',
      each(18, leaf => {
        // Six places are used three times over, so leaves 0, 6 and 12 share the first one.
        const [x, y] = [
          [606, 170],
          [566, 230],
          [520, 190],
          [500, 270],
          [450, 220],
          [442, 280],
        ][leaf % 6];
        // Each round hangs 34 lower: leaf 0 starts at y 130, leaf 6 at 164, leaf 12 at 198. Odd
        // leaves lean right and even ones left, and both curves add up to zero, so the outline
        // closes.
        return `M${x} ${y - 40 + Math.floor(leaf / 6) * 34}q${leaf % 2 ? 16 : -16} 14 ${leaf % 2 ? 6 : -6} 36q${leaf % 2 ? -12 : 12}-14 ${leaf % 2 ? -6 : 6}-36z`;
      }),
      0.2,
    ),
    // A cat on its way over the sill.
    patch(
      css(0x7c9488),
      '112,1230! 108,1180 84,1130 92,1108 108,1120 124,1160 160,1148 232,1150 262,1134! 258,1106! 276,1116 292,1116 310,1104! 310,1140 298,1160 284,1172 280,1230! 266,1230! 258,1198 180,1204 134,1196 126,1230!',
      0.22,
    ),
    form(wood, 'M0 0H52V1386H0zM668 0H720V1386H668z', { shade: 0, ink: 2.6 }),
    form(wood, 'M0 1228H720V1400H0z', { shade: 0, ink: 2.6, folds: 'M0 1262H720' }),
  );
};
