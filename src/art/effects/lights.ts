/*
 * Draws the pictures of light that the effects are put together from, each as an SVG document
 * coloured by the three shades of a tint. Solid shapes go through shining, which lays a blurred
 * haze, an inked body and a pale core over one another. Shapes that must let the fighter show
 * through build their own document from gradients with clear stops. The pictures stand still:
 * place, size, turn and fading come from the layers that use them.
 */
import type { Drawing } from '#engine';
import { chances } from '../chance';
import { css, document, linear, path, radial } from '../svg';
import type { Shades } from '../theme';
import { hazeOf } from './tints';

/** A shape that shines: a haze of its colour, an edge of ink, and a pale core. */
export function shining(width: number, height: number, tint: Shades, d: string, core = ''): Drawing {
  // The filter region is exactly the picture, so haze that reaches past the border is cut off in a
  // straight line. Outlines therefore need a margin; the ones here start about 6 to 12 units in.
  // The order of the paths matters as well, since the haze has to lie under the body and the core
  // on top.
  const { light, base, deep } = tint;
  return document(
    width,
    height,
    `<filter id="b" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"><feGaussianBlur stdDeviation="4"/></filter>` +
      path(d, `stroke="${css(hazeOf(tint))}" stroke-width="9" filter="url(#b)" opacity=".75"`) +
      path(d, `fill="${css(base)}" stroke="${css(deep)}" stroke-width="1.8" stroke-linejoin="round"`) +
      path(core, `fill="${css(light)}"`),
  );
}

/**
 * The last stop is wholly clear and the circle ends 1 unit short of the picture, so the light has
 * no visible rim even when a layer scales it to 1.8.
 */
export const glow = ({ light, base }: Shades): Drawing =>
  document(
    128,
    128,
    `<defs>${radial('g', [light, [base, 0.7], [base, 0.25], [base, 0]])}</defs><circle cx="64" cy="64" r="63" fill="url(#g)"/>`,
  );

/**
 * The first two stops are both clear, which keeps the middle open for whatever stands inside the
 * ring. The widest stroke reaches 94 + 3.5 = 97.5 of the 100 units available, so a larger radius
 * or stroke would soon be clipped.
 */
export const ring = ({ light, base, deep }: Shades): Drawing =>
  document(
    200,
    200,
    `<defs>${radial('g', [
      [base, 0],
      [base, 0],
      [base, 0.08],
      [base, 0.6],
    ])}</defs><g transform="translate(100 100)"><circle r="94" fill="url(#g)" stroke="${css(deep)}" stroke-width="7" stroke-opacity=".6"/>` +
      `<circle r="93" fill="none" stroke="${css(base)}" stroke-width="6"/><circle r="92" fill="none" stroke="${css(light)}" stroke-width="2.5"/></g>`,
  );

/** The trace of a blade, bulging to the right. */
export const crescent = (tint: Shades): Drawing =>
  shining(
    130,
    220,
    tint,
    'M16 12C140 40 160 170 16 208C60 186 76 160 80 140L66 152C86 120 84 90 72 66L82 74C72 48 50 26 16 12z',
    'M44 24C134 60 140 160 44 196C112 150 112 70 44 24z',
  );

/** A thin line of light, pointed at both ends. */
export const streak = (tint: Shades): Drawing =>
  shining(260, 44, tint, 'M8 22Q180 2 252 22Q180 42 8 22z', 'M50 22Q184 11 244 22Q184 33 50 22z');

/**
 * Path of a star with `count` spikes round a middle that serves for both x and y. Even corners are
 * tips of uneven length, odd corners are the notches between them.
 */
function points(count: number, middle: number, outer: number, inner: number): string {
  // Seeded by the count alone, so two calls with the same count get the same run of numbers. In
  // `star` each core spike thus lies inside its own outer spike, at 48 / 72 or two thirds of its
  // length.
  const chance = chances(count);
  const corners = Array.from({ length: 2 * count }, (_, index) => {
    // With outer 72 a tip lies between 39.6 and 72 from the middle, well clear of the notches at
    // 22.
    const radius = index % 2 === 0 ? outer * (0.55 + 0.45 * chance()) : inner;
    const angle = (index * Math.PI) / count;
    return `${Math.round(middle + radius * Math.cos(angle))} ${Math.round(middle + radius * Math.sin(angle))}`;
  });
  return `M${corners.join('L')}z`;
}

/** Where a blow lands. */
export const star = (tint: Shades): Drawing => shining(160, 160, tint, points(11, 80, 72, 22), points(11, 80, 48, 14));

/**
 * Four-pointed and symmetric, with 6 units of margin for the haze.
 */
export const spark = (tint: Shades): Drawing =>
  shining(44, 44, tint, 'M22 6Q24 20 38 22Q24 24 22 38Q20 24 6 22Q20 20 22 6z', 'M22 13l3 6 6 3-6 3-3 6-3-6-6-3 6-3z');

/** Light that stands on the ground and fades upwards. */
export const pillar = ({ light, base }: Shades): Drawing =>
  document(
    120,
    260,
    `<defs>${linear('a', [[base, 0], [base, 0.7], light, [base, 0.7], [base, 0]], 'x2="1" y2="0"')}` +
      `${linear('f', [[0xffffff, 0], [0xffffff, 0.7], 0xffffff])}<mask id="m">${path('M0 0h120v260H0z', 'fill="url(#f)"')}</mask></defs>` +
      path('M0 0h120v240a60 20 0 0 1-120 0z', 'fill="url(#a)" mask="url(#m)"'),
  );

/**
 * The lower tip ends at 412 of 420, close to the bottom edge, so a layer can stand the bolt on the
 * ground with an anchorY of 0.02.
 */
export const lightning = (tint: Shades): Drawing =>
  shining(
    130,
    420,
    tint,
    'M62 8L40 90 62 104 28 186 14 240 38 198 58 208 38 296 62 304 60 412 84 284 62 276 82 222 112 270 90 196 60 178 92 96 66 80 86 8z',
    'M72 10L49 87 72 100 43 183 71 202 48 289 70 297 64 376 76 289 56 281 80 198 52 180 82 97 58 83 78 10z',
  );

/**
 * One digit for each bar, the outermost first: 1 is a whole bar, 0 a broken one. The position in
 * the list sets the place on the circle, from the top clockwise in steps of 45 degrees.
 */
const TRIGRAMS = ['111', '110', '101', '100', '011', '010', '001', '000'];

/** A circle of the eight trigrams. */
export function sigil({ light, base, deep }: Shades): Drawing {
  const signs = TRIGRAMS.map((lines, index) => {
    // Both sorts of bar are 30 wide, as 11 + 8 + 11 = 30. The rows lie at 94, 86 and 78 from the
    // middle, between the circles of 108 and 64.
    const bars = [...lines].map((line, row) => `M-15 ${row * 8 - 94}${line === '1' ? 'h30' : 'h11m8 0h11'}`);
    return path(bars.join(''), `transform="rotate(${index * 45})"`);
  });
  // The corners of the square are 45 * 1.414 = 63.6 from the middle and those of the diamond 64,
  // so both touch the inner circle. No stroke colour is set here, because the same lines are drawn
  // three times, each thinner and paler, and take theirs from the group around them.
  const lines = `<circle r="108"/><circle r="64"/>${signs.join('')}${path('M-45-45h90v90h-90zM0-64L64 0 0 64-64 0z', 'stroke-opacity=".7"')}`;
  return document(
    232,
    232,
    `<g transform="translate(116 116)" fill="none"><circle r="108" fill="${css(base)}" opacity=".25"/>` +
      `<g stroke="${css(deep)}" stroke-width="7" opacity=".55">${lines}</g><g stroke="${css(base)}" stroke-width="5">${lines}</g>` +
      `<g stroke="${css(light)}" stroke-width="1.8">${lines}</g></g>`,
  );
}

/** A shell of light round a fighter. */
export const dome = ({ light, base, deep }: Shades): Drawing =>
  document(
    140,
    164,
    `<defs>${radial('g', [
      [base, 0],
      [base, 0.05],
      [base, 0.18],
      [base, 0.65],
    ])}</defs><ellipse cx="70" cy="82" rx="66" ry="78" fill="url(#g)" stroke="${css(deep)}" stroke-opacity=".5" stroke-width="4"/>` +
      `<ellipse cx="70" cy="82" rx="65" ry="77" fill="none" stroke="${css(light)}" stroke-width="2"/>` +
      path('M20 62Q26 28 56 16Q34 36 20 62zM118 112Q110 138 90 148Q106 132 118 112z', 'fill="#fff" opacity=".85"'),
  );

/** A wind seen from the side, as it goes round. */
export const eddy = (tint: Shades): Drawing =>
  shining(
    170,
    76,
    tint,
    'M48 14C-8 26 6 62 86 64C160 62 178 30 132 16C156 32 136 48 86 50C34 48 16 30 48 14z',
    'M24 42C50 62 124 62 148 40C120 56 54 57 24 42z',
  );
