/*
 * Draws the objects that effects throw, raise or scatter, one still SVG picture for each, coloured
 * by a tint. Solid things are an outline and a core handed to shining; those with see-through
 * parts, gradients or loose strokes write their own document. Size and foot matter to the callers,
 * because layers scale a picture by its own units and often anchor standing things close to the
 * lower edge. A sign is the general case: it takes a name and draws either a stored glyph or the
 * character itself.
 */
import type { Drawing } from '#engine';
import { chances } from '../chance';
import { type GlyphName, glyphs } from '../glyphs';
import { each } from '../shapes';
import { css, document, linear, mix, path, radial } from '../svg';
import { lettering } from '../text';
import type { Shades } from '../theme';
import { shining } from './lights';
import { hazeOf } from './tints';

/**
 * Stands upright with its foot near the lower edge, which lets a fire anchor it at 0.05. Whoever
 * wants it to fly has to turn it.
 */
export const flame = (tint: Shades): Drawing =>
  shining(
    84,
    130,
    tint,
    'M46 8C30 26 44 40 30 56C30 48 26 44 22 40C24 60 8 72 12 94C16 126 68 128 72 94C74 78 64 68 68 50C60 56 58 60 56 66C62 42 42 34 46 8z',
    'M42 62C40 78 26 84 27 100C30 120 56 120 57 100C58 86 46 80 42 62z',
  );

/** A spike of ice or rock, standing on its foot. */
export const shard = (tint: Shades): Drawing =>
  shining(64, 160, tint, 'M34 8L52 66 46 150H18L11 84z', 'M34 12L30 80 28 148H20L14 84z');

/**
 * The foot lies 10 units above the lower edge of 170, about 0.06 of the height, so an anchorY of
 * 0.05 roots it in the ground. The shape is lopsided, and callers mirror it with a negative scaleX
 * for the left side of a fighter.
 */
export const thorn = (tint: Shades): Drawing =>
  shining(
    80,
    170,
    tint,
    'M52 8C30 30 30 50 32 64L14 54 30 84C30 100 26 112 22 122L10 118 20 138 18 160H52C54 140 56 124 54 110L70 90 52 94C48 76 44 64 44 54L60 42 44 42C44 30 46 20 52 8z',
    'M40 36C32 70 42 100 26 156H32C46 106 38 76 40 36z',
  );

export const petal = (tint: Shades): Drawing =>
  shining(64, 110, tint, 'M32 8C62 40 60 76 32 102C4 76 2 40 32 8z', 'M32 34C48 56 46 80 32 99C18 80 16 56 32 34z');

/**
 * The round end is a half circle of radius 10, from x 28 to x 8. The core is only a gleam on the
 * left side, not a smaller copy of the outline.
 */
export const droplet = (tint: Shades): Drawing =>
  shining(36, 48, tint, 'M18 7C22 18 28 24 28 31a10 10 0 0 1-20 0C8 24 14 18 18 7z', 'M14 26q-4 8 3 11q-3-5-3-11z');

/**
 * Much smaller than a sign, 32 units against 160, so the same scale gives very different sizes on
 * the field. The edge reaches 13 + 1.25 = 14.25 of the 16 units from middle to border.
 */
export const bubble = ({ light, base, deep }: Shades): Drawing =>
  document(
    32,
    32,
    `<circle cx="16" cy="16" r="13" fill="${css(base)}" fill-opacity=".75" stroke="${css(deep)}" stroke-width="2.5"/>` +
      `<circle cx="12" cy="11" r="4" fill="${css(light)}"/>`,
  );

/** A curl of cloud, dust or fumes. */
export const puff = ({ light, base, deep }: Shades): Drawing =>
  document(
    120,
    80,
    `<defs>${linear('p', [light, base, [deep, 0.75]])}</defs><g stroke="${css(deep)}" stroke-width="2" stroke-linecap="round">` +
      path(
        'M24 70C0 68 2 38 26 40C22 12 58 0 70 24C88 12 106 28 98 44C120 44 120 70 98 70Q60 78 24 70z',
        'fill="url(#p)"',
      ) +
      `${path('M26 40c12 2 14 16 4 18c-6 0-8-6-3-8M70 24c6 14-6 26-16 20c-6-6 0-14 6-9M98 44c-10-2-18 8-10 14', 'fill="none" opacity=".7"')}</g>`,
  );

/**
 * Only the light shade is used, and it thins out to nothing at the rim, so the patch has no edge.
 */
export const haze = ({ light }: Shades): Drawing =>
  document(
    128,
    40,
    `<defs>${radial('h', [
      [light, 0.9],
      [light, 0.45],
      [light, 0],
    ])}</defs><ellipse cx="64" cy="20" rx="63" ry="19" fill="url(#h)"/>`,
  );

/** A wave that breaks to the right. */
export const breaker = (tint: Shades): Drawing =>
  shining(
    230,
    190,
    tint,
    'M10 178C60 160 56 30 144 14C200 8 228 54 208 84C204 70 196 66 190 68C196 78 192 88 186 94C184 80 176 74 168 74C170 82 168 88 162 92C156 72 132 78 130 108C130 150 170 170 216 178z',
    'M86 66C112 8 204 4 210 68C200 52 190 56 184 58C170 40 160 54 152 52C136 36 108 46 86 66zM50 166C84 140 76 92 116 66C90 98 98 146 50 166zM100 172C116 150 104 124 116 98C114 130 130 156 100 172z',
  );

/**
 * Drawn as if seen from straight above. On the ground part, which is flattened to 0.42, a scale of
 * 0.75 turns the 200 by 200 square into a patch of 150 by 63.
 */
export const cracks = ({ base, deep }: Shades): Drawing => {
  // All five cracks start at 100 100, the middle of the picture, so they spread from the point
  // where the layer is placed.
  const d =
    'M100 100L70 84 52 90 12 66M100 100l26-30 2-22 26-30M100 100l38 6 18-10 38 16M100 100l14 38-8 18 16 36M100 100l-34 30-22 2-20 28M100 100L88 60 92 40 74 10';
  // The same path is stroked twice. The deep stroke of 9 shows 2.75 on either side of the base
  // stroke of 3.5, which makes the dark rim; in the other order it would bury the coloured line.
  return document(
    200,
    200,
    `<g fill="none" stroke-linejoin="round">${path(d, `stroke="${css(deep)}" stroke-width="9"`)}${path(d, `stroke="${css(base)}" stroke-width="3.5"`)}</g>`,
  );
};

/** One pull of a wet brush to the right, which runs dry at its end. */
export function brushStroke({ light, base, deep }: Shades): Drawing {
  // A fixed seed, so the stroke frays in the same way each time it is drawn.
  const chance = chances(5);
  // The hairs start 2 apart, from y 20 to 62, and draw together to between 26 and 55 at the right.
  // Their ends fall at random between x 205 and 295, which keeps them inside the picture of 300.
  const hairs = each(22, hair => {
    const y = 20 + hair * 2;
    return `M40 ${y}Q150 ${y - 14} ${Math.round(205 + 90 * chance())} ${Math.round(y * 0.7 + 12)}`;
  });
  const body =
    'M6 22L34 26 26 16C110 12 190 14 262 24L206 30 250 36 196 41 232 48C170 50 110 54 52 64L22 60 30 52 14 46 22 38z';
  // The body is painted over its pale outline and over the hairs, so the hairs show mainly where
  // they run out past its ragged right end. Moved after the body, they would streak the wet part
  // too.
  return document(
    300,
    80,
    path(body, `fill="none" stroke="${css(light)}" stroke-width="6" stroke-opacity=".7"`) +
      path(hairs, `fill="none" stroke="${css(base)}" stroke-width="1.3"`) +
      `<defs>${linear('i', [deep, base], 'x2="1" y2="0"')}</defs>${path(body, 'fill="url(#i)"')}` +
      path('M90 28Q150 20 210 29M110 42Q150 36 186 38', `fill="none" stroke="${css(light)}" opacity=".6"`),
  );
}

/** A temple bell that can be seen through. */
export const bell = ({ light, base, deep }: Shades): Drawing =>
  document(
    160,
    200,
    `<defs>${linear(
      'b',
      [
        [base, 0.9],
        [light, 0.35],
        [base, 0.2],
        [base, 0.4],
        [deep, 0.75],
      ],
      'x2="1" y2="0"',
    )}</defs><g stroke="${css(deep)}" stroke-width="2.5">` +
      path('M66 26C60 0 100 0 94 26H86C90 12 70 12 74 26z', `fill="${css(base)}"`) +
      path(
        'M80 24C36 24 26 50 24 100C23 140 18 160 6 182Q80 208 154 182C142 160 137 140 136 100C134 50 124 24 80 24z',
        'fill="url(#b)"',
      ) +
      `</g><g fill="none" stroke="${css(light)}" stroke-width="3">` +
      path('M32 58Q80 72 128 58M21 144Q80 164 139 144M13 170Q80 194 147 170', '') +
      `${path('M38 48Q80 60 122 48M22 158Q80 179 140 157', 'stroke-width="6" stroke-dasharray="0 13" stroke-linecap="round"')}</g>`,
  );

/** These three point to the right. */
export const arrow = (tint: Shades): Drawing =>
  shining(130, 36, tint, 'M8 9h18l10 7h62l-3-8 29 10-29 10 3-8H36l-10 7H8l8-9z', 'M20 17h82v-3l14 4-14 4v-3H20z');

/**
 * The outline mirrors itself about y 24, half the height, so the blade lies on the axis of the
 * picture and the line of light behind it meets it squarely.
 */
export const sword = (tint: Shades): Drawing =>
  shining(150, 48, tint, 'M8 20h26l-2-11 10 3 2 5h78l20 7-20 7H44l-2 5-10 3 2-11H8z', 'M46 20h75l14 4H46z');

/**
 * The head is centred on x 100, 35 to the right of the picture's middle. The orb makes up for
 * this: at a scale of 0.85 and an x of -25 the head comes to 35 * 0.85 - 25, or about 5, close to
 * the missile's own place.
 */
export const comet = (tint: Shades): Drawing =>
  shining(
    130,
    60,
    tint,
    'M8 30L56 24 36 14C70 14 84 10 100 11a19 19 0 0 1 0 38C84 50 66 46 42 46L58 36z',
    'M56 30L100 18a12 12 0 0 1 0 24z',
  );

/**
 * The tint appears only as the wide half-clear border. Paper and writing have fixed colours, so a
 * slip looks much the same in each tint. The border reaches 4.5 outwards from x 7 and so stays
 * inside the picture.
 */
export const talisman = ({ base }: Shades): Drawing =>
  document(
    52,
    104,
    path('M7 6h38v92H7z', `fill="#f8dc74" stroke="${css(base)}" stroke-width="9" stroke-opacity=".5"`) +
      path('M7 6h38v92H7z', 'fill="#f8dc74" stroke="#7a4a12" stroke-width="1.5"') +
      path(
        'M16 14l4 5 6-6 6 6 4-5M15 28h22M26 22v20c-14 0-14 12 0 12s14 12 0 12c-10 0-10 8 0 8v18M15 38v44M37 38v44M20 84h12',
        'fill="none" stroke="#b8231a" stroke-width="2.6" stroke-linecap="round"',
      ),
  );

/** A glyph by its name, or else the character itself, made of light. */
export function sign(name: string, tint: Shades): Drawing {
  const { light, base, deep } = tint;
  // Used twice below, first wide and blurred as the halo, then sharp as the sign itself. Drawing
  // the stroke before the fill lets only its outer half show, so a heavy edge does not eat into
  // the thin lines of a glyph.
  const shape = (fill: string, edge: string, edgeWidth: number) =>
    name in glyphs
      ? path(
          glyphs[name as GlyphName],
          `fill="${fill}" stroke="${edge}" stroke-width="${edgeWidth}" stroke-linejoin="round" paint-order="stroke"`,
        )
      : lettering(name, { x: 50, y: 50, size: 92, fill, edge, edgeWidth });
  // The shape is drawn in a box of 100, which grows to 120 and gets 20 on each side, making 160.
  // That margin and the enlarged filter region give the blur room to fade out.
  return document(
    160,
    160,
    `<defs>${linear('s', [light, mix(light, base, 0.6), base])}<filter id="b" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="4"/></filter></defs>` +
      `<g transform="translate(20 20) scale(1.2)"><g filter="url(#b)">${shape(css(base), css(hazeOf(tint)), 12)}</g>${shape('url(#s)', css(deep), 5)}</g>`,
  );
}
