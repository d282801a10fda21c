/*
 * Draws a furious monk with a swollen toe, a raised fist and a heavy mace, and the dropped knife
 * beside him as the scene. The mace has its grip at (0, 0) and is placed together with the fist,
 * so both turn as one. The raised arm is listed before the chest here, which lets the robe cover
 * its shoulder, while the arm with the mace comes after the chest. Only the mace hand and its arm
 * carry a `guard` value. The idle swing moves nearly everything at once, including the stride, in
 * a short cycle of 0.9.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, fine, form, line, type Part, patch } from '../../ink/marks';
import { straw } from '../../ink/stuffs';
import { beads, fluffy, foot, scalp } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Mixed here instead of being taken from a shared table, so it can be made redder without touching
 * another figure. It covers the far foot, the shin, the bare half of the chest, both arms and
 * fists, the face and the scalp.
 */
const skin = shades(0xffd0a8, 0xe89a70, 0xaa5c42);
/**
 * Only the swollen toe. It is drawn after the bandage, because it has to stick out of the
 * wrapping, and it should stay clearly redder than `skin` to be noticed at a small size.
 */
const sore = shades(0xff9a80, 0xe2503c, 0x982c28);
/**
 * Skirt and the robe over one shoulder. The middle value is used again as the string #b0342c for
 * the vein on his scalp, which keeps its colour if only this palette is edited.
 */
const red = shades(0xe87858, 0xb0342c, 0x641a20);
/**
 * Both trouser legs. They come last in their limbs: on the far leg the cloth covers the top of the
 * wrapping, and on the near leg it ends around y 700 and leaves a piece of bare shin above the
 * bandage, which starts at 744.
 */
const trousers = shades(0x8c7a74, 0x54464a, 0x2c2228);
/**
 * The wrapping of the far ankle and the thick bandage on the near foot. That near foot is built by
 * hand from shin, bandage and toe, whereas the far one uses the shared `foot` helper with a straw
 * sandal.
 */
const linen = shades(0xffffff, 0xf4eee0, 0xcbbfac);
/**
 * The beard and the two halves of the moustache. The beard is drawn after the face and carries a
 * notch in its outline around the mouth, so a change to the mouth or the face shape has to be
 * checked against it. The moustache halves follow and lie over its upper edge.
 */
const hair = shades(0x6a6474, 0x33303e, 0x17151f);
/**
 * Only the blade of the knife in the scene. The hole near its back edge is a dark dot painted on
 * top and not a real opening.
 */
const steel = shades(0xffffff, 0xc4cbd6, 0x76808f);
/**
 * Handle of the mace and handle of the knife. This is a local palette, not the `wood` that other
 * heroes import from the shared stuffs, so an edit here stays with this figure.
 */
const wood = shades(0xb98050, 0x74482c, 0x442718);
/**
 * Two puffs of steam beside the head, both drawn before the face so that they seem to come from
 * behind the ears. The right one is always drawn. The left one is wrapped in a function of the pen
 * and returns an empty string for a bold pen, which leaves that picture with fewer small shapes. A
 * Part may return an empty string in this way when it has nothing to draw.
 */
const steam = shades(0xffffff, 0xf6f4f2, 0xd8d2d0);

/** A club with a head like a melon, held at (0, 0). */
const mace: Part = all(
  form(wood, 'M-8-110H8L7 92H-7z', { ink: 2.2, shade: 4, folds: 'M-7-20L7-12M-7 40L7 48M-7 58L7 66' }),
  form(gold, '-12,-104! -40,-130 -50,-176 -34,-220 0,-236! 34,-220 50,-176 40,-130 12,-104!', {
    shade: 18,
    shine: '-36,-180 -24,-212 -6,-222 -18,-190',
    folds: '0,-232 -22,-176 -6,-108 / 0,-232 22,-176 6,-108',
  }),
  form(gold, oval(0, -242, 11), { ink: 2.2, shade: 3 }),
  form(gold, '-18,-112 0,-108 18,-112 18,-98 0,-94 -18,-98', { ink: 2.2, shade: 3 }),
  form(gold, oval(0, 96, 13, 11), { ink: 2.2, shade: 3 }),
);

/** 怒目僧 laid down his butcher's knife, as one should. It landed on his toe, and he is still angry. */
export const numuseng: Hero = {
  face: [252, 268],
  idle: swinging(0.9, { nod: -3, arm: -3 }, { nod: 4, arm: 5, offArm: 7, y: 4, breath: 1.4, stride: -6 }),
  limbs: [
    {
      name: 'hindLeg',
      joint: [352, 630],
      draw: all(
        at(364, 868, {}, foot(skin, straw, 90)),
        form(linen, '348,752! 398,752! 388,812! 346,812!', {
          ink: 2.2,
          shade: 8,
          folds: '350,770 390,780 / 348,786 390,796',
        }),
        form(trousers, '336,610,150 360,690,128 374,764,78!', {
          shade: 22,
          folds: '330,700 350,730 362,750 / 400,690 396,720 388,744',
        }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [230, 630],
      draw: all(
        form(skin, '156,676,70 146,740,56 140,772,52', { shade: 10 }),
        form(linen, '176,744 186,790 172,822 130,838 84,836 60,818 66,790 100,776 118,744', {
          shade: 12,
          folds: '122,756 150,766 180,766 / 112,776 150,786 184,788 / 92,784 118,806 130,836 / 72,794 96,814 102,836',
        }),
        form(sore, '74,796 52,786 30,796 26,818 44,832 70,828', { ink: 2.2, shade: 4, shine: oval(40, 800, 5) }),
        line('#c23a2b', '34,776 28,758 / 14,792 -2,784 / 10,818 -6,824 / 26,842 16,856', 5),
        form(trousers, '244,610,150 184,650,126 152,700,86!', {
          shade: 22,
          folds: '240,650 206,672 182,700 / 150,640 140,664 138,684',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [284, 600],
      draw: form(
        red,
        '132,580! 128,640 112,694! 150,688 184,712 222,690 264,722 306,694 350,716 390,690 440,700! 440,640 432,580!',
        {
          hem: '112,694! 150,688 184,712 222,690 264,722 306,694 350,716 390,690 440,700!',
          hemWidth: 14,
          shade: '350,580 380,650 360,730 470,730 460,580',
          folds:
            '170,610 166,650 150,680 / 230,620 226,660 222,684 / 300,620 310,660 306,686 / 380,610 396,650 398,682',
        },
      ),
    },
    {
      name: 'offHand',
      joint: [474, 316],
      draw: at(480, 272, { isMirrored: true, turn: -74, scale: 2.1 }, fist(skin)),
    },
    {
      name: 'offArm',
      joint: [402, 410],
      draw: all(
        form(skin, '390,414,112 446,424,100 484,380,86 480,322,66!', {
          shade: 18,
          shine: '410,376 440,380 456,350 440,366',
          folds: '424,410 440,396 446,376 / 470,420 486,410 496,390',
        }),
        beads('#5b2f1c', 480, 324, 36, 12, 9, 0, 180),
      ),
    },
    {
      name: 'chest',
      joint: [284, 600],
      draw: all(
        form(skin, '200,346 146,372 118,430 116,520 132,600! 436,600! 450,520 446,430 414,370 350,344', {
          shade: '390,360 426,460 400,620 480,620 470,370',
          folds: '138,452 176,474 224,456 / 200,540 196,556 204,566',
        }),
        fine(
          line('#6b3a34', '160,424 166,434 / 176,420 180,432 / 150,440 156,450 / 190,434 194,444 / 172,442 176,452', 2),
        ),
        form(red, '326,344! 392,352 434,392 452,470 448,548 436,606! 128,606! 122,560! 200,524 284,456 326,380', {
          hem: '326,344 326,380 284,456 200,524 122,560',
          hemWidth: 14,
          shade: '400,360 424,480 400,620 480,620 470,380',
          on: line(
            '#e9bf5e',
            '350,350 350,420 300,500 160,596 / 394,350 400,460 350,550 280,606 / 300,440 350,480 440,500 / 230,500 300,560 430,580',
            3,
          ),
        }),
        beads('#5b2f1c', 276, 368, 112, 116, 13, 8, 172),
        cord('#e9bf5e', '134,592 220,610 350,610 432,590', 14),
      ),
    },
    {
      name: 'hand',
      joint: [118, 440],
      guard: 9,
      draw: at(62, 420, { turn: 6 }, mace, at(0, 0, { scale: 1.6 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [176, 410],
      guard: 10,
      draw: all(
        form(skin, '226,352 166,360 130,392 122,424! 126,486! 156,512 200,506 232,460 240,400', {
          shade: 18,
          shine: '178,370 146,394 138,424 164,396',
          folds: '216,430 204,460 186,478 / 140,430 152,446 156,462',
        }),
        beads('#5b2f1c', 128, 456, 12, 36, 9, 90, 270),
      ),
    },
    {
      name: 'head',
      joint: [262, 340],
      draw: at(
        252,
        268,
        { turn: -7, scale: 1.12 },
        form(steam, fluffy('56,-6 86,-26 112,-22 116,2 92,14 60,8', 18), { ink: 2, shade: 5 }),
        pen =>
          pen.isBold
            ? ''
            : form(steam, fluffy('-90,-24 -60,-10 -52,6 -88,12 -112,0 -108,-20', 18), { ink: 2, shade: 5 })(pen),
        faceAt(0, 0, {
          shape: 'heavy',
          skin,
          eyes: 'fierce',
          brows: 'angry',
          browColor: '#262230',
          nose: 'flat',
          mouth: 'shout',
          blush: 1.6,
          hasEar: true,
        }),
        form(
          hair,
          '-49,0! -62,26! -53,30 -70,54! -54,56 -62,84! -42,78 -38,108! -18,90 -4,120! 10,92 34,110! 36,80 60,88! 54,58 74,56! 57,30 66,24! 50,-4! 46,18 34,30 22,36! 20,54 10,66 -6,69 -24,66 -34,54 -34,38! -42,28 -48,14',
          {
            line: '#17131f',
            shade: 10,
            folds: '-46,40 -54,56 / -34,70 -38,90 / -6,78 -6,100 / 24,70 32,90 / 44,44 56,58',
          },
        ),
        form(hair, '-26,33! -40,25 -56,30 -74,18! -64,44 -40,44!', { line: '#17131f', ink: 2, shade: 0 }),
        form(hair, '12,33! 30,25 48,30 68,16! 58,44 30,44!', { line: '#17131f', ink: 2, shade: 0 }),
        scalp(skin, 48.5, 80, 0.4),
        cord('#b0342c', '14,-64 22,-56 18,-48 28,-44', 2.4),
      ),
    },
  ],
  scene: at(
    484,
    852,
    { turn: 16 },
    form(wood, 'M-8-150H8V-84H-8z', { ink: 2.2, shade: 4 }),
    form(steel, 'M-14-92H30C40-60 40-20 34 12H-20C-16-20-12-60-14-92z', {
      shade: 10,
      shine: '-4,-80 -6,-40 -10,0 2,-40',
    }),
    patch('#2a1f26', oval(20, -78, 4)),
  ),
};
