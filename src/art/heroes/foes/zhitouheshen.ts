/*
 * Builds a river god from flat ink shapes and exports him as a Hero record. Colour ramps feed the
 * builders, which turn coordinate strings into Parts, and the record arranges these as limbs, from
 * the streams behind him to the head in front. The big die and the head are built twice, calm for
 * draw and damaged for hurt; the other limbs have one drawing. It runs while the module loads, so
 * palettes and builders must stand above the record that calls them.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { laid, palm } from '../../ink/hands';
import { all, at, cord, form, type Part, patch } from '../../ink/marks';
import { linen } from '../../ink/stuffs';
import { boot, collar, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = shades(0xc8d8f6, 0x8aa0d2, 0x50649c);
const robe = shades(0xf4a48a, 0xc4553c, 0x722820);
const water = shades(0xd2f4fa, 0x6cbcd6, 0x2c7498);
const bone = shades(0xffffff, 0xf4ecdc, 0xc4b49c);
/**
 * Darker than bone, for the face of the big die that turns away. Front, top and side meet at
 * 440,600, and that corner is written out in three strings; move it in one alone and the faces no
 * longer join.
 */
const side = shades(0xe6dcc8, 0xcdbfa4, 0x9a8a70);
/**
 * Colours the mane, the goatee and the front locks. Its middle value is repeated by hand as the
 * brow colour, '#323e74', so a new tint has to be entered in both places.
 */
const hair = shades(0x6a7ab4, 0x323e74, 0x181e42);
const leather = shades(0x7a84a4, 0x3c4666, 0x1c2238);
/**
 * A string, because patch and cord take a CSS colour where shades takes numbers. The calm front of
 * the big die gets six pips in it: columns at x 150 and 390, rows at y 660, 736 and 812, joined
 * into one path.
 */
const INK = '#2f2a3a';
/**
 * Besides the small dice, this marks the single pip of radius 36 that replaces the six once the
 * big die cracks, so a hit turns his throw from six to one.
 */
const RED = '#c23a2b';

/** It decides where the river runs next year; those below it have bought some, too. */
const die = (isCracked: boolean): Part =>
  all(
    form(bone, '96,600! 160,540! 500,540! 440,600!', { shade: 0 }),
    form(side, '440,600! 500,540! 506,800! 444,868!', { shade: 0 }),
    form(bone, '100,600! 440,600! 444,868! 96,868!', { shade: 16 }),
    patch(INK, `${oval(478, 620, 8, 17)}${oval(472, 702, 8, 17)}${oval(468, 786, 8, 17)}`),
    isCracked
      ? all(patch(RED, oval(270, 790, 36)), cord(INK, '150,600! 190,680! 160,740! 220,800! 200,868!', 4))
      : patch(
          INK,
          [
            [150, 660],
            [390, 660],
            [150, 736],
            [390, 736],
            [150, 812],
            [390, 812],
          ]
            .map(([x, y]) => oval(x, y, 22))
            .join(''),
        ),
  );

/**
 * Body and pips share a local frame with its origin in the middle of the die, so they move and
 * turn together. The body spans -24 to 24 both ways, and the pips, passed as path text, have to
 * fit inside: one at 9,9 with radius 5.5 reaches 14.5.
 */
const small = (x: number, y: number, turn: number, pips: string): Part =>
  at(
    x,
    y,
    { turn },
    form(bone, 'M-24-18Q-24-24-18-24H18Q24-24 24-18V18Q24 24 18 24H-18Q-24 24-24 18z', { ink: 2.2, shade: 5 }),
    patch(RED, pips),
  );

/**
 * Drawn around the middle of the face and then moved to 288,226, so a horn tip at y -164 lands
 * near y 29 after scaling by 1.2, before the turn. Horns and mane come ahead of the face and the
 * locks and gold band after it; swapping them would bury the features or lose the fringe. Being
 * hurt changes only the tilt, eyes, brows and mouth.
 */
const head = (isHurt: boolean): Part =>
  at(
    288,
    226,
    { scale: 1.2, turn: isHurt ? 6 : -6 },
    form(gold, '30,-56,26 66,-84,22 84,-124,16 76,-164,0', { shade: 6, folds: '44,-60 56,-82 / 60,-84 72,-104' }),
    form(gold, '-26,-58,26 -58,-90,22 -70,-130,16 -58,-166,0', {
      shade: 5,
      folds: '-38,-66 -52,-84 / -52,-92 -66,-106',
    }),
    form(hair, '34,-50,44 74,-40,50 100,0,44 110,60,30 140,96,0', { shade: 10, folds: '60,-50 94,0 104,50' }),
    faceAt(0, 0, {
      shape: 'square',
      skin,
      eyes: isHurt ? 'wide' : 'laughing',
      iris: ['#7a5a14', '#e0b84c'],
      brows: isHurt ? 'worried' : 'angry',
      browColor: '#323e74',
      nose: 'bridge',
      mouth: isHurt ? 'gritted' : 'laugh',
      beard: 'goatee',
      hair,
      blush: 0,
      hasEar: true,
    }),
    form(
      hair,
      '-46,18! -60,-4 -54,-20! -70,-40 -52,-50! -52,-74 -28,-72! -8,-92 10,-78! 32,-90 42,-68! 66,-66 60,-40! 72,-20 60,0 54,26! 46,4 42,-16! 26,-36 10,-22! -4,-42 -16,-26! -30,-36 -40,-10!',
      { shade: '22,-86 46,-48 46,40 90,40 90,-84', folds: '-8,-34 -10,-52 / 16,-30 20,-50 / -32,-32 -34,-48' },
    ),
    form(gold, '-50,-38 -20,-52 24,-52 58,-34 58,-24 24,-42 -20,-42 -50,-28', { ink: 2, shade: 3 }),
  );

/** 掷骰河神 throws for the bed of his river, once a year. It came up six three hundred times; he swears that it is luck. */
export const zhitouheshen: Hero = {
  face: [288, 228],
  idle: swinging(1.4, { arm: -4, lean: -1 }, { arm: 8, lean: 2, nod: -5, breath: 1, stride: 5, flow: 6 }),
  limbs: [
    {
      name: 'back',
      joint: [300, 500],
      draw: all(
        form(water, '60,800,0 30,700,50 70,600,62 130,500,50 110,400,46 170,310,40 260,300,30', {
          hem: '10,720 60,600 100,500 90,400 160,300',
          hemColor: '#ffffff',
          hemWidth: 7,
          shade: 12,
          folds: '60,680 100,580 130,500 / 120,440 140,370',
        }),
        form(water, '330,300,30 420,290,44 490,350,52 470,450,52 520,530,50 548,640,0', {
          hem: '340,286 430,270 510,340',
          hemColor: '#ffffff',
          hemWidth: 7,
          shade: 12,
          folds: '400,300 460,350 450,430 / 480,470 520,560',
        }),
      ),
    },
    { name: 'skirt', joint: [270, 866], draw: die(false), hurt: die(true) },
    {
      name: 'hindLeg',
      joint: [340, 580],
      draw: all(
        at(368, 792, { scale: 0.96, turn: -6 }, boot(leather)),
        form(linen, '320,560,92 374,580,92 370,690,74!', { shade: 14, folds: '350,560 376,590 380,640' }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [230, 580],
      draw: all(
        at(206, 800, { scale: 0.96 }, boot(leather)),
        form(linen, '260,560,92 208,580,92 206,696,74!', { shade: 14, folds: '240,570 206,600 200,650' }),
      ),
    },
    {
      name: 'chest',
      joint: [288, 560],
      draw: all(
        form(robe, '200,490! 176,560 170,624! 214,640 250,622 290,642 330,622 370,640 410,618! 398,560 376,490!', {
          hem: '170,624! 214,640 250,622 290,642 330,622 370,640 410,618!',
          shade: 14,
          folds: '220,550 214,590 212,620 / 356,550 366,590 370,616',
        }),
        throat(skin, 292, 342, 1.1),
        form(robe, '246,326 204,344 196,400 210,450 214,516! 364,516! 370,450 386,400 378,344 338,324 292,394!', {
          shade: '344,330 360,420 336,520 400,520 396,350',
          folds: '214,450 230,474 250,484 / 366,450 350,474 334,484',
        }),
        at(292, 342, { scale: 1.05 }, collar(linen, '#dfa944', 150)),
        form(gold, '206,496 290,512 370,496 372,526 290,544 206,526', { shade: 7 }),
      ),
    },
    {
      name: 'hand',
      joint: [152, 410],
      draw: all(
        small(64, 330, -18, oval(0, 0, 9)),
        small(118, 262, 14, `${oval(-9, -9, 5.5)}${oval(9, 9, 5.5)}${oval(9, -9, 5.5)}${oval(-9, 9, 5.5)}`),
        small(34, 236, 34, `${oval(-9, 9, 5.5)}${oval(9, -9, 5.5)}${oval(0, 0, 5.5)}`),
        at(96, 404, { scale: 1.16 }, palm(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [226, 362],
      draw: all(
        form(robe, '228,362,80 184,436,84 156,416,70!', { shade: 14, folds: '210,390 186,430 188,460' }),
        form(gold, '164,432,74! 148,410,68!', { ink: 2.2, shade: 4 }),
      ),
    },
    { name: 'offHand', joint: [430, 520], draw: at(424, 552, { scale: 1.1, turn: -6 }, laid(skin)) },
    {
      name: 'offArm',
      joint: [358, 362],
      draw: all(
        form(robe, '356,362,80 424,430,84 432,506,72!', {
          shade: 16,
          folds: '390,380 420,420 430,460 / 396,420 416,450',
        }),
        form(gold, '432,490,76! 430,518,70!', { ink: 2.2, shade: 4 }),
      ),
    },
    { name: 'head', joint: [292, 304], draw: head(false), hurt: head(true) },
  ],
};
