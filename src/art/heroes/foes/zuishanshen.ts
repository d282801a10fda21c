/*
 * Draws a drunken mountain god with a shrine roof on his head and a wine jar behind him, and
 * exports him as a Hero record. Palettes feed the builders for roof, head, jar and the paper slips
 * at his belt, and the limbs list sets the results from the jar forward to the head. Jar and head
 * each have a calm and a hurt drawing, which differ by a flag. The slips hang from y 690 and
 * follow the cord in the chest's list, so they lie over the belt.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { palm, spell } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { paper, straw } from '../../ink/stuffs';
import { fluffy, foot } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Besides the face it covers feet, belly, forearm and both hands. The line across his chest
 * repeats the darkest value as '#a85a3e', so it has to follow any change here.
 */
const skin = shades(0xf8c9a4, 0xdb8f68, 0xa85a3e);
const robe = shades(0xb0c48a, 0x6c8a50, 0x334a28);
/**
 * Gives the shaggy mass behind the face and, through the hair option, the full beard, so that the
 * two run together around the cheeks.
 */
const moss = shades(0xe6ecd0, 0xa9b88a, 0x66784e);
const tile = shades(0x8ba0a8, 0x4c606c, 0x24323c);
/**
 * Paints the roof's posts, the jar's cover and the outer diamond of its label. The roof is a
 * finished Part, not a function, and is built as soon as its line runs; this ramp and tile must
 * therefore be defined above it, or loading the module throws.
 */
const post = shades(0xe58b6f, 0xb8432f, 0x6e1d16);
const clay = shades(0xc99a74, 0x835236, 0x45281a);

/** The roof of his own shrine; nobody has burned anything under it for long. */
const roof: Part = all(
  form(post, 'M-46-62H-34V-30H-46z', { ink: 2, shade: 3 }),
  form(post, 'M38-62H50V-26H38z', { ink: 2, shade: 3 }),
  form(
    tile,
    '-128,-60! -96,-66 -52,-86 -28,-122! 34,-122! 58,-86 102,-64 134,-54! 116,-44 66,-50 2,-56 -62,-52 -112,-48',
    {
      hem: '-112,-48 -62,-52 2,-56 66,-50 116,-44',
      hemWidth: 9,
      shade: '20,-130 60,-70 60,-40 150,-40 110,-130',
      folds: '-24,-118 -44,-84 -74,-60 / -8,-118 -16,-86 -28,-60 / 10,-118 14,-86 20,-60 / 26,-118 44,-84 70,-58',
    },
  ),
  form(tile, '-42,-124! -30,-136 34,-136 48,-124! 34,-114 -28,-114', { ink: 2.2, shade: 4 }),
  form(gold, '2,-164! -9,-146 2,-134 13,-146', { ink: 2, shade: 3 }),
);

/**
 * The roof comes last so that it sits on the hair and brow, and both states reuse the same Part.
 * On a hit it drops from y 12 to 18, about 8 units on the page after the scale of 1.34, and its
 * own turn goes from -5 to 17. The head adds its constant -4, so the roof ends at -9 when calm and
 * 13 when hurt. The red patch goes over the face to flush the nose.
 */
const head = (isHurt: boolean): Part =>
  at(
    256,
    300,
    { scale: 1.34, turn: -4 },
    form(moss, fluffy('-40,-44 40,-48 66,-20 78,30 84,84 40,70 -44,70 -76,84 -72,20 -60,-24', 20), {
      line: '#4c5a3c',
      shade: 12,
    }),
    faceAt(0, 0, {
      shape: 'heavy',
      skin,
      eyes: isHurt ? 'wide' : 'drowsy',
      brows: isHurt ? 'worried' : 'bushy',
      browColor: '#cdd6b0',
      nose: 'flat',
      mouth: isHurt ? 'frown' : 'laugh',
      age: 'worn',
      beard: 'full',
      hair: moss,
      blush: 2,
      hasEar: true,
    }),
    patch('#d2503c', oval(-9, 24, 10, 8), 0.55),
    at(0, isHurt ? 18 : 12, { turn: isHurt ? 17 : -5 }, roof),
  );

/**
 * Body, cover, cord and label are common to both states; breaking only adds to them. The crack
 * runs from y 600 to 840 and comes after the label, whose diamond spans 640 to 744, so it splits
 * that as well. The spill follows, spreading down to 868, just past the jar's base at 866, in the
 * same '#c7e4ea' as the drops over his bowl. An all() without arguments gives the whole jar
 * nothing extra while keeping both branches a Part.
 */
const jar = (isBroken: boolean): Part =>
  all(
    form(clay, '420,560! 412,590 376,632 362,720 384,820 430,866! 520,866! 556,800 558,660 530,600 520,560!', {
      shade: 30,
      shine: '392,650 386,720 400,790 378,730',
      folds: '372,690 460,706 556,690 / 374,780 460,796 552,780',
    }),
    form(post, '402,560! 410,516 440,496 500,496 528,516 538,560! 470,574', {
      shade: 10,
      folds: '430,512 424,552 / 470,504 470,562 / 510,512 518,552',
    }),
    cord('#dfa944', '406,556 470,570 534,556', 6),
    form(post, 'M460 640L512 692L460 744L408 692z', { ink: 2.2, shade: 0 }),
    form(gold, 'M460 666L486 692L460 718L434 692z', { ink: 2, shade: 0 }),
    isBroken
      ? all(
          line('#2a1f26', '440,600! 470,640! 448,680! 486,730! 462,790! 490,840!', 7),
          patch('#c7e4ea', '440,800 470,776 500,800 540,868! 380,868!', 0.8),
        )
      : all(),
  );

/** A slip with what he owes. There is one for each hundred years. */
const bill = (x: number, turn: number): Part =>
  at(
    x,
    690,
    { turn },
    form(paper, '-13,0! 13,0! 12,66! -12,66!', { ink: 2, shade: 4, folds: '-4,10! -4,56! / 4,10! 4,48!' }),
  );

/** 醉山神 has had no incense for three hundred years, and owes for wine as long. He plays the game of fingers against himself, and loses. */
export const zuishanshen: Hero = {
  face: [256, 304],
  idle: swinging(2.6, { lean: -2, nod: -3, offArm: -4 }, { lean: 3, nod: 6, breath: 1, offArm: 8, blade: 4 }),
  limbs: [
    { name: 'back', joint: [460, 866], draw: jar(false), hurt: jar(true) },
    { name: 'hindLeg', joint: [350, 760], draw: at(362, 868, { scale: 1.2 }, foot(skin, straw, 80)) },
    { name: 'frontLeg', joint: [196, 760], draw: at(192, 868, { scale: 1.2 }, foot(skin, straw, 80)) },
    {
      name: 'skirt',
      joint: [270, 680],
      draw: form(
        robe,
        '116,668! 108,740 92,800! 130,820 166,796 206,824 250,798 300,824 340,798 384,820 430,796! 436,730 424,668!',
        {
          hem: '92,800! 130,820 166,796 206,824 250,798 300,824 340,798 384,820 430,796!',
          hemColor: '#4a6236',
          hemWidth: 14,
          shade: '350,668 380,740 370,840 460,840 450,680',
          folds: '150,710 146,760 136,790 / 260,730 256,770 250,790 / 370,710 384,760 388,790',
        },
      ),
    },
    {
      name: 'chest',
      joint: [270, 680],
      draw: all(
        form(robe, '178,400 130,446 104,540 112,690! 434,690! 446,540 420,446 364,396', {
          shade: '380,410 410,540 400,700 470,700 460,430',
          folds: '120,580 140,620 160,636 / 430,580 410,620 396,640',
        }),
        form(skin, '214,420 186,500 172,590 210,672! 340,672! 376,590 360,496 328,416', {
          shade: '300,420 350,540 320,690 400,690 390,430',
          folds: '200,640 270,664 340,640',
          ink: 2.2,
        }),
        patch('#8a4630', oval(268, 606, 7, 5)),
        line('#a85a3e', '220,512 250,526 272,516 296,526 326,510', 3),
        cord('#c39a54', '108,676 190,698 270,704 350,698 436,674', 16),
        bill(170, 6),
        bill(206, -3),
        bill(244, 4),
        bill(338, -5),
      ),
    },
    {
      name: 'hand',
      joint: [150, 470],
      draw: all(
        form(paper, '30,398! 36,436 62,456 116,456 140,436 148,398!', {
          shade: 10,
          hem: '30,400! 148,400!',
          hemColor: '#6f9ab0',
          hemWidth: 7,
        }),
        form(shades(0xf4fbfc, 0xc7e4ea, 0x8fb8c4), oval(89, 398, 59, 11), { ink: 2.2, shade: 0 }),
        patch('#c7e4ea', `${oval(36, 372, 6, 9)}${oval(62, 352, 5, 8)}${oval(20, 392, 4, 6)}`),
        at(98, 466, { scale: 1.1 }, palm(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [176, 458],
      draw: form(robe, '188,410 140,420 104,474 96,540 124,580! 190,574 196,530 178,500! 184,462', {
        hem: '124,580! 190,574',
        shade: 16,
        folds: '140,450 126,500 138,540 / 172,460 160,500 150,520',
      }),
    },
    { name: 'offHand', joint: [474, 436], draw: at(478, 430, { scale: 1.3, turn: 6 }, spell(skin)) },
    {
      name: 'offArm',
      joint: [376, 450],
      draw: all(
        form(skin, '436,520,64 474,440,46!', { shade: 10 }),
        form(robe, '362,404 414,420 450,470 492,500! 486,560 440,584 392,560 366,500', {
          hem: '492,500! 486,560 440,584',
          shade: 16,
          folds: '400,446 430,500 458,520 / 390,500 420,540 446,550',
        }),
      ),
    },
    { name: 'head', joint: [262, 392], draw: head(false), hurt: head(true) },
  ],
};
