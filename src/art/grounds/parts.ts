import { chances } from '../chance';
import { all, cord, form, line, type Part, patch } from '../ink/marks';
import { closed } from '../ink/outline';
import { each } from '../shapes';
import { css, linear, path, radial } from '../svg';
import { type Shades, shades } from '../theme';
import { SHEET } from './Ground';

// What most grounds are made of. Nothing here has a line round it: distances are told by colour alone.

/** A colour that changes from above to below, or in another direction, over an outline or the whole sheet. */
export const fade =
  (
    id: string,
    colors: readonly (number | readonly [color: number, opacity: number])[],
    outline = WHOLE,
    direction?: string,
  ): Part =>
  pen => {
    const d = closed(outline);
    pen.define(linear(id, colors, direction));
    pen.note(d);
    return path(d, `fill="url(#${id})"`);
  };

const WHOLE = `M0 0H${SHEET.width}V${SHEET.height}H0z`;

/** Light from one place, or with a dark colour the dark round it: strongest in the middle. */
export const shine =
  (id: string, color: number, x: number, y: number, wide: number, high: number, opacity = 0.9): Part =>
  pen => {
    pen.define(
      radial(id, [
        [color, opacity],
        [color, opacity * 0.45],
        [color, 0],
      ]),
    );
    return `<ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${high}" fill="url(#${id})"/>`;
  };

/** A band of mist that hides where two distances meet. */
export const mist = (color: number, y: number, high: number, opacity = 0.7): Part =>
  fade(
    `mist${y}`,
    [
      [color, 0],
      [color, opacity],
      [color, 0],
    ],
    `M0 ${y - high}H${SHEET.width}V${y + high}H0z`,
  );

/** Many of one kind. */
export const many = (count: number, one: (index: number) => Part): Part =>
  all(...Array.from({ length: count }, (_, index) => one(index)));

/** Flat stones, tufts, cracks: one patch for all of them. */
export const scattered = (color: number, opacity: number, outlines: readonly string[]): Part =>
  patch(css(color), outlines.map(closed).join(''), opacity);

/** Hills or roofs against the sky: an upper edge, filled down to below the horizon. */
export const ridge = (color: number, edge: string, opacity = 1, foot = 820): Part =>
  patch(css(color), `${edge} 740,${foot}! -20,${foot}!`, opacity);

/**
 * Floor from the horizon to the lower edge, lighter where it is far. Haze lies over its edge: whatever was drawn before
 * pales behind the heads and bars of the furthest row.
 */
export const floor = (colors: readonly number[], edge = '0,690! 160,668 360,676 560,668 720,690!'): Part =>
  all(fade('floor', colors, `${edge} 720,1560! 0,1560!`), mist(colors[0], 664, 96, 0.85));

/** Light or wear between the two sides, that leads the eye to the landmark. */
export const lane = (color: number, opacity = 0.6): Part => shine('lane', color, 360, 960, 150, 470, opacity);

/** Flat things on a floor, smaller where it is far. `shape` draws one round (0, 0), 2 wide and 2 high. */
export function lying(
  seed: number,
  count: number,
  shape: (x: number, y: number, half: number) => string,
  spread = 1,
): string[] {
  const chance = chances(seed);
  return Array.from({ length: count }, (_, index) => {
    const depth = index / count;
    const x = 360 + (chance() - 0.5) * (150 + depth * 520) * spread;
    return shape(Math.round(x), Math.round(712 + depth * depth * 800), Math.round(14 + depth * 52));
  });
}

export const slab = (x: number, y: number, half: number): string => {
  const [edge, high] = [Math.round(half * 0.3), Math.round(half * 0.3)];
  return `M${x - half} ${y}l${edge} ${-high}h${2 * half - 2 * edge}l${edge} ${high}l${-edge} ${high}h${2 * edge - 2 * half}z`;
};
export const puddle = (x: number, y: number, half: number): string => {
  const high = Math.round(half * 0.32);
  return `M${x - half} ${y}a${half} ${high} 0 1 0 ${2 * half} 0a${half} ${high} 0 1 0 ${-2 * half} 0z`;
};

/** What hangs into both upper corners: a dark mass with a paler one in front of it. */
export const eaves = (dark: number, pale: number): readonly Part[] => [
  all(
    patch(css(dark), 'M0 0H150C110 30 84 40 60 96C40 150 20 170 0 240z'),
    patch(css(pale), 'M0 0H96C66 24 50 60 40 90C28 130 12 150 0 180z'),
  ),
  all(
    patch(css(dark), 'M720 0H590C624 26 654 60 668 110C684 160 700 180 720 210z'),
    patch(css(pale), 'M720 0H634C660 24 680 60 690 92C700 120 710 130 720 140z'),
  ),
];

/** With four points. */
export const star = (x: number, y: number, size: number): string =>
  `M${x} ${y - size}l${size * 0.3} ${size * 0.7}l${size * 0.7} ${size * 0.3}l${-size * 0.7} ${size * 0.3}l${-size * 0.3} ${size * 0.7}l${-size * 0.3} ${-size * 0.7}l${-size * 0.7} ${-size * 0.3}l${size * 0.7} ${-size * 0.3}z`;

/** The colours of the side on the left, and of the one on the right. */
export const azure = shades(0x9ad0ec, 0x3f84b4, 0x1c4064);
export const crimson = shades(0xf09a80, 0xc0443c, 0x661c28);

/** A flag on its pole; it blows to the right, or with -1 to the left. */
export const flag = (x: number, foot: number, high: number, way: 1 | -1, cloth: Shades): Part =>
  all(
    cord('#6b4630', `M${x} ${foot}V${foot - high}`, 4),
    form(
      cloth,
      `${x},${foot - high + 4}! ${x + way * 34},${foot - high + 14} ${x + way * 66},${foot - high + 4} ${x + way * 92},${foot - high + 18}! ${x + way * 72},${foot - high + 34}! ${x + way * 92},${foot - high + 54}! ${x + way * 60},${foot - high + 48} ${x + way * 30},${foot - high + 58} ${x},${foot - high + 48}!`,
      { shade: 6, ink: 1.8 },
    ),
  );

/** A banner of each side hangs into its corner. */
export const standards = (left: Shades, right: Shades): readonly Part[] => [
  all(form(left, '0,0! 120,0! 108,120! 60,90! 8,130! 0,128!', { shade: 10, ink: 2 }), line('#f0d890', 'M0 18H116', 6)),
  all(
    form(right, '720,0! 600,0! 612,120! 660,90! 712,130! 720,128!', { shade: 10, ink: 2 }),
    line('#f0d890', 'M720 18H604', 6),
  ),
];

/** Rain, hail or sand within a piece of the picture: the path of strokes that all fall the same way. */
export function falling(
  seed: number,
  count: number,
  [left, top, right, bottom]: readonly [number, number, number, number],
  [x, y]: readonly [number, number],
): string {
  const chance = chances(seed);
  return each(count, () => {
    const [from, long] = [left + chance() * (right - left), 0.6 + 0.8 * chance()];
    return `M${Math.round(from)} ${Math.round(top + chance() * (bottom - top))}l${Math.round(x * long)} ${Math.round(y * long)}`;
  });
}

/** One outline round many discs, as 'x,y,radius …': the crown of a tree, a cloud, smoke. */
export const billow =
  (colors: Shades, places: string, ink = 2.4): Part =>
  pen => {
    const discs = places.split(' ').map(place => place.split(',').map(Number));
    /** The discs, larger by `more`. With `share` they are smaller by that share, and moved towards the light. */
    const outline = (more: number, share = 0): string =>
      discs
        .map(([x, y, radius]) => {
          const half = Math.round(radius * (1 - share) + more);
          return `M${Math.round(x - half - radius * share * 0.6)} ${Math.round(y - radius * share * 0.9)}a${half} ${half} 0 1 0 ${2 * half} 0a${half} ${half} 0 1 0 ${-2 * half} 0z`;
        })
        .join('');
    return (
      (ink > 0 ? path(outline(ink), 'fill="#2a1f26"') : '') +
      path(outline(0), `fill="${pen.ink(colors)}"`) +
      path(outline(0, 0.2), `fill="${css(colors.light)}" fill-opacity=".3"`)
    );
  };

/** A place under a veil, for names and numbers that are written all over it. */
export const hushed = (sight: Part, shade: number): Part =>
  all(
    sight,
    fade('hush', [
      [shade, 0.72],
      [shade, 0.86],
      [shade, 0.6],
    ]),
  );
