/*
 * Draws a stooped figure in a long robe from the colours and held item of a look, and gives it an
 * idle movement. The parts go to withHead together with the place of the head, listed from the
 * legs at the back to the near arm in front. Its result is spread into the returned object, and
 * idle is set beside it. Both hands come before their sleeves in the list, so that the cuffs lie
 * over the wrists.
 */
import { swinging } from '../../figures/poses';
import { fist, palm } from '../../ink/hands';
import { all, at, form } from '../../ink/marks';
import { leather, linen } from '../../ink/stuffs';
import { collar, shoe, throat } from '../../ink/wear';
import { css } from '../../svg';
import { type Body, withHead } from '../Look';

/** Bent over a stick, with a question. */
export const elder: Body = look => {
  // The held item takes a length. It is placed at y 528, and 528 + 340 = 868, the y at which both
  // shoes stand. If the hand moves up or down, the length has to change by the same amount, or the
  // item no longer ends at the ground line.
  const { skin, cloth, trim, thing } = look;
  // The hems of the skirt and of both sleeves repeat a run of points from their own outlines, such
  // as 136,522 to 152,654 on the near sleeve. Edit the two strings together, or the border leaves
  // the edge of the cloth.
  const edge = css(trim.base);
  // The stoop comes from the head's place: x 244 against 318 for the joint that skirt and chest
  // share, so it hangs 74 units ahead of the waist.
  return {
    ...withHead(look, [244, 322], { turn: -5, scale: 1.06 }, [
      { name: 'hindLeg', joint: [350, 680], draw: at(366, 868, {}, shoe(leather, linen, 70)) },
      { name: 'frontLeg', joint: [270, 680], draw: at(262, 868, {}, shoe(leather, linen, 70)) },
      {
        name: 'skirt',
        joint: [318, 590],
        draw: all(
          form(cloth, '244,580! 224,680 200,816! 244,832 292,814 340,834 384,816 432,828! 416,700 400,580!', {
            hem: '200,816! 244,832 292,814 340,834 384,816 432,828!',
            hemColor: edge,
            hemWidth: 16,
            shade: '360,580 390,700 380,850 450,850 430,620',
            folds: '264,660 250,740 238,800 / 322,680 326,750 330,800 / 372,660 386,740 390,800',
          }),
          form(linen, '284,590! 272,660 270,726! 300,736 326,724! 328,660 326,590!', { ink: 2.2, shade: 6 }),
        ),
      },
      {
        name: 'chest',
        joint: [318, 590],
        draw: all(
          throat(skin, 258, 428),
          form(cloth, '234,412 214,440 220,510 238,596! 406,596! 420,520 406,440 366,392 306,380 268,470!', {
            shade: '370,400 392,490 370,600 440,600 430,440',
            folds: '236,530 252,556 276,566 / 398,520 384,550 366,566',
          }),
          at(260, 428, { turn: 4 }, collar(linen, edge, 150)),
          form(trim, '232,572 318,590 410,572 412,602 318,622 234,604', {
            shade: 8,
            folds: '240,586 310,604 / 400,586 340,602',
          }),
        ),
      },
      {
        name: 'offHand',
        joint: [446, 560],
        draw: at(490, 550, { turn: -8, scale: 0.96, isMirrored: true }, palm(skin)),
      },
      {
        name: 'offArm',
        joint: [366, 430],
        draw: form(cloth, '344,396 386,404 418,450 436,510 458,542! 452,590 424,626 382,640! 364,580 352,510 340,450', {
          hem: '458,542! 452,590 424,626 382,640!',
          hemColor: edge,
          hemWidth: 14,
          shade: 16,
          folds: '384,440 406,500 420,540 / 374,500 392,550 396,590',
        }),
      },
      {
        name: 'hand',
        joint: [150, 540],
        draw: all(at(96, 528, {}, thing(340)), at(96, 528, { scale: 1.06 }, fist(skin))),
      },
      {
        name: 'arm',
        joint: [236, 444],
        draw: form(
          cloth,
          '256,414 222,424 196,466 176,520 136,522! 118,566 126,618 152,654! 198,630 232,580 256,520 268,460',
          {
            hem: '136,522! 118,566 126,618 152,654!',
            hemColor: edge,
            hemWidth: 14,
            shade: '264,470 234,560 190,620 152,654 230,654 290,520',
            folds: '230,460 210,510 176,536 / 234,510 206,556 170,574',
          },
        ),
      },
    ]),
    idle: swinging(2.8, { lean: 1, nod: 3 }, { breath: 1, nod: -3, offArm: 6, lean: -1 }),
  };
};
