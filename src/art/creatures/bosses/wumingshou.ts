/*
 * Builds a boss out of parts of different animals, beside a pile of forms, as one Creature object.
 * In the idle cycle nod turns the head and flow swings the loose parts, some of them against the
 * nod: at nod 8 and flow 10 the head turns by 8, the tail by 13, the ear by -13 and the tag by -3.
 * Ear, antler and tag are not children of head, so their formulas have to take up nod themselves.
 * On hurt the antler goes, while struck, a child of tag, crosses out the name and moves with the
 * plate.
 */
import { claw, eye } from '../../ink/beast';
import { wince } from '../../ink/giants';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { feather } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * The left side of body and head, and the ground on which the tiger side is laid. The left lid and
 * the wince over that eye use it too, so they match the fur around them.
 */
const fur1 = shades(0xbfe8dc, 0x5faf9f, 0x20605f);
/**
 * The belly patch, listed last in the trunk's on, so it covers the inner edge of the tiger side
 * where they overlap.
 */
const pale = shades(0xfffaec, 0xf2e2c0, 0xbfa27c);
/**
 * The right side of trunk and head. Both shapes run well past the outline, on the trunk to x 200
 * where the body's points end at 170. They therefore belong in the on of the body form; as forms
 * of their own they would stick out.
 */
const tiger = shades(0xffd08a, 0xee963c, 0xa0501f);
/**
 * Fin and ear, two limbs that both swing with flow but in opposite directions, 0.5 against -0.5.
 */
const pink = shades(0xffd8e0, 0xee98ac, 0xa8506c);
/**
 * Beak and duck's foot share this set, which ties them together as one animal although they belong
 * to different limbs.
 */
const bill = shades(0xffe99a, 0xf2b23a, 0xb0701c);
/**
 * Tail, paw and the folded flap on the right of the head. The flap comes first in the head's list,
 * so the head form covers its inner edge.
 */
const plum = shades(0xd8b8f0, 0x8f62b8, 0x482a70);
/**
 * The forms and the face of the name plate. The plate is laid in a gold one that is 14 larger on
 * all four sides, which makes the gold read as a frame.
 */
const paper = shades(0xfffef6, 0xf6ead0, 0xcdb184);
/**
 * The antler has two branches whose points carry a third number that falls to 0 at the tip. The
 * side branch comes first, so the main one covers its root.
 */
const horn = shades(0xffe9b8, 0xcf9a58, 0x7c4a2c);
/**
 * The horse's foot. Like the duck's foot it is part of trunk, so both stretch with its breathing,
 * about the joint at 0,0 on the ground.
 */
const hoof = shades(0x8a7a90, 0x4a3c54, 0x241a2c);

/**
 * The two eyes differ in iris and size, and their lids differ because each matches its side of the
 * head: fur1 on the left, tiger on the right. An eye moved across the middle needs the other lid
 * colour. The part serves both head and lids. The wince repeats the left centre -110,-500 with
 * radius 43 against 40, so it has to be changed together with this eye.
 */
const eyes = all(
  eye(-110, -500, 40, { iris: '#8a5ac0', pupil: 0.36, look: [-0.1, -0.25], lid: fur1, drop: 0 }),
  eye(28, -504, 47, { iris: '#3fa05a', pupil: 0.34, look: [-0.2, -0.25], lid: tiger, drop: 0 }),
);

/**
 * A sheet is 152 wide and 28 high, centred on x,y. The pile sets nine of them 27 apart, from y -14
 * to -230, so neighbours overlap by 1 and no gap shows before turning. The index also gives the
 * disorder: index % 3 yields x 198, 205 or 212, and index % 4 a turn of -4, -1, 2 or 5. The two
 * cycles meet again after 12 sheets, so among nine no pair of shift and turn repeats.
 */
const sheet = (x: number, y: number, turn: number): Part =>
  at(x, y, { turn }, form(paper, 'M-76-14H76V14H-76z', { ink: 2.8, shade: 5, folds: 'M-70-5H70M-70 5H70' }));

/** 还没有名字的兽 was late on the day when all things got their names. Filling in forms has been a trial ever since. */
export const wumingshou: Creature = {
  build: 'beast',
  scale: 0.321,
  face: [-40, -470],
  // Looks itself over: what might it be?
  idle: {
    moments: [
      [0, {}],
      [0.9, { nod: 8, flow: 10 }],
      [1.5, { nod: 8, flow: -6 }],
      [1.6, { nod: 6, lids: 1 }],
      [1.7, { nod: 0, flow: 8 }],
      [2.5, { nod: -7, breath: 1, flow: -8 }],
      [3.1, { nod: -7, breath: 1, flow: 8 }],
      [3.8, {}],
    ],
  },
  joints: {
    ...heavy(0.4, 'forms'),
    'tail.angle': ({ flow }) => flow * 1.3,
    'fin.angle': ({ flow }) => flow * 0.5,
    'trunk.scaleY': ({ breath }) => 1 + 0.02 * breath,
    'head.angle': ({ nod }) => nod,
    'ear.angle': ({ nod, flow }) => -nod - flow * 0.5,
    'antler.angle': ({ nod }) => nod * 0.1,
    'tag.angle': ({ nod, flow }) => -nod + flow * 0.5,
    'paw.angle': ({ x, nod }) => nod * 0.3 - x * 0.9,
  },
  limbs: [
    {
      name: 'tail',
      joint: [130, -120],
      draw: form(plum, '110,-90,60 220,-110,66 270,-210,72 250,-320,66 276,-390,10', {
        ink: 3.2,
        shade: 14,
        on: line(
          '#f6ead8',
          '150,-150 164,-60 / 200,-150 236,-90 / 220,-190 300,-180 / 216,-250 300,-250 / 216,-310 290,-310',
          20,
        ),
      }),
    },
    {
      name: 'fin',
      joint: [120, -340],
      draw: at(110, -330, { turn: 46 }, feather(pink, 210, 44, 20)),
    },
    {
      name: 'forms',
      joint: [0, 0],
      hurt: -4,
      draw: all(
        ...Array.from({ length: 9 }, (_, index) =>
          sheet(206 + (index % 3) * 7 - 8, -14 - index * 27, (index % 4) * 3 - 4),
        ),
        at(
          204,
          -262,
          { turn: -5 },
          form(paper, 'M-70-12L60-24L84 8L-52 22z', { ink: 2.8, shade: 4 }),
          line('#c23a2b', 'M-14-10L28 10M26-14L-12 12', 7),
        ),
      ),
    },
    {
      name: 'trunk',
      joint: [0, 0],
      draw: all(
        form(fur1, '-110,-390 0,-430 110,-390 160,-270 170,-130 130,-30 0,0 -130,-30 -176,-130 -160,-270', {
          ink: 3.4,
          shade: 36,
          on: all(
            form(tiger, '20,-440! 60,-300! 30,-180! 70,-60! 60,20! 200,20! 200,-440!', { ink: 3, shade: 0 }),
            line(
              '#5a2a1c',
              '170,-300 120,-290 90,-304 / 180,-230 130,-220 96,-236 / 180,-160 130,-150 104,-166 / 170,-90 130,-86 106,-98',
              15,
            ),
            form(pale, '-90,-330 0,-360 60,-320 70,-180 40,-60 -40,-30 -110,-80 -120,-210', { ink: 2.6, shade: 0 }),
          ),
        }),
        // One foot is a duck's, one a horse's.
        form(bill, 'M-110-40L-200-14L-214 4L-180 0L-166 12L-140 0L-120 12L-84 0L-70-40z', { ink: 3, shade: 7 }),
        form(hoof, '60,-50! 130,-50! 150,0! 40,4!', { ink: 3, shade: 8 }),
      ),
    },
    {
      name: 'paw',
      joint: [-110, -300],
      draw: all(
        form(plum, '-110,-320,84 -180,-260,70 -170,-190,60', {
          ink: 3.2,
          shade: 14,
          on: patch(
            '#f6ead8',
            `${oval(-140, -300, 12)}${oval(-176, -260, 10)}${oval(-130, -260, 9)}${oval(-180, -216, 9)}`,
          ),
        }),
        form(plum, '-210,-180 -200,-210 -160,-214 -130,-194 -134,-160 -170,-146 -204,-156', { ink: 3.2, shade: 8 }),
        ...[-200, -178, -156].map(x => claw(x, -152, -150, 0.8)),
      ),
    },
    {
      name: 'tag',
      joint: [-20, -370],
      draw: all(
        cord('#c23a2b', '-110,-390 -30,-290 70,-390', 7),
        form(gold, 'M-96-296H40V-196H-96z', { ink: 3.2, shade: 9 }),
        form(paper, 'M-82-282H26V-210H-82z', { ink: 2.4, shade: 0 }),
        sign('名', -54, -246, 0.72),
        line('#c23a2b', '-14,-262 6,-268 12,-252 -2,-242 -2,-234 / -2,-222 -1,-221', 7),
      ),
    },
    {
      name: 'struck',
      parent: 'tag',
      joint: [-20, -370],
      hurt: 'appears',
      draw: line('#c23a2b', '-80,-272! 24,-222! / 24,-274! -78,-220!', 10),
    },
    {
      name: 'ear',
      joint: [-110, -580],
      draw: form(pink, '-130,-560! -180,-640 -190,-740 -150,-780 -110,-740 -86,-650 -70,-570!', {
        ink: 3.2,
        shade: 10,
        on: patch('#fff0ee', '-130,-580 -160,-660 -156,-740 -124,-720 -104,-640 -100,-580'),
      }),
    },
    {
      name: 'antler',
      joint: [70, -570],
      hurt: 'goes',
      draw: all(
        form(horn, '90,-650,24 140,-680,18 150,-730,0', { ink: 3, shade: 4 }),
        form(horn, '60,-560,34 84,-650,26 70,-720,20 90,-790,0', {
          ink: 3,
          shade: 7,
          folds: '54,-600 84,-606 / 68,-640 92,-642',
        }),
      ),
    },
    {
      name: 'head',
      joint: [-20, -400],
      draw: all(
        form(plum, '110,-520! 170,-580 240,-570 262,-500 220,-430 130,-430!', {
          ink: 3.2,
          shade: 12,
          folds: '150,-520 200,-530 220,-490',
        }),
        form(fur1, '-190,-480 -170,-580 -90,-630 20,-630 110,-580 140,-480 110,-390 20,-350 -80,-350 -166,-400', {
          ink: 3.4,
          shade: 30,
          on: all(
            form(tiger, '-20,-650! -40,-570! 0,-480! -30,-400! 0,-330! 160,-330! 160,-650!', { ink: 3, shade: 0 }),
            line('#5a2a1c', '70,-640 60,-590 / 110,-610 90,-570 / 150,-460 110,-456 / 146,-420 104,-420', 14),
          ),
        }),
        form(bill, '-210,-410 -160,-450 -90,-456 -40,-450 30,-456 70,-420 40,-380 -40,-366 -140,-364 -206,-384', {
          ink: 3.2,
          shade: 10,
          folds: '-196,-398 -120,-386 -40,-388 50,-410',
        }),
        patch('#7c4a1c', `${oval(-100, -434, 7, 5)}${oval(-60, -436, 7, 5)}`),
        line('#2a3f48', '-150,-560 -116,-574 -84,-564 / 4,-568 40,-580 72,-566', 9),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [-20, -400], draw: eyes },
    { name: 'wince', parent: 'head', joint: [-20, -400], hurt: 'appears', draw: wince(-110, -500, 43, fur1) },
  ],
};
