/*
 * Assembles four-legged creatures as SVG text from one common trunk, four legs and one set of
 * joints. A creature brings only its head, its tail and perhaps a load, which `beast` moves into
 * place and lists with the common pieces from back to front. Within a drawing the order of the
 * joined strings is the order of painting, so ears and horns come before the face that covers
 * their roots.
 */
import type { Joints } from '../figures/motions';
import { inked, line, moved, type Piece } from '../figures/rig';
import type { Body } from './Body';
import { belly, coat, crease, disc, eyes, fangs, gold, ivory, mane, shade, smile } from './hide';

/** What tells one four-legged creature from another. The head is drawn round (0, 0), the tail from there. */
interface Beast {
  /**
   * Its box leaves it -76 to 76 across and -96 to 72 down, in its own coordinates.
   */
  readonly head: string;
  /**
   * Its box leaves it -40 to 84 across and -120 to 30 down, in its own coordinates.
   */
  readonly tail: string;
  /** Over its back. */
  readonly load?: string;
}

/**
 * Serves both as the place of the head and as the middle of portraits. It must stay a tuple, since
 * it is spread into the arguments of `moved`.
 */
const FACE = [-42, -122] as const;

/**
 * Keys join the name of a piece to what moves, so renaming a piece means renaming its key.
 * Diagonal legs swing together: a stride of 10 turns `haunch` by 10 and `farPaw` by 8, but `paw`
 * by -10 and `farHaunch` by -7. A blow adds to that: with an arm of 50 the paw reaches -50, while
 * a negative arm adds nothing.
 */
const joints: Joints = {
  'hip.angle': ({ lean, arm }) => lean * 0.7 - Math.max(arm, 0) * 0.16,
  'hip.y': ({ y }) => (y < 0 ? y * 0.5 : y),
  'trunk.scaleY': ({ breath }) => 1 + 0.04 * breath,
  'head.y': ({ breath }) => 3 * breath,
  'head.angle': ({ nod, arm }) => nod - arm * 0.1,
  'tail.angle': ({ flow, offArm }) => offArm * 0.15 - flow * 1.4,
  'paw.angle': ({ arm, stride }) => -Math.max(arm, 0) * 0.8 - stride,
  'farPaw.angle': ({ offArm, stride }) => stride * 0.8 - Math.max(offArm, 0) * 0.4,
  'haunch.angle': ({ stride }) => stride,
  'farHaunch.angle': ({ stride }) => -stride * 0.7,
};

/**
 * The fill refers to a paint by its id, so the SVG that holds the drawing must define `flank`.
 */
const flank = (d: string) => inked('url(#flank)', d, 2);

/**
 * Both leg shapes stand on y = 0 round x = 0, so that one function can place them.
 */
const foreleg = 'M-14-62C-18-40-12-26-12-16C-26-14-26 0-14 0H6C14-2 12-20 16-62';
const hindLeg = 'M-16-72C-32-50-14-32-4-17C-20-15-20 0-8 0H12C20-8 18-20 16-28C30-42 28-62 20-74';

/**
 * A far leg is drawn 3 units higher and shaded, which sets it behind the near one; pivot and box
 * stay the same. For x = -46 the box runs from -78 to -12.
 */
const leg = (name: string, x: number, d: string, isFar: boolean): Piece => ({
  name,
  pivot: [x, -60],
  box: [x - 32, -80, 66, 84],
  svg: moved(x, isFar ? -3 : 0, flank(d) + crease('M-12-1v-7M-4-1v-7') + (isFar ? shade(d) : '')),
});

const trunk =
  flank('M-52-96C-30-122 10-108 40-108C76-106 84-70 68-48C50-26-20-26-44-42C-60-54-62-80-52-96z') +
  belly('M-52-84C-30-84-18-60-16-36C-40-38-60-52-52-84z') +
  crease('M14-104q6 8 2 18M30-104q7 8 3 17M46-102q7 7 4 15');

/**
 * Far legs come before the trunk and near legs after it, with the head on top. The load is joined
 * to the trunk and so breathes with it; unlike head and tail it is not moved, and is drawn in the
 * creature's own coordinates.
 */
const beast = ({ head, tail, load = '' }: Beast): Body => ({
  build: 'beast',
  joints,
  face: FACE,
  pieces: [
    { name: 'tail', pivot: [64, -84], box: [24, -204, 124, 150], svg: moved(64, -84, tail) },
    leg('farHaunch', 26, hindLeg, true),
    leg('farPaw', -46, foreleg, true),
    { name: 'trunk', pivot: [0, -40], box: [-70, -210, 176, 186], svg: trunk + load },
    leg('haunch', 52, hindLeg, false),
    leg('paw', -18, foreleg, false),
    { name: 'head', pivot: [-30, -96], box: [-118, -218, 152, 168], svg: moved(...FACE, head) },
  ],
});

const skull = coat('M0-38C28-38 44-18 42 6C40 30 18 40-4 40C-28 40-44 26-43 2C-42-22-26-38 0-38z');
const snouted =
  coat('M2-36C28-36 42-16 42 2L50 14 38 16 42 26C22 42-20 40-54 20C-60 12-48 8-38 0C-38-22-22-36 2-36z') +
  belly('M-53 19C-30 12-10 18 4 14C18 8 30 12 39 25C20 40-20 38-53 19z') +
  inked('#3a2024', disc(-54, 14, 5.5)) +
  crease('M-44 25q16 7 30-1');
const nose = inked('#3a2024', 'M-18 6q9-5 18 0q-3 9-9 9t-9-9z');
const pink = (d: string) => inked('#eba9a0', d, 1);
/**
 * For the rat, ears of radius 23 sit at (-31, -38) and (31, -38), with pink insides of radius
 * 13.8.
 */
const roundEars = (y: number, r: number, side = 31) =>
  [-side, side].map(x => coat(disc(x, y, r)) + pink(disc(x, y, r * 0.6))).join('');
const pointedEars =
  coat('M-34-14C-44-36-42-58-36-72C-20-60-10-48-6-32zM10-32C18-50 30-64 44-70C50-52 48-30 38-12z') +
  pink('M-30-28l-4-30 18 24zM20-32l20-25-4 32z');
/**
 * Neighbouring centres lie about 26 units apart, less than the 36 that two discs of radius 18
 * span, so the ring has no gaps.
 */
const curls = Array.from({ length: 11 }, (_, index) => {
  const turn = (2 * Math.PI * index) / 11;
  const [x, y] = [Math.round(47 * Math.cos(turn)) + 2, Math.round(45 * Math.sin(turn))];
  // The line runs three quarters round the centre, then turns inwards to end beside it.
  return mane(disc(x, y, 18)) + crease(`M${x - 8} ${y}a8 8 0 1 1 8 8a4.5 4.5 0 1 1 2-8`);
}).join('');
/**
 * Kept apart from the curls so that the horn of `horned` can go between them: over the curls, with
 * its root under the skull.
 */
const lionFace = `${skull + belly('M-32 14C-30-2 14-2 18 14C20 40-32 42-32 14z') + eyes('fierce', -6, -10, 19) + fangs(-8, 19) + nose}${mane('M-36-22q10-16 22-2zM2-24q14-14 26 0z')}`;

/**
 * The tip at (72, -104) lands at (136, -188) on the body. The fox's second, turned copy reaches up
 * to about -197, close to the box's top at -204.
 */
const plume =
  coat('M-6 8C40 22 78-14 62-62C58-80 62-94 72-104C30-104 6-72 14-42C16-26 8-14-8-10z') +
  mane('M72-104C44-104 24-86 16-64l14-8 2 14 12-12 8 14 9-10C58-82 62-94 72-104z');
const tufted =
  coat('M-4 4C24 4 36-16 32-42h-9C26-22 16-10-4-8z') +
  mane('M28-34C2-42 10-70 26-76C24-86 30-94 38-98C38-82 60-72 52-50C48-40 38-34 28-34z');
const stub = coat('M-6 10C14 14 30 4 34-12C20-8 8-10-6-10z');
/**
 * The second wing stands 30 units further right and covers part of the first.
 */
const wings = [0, 30]
  .map(x =>
    moved(
      x,
      0,
      mane('M-6-104C-16-140 4-176 48-186C46-174 42-168 34-162L46-160C42-148 34-144 26-140L36-136C28-120 12-108-6-104z'),
    ),
  )
  .join('');

export const beasts = {
  rat: beast({
    head:
      roundEars(-38, 23) +
      snouted +
      eyes('round', -8, -6) +
      ivory('M-44 25v11h9v-9z') +
      crease('M-36 14l-32-12M-36 17l-34 8M-10 20l30 4'),
    tail: pink('M-4 4C40 14 62-10 50-42C42-64 52-82 70-80C46-92 30-66 41-38C50-14 30 0-4-6z'),
    load:
      gold('M8-106C-4-122 4-136 16-138v-8h22v8C50-136 58-122 46-106z') +
      inked('#ff9a3a', 'M27-148C12-156 24-168 28-180C32-168 42-156 27-148z', 1),
  }),
  fox: beast({
    head: pointedEars + snouted + eyes('sly', -8, -4) + mane('M-6-30q7 9 0 16q-7-7 0-16z'),
    tail: `<g transform="rotate(-26) scale(.9)">${plume}</g>${plume}`,
  }),
  ape: beast({
    head:
      mane(
        'M0-62l10 12 18-8 2 16 20 0-4 18 16 10-12 14 8 18-18 4-2 20-20-6-16 14-14-14-22 4 0-20-18-6 10-16-12-14 18-8-2-18 20 2 2-18z',
      ) +
      roundEars(-2, 14, 43) +
      skull +
      belly('M-6-16C-20-34-42-18-30 4C-42 42 28 46 18 4C34-16 10-36-6-16z') +
      eyes('fierce', -6, -8) +
      inked('#d2402e', 'M-10-8h8l4 22h-16z', 1) +
      fangs(-6, 19),
    tail: coat('M-4 4C40 10 58-20 50-52C44-76 14-72 18-52C22-44 30-46 30-52C34-62 42-56 42-46C44-22 28-4-4-8z'),
  }),
  lion: beast({ head: curls + lionFace + gold(disc(-4, 54, 10)), tail: tufted }),
  horned: beast({
    head: curls + gold('M-16-34C-22-56-14-78 2-92C0-70 8-52 8-34z') + lionFace,
    tail: plume,
    load: gold('M0-108l8-18 10 17 10-17 8 18 12-14 4 18q-26-8-52-2z'),
  }),
  horse: beast({
    head:
      mane('M0-44C36-56 66-26 62 2l-10-6C62 14 60 34 52 50l-8-12-10 18-14-30z') +
      coat('M-16-34l-4-32 20 24zM12-36l14-30 6 36z') +
      coat('M4-42C30-40 40-16 34 6C28 26 4 30-18 44C-40 56-64 40-56 20C-46 2-34-10-28-24C-22-38-8-42 4-42z') +
      belly('M-54 19C-40 14-24 26-20 43C-40 54-61 39-54 19z') +
      eyes('glowing', -6, -10, 14) +
      line('#b8432f', 'M-42 4Q-18 10-12 38M-20 16L32-6', 3.4) +
      crease('M-48 28l3 4') +
      mane('M-20-32C-12-54 16-52 20-36C8-36 2-30-4-20l-4-12z'),
    tail: mane('M-6-4C20-40 66-30 70 4l-10-6 6 26-14-12-4 14C34 0 20-4-4 10z'),
    load:
      inked('#b8432f', 'M-2-110h44v40q-22 10-44 0z') +
      line('#4a2a1c', 'M34-108l14-92', 3) +
      gold('M47-198l42 16-47 16z'),
  }),
  turtle: beast({
    head:
      skull +
      belly('M-36 14C-20 8 14 10 28 18C18 42-28 42-36 14z') +
      eyes('sleepy', -6, -4, 18) +
      smile(-8, 20) +
      ivory('M-14-16C-30-28-48-16-50 8C-42-10-30-14-14-12zM4-16C22-28 44-16 46 10C36-10 22-14 4-12zM-16 36l8 26 8-26z'),
    tail: stub,
    load:
      mane('M-50-70C-50-152 84-160 90-62Q20-40-50-70z') +
      crease('M-4-126l-6 30 20 18 30-2 16-22-8-24M-10-96l-34 4M10-78l-2 24M40-80l8 26M56-102l26 6') +
      inked('#3f5688', 'M-10-130l68 4 1-20-68-4z') +
      ivory('M-4-135l61 4v-10l-61-4z') +
      inked('#3f5688', 'M-2-150l56 3 3-19-57-4z') +
      ivory('M4-154l50 3 1-11-50-3z') +
      crease('M-2-140l56 4M6-160l46 3'),
  }),
  faceless: beast({
    head: skull + crease('M-24-8q18-12 36 0M-20 8q14 10 28 0') + line('#fff', 'M-26-18q8-12 22-13', 3, 0.5),
    tail: stub,
    load: wings,
  }),
  cub: beast({
    head:
      gold('M-20-32l-6-22-12-8 4-5 10 6 2-14h6l2 40zM12-34l4-42h6l1 15 12-6 3 6-13 8-4 22z') +
      roundEars(-22, 14) +
      skull +
      belly('M-28 16C-26 0 10 0 14 16C16 40-28 40-28 16z') +
      eyes('round', -7, -6, 19) +
      nose +
      smile(-9, 22),
    tail: tufted,
  }),
} satisfies Record<string, Body>;
