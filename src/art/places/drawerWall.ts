/*
 * Builds a wall of 128 drawers under a skylight, with a ladder and a cat on the shelf. Drawers and
 * knobs are two long path strings made once from the same grid; the drawers' string is used twice,
 * first as dark fill and then as light outline. The lamplight is laid over them, and shelf, ladder
 * and cat follow on top.
 */
import { fade, falling, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { gold, shades } from '../theme';

const walnut = shades(0xd09468, 0x7c4c3c, 0x402430);
const cat = shades(0xffd8a0, 0xe89044, 0x9c5030);

/**
 * Eight is what the width allows: the last column starts at 46 + 7 * 79 = 599 and ends at 670. A
 * ninth would end at 749, beyond the 720 of the scene.
 */
const COLUMNS = 8;
const drawers = each(COLUMNS * 16, index => {
  // Steps of 79 and 74 leave gaps of 8 round drawers of 71 by 66. Index 10 is column 2, row 1, so
  // it lands at 204,260.
  const [x, y] = [46 + (index % COLUMNS) * 79, 186 + Math.floor(index / COLUMNS) * 74];
  return `M${x} ${y}h71v66h-71z`;
});
const knobs = each(COLUMNS * 16, index => {
  // Must stay the same sum as for the drawers, or the handles slip off their fronts.
  const [x, y] = [46 + (index % COLUMNS) * 79, 186 + Math.floor(index / COLUMNS) * 74];
  // A half disc hanging from its flat side, 18 wide and set in 26, which centres it on the 71 of
  // the drawer.
  return `M${x + 26} ${y + 32}a9 9 0 0 0 18 0z`;
});

/** Whoever it leads to has not been seen since the last stocktaking. */
const ladder: Part = all(
  cord('#d09468', 'M604 1386L612 112M662 1386L656 96', 8),
  cord(
    '#d09468',
    each(26, index => `M${612 - Math.round(index * 0.3)} ${138 + index * 48}H${657 + Math.round(index * 0.2)}`),
    6,
  ),
);

/** A wall of drawers up to a skylight, in lamplight and rain. */
export const drawerWall: Part = all(
  fade('wall', [0x6c4038, 0x5c3434, 0x442834, 0x33202e, 0x281a28]),
  fade('night', [0x101c44, 0x2c4c80, 0x5c84a8], 'M500 60H690V170H500z'),
  line('#c8e4f8', falling(7, 36, [506, 84, 690, 150], [-8, 22]), 2.4, 0.8),
  line('#402430', 'M500 60V170H690M563 60V170M626 60V170M500 112H690', 9),
  line('#b87c5c', 'M500 60V170H690M563 60V170M626 60V170M500 112H690', 4),
  patch('#2a1820', drawers, 0.55),
  line('#b87c5c', drawers, 2.4, 0.5),
  patch('#e8b45c', knobs, 0.75),
  shine('lamp', 0xffc870, 480, 240, 330, 300, 0.4),
  form(walnut, 'M-10 168H730V180H-10z', { shade: 0, ink: 2.6 }),
  form(gold, 'M34 172H686V176H34z', { shade: 0, ink: 0 }),
  ladder,
  at(
    92,
    0,
    {},
    form(cat, '430,168! 426,146 432,128 428,110! 440,118 452,118 464,110! 460,132 468,150 466,168!', { shade: 0 }),
    line('#2a1f26', 'M436 130h4M450 130h4M442 138l3 3 3-3', 3),
    line('#e89044', 'M466 160C484 162 480 178 492 184', 6),
  ),
);
