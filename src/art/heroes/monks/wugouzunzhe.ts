/*
 * Draws a calm golden monk with a ringed staff, a great bell on his back and small fires at his
 * feet. The `back` limb puts a glow first, then the bell, then the novice sitting above it, so all
 * three move together. The bell is drawn around its own middle and is placed and tilted by the
 * limb, but the novice is written in the coordinates of the whole picture, so moving the bell does
 * not take him along. Clothes, skin and metal get their colours from the palettes, and several
 * trims repeat those values as strings. His idle swing is slow, and the staff moves by only one
 * either way.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, wave } from '../../ink/hands';
import { all, at, cord, fine, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { fire, foot, longEar, round, scalp, shaft } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * The skin of the figure, used for feet, chest, raised hand, fist, arm, ears, face and scalp. It
 * is a palette of its own and not an entry of `skins`, and the ears are drawn by a separate
 * helper, so they need the same value passed in as the face does. The gold of the staff is the
 * shared `gold` from the theme and does not change with it.
 */
const golden = shades(0xfff3b4, 0xeebd52, 0xb0741f);
/**
 * The robe: long skirt, the shorter apron over it, the chest cloth and the wide sleeve. All four
 * have an ochre hem, which is what separates white from white where they overlap, so a piece added
 * without one would melt into its neighbour.
 */
const white = shades(0xfffffa, 0xf4efe2, 0xcdc3b4);
/**
 * Body of the bell. Two strings repeat its values: #5f9080, the middle one, colours the loop on
 * top, and #2b504c, the dark one, outlines the studs. A new bronze has to be entered in all three
 * places or the loop will look like a different metal.
 */
const bronze = shades(0xc4dccb, 0x5f9080, 0x2b504c);
/**
 * The sash and the robe of the novice. Its middle value appears again as #d0913c in the hems of
 * the white robe and in the sleeve of the novice, and these strings must be changed along with it.
 */
const ochre = shades(0xf8d48c, 0xd0913c, 0x87531f);
/**
 * The little wooden fish hanging from the belt. The middle value is repeated as #9a4a32 for the
 * handle of the novice's fan.
 */
const wood = shades(0xd98a5a, 0x9a4a32, 0x5a261f);
/**
 * The band on his wrist and all four fires of the scene. The fires differ only in position, size
 * and mirroring, so this one palette recolours the whole blaze. The red cords on chest and belt
 * have a colour of their own.
 */
const red = shades(0xff9a5c, 0xe0512c, 0x96281c);

/**
 * Outlines of fourteen studs of radius 9, in two rows of seven. Each row bends with the bands of
 * the bell: the further a stud is from the middle, the higher it sits. In the upper row the stud
 * at x 0 stays at y -84, while the one at x 108 moves up by 108 * 108 * 0.0008, about 9.3, to y
 * -93.3. Both rows have to stay between the bands that cross the middle at y -108 and y 10. The
 * outlines are joined into one string and used twice, once filled and once as a line, so fill and
 * outline cannot drift apart.
 */
const studs = [-84, -44].flatMap(y => [-108, -72, -36, 0, 36, 72, 108].map(x => oval(x, y - x * x * 0.0008, 9)));

/** The bell that he carried out of the fire. Its middle is (0, 0). */
const bell: Part = all(
  cord('#5f9080', '-32,-194 -36,-228 0,-246 36,-228 32,-194', 15),
  form(
    bronze,
    '-58,-196 -112,-172 -136,-104 -146,0 -158,116 -202,186! -130,206 -66,196 0,208 66,196 130,206 202,186! 158,116 146,0 136,-104 112,-172 58,-196 0,-204',
    {
      shade: 34,
      shine: '-126,-100 -134,0 -136,100 -118,0 -108,-120',
      on: all(
        line('#e9bf5e', '-150,-122 0,-108 150,-122 / -160,-4 0,10 160,-4 / -180,146 0,162 180,146', 9),
        patch('#e9bf5e', studs.join('')),
        line('#2b504c', studs.join(''), 2),
      ),
    },
  ),
);

/** One of the hundred and eight who were carried out as well. He fans his master, who no longer likes the heat. */
const novice: Part = all(
  form(ochre, '396,152! 398,116 418,98 444,98 460,120 466,152!', { shade: 8, ink: 2.2 }),
  cord('#d0913c', '410,112 396,116 384,104', 14),
  cord('#9a4a32', '384,108 356,74', 5),
  form(shades(0xd8efb8, 0x86b36c, 0x476f48), oval(336, 50, 34, 30), {
    ink: 2.2,
    shade: 7,
    folds: '356,72 336,50 318,34 / 350,66 330,64 312,60 / 352,66 350,44 346,28',
  }),
  form(skins.fair, oval(430, 70, 29, 27), {
    ink: 2.2,
    shade: 7,
    on: patch('#8b97a8', 'M390 30H470V60C450 50 410 50 390 62z', 0.5),
  }),
  line('#2a1f26', '412,72 418,66 424,72 / 436,72 442,66 448,72 / 422,82 429,87 436,82', 2.6),
);

/** 无垢尊者 walked out of the burning temple with everybody and the bell, and went back for the wooden fish. Not a speck of ash is on him. */
export const wugouzunzhe: Hero = {
  face: [262, 214],
  idle: swinging(4.6, { blade: -1 }, { breath: 1.7, nod: -2, offArm: 4, blade: 1 }),
  limbs: [
    {
      name: 'back',
      joint: [320, 520],
      draw: all(glow(0xffe6a0, 262, 210, 190, 0.7), round(372, 316, at(0, 0, { turn: 9 }, bell)), fine(novice)),
    },
    { name: 'hindLeg', joint: [346, 620], draw: at(384, 866, { turn: 4 }, foot(golden, undefined, 90)) },
    { name: 'frontLeg', joint: [232, 620], draw: at(200, 868, {}, foot(golden, undefined, 90)) },
    {
      name: 'skirt',
      joint: [284, 560],
      draw: all(
        form(
          white,
          '176,546 162,640 140,730 122,800! 164,824 206,806 252,828 300,808 348,826 398,806 444,814! 434,700 412,546',
          {
            hem: '122,800! 164,824 206,806 252,828 300,808 348,826 398,806 444,814!',
            hemColor: '#d0913c',
            hemWidth: 24,
            shade: '330,560 350,680 340,840 470,840 440,560',
            shine: '172,640 150,730 140,790 164,720',
            folds:
              '200,590 186,690 164,780 / 232,600 230,700 214,790 / 300,640 306,720 300,790 / 350,600 372,700 388,786 / 384,600 408,690 420,770',
          },
        ),
        form(white, '250,548! 226,620 232,700 250,752! 300,740 352,752! 366,660 350,548!', {
          hem: '226,620 232,700 250,752! 300,740 352,752! 366,660 350,548',
          hemColor: '#d0913c',
          hemWidth: 12,
          shade: 18,
          folds: '270,580 256,640 258,710 / 310,580 316,650 312,716',
        }),
        cord('#c23a2b', '206,560 198,588 200,610', 4),
        round(
          200,
          632,
          form(wood, '-40,4 -32,-22 -4,-33 28,-24 42,-2 32,22 0,31 -28,25', {
            shade: 8,
            shine: '-24,-18 -4,-26 18,-20 -4,-20',
          }),
          patch('#3c1a18', '-41,8 -16,2 12,9 -14,14'),
          patch('#fff0b8', oval(-14, -9, 5)),
          line('#3c1a18', '14,-18 24,-4 14,10 / 24,-14 32,-2 24,8', 2.4),
        ),
      ),
    },
    {
      name: 'chest',
      joint: [284, 560],
      draw: all(
        form(
          golden,
          '230,262 232,296 196,314 166,344 160,420 176,550! 400,550! 410,440 404,350 372,318 306,298 306,258',
          {
            shade: '300,290 330,400 300,560 430,560 420,330',
            folds:
              '178,424 214,444 252,428 / 262,340 264,392 260,430 / 216,312 240,322 262,322 / 238,470 236,500 240,520',
          },
        ),
        form(white, '310,296! 372,310 412,344 420,440 412,556! 172,556! 168,516! 226,486 280,420 306,350', {
          hem: '310,296 306,350 280,420 226,486 168,516',
          hemColor: '#d0913c',
          hemWidth: 20,
          shade: '372,320 390,440 370,570 440,570 430,330',
          folds: '330,340 320,420 270,490 / 352,350 350,440 310,510 / 388,440 380,490 350,530',
        }),
        cord('#c23a2b', '196,318 206,372 186,440', 13),
        cord('#c23a2b', '372,316 378,380 406,440', 13),
        cord('#c23a2b', '204,372 290,392 380,380', 13),
        form(ochre, '170,538 230,554 350,554 416,536 420,566 350,584 230,584 168,568', {
          shade: 8,
          folds: '178,554 240,568 340,568 410,552',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [446, 392],
      draw: all(
        form(golden, '446,396,44 446,436,50', { shade: 8 }),
        at(446, 340, { scale: 1.3, turn: 4 }, wave(golden)),
      ),
    },
    {
      name: 'offArm',
      joint: [378, 356],
      draw: all(
        form(flat(0x9a6a34), '416,414! 446,424 476,410! 474,466 446,494 420,466', { shade: 0 }),
        form(
          white,
          '348,316 390,324 410,372 416,414! 434,434 456,436 476,410! 486,480 474,552 434,596 404,570! 394,500 368,440',
          {
            hem: '416,414! 434,434 456,436 476,410!',
            hemColor: '#d0913c',
            hemWidth: 18,
            shade: '404,380 424,500 404,620 530,620 530,420',
            folds: '384,350 400,410 406,470 / 428,456 428,510 416,560 / 454,456 458,510 444,560',
          },
        ),
      ),
    },
    {
      name: 'hand',
      joint: [128, 462],
      draw: all(
        at(
          62,
          452,
          {},
          ...[-44, 44].map(x => cord('#dfa944', oval(x, -300, 15), 4)),
          shaft(gold, -292, 414, 13),
          cord('#dfa944', '0,-286 -30,-304 -46,-340 -32,-376 0,-394 32,-376 46,-340 30,-304 0,-286', 9),
          form(gold, '0,-372! -10,-346 -5,-326 -8,-292! 8,-292! 5,-326 10,-346', { ink: 2, shade: 3 }),
          form(gold, oval(0, -404, 10), { ink: 2, shade: 3 }),
        ),
        at(62, 452, { scale: 1.25 }, fist(golden)),
      ),
    },
    {
      name: 'arm',
      joint: [194, 360],
      draw: all(
        form(golden, '222,314 174,324 148,370 146,428 118,442! 122,484! 160,508 204,502 224,450 234,380', {
          shade: 16,
          shine: '176,334 156,374 154,424 172,376',
          folds: '214,400 206,440 192,460 / 152,436 166,444 174,458',
        }),
        form(red, '112,438 130,434 136,488 118,492', { ink: 2.2, shade: 4 }),
      ),
    },
    {
      name: 'head',
      joint: [268, 276],
      draw: at(
        262,
        214,
        { turn: -2, scale: 1.08 },
        longEar(golden),
        faceAt(0, 0, {
          shape: 'soft',
          skin: golden,
          eyes: 'closed',
          brows: 'straight',
          browColor: '#5a3a1c',
          nose: 'long',
          mouth: 'smile',
          marks: ['eye'],
          blush: 0.7,
        }),
        scalp(golden, 46.5, 86, 0.12),
      ),
    },
  ],
  scene: all(
    at(34, 874, { scale: 0.9 }, fire(red)),
    at(92, 880, { scale: 0.6, isMirrored: true }, fire(red)),
    at(486, 880, { scale: 0.76 }, fire(red)),
    at(534, 876, { scale: 1.1, isMirrored: true }, fire(red)),
  ),
};
