/*
 * Draws an armoured figure with its feet apart, one hand around the held item and the other on the
 * belt. Armour is built in layers: cloth first, then leather, then iron plates with a scale
 * pattern, with gold for boss and buckle. The patterned plates hand their scales to form through
 * the on option, each with a box that surrounds the plate. The parts pass through withHead like
 * those of the other bodies, and the idle poses start from rest.
 */
import { swinging } from '../../figures/poses';
import { fist } from '../../ink/hands';
import { all, at, form, type Part } from '../../ink/marks';
import { leather } from '../../ink/stuffs';
import { boot, scales, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { css } from '../../svg';
import { gold, shades } from '../../theme';
import { type Body, withHead } from '../Look';

/**
 * The three tones run from lightest to darkest. The constant is private to this module, so the
 * iron of the helmets in hair.ts has its own tones and does not follow a change here.
 */
const iron = shades(0xb2bcc8, 0x66707e, 0x2f3542);

/**
 * Both hip plates use one box for their scales, x 190 to 400 and y 490 to 690, so the rows
 * continue from the left plate, x 196 to 290, to the right one, 296 to 394. A plate that grows
 * past the box needs a larger box. The hem has to be a run of points from the outline passed with
 * it.
 */
const tasset = (outline: string, hem: string): Part =>
  form(iron, outline, { hem, hemWidth: 9, on: scales(190, 490, 400, 690), shade: 8 });

/** On guard, one fist on the belt. */
export const soldier: Body = look => {
  // The grip is at y 438, which gives the item a length of 868 - 438 = 430 down to the boots.
  const { skin, cloth, trim, thing } = look;
  // Used for the skirt hem alone, since the armour brings its own borders.
  const edge = css(trim.base);
  // The far fist sits at 352,470 on the belt, whose band spans y 472 to 518, so belt and fist have
  // to move together. The idle poses give no value for offArm, which leaves that fist in its
  // place. The boss is two ovals around 292,404, sized 34 and 23, so a gold rim 11 units wide
  // stays visible around the iron.
  return {
    ...withHead(look, [290, 214], { turn: 1 }, [
      { name: 'hindLeg', joint: [334, 640], draw: at(358, 868, { turn: -4 }, boot(leather)) },
      { name: 'frontLeg', joint: [254, 640], draw: at(232, 868, { turn: 2 }, boot(leather)) },
      {
        name: 'skirt',
        joint: [292, 490],
        draw: all(
          form(cloth, '230,490! 210,600 186,738! 236,758 290,742 344,760 400,740! 378,600 356,490!', {
            hem: '186,738! 236,758 290,742 344,760 400,740!',
            hemColor: edge,
            hemWidth: 14,
            shade: '320,490 350,620 340,770 420,770 390,560',
            folds: '286,640 280,700 274,730 / 308,640 316,700 320,730',
          }),
          tasset('226,486! 206,580 196,668! 238,688 280,668! 286,580 290,486!', '196,668! 238,688 280,668!'),
          tasset('296,486! 302,580 310,668! 352,688 394,664! 380,580 360,486!', '310,668! 352,688 394,664!'),
        ),
      },
      {
        name: 'chest',
        joint: [292, 490],
        draw: all(
          throat(skin, 292, 316, 1.1),
          form(cloth, '250,304 214,326 210,390 224,500! 362,500! 376,390 370,326 334,302 292,336', { shade: 12 }),
          form(iron, '240,316 222,360 224,430 232,492! 354,492! 362,430 364,360 346,316 292,350', {
            hem: '240,316 292,350 346,316',
            shade: '330,310 350,420 330,500 380,500 390,340',
            shine: '240,350 234,390 238,440 246,390',
          }),
          form(gold, oval(292, 404, 34), { shade: 6 }),
          form(iron, oval(292, 404, 23), { ink: 2, shade: 5, shine: oval(284, 394, 7, 5) }),
          form(trim, '246,296 292,318 340,294 350,318 294,348 236,320', { shade: 6, folds: '250,312 292,332 336,312' }),
          form(leather, '222,472 292,488 364,472 366,502 292,518 220,502', { shade: 6 }),
          form(gold, '274,478! 312,478! 316,516! 292,528 270,516!', { shade: 5, ink: 2.2 }),
        ),
      },
      { name: 'offHand', joint: [404, 480], draw: at(352, 470, { scale: 1.02 }, fist(skin)) },
      {
        name: 'offArm',
        joint: [354, 336],
        draw: all(
          form(cloth, '350,340,76 420,412,78 408,478,62!', {
            shade: 14,
            folds: '390,360 414,392 424,430 / 384,420 408,430',
          }),
          form(leather, '424,434,74! 406,486,60!', { hem: true, hemWidth: 6, shade: 6 }),
          form(iron, '334,300 376,302 408,334 416,378! 378,392 344,376! 332,340', {
            hem: '416,378! 378,392 344,376!',
            shade: 10,
            on: scales(330, 296, 420, 396),
          }),
        ),
      },
      {
        name: 'hand',
        joint: [164, 450],
        draw: all(at(110, 438, {}, thing(430)), at(110, 438, { scale: 1.08 }, fist(skin))),
      },
      {
        name: 'arm',
        joint: [230, 336],
        draw: all(
          form(cloth, '232,338,76 188,402,78 164,448,62!', { shade: 14, folds: '212,370 192,400 184,430' }),
          form(leather, '184,412,74! 160,456,60!', { hem: true, hemWidth: 6, shade: 6 }),
          form(iron, '256,300 212,302 182,334 172,378! 212,392 248,376! 260,340', {
            hem: '172,378! 212,392 248,376!',
            shade: 10,
            on: scales(170, 296, 262, 396),
          }),
        ),
      },
    ]),
    idle: swinging(2, {}, { breath: 1, arm: 3, blade: -2, nod: -2, y: 2 }),
  };
};
