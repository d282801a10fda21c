/*
 * Builds a gate tower between hills and a dark foreground. The tower is painted after the floor,
 * because the floor lays haze over whatever is already there and would pale it. Flame and banners
 * are kept for the moving layer and are placed in sheet coordinates, so moving the tower means
 * moving them and their joints too. Helmets and spears are flat dark shapes that keep to the lower
 * corners.
 */
import { all, at, cord, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, many, mist, ridge, scattered, shine, slab } from './parts';

/**
 * For all the masonry, so the long wall, the gatehouse and its top match.
 */
const brick = shades(0xc9a68c, 0x8d6a5c, 0x4f3a3e);
/**
 * Shared by the closed door leaf and the fire basket on the roof.
 */
const iron = shades(0x9aa0a8, 0x565c68, 0x2a2d38);
/**
 * The archway spells out the same value for itself, so a change here leaves it as it is.
 */
const night = 0x2a2028;

/**
 * Blocks 20 wide with gaps of 14, standing upwards from y and joined to the outline of their wall.
 * From 238 to 484 there is room for floor(246 / 34) = 7, the last ending at 462. Callers pass a y
 * one below the top of the wall, such as 397 for 396, so that block and wall overlap without a
 * slit. A span under 34 gives no blocks.
 */
const battlements = (left: number, right: number, y: number): string =>
  Array.from({ length: Math.floor((right - left) / 34) }, (_, index) => `M${left + index * 34} ${y}h20v-20h-20z`).join(
    '',
  );

/** One tower, one gate, and a beacon that nobody has been told to put out. */
const tower: Part = all(
  form(brick, `M-20 700V548H740V700z${battlements(-18, 740, 549)}`, {
    shade: 0,
    ink: 1.6,
    folds:
      'M0 590H230M490 590H720M0 640H230M490 640H720M60 590V640M150 590V640M560 590V640M650 590V640M100 550V590M200 550V590M520 550V590M610 550V590',
  }),
  form(brick, 'M232 690L246 420H474L488 690z', {
    shade: 20,
    ink: 2,
    folds: 'M250 480H470M246 560H474M300 420V480M420 420V480M280 480V560M440 480V560',
  }),
  form(brick, `M236 424V396H484V424z${battlements(238, 484, 397)}`, { shade: 0, ink: 2 }),
  form(flat(0x2a2028), 'M308 690V590C308 540 412 540 412 590V690z', { shade: 0, ink: 2 }),
  form(iron, 'M314 690V592C314 548 358 548 358 592V690z', { shade: 6, ink: 1.6, folds: 'M314 620H358M314 656H358' }),
  patch('#ffc06a', 'M362 690V592C362 552 406 552 406 592V690z', 0.45),
  line('#d9b98a', 'M300 500H420', 5, 0.7),
  form(iron, 'M330 396L322 364H398L390 396z', { shade: 8, ink: 2 }),
);

/**
 * The flame stands on y 364, the rim of the basket, and is a little narrower than it: 326 to 394
 * within 322 to 398. The joint is at the same height, so the flame sways from its foot.
 */
const beacon: Part = all(
  glow(0xffb050, 360, 318, 170, 0.85),
  form(
    shades(0xfff0b0, 0xff9a3a, 0xc8402a),
    '326,364! 316,330 334,296 336,262 356,286 372,238 386,286 404,276 402,318 394,364!',
    { shade: 8, ink: 2 },
  ),
  patch('#fff4c0', '346,362 342,334 358,306 370,330 376,362'),
);

/**
 * The cloth comes after the pole and covers its upper end. With way 1 it reaches from x to x +
 * 112, with -1 to x - 112, so the two banners at 150 and 570 both blow away from the tower.
 */
const banner = (x: number, y: number, way: 1 | -1): Part =>
  all(
    cord('#6b4630', `M${x} ${y}V${y + 150}`, 5),
    form(
      shades(0xe8705a, 0xa83230, 0x5a1a26),
      `${x},${y + 4}! ${x + way * 40},${y + 16} ${x + way * 76},${y + 4} ${x + way * 112},${y + 20}! ${x + way * 96},${y + 44} ${x + way * 108},${y + 66}! ${x + way * 70},${y + 56} ${x + way * 36},${y + 68} ${x},${y + 56}!`,
      { shade: 8, ink: 2 },
    ),
  );

/** He has put up one for each man that left. */
const helmet = (x: number, y: number, size: number): Part =>
  at(
    x,
    y,
    { scale: size },
    patch(css(night), 'M-7 0H7V96H-7z'),
    patch(css(night), '-40,6! -42,-30 -22,-58 0,-64 22,-58 42,-30 40,6! 16,0 -16,0'),
    patch(css(night), 'M-4-84H4V-60H-4z'),
    patch('#7a6a72', 'M-26-40C-18-54-8-56 0-56C-12-48-20-36-22-14z', 0.6),
  );

/**
 * Each spear further along is 16 lower than the one before, so the row slopes down towards the
 * middle of the picture.
 */
const spears = (x: number, way: 1 | -1): Part =>
  many(4, index => {
    // Hides the imported at within this callback, where the name is a plain number. From 704 with
    // way -1 the feet are at 704, 680, 656 and 632. The head reaches 6 below the top of the shaft,
    // so the two do not come apart.
    const at = x + way * index * 24;
    return all(
      line(css(night), `M${at} 1340L${at + way * 12} ${1130 + index * 16}`, 8),
      patch(css(night), `M${at + way * 12} ${1074 + index * 16}l11 44l-11 18l-11-18z`),
    );
  });

/** 铁衣关: a gate tower with its beacon; the garrison is one man and many helmets. */
export const ironPass: Ground = {
  back: all(
    fade('sky', [0x57506a, 0x94747c, 0xd9a58a, 0xf2cda4, 0xf2cda4]),
    shine('sun', 0xffdfb0, 360, 440, 340, 300, 0.8),
    ridge(
      0xa88a8c,
      '-20,430! 50,290! 96,360 150,250! 220,400 300,470 420,470 500,380 560,240! 620,340 668,270! 740,420!',
      0.9,
    ),
    mist(0xf0c8a4, 500, 80, 0.7),
    ridge(0x7a6068, '-20,540! 60,440! 130,520 210,560 510,560 600,500 660,420! 740,520!'),
    floor([0xd9b493, 0xb99078, 0x8d6a62, 0x4c3a44]),
    scattered(0x6e504e, 0.25, lying(13, 36, slab)),
    lane(0xf6d9b0, 0.7),
    tower,
  ),
  life: [
    { draw: beacon, joint: [360, 364], seconds: 2, turn: 2, fade: 0.15 },
    { draw: all(banner(150, 420, -1)), joint: [150, 500], seconds: 4, turn: 1.5 },
    { draw: all(banner(570, 420, 1)), joint: [570, 500], seconds: 3, turn: 1.5 },
  ],
  front: [
    patch(css(night), 'M0 0H86V30H58V60H86V92H58V250L0 300z'),
    patch(css(night), 'M720 0H634V30H662V60H634V92H662V250L720 300z'),
    all(helmet(60, 1236, 1), helmet(136, 1262, 0.7)),
    spears(704, -1),
  ],
};
