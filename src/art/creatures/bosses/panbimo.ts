/*
 * Describes a boss on stilts with a feather fan, stacked hats, a lantern and a tall pole, as a
 * data object built at load. The fan is listed first and so lies behind the rest. Breath moves
 * trunk and fan by the same 10, which keeps them together, and the head by 6. The hats hang from
 * the head and the crown from the hats, so a nod reaches both, but the hats partly turn against
 * it: nod -4 with flow -2 gives -4 for the head and 0.8 for the hats. The stilts take stride with
 * opposite signs.
 */
import { eye } from '../../ink/beast';
import { wince } from '../../ink/giants';
import { fist } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { shoe } from '../../ink/wear';
import { each, oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * For the head, the hands, the lids and the wince. The fist is listed after the pole, and the
 * other hand after the lantern and its cord, so the fingers close over what they hold. The eyes
 * read this at load, so it has to come before them.
 */
const skin = shades(0xd4f0a0, 0x82b04c, 0x3c6432);
/**
 * Covers the trunk, the sleeves and the short legs on the stilts, and is handed to the shoes. The
 * trunk's scalloped lower edge is written twice, in the outline and as the hem from 170,-180 to
 * -160,-184, so change both. The gold discs on it alternate between -248 and -236 by index % 2,
 * while their cords are typed by hand to end at -268 and -256. A moved disc needs its cord moved
 * too.
 */
const robe = shades(0xb79aec, 0x6a48ac, 0x30205e);
/**
 * For the stilts, the straw hat and the pole. The stilts run from -330 to 0, and the trunk, listed
 * after them, covers their tops. Their joints lie on the middle line of the shafts, at x -52 and
 * 128, so keep the two in step. The pole's marks are 30 apart, 26 long where the index divides by
 * 4 and 14 elsewhere.
 */
const bamboo = shades(0xf6e3a0, 0xcda24e, 0x86602c);
/**
 * For the shoes, the middle hat and the stone in the crown. The hat's brim ends at -576, just
 * below the cap's top at -580, so no gap opens between them. The straw hat overlaps this one in
 * the same way, with its brim ends at -636 against a top of -650.
 */
const red = shades(0xf28a68, 0xc23a30, 0x701a24);
/**
 * For the lowest hat, the one on the head itself. The others are stacked at fixed heights, so a
 * change to its height means shifting them and the crown. The crown is a separate limb marked
 * 'goes', and the straw hat beneath it is drawn whole up to its peak at -720, so the stack still
 * looks complete without the crown.
 */
const cap = shades(0x7d88b4, 0x37427c, 0x1a2046);
/**
 * For the feathers of the fan. All four are in one limb, so they spread as one: breath at 1 gives
 * a width of 1.08, and aura at 1 as well gives 1.18.
 */
const peacock = shades(0x8fe0c4, 0x2c9088, 0x134858);

/**
 * The same part serves the head and the lids limb, so the lids match the open eyes. Both eyes
 * share one sideways look. The wince is set by hand on the second eye, at 30, -434, with 48
 * against 44, and has to follow if that eye is moved or enlarged.
 */
const eyes = all(
  eye(-88, -432, 38, {
    white: '#fffbe0',
    iris: '#b8542c',
    pupil: 0.26,
    look: [-0.55, 0.2],
    lid: skin,
    drop: 0.42,
    slant: 12,
  }),
  eye(30, -434, 44, {
    white: '#fffbe0',
    iris: '#b8542c',
    pupil: 0.24,
    look: [-0.55, 0.2],
    lid: skin,
    drop: 0.42,
    slant: -10,
  }),
);

/**
 * Draws one feather up from a root at 40, -330 that all of them share, so different turns make a
 * fan. The eye spot follows long: at 300 the widest point is at -260, the gold oval at -264, the
 * blue one at -268 and the tip at -300. Keep long above 80, or the widest point falls short of the
 * middle one at half the length and the shape folds back. The fan lists the shorter outer feathers
 * first, so the two of 390 lie over them.
 */
const plume = (turn: number, long: number): Part =>
  at(
    40,
    -330,
    { turn },
    form(peacock, `0,0,14 0,${-long / 2},26 0,${-long + 40},64 0,${-long},20`, { ink: 2.8, shade: 8 }),
    form(gold, oval(0, -long + 36, 20, 24), { ink: 2, shade: 0 }),
    patch('#2a3a8c', oval(0, -long + 32, 10, 13)),
  );

/** 攀比魔 has whatever you have, only a little larger. It stands on stilts, in case you are tall. */
export const panbimo: Creature = {
  build: 'spirit',
  scale: 0.315,
  face: [-20, -420],
  // Looks across, and stretches.
  idle: {
    moments: [
      [0, {}],
      [1, { nod: -4, flow: -2 }],
      [1.7, { nod: -4, lids: 1 }],
      [1.8, { nod: -4 }],
      [2.2, { breath: 1, nod: 2, flow: 5 }, 'quadOut'],
      [3.4, { breath: 1, nod: 2, flow: 3 }],
      [3.8, {}],
    ],
  },
  joints: {
    ...heavy(0.4),
    'stilt.angle': ({ stride, lean }) => stride * 0.3 - lean * 0.1,
    'farStilt.angle': ({ stride, lean }) => -stride * 0.3 - lean * 0.1,
    'trunk.y': ({ breath }) => 10 * breath,
    'fan.y': ({ breath }) => 10 * breath,
    'fan.scaleX': ({ breath, aura }) => 1 + 0.08 * breath + 0.1 * aura,
    'head.y': ({ breath }) => 6 * breath,
    'head.angle': ({ nod }) => nod,
    'hats.angle': ({ flow, nod }) => flow * 0.8 - nod * 0.6,
    'arm.angle': ({ x, nod }) => nod * 0.3 - x * 0.6,
    'offArm.angle': ({ offArm, flow }) => flow + offArm * 0.15,
  },
  limbs: [
    {
      name: 'fan',
      joint: [40, -300],
      draw: all(plume(-70, 300), plume(66, 270), plume(-48, 390), plume(40, 390)),
    },
    {
      name: 'farStilt',
      joint: [128, -300],
      draw: all(
        form(bamboo, 'M115-330H141V0H115z', { ink: 3, shade: 7, folds: 'M115-250H141M115-70H141' }),
        form(robe, '94,-220,52 92,-170,40', { ink: 3, shade: 8 }),
        at(98, -124, { scale: 0.86 }, shoe(red, robe, 34)),
        form(gold, 'M36-128H146V-108H36z', { ink: 2.8, shade: 4 }),
      ),
    },
    {
      name: 'stilt',
      joint: [-52, -300],
      hurt: 10,
      draw: all(
        form(bamboo, 'M-65-330H-39V0H-65z', { ink: 3, shade: 7, folds: 'M-65-250H-39M-65-70H-39' }),
        form(robe, '-86,-220,52 -88,-170,40', { ink: 3, shade: 8 }),
        at(-82, -124, { scale: 0.86 }, shoe(red, robe, 34)),
        form(gold, 'M-144-128H-34V-108H-144z', { ink: 2.8, shade: 4 }),
      ),
    },
    {
      name: 'trunk',
      joint: [0, -200],
      draw: all(
        form(
          robe,
          '-120,-330! 120,-330! 160,-250 170,-180! 110,-160 60,-184! 10,-156 -40,-184! -90,-158 -160,-184! -156,-250',
          {
            ink: 3.4,
            shade: 30,
            hem: '170,-180! 110,-160 60,-184! 10,-156 -40,-184! -90,-158 -160,-184!',
            hemWidth: 16,
            folds: '-60,-280 -80,-220 / 70,-280 90,-220',
          },
        ),
        form(gold, [-74, -30, 16, 62].flatMap((x, index) => [oval(x, -248 + (index % 2) * 12, 19)]).join(''), {
          ink: 2.6,
          shade: 6,
        }),
        cord('#c23a2b', '-74,-286 -74,-268 / -30,-282 -30,-256 / 16,-286 16,-268 / 62,-282 62,-256', 7),
      ),
    },
    {
      name: 'offArm',
      joint: [140, -300],
      draw: all(
        form(robe, '110,-310,70 180,-280,66 216,-310,58', { ink: 3.2, shade: 12 }),
        cord('#8a5a34', '214,-324 216,-250', 7),
        form(gold, 'M150-250H284L268-276H166z', { ink: 3, shade: 6 }),
        form(shades(0xfffbe0, 0xffd56a, 0xe88a34), '156,-250! 280,-250! 290,-150 274,-60! 162,-60! 146,-150', {
          ink: 3.2,
          shade: 12,
          on: patch('#fff8d0', '216,-76 184,-110 190,-160 216,-216! 240,-160 250,-110', 0.9),
          folds: '186,-250 180,-150 190,-60 / 250,-250 256,-150 246,-60',
        }),
        form(gold, 'M160-62H276L266-36H170z', { ink: 3, shade: 6 }),
        cord('#c23a2b', '218,-36 220,0', 8),
        form(skin, '192,-330 214,-344 240,-332 242,-308 220,-296 196,-304', { ink: 3, shade: 6 }),
      ),
    },
    {
      name: 'head',
      joint: [0, -320],
      draw: all(
        form(skin, '150,-440! 210,-480 246,-470! 220,-400 150,-380!', { ink: 3, shade: 10 }),
        form(skin, '-160,-440! -210,-490 -246,-484! -230,-410 -160,-380!', { ink: 3, shade: 8 }),
        form(skin, '-172,-420 -150,-500 -70,-536 60,-536 144,-500 166,-420 140,-340 60,-294 -70,-292 -146,-336', {
          ink: 3.4,
          shade: 30,
        }),
        form(skin, '-60,-430! -90,-390 -96,-366 -60,-354 -24,-362 -22,-390!', { ink: 3, shade: 8 }),
        line('#2a1f26', '-94,-318 -50,-334 0,-332 50,-312', 9),
        line('#4c7434', '-140,-390 -120,-380 -100,-384 / 70,-384 90,-376 110,-384', 5),
        form(gold, oval(-236, -396, 18) + oval(232, -388, 20), { ink: 2.8, shade: 5 }),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [0, -320], draw: eyes },
    { name: 'wince', parent: 'head', joint: [0, -320], hurt: 'appears', draw: wince(30, -434, 48, skin) },
    {
      name: 'brows',
      parent: 'head',
      joint: [0, -320],
      draw: patch(
        '#2c4a2c',
        '-140,-486! -110,-500 -60,-480 -46,-466! -80,-474 -120,-474! -14,-470! 20,-500 60,-506 96,-486! 60,-490 20,-478!',
      ),
    },
    {
      name: 'hats',
      parent: 'head',
      joint: [0, -510],
      draw: all(
        form(cap, '-130,-500! -110,-560 -60,-580 60,-580 112,-560 134,-500! 0,-520', {
          ink: 3.2,
          shade: 12,
          hem: '-130,-500! 0,-520 134,-500!',
          hemWidth: 12,
        }),
        form(red, '-150,-576! -120,-630 -60,-650 70,-650 130,-630 160,-576! 0,-560', {
          ink: 3.2,
          shade: 12,
          hem: '-150,-576! 0,-560 160,-576!',
          hemWidth: 12,
        }),
        form(bamboo, '-200,-636! -100,-690 0,-720 110,-690 214,-636! 100,-630 0,-626 -100,-630', {
          ink: 3.2,
          shade: 12,
          folds: '0,-716 -110,-636 / 0,-716 0,-630 / 0,-716 110,-636',
        }),
      ),
    },
    {
      name: 'best',
      parent: 'hats',
      joint: [0, -700],
      hurt: 'goes',
      draw: all(
        form(gold, '-96,-700! -120,-780! -60,-746! 4,-806! 66,-748! 128,-784! 104,-700! 0,-684', {
          ink: 3.4,
          shade: 12,
        }),
        form(red, oval(4, -724, 14), { ink: 2.6, shade: 4 }),
      ),
    },
    {
      name: 'arm',
      joint: [-120, -300],
      draw: all(
        form(robe, '-100,-310,74 -180,-270,70 -230,-290,60', { ink: 3.2, shade: 12 }),
        form(bamboo, 'M-266-560H-228V-60H-266z', {
          ink: 3.2,
          shade: 7,
          folds: each(16, index => `M-266 ${-540 + index * 30}h${index % 4 ? 14 : 26}`),
        }),
        at(-246, -300, { scale: 1.8 }, fist(skin)),
      ),
    },
  ],
};
