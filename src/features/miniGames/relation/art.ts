import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { teaTable } from '#art/places/teaTable';
import { oval, rounded, wash } from '#art/shapes';
import { css, document, path } from '#art/svg';
import { color } from '#art/theme';

const stroke = (d: string, ink: number, width: number, more = ''): string =>
  path(d, `fill="none" stroke="${css(ink)}" stroke-width="${width}" stroke-linecap="round" ${more}`);

const seal = (fill: number, sign: string) =>
  document(48, 48, wash(oval(24, 24, 23), color.paper) + wash(oval(24, 24, 20), fill) + stroke(sign, color.paper, 5));

export const art = pictures('ui/relationPuzzle', {
  /** Where the guests sit down together. */
  table: () => place(teaTable()),
  /** White, so that a head can tint it. */
  mat: () =>
    document(
      104,
      104,
      wash(rounded(1, 3, 102, 101, 14), color.ink, 0.3) + wash(rounded(1, 0, 102, 101, 14), color.white),
    ),
  /** Somebody who is still to be found. */
  stranger: () =>
    document(
      88,
      88,
      wash(rounded(0, 0, 88, 88, 8), color.night) +
        wash(`${oval(44, 38, 21, 23)}${oval(44, 13, 8)}M10 88q2-26 34-28q32 2 34 28z`, color.jadeDeep) +
        stroke('M35 32q0-9 9-9t9 8q0 5-5 8t-4 7M44 55v.5', color.goldLight, 5),
    ),
  arrowhead: () => document(22, 22, wash('M11 0l11 22l-11-6l-11 6z', color.cinnabar)),
  right: () => seal(color.jadeDeep, 'M14 25l7 7l13-15'),
  wrong: () => seal(color.cinnabar, 'M16 16l16 16M32 16l-16 16'),
});
