/*
 * Paints the front of a schoolroom, with a garden in sun and rain behind it and a frog on an
 * inkstone. Rain goes in before the posts, so it stays outside. The room's floor then covers the
 * posts' lower ends, and the beam at y 184 to 204 covers the seam between garden and room. Books,
 * brush and frog come after the beam and stand on it.
 */
import { billow, fade, falling, ridge, shine } from '../grounds/parts';
import { eye } from '../ink/beast';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

const skin = shades(0xe4f8a0, 0x84c050, 0x3c7c44);
const slate = shades(0x8c98a8, 0x485468, 0x242c40);
/**
 * Posts and beam share these shades, so they read as one wooden frame.
 */
const wood = shades(0xf8d08c, 0xb8783c, 0x6c4028);
const leaf = shades(0xd8f08c, 0x74b858, 0x2c7c58);

/** Its home is the inkstone. It comes out for marks. */
const frog: Part = at(
  500,
  186,
  {},
  form(slate, '-78,0! -84,-18 -70,-28 70,-28 84,-18 78,0!', { shade: 0, ink: 3 }),
  patch('#141830', oval(0, -22, 60, 8)),
  form(skin, '-44,-20! -48,-38 -36,-50 -30,-66 -14,-66 -8,-56 8,-56 14,-66 30,-66 36,-50 48,-38 44,-20!', {
    shade: 6,
    ink: 2.8,
  }),
  eye(-21, -58, 10, { look: [-0.3, 0] }),
  eye(21, -58, 10, { look: [-0.3, 0] }),
  line('#2a1f26', 'M-28-36Q0-24 28-36', 3.2),
  patch('#141830', 'M-40-22l8 10 6-8 6 12 8-12zM20-22l6 8 8-6 6 8 4-12z'),
);

/**
 * The books are stacked from the bottom up and touch exactly: the lowest spans y 186 to 168, the
 * next 168 to 150, the top one 150 to 134. A thicker book means moving those above it, and the
 * white page lines with them.
 */
const books: Part = all(
  form(shades(0xa8d0f0, 0x4c80b4, 0x24486c), 'M300 186V168H396V186z', { shade: 0 }),
  form(shades(0xf8a890, 0xc84c44, 0x74202c), 'M308 168V150H390V168z', { shade: 0 }),
  form(shades(0xfff0b0, 0xe0ac4c, 0x94602c), 'M298 150V134H380V150z', { shade: 0 }),
  line('#fff8e0', 'M300 181H394M310 163H388M300 146H378', 3),
);

/** A schoolroom that is open to the garden, in a sun shower. */
export const schoolroom: Part = all(
  fade('garden', [0x7cc8c8, 0xc4ecb8, 0xfff8b8], 'M0 0H720V200H0z'),
  shine('sun', 0xffffd8, 250, 130, 220, 110, 0.9),
  ridge(0xa4dc9c, '-20,160! 100,130 240,150 380,126 520,150 740,130!', 0.9, 200),
  billow(leaf, '60,150,34 110,130,36 160,158,30 590,140,40 650,122,42 700,150,34 420,166,24 456,160,20', 2.4),
  line('#ffffff', falling(5, 46, [40, 88, 690, 170], [-7, 24]), 2.6, 0.85),
  form(wood, 'M216 0H232V196H216zM430 0H440V196H430z', { shade: 0, ink: 2.6 }),
  fade('room', [0xe8b464, 0x9c6c3c, 0x5c4430, 0x3c3028, 0x2c2624], 'M0 186H720V1386H0z'),
  form(wood, 'M-10 184H730V204H-10z', { shade: 0, ink: 3 }),
  books,
  cord('#b8783c', 'M410 184L440 112', 6),
  patch('#141830', 'M436 118L448 90L452 116z'),
  frog,
  line(
    '#2c2624',
    each(8, index => `M${20 + index * 100} 210V1386`),
    3,
    0.25,
  ),
);
