/*
 * Builds long-bodied creatures from one shared body, into which a head and a tail tip are put.
 * Tail, coils and neck are curves stroked several times, widest first: at width 36 the fin is 44
 * wide, the dark outline 40, the coat 36 and the belly 15, moved a little to one side. The colours
 * are paints found by id, such as url(#coat), so they have to be defined in the document that
 * shows the markup.
 */
import type { Joints } from '../figures/motions';
import { inked, line, moved } from '../figures/rig';
import { path } from '../svg';
import type { Body } from './Body';
import { belly, coat, crease, disc, eyes, gold, ivory, mane, smile } from './hide';

/**
 * The point the portraits centre on, and also where the head, drawn around (0, 0), is moved to.
 * The const makes it a tuple, which spreading it into moved needs.
 */
const FACE = [-26, -176] as const;

/**
 * Claw and head hang from the neck, so its turn adds to theirs. A breath of 1 turns the neck by 3
 * and the head by -4: the neck sways while the face stays almost level at -1.
 */
const joints: Joints = {
  'hip.angle': ({ lean }) => lean * 0.5,
  'neck.angle': ({ lean, arm, breath }) => lean * 0.6 - arm * 0.1 + breath * 3,
  'head.angle': ({ nod, lean, breath }) => nod - lean * 0.4 - breath * 4,
  'claw.angle': ({ arm }) => -arm * 0.7,
  'tail.angle': ({ flow, stride }) => stride * 0.4 - flow * 1.5,
};

/** A length of body along a line, with the plates of its belly and the fin on its back. */
const coil = (d: string, width: number): string =>
  path(
    d,
    `fill="none" stroke="url(#mane)" stroke-width="${width + 8}" stroke-dasharray="7 6" transform="translate(5 -4)"`,
  ) +
  line('#1f1c1b', d, width + 4) +
  line('url(#coat)', d, width) +
  moved(
    -width / 5,
    width / 8,
    line('url(#belly)', d, width / 2.4) +
      path(
        d,
        `fill="none" stroke="#1f1c1b" stroke-opacity=".3" stroke-width="${width / 2.4}" stroke-dasharray="1.5 8"`,
      ),
  );

/**
 * The tip goes to (90, -104), just where the tail's curve ends, so it has to grow from its own (0,
 * 0). The boxes stay the same whatever head is put in: the dragon's whisker at x -86 lands at
 * -112, inside the left edge at -116.
 */
const serpent = (head: string, tip: string): Body => ({
  build: 'serpent',
  joints,
  face: FACE,
  pieces: [
    {
      name: 'tail',
      pivot: [50, -34],
      box: [26, -170, 108, 160],
      svg: moved(90, -104, tip) + coil('M46-32C90-34 72-70 90-104', 18),
    },
    {
      name: 'coils',
      pivot: [0, -30],
      box: [-84, -92, 172, 96],
      svg: coil('M20-58C-70-70-76-20-10-22C30-22 70-22 56-46', 36),
    },
    {
      name: 'neck',
      pivot: [14, -56],
      box: [-52, -190, 112, 162],
      svg: coil('M8-54C56-76 4-104-6-124C-14-140-10-156-14-164', 36),
    },
    {
      name: 'claw',
      parent: 'neck',
      pivot: [-4, -106],
      box: [-70, -126, 78, 52],
      svg:
        coat('M0-114C-14-112-20-102-40-108L-46-96C-26-86-8-92 2-100') +
        ivory('M-40-109l-16-7 8 12-16 2 15 5-8 12 17-10z'),
    },
    { name: 'head', parent: 'neck', pivot: [-14, -156], box: [-116, -262, 166, 142], svg: moved(...FACE, head) },
  ],
});

/**
 * Painted from back to front. The teeth come after the lower jaw and before the upper one, which
 * hides the roots of the upper teeth.
 */
const dragonHead =
  mane(
    'M10-30C34-42 52-34 66-38C62-26 54-22 48-18L70-10C60 0 52 2 44 2L60 22C46 26 36 22 28 20L30 42C14 38 4 30-2 22z',
  ) +
  gold(
    'M-14-28C-14-48-6-66 8-80L10-72C4-64 2-58 0-52L14-56V-48L-2-42-3-28zM12-28C18-48 32-62 52-70L52-62C42-56 38-52 34-46L48-46 46-39 28-37 24-24z',
  ) +
  inked('#5a1418', 'M-56 10L-4 4 4 26-46 30z') +
  coat('M-52 28C-30 30-12 22 0 12L18 20C4 40-30 44-52 35z') +
  ivory('M-50 12l4 12 5-11zM-28 12l4 10 4-11zM-40 29l3-8 4 8z') +
  coat(
    'M4-34C26-34 36-16 32 2C30 18 16 24 4 16C-14 10-36 18-58 14C-70 10-68-10-56-10C-46-6-38-8-30-14C-24-28-10-34 4-34z',
  ) +
  belly('M-62 6C-40 10-16 2 4 14C-14 9-36 17-58 13z') +
  eyes('fierce', -6, -13, 15) +
  crease('M-60-2q4-4 7 1') +
  line('#f0c25a', 'M-52 4C-74 0-88 16-78 34C-74 42-80 48-86 46M-36 6C-20 30 0 50 22 48', 2.2);

/**
 * The glasses are centred at -23 and 11, which is -6 minus and plus the 17 given to the eyes, so
 * they must move along with them.
 */
const wormHead =
  line('#1f1c1b', 'M-14-28C-24-56-44-66-62-60M12-30C14-58 32-72 52-68', 2.6) +
  mane(disc(-62, -60, 6) + disc(52, -68, 6)) +
  coat('M0-34C26-34 40-16 38 4C36 26 18 36-2 36C-26 36-42 22-40 0C-38-20-24-34 0-34z') +
  eyes('round', -6, -4, 17) +
  line('#8a5a1c', `${disc(-23, -4, 13)}${disc(11, -4, 14)}M-10-6h7`, 2.4) +
  smile(-6, 17) +
  ivory('M-34 24l26-2 4 26-8-4-5 6-6-5-7 4z') +
  crease('M-26 28l2 12M-19 28l2 12M-12 27l2 12');

/**
 * With satisfies each entry is checked as a body, yet the keys keep their exact names for whoever
 * looks one up.
 */
export const serpents = {
  dragon: serpent(dragonHead, mane('M-8 10C-28-10-16-34-4-40C-2-30 2-28 6-28C6-44 16-56 28-60C24-40 44-14 8 12z')),
  bookworm: serpent(wormHead, line('#1f1c1b', 'M0 0L-8-46M0 0L16-50M0 0L34-34', 2.6)),
} satisfies Record<string, Body>;
