import { BEAMS, beams, only, pulse, spark } from '#art/puppets/light';
import { color } from '#art/theme';
import type { SkeletonAnimation, SkeletonData } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { FACES } from '../rules';
import { dieFace } from './dice';
import { FLAME } from './parts';

export const DIE_PUPPET = 'spine/ui/huaDengStreet/shaizi';
export const GLOW_PUPPET = 'spine/ui/huaDengStreet/kapai';

const light = () => beams({ light: color.goldLight, base: FLAME });

const THROW = 0.66;
/** The faces that come up while it tumbles. */
const TUMBLE = [2, 6, 3, 1, 5, 4];
const faceParts = FACES.map(face => `face${face}`);

/** A face is seen for its own share of the throw. */
function glimpse(place: number): Key[] {
  const [from, to] = [place, place + 1].map(share => (THROW * share) / TUMBLE.length);
  // biome-ignore format: off, on, off
  return [[from, 0], [from, 1], [to + 0.01, 1], [to + 0.01, 0]];
}

// biome-ignore format: one track a line
const thrown: SkeletonAnimation = {
  length: THROW,
  tracks: {
    ...Object.fromEntries(TUMBLE.map((face, place) => [`face${face}.opacity`, glimpse(place)])),
    'light.opacity': [[0, 0]],
    'die.x': [[0, 190], [THROW, 0, 'quadOut']],
    'die.y': [[0, -300], [0.22, 120, 'quadOut'], [0.42, 0, 'quadIn'], [0.54, 36, 'quadOut'], [THROW, 0, 'quadIn']],
    'die.angle': [[0, -720], [THROW, 0, 'quadOut']],
  },
};

// biome-ignore format: one track a line
const shown = (face: number): SkeletonAnimation => ({
  length: 0.45,
  tracks: {
    ...only(`face${face}`, faceParts),
    'light.opacity': [[0, 0], [0.15, 1]],
    'die.scaleX': [[0, 1], [0.2, 1.25, 'backOut']],
    'die.scaleY': [[0, 0.8], [0.2, 1.25, 'backOut']],
  },
});

/** "ruchang" throws it in; each face is an animation of its number. */
const die = (): SkeletonData => ({
  parts: [
    { name: 'light', picture: light() },
    { name: 'die' },
    ...FACES.map(face => ({ name: `face${face}`, parent: 'die', picture: dieFace(face, false) })),
  ],
  animations: { ruchang: thrown, ...Object.fromEntries(FACES.map(face => [face, shown(face)])) },
});

const BURST = 0.6;
const SHINE = 2;
const SPARKS = 10;
const sparks = Array.from({ length: SPARKS }, (_, i) => `spark${i}`);

// biome-ignore format: one track a line
const burst: SkeletonAnimation = {
  length: BURST,
  tracks: {
    'light.scaleX': [[0, 0.2], [BURST, 1, 'backOut']],
    'light.scaleY': [[0, 0.2], [BURST, 1, 'backOut']],
    'light.opacity': [[0, 1], [BURST, 0.7]],
    ...Object.fromEntries(sparks.flatMap(name => [
      [`${name}.y`, [[0, 0], [BURST, 170, 'quadOut']]],
      [`${name}.opacity`, [[BURST / 2, 1], [BURST, 0]]],
    ])),
  },
};

// biome-ignore format: one track a line
const shine: SkeletonAnimation = {
  length: SHINE,
  tracks: {
    ...only('', sparks),
    'light.angle': [[0, 0], [SHINE, 360 / BEAMS]],
    'light.opacity': pulse(SHINE, 0.7, 1),
  },
};

/** The light of a turned card or a reached stall: "baokai" bursts, "xunhuan" shines on. */
const glow = (): SkeletonData => ({
  parts: [
    { name: 'light', picture: light() },
    ...sparks.flatMap((name, i) => [
      { name: `ray${i}`, angle: (360 * i) / SPARKS },
      { name, parent: `ray${i}`, picture: spark },
    ]),
  ],
  animations: { baokai: burst, xunhuan: shine },
});

export const streetPuppets = { [DIE_PUPPET]: die, [GLOW_PUPPET]: glow };
