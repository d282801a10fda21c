import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import { cranes } from '#art/scenes/life';
import { at, oval, wash } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { OFFER_PICTURE } from '#ui/items/lines';

const EARTH = 0x2b1d1a;
const THREAD = 0xe0452f;

export const MILESTONE = { width: 112, height: 96 } as const;

/** The red thread of fate, with a sheen. */
const thread = (d: string, width: number): string =>
  path(d, `fill="none" stroke="${css(color.cinnabarDeep)}" stroke-width="${width + 2}" stroke-linecap="round"`) +
  path(d, `fill="none" stroke="${css(THREAD)}" stroke-width="${width}" stroke-linecap="round"`);

const knot = thread('M0 0C-16-16-24 2 0 0C24 2 16-16 0 0M0 0L-8 14M0 0L7 16', 2.5);

/** A stone by the road. The thread runs from edge to edge, so that stones side by side are tied together. */
function milestone(isLit: number) {
  const face = isLit ? [color.paper, color.goldLight, color.gold] : [0xd9d2c2, 0xb3aa98, 0x857c6c];
  const edge = isLit ? color.goldDeep : color.ink;
  return document(
    MILESTONE.width,
    MILESTONE.height,
    `<defs>${linear('face', face)}</defs>` +
      wash(oval(56, 89, 50, 6), color.nightDeep, 0.5) +
      path('M18 88V36Q18 6 56 6Q94 6 94 36V88z', `fill="url(#face)" stroke="${css(edge)}" stroke-width="2.5"`) +
      path('M25 64V37Q25 13 56 13Q87 13 87 37V64', `fill="none" stroke="${css(edge)}" stroke-opacity=".35"`) +
      wash('M8 91l3-13l4 9l4-14l3 13l5-6l1 11zM86 91l3-10l3 6l5-14l2 13l5-6l-1 11z', 0x7f8f4a) +
      thread('M0 76Q10 76 18 69Q56 76 94 69Q102 76 112 76', 2.5) +
      (isLit ? at(56, 73, 1, knot) : ''),
  );
}

const halo = radial('halo', [
  [color.paper, 0.85],
  [color.goldLight, 0.4],
  [color.goldLight, 0],
]);

export const art = pictures('ui/fateTravel', {
  road: () => backdrop({ mood: 'autumn', horizon: 470, seed: 13, shade: EARTH }, cranes(493, 182)),
  glow: () => document(280, 130, `<defs>${halo}</defs>${path(oval(140, 65, 140, 65), 'fill="url(#halo)"')}`),
  /** The thread winds from the screen's left edge, also that of a tablet, to the companion right of the middle. */
  meeting: () =>
    document(
      860,
      340,
      `<defs>${halo}</defs>${path(oval(580, 170, 168), 'fill="url(#halo)"')}` +
        thread(
          'M-4 270C30 250 60 282 106 300C200 330 260 200 340 220C410 238 372 310 332 286C290 258 410 170 550 226',
          3,
        ) +
        at(206, 277, 1.2, knot),
    ),
  milestone,
  tick: () =>
    document(
      30,
      30,
      path(oval(15, 15, 13), `fill="${css(color.jadeDeep)}" stroke="${css(color.paper)}" stroke-width="2"`) +
        wash('M7 16l3-3l3 4l8-8l3 3l-11 11z', color.paper),
    ),
  offer: () =>
    banner(
      { ...OFFER_PICTURE, mood: 'autumn', seed: 13 },
      '',
      thread('M0 150C90 176 190 130 270 146C330 158 310 96 284 116C262 136 340 150 400 120', 2.5),
    ),
});
