import { materials } from '#art/emboss';
import { beams, pulse, spark } from '#art/puppets/light';
import { at, corners, rounded } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color, type Shades } from '#art/theme';
import type { SkeletonAnimation, SkeletonData } from '#engine';
import { EGeniusType } from '#enums';
import { CARD_HEIGHT, CARD_WIDTH } from '#roles/views/art';
import { gradeShades } from '#roles/views/grades';
import { lotusLamp } from './lotusLamp';
import { around, joined, keys, orb, rush, scaled, settle } from './motions';

const tones = { violet: gradeShades(EGeniusType.JIA), gold: materials.gold };
type Tone = keyof typeof tones;

const outline = (inset: number) => rounded(inset, inset, CARD_WIDTH - 2 * inset, CARD_HEIGHT - 2 * inset, 9);

function back() {
  const line = `fill="none" stroke="${css(color.gold)}"`;
  return document(
    CARD_WIDTH,
    CARD_HEIGHT,
    `<defs>${linear('b', [color.jadeDeep, color.night, color.nightDeep])}</defs>` +
      path(outline(3), `fill="url(#b)" stroke="${css(color.goldLight)}" stroke-width="4"`) +
      path(outline(11), line) +
      corners(CARD_WIDTH, CARD_HEIGHT, 'M17 38V17h21v8H25v8h7', `${line} stroke-width="2"`) +
      `<circle cx="68" cy="94" r="45" ${line} stroke-width="2"/>` +
      `<circle cx="68" cy="94" r="39" ${line} stroke-width="4" stroke-dasharray="2 5"/>` +
      at(37, 61, 0.62, lotusLamp),
  );
}

/** Seconds in which a card gathers its light. */
const OPENING = 0.8;

/** Brings up a part that is unseen at rest. */
const lit = (part: string) => ({ [`${part}.opacity`]: keys(0, 1) });
const unlit = (...parts: string[]) => joined(...parts.map(part => ({ [`${part}.opacity`]: keys(0, 0) })));
const dark = unlit('violet', 'gold', 'trail', 'white');

const waiting = (tone: Tone): SkeletonAnimation => ({
  length: 1.2,
  tracks: joined(dark, { [`${tone}.opacity`]: pulse(1.2, 0.6, 1) }),
});

const opening = (tone: Tone): SkeletonAnimation => ({
  length: OPENING,
  tracks: joined(dark, lit(tone), scaled(tone, rush(1, 1.9, OPENING)), { 'white.opacity': rush(0, 1, OPENING) }),
});

/** The back of a card: falling, waiting in the light of its grade, and about to burst. */
export const cardBack = (): SkeletonData => ({
  parts: [
    { name: 'trail', picture: orb(materials.gold), y: 130, width: 150, height: 520 },
    ...Object.entries(tones).map(([name, shades]) => ({ name, picture: orb(shades), width: 330, height: 400 })),
    { name: 'back', picture: back() },
    { name: 'white', picture: document(CARD_WIDTH, CARD_HEIGHT, path(outline(0), 'fill="#fff"')) },
  ],
  animations: {
    huaxia: { length: 1, tracks: joined(dark, lit('trail')) },
    daiji: waiting('violet'),
    daiji2: waiting('gold'),
    baokai: opening('violet'),
    baokai2: opening('gold'),
  },
});

const sparks = around('spark', 14, 1);
const BURST = 0.7;

/** What flies from a card when it opens. */
function burstOf(shades: Shades, reach: number): SkeletonData {
  const fade = keys(0, 1, BURST / 3, 0.9, BURST, 0);
  const flight = ({ name, index, x, y }: (typeof sparks)[number]) => {
    const far = reach * (index % 2 === 0 ? 1 : 0.65);
    return {
      [`${name}.x`]: settle(0, x * far, BURST),
      [`${name}.y`]: settle(0, y * far, BURST),
      [`${name}.opacity`]: fade,
    };
  };
  return {
    parts: [
      { name: 'beams', picture: beams(shades) },
      { name: 'flash', picture: orb(shades) },
      ...sparks.map(({ name }) => ({ name, picture: spark, scaleX: 1.4, scaleY: 1.4 })),
    ],
    animations: {
      '*': {
        length: BURST,
        tracks: joined(
          scaled('beams', settle(0.5, reach / 110, BURST)),
          scaled('flash', settle(1.5, reach / 60, BURST)),
          { 'beams.opacity': keys(0, 1, BURST, 0), 'flash.opacity': settle(1, 0, BURST) },
          ...sparks.map(flight),
        ),
      },
    },
  };
}

export const burst = (): SkeletonData => burstOf(tones.violet, 210);
export const greatBurst = (): SkeletonData => burstOf(tones.gold, 400);
