/*
 * Draws a grown figure in an open coat, again as limbs in fixed coordinates that withHead
 * completes with hair and head. The look colours skin, coat and trim; the robe and collar are
 * linen and the boots leather for everybody. The coat is no limb of its own: its lower half
 * belongs to the skirt, its upper half to the chest and its wide sleeves to the arms, so a change
 * to its outline touches several limbs.
 */
import { swinging } from '../../figures/poses';
import { fist, spell } from '../../ink/hands';
import { all, at, form } from '../../ink/marks';
import { leather, linen } from '../../ink/stuffs';
import { boot, collar, throat } from '../../ink/wear';
import { css } from '../../svg';
import { type Body, withHead } from '../Look';

/** Somebody on the road: an open coat over a pale robe, two fingers raised. */
export const coat: Body = look => {
  // The hand is at y 394 and passes 474 as the way to the ground, which gives 868, the height at
  // which both boots are placed. Moving the hand or the boots means changing that number as well.
  const { skin, cloth, trim, thing } = look;
  // The same trim colour edges the robe, the collar and both sleeves, so they change together with
  // the look.
  const edge = css(trim.base);
  // Within the skirt the linen robe is drawn first and the two coat panels over it. Their inner
  // edges are 36 apart at the waist, from 276 to 312, and 150 apart at the hem, from 220 to 370,
  // and the robe shows through that gap. The chest comes later so that its belt covers the waist
  // and the sash end falls over the robe. Each hand precedes its arm, which lets the sleeve's
  // opening overlap the wrist, and the fist follows the thing so that the fingers close over it.
  return {
    ...withHead(look, [288, 204], { turn: 2 }, [
      { name: 'hindLeg', joint: [326, 640], draw: at(354, 868, { turn: -3 }, boot(leather)) },
      { name: 'frontLeg', joint: [256, 640], draw: at(238, 868, {}, boot(leather)) },
      {
        name: 'skirt',
        joint: [290, 446],
        draw: all(
          form(linen, '240,440! 222,560 208,680 194,772! 240,788 290,772 338,790 390,774! 376,680 358,560 344,440!', {
            hem: '194,772! 240,788 290,772 338,790 390,774!',
            hemColor: edge,
            shade: '316,440 340,600 330,800 410,800 390,560',
            folds: '262,580 254,680 240,750 / 318,590 328,680 332,750',
          }),
          form(cloth, '232,436! 204,540 170,640 142,716! 180,740 220,742! 246,640 264,540 276,436!', {
            hem: '142,716! 180,740 220,742! 246,640 264,540 276,436!',
            shade: 14,
            folds: '240,480 214,580 184,680 / 262,480 240,580 212,690',
          }),
          form(cloth, '312,436! 334,540 354,640 370,752! 410,740 442,714! 412,610 380,530 352,436!', {
            hem: '312,436! 334,540 354,640 370,752! 410,740 442,714!',
            shade: '356,440 384,560 404,740 460,740 420,560',
            folds: '334,480 362,580 382,690 / 352,480 388,580 414,680',
          }),
        ),
      },
      {
        name: 'chest',
        joint: [290, 446],
        draw: all(
          throat(skin, 292, 304),
          form(cloth, '254,288 214,304 210,350 226,396 232,448! 352,448! 358,396 374,350 370,304 332,286 292,346!', {
            shade: '340,290 352,370 330,450 380,450 390,310',
            folds: '230,400 244,418 250,436 / 356,396 342,416 336,436',
          }),
          at(292, 304, {}, collar(linen, edge, 132)),
          form(trim, '226,424 290,440 358,424 358,458 290,474 226,458', {
            shade: 8,
            folds: '232,436 284,452 / 350,436 300,452',
          }),
          form(trim, '296,460! 304,520 296,572! 310,564 322,574! 328,520 316,458!', { shade: 6, ink: 2.2 }),
        ),
      },
      { name: 'offHand', joint: [440, 360], draw: at(442, 352, { turn: 6 }, spell(skin)) },
      {
        name: 'offArm',
        joint: [350, 316],
        draw: form(
          cloth,
          '336,288 372,296 398,334 416,350! 470,342! 486,404 478,466 448,508! 412,486 374,434 344,376',
          {
            hem: '416,350! 470,342! 486,404 478,466 448,508!',
            hemColor: edge,
            hemWidth: 14,
            shade: 18,
            folds: '372,336 400,376 424,392 / 376,376 406,420 432,436 / 446,380 454,420 444,460',
          },
        ),
      },
      {
        name: 'hand',
        joint: [162, 406],
        draw: all(at(106, 394, {}, thing(474)), at(106, 394, { scale: 1.06 }, fist(skin))),
      },
      {
        name: 'arm',
        joint: [232, 318],
        draw: form(
          cloth,
          '252,288 214,298 192,340 172,392 142,388! 122,440 122,496 142,548! 186,534 222,484 246,424 264,356',
          {
            hem: '142,388! 122,440 122,496 142,548!',
            hemColor: edge,
            hemWidth: 14,
            shade: '262,350 232,440 186,500 142,548 220,550 290,400',
            shine: '214,308 200,340 188,376 206,350',
            folds: '226,340 206,384 176,406 / 232,390 204,436 170,456',
          },
        ),
      },
    ]),
    idle: swinging(2.2, { flow: -3, offArm: -3 }, { breath: 1, flow: 6, offArm: 5, nod: -2, blade: -3 }),
  };
};
