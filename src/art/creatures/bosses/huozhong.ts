/*
 * Describes one boss as plain data: a flame body hugging a burning tree, built once when the
 * module loads and exported as a single object. Colour sets come first, then the drawings made
 * from them, then the object that lists the limbs. The idle track sets values such as breath and
 * flow at given times, and the joint formulas turn those into angles, scales and opacity. A
 * formula's key starts with the name of its limb, so the two have to be renamed together.
 */
import { eye } from '../../ink/beast';
import { paw, pine, puff, wince } from '../../ink/giants';
import { all, at, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { fire } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * The outermost of three nested flame colours, used for both arms and the licks on the tree as
 * well, so they match the body. The shapes made from it swing by different amounts: with flow at 6
 * and no lean the blaze turns 2.4 and the crest 9, so the tip whips more than the base.
 */
const outer = shades(0xffb45a, 0xee5a2c, 0xa81e2c);
/**
 * Fills the larger of the heart's two layers and both paws. It is also the lid colour of the eyes,
 * so it has to be declared above them: they are built at load, and reading a const before its line
 * has run throws.
 */
const middle = shades(0xffe07a, 0xff9a34, 0xe0522a);
/**
 * Fills the inner layer of the heart, where the eyes sit. The wince is given this set, the same as
 * the face around it, while the lids use middle.
 */
const core = shades(0xffffe4, 0xffe07a, 0xffb03a);
/**
 * For the trunk of the tree. The hugging arm has the tree as its parent, so the two turn together:
 * flow 4 and nod 3 with x at 0 give 0.8 + 0.9 = 1.7.
 */
const bark = shades(0xc99a6c, 0x84583a, 0x48291f);
/**
 * Shared by the logs and the jagged burnt top of the tree. The logs are also named in the call to
 * heavy, whose entries are spread in first. Formulas written after the spread win wherever a key
 * is the same, so it has to stay at the top.
 */
const coal = shades(0x7a6470, 0x3a2a38, 0x1a1220);
/**
 * For the pot and the two stubs on its top, which are drawn around one origin and then placed and
 * tilted as a group. The hem repeats the lower edge, from -92,0 through 0,16 to 92,0, so change
 * both together.
 */
const bronze = shades(0xd6f0dc, 0x6fa894, 0x2f5a5c);
/**
 * Outline settings spread into the options of the flame shapes. A field written after the spread
 * wins: the blaze adds ink 3.6 and gets it, while the crest and the arms keep 3.2. With the spread
 * last, the blaze would fall back to 3.2.
 */
const flames = { line: '#8f1f1c', ink: 3.2 } as const;

/**
 * One part used in two limbs, heart and lids, so the lids lie exactly over the open eyes and an
 * edit here reaches both. The wince is placed by hand on the second eye, at 44, -328, and a little
 * larger, 50 against 47, so it has to be moved along with that eye.
 */
const eyes = all(
  eye(-84, -326, 42, { white: '#fffef0', iris: '#b8401c', pupil: 0.36, look: [-0.35, -0.05], lid: middle, drop: 0 }),
  eye(44, -328, 47, { white: '#fffef0', iris: '#b8401c', pupil: 0.34, look: [-0.35, -0.05], lid: middle, drop: 0 }),
);

/**
 * Makes a small flame for the tree in the body's own colours. The big one in the middle leaves
 * turn at 0, and the two smaller ones beside it use -16 and 14. They come last in the tree's list,
 * after the burnt top they rise from.
 */
const lick = (x: number, y: number, scale: number, turn = 0): Part => at(x, y, { scale, turn }, fire(outer));

/** 火种 is the first fire. It means no harm; it just never met anything that doesn't burn. It likes this tree. */
export const huozhong: Creature = {
  build: 'spirit',
  scale: 0.292,
  face: [-20, -310],
  // Flickers.
  idle: {
    moments: [
      [0, {}],
      [0.35, { breath: 0.7, flow: 6 }],
      [0.7, { breath: 0.2, flow: -5 }],
      [1.1, { breath: 1, flow: 4, nod: 3 }],
      [1.5, { breath: 0.4, flow: -6 }],
      [1.6, { breath: 0.5, flow: -3, lids: 1 }],
      [1.75, { breath: 0.6, flow: 2 }],
      [2.2, {}],
    ],
  },
  joints: {
    ...heavy(0.35, 'logs'),
    'glow.opacity': ({ breath, aura }) => 0.7 + 0.3 * breath + aura * 0.3,
    'blaze.scaleY': ({ breath, aura }) => 1 + 0.04 * breath + 0.1 * aura,
    'blaze.angle': ({ flow, lean }) => flow * 0.4 - lean * 0.2,
    'crest.angle': ({ flow }) => flow * 1.5,
    'crest.scaleY': ({ breath }) => 1 + 0.16 * breath,
    'heart.scaleY': ({ breath }) => 1 + 0.03 * breath,
    'tree.angle': ({ x, nod, flow }) => flow * 0.2 + nod * 0.3 - x * 0.6,
    'offArm.angle': ({ offArm, breath }) => -offArm * 0.2 - 5 * breath,
  },
  limbs: [
    { name: 'glow', joint: [0, -320], draw: glow(0xffb43a, 0, -320, 300, 0.75) },
    {
      name: 'crest',
      joint: [10, -480],
      hurt: 'goes',
      draw: form(
        outer,
        '-110,-440! -90,-560 -30,-600 -50,-680! 10,-640 20,-700 0,-790! 90,-720 110,-630 90,-570! 130,-600 140,-650! 170,-560 130,-440!',
        {
          ...flames,
          shade: 16,
          on: patch('#ffb03a', '-50,-440 -40,-540 10,-590 30,-650 70,-580 60,-500 90,-440'),
        },
      ),
    },
    {
      name: 'smoke',
      joint: [0, -560],
      hurt: 'appears',
      draw: all(puff(0xcfc6cc, 10, -610, 48), puff(0xded6da, 50, -690, 34), puff(0xe9e4e6, 20, -744, 20)),
    },
    {
      name: 'blaze',
      joint: [0, 0],
      draw: form(
        outer,
        '-170,-30 -230,-130 -226,-270 -262,-360! -200,-350 -190,-450 -220,-520! -130,-500 -60,-560 0,-600! 40,-540 130,-530 190,-590! 190,-480 240,-420 280,-420! 250,-320 264,-210 220,-90 140,-20 0,0',
        {
          ...flames,
          ink: 3.6,
          shade: 36,
        },
      ),
    },
    {
      name: 'heart',
      joint: [0, 0],
      draw: all(
        form(
          middle,
          '-150,-40 -190,-160 -180,-290 -200,-370! -140,-360 -110,-440 -50,-450 -30,-510! 20,-450 90,-450 150,-490! 150,-400 200,-330 200,-200 160,-80 60,-20 -60,-20',
          { ink: 0, shade: 0 },
        ),
        form(core, '-120,-60 -150,-170 -140,-300 -80,-390 20,-410 110,-370 150,-270 150,-150 100,-60 0,-36', {
          ink: 0,
          shade: 0,
        }),
        glow(0xff6a4a, -130, -250, 34, 0.8),
        glow(0xff6a4a, 104, -250, 36, 0.8),
        form(flat(0x8f1f1c), '-70,-236! -20,-222 40,-238! 30,-170 -10,-150 -50,-170', {
          ink: 3,
          shade: 0,
          on: all(patch('#fffaf0', '-50,-240 20,-240 16,-218 -44,-216'), patch('#ff9a7a', oval(-12, -158, 26, 16))),
        }),
        line('#a83a1c', '-124,-390 -94,-404 -62,-396 / 24,-398 60,-408 92,-392', 9),
        eyes,
      ),
    },
    { name: 'lids', parent: 'heart', joint: [0, 0], draw: eyes },
    { name: 'wince', parent: 'heart', joint: [0, 0], hurt: 'appears', draw: wince(44, -328, 50, core) },
    {
      name: 'ring',
      joint: [0, -100],
      draw: all(
        form(gold, '-180,-120! -90,-84 10,-76 110,-86 196,-124! 190,-88! 110,-52 10,-42 -90,-50 -174,-86!', {
          ink: 3.2,
          shade: 8,
        }),
        form(gold, oval(6, -44, 30), { ink: 3, shade: 9 }),
        line('#5a3a14', 'M-20-46H32M6-42V-22', 5),
      ),
    },
    {
      name: 'logs',
      joint: [0, 0],
      draw: all(
        form(coal, '-240,-20,46 -60,-14,50 90,-10,44', {
          ink: 3.2,
          shade: 10,
          folds: '-200,-30 -120,-26 / -160,-10 -40,-8',
        }),
        form(coal, '-20,-34,40 120,-14,48 262,-22,44', {
          ink: 3.2,
          shade: 10,
          folds: '40,-30 120,-20 / 160,-12 230,-16',
        }),
        line('#ff8a3a', '-180,-16 -150,-22 -130,-12 / 100,-26 130,-18 150,-28 / 200,-14 220,-20', 6),
      ),
    },
    {
      name: 'offArm',
      joint: [190, -260],
      draw: all(
        form(outer, '180,-230,70 250,-250,58 262,-330,48', { ...flames, shade: 12 }),
        at(262, -366, { scale: 0.62, turn: 14 }, paw(middle, 0.8)),
      ),
    },
    {
      name: 'tree',
      joint: [-170, -230],
      draw: all(
        form(bark, '-206,-50,46 -210,-200,38 -216,-330,32', {
          ink: 3.2,
          shade: 9,
          folds: '-214,-80 -210,-130 / -200,-140 -204,-180',
        }),
        pine(-218, -250, 2.1),
        pine(-218, -346, 1.7),
        form(coal, 'M-218-516L-187-465L-200-465L-170-417H-266L-236-465H-249z', { ink: 3, shade: 9 }),
        lick(-218, -500, 0.9),
        lick(-262, -400, 0.5, -16),
        lick(-176, -396, 0.44, 14),
      ),
    },
    {
      name: 'hug',
      parent: 'tree',
      joint: [-170, -230],
      draw: all(
        form(outer, '-130,-170,84 -190,-150,74 -240,-180,60', { ...flames, shade: 12 }),
        at(-236, -186, { scale: 0.62, turn: -64 }, paw(middle, 0.7)),
      ),
    },
    {
      name: 'pot',
      joint: [70, -520],
      draw: at(
        60,
        -486,
        { turn: 14 },
        form(bronze, '-92,0! -80,-64 -40,-96 40,-96 80,-64 92,0! 0,16', {
          ink: 3.4,
          shade: 18,
          shine: '-70,-20 -60,-60 -30,-80 -46,-44',
          hem: '-92,0! 0,16 92,0!',
          hemWidth: 16,
        }),
        form(bronze, 'M-60-92L-52-128H-34L-36-92zM36-92L34-128H52L60-92z', { ink: 3, shade: 4 }),
      ),
    },
  ],
};
