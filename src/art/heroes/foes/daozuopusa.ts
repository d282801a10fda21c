/*
 * Draws a woman seen from behind on a seat of petals, whose face appears in a hand mirror. The
 * limb called head is the mirror, and the hero's face point, 142 and 226, lies in the glass; the
 * back of her own head is drawn in tresses. Order makes this work: chest and then hair come after
 * the far arm, the mirror after the hair, and hand and arm last, so that the fist closes over the
 * handle. The mirror alone has a hurt drawing, which changes the reflected face and adds a crack
 * across the glass.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, form, glow, line, type Part, patch } from '../../ink/marks';
import { jade } from '../../ink/stuffs';
import { beads } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Colours the reflected face as well as both fists, so that the glass shows the same person who
 * holds it.
 */
const skin = shades(0xfff4dc, 0xf2d8b0, 0xc49e70);
const robe = shades(0xeafaf0, 0xa8d8c4, 0x5a9484);
const scarf = shades(0xffe2dc, 0xeaa49e, 0xac5c66);
/**
 * Used in two limbs for one head of hair: the tresses down her back and the hair in the mirror.
 */
const hair = shades(0x5c5a72, 0x2c2a42, 0x141226);
/**
 * Also colours the two round ornaments beside her hair, so recolouring the seat changes those as
 * well.
 */
const petal = shades(0xfff2f0, 0xf0a8b0, 0xb25a74);
const silver = shades(0xffffff, 0xdcecf2, 0x9ab8c8);
const leaf = shades(0xc9e39a, 0x6fa85a, 0x2f6238);

/**
 * Lays a row of petals in a shallow fan around x 300, from left to right, each over its left
 * neighbour. The skirt limb calls it twice: the row at 800 goes behind the robe and the row at 868
 * in front, so the robe sinks between them. The count must not be one: the division below would be
 * 0 / 0, and NaN would end up in the position. The height must be positive, since minus signs are
 * written straight into the outline text.
 */
const petals = (y: number, wide: number, high: number, count: number): Part =>
  all(
    ...Array.from({ length: count }, (_, index) => {
      // Runs evenly from -1 at the left end to 1 at the right. With 7 petals, index 0 gives -1,
      // index 3 gives 0 and index 5 gives 2 / 3.
      const across = (2 * index) / (count - 1) - 1;
      // The width given is half the spread. The square lifts both ends alike, by 16 at most, while
      // the sign of across tips the petals outwards on either side. In the back row, with 186 and
      // 140, index 5 lands at x 424 and y about 793, turned by about 23 degrees; petals stand 62
      // apart and are some 118 across, so neighbours overlap by nearly half. In the front row the
      // end petals stand at 868 - 16 = 852, the very y at which the gold band begins, so the band
      // covers the feet of the row.
      return at(
        300 + across * wide,
        y - across ** 2 * 16,
        { turn: across * 34 },
        form(
          petal,
          `0,0! -${high * 0.42},-${high * 0.4} -${high * 0.26},-${high * 0.8} 0,-${high}! ${high * 0.26},-${high * 0.8} ${high * 0.42},-${high * 0.4}`,
          { shade: 8, hem: true, hemColor: '#fff6f2', hemWidth: 5 },
        ),
      );
    }),
  );

/** The only way to see her face. It is calm, and looks elsewhere. */
const mirror = (isHurt: boolean): Part =>
  all(
    form(gold, 'M124 330H144V520H124z', { shade: 5 }),
    form(gold, '134,60! 158,92 226,116 252,186 244,264 200,320 134,340 68,320 24,264 16,186 42,116 110,92', {
      shade: 12,
    }),
    form(silver, oval(134, 216, 96, 104), { shade: 0, on: patch('#ffffff', '20,300! 130,80! 170,80! 40,340!', 0.45) }),
    at(
      142,
      224,
      { scale: 1.18 },
      form(hair, '-44,30! -60,-10 -50,-56 -8,-80 36,-74 60,-40 62,0 54,36! 0,60', { shade: 0 }),
      faceAt(0, 0, {
        shape: 'soft',
        skin,
        eyes: isHurt ? 'round' : 'closed',
        iris: ['#3a7a62', '#8fd0b0'],
        brows: isHurt ? 'arched' : 'round',
        nose: 'soft',
        mouth: isHurt ? 'whistle' : 'lips',
        marks: ['drop'],
        hasEar: true,
      }),
      form(hair, '-46,10! -57,-14 -48,-50 -8,-72 34,-68 58,-42 60,0! 44,-18 24,-36 -8,-48! -28,-34 -42,-10!', {
        shade: 0,
      }),
      form(gold, '-30,-60! -26,-80 -8,-74 2,-92 14,-74 32,-80 36,-58! 2,-66', { ink: 2, shade: 0 }),
    ),
    isHurt ? cord('#5a7a8a', '196,130! 160,180! 184,230! 150,300!', 3) : all(),
  );

/** 倒坐菩萨 sits with her back to the road. She says that it is the others who won't turn round. */
export const daozuopusa: Hero = {
  face: [142, 226],
  idle: swinging(4.2, { nod: -2, flow: -2 }, { nod: 2, flow: 3, breath: 1 }),
  limbs: [
    {
      name: 'back',
      joint: [330, 300],
      draw: all(
        glow(0xffe9a0, 340, 250, 190, 0.6),
        line('#b8862c', oval(340, 250, 150), 13),
        line('#ffe9a8', oval(340, 250, 150), 6),
        beads('#e9bf5e', 340, 250, 172, 172, 13, 180, 360),
      ),
    },
    {
      name: 'skirt',
      joint: [310, 866],
      draw: all(
        petals(800, 186, 140, 7),
        form(robe, '230,520! 160,600 90,700 80,744! 180,776 300,784 430,776 530,742! 516,690 450,600 390,520!', {
          hem: '80,744! 180,776 300,784 430,776 530,742!',
          shade: '400,540 460,640 480,790 560,790 520,620',
          folds:
            '220,600 170,680 140,730 / 280,620 260,700 250,760 / 350,620 370,700 380,760 / 410,610 450,680 476,724',
        }),
        petals(868, 204, 112, 7),
        form(gold, '90,852! 510,852! 496,872! 104,872!', { ink: 2.2, shade: 3 }),
      ),
    },
    {
      name: 'offHand',
      joint: [470, 560],
      draw: all(
        form(leaf, '504,420,5 520,360,10 500,310,14 478,300,0', { ink: 2.2, shade: 0 }),
        form(leaf, '506,420,5 540,380,10 552,330,0', { ink: 2.2, shade: 0 }),
        form(jade, '496,432! 500,470 476,500 474,556 492,590! 532,590! 548,556 546,500 522,470 526,432!', {
          shade: 9,
          shine: '486,510 484,550 492,550 492,510',
        }),
        at(508, 540, { isMirrored: true }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [394, 420],
      draw: form(robe, '372,380 416,398 448,460 482,520! 478,580 440,620 400,630! 384,560 372,480', {
        hem: '482,520! 478,580 440,620 400,630!',
        shade: 14,
        folds: '404,440 430,500 450,540 / 398,500 414,560',
      }),
    },
    {
      name: 'chest',
      joint: [310, 560],
      draw: all(
        form(robe, '250,380 222,410 216,480 222,560! 402,560! 410,480 404,410 372,376 312,368', {
          shade: 22,
          folds: '240,500 256,530 276,544 / 388,490 374,524 356,540',
        }),
        form(scarf, '214,440 250,480 312,500 376,478 414,436 428,470 384,524 312,548 240,526 200,476', {
          shade: 8,
          folds: '230,470 300,516 / 396,468 330,514',
        }),
        form(scarf, '236,520,40 190,600,44 150,700,40 120,770,0', { shade: 8, folds: '220,560 180,650' }),
      ),
    },
    {
      name: 'tresses',
      joint: [312, 380],
      draw: all(
        form(
          hair,
          '250,250 256,180 310,150 366,180 372,250 378,360 390,480 372,610! 340,590 312,640! 284,590 250,612! 236,480 246,360',
          {
            shade: 26,
            folds: '280,300 270,420 270,540 / 312,300 312,440 312,580 / 344,300 354,420 350,540',
          },
        ),
        form(hair, '274,176 256,140 276,104 312,94 350,104 370,140 352,178 312,188', {
          shade: 14,
          folds: '284,168 276,140 300,116 / 312,178 314,140 / 342,168 350,140 328,116',
        }),
        cord('#dfa944', '226,150 312,142 400,134', 6),
        ...[
          [222, 150],
          [404, 134],
        ].map(([x, y]) =>
          all(form(petal, oval(x, y, 11), { ink: 2.2, shade: 3 }), line('#dfa944', `M${x} ${y + 12}v34`, 4)),
        ),
        form(gold, '262,186 312,204 364,186 360,172 312,188 266,172', { ink: 2.2, shade: 4 }),
      ),
    },
    { name: 'head', joint: [134, 470], draw: mirror(false), hurt: mirror(true) },
    { name: 'hand', joint: [190, 500], draw: at(134, 488, { scale: 1.1 }, fist(skin)) },
    {
      name: 'arm',
      joint: [240, 420],
      draw: form(robe, '258,384 222,400 196,446 178,482! 168,530 184,570 212,590! 240,550 256,490 266,430', {
        hem: '178,482! 168,530 184,570 212,590!',
        shade: 12,
        folds: '232,430 210,476 / 240,470 218,520',
      }),
    },
  ],
};
