/*
 * Builds the record of a bank of mist drifting round a peak, with the legs of those it carries off
 * sticking out. Head, arm and legs take the pose's `y` in full and so rise as one, while the lower
 * bank takes 0.6 of it and slides against the head. At `y` 12 and `flow` 7 the head moves 12 down
 * and 7 to the right, the lower bank 7.2 down and 9.8 to the left. This shear makes the cloud look
 * loose. The lids and the hurt `gap` are children of the head and drift with it.
 */
import { blinking } from '../../figures/poses';
import { eye } from '../../ink/beast';
import { faceAt } from '../../ink/face';
import { pine, temple, wince } from '../../ink/giants';
import { all, at, cord, flat, form, glow, line, type Part } from '../../ink/marks';
import { fluffy } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, type Shades, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Tones of the large cloud that is the head, and of its lids and wince, so that a shut eye melts
 * into the cloud.
 */
const mist = shades(0xffffff, 0xdfe6f6, 0x9aa6d0);
const veil = shades(0xf6f4ff, 0xc9cdea, 0x8088bc);
/**
 * Paints the peak, and also the torn hole that appears when the creature is hurt, so the hole
 * looks like a view through to the mountain. The hole is a child of the head, though, and travels
 * with the cloud and not with the peak. The worried face at 152, -344 and its dark hair lie inside
 * it in fixed numbers, so the three must be moved together.
 */
const rock = shades(0x9db6b4, 0x4f7478, 0x213c4c);
const cloth = shades(0xf0a08a, 0xc2523e, 0x782430);
/**
 * Clothes of the one held in the arm; the pair in the `legs` limb wear `cloth`. `taken` has no way
 * to mirror, so this one is drawn at 0, 0 with turn 200, nearly upside down, and an outer `at`
 * supplies both the mirroring and the place.
 */
const blue = shades(0x9db8e0, 0x4a6ca8, 0x24386c);
const stocking = shades(0xffffff, 0xf2ecdc, 0xc4b8a4);
/**
 * Pale line for everything made of vapour, in place of the default outline. It sets no shade, so
 * each form adds its own, from 0 in the gap to 34 on the head. Spread it first: the head's `ink:
 * 3` replaces the 2.6 only because it comes later. `as const` keeps the values as read-only
 * literals.
 */
const soft = { line: '#7f8bb8', ink: 2.6 } as const;

/**
 * Stands in the head's drawing and again as the `lids` limb, so one edit moves both. The wince is
 * centred on the first eye, -112, -510, with 33 against 30, and must be shifted along with it.
 */
const eyes = all(
  eye(-112, -510, 30, { white: '#fbfbff', iris: '#6a78c0', pupil: 0.28, look: [-0.2, 0.45], lid: mist, drop: 0.56 }),
  eye(-14, -514, 36, { white: '#fbfbff', iris: '#6a78c0', pupil: 0.26, look: [-0.2, 0.45], lid: mist, drop: 0.56 }),
);

/** Somebody who should have tied his shoes. */
const taken = (x: number, y: number, turn: number, of: Shades, lace: string): Part =>
  at(
    x,
    y,
    { turn },
    form(of, '-40,10! -34,-40 -20,-64! 26,-60! 40,-20 44,10!', { ink: 3, shade: 9 }),
    form(stocking, '2,-40,50 0,-100,42 4,-146,38', { ink: 3, shade: 9, folds: '-14,-80 4,-74 / -16,-110 2,-104' }),
    cord('#c23a2b', lace, 5),
    form(of, '26,-136! 30,-164 10,-186 -40,-190 -84,-184 -96,-164 -70,-150 -30,-146 -16,-134!', { ink: 3, shade: 8 }),
    line('#fff6dc', '-92,-180 -40,-194 10,-190', 7),
  );

/** 半山雾 goes up in the morning and down in the evening. On her way she takes a disciple or two with untied laces. */
export const banshanwu: Creature = {
  build: 'spirit',
  scale: 0.3,
  face: [-62, -490],
  near: 1.25,
  // Rises and sinks round the peak.
  idle: blinking(5, { y: -4, flow: -7 }, { y: 12, flow: 7, breath: 1 }),
  joints: {
    ...heavy(0.2, 'peak'),
    'lower.x': ({ flow }) => -flow * 1.4,
    'lower.y': ({ y }) => y * 0.6,
    'legs.angle': ({ flow, breath }) => flow * 0.5 + breath * 3,
    'legs.y': ({ y }) => y,
    'head.y': ({ y }) => y,
    'head.x': ({ flow }) => flow,
    'head.angle': ({ nod, lean }) => nod + lean * 0.2,
    'arm.y': ({ y }) => y,
    'arm.angle': ({ x, flow }) => flow * 0.6 - x * 0.6,
  },
  limbs: [
    {
      name: 'peak',
      joint: [0, 0],
      draw: all(
        form(
          rock,
          '-230,0! -180,-130 -110,-230! -80,-380 -10,-520! 20,-660 80,-770! 120,-680 150,-540! 190,-420 200,-280! 250,-130 270,0!',
          {
            ink: 3.2,
            shade: '80,-780 90,-600 60,-400 110,-200 60,10! 300,10! 300,-780!',
            folds: '60,-700 50,-640 66,-600 / 120,-560 130,-500 120,-460 / 160,-360 170,-300 / -100,-180 -80,-140',
          },
        ),
        pine(126, -640, 0.8),
        pine(170, -500, 0.9),
        pine(40, -690, 0.6),
        temple(206, -250, 0, 0.6),
      ),
    },
    {
      name: 'legs',
      joint: [180, -420],
      draw: all(
        taken(226, -520, 14, cloth, '-40,-150 -70,-110 -50,-80 -76,-40'),
        taken(176, -540, -16, cloth, '-40,-150 -80,-130 -70,-90 -100,-70'),
      ),
    },
    {
      name: 'lower',
      joint: [0, -100],
      draw: all(
        form(
          veil,
          '-300,-190! -230,-150 -150,-190 -30,-200 70,-160 150,-180 240,-150 270,-90 220,-60 300,-30! 220,0 110,-16 0,4 -110,-14 -210,-4 -280,-50 -260,-120',
          { ...soft, shade: 20 },
        ),
        line(
          '#8f9ac8',
          '-190,-80 -150,-110 -110,-84 -130,-64 / 60,-70 110,-110 160,-80 130,-56 / -40,-60 0,-40 50,-44',
          5,
          0.7,
        ),
      ),
    },
    {
      name: 'head',
      joint: [0, -380],
      draw: all(
        form(
          mist,
          '-262,-420 -246,-530 -180,-620 -80,-656 20,-630 90,-560 180,-540 290,-590! 262,-510 180,-470 230,-450 300,-470! 286,-390 220,-370 270,-330 290,-270! 200,-250 110,-270 30,-222 -90,-206 -200,-246 -268,-330',
          {
            ...soft,
            ink: 3,
            shade: 34,
          },
        ),
        form(veil, '-190,-610! -160,-690 -80,-720 0,-700 40,-640! -20,-660 -60,-640 -80,-610! -110,-640 -150,-640', {
          ...soft,
          shade: 10,
        }),
        form(veil, '-100,-700 -120,-760 -70,-790 -20,-764 -30,-710 -64,-690', {
          ...soft,
          shade: 10,
          folds: 'M-70-730C-90-740-80-764-62-760C-40-752-46-722-70-716',
        }),
        cord('#e9bf5e', '-150,-760 10,-690', 6),
        form(gold, oval(-158, -764, 26), { ink: 2.8, shade: 8 }),
        glow(0xff9aa8, -146, -456, 34, 0.6),
        glow(0xff9aa8, 36, -456, 38, 0.6),
        line('#4a5590', '-96,-426 -66,-414 -36,-426', 7),
        line('#6a76b0', '-150,-576 -112,-588 -80,-576 / -44,-580 -10,-594 26,-580', 8),
        line(
          '#8f9ac8',
          '90,-400 130,-430 170,-406 150,-376 / -190,-330 -140,-300 -70,-310 / 20,-290 80,-270 140,-300',
          5,
          0.7,
        ),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [0, -380], draw: eyes },
    {
      name: 'gap',
      parent: 'head',
      joint: [0, -380],
      hurt: 'appears',
      draw: all(
        wince(-112, -510, 33, mist),
        form(rock, fluffy('90,-330 100,-390 160,-410 210,-370 200,-310 140,-290', 34), { ...soft, shade: 0 }),
        faceAt(152, -344, { shape: 'round', eyes: 'wide', brows: 'worried', nose: 'button', mouth: 'shout' }, 0, 0.8),
        form(flat(0x2f2630), '108,-366! 116,-400 150,-412 186,-396 194,-362! 150,-382', { ink: 2, shade: 0 }),
        form(flat(0x2f2630), oval(152, -418, 15), { ink: 2, shade: 0 }),
      ),
    },
    {
      name: 'arm',
      joint: [-150, -330],
      draw: all(
        at(-206, -262, { isMirrored: true }, taken(0, 0, 200, blue, '-40,-150 -10,-190 -30,-220 0,-250')),
        form(
          veil,
          '-120,-370! -200,-390 -270,-350 -290,-270! -250,-290 -230,-250! -200,-290 -170,-250! -140,-280 -100,-270',
          { ...soft, shade: 14, folds: '-170,-350 -210,-330 -236,-290 / -150,-330 -180,-310 -196,-280' },
        ),
      ),
    },
  ],
};
