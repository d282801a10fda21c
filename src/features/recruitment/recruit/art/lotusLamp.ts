import { materials } from '#art/emboss';
import { css, path } from '#art/svg';

const { gold, cinnabar } = materials;

const painted = (d: string, fill: number) =>
  path(d, `fill="${css(fill)}" stroke="#5a3410" stroke-width="1.6" stroke-linejoin="round"`);

/** A lamp of the road, in a square of 100: a flame in a lotus on a foot. */
export const lotusLamp =
  path(
    'M51 2C53 16 66 23 66 38C66 49 58 55 50 55C42 55 34 49 34 39C34 26 46 19 51 2z',
    `fill="${css(cinnabar.base)}"`,
  ) +
  path('M51 13C53 23 62 28 62 39C62 48 56 53 50 53C44 53 38 48 38 40C38 31 47 25 51 13z', 'fill="#ffb545"') +
  path('M50 28C52 34 56 37 56 43C56 49 53 52 50 52C47 52 44 49 44 44C44 38 48 35 50 28z', 'fill="#fffbe6"') +
  painted('M45 72h10l-1 10C56 88 66 89 69 96H31C34 89 44 88 46 82z', gold.base) +
  painted('M50 76C28 78 12 68 6 54C24 52 40 60 50 76C60 60 76 52 94 54C88 68 72 78 50 76z', gold.base) +
  painted('M50 76C32 72 22 60 22 44C38 48 48 60 50 76C52 60 62 48 78 44C78 60 68 72 50 76z', gold.light) +
  painted('M50 77C37 69 38 57 50 47C62 57 63 69 50 77z', gold.light);
