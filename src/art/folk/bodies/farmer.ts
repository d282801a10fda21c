/*
 * Builds a standing figure in a short tunic and trousers, with one arm raised and the other
 * holding the item of the look. Cloth colours the tunic and trim the trousers, hems and patch,
 * while bare skin shows at throat, forearms and feet. The limbs are layered from the inside out:
 * skin or foot first, then cloth, then a linen band across the end of the cloth. The finished list
 * goes through withHead, and idle adds two poses to the result.
 */
import { swinging } from '../../figures/poses';
import { fist, wave } from '../../ink/hands';
import { all, at, cord, form, line } from '../../ink/marks';
import { linen, straw } from '../../ink/stuffs';
import { foot, throat } from '../../ink/wear';
import { css } from '../../svg';
import { type Body, withHead } from '../Look';

/** Whoever works with rolled-up sleeves, and waves. */
export const farmer: Body = look => {
  // Item and fist share the anchor 108,438, with the fist listed second so that the fingers close
  // over the item. The length follows from the anchor: 868 - 438 = 430, which brings the item down
  // to the line of the feet.
  const { skin, cloth, trim, thing } = look;
  // The trouser legs end at y 776 and the linen bands run from 764 to 784 across that end, so a
  // new leg length has to move both. The neck hem uses corners of the chest outline but in its own
  // order, 250,306 to 292,372 to 332,304, which follows the opening from shoulder to shoulder. The
  // patch and its stitching are raw SVG path data, from M to z, while the other shapes here are
  // point lists; the stitches lie about five units inside the patch.
  return {
    ...withHead(look, [288, 218], { turn: 4 }, [
      {
        name: 'hindLeg',
        joint: [330, 580],
        draw: all(
          at(366, 868, {}, foot(skin, straw, 110)),
          form(trim, '326,560,92 354,660,88 364,776,76!', {
            shade: 16,
            folds: '330,620 346,650 350,690 / 344,740 360,752 380,744',
          }),
          form(linen, '364,764,80! 365,784,78!', { ink: 2.2, shade: 4 }),
        ),
      },
      {
        name: 'frontLeg',
        joint: [258, 580],
        draw: all(
          at(232, 868, {}, foot(skin, straw, 110)),
          form(trim, '264,560,92 240,660,88 230,776,76!', {
            shade: 16,
            folds: '250,620 238,650 236,690 / 212,740 230,752 248,744',
          }),
          form(linen, '230,764,80! 229,784,78!', { ink: 2.2, shade: 4 }),
        ),
      },
      {
        name: 'skirt',
        joint: [292, 490],
        draw: all(
          form(cloth, '230,480! 216,560 202,634! 242,650 290,634 336,652 388,636! 376,560 360,480!', {
            hem: '202,634! 242,650 290,634 336,652 388,636!',
            hemColor: css(trim.base),
            shade: '324,480 350,560 340,660 410,660 390,540',
            folds: '254,520 242,580 236,620 / 336,520 346,580 352,620',
          }),
          form(trim, 'M316 556L352 562L348 598L312 592z', { ink: 2, shade: 0 }),
          line('#fffdf2', 'M321 562L346 566L343 592L318 588z', 2),
        ),
      },
      {
        name: 'chest',
        joint: [292, 490],
        draw: all(
          throat(skin, 290, 318, 1.1),
          form(cloth, '250,306 212,324 208,380 222,440 226,496! 362,496! 368,440 380,380 372,324 332,304 292,372!', {
            hem: '250,306 292,372! 332,304',
            hemColor: css(trim.base),
            hemWidth: 16,
            shade: '340,306 356,400 330,500 390,500 390,330',
            folds: '228,430 244,452 262,462 / 360,430 346,452 330,462',
          }),
          cord('#d3b06a', '222,484 292,500 366,484', 12),
          cord('#d3b06a', '270,500 256,540 262,560 / 276,502 282,544', 7),
        ),
      },
      { name: 'offHand', joint: [450, 324], draw: at(456, 288, { turn: 8, isMirrored: true }, wave(skin)) },
      {
        name: 'offArm',
        joint: [354, 340],
        draw: all(
          form(skin, '424,412,46 452,312,36!', { shade: 8 }),
          form(cloth, '350,344,80 410,402,80 436,386,66!', { shade: 14, folds: '384,356 404,384 418,390' }),
          form(linen, '424,396,70! 444,380,64!', { ink: 2.2, shade: 5 }),
        ),
      },
      {
        name: 'hand',
        joint: [162, 450],
        draw: all(at(108, 438, {}, thing(430)), at(108, 438, { scale: 1.08 }, fist(skin))),
      },
      {
        name: 'arm',
        joint: [232, 340],
        draw: all(
          form(skin, '196,412,48 158,450,40!', { shade: 8 }),
          form(cloth, '234,344,78 198,398,80 186,414,72!', { shade: 14, folds: '212,360 198,388 204,412' }),
          form(linen, '194,402,76! 178,424,68!', { ink: 2.2, shade: 5 }),
        ),
      },
    ]),
    idle: swinging(1.8, { offArm: -6 }, { breath: 1, offArm: 9, nod: -3, y: 2 }),
  };
};
