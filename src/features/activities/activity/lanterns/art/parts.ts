import { line } from '#art/maps/pen';
import { at, oval, wash } from '#art/shapes';
import { path, radial } from '#art/svg';
import { color } from '#art/theme';

// What the street's pictures share.

export const NIGHT = { light: 0x3b3470, base: 0x221d4a, deep: 0x120f2b };
export const FLAME = 0xffb347;
export const RED = 0xd2452f;
export const WOOD = 0x6b3d24;

/** Every picture with a `glow` begins with it. */
export const paints = `<defs>${radial('glow', [
  [color.goldLight, 0.8],
  [FLAME, 0.3],
  [FLAME, 0],
])}</defs>`;

export const glow = (x: number, y: number, rx: number, ry = rx): string =>
  path(oval(x, y, rx, ry), 'fill="url(#glow)"');

export const edged = (d: string, fill: number, edge: number = color.gold, width = 1.5): string =>
  wash(d, fill) + line(d, edge, width);

const STAR = 'M0-20L6-7.5L19.5-6L9.5 3.5L12 17L0 10.5L-12 17L-9.5 3.5L-19.5-6L-6-7.5z';

/** 40 wide, like all below around the origin. */
export const star = edged(STAR, 0xffcf4d, 0xa8621b) + at(0, 0, 0.55, wash(STAR, 0xfff6cf));

export const lantern =
  glow(0, 0, 34) +
  edged(oval(0, 0, 15, 13), RED, color.cinnabarDeep, 1) +
  wash(oval(0, 0, 7, 12), FLAME, 0.85) +
  wash('M-7-16h14v4h-14zM-7 12h14v4h-14zM-2 16h4l2 11h-8z', color.gold);

/** A tiled roof with lifted corners, 200 wide; its eaves lie at the origin. */
export const roof = (tiles: number): string =>
  edged('M-100-16Q-70-6-44-36H44Q70-6 100-16Q92 2 70 2H-70Q-92 2-100-16z', tiles, color.gold, 2) +
  line('M-30-34L-40 0M-10-34L-13 0M10-34L13 0M30-34L40 0', color.nightDeep, 2, 0.3);
