import type { Drawing } from '#engine';
import { at, onBothSides, oval, wash } from '../shapes';
import { css, document, linear, path } from '../svg';
import { color } from '../theme';

// The spirit of the wick in all her moods. Everything is drawn about the middle of her face.

const INK = 0x4a2410;
const WATER = 0x6cc0ea;

const line = (d: string, tone: number = INK, width = 2.4) =>
  path(d, `fill="none" stroke="${css(tone)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`);
const solid = (d: string, tone: number) =>
  path(d, `fill="${css(tone)}" stroke="${css(INK)}" stroke-width="1.4" stroke-linejoin="round"`);

const HEART = 'M0 6C-10-1-6-9 0-4C6-9 10-1 0 6z';
const STAR = 'M0-7L2-2L7 0L2 2L0 7L-2 2L-7 0L-2-2z';
const DROP = 'M0-7C4-1 5 1 5 3a5 5 0 0 1-10 0C-5 1-4-1 0-7z';

const dot = wash(oval(9, -2, 2.8, 3.6), INK) + wash(oval(8.2, -3.4, 1), color.white);
const arch = line('M5-1q4-6 8 0');
const coin = solid(oval(0, 0, 6), color.goldLight) + solid('M-2-2h4v4h-4z', color.gold);

const eyes = {
  open: onBothSides(dot),
  glad: onBothSides(arch),
  shut: onBothSides(line('M5-2q4 4 8 0')),
  flat: onBothSides(line('M5-3h9') + wash(oval(11, -1.5, 2), INK)),
  tight: onBothSides(line('M13-6L6-2l7 3')),
  wide: onBothSides(solid(oval(9, -3, 5.2), color.white) + wash(oval(9, -3, 1.8), INK)),
  cross: onBothSides(dot + line('M4-6l10-5')),
  sad: onBothSides(dot + line('M5-10l9 3')),
  wink: arch + at(-18, 0, 1, dot),
  hearts: onBothSides(at(9, -2, 0.9, wash(HEART, color.cinnabar))),
  stars: onBothSides(at(9, -2, 1, solid(STAR, color.white))),
  coins: onBothSides(at(9, -2, 1, coin)),
  dizzy: onBothSides(line('M6-6l7 7M13-6l-7 7')),
};

const mouths = {
  smile: line('M-5 7q5 5 10 0'),
  laugh: solid('M-7 5h14a7 8 0 0 1-14 0z', color.cinnabar),
  frown: line('M-5 11q5-5 10 0'),
  flat: line('M-4 9h8'),
  round: solid(oval(0, 10, 3.2, 4), color.cinnabarDeep),
  wavy: line('M-7 9q2-3 4.5 0t4.5 0t5 0'),
  smirk: line('M-3 9q6 2 9-4'),
  tongue: solid('M0 9v4a3.5 3.5 0 0 0 7 0V7z', color.cinnabarLight) + line('M-6 7q6 4 13 0'),
};

const hand = (x: number, y: number) => solid(oval(x, y, 4.6), 0xffd98a);

const props = {
  blush: onBothSides(wash(oval(15, 5, 4.5, 2.8), color.cinnabar, 0.5)),
  tears: onBothSides(line('M10 2v15', WATER, 5)),
  sweat: at(21, -14, 1.1, solid(DROP, WATER)),
  vein: line('M16-26q1 5-4 5M22-26q-1 5 4 5M12-16q5 0 4 5M26-16q-5 0-4 5', color.cinnabarDeep),
  sleep: line('M14-21h7l-7 8h7M22-33h6l-6 7h6', color.azure),
  question: line('M17-26a5 5 0 1 1 6 5v4M23-12v.1', color.azure, 3),
  thumb: solid('M17 13V5a3 3 0 0 1 6 0v5h4a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3h-8z', 0xffd98a),
  bow: hand(-3, 19) + hand(3, 18),
  wave: hand(24, -4) + line('M24-14q5 1 6 5', color.goldDeep, 1.6),
  tea: solid('M10 11h18c0 8-4 11-9 11s-9-3-9-11z', color.jadeLight) + line('M21 7q-3-3 0-6', color.white, 2),
  bowl: solid('M-11 14a11 8 0 0 1 22 0z', color.white) + solid('M-13 14h26c-1 7-6 9-13 9s-12-2-13-9z', color.azure),
  book: solid('M0 14l-15-3v10l15 2l15-2V11z', color.paper) + line('M0 14v9', INK, 1.4),
  moon: solid('M22-35a9 9 0 1 0 8 13a8 8 0 0 1-8-13z', color.goldLight),
  sparks: at(22, -22, 1, wash(STAR, color.gold)) + at(-24, -14, 0.7, wash(STAR, color.gold)),
};

const faces: readonly (readonly string[])[] = [
  [eyes.open, mouths.smile],
  [eyes.glad, mouths.laugh],
  [eyes.wink, mouths.smile, props.thumb],
  [eyes.tight, mouths.tongue],
  [eyes.sad, mouths.frown],
  [eyes.flat, mouths.flat, props.sweat],
  [eyes.cross, mouths.frown, props.vein],
  [eyes.wide, mouths.round],
  [eyes.shut, mouths.round, props.sleep],
  [props.tears, eyes.shut, mouths.wavy],
  [eyes.shut, mouths.smile, props.tea],
  [eyes.glad, mouths.smile, props.bow],
  [eyes.hearts, mouths.laugh],
  [eyes.coins, mouths.laugh],
  [props.blush, eyes.sad, mouths.wavy],
  [eyes.flat, mouths.smirk],
  [eyes.glad, props.blush, props.bowl],
  [eyes.shut, mouths.flat, props.book],
  [eyes.open, mouths.flat, props.question],
  [eyes.stars, mouths.laugh],
  [eyes.open, mouths.laugh, props.wave],
  [eyes.shut, mouths.smile, props.moon],
  [eyes.cross, mouths.smile, props.sparks],
  [eyes.dizzy, mouths.wavy],
];

const FLAME = 'M2-37C4-26 23-20 23 1C23 15 13 22 0 22S-23 15-23 1C-23-9-18-16-13-22C-12-18-10-17-8-16C-8-25-4-32 2-37z';

/** Numbered from 1. */
export function emoji(number: number): Drawing {
  const body = path(FLAME, `fill="url(#fire)" stroke="${css(0xb5541c)}" stroke-width="1.8" stroke-linejoin="round"`);
  const face = (faces[number - 1] ?? faces[0]).join('');
  return document(
    64,
    64,
    `<defs>${linear('fire', [0xf2762e, 0xffc14d, 0xffeaa6])}</defs>${at(32, 39, 1, body + face)}`,
  );
}
