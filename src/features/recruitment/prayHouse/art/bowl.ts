import { at, onBothSides, oval, wash } from '#art/shapes';
import { css, linear, path } from '#art/svg';
import { color, type Shades } from '#art/theme';

export const BOWL = { width: 170, height: 190 } as const;

/** By the pool's index. */
export const glazes: readonly Shades[] = [
  { light: 0xc9f3e2, base: 0x4fb59a, deep: 0x1c5a52 },
  { light: 0xe9d4fb, base: 0x9a6cd0, deep: 0x46277a },
  { light: 0xffd2b0, base: 0xd8492f, deep: 0x74170f },
];

const gilt = (d: string): string =>
  path(d, `fill="${css(color.gold)}" stroke="${css(color.goldDeep)}" stroke-width="1.5" stroke-linejoin="round"`);

const inlay = (d: string): string =>
  path(d, `fill="none" stroke="${css(color.goldLight)}" stroke-width="2" stroke-linecap="round"`);

/** The right one of each bowl: a ring, a standing ear, a flame. */
const handles = [
  path(oval(62, -50, 10, 13), `fill="none" stroke="${css(color.gold)}" stroke-width="5"`),
  gilt('M50-46C72-50 62-78 66-98H80C74-76 86-40 52-34z'),
  gilt(
    'M52-34C82-36 84-62 76-76C84-82 84-96 76-108C76-96 66-96 66-84C60-90 58-94 58-100C50-84 62-76 64-66C66-56 60-50 52-50z',
  ),
];

/** The right half of what is inlaid on each belly. */
const ornaments = [
  inlay('M0-36q10-14 20-4q-2 8-8 4M20-40q10-8 20 0'),
  inlay('M0-28q12-10 0-24M4-29q18-2 20-18q-12 0-17 8M10-28q20 4 32-12'),
  gilt('M0-54l11 13L0-27z') + inlay('M17-36h9v-10h-6v5M31-36h9v-10h-6v5'),
];

const stick = (x: number, height: number): string =>
  path(`M${x * 0.6} -72L${x} ${-height}`, 'stroke="#a8683a" stroke-width="3"') +
  wash(oval(x, -height, 6), 0xffb347, 0.35) +
  wash(oval(x, -height, 2.4), 0xffe9a8);

/** An incense bowl that stands on (0, 0). The finer it is, the more sticks burn in it. */
export function bowl(index: number): string {
  const { light, base, deep } = glazes[index];
  const glaze = `fill="url(#glaze${index})" stroke="${css(deep)}" stroke-width="2"`;
  const sticks = [[0], [-12, 12], [-20, 0, 20]][index].map(x => stick(x, 126 - Math.abs(x) / 2));
  return (
    `<defs>${linear(`glaze${index}`, [light, base, base, deep], 'x2=".5" y2="1"')}</defs>` +
    wash(oval(0, -2, 60, 7), color.nightDeep, 0.45) +
    onBothSides(handles[index] + gilt('M24-24L44-30Q50-14 42-6L48-1H32Q34-14 24-24z')) +
    path('M-46-70Q-44-62-52-56C-66-36-40-16 0-16C40-16 66-36 52-56Q44-62 46-70z', glaze) +
    gilt('M-9-20H9L6-4L10 2H-10L-6-4z') +
    onBothSides(ornaments[index]) +
    inlay('M-48-60Q0-50 48-60') +
    gilt(oval(0, -72, 54, 10)) +
    wash(oval(0, -73, 45, 6), 0x5d554a) +
    sticks.join('')
  );
}

/** The same in a picture of the size `BOWL`. */
export const standingBowl = (index: number): string => at(BOWL.width / 2, BOWL.height - 8, 1, bowl(index));
