/*
 * Builds one Ground out of vector shapes, once, when the module loads. Most shapes use picture
 * coordinates, 720 wide with the middle at x 360, while the kitten, the tiger and the covered
 * shapes are drawn round their own origin and set down with at. In back the Parts run from far to
 * near, so the water comes before its reflections and the mirror before the kitten. What moves
 * sits in life with its joint and time, and its coordinates are written out again there. The front
 * holds the dark corners: top left, top right, bottom left, bottom right.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, lane, many, mist, shine } from './parts';

/**
 * The last line of the mirror repeats the lightest tone as text, '#f0dca8', so a new tone here has
 * to be copied there.
 */
const frame = shades(0xf0dca8, 0xa88a4c, 0x4f3c2c);
const glass = shades(0xc4d8e8, 0x5a7898, 0x1c2840);
/**
 * Kept as a number, so it goes through css() for patch and through flat() for form.
 */
const night = 0x08080f;

const cloth = shades(0xb8a8cc, 0x6f5f8c, 0x2f2648);

/** Covered mirrors stand round the hall; this one has lost its cloth. */
const covered = (x: number, foot: number, size: number): Part =>
  at(
    x,
    foot,
    { scale: size },
    form(cloth, '-58,0! -54,-170 -44,-250 0,-272 44,-250 54,-170 58,0! 30,-12 0,0 -30,-12', {
      shade: 16,
      ink: 1.8,
      folds: 'M-34-236C-40-160-40-80-42-20M0-262C-4-180 0-90-4-20M34-236C40-160 38-80 42-20',
    }),
  );

/**
 * The feet are at y 0, so at(360, 716) stands it on the water. Scaled by 0.62, the ear tips at -66
 * come out near y 675, overlapping the mirror's foot at 690.
 */
const kitten: Part = all(
  form(
    shades(0xffffff, 0xf0d8b4, 0xc08a5c),
    '-22,0! -28,-26 -18,-46 -22,-66! -8,-56 8,-56 22,-66! 18,-44 28,-26 22,0!',
    { shade: 4, ink: 1.8 },
  ),
  patch('#2a1f26', 'M-9-46a3 4 0 1 0 .1 0zM9-46a3 4 0 1 0 .1 0z'),
  line('#c08a5c', 'M-4-38L0-35L4-38', 2),
);

/**
 * No clip is asked for, so the outline has to stay within the glass by its own numbers: its points
 * span y 410 to 600, those of the glass 268 to 672. The eyes lie near y 482, and the glow in life
 * at 360, 478 is placed to match, so move both together.
 */
const tiger: Part = at(
  360,
  560,
  {},
  patch('#e8903c', '-76,40! -92,-40 -78,-110 -92,-150! -54,-138 0,-146 54,-138 92,-150! 78,-110 92,-40 76,40!', 0.55),
  patch('#fff0a0', 'M-52-78L-30-92L-14-76L-32-68zM52-78L30-92L14-76L32-68z', 0.95),
  patch('#1c1420', 'M-32-88h5v18h-5zM27-88h5v18h-5z'),
  line(
    '#1c1420',
    'M-70-120L-44-110M-82-80L-56-78M-80-40L-54-46M70-120L44-110M82-80L56-78M80-40L54-46M-14-136L-8-112M14-136L8-112M0-138V-114',
    8,
    0.7,
  ),
  patch('#fff4e0', 'M-34-20L-26 14L-16-16zM34-20L26 14L16-16z', 0.9),
);

/**
 * Order makes the depth. The glass covers the middle of the frame and leaves a rim 26 wide at the
 * foot, and the pale streak goes over the tiger so that it seems to be behind the glass. The
 * reflection in back starts from the same 236 and 484 as the glass.
 */
const mirror: Part = all(
  form(frame, '210,690! 200,420 240,290 360,236 480,290 520,420 510,690!', { shade: 12, ink: 2.4 }),
  form(glass, '236,672! 228,430 262,316 360,268 458,316 492,430 484,672!', { shade: 0, ink: 2 }),
  tiger,
  patch('#ffffff', 'M262 330L330 286L250 620L240 560z', 0.16),
  line('#f0dca8', 'M214 560q-20 14-4 34M506 560q20 14 4 34M340 246q20-26 40 0', 6),
);

const ripples: string = each(9, index => {
  // Half the ring's width, from 60 up to 556. From the sixth ring on (half 370, x -10 to 730) the
  // sides run out of the picture.
  const half = 60 + index * 62;
  // Two half arcs, there and back, because SVG drops an arc that ends where it began. The first
  // ring runs from x 300 to 420 at y 760, with an upright radius of 60 * 0.22, rounded to 13.
  return `M${360 - half} ${760 + index * 64}a${half} ${Math.round(half * 0.22)} 0 1 0 ${2 * half} 0a${half} ${Math.round(half * 0.22)} 0 1 0 ${-2 * half} 0`;
});

/** 心魔: black water and a mirror, in which a kitten is a tiger. */
export const blackMirror: Ground = {
  back: all(
    fade('hall', [0x0c0c1c, 0x1f1c3c, 0x423a64, 0x5c5480, 0x5c5480]),
    shine('gleam', 0xb4c8f0, 360, 460, 300, 330, 0.55),
    covered(70, 690, 1.05),
    covered(650, 690, 1.05),
    covered(172, 682, 0.74),
    covered(548, 682, 0.74),
    mist(0x8a84b4, 660, 60, 0.5),
    // The floor is water, and gives back what stands in front of the mirror.
    fade('water', [0x4a4470, 0x2f2a52, 0x1a1734, 0x0a0916], '0,690! 720,690! 720,1560! 0,1560!'),
    patch('#7f9cc4', 'M236 694H484L468 900Q360 960 252 900z', 0.22),
    line('#a8b4e0', ripples, 3, 0.16),
    lane(0xa8b8ec, 0.35),
    mirror,
    at(360, 716, { scale: 0.62 }, kitten),
  ),
  life: [
    { draw: glow(0xffe490, 360, 478, 100, 0.55), joint: [360, 478], seconds: 6, fade: 0.85 },
    {
      draw: line('#c4d0f8', 'M300 726a60 12 0 1 0 120 0a60 12 0 1 0-120 0', 3, 0.6),
      joint: [360, 726],
      seconds: 4,
      fade: 0.9,
    },
    {
      draw: patch(
        '#dfe6ff',
        each(
          12,
          index =>
            `M${60 + ((index * 137) % 600)} ${120 + ((index * 89) % 460)}a${2 + (index % 3)} ${2 + (index % 3)} 0 1 0 .1 0z`,
        ),
        0.7,
      ),
      joint: [360, 360],
      seconds: 12,
      y: 40,
      fade: 0.5,
    },
  ],
  front: [
    form(flat(night), '0,0! 190,0! 150,90 96,150 84,300 40,420 0,460!', { shade: 0, ink: 0 }),
    form(flat(night), '720,0! 530,0! 570,90 624,150 636,300 680,420 720,460!', { shade: 0, ink: 0 }),
    all(
      patch(css(night), '0,1340! 0,1210! 40,1180 70,1220 96,1300 120,1340!'),
      many(2, index =>
        line('#3c3460', `M${20 + index * 26} 1220Q${30 + index * 26} 1270 ${24 + index * 30} 1330`, 4, 0.7),
      ),
    ),
    patch(css(night), '720,1340! 720,1200! 684,1174 650,1220 624,1296 600,1340!'),
  ],
};
