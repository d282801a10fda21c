/*
 * Draws a robed figure with bare throat and sandalled feet, one hand upright before the chest and
 * the other around the held item. Two garments are laid over each other: a long robe in the cloth
 * colour, and above it a shorter wrap in the trim colour that leaves one shoulder free. The raised
 * hand and its sleeve come after the chest in the list, because they lie in front of wrap and
 * beads. As in the other bodies, withHead receives the parts and idle is added to what it returns.
 */
import { swinging } from '../../figures/poses';
import { fist, palm } from '../../ink/hands';
import { all, at, form, line } from '../../ink/marks';
import { linen, straw } from '../../ink/stuffs';
import { beads, foot, throat } from '../../ink/wear';
import { css } from '../../svg';
import { type Body, withHead } from '../Look';

/** One hand in front of the chest, in greeting. */
export const monk: Body = look => {
  // The hand holds the item at y 408, so its length is 868 - 408 = 460 to reach the line where the
  // feet are placed. Position and length have to change together.
  const { skin, cloth, trim, thing } = look;
  // Seams take the light shade of the trim because they run across areas filled with the trim
  // itself. Hems on the plain robe use its base shade instead.
  const seam = css(trim.light);
  // The seam lines begin beyond the wrap, at x 200 for y 560 where its edge is at 214, so they
  // reach the edge without a gap. On the chest the wrap's hem lists the last points of the outline
  // backwards, from 336,300 down to 218,450, which is the slanting edge across the body. The palm
  // is the same drawing that other bodies use, turned by 90 to suit the greeting.
  return {
    ...withHead(look, [286, 214], { turn: 3 }, [
      { name: 'hindLeg', joint: [330, 640], draw: at(344, 868, {}, foot(skin, straw, 80)) },
      { name: 'frontLeg', joint: [256, 640], draw: at(246, 868, {}, foot(skin, straw, 80)) },
      {
        name: 'skirt',
        joint: [290, 480],
        draw: all(
          form(
            cloth,
            '226,470! 212,600 194,720 180,808! 226,826 270,808 314,826 358,808 408,822! 392,720 374,600 360,470!',
            {
              hem: '180,808! 226,826 270,808 314,826 358,808 408,822!',
              hemColor: css(trim.base),
              hemWidth: 14,
              shade: '326,470 356,620 344,840 430,840 400,600',
              folds: '250,620 236,720 222,790 / 300,680 300,740 304,790 / 344,660 358,740 362,790',
            },
          ),
          form(trim, '222,470! 214,560 208,650! 250,668 300,690 352,716 396,728! 384,600 362,470!', {
            hem: '208,650! 250,668 300,690 352,716 396,728!',
            shade: '330,470 360,600 360,740 420,740 390,540',
            on: line(seam, '200,560 290,600 400,640 / 260,470 250,580 244,680 / 310,470 312,600 306,700', 4),
          }),
        ),
      },
      {
        name: 'chest',
        joint: [290, 480],
        draw: all(
          throat(skin, 290, 312, 1.05),
          form(cloth, '252,300 214,318 208,370 220,430 224,486! 362,486! 368,430 380,370 372,318 332,298 290,356!', {
            shade: '340,300 356,390 330,490 380,490 390,330',
            folds: '226,420 240,446 258,458',
          }),
          form(linen, '254,298 262,340 292,392! 328,340 332,298 318,300 290,356! 266,302', { ink: 2, shade: 4 }),
          form(trim, '336,300 372,316 382,370 370,430 364,490! 222,490! 218,450 264,420 306,370', {
            hem: '336,300 306,370 264,420 218,450',
            shade: '350,310 366,390 340,490 390,490 390,330',
            on: line(seam, '320,400 290,440 262,490 / 352,340 344,410 320,490', 4),
          }),
          beads('#6a3a24', 290, 322, 56, 92, 8, 8, 172),
        ),
      },
      { name: 'offHand', joint: [300, 462], draw: at(312, 410, { turn: 90, scale: 0.94 }, palm(skin)) },
      {
        name: 'offArm',
        joint: [352, 334],
        draw: form(
          cloth,
          '338,302 376,316 408,370 420,430 410,490 376,536 322,572! 296,540 284,494 288,452! 322,448 350,424 358,388 344,350',
          {
            hem: '322,572! 296,540 284,494 288,452!',
            hemColor: css(trim.base),
            hemWidth: 12,
            shade: 16,
            folds: '384,380 392,430 372,462 / 360,430 350,460 320,480 / 390,470 370,510 340,530',
          },
        ),
      },
      {
        name: 'hand',
        joint: [164, 420],
        draw: all(at(110, 408, {}, thing(460)), at(110, 408, { scale: 1.06 }, fist(skin))),
      },
      {
        name: 'arm',
        joint: [230, 330],
        draw: form(
          cloth,
          '252,302 214,310 192,350 174,402 146,400! 128,450 130,506 152,552! 194,534 226,488 246,430 262,366',
          {
            hem: '146,400! 128,450 130,506 152,552!',
            hemColor: css(trim.base),
            hemWidth: 12,
            shade: '260,360 232,450 190,510 150,552 220,552 290,420',
            folds: '226,350 206,396 178,418 / 230,402 204,448 172,468',
          },
        ),
      },
    ]),
    idle: swinging(3, { nod: 1 }, { breath: 1, nod: 7, offArm: 3 }),
  };
};
