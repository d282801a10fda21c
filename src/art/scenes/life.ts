import { css, linear, mix, path } from '../svg';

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

/** Where the light falls on a pad. */
const top = ([x, y, r]: readonly number[]): string =>
  `M${x - r * 0.72} ${y - r * 0.22}q${r * 0.16} ${-r * 0.28} ${r * 0.44} ${-r * 0.24}q${r * 0.42} ${-r * 0.26} ${r * 0.72} ${r * 0.06}q${-r * 0.56} ${r * 0.02} ${-r * 1.16} ${r * 0.18}z`;

/** A pine, 100 high, its foot at the given place. */
export const pine = (x: number, y: number, scale = 1, color = 0x2f4a3f): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${path(trunk, 'fill="none" stroke="#2a2522" stroke-width="4" stroke-linecap="round"')}` +
  `${path(pads.map(pad).join(''), `fill="${css(color)}"`)}${path(pads.map(top).join(''), `fill="${css(mix(color, 0xe8f0b8, 0.22))}"`)}</g>`;

export const crane =
  'M0 0C7-7 13-9 21-3C25-1 28-1 31-3C36-12 44-14 53-12C47-8 41-4 38 3C47 3 54 6 61 4C53 10 42 11 34 8C26 11 21 12 15 17C17 11 20 8 24 5C17 1 9 0 0 0z';

/** Cranes on their way, one behind the other. */
export const cranes = (x: number, y: number, scale = 1, color = 0x2a2522): string =>
  `<g transform="translate(${Math.round(x)} ${Math.round(y)}) scale(${scale})" fill="${css(color)}" fill-opacity=".8">` +
  `${path(crane, '')}${path(crane, 'transform="translate(-42 -16) scale(.62)"')}${path(crane, 'transform="translate(66 -26) scale(.5)"')}</g>`;

/** The outline of a lucky cloud, 240 wide and 64 high, and what curls in it. */
export const puffs =
  'M4 58C-12 44 6 28 22 34C22 14 50 6 62 22C74-2 112-4 122 20C138 8 164 14 166 34C184 26 208 34 204 50C228 48 246 56 240 62C180 70 60 70 4 58z';
export const curls =
  'M22 34C32 34 38 42 34 49C30 54 22 50 25 45M62 22C78 22 84 38 76 47C68 54 58 46 64 39C67 36 71 38 70 41M122 20C134 24 136 40 126 46C118 49 114 41 119 37M166 34C176 36 180 46 172 52C166 54 163 48 167 46';

/** A lucky cloud, 240 wide, that melts into the mist below it. */
export const cloud = (x: number, y: number, scale: number, color: number, line: number, isMirrored = false): string => {
  const id = `l${Math.round(x)}${Math.round(y)}`;
  return (
    `<defs>${linear(id, [
      [mix(color, 0xffffff, 0.6), 0.98],
      [color, 0.85],
      [color, 0],
    ])}</defs><g transform="translate(${x} ${y}) scale(${isMirrored ? -scale : scale} ${scale})">${path(puffs, `fill="url(#${id})"`)}` +
    `${path(curls, `fill="none" stroke="${css(line)}" stroke-opacity=".45" stroke-width="1.8" stroke-linecap="round"`)}</g>`
  );
};
