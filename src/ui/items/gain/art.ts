import { pictures } from '#art/lazy';
import { onBothSides } from '#art/shapes';
import { css, document, linear, mix, path } from '#art/svg';
import { lettering } from '#art/text';
import { color } from '#art/theme';

const GOLD = [0xfffdf0, color.goldLight, 0xe8b04a, 0xb8772a];
const EDGE = css(mix(color.goldDeep, 0, 0.62));
const MIDDLE = 260;

/** A wisp of cloud left of the title. */
const WISP =
  'M112 76C96 84 60 84 8 72C36 72 46 70 54 66C44 60 50 44 64 48C64 32 88 30 92 44C106 38 118 52 108 62C114 64 116 70 112 76z';
const CURLS = 'M64 48c8 2 10 12 2 14M92 44c2 8-4 14-11 11M108 62c-8 6-22 8-34 7';

const wisp =
  path(WISP, `fill="url(#g)" stroke="${EDGE}" stroke-width="3" stroke-linejoin="round"`) +
  path(CURLS, `fill="none" stroke="${css(color.goldDeep)}" stroke-width="2.4" stroke-linecap="round"`);

export const art = pictures('ui/gain', {
  /** Four characters in gold between two clouds. */
  title: (text: string) => {
    const letters = { x: MIDDLE, y: 56, size: 62, spacing: 6 };
    return document(
      2 * MIDDLE,
      112,
      `<defs>${linear('g', GOLD)}</defs>${onBothSides(wisp, 2 * MIDDLE)}` +
        lettering(text, { ...letters, fill: EDGE, edge: EDGE, edgeWidth: 15 }) +
        lettering(text, { ...letters, fill: 'url(#g)', edge: css(color.cinnabarDeep), edgeWidth: 7 }) +
        lettering(text, { ...letters, fill: 'url(#g)' }),
    );
  },
});
