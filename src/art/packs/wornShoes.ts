/*
 * Paints a signpost hung with old shoes against evening hills. Post, arms and shoes are listed in
 * that order, so the shoes hang in front of the boards. The helper for hanging draws two laces
 * from a nail and puts the shoe's origin at their lower end, which is why boot and sandal are both
 * drawn downwards from about (0, 0). From a nail at (468, 66) with laces of 14, the shoe starts at
 * (468, 80).
 */
import { shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { type Shades, shades } from '../theme';
import { wood } from '../things/parts';
import type { Pack } from './Pack';

/**
 * An arm is drawn pointing left, with its square end 24 behind the post's middle at x 420 and its
 * tip 20 beyond long. Before turning, a length of 96 puts the tip at 420 - 116 = 304. For the
 * other direction the drawing is mirrored, so long stays positive.
 */
const board = shades(0xe0a868, 0xa86c3c, 0x643a28);
const straw = shades(0xffe8b0, 0xdcae60, 0x946430);
const blue = shades(0x7cb4c8, 0x3a7088, 0x1c3c54);
/**
 * Handed to boot as its colour, like blue, so one drawing serves both. The loose sole at the toe
 * takes the same shades, while the dark gap and the toe inside keep flat colours.
 */
const leather = shades(0xc07a5c, 0x84443a, 0x4a2428);
/**
 * The tufts at the foot of the post repeat the dark shade as the string #5c3c2c. Five of them, 12
 * apart, start at x 396 and 444 at the ends, on both sides of the post.
 */
const grass = shades(0xd8a050, 0x9c6834, 0x5c3c2c);

/** Points to the left, or with -1 to the right; (0, 0) lies on the post. */
const arm = (y: number, way: 1 | -1, long: number, turn: number): Part =>
  at(
    420,
    y,
    { turn, isMirrored: way < 0 },
    form(board, `M24-13V13H${-long}L${-long - 20} 0L${-long}-13z`, {
      shade: `M24 3H${-long - 20}V16H24z`,
      shadeOpacity: 0.3,
      folds: `M14-5H${-long * 0.5}M${-long * 0.2} 6H${-long * 0.9}`,
    }),
    patch('#3c2220', 'M2-7a2.6 2.6 0 1 0 5 0a2.6 2.6 0 1 0-5 0zM2 7a2.6 2.6 0 1 0 5 0a2.6 2.6 0 1 0-5 0z'),
  );

/** Its toe has come open, and somebody looks out. */
const boot = (color: Shades): Part =>
  all(
    form(color, 'M-12-2H12C11 12 12 18 16 26C26 30 38 32 42 40L40 45C20 44 2 46-13 46C-15 30-14 14-12-2z', {
      shade: 'M2-4C2 18 8 32 30 46H-14V50H50V-4z',
      shadeOpacity: 0.25,
      folds: 'M-9 16C-3 18 4 18 10 16M14 28C12 32 11 35 11 38',
    }),
    line('#f4e2c0', 'M-13 47H14', 4.4),
    form(flat(0x3a1c20), 'M22 36C30 34 38 35 42 41L44 50C36 47 28 47 18 47z', { shade: 0, ink: 2 }),
    form(flat(0xf2b48c), 'M30 40a4.4 4.4 0 1 0 8.8 0a4.4 4.4 0 1 0-8.8 0z', { shade: 0, ink: 1.6 }),
    form(color, 'M14 46C24 46 34 48 44 53L41 57C30 55 20 53 10 52z', { shade: 0, ink: 2 }),
  );

/**
 * The top edge lies near y 0, where the laces end, so the sole hangs below them. The strap and the
 * worn hole come after the straw and would be hidden if listed first.
 */
const sandal: Part = all(
  form(straw, 'M-9 4C-14 20-15 36-8 48C-2 54 8 53 12 46C16 32 14 16 9 4C5-2-5-2-9 4z', {
    shade: 5,
    folds: 'M-10 16H11M-12 25H12M-12 34H12',
  }),
  line('#c8382c', 'M-11 32L1 13L12 31', 3.4),
  patch('#4a2a28', 'M-3 38a5 4 0 1 0 10 0a5 4 0 1 0-10 0z'),
);

/** On its laces from a nail. */
const hung = (x: number, y: number, long: number, turn: number, shoe: Part, scale = 0.86): Part =>
  all(
    line('#fff0d0', `M${x} ${y}L${x - 3} ${y + long}M${x} ${y}L${x + 4} ${y + long}`, 2),
    at(x, y + long, { turn, scale }, shoe),
  );

/** A signpost where many have changed their shoes. The road goes on without them. */
export const wornShoes: Pack = {
  sky: [0x3a2430, 0x7a4238, 0xe0925a, 0xffd890],
  dusk: 0x26161f,
  place: all(
    shine('evening', 0xfff0b0, 470, 90, 200, 150, 0.9),
    patch('#c4764e', 'M-100 150C40 96 120 92 200 116C280 84 340 76 420 108C480 84 560 78 700 104V240H-100z', 0.6),
    patch('#98563e', 'M-100 168C80 130 180 136 280 148C380 126 520 118 700 134V240H-100z', 0.8),
    form(grass, 'M-100 178C100 168 240 172 360 166C460 162 580 164 700 158V400H-100z', { shade: 0, ink: 2 }),
  ),
  thing: all(
    patch('#4a2a28', 'M366 182a60 7 0 1 0 120 0a60 7 0 1 0-120 0z', 0.45),
    form(wood, 'M411-4L429-6L432 184H408z', {
      shade: 'M422-8H436V188H424z',
      shadeOpacity: 0.35,
      folds: 'M416 100V140M417 20V32',
    }),
    arm(26, 1, 96, 3),
    arm(62, -1, 84, -4),
    arm(100, 1, 66, -5),
    hung(344, 34, 14, 6, boot(leather)),
    hung(312, 32, 22, -6, sandal, 0.78),
    hung(468, 66, 14, -7, sandal),
    hung(506, 70, 20, 5, boot(blue)),
    hung(372, 110, 10, 8, sandal, 0.8),
    line(
      '#5c3c2c',
      each(5, index => `M${396 + index * 12} 186l-3-9M${398 + index * 12} 186l2-11M${400 + index * 12} 186l6-8`),
      2.4,
    ),
  ),
};
