import { materials } from '#art/emboss';
import { beams, pulse } from '#art/puppets/light';
import { at } from '#art/shapes';
import { css, document, linear } from '#art/svg';
import { color } from '#art/theme';
import type { SkeletonData } from '#engine';
import { lotusLamp } from './lotusLamp';
import { around, joined, keys, orb, rush, scaled, seal, settle } from './motions';

const { gold } = materials;

/** Seconds of the call, and the moment at which the lamp flares. */
const CALL = 1.9;
const FLARE = 1.45;
/** The lamp hangs so high above the terrace when it flares. */
const HEIGHT = 190;

/** The lamp over the terrace: at rest, and rising while it calls. */
export const lamp = (): SkeletonData => ({
  parts: [
    { name: 'floor', scaleX: 1.3, scaleY: 0.28 },
    { name: 'seal', parent: 'floor', picture: seal(gold) },
    { name: 'lamp', y: 80 },
    { name: 'wheel', parent: 'lamp', picture: seal(gold) },
    { name: 'glow', parent: 'lamp', picture: orb(gold) },
    {
      name: 'body',
      parent: 'lamp',
      picture: document(180, 180, at(0, 0, 1.8, lotusLamp)),
    },
  ],
  animations: {
    daiji: { length: 0.2, tracks: { 'glow.opacity': pulse(0.2, 0.8, 1), 'wheel.opacity': keys(0, 0) } },
    animation3: {
      length: CALL,
      tracks: joined(scaled('glow', rush(1, 3, FLARE)), scaled('wheel', settle(0.2, 1.2, 0.9)), {
        'lamp.y': settle(0, HEIGHT - 80, 0.8),
        'seal.angle': rush(0, 270, CALL),
        'wheel.angle': rush(0, -270, CALL),
        'wheel.opacity': keys(0, 0, 0.5, 1),
        'body.angle': keys(0, 0, 0.7, 0, 0.8, 6, 0.9, -7, 1, 8, 1.1, -9, 1.2, 10, 1.3, -10, 1.4, 0),
      }),
    },
  },
});

const pillar = () => {
  const light = [[gold.base, 0] as const, [gold.light, 0.8] as const];
  const across = linear('p', [...light, color.white, ...light.toReversed()], 'x2="1" y2="0"');
  return document(120, 16, `<defs>${across}</defs><rect width="120" height="16" fill="url(#p)"/>`);
};

const guests = around('guest', 10, 620);

/** Ten lights answer from afar and fly into the lamp, which flares until the screen is white. */
export const answer = (): SkeletonData => ({
  parts: [
    { name: 'centre', y: HEIGHT },
    { name: 'beams', parent: 'centre', picture: beams(gold) },
    { name: 'swirl', parent: 'centre' },
    ...guests.map(({ name, x, y }) => ({
      name,
      parent: 'swirl',
      picture: orb(gold),
      angle: (Math.atan2(y, x) * 180) / Math.PI,
      scaleX: 0.9,
      scaleY: 0.28,
    })),
    { name: 'pillar', picture: pillar(), width: 160, height: 1200, anchorY: 0 },
    {
      name: 'white',
      picture: document(8, 8, `<rect width="8" height="8" fill="${css(gold.light)}"/>`),
      width: 2400,
      height: 2400,
    },
  ],
  animations: {
    animation: {
      length: CALL,
      tracks: joined(
        ...guests.map(({ name, index, x, y }) => {
          const begin = 0.1 + 0.06 * index;
          const end = begin + 0.75;
          return {
            [`${name}.x`]: keys(begin, x, end, 0),
            [`${name}.y`]: keys(begin, y, end, 0),
            [`${name}.opacity`]: keys(begin, 0, begin + 0.1, 1, end - 0.05, 1, end, 0),
          };
        }),
        scaled('beams', rush(0.3, 4.5, CALL, 0.5)),
        {
          'swirl.angle': keys(0, 0, CALL, -50),
          'beams.opacity': keys(0.5, 0, 1.2, 1),
          'beams.angle': keys(0, 0, CALL, 60),
          'pillar.scaleX': settle(0, 2, CALL, FLARE - 0.1),
          'white.opacity': keys(FLARE + 0.15, 0, CALL, 1),
        },
      ),
    },
  },
});
