/*
 * Composes a fixed landscape from back to front: sky, ridge, temples and trees, then the meadow,
 * the post and its five arms. Each arm is drawn pointing right from the middle of the post at x =
 * 360 and mirrored there when its way is -1. The flowers only look scattered: remainders spread
 * them the same way each time, the second one at x = 56 + 149 = 205 and y = 306 + 53 = 359.
 */
import { billow, fade, mist, ridge, shine } from '../grounds/parts';
import { pine, temple } from '../ink/giants';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const wood = shades(0xf8d098, 0xb07c48, 0x5c4034);
/**
 * The fourth argument of arm is an index into this list, from 0 to 4. The five calls use each
 * colour once, so reordering the list repaints the arms.
 */
const boards = [
  shades(0xa4d0f4, 0x4888c8, 0x1f4878),
  shades(0xc8a8e0, 0x7c549c, 0x3c2858),
  shades(0xffd89c, 0xe8983c, 0x985024),
  shades(0xf8a490, 0xd44c48, 0x802434),
  shades(0xa4e0b4, 0x3f9c70, 0x1c5444),
];

/** An arm of the signpost. Each guild has put up its own, and each is the nearest. */
const arm = (y: number, way: 1 | -1, turn: number, board: number, long: number): Part =>
  at(
    360,
    y,
    { isMirrored: way < 0, turn },
    form(boards[board], `M-18-13H${long}L${long + 20} 0L${long} 13H-18z`, { shade: 0, ink: 2.6 }),
    line('#fff8e0', `M4-4H${long - 14}M4 5H${long - 34}`, 3.4, 0.8),
    patch('#2a1f26', 'M-3-3h6v6h-6z'),
  );

/**
 * Placed twice: the scene wraps it in a shift of (-60, 56) at scale 0.7, so its origin lands on x
 * = 470 * 0.7 - 60 = 269, just left of the post.
 */
const bundle: Part = at(
  470,
  292,
  {},
  form(shades(0xffe8a8, 0xd8a850, 0x8a5a2c), '-56,0! -10,-34! 38,0! -8,8', {
    shade: 5,
    folds: 'M-10-32L-30 2M-10-32L12 2',
  }),
  form(shades(0xf8b890, 0xc86c50, 0x6c2c34), '34,2! 32,-22 50,-34 48,-46! 58,-36 70,-46! 66,-32 84,-20 80,2!', {
    shade: 6,
  }),
);

/** A hill from which every guild can be seen, on a green morning. */
export const signpost: Part = all(
  fade('sky', [0x58b0a8, 0xb8dcb4, 0xfff4c0], 'M0 0H720V330H0z'),
  shine('east', 0xfffbe0, 640, 230, 260, 150, 0.9),
  ridge(
    0xa8d0b0,
    '-20,230! 60,170! 110,200 180,150! 240,220 320,200 460,226 540,140! 600,200 660,160! 740,220!',
    0.9,
    340,
  ),
  mist(0xfff8dc, 236, 40, 0.7),
  temple(116, 212, 0, 0.46),
  temple(602, 208, 0, 0.54),
  pine(176, 238, 0.5),
  pine(66, 246, 0.6),
  pine(664, 244, 0.6),
  pine(540, 240, 0.44),
  billow(
    shades(0xd8e8a0, 0x7cb070, 0x2f6c54),
    '40,330,80 150,350,90 270,340,60 360,350,70 470,346,66 590,350,92 690,332,80',
    2.4,
  ),
  fade('meadow', [0x8cb874, 0x4f8c64, 0x2c5c50, 0x1c4040, 0x183838], 'M0 300H720V1386H0z'),
  patch(
    '#fff8c0',
    each(16, index => `M${56 + ((index * 149) % 600)} ${306 + ((index * 53) % 90)}h6v6h-6z`),
    0.8,
  ),
  form(wood, 'M352 98H368L371 268H349z', { shade: 6, ink: 2.8 }),
  arm(118, 1, -7, 0, 112),
  arm(142, -1, -5, 3, 128),
  arm(168, 1, 3, 2, 132),
  arm(194, -1, 6, 4, 100),
  arm(220, 1, 9, 1, 84),
  at(-60, 56, { scale: 0.7 }, bundle),
);
