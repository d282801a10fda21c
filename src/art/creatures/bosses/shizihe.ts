/*
 * Describes a crane-like boss with an open book as a single Creature record, built once when the
 * module loads. The idle timeline drives the joint functions: a nod of -9 turns the neck by -7.2,
 * the head by -9 and the trunk by -2.7, and positive flow then shifts the character in the throat,
 * by -17.6 at flow 22, while negative flow is clamped to no shift. Neck, head and face parts form
 * a parent chain, so they are posed relative to one another. The character at the beak is marked
 * to go when hurt, and a scattered set is marked to appear, so those two limbs belong together.
 */
import { eye } from '../../ink/beast';
import { crack, wince } from '../../ink/giants';
import { all, at, cord, form, line, patch } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { feather } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Covers the trunk, the head and the wing, and also the eyelids and the wince, which must match
 * the head they lie on. The eye drawing reads it during module load, so it has to be declared
 * first.
 */
const white = shades(0xffffff, 0xeef0f4, 0xa9aec6);
/**
 * Gives the tail feathers, the neck and the ragged fringe below the wing one tone. Even its
 * lightest value is a mid grey-violet, which leaves room for shading on a dark shape.
 */
const black = shades(0x6a6c8c, 0x2c2c48, 0x141428);
/**
 * The two halves of the beak are separate forms in the head limb, one listed before the skull and
 * one after it. Sharing the palette makes them read as one beak.
 */
const beak = shades(0xffe9a0, 0xdba23e, 0x8a5a1f);
/**
 * Used in two limbs: the standing leg with its foot, and the raised leg with the toes that hold
 * the book. The raised one is drawn inside the 'book' limb, so leg and book turn together and the
 * grip can't slip.
 */
const leg = shades(0x8d8ba0, 0x4e4c66, 0x26243a);
/**
 * The paper reaches from x -286 to -74, folded at -180. The written columns are drawn on this
 * form, so they have to be laid out within that width.
 */
const page = shades(0xfffef6, 0xf6ecd2, 0xcdb88c);
/**
 * The boards run from x -296 to -64, ten units wider than the paper on either side, and share its
 * fold at -180. Keep that margin when resizing either one, or the blue rim disappears.
 */
const cover = shades(0x7d9ad0, 0x3a5590, 0x1d2c5c);
/**
 * For the cloth at the throat alone. It belongs to the neck limb and so follows every swing of the
 * neck; its red hem is set separately, in the form's options.
 */
const bib = shades(0xffffff, 0xf8e4dc, 0xd09a90);

/**
 * Both the 'eyes' and 'lids' limbs draw this, at the head's own joint, so open and closed states
 * stay in register. Other parts copy these centres by hand: the lens is an oval of 40 around the
 * second eye at (-4, -712), whose size is 29, the crack in the glass passes close by at (-6,
 * -716), and the wince sits on the first eye at (-66, -716) with size 22 over 19. Move an eye and
 * these have to follow.
 */
const eyes = all(
  eye(-66, -716, 19, { iris: '#c8402c', pupil: 0.3, look: [-0.3, 0.3], lid: white, drop: 0.25, slant: 10 }),
  eye(-4, -712, 29, { iris: '#c8402c', pupil: 0.24, look: [-0.35, 0.3], lid: white, drop: 0.2, slant: -10 }),
);

/**
 * The x of each written column, four to a page, with a gap from -204 to -156 that keeps the fold
 * at -180 clear. The index sets the dash lengths: the first dash is 30, 50 or 70 by index % 3, the
 * second 50 or 70 by index % 2, the last is 30. Index 0 thus inks -316 to -286, -252 to -202 and
 * -172 to -142. The gaps of 34 and 30 are the missing words. The pattern repeats after six
 * columns, so the last two match the first two.
 */
const columns = [-268, -246, -224, -204, -156, -134, -112, -92];

/** 食字鹤 eats the verbs out of books. In the stories that she has read, everybody is still there, but nobody moves. */
export const shizihe: Creature = {
  build: 'beast',
  scale: 0.283,
  face: [-80, -690],
  near: 1.5,
  // Swallows.
  idle: {
    moments: [
      [0, {}],
      [1, { nod: 4, breath: 1 }],
      [1.3, { nod: -9, arm: 8 }, 'quadOut'],
      [1.5, { nod: -9, arm: 8, lids: 1, flow: 8 }],
      [1.9, { nod: 2, flow: 22 }],
      [2.6, {}],
    ],
  },
  joints: {
    ...heavy(0.3),
    'tail.angle': ({ flow, lean }) => flow * 0.3 - lean * 0.3,
    'trunk.angle': ({ nod }) => nod * 0.3,
    'neck.angle': ({ x, nod }) => nod * 0.8 - x * 0.5,
    'head.angle': ({ x, nod }) => nod + x * 0.2,
    'gulp.y': ({ flow }) => -Math.max(flow, 0) * 0.8,
    'book.angle': ({ breath, stride }) => breath * 2 + stride * 0.3,
    'arm.angle': ({ x, nod }) => nod - x * 0.4,
  },
  limbs: [
    {
      name: 'tail',
      joint: [170, -360],
      draw: all(
        at(170, -330, { turn: 150 }, feather(black, 190, 28, -30)),
        at(180, -350, { turn: 126 }, feather(black, 180, 28, -24)),
        at(190, -380, { turn: 104 }, feather(black, 150, 26, -20)),
      ),
    },
    {
      name: 'leg',
      joint: [70, -280],
      draw: all(
        form(leg, '70,-290,44 78,-150,24 72,-140,30 66,-20,20', {
          ink: 3,
          shade: 6,
          folds: '70,-100 84,-96 / 66,-70 80,-66',
        }),
        form(leg, 'M58-30C30-22 0-10-26 0L-16 8H30L60-6L74 8H150L120-8C100-14 88-24 80-34z', { ink: 3, shade: 6 }),
      ),
    },
    {
      name: 'trunk',
      joint: [70, -280],
      draw: form(white, '-60,-420 -10,-490 90,-500 190,-440 250,-360 230,-300 150,-256 50,-246 -30,-290 -70,-350', {
        ink: 3.2,
        shade: 34,
        folds: '120,-300 150,-280 190,-290 / 60,-280 90,-264 130,-270',
      }),
    },
    {
      name: 'book',
      joint: [0, -290],
      draw: all(
        form(leg, '0,-290,36 -60,-220,22 -120,-190,20', { ink: 3, shade: 4 }),
        form(cover, 'M-296-334L-180-308L-64-334V-100L-180-72L-296-100z', { ink: 3, shade: 8 }),
        form(
          page,
          'M-286-340C-250-340-210-330-180-314C-150-330-110-340-74-340V-112C-110-112-150-104-180-88C-210-104-250-112-286-112z',
          {
            ink: 2.8,
            shade: 'M-180-340C-170-250-170-160-180-80H-60V-340z',
            shadeOpacity: 0.14,
            on: line(
              '#2a1f26',
              columns
                .map((x, index) => `M${x}-316v${30 + (index % 3) * 20}m0 34v${50 + (index % 2) * 20}m0 30v30`)
                .join(''),
              7,
              0.75,
            ),
          },
        ),
        patch('#d8b98a', 'M-180-314L-184-88L-176-88z'),
        form(leg, [-130, -154, -178].map(y => `M-206 ${y + 20}c-10 0-10-18 0-18h44c12 0 12 18 0 18z`).join(''), {
          ink: 2.4,
          shade: 4,
        }),
      ),
    },
    {
      name: 'neck',
      joint: [30, -440],
      draw: all(
        form(black, '30,-420,130 -10,-500,96 14,-580,82 10,-680,92', { ink: 3.2, shade: 18 }),
        form(bib, '-50,-506! 10,-490 90,-510! 96,-450 30,-366! -40,-440', {
          ink: 2.8,
          shade: 10,
          hem: true,
          hemColor: '#c9473a',
          hemWidth: 14,
          folds: '20,-470 26,-430 28,-400',
        }),
      ),
    },
    { name: 'gulp', parent: 'neck', joint: [0, -590], draw: sign('走', 8, -592, 0.9, '#fff6dc', 8) },
    {
      name: 'head',
      parent: 'neck',
      joint: [14, -670],
      hurt: 6,
      draw: all(
        form(beak, '-60,-676! -160,-650 -270,-596! -150,-626 -50,-636!', { ink: 2.8, shade: 4 }),
        form(white, '-96,-690 -88,-750 -40,-784 30,-780 76,-736 78,-680 40,-636 -20,-626 -76,-644', {
          ink: 3.2,
          shade: 18,
        }),
        form(
          shades(0xff9a7c, 0xd4402f, 0x8a1c24),
          '-88,-752 -50,-792 10,-800 60,-770 76,-738! 40,-756 -10,-764 -56,-756',
          {
            ink: 2.8,
            shade: 8,
          },
        ),
        form(beak, '-84,-704! -180,-680 -292,-610! -170,-652 -70,-660!', {
          ink: 2.8,
          shade: 6,
          folds: '-110,-684 -140,-676',
        }),
      ),
    },
    { name: 'eyes', parent: 'head', joint: [14, -670], draw: eyes },
    { name: 'lids', parent: 'head', joint: [14, -670], draw: eyes },
    {
      name: 'lens',
      parent: 'head',
      joint: [14, -670],
      draw: all(
        line('#2a1f26', oval(-4, -712, 40), 10),
        line('#e9bf5e', oval(-4, -712, 40), 6),
        cord('#e9bf5e', '34,-698 60,-640 50,-580 74,-520', 3),
      ),
    },
    {
      name: 'broken',
      parent: 'head',
      joint: [14, -670],
      hurt: 'appears',
      draw: all(wince(-66, -716, 22, white), crack('-30,-740! -6,-716! -24,-700! 14,-676! / -6,-716! 26,-726!', 5)),
    },
    {
      name: 'arm',
      joint: [120, -420],
      draw: all(
        cord('#c23a2b', '-40,-420 -250,-524', 8),
        cord('#c23a2b', '-40,-404 -262,-486', 8),
        form(black, '40,-330! 90,-270 170,-236 220,-250! 190,-290 250,-290! 210,-330 260,-340! 200,-370!', {
          ink: 2.8,
          shade: 10,
        }),
        form(
          white,
          '60,-470 150,-466 210,-410 214,-350 160,-330 80,-340 20,-370 -50,-386! -70,-400 -40,-412! -80,-426 -50,-440!',
          {
            ink: 3,
            shade: 18,
            folds: '60,-380 110,-366 160,-370 / 70,-410 120,-396 180,-400',
          },
        ),
      ),
    },
    {
      name: 'bite',
      parent: 'arm',
      joint: [-250, -500],
      hurt: 'goes',
      draw: sign('出', -262, -508, 0.9, '#2a1f26', -18),
    },
    {
      name: 'flown',
      joint: [0, -600],
      hurt: 'appears',
      draw: all(
        sign('出', -220, -730, 0.9, '#2a1f26', -30),
        sign('入', 180, -660, 0.9),
        sign('走', 230, -560, 0.8, '#2a1f26', 30),
      ),
    },
  ],
};
