import { at, type Part } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { firstMorning } from '#art/places/firstMorning';
import { glimpse, place } from '#art/places/Place';
import { oval, wash } from '#art/shapes';
import { css, document, path } from '#art/svg';
import { firstMist, landmark } from './landmarks';
import { site } from './sites';

/** The scale of a landmark on the way through its land. */
const SITE = 0.58;
const FURROW = 'M60 495C210 492 200 352 340 345C210 338 190 202 60 195C190 190 210 56 340 45';

const furrow = (color: number, width: number, opacity: number): string =>
  path(
    FURROW,
    `fill="none" stroke="${css(color)}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round"`,
  );

const seen = (part: Part) => glimpse(part, { left: -130, top: -172, width: 260, height: 240 });

export const art = pictures('ui/reclaim', {
  world: (mapId: number) => place(firstMorning(mapId)),
  /** A chapter, by its place in its world from 0. */
  land: (mapId: number, place: number) => seen(landmark(mapId, place)),
  /** By its picture number. */
  stage: (mapId: number, picture: number) =>
    glimpse(at(0, 0, { scale: SITE }, site(mapId, picture)), { left: -75, top: -104, width: 150, height: 150 }),
  /** Lies in front of what is still locked. */
  mist: () => glimpse(firstMist, { left: -130, top: -70, width: 260, height: 130 }),
  /** From land to land, as the plough goes. */
  furrow: () =>
    document(
      400,
      540,
      furrow(0x4a3020, 32, 0.3) +
        furrow(0xa87848, 24, 1) +
        [-6, 1, 8].map(y => `<g transform="translate(0 ${y})">${furrow(0x6b4630, 2.6, 0.7)}</g>`).join(''),
    ),
  /** Of the way between two stages. */
  step: () => document(14, 14, wash(oval(7, 7, 7), 0x2e2a26, 0.45) + wash(oval(7, 7, 5), 0xfff3c4)),
});
