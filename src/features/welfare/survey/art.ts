import { pictures } from '#art/lazy';
import { at, oval, rounded, turned, wash } from '#art/shapes';
import { document, path } from '#art/svg';
import { color } from '#art/theme';

const writing = (x: number, lengths: readonly number[]): string =>
  path(
    lengths.map((length, i) => `M${x + 13 * i} 28v${length}`).join(''),
    `stroke="#5d554a" stroke-width="4" stroke-linecap="round" stroke-dasharray="7 6"`,
  );

const brush =
  wash(rounded(-3, -52, 6, 74, 3), color.goldDeep) +
  wash('M-5 20h10q5 16-5 32q-10-16-5-32z', color.ink) +
  wash(rounded(-5, 16, 10, 7, 2), color.gold);

export const art = pictures('ui/survey', {
  /** The visitors' book, lying open, and a brush. */
  book: () =>
    document(
      170,
      116,
      wash(oval(80, 104, 78, 9), color.ink, 0.15) +
        wash(rounded(4, 16, 148, 88, 6), color.jadeDeep) +
        wash('M10 14q36-10 68 4v80q-32-12-68-2z', color.paperDeep) +
        wash('M146 14q-36-10-68 4v80q32-12 68-2z', color.white) +
        writing(24, [34, 56, 46, 58]) +
        writing(105, [22, 46, 56]) +
        at(86, 70, 1, wash(rounded(0, 0, 14, 14, 2), color.cinnabar)) +
        turned(142, 54, 24, brush),
    ),
});
