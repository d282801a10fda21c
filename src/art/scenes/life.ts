import { css, path } from '../svg';
import { strokes } from './ink';

const trunk =
  'M0 0C6-20-6-34 0-54C4-68 0-80-4-92M0-46C10-50 20-50 30-48M-1-56C-12-58-22-58-30-56M-2-36C-14-36-26-36-34-38';

/** The level pads of a pine: where each begins, and half its width. */
const pads = [
  [-26, -62, 26],
  [18, -74, 28],
  [-10, -92, 24],
  [30, -50, 18],
  [-34, -42, 16],
];

const pad = ([x, y, r]: readonly number[]): string =>
  `M${x - r} ${y}q${r * 0.2} ${-r * 0.5} ${r * 0.6} ${-r * 0.45}q${r * 0.5} ${-r * 0.35} ${r * 0.9} 0q${r * 0.4} ${-r * 0.05} ${r * 0.5} ${r * 0.45}q${-r} ${r * 0.3} ${-r * 2} 0z`;

/** A pine, 100 high, its foot at the given place. */
export const pine = (x: number, y: number, scale = 1, color = 0x2f4a3f): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${strokes(trunk, 0x2a2522, 1, 4)}${path(pads.map(pad).join(''), `fill="${css(color)}"`)}</g>`;

/** Cranes far off. */
export const cranes = (x: number, y: number, scale = 1): string =>
  `<g transform="translate(${Math.round(x)} ${Math.round(y)}) scale(${scale})">` +
  `${strokes('M0 0q8-9 16-2q8-8 18-1M42 18q7-8 13-2q7-6 15 0M-18 26q6-7 11-2q6-5 13 0', 0x2a2522, 1, 2.4)}</g>`;
