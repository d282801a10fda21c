import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, grip } from '../../ink/hands';
import { all, at, cord, fine, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { collar } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.fair;
const white = shades(0xffffff, 0xf8f1ee, 0xd6c0c8);
const veil = shades(0xffffff, 0xf7e3e4, 0xd9aebd);
const pink = shades(0xfff6f4, 0xf9c2cf, 0xdc7f9c);
const rose = shades(0xf6a8b8, 0xd2607c, 0x873250);
const leaf = shades(0xc0dfae, 0x6da67c, 0x2f6250);
const hair = shades(0x6f6880, 0x37323f, 0x18151f);
const bandit = shades(0xffdcb4, 0xe6ad7c, 0xb4754c);
const fur = shades(0xa98468, 0x6e4c3a, 0x3c2822);

const petal = (x: number, y: number, turn: number, scale: number): Part =>
  at(
    x,
    y,
    { turn, scale },
    form(pink, 'M0 0C-48-20-66-84-2-146C62-84 48-20 0 0z', {
      ink: 2.2,
      shade: 0,
      on: patch('#ef8aa6', 'M-60-150V-88Q0-136 60-88V-150z', 0.6),
      folds: 'M0-16L-2-108M-8-18Q-24-52-24-88M8-18Q22-52 22-88',
    }),
  );

const blossom = (scale: number): Part => all(...[-74, 74, -46, 46, -20, 20, 0].map(turn => petal(0, 0, turn, scale)));

/** He came to rob her. She asked whether it hurts. */
const weeper: Part = all(
  form(fur, '2,868! 8,806 36,782 92,782 122,806 130,868!', { shade: 12, folds: '30,820 34,850 / 100,820 98,850' }),
  form(bandit, oval(64, 742, 44, 42), { shade: 10 }),
  form(
    hair,
    '20,748! 8,764 22,770 16,790! 40,786 48,806! 66,794 84,806! 92,786 114,788! 108,768 120,758! 108,744! 98,764 64,770 32,764!',
    {
      ink: 2,
      shade: 0,
    },
  ),
  patch('#7c2420', oval(64, 772, 17, 10)),
  form(rose, '18,732! 22,704 62,692 104,704 110,732! 64,720!', { ink: 2.2, shade: 6 }),
  form(rose, '104,712! 132,700! 128,722! 140,738! 108,726!', { ink: 2, shade: 0 }),
  line('#2a1f26', '34,742 44,736 54,744 / 76,744 86,736 96,742', 3.4),
  patch('#8fd0ea', 'M38 746q8 2 12 0q-1 22-8 44q-8-20-4-44zM80 746q8 2 12 0q5 24-4 44q-7-22-8-44z'),
  form(white, '112,790! 96,806 92,834! 112,828 124,846! 136,826 152,830! 144,802 132,788!', { ink: 2, shade: 5 }),
  form(bandit, oval(122, 792, 17, 14), { ink: 2.2, shade: 4, folds: '114,784 112,796 / 123,782 122,796' }),
);

/** 净莲 never asks whether somebody is good or bad, only whether it hurts. That is where most villains begin to weep; she brings handkerchiefs. */
export const jinglian: Hero = {
  face: [274, 246],
  idle: swinging(3.6, { y: -1, flow: -2 }, { y: 9, breath: 1.2, nod: -2, arm: 3, offArm: 3, flow: 4 }),
  limbs: [
    {
      name: 'tresses',
      joint: [276, 298],
      draw: all(
        glow(0xffe2e2, 270, 220, 200, 0.8),
        form(
          veil,
          '276,104 230,120 206,176 200,260 188,330 160,392 132,436! 176,436 200,460! 360,460! 384,436 424,436! 394,392 364,330 354,260 348,176 322,118',
          {
            hem: true,
            hemColor: '#d2607c',
            hemWidth: 11,
            shade: 20,
            folds: '200,320 182,380 164,424 / 358,320 378,380 396,424',
          },
        ),
      ),
    },
    {
      name: 'skirt',
      joint: [280, 840],
      draw: all(
        form(leaf, '64,846 150,828 280,824 410,828 500,846 470,862 380,868 280,870 170,868 90,862', { shade: 7 }),
        ...[-42, 42].map(turn => petal(280, 836, turn, 1.5)),
        ...[-69, 69].map(turn => petal(280, 826, turn, 1.78)),
        form(
          white,
          '228,496! 190,540 128,606 86,662 96,706 160,728 280,736 400,728 464,706 474,662 432,606 372,540 334,496!',
          {
            hem: '86,662 96,706 160,728 280,736 400,728 464,706 474,662',
            hemColor: '#d2607c',
            hemWidth: 15,
            shade: '340,500 400,600 380,700 300,760 500,760 500,560',
            shine: '170,566 116,620 100,670 140,620',
            folds: '236,540 184,596 124,650 / 330,540 376,596 436,650 ',
          },
        ),
        form(white, '476,656 400,658 300,684 196,716! 212,738! 300,742 410,734 470,712 488,686', {
          hem: '196,716! 212,738!',
          hemColor: '#d2607c',
          hemWidth: 16,
          shade: 12,
          folds: '450,676 380,684 310,704 / 440,704 380,714',
        }),
        form(skin, '204,712! 176,702 150,708 146,722 170,734 208,738!', {
          ink: 2,
          shade: 4,
          folds: '152,712 160,716 / 152,720 160,723',
        }),
        form(rose, '262,500! 254,590 260,680! 280,700! 302,680! 306,590 298,500!', {
          shade: 8,
          hem: '262,500 254,590 260,680! 280,700! 302,680! 306,590 298,500',
          hemWidth: 6,
        }),
        cord('#8fc3ab', oval(280, 560, 13), 6),
        ...[-68, 68, -44, 44, -20, 20, 0].map(turn => petal(280, 862, turn, 1.04)),
      ),
    },
    {
      name: 'chest',
      joint: [280, 500],
      draw: all(
        form(skin, '254,262! 252,316 230,334 278,400! 326,334 304,316 300,262!', {
          ink: 2,
          shade: '250,296 270,320 304,298 306,326 262,338',
          shadeOpacity: 0.34,
        }),
        form(white, '244,326 208,344 204,400 224,456 232,512! 330,512! 338,456 358,400 352,344 314,326 278,392!', {
          shade: '318,330 336,420 316,520 370,520 370,350',
          folds: '226,430 236,460 248,480 / 340,420 330,452 316,478',
        }),
        at(278, 334, {}, collar(rose, '#fff3d6', 150)),
        form(rose, '226,482 260,492 306,492 336,482 338,514 306,524 256,524 226,514', {
          hem: '226,484 260,494 306,494 336,484 / 226,512 256,522 306,522 338,512',
          hemWidth: 4,
          shade: 7,
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [440, 452],
      draw: all(
        form(white, '462,506! 450,552 428,600! 462,594 480,636! 500,594 532,602! 508,550 486,504!', {
          ink: 2.2,
          hem: '428,600! 462,594 480,636! 500,594 532,602!',
          hemColor: '#ef8aa6',
          hemWidth: 8,
          shade: 8,
          folds: '472,520 466,560 458,584 / 478,520 484,560 482,590',
        }),
        fine(form(flat(0x8fd0ea), '514,624! 505,642 514,652 523,642', { ink: 1.8, shade: 0 })),
        at(472, 500, { scale: 1.12 }, grip(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [338, 360],
      guard: 20,
      draw: all(
        form(flat(0xa84a66), '456,430! 448,480 436,550 402,600! 396,520 408,466', { shade: 0 }),
        form(white, '322,334 372,344 418,386 456,428! 424,450 410,480 416,540 402,602! 366,550 342,466 328,400', {
          hem: '456,428! 424,450 410,480 416,540 402,602!',
          hemColor: '#d2607c',
          hemWidth: 14,
          shade: 14,
          shine: '344,346 384,360 424,396 380,374',
          folds: '352,366 384,396 412,426 / 346,400 372,440 392,460 / 360,470 378,520 388,560',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [158, 392],
      draw: all(
        glow(0xffc9d6, 88, 210, 110, 0.9),
        cord('#6da67c', '92,486 106,430 104,382 92,310 88,262', 6),
        at(88, 268, { turn: -6 }, blossom(0.62)),
        at(104, 382, { scale: 1.1 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [222, 360],
      draw: all(
        form(flat(0xa84a66), '150,386 126,440 118,510 138,558! 166,500 172,420', { shade: 0 }),
        form(white, '240,334 200,346 174,374 150,384! 166,424 168,480 138,560! 186,568 226,510 242,440 250,376', {
          hem: '150,384! 166,424 168,480 138,560!',
          hemColor: '#d2607c',
          hemWidth: 14,
          shade: 16,
          shine: '210,350 184,374 170,390 204,372',
          folds: '222,380 200,404 186,420 / 232,410 212,450 198,480 / 220,480 196,520 170,544',
        }),
      ),
    },
    {
      name: 'head',
      joint: [274, 298],
      draw: at(
        274,
        246,
        { turn: 4, scale: 1.04 },
        form(hair, '-28,-62 -36,-96 -18,-120 14,-120 36,-96 28,-62', {
          shade: 8,
          folds: '-14,-72 -18,-96 -4,-110 / 14,-72 18,-96 6,-110',
          line: '#17131f',
        }),
        faceAt(0, 0, {
          shape: 'slender',
          skin,
          eyes: 'kind',
          iris: ['#5a3a3e', '#c98a8a'],
          brows: 'worried',
          nose: 'small',
          mouth: 'smile',
          marks: ['flower'],
          hasEar: true,
        }),
        form(
          hair,
          '-42,14! -54,-24 -42,-60 0,-76 42,-62 56,-26 50,16! 46,-8 36,-30 12,-48 -8,-54! -22,-42 -36,-22 -40,-4!',
          {
            shade: '20,-80 40,-46 46,0 70,20 70,-80',
            shine: '-44,-30 -34,-54 -8,-66 -22,-50 -34,-32',
            folds: '-16,-52 -14,-62 -4,-72 / 6,-54 8,-64 0,-72 / 26,-42 24,-58 10,-70',
            line: '#17131f',
          },
        ),
        form(gold, '-32,-62! -40,-90! -22,-80 -14,-102! 0,-84 14,-102! 22,-80 40,-92! 34,-62 0,-56', {
          ink: 2.2,
          shade: 5,
        }),
        patch('#d2607c', oval(0, -74, 5)),
        form(
          veil,
          '0,-132 -44,-108 -64,-50 -66,10 -80,66! -54,58 -52,10 -52,-40 -38,-84 0,-108 38,-84 56,-40 58,10 62,62! 88,64! 74,10 72,-50 48,-108',
          {
            hem: '-54,58 -52,10 -52,-40 -38,-84 0,-108 38,-84 56,-40 58,10 62,62',
            hemColor: '#ef8aa6',
            hemWidth: 7,
            shade: 6,
          },
        ),
      ),
    },
  ],
  scene: all(fine(line('#7fb6cf', '20,884 90,876 160,884 / 400,886 470,878 540,884', 4, 0.7)), weeper),
};
