import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, fine, form, line, patch } from '../../ink/marks';
import { red } from '../../ink/stuffs';
import { boot, fluffy, round } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.tan;
const coat = shades(0x8aa4d4, 0x41609c, 0x1c2f5c);
const fur = shades(0xfff2d6, 0xdcbf92, 0x9c7a4e);
const felt = shades(0xd3b08a, 0x8f6a48, 0x523722);
const steel = shades(0xffffff, 0xcfdbe2, 0x7d93a3);
const melon = shades(0xb9e08a, 0x5aa04c, 0x225a34);
const pulp = shades(0xff9a84, 0xe4503f, 0xb02e2c);
const hair = shades(0xb98a62, 0x6f4930, 0x3a2318);
const swallow = shades(0x7f88a8, 0x353c5c, 0x161a30);

/** 燕归鸿 goes north each autumn and says to nobody whom he visits. The long blade is for foes, the short one for the melon. */
export const yanguihong: Hero = {
  face: [250, 216],
  idle: swinging(1.5, { flow: -4, offArm: -2 }, { y: 3, breath: 1, flow: 8, nod: 3, offArm: 6 }),
  limbs: [
    {
      name: 'back',
      joint: [300, 330],
      draw: all(
        form(red, '300,276 344,248 386,254 420,222 452,190! 444,222! 466,236! 428,270 390,294 346,286 306,316', {
          shade: 10,
          folds: '320,290 360,266 404,274 446,246 / 330,302 370,282 410,284',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [140, 424],
      draw: all(
        at(
          78,
          402,
          { turn: -2 },
          form(steel, 'M-9-34C-8-120-20-200-58-272C-14-240 14-170 12-34z', {
            shade: 'M-58-272C-20-220 0-140 2-30H30V-280z',
            shadeOpacity: 0.4,
            ink: 2.2,
          }),
          form(gold, oval(0, -32, 24, 9), { ink: 2.2, shade: 3 }),
          form(red, 'M-7-26H7L4 46H-10z', { ink: 2.2, shade: 4 }),
          line('#2a1f26', oval(-4, 56, 10), 8),
          line('#dfa944', oval(-4, 56, 10), 4),
        ),
        at(78, 402, { turn: 10, scale: 1.1 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [228, 334],
      draw: all(
        form(coat, '244,334,84 196,392,84 166,428,74 138,424,62!', {
          shade: 16,
          shine: '206,344 176,386 160,400 196,372',
          folds: '226,360 204,390 176,404 / 230,384 210,414 186,424',
        }),
        form(fur, fluffy('128,396 146,392 158,420 148,456 128,452 122,424', 15), { ink: 2.2, shade: 5 }),
      ),
    },
    {
      name: 'hindLeg',
      joint: [322, 560],
      draw: all(
        at(464, 850, { turn: -26 }, boot(felt)),
        form(coat, '312,550,100 356,640,90 402,736,70!', { shade: 16, folds: '340,600 370,640 390,690' }),
        form(fur, fluffy('362,728 420,704 440,722 434,742 380,764 364,750', 17), { ink: 2.2, shade: 5 }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [266, 560],
      draw: all(
        at(146, 858, { turn: 14 }, boot(felt)),
        form(coat, '270,550,100 216,640,92 182,736,70!', { shade: 16, folds: '250,600 220,640 200,690' }),
        form(fur, fluffy('146,722 156,712 214,730 218,748 206,758 150,742', 17), { ink: 2.2, shade: 5 }),
      ),
    },
    {
      name: 'skirt',
      joint: [290, 470],
      draw: all(
        form(coat, '228,466! 206,560 178,650! 220,664 258,648 292,664 332,646 378,668 430,640! 396,560 352,466!', {
          shade: '300,470 330,560 330,680 450,680 420,560 370,460',
          folds: '246,490 230,560 206,630 / 280,490 278,570 268,640 / 320,490 346,570 366,640',
        }),
        form(
          fur,
          fluffy(
            '176,640 216,650 258,636 292,650 332,634 378,654 424,628 438,646 380,678 332,660 292,676 258,660 218,676 174,662',
            20,
          ),
          {
            ink: 2.2,
            shade: 6,
          },
        ),
      ),
    },
    {
      name: 'chest',
      joint: [290, 470],
      draw: all(
        form(skin, '240,256 242,312 292,312 302,256', {
          ink: 2,
          shade: '236,250 310,250 296,290 250,296',
          shadeOpacity: 0.3,
        }),
        form(coat, '240,296 210,324 208,390 226,474! 354,474! 364,400 360,330 330,296', {
          hem: '268,310 276,390 262,474',
          hemWidth: 9,
          shade: '326,300 342,380 320,480 390,480 390,300',
          folds: '224,410 238,434 250,446 / 350,400 334,430 324,446',
        }),
        cord('#8f6a48', '346,318 300,400 230,462', 11),
        form(felt, '222,446 260,460 320,460 358,444 360,474 320,490 260,490 224,476', { shade: 8 }),
        form(gold, oval(280, 474, 17, 16), { ink: 2.2, shade: 4 }),
        round(
          428,
          520,
          form(melon, oval(0, 0, 82, 76), {
            shade: 20,
            shine: '-62,-20 -46,-48 -16,-62 -40,-38',
            on: line(
              '#225a34',
              '-40,-80! -58,-40 -50,0 -60,40 -40,80! / -10,-80! -20,-40 -8,0 -20,40 -8,80! / 26,-80! 20,-40 34,0 22,40 30,80! / 62,-70! 60,-30 70,0 60,40 62,70!',
              9,
            ),
          }),
          cord('#e9dfc6', '-82,-10 -30,20 30,20 82,-14', 4),
          cord('#e9dfc6', '-70,-40 -20,-14 40,50 50,62', 4),
          cord('#e9dfc6', '70,-40 20,-14 -40,50 -50,62', 4),
          cord('#e9dfc6', '-64,-48 -30,-76 -44,-110', 4),
          cord('#e9dfc6', '60,-50 10,-80 -44,-110', 4),
        ),
        form(red, '222,272 258,290 310,288 336,264 348,292 328,320 270,332 228,312', {
          shade: 7,
          folds: '234,290 270,308 324,294 / 244,306 284,318 316,310',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [414, 390],
      draw: all(
        at(
          470,
          372,
          { turn: 8 },
          form(steel, 'M-8-30L-8-96C-4-104 4-110 10-112L9-30z', { shade: 6, ink: 2.2 }),
          form(melon, 'M-54-104C-50-60 50-60 54-104z', { ink: 2.2, shade: 0 }),
          form(pulp, 'M-48-106C-42-70 42-70 48-106L38-122L26-114L16-126L4-116L-8-124z', { ink: 2, shade: 6 }),
          patch('#2a1f26', `${oval(-22, -94, 3, 5)}${oval(0, -88, 3, 5)}${oval(22, -94, 3, 5)}`),
          form(gold, 'M-15-34H16V-25H-15z', { ink: 2, shade: 0 }),
          form(felt, 'M-7-26H8V34H-7z', { ink: 2.2, shade: 4 }),
        ),
        at(470, 372, { isMirrored: true, scale: 1.1, turn: -10 }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [342, 336],
      draw: all(
        form(coat, '326,300 362,306 388,338 404,364! 426,412! 396,436 354,434 322,396 310,344', {
          shade: 16,
          shine: '346,314 372,334 388,358 360,340',
          folds: '334,350 352,384 380,398 / 366,424 390,410 404,396 / 328,370 336,396 352,414',
        }),
        form(fur, fluffy('398,366 416,356 428,378 424,414 408,424 394,398', 15), { ink: 2.2, shade: 5 }),
      ),
    },
    {
      name: 'head',
      joint: [272, 280],
      draw: at(
        250,
        216,
        { turn: -6, scale: 1.06 },
        form(swallow, '10,-76,16 50,-106,24 102,-154,0', { ink: 2.2, shade: 5, folds: '18,-84 50,-108 78,-132' }),
        form(swallow, '20,-66,16 72,-76,24 138,-100,0', { ink: 2.2, shade: 5, folds: '30,-70 72,-78 108,-90' }),
        faceAt(0, 0, {
          shape: 'long',
          skin,
          eyes: 'stern',
          iris: ['#3c3a2a', '#8a8a58'],
          brows: 'arched',
          browColor: '#4a2f22',
          nose: 'long',
          mouth: 'wry',
          age: 'tired',
        }),
        form(coat, '-48,-40 -40,-78 0,-98 40,-80 52,-40', { shade: 12, shine: '-34,-54 -24,-78 -4,-86 -18,-66' }),
        form(red, oval(-2, -100, 9), { ink: 2.2, shade: 3 }),
        form(hair, '36,-40 54,-20 54,20 42,46 36,10', { ink: 2, shade: 0 }),
        form(hair, '-46,14! -50,-20 -36,-34! -30,-14! -40,-4!', { ink: 2, shade: 0 }),
        form(coat, '36,-40! 64,-36 78,-4 76,36 56,44 44,20 44,-8', { shade: 6 }),
        form(fur, fluffy('58,-20 74,-14 84,10 82,40 60,50 46,34 50,6', 14), { ink: 2.2, shade: 6 }),
        form(fur, fluffy('-56,-50 -20,-64 24,-62 60,-46 58,-18 22,-32 -20,-32 -54,-18', 18), { ink: 2.2, shade: 6 }),
      ),
    },
  ],
  scene: fine(line('#9db2c4', '20,700 60,690 96,700 / 30,746 70,738 / 480,640 520,632 548,640', 5, 0.8)),
};
