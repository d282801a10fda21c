import { flat } from '#art/emboss';
import { campSeal, professionSeal } from '#art/icons/badges';
import { pictures } from '#art/lazy';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { ECampType, EOutlineType } from '#enums';

const gold = css(color.gold);
const night = css(color.nightDeep);

/** A seal between two arrows that turn it over. */
const turnedSeal = ({ svg }: Drawing): Drawing =>
  document(
    60,
    60,
    `<g transform="translate(11.3 11.3) scale(.85)">${svg}</g>` +
      path(
        'M6 21A26 26 0 0 1 48 11m1-8v9h-9M54 39A26 26 0 0 1 12 49m-1 8v-9h9',
        `fill="none" stroke="${css(color.goldDeep)}" stroke-width="3.5" stroke-linecap="round"`,
      ),
  );

/** A pennant that points to the right, to the other side. */
const pennant = (shade: number): Drawing =>
  document(
    270,
    52,
    `<defs>${linear('p', [color.nightDeep, shade], 'x2="1" y2="0"')}</defs>` +
      path('M1 2H246L268 26L246 50H1z', `fill="url(#p)" fill-opacity=".92" stroke="${gold}" stroke-width="2"`) +
      path('M1 7H243L260 26L243 45H1', `fill="none" stroke="${gold}" stroke-opacity=".45"`),
  );

export const art = pictures('ui/buzhen', {
  /** A seal that reads the same in both scripts. */
  btn_change: () => turnedSeal(campSeal(ECampType.WARRIOR)),
  btn_change2: () => turnedSeal(professionSeal(EOutlineType.ATTACK)),
  ownPennant: () => pennant(color.jadeDeep),
  enemyPennant: () => pennant(color.cinnabarDeep),

  /** Holds the joint spell; empty, it shows a faint sign. */
  jointSocket: () =>
    document(
      88,
      88,
      `<defs>${radial('s', [color.night, color.nightDeep])}</defs>` +
        `<rect x="3" y="3" width="82" height="82" rx="14" fill="url(#s)" stroke="${night}" stroke-width="6"/>` +
        `<rect x="3" y="3" width="82" height="82" rx="14" fill="none" stroke="${gold}" stroke-width="3"/>` +
        `<g transform="translate(16 14) scale(.56)">${flat('yinYang', color.gold, 'opacity=".25"')}</g>` +
        path('M44 28v28M30 42h28', `stroke="${css(color.goldLight)}" stroke-width="6" stroke-linecap="round"`),
    ),

  /** Below the ring of the four schools. */
  cycleGround: () =>
    document(
      400,
      400,
      `<circle cx="200" cy="200" r="192" fill="${css(color.paperDeep)}" opacity=".6"/>` +
        `<g fill="none" stroke="${css(color.paperEdge)}" stroke-width="2"><circle cx="200" cy="200" r="192"/>` +
        '<circle cx="200" cy="200" r="92" stroke-dasharray="14 8"/></g>' +
        `<g transform="translate(130 130) scale(1.4)">${flat('yinYang', color.paperEdge)}</g>`,
    ),
});
