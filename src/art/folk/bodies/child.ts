/*
 * Draws a child as a list of limbs in fixed coordinates, coloured by the look it is given. The
 * look supplies skin, cloth, trim, head and the thing in the hand, while shoes, collar and cuffs
 * stay leather and linen. withHead wraps the limbs between long hair, if there is any, and the
 * head, and a quick bouncing idle motion is added at the end.
 */
import { swinging } from '../../figures/poses';
import { fist, wave } from '../../ink/hands';
import { all, at, form } from '../../ink/marks';
import { leather, linen } from '../../ink/stuffs';
import { collar, shoe, throat } from '../../ink/wear';
import { css } from '../../svg';
import { type Body, withHead } from '../Look';

/** Four heads high, and in a hurry. */
export const child: Body = look => {
  // The thing is a function because only the body knows how high its hand is: held at y 550 with
  // the ground 318 below, it reaches 868, where the front shoe stands.
  const { skin, cloth, trim, thing } = look;
  // Hems and the collar take a CSS colour, whereas form takes the whole set of shades.
  const edge = css(trim.base);
  // Limbs are listed from back to front. The skirt hides the tops of the legs, the belt on the
  // chest hides the skirt's waist, and both hands precede their arms so that the cuffs cover the
  // wrists. Skirt and chest share the joint at 286, 606, which keeps them together at the waist
  // when they turn. In the idle motion the body is 7 up after 0.55 seconds and back at its first
  // pose after 1.1, so it can repeat without a jump.
  return {
    ...withHead(look, [282, 372], { turn: 4, scale: 1.24 }, [
      {
        name: 'hindLeg',
        joint: [310, 680],
        draw: all(
          at(384, 850, { turn: -14 }, shoe(leather, linen, 60)),
          form(trim, '316,680,74 350,750,70 378,808,56!', { shade: 12, folds: '330,720 350,744 352,770' }),
        ),
      },
      {
        name: 'frontLeg',
        joint: [262, 680],
        draw: all(
          at(226, 868, {}, shoe(leather, linen, 60)),
          form(trim, '264,680,74 236,760,70 226,822,56!', { shade: 12, folds: '256,720 238,750 238,780' }),
        ),
      },
      {
        name: 'skirt',
        joint: [286, 606],
        draw: form(cloth, '232,600! 214,660 198,722! 240,740 286,722 334,742 386,724! 364,660 342,600!', {
          hem: '198,722! 240,740 286,722 334,742 386,724!',
          hemColor: edge,
          hemWidth: 14,
          shade: '312,600 336,670 330,750 400,750 370,640',
          folds: '256,640 244,690 238,716 / 318,640 330,690 334,716',
        }),
      },
      {
        name: 'chest',
        joint: [286, 606],
        draw: all(
          throat(skin, 286, 478, 0.8),
          form(cloth, '256,466 226,484 222,540 230,608! 344,608! 350,540 344,484 316,464 286,510!', {
            shade: '320,470 332,540 316,610 360,610 360,490',
            folds: '236,560 250,580 266,586',
          }),
          at(286, 476, { scale: 0.82 }, collar(linen, edge, 150)),
          form(trim, '226,588 286,600 348,588 350,616 286,630 226,616', { shade: 6 }),
          form(trim, '300,620! 318,640 336,672! 348,664 356,650 316,614!', { ink: 2.2, shade: 4 }),
        ),
      },
      {
        name: 'offHand',
        joint: [424, 446],
        draw: at(432, 410, { turn: 12, scale: 0.94, isMirrored: true }, wave(skin)),
      },
      {
        name: 'offArm',
        joint: [328, 498],
        draw: all(
          form(cloth, '326,502,64 380,512,72 418,448,76!', { shade: 12, folds: '356,500 380,508 396,490' }),
          form(linen, '412,462,78! 422,444,74!', { ink: 2.2, shade: 4 }),
        ),
      },
      {
        name: 'hand',
        joint: [170, 560],
        draw: all(at(120, 550, {}, thing(318)), at(120, 550, { scale: 0.96 }, fist(skin))),
      },
      {
        name: 'arm',
        joint: [244, 498],
        draw: all(
          form(cloth, '246,502,64 208,548,72 172,560,72!', { shade: 12, folds: '228,516 210,540 190,546' }),
          form(linen, '182,558,76! 164,562,72!', { ink: 2.2, shade: 4 }),
        ),
      },
    ]),
    idle: swinging(1.1, { y: 0, offArm: -8 }, { y: 7, offArm: 12, nod: -4, flow: 5, breath: 1 }),
  };
};
