/*
 * Builds a hall of mirrors: a great one at the back that holds ever smaller images of itself, four
 * covered ones, a kitten and two curtains. It also exports a covered mirror and a small one in
 * which the kitten appears as a tiger. The great mirror is drawn round x = 360 and then scaled by
 * 0.85. The shift of 54 brings its middle back to 360, and the shift of 60 sets its foot at about
 * 403, on the edge of the floor at 404. Moving that edge means moving the mirror, the ray and the
 * tiles with it.
 */
import { fade, puddle, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';

const cloth = shades(0xa498c4, 0x74649c, 0x42366a);
const silk = shades(0x94486c, 0x5a264c, 0x2a1034);
/**
 * Shared by the kitten and the tiger, so that the tiger can pass for its reflection.
 */
const fur = shades(0xffc47a, 0xe8873a, 0x9a4a1c);
/**
 * Frames both the great mirror and the small one.
 */
const bronze = shades(0xf0d494, 0xa87c40, 0x4f3a34);

/** An arch with the stepped shoulders of an old mirror, round x = 360. */
const arch = (half: number, top: number, foot: number): string => {
  // Size of one shoulder, 16 % of the half width, so that frame, glass and inner images keep the
  // same proportions.
  const step = half * 0.16;
  // Goes up the left side, over two shoulders and down the right. For half = 170 and top = 122 a
  // step is 27.2: the sides end at 176.4, and the flat top runs from 244.4 to 475.6, even round
  // 360. `depths` calls it twice for each image, with the glass 7 narrower than its rim on either
  // side. `half` must be positive, since the minus signs written before `step` also separate the
  // numbers.
  return `M${360 - half} ${foot}V${top + 2 * step}h${step}q0-${step} ${step}-${step}V${top}H${360 + half - 2 * step}v${step}q${step} 0 ${step} ${step}h${step}V${foot}z`;
};

/** A mirror that faces another one: each holds the next, down to the light at the end. */
const depths: Part = all(
  ...[0.78, 0.58, 0.42].flatMap((share, index) => [
    patch('#c79a50', arch(150 * share, 250 - 132 * share, 330 + 66 * share), 0.55 - 0.1 * index),
    patch(['#24506c', '#2f7486', '#55b0a4'][index], arch(150 * share - 7, 257 - 132 * share, 326 + 66 * share)),
  ]),
  shine('end', 0xe4fff0, 360, 282, 70, 76),
);

const greatMirror: Part = all(
  form(bronze, arch(170, 122, 404), { shade: 14, ink: 3 }),
  form(shades(0x3a6a8c, 0x22466a, 0x14203e), arch(150, 138, 400), { shade: 0, ink: 2, on: depths }),
  patch('#ffffff', 'M236 300L330 122H356L232 356z', 0.12),
  at(
    0,
    26,
    {},
    form(gold, 'M296 104C290 84 312 78 324 88C326 66 346 60 360 46C374 60 394 66 396 88C408 78 430 84 424 104z', {
      shade: 4,
    }),
  ),
);

/** Mirrors that nobody wants to look into. */
export const covered = (x: number, foot: number, size: number): Part =>
  at(
    x,
    foot,
    { scale: size },
    patch('#0d0a1c', '-96,0 0,-16 96,0 0,16', 0.55),
    form(cloth, '-66,0! -60,-170 -48,-300 0,-326 48,-300 60,-170 66,0! 34,-14 0,0 -34,-14', {
      shade: 18,
      folds: 'M-34-286C-40-190-40-90-42-20M0-318C-4-210 0-100-4-20M34-286C40-190 38-90 42-20',
    }),
  );

/** The kitten isn't afraid of what it sees there. */
const kitten: Part = all(
  form(fur, '18,-4 44,-6 52,-26 40,-34! 58,-30 60,0 20,6', { shade: 3, ink: 2 }),
  form(fur, '-22,0! -26,-30 -16,-44 16,-44 26,-30 22,0!', { shade: 5, ink: 2 }),
  form(fur, '-20,-44! -24,-78! -10,-66 10,-66 24,-78! 20,-44 0,-36', { shade: 4, ink: 2 }),
  line('#9a4a1c', 'M-6-62V-52M0-64V-52M6-62V-52M-18-22H-8M18-22H8', 3),
);

/**
 * One stroke in the middle of the brow, the others in mirrored pairs round x = 0; change both of a
 * pair. They are drawn after the pale patches and reach 48 to the sides, close to the edge of the
 * face.
 */
const stripes =
  'M-14-46L-10-32M0-48V-32M14-46L10-32M-48-12L-35-8M-46 4L-34 5M48-12L35-8M46 4L34 5M-26-22L-10-15M26-22L10-15';

/** The tiger that the kitten sees. */
const tiger: Part = all(
  form(fur, `${oval(-36, -40, 14)}${oval(36, -40, 14)}`, { shade: 3, ink: 2.4 }),
  form(fur, '-46,18 -52,-14 -38,-42 0,-52 38,-42 52,-14 46,18 22,38 -22,38', { shade: 8, ink: 2.4 }),
  patch('#fff6e4', `${oval(-11, 18, 15, 12)}${oval(11, 18, 15, 12)}${oval(-19, -6, 10, 8)}${oval(19, -6, 10, 8)}`),
  patch('#2a1f26', `${oval(-17, -5, 4, 6)}${oval(17, -5, 4, 6)}M-8 6H8L0 15z`),
  line('#2a1f26', stripes, 4.4),
  line('#2a1f26', 'M0 14V20M-12 24Q-6 30 0 22Q6 30 12 24', 2.4),
);

/** One of the smaller mirrors, and who isn't afraid of it. */
export const kittensMirror: Part = all(
  patch('#0d0a1c', puddle(0, 2, 110), 0.45),
  form(bronze, 'M-74 0V-150C-74-214 74-214 74-150V0z', { shade: 10, ink: 3 }),
  form(shades(0x68b4b0, 0x2f6a80, 0x1c3458), 'M-60-10V-148C-60-198 60-198 60-148V-10z', {
    shade: 0,
    ink: 2,
    on: at(0, -98, { scale: 1.05 }, tiger),
  }),
  patch('#ffffff', 'M-54-90L-8-184H12L-54-56z', 0.16),
  at(-40, 10, { scale: 0.9 }, kitten),
);

/**
 * Drawn for the left, with the hem along the inner edge only. A `way` of -1 mirrors it, so the hem
 * faces the middle again. The places 40 and 680 are equally far from 360.
 */
const curtain = (x: number, way: 1 | -1): Part =>
  at(
    x,
    0,
    { isMirrored: way < 0 },
    form(silk, '0,0! 96,0! 92,90 62,190 22,300 0,330!', {
      hem: 'M96 0C94 90 64 190 22 300L0 330',
      hemWidth: 8,
      shade: 16,
      folds: 'M30 0C32 90 24 180 8 260M62 0C62 90 46 170 22 240',
    }),
  );

/**
 * Nine joints that fan out towards the viewer, 58 apart at the back and 230 at the front. The
 * fifth, index 4, runs straight down at 360, and the first goes from 128 to -560, well out of the
 * picture. Each is a thin wedge, 1 wide at the back and 3 at the front, which a line of even width
 * couldn't show.
 */
const tiles = each(
  9,
  index => `M${360 + (index - 4) * 58} 404L${360 + (index - 4) * 230} 1386h3L${361 + (index - 4) * 58} 404z`,
);

/** A hall full of mirrors, without an hour and without a breath of wind. */
export const mirrorHall: Part = all(
  fade('hall', [0x14102a, 0x3a2e66, 0x241c48], 'M0 0H720V420H0z'),
  shine('halo', 0x7fd8c8, 360, 280, 360, 260, 0.5),
  fade('ground', [0x54487e, 0x2e2652, 0x17122e, 0x100c22], 'M0 404H720V1386H0z'),
  patch('#0d0a1c', tiles, 0.3),
  fade(
    'ray',
    [
      [0x9ff0dc, 0.5],
      [0x9ff0dc, 0],
    ],
    'M220 404H500L640 900H80z',
  ),
  at(54, 60, { scale: 0.85 }, greatMirror),
  covered(160, 416, 0.86),
  covered(560, 416, 0.86),
  covered(72, 470, 1.16),
  covered(648, 470, 1.16),
  at(210, 396, { scale: 0.6 }, kitten),
  curtain(40, 1),
  curtain(680, -1),
);
