import { pictures } from '#art/lazy';
import { oval, turned, wash } from '#art/shapes';
import { css, document, path } from '#art/svg';
import { color } from '#art/theme';

const BADGE = 72;
const MIDDLE = BADGE / 2;
const POINTS = 12;

const disc = (fill: number, rim: number): string =>
  wash(oval(MIDDLE, MIDDLE, 28), fill) +
  path(oval(MIDDLE, MIDDLE, 28), `fill="none" stroke="${css(rim)}" stroke-width="3"`) +
  path(oval(MIDDLE, MIDDLE, 23), `fill="none" stroke="${css(rim)}" stroke-width="1" opacity="0.6"`);

const points = Array.from({ length: POINTS }, (_, i) =>
  turned(MIDDLE, MIDDLE, (360 / POINTS) * i, wash('M-8-26L0-36L8-26z', color.gold)),
).join('');

export const art = pictures('ui/passport', {
  /** The grounds of a level's number. */
  level: () => document(BADGE, BADGE, disc(0x54417a, 0xc0a9cc)),
  milestone: () => document(BADGE, BADGE, points + disc(color.cinnabarDeep, color.goldLight)),
});
