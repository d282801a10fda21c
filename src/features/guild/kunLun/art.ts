import { pictures } from '#art/lazy';
import { gong, kingsCave, sleepingCave } from '#art/places/kingsCave';
import { glimpse, place } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { line, solid } from '#art/scenes/parts';
import { each, oval, plaque, turned, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';

export const GATE = { width: 516, height: 240 };
export const TABLET = 92;

/** In shades of white, for a boss's colour to tint. An opened one has rays. */
function tablet(isOpened: boolean): string {
  const middle = TABLET / 2;
  const ray = (index: number) => turned(middle, middle, 30 * index, wash('M-9-32L0-46L9-32z', color.white));
  const rays = isOpened ? each(12, ray) : '';
  const frame = plaque(10, 10, TABLET - 20, TABLET - 20, 8);
  return rays + solid(frame, isOpened ? color.white : 0x9a9a9a) + line(oval(middle, middle, 30), 0x707070, 2);
}

export const art = pictures('ui/kunLun', {
  cave: () => place(kingsCave),
  gong: () => glimpse(gong, { left: -108, top: -172, width: 216, height: 198 }),
  /** While its boss sleeps. */
  gate: () => framed(GATE.width, GATE.height, 0x182a54, glimpse(sleepingCave, { left: 102, top: 104, ...GATE }).svg),
  tablet: (frame: 'closed' | 'opened') => document(TABLET, TABLET, tablet(frame === 'opened')),
});
