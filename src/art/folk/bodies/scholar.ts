/*
 * Draws an upright figure in a long gown with a hanging front panel, a belt ornament and wide
 * sleeves. The list handed to withHead runs from back to front, and here it opens with the far
 * arm, so that legs, skirt and chest cover it. That arm has no hand part of its own, since the
 * hand is out of sight behind the back. The idle poses accordingly leave the far arm alone and
 * move the head and a few other named things.
 */
import { swinging } from '../../figures/poses';
import { fist } from '../../ink/hands';
import { all, at, cord, form } from '../../ink/marks';
import { jade, leather, linen } from '../../ink/stuffs';
import { boot, collar, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { css } from '../../svg';
import { type Body, withHead } from '../Look';

/** A straight back, and one hand behind it. */
export const scholar: Body = look => {
  // The item hangs from y 386 and gets 482 as its length, since 386 + 482 = 868 is where the boots
  // stand. This is the highest grip among these bodies, and so the longest item.
  const { skin, cloth, trim, thing } = look;
  // This colour edges gown, sleeves and collar. The front panel is itself drawn in trim, so it
  // names no hemColor and repeats its whole outline as the hem.
  const edge = css(trim.base);
  // The belt ornament is fitted together by numbers: the jade is centred at y 534 with size 13,
  // the cord above stops at 520 and the tassels start at 548, 14 units to either side. Shift one
  // of the three and the others have to follow.
  return {
    ...withHead(look, [284, 200], { turn: -2 }, [
      {
        name: 'offArm',
        joint: [348, 314],
        draw: form(cloth, '330,296 370,304 400,356 416,420 402,480 362,512! 330,480 322,400', {
          hem: '402,480 362,512! 330,480',
          hemColor: edge,
          hemWidth: 12,
          shade: 14,
          folds: '378,350 392,400 388,440 / 360,380 372,420 366,460',
        }),
      },
      { name: 'hindLeg', joint: [322, 640], draw: at(334, 868, {}, boot(leather)) },
      { name: 'frontLeg', joint: [258, 640], draw: at(248, 868, {}, boot(leather)) },
      {
        name: 'skirt',
        joint: [288, 470],
        draw: all(
          form(cloth, '236,460! 222,580 206,700 192,800! 236,818 286,802 336,820 388,804! 374,700 358,580 346,460!', {
            hem: '192,800! 236,818 286,802 336,820 388,804!',
            hemColor: edge,
            hemWidth: 30,
            shade: '316,460 344,620 336,830 410,830 384,600',
            folds: '246,600 232,700 220,780 / 330,600 344,700 352,780',
          }),
          form(trim, '270,470! 262,590 258,718! 286,728 314,718! 314,590 308,470!', {
            hem: '270,470! 262,590 258,718! 286,728 314,718! 314,590 308,470!',
            hemWidth: 6,
            shade: 7,
            ink: 2.2,
          }),
          cord('#b8432f', '340,474 346,520', 3),
          form(jade, oval(347, 534, 13), { ink: 2.2, shade: 4 }),
          cord('#b8432f', '347,548 342,590 / 347,548 352,592', 3),
        ),
      },
      {
        name: 'chest',
        joint: [288, 470],
        draw: all(
          throat(skin, 288, 300),
          form(cloth, '250,286 214,304 212,360 230,410 234,472! 348,472! 352,410 366,360 362,304 328,284 288,344!', {
            shade: '336,290 346,380 324,480 370,480 380,320',
            folds: '232,410 246,430 252,452 / 348,410 336,432 330,454',
          }),
          at(288, 300, {}, collar(linen, edge, 150)),
          form(trim, '230,450 288,464 352,450 352,480 288,494 230,480', { shade: 7 }),
        ),
      },
      {
        name: 'hand',
        joint: [170, 398],
        draw: all(at(116, 386, {}, thing(482)), at(116, 386, {}, fist(skin))),
      },
      {
        name: 'arm',
        joint: [232, 316],
        draw: form(
          cloth,
          '250,286 214,298 196,344 178,390 152,380! 136,440 142,516 170,584! 212,556 238,490 252,420 262,350',
          {
            hem: '152,380! 136,440 142,516 170,584!',
            hemColor: edge,
            hemWidth: 16,
            shade: '260,350 236,450 206,530 170,584 230,580 290,420',
            shine: '214,310 204,346 192,376 210,350',
            folds: '226,344 208,392 184,408 / 232,400 208,450 180,470',
          },
        ),
      },
    ]),
    idle: swinging(3.2, { nod: -3 }, { breath: 1, nod: 3, blade: -4, flow: 3 }),
  };
};
