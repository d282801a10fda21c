/*
 * Paints a mountain wrapped in a red ribbon, with scissors ready and fireworks above. The order
 * does the wrapping: temple and pines stand on the rock, the ribbon crosses it, and bow and
 * scissors lie on the ribbon. The valley is painted later and hides the mountain's foot from y 570
 * down, then clouds and a veil soften that edge.
 */
import { fade, shine } from '../grounds/parts';
import { pine, temple } from '../ink/giants';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { fluffy } from '../ink/wear';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';

const rock = shades(0xd8f0b0, 0x64a480, 0x1f5464);
/**
 * Ribbon and bow are separate shapes and need the same three shades to look like one piece of
 * cloth.
 */
const silk = shades(0xff9c80, 0xe03838, 0x8c1430);
const steel = shades(0xffffff, 0xc0d4e8, 0x5c7ca4);
const white = shades(0xffffff, 0xe4ecff, 0x94a8e0);

/**
 * A burst of 14 spokes around a pale dot; size is the distance from the centre to the spokes'
 * outer ends.
 */
const rocket = (x: number, y: number, size: number, color: string): Part =>
  all(
    line(
      color,
      each(14, index => {
        // A full turn split by 14, about 26 degrees a step. The divisor has to match the count
        // above, or the ring gets a gap or doubled spokes.
        const angle = (Math.PI * 2 * index) / 14;
        const [across, down] = [Math.cos(angle) * size, Math.sin(angle) * size];
        // Spokes begin at 0.4 of the size, which leaves dark sky around the dot. For the burst at
        // 104, 156 with size 54, the first one runs from x 126 to 158 at y 156.
        return `M${Math.round(x + across * 0.4)} ${Math.round(y + down * 0.4)}L${Math.round(x + across)} ${Math.round(y + down)}`;
      }),
      4,
    ),
    patch('#fff8d0', oval(x, y, size * 0.14)),
  );

/**
 * Tails first, then the loops, then the knot, which covers the point where the others meet. The
 * loops mirror each other exactly, so a change to one needs the opposite sign in the other; the
 * tails differ on purpose of shape and have no such tie.
 */
const bow: Part = at(
  100,
  352,
  {},
  form(silk, '-4,6! -40,70 -52,120! -30,108! -18,126! 14,20!', { shade: 0, ink: 2.8 }),
  form(silk, '4,6! 30,60 26,112! 44,98! 60,110! 40,20!', { shade: 0, ink: 2.8 }),
  form(silk, '0,0! -30,-44 -66,-40 -70,0 -44,26 -12,12!', { shade: 9, ink: 3, folds: '-10,0 -40,-16 -58,-14' }),
  form(silk, '0,0! 30,-44 66,-40 70,0 44,26 12,12!', { shade: 9, ink: 3, folds: '10,0 40,-16 58,-14' }),
  form(silk, '-16,-14 0,-20 16,-14 18,6 0,16 -18,6', { shade: 5, ink: 3 }),
);

/** The mountain is opened by whoever can lift them. */
const scissors: Part = at(
  628,
  356,
  { turn: 14 },
  form(steel, '-8,4! -40,-128! -22,-132! 12,-4!', { shade: 0, ink: 3 }),
  form(steel, '8,4! 40,-128! 22,-132! -12,-4!', { shade: 0, ink: 3 }),
  form(gold, `M-12-4L12 4L-14 62H-30zM12-4L-12 4L14 62H30z`, { shade: 0, ink: 2.8 }),
  form(gold, `${oval(-28, 84, 27, 32)}${oval(28, 84, 27, 32)}`, { shade: 0, ink: 3 }),
  patch('#3c5cb8', `${oval(-28, 84, 14, 19)}${oval(28, 84, 14, 19)}`),
  line('#2a1f26', `${oval(-28, 84, 14, 19)}${oval(28, 84, 14, 19)}`, 2.6),
  patch('#2a1f26', oval(0, 0, 5)),
);

/** A whole mountain, tied up for its opening, at dusk. */
export const ribbonMountain: Part = all(
  fade('sky', [0x1c2c84, 0x3c64c8, 0x94b4f4, 0xffd8d0], 'M0 0H720V620H0z'),
  shine('glow', 0xfff0d0, 360, 420, 380, 260, 0.7),
  rocket(104, 156, 54, '#ffd878'),
  rocket(620, 150, 48, '#ff9cb0'),
  rocket(200, 118, 26, '#a8f0d0'),
  rocket(500, 112, 28, '#ffd878'),
  form(rock, '-40,640! 40,470 110,380 170,250 240,190! 300,140 380,128 440,170! 500,240 570,350 660,450 760,640!', {
    shade: 60,
    ink: 3,
    folds: 'M240 194L220 300L150 420M380 132L400 260L350 380M500 244L510 350L580 470',
  }),
  line('#fffbd0', 'M60 450C120 380 170 260 238 194L300 142L378 130', 4, 0.8),
  temple(344, 136, 0, 0.5),
  pine(196, 262, 0.5),
  pine(520, 300, 0.6),
  pine(148, 330, 0.6),
  form(silk, '-20,340! 160,368 360,372 560,364 740,330! 740,372! 560,408 360,416 160,410 -20,384!', {
    shade: 10,
    ink: 3,
  }),
  line('#ffc0a8', 'M-20 350C160 378 560 382 740 342', 4, 0.8),
  bow,
  scissors,
  fade('valley', [0xc8d4ff, 0x6c84d0, 0x34489c, 0x202c6c, 0x1a2458], 'M0 570H720V1386H0z'),
  form(white, fluffy('-10,600 70,574 170,592 250,570 360,592 460,572 560,594 640,574 730,596 730,640 -10,640', 64), {
    shade: 0,
    ink: 0,
  }),
  fade(
    'veil',
    [
      [0xe4ecff, 0],
      [0xe4ecff, 1],
      [0xb0c0f4, 0],
    ],
    'M0 596H720V720H0z',
  ),
);
