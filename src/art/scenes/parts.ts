import { emboss, type Material, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import { at, each, oval, turned, wash } from '../shapes';
import { css, mix, path, radial } from '../svg';

// What doors and small scenes are built from. They stand on (0, 0), and y grows downwards.

export const tint = {
  stone: 0xcfc6b2,
  darkStone: 0x6f7482,
  marble: 0xf1ecdf,
  wood: 0x7a4f30,
  red: 0xb23c2a,
  gold: 0xe2b458,
  teal: 0x3f7674,
  indigo: 0x3f5688,
  plum: 0x7a4f94,
  paper: 0xf8efd6,
  steel: 0xdde7ec,
  water: 0x7fd0dc,
  ember: 0xff8a3c,
} as const;

const OUTLINE = 'stroke="#241f1d" stroke-width="1.6" stroke-linejoin="round"';
/** How flat a circle on the ground looks. */
const FLAT = 0.22;

export const lighter = (color: number, share = 0.3): number => mix(color, 0xffffff, share);
export const darker = (color: number, share = 0.3): number => mix(color, 0x14121c, share);

export const solid = (d: string, color: number): string => path(d, `fill="${css(color)}" ${OUTLINE}`);
export const line = (d: string, color: number, width: number, more = ''): string =>
  path(d, `fill="none" stroke="${css(color)}" stroke-width="${width}" stroke-linecap="round" ${more}`);

/** A line of boards or steps: `dashes` are their length and that of the gaps. */
export const rungs = (d: string, color: number, width: number, dashes: string): string =>
  path(d, `fill="none" stroke="${css(color)}" stroke-width="${width}" stroke-dasharray="${dashes}"`);

export const glow = (x: number, y: number, radius: number, color: number): string =>
  `<defs>${radial(`g${color}`, [
    [lighter(color, 0.6), 0.95],
    [color, 0.5],
    [color, 0],
  ])}</defs><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#g${color})"/>`;

/** A thing with its middle at (x, y). */
export const thing = (glyph: GlyphName, material: Material, x: number, y: number, size: number): string =>
  at(x - size / 2, y - size / 2, size / 100, emboss(glyph, materials[material], glyph + material, 5));

/** A post or a wall that stands on (x, y), shaded on its right. */
export const block = (x: number, y: number, width: number, height: number, color: number): string =>
  solid(`M${x - width / 2} ${y}v${-height}h${width}v${height}z`, color) +
  wash(`M${x + width / 6} ${y}v${-height}h${width / 3}v${height}z`, 0x14121c, 0.2);

/** A round terrace whose top is at y - height. */
export function terrace(y: number, radius: number, height: number, color: number = tint.stone): string {
  const ry = radius * FLAT;
  return (
    solid(
      `M${-radius} ${y - height}v${height}a${radius} ${ry} 0 0 0 ${2 * radius} 0v${-height}z`,
      darker(color, 0.24),
    ) +
    solid(oval(0, y - height, radius, ry), color) +
    line(oval(0, y - height, radius * 0.86, ry * 0.8), darker(color, 0.2), 1)
  );
}

export function stairs(foot: number, top: number, half: number): string {
  const steps = each(Math.floor((foot - top) / 6), i => `M${-half * 0.8} ${top + 6 * i + 5}h${half * 1.6}`);
  return (
    solid(`M${-half} ${foot}L${-half * 0.76} ${top}H${half * 0.76}L${half} ${foot}z`, tint.marble) +
    line(steps, darker(tint.stone), 1.2)
  );
}

/** Tiles with raised eaves, which begin at (x, y). */
export function roof(x: number, y: number, half: number, color: number, height = 24): string {
  const ridge = half * 0.5;
  const ribs = [-0.7, -0.35, 0, 0.35, 0.7].map(share => `M${ridge * share} ${2 - height}L${half * share} -2`);
  const outline =
    `M${-half} -10Q${-half * 0.66} -6 ${-ridge} ${-height}H${ridge}Q${half * 0.66} -6 ${half} -10` +
    `Q${half * 0.92} 2 ${half * 0.7} 2H${-half * 0.7}Q${-half * 0.92} 2 ${-half} -10z`;
  const crest = line(`M${-ridge - 3} ${-height - 4}l4 4H${ridge - 1}l4-4`, tint.gold, 3.4);
  return at(x, y, 1, solid(outline, color) + line(ribs.join(''), lighter(color, 0.28), 1.4) + crest);
}

export const lantern = (x: number, y: number): string =>
  glow(x, y + 14, 20, tint.ember) +
  line(`M${x} ${y}v32`, tint.gold, 1.6) +
  solid(oval(x, y + 14, 8, 10), 0xe8553a) +
  line(`M${x - 4} ${y + 4}h8M${x - 4} ${y + 24}h8`, tint.gold, 2.6);

/** A pennant that flies to the right, on a pole that stands on (x, y). */
export const pennant = (x: number, y: number, height: number, color: number): string =>
  line(`M${x} ${y}v${-height}`, 0x3a2a20, 3) +
  solid(`M${x + 1} ${y - height + 4}q14 2 30 14l-9 3 5 7q-14 0-26 12z`, color) +
  solid(oval(x, y - height, 3), tint.gold);

/** Its point is at the origin, its hilt above. */
export function sword(length: number, steel: number = tint.steel): string {
  const blade =
    solid('M0 0L-6-12V-72H6V-12z', steel) +
    wash('M0 0V-72H6V-12z', 0x2c4a66, 0.3) +
    solid('M-2.6-77V-95H2.6V-77z', tint.red) +
    solid('M-15-79Q-8-69 0-69T15-79Q6-76 0-79Q-6-76-15-79z', tint.gold) +
    solid(oval(0, -97, 4), tint.gold);
  return at(0, 0, length / 100, blade);
}

export const flame = (x: number, y: number, scale: number, color: number = tint.ember): string =>
  glow(x, y - 12 * scale, 30 * scale, color) +
  at(
    x,
    y,
    scale,
    wash('M0 0C-16 0-14-14-8-22C-7-16-3-17-3-22C-3-28 0-33 4-37C3-26 13-22 12-10C12-3 6 0 0 0z', color, 1) +
      wash('M0 0C-8-1-6-10 1-17C2-11 9-2 0 0z', lighter(color, 0.75), 1),
  );

export const chain = (d: string, color = 0x3a3640): string =>
  line(d, color, 5, 'stroke-dasharray="6 7"') + line(d, lighter(color, 0.45), 1.6);

/** A jagged peak on (x, 0), lit from the left. */
export function peak(x: number, half: number, height: number, color: number, cap = lighter(color, 0.4)): string {
  const points = (...shares: number[][]) =>
    `M${shares.map(([across, up]) => `${x + across * half} ${-up * height}`).join('L')}z`;
  const outline = points(
    [-1, 0],
    [-0.72, 0.3],
    [-0.56, 0.36],
    [-0.36, 0.72],
    [-0.2, 0.78],
    [0, 1],
    [0.26, 0.8],
    [0.38, 0.54],
    [0.6, 0.44],
    [0.74, 0.18],
    [1, 0],
    [0, -0.05],
  );
  return (
    solid(outline, color) +
    wash(
      points([0, 1], [-0.2, 0.78], [-0.36, 0.72], [-0.16, 0.64], [-0.06, 0.73], [0.1, 0.62], [0.3, 0.72], [0.26, 0.8]),
      cap,
      0.95,
    ) +
    wash(
      points(
        [0, 1],
        [0.06, 0.62],
        [-0.08, 0.42],
        [0.2, 0.2],
        [0.1, -0.04],
        [1, 0],
        [0.74, 0.18],
        [0.6, 0.44],
        [0.38, 0.54],
        [0.26, 0.8],
      ),
      0x141a30,
      0.3,
    )
  );
}

/** A wisp of cloud around (x, y). */
export const wisp = (x: number, y: number, scale: number): string =>
  at(
    x,
    y,
    scale,
    path(
      'M-40 6C-48-2-36-10-27-6C-26-18-8-20-3-10C4-18 20-14 21-4C32-8 40 0 52 4C30 11-16 11-40 6z',
      'fill="#fff" fill-opacity=".94" stroke="#9db2c0" stroke-width="1.2"',
    ) + line('M-3-10c4 6 0 12-6 10M21-4c1 5-3 8-7 6', 0x9db2c0, 1.2),
  );

/** Turning light around (x, y). */
export function whirl(x: number, y: number, radius: number, color: number): string {
  const arm = line('M0 0C14-16 38-4 30 22C27 31 20 38 12 42', lighter(color, 0.7), 3, 'stroke-opacity=".8"');
  const arms = [0, 90, 180, 270].map(angle => turned(0, 0, angle, arm)).join('');
  return solid(oval(x, y, radius), darker(color, 0.5)) + glow(x, y, radius * 1.15, color) + at(x, y, radius / 48, arms);
}
