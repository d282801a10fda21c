/*
 * Paints six sparrows on a perch under the eaves, around a lit paper lantern. One helper draws
 * them all facing right and mirrors those to the right of the lamp, so five look towards it, while
 * the sleeper at the far end looks away. The perch is listed before the birds, whose legs reach
 * down to 93 and so end on the cord at 92.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * The perch repeats the middle tone as a string, so it has to be changed along with this.
 */
const wood = shades(0xe0905c, 0x7c4034, 0x3c1c28);
/**
 * Shared by the lantern and the sparrows' beaks.
 */
const paper = shades(0xfffae0, 0xffd070, 0xe88838);
const plume = shades(0xf8d8a8, 0xb87850, 0x5c3438);

/** It looks to the right, and hears everything. */
const sparrow = (x: number, way: 1 | -1, lean: number, isAsleep = false): Part =>
  at(
    x,
    86,
    { isMirrored: way < 0, turn: lean },
    form(plume, '-22,-8! -44,-2 -42,-12 -24,-24 -10,-44 8,-52 24,-46 28,-32 22,-12 6,0 -10,0', { shade: 5, ink: 2.2 }),
    patch('#fff0d4', '4,-4 16,-14 22,-28 10,-30 -2,-16'),
    form(paper, 'M26-40L40-34L26-31z', { shade: 0, ink: 1.8 }),
    isAsleep ? line('#2a1f26', 'M12-38Q16-34 20-38', 2.4) : patch('#2a1f26', oval(16, -39, 3)),
    line('#2a1f26', 'M-2 0V7M6 0V7', 2.4),
  );

/** Under the eaves, late at night, where the lamp is still lit. */
export const lampTalk: Part = all(
  fade('night', [0x1c1430, 0x342044, 0x4c2c48, 0x2c1c38, 0x1c1430]),
  shine('lamplight', 0xffa848, 360, 130, 420, 190, 0.65),
  form(wood, 'M-10-10H730V18H-10z', { shade: 0, ink: 3 }),
  form(
    wood,
    each(12, index => `M${14 + index * 62} 10h22v26h-22z`),
    { shade: 0, ink: 2.4 },
  ),
  cord('#7c4034', 'M-10 92H730', 9),
  line('#f8b878', 'M0 89H720', 2.4, 0.8),
  sparrow(196, 1, 0),
  sparrow(256, 1, 10),
  sparrow(308, 1, 16),
  sparrow(448, -1, -12),
  sparrow(506, -1, 0),
  sparrow(620, 1, -4, true),
  line('#2a1f26', 'M374 18V64', 4),
  form(paper, 'M348 66H400C424 84 424 120 400 138H348C324 120 324 84 348 66z', {
    shade: 8,
    ink: 2.8,
    folds: 'M362 68C350 90 350 114 362 136M386 68C398 90 398 114 386 136',
  }),
  form(wood, 'M344 60H404V70H344zM344 134H404V144H344z', { shade: 0, ink: 2.4 }),
  line('#e04c3c', 'M374 144V170M368 146V164M380 146V164', 4),
);
