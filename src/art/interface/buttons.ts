import type { Drawing } from '#engine';
import { plaque } from '../shapes';
import { css, document, linear, mix, path } from '../svg';
import { color } from '../theme';

interface Face {
  readonly shades: readonly [number, number, number];
  readonly edge: number;
  readonly line: number;
}

const faces = {
  primary: { shades: [0xfdf0cb, 0xf0cf8c, 0xd9a553], edge: 0x7d5320, line: 0xfff8e2 },
  secondary: { shades: [0xf0f6f0, 0xcadfd4, 0x9dbfb0], edge: 0x456a5e, line: 0xffffff },
  danger: { shades: [0xdc7357, 0xb8432f, 0x8b2a1d], edge: 0x4f130d, line: 0xf6c79b },
  dark: { shades: [0x4b5f66, 0x2f424a, 0x1d2b33], edge: 0x0e171c, line: 0xc89b4b },
} satisfies Record<string, Face>;

type FaceName = keyof typeof faces;

const worn = (shades: Face['shades']): Face['shades'] => [
  mix(shades[2], 0x3a2410, 0.18),
  mix(shades[1], 0x3a2410, 0.14),
  mix(shades[1], 0x3a2410, 0.05),
];

function plate(name: FaceName, pressed: boolean): Drawing {
  const { shades, edge, line } = faces[name];
  const [top, middle, bottom] = pressed ? worn(shades) : shades;
  const drop = pressed ? 2 : 0;
  return document(
    68,
    66,
    `<defs>${linear('f', [top, middle, bottom])}</defs>` +
      path(plaque(2, 5, 64, 59, 11), 'fill="#2a1c0c" fill-opacity=".38"') +
      `<g transform="translate(0 ${drop})">` +
      path(plaque(2, 2, 64, 58, 11), `fill="url(#f)" stroke="${css(edge)}" stroke-width="2"`) +
      path(plaque(6.5, 6.5, 55, 49, 9), `fill="none" stroke="${css(line)}" stroke-width="1.6" stroke-opacity=".85"`) +
      '</g>',
    { left: 24, right: 24, top: 24, bottom: 24 },
  );
}

const round = (name: FaceName, pressed: boolean, sign: string, size = 64): Drawing => {
  const { shades, edge, line } = faces[name];
  const [top, middle, bottom] = pressed ? worn(shades) : shades;
  const c = size / 2;
  return document(
    size,
    size,
    `<defs>${linear('f', [top, middle, bottom])}</defs><circle cx="${c}" cy="${c + 2}" r="${c - 2}" fill="#1d130a" fill-opacity=".4"/>` +
      `<circle cx="${c}" cy="${c - 1}" r="${c - 3}" fill="url(#f)" stroke="${css(edge)}" stroke-width="2"/>` +
      `<circle cx="${c}" cy="${c - 1}" r="${c - 7}" fill="none" stroke="${css(line)}" stroke-width="1.4" stroke-opacity=".8"/>` +
      `<g transform="translate(${c} ${c - 1}) scale(${size / 64})" fill="none" stroke="${css(mix(edge, 0, 0.25))}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`,
  );
};

const light = (sign: string): string => `<g stroke="${css(color.goldLight)}">${sign}</g>`;

const signs = {
  close: path('M-10-10L10 10M10-10L-10 10', ''),
  back: path('M-3-11L-13 0-3 11M-12 0H8c7 0 8 9 1 10', ''),
  plus: path('M0-11V11M-11 0H11', ''),
  minus: path('M-11 0H11', ''),
  help: path('M-7-7c1-6 13-7 14 0 0 6-7 5-7 11M0 12v.1', ''),
  up: path('M-10 5L0-6 10 5', ''),
  down: path('M-10-5L0 6 10-5', ''),
  left: path('M5-10L-6 0 5 10', ''),
  right: path('M-5-10L6 0-5 10', ''),
};

type Draw = () => Drawing;

const states = (name: string, draw: (pressed: boolean) => Drawing): [string, Draw][] => [
  [name, () => draw(false)],
  [`${name}_pressed`, () => draw(true)],
];

export const buttons: Record<string, Draw> = Object.fromEntries([
  ...(Object.keys(faces) as FaceName[]).flatMap(name => states(name, pressed => plate(name, pressed))),
  ...states('round', pressed => round('primary', pressed, '')),
  ...states('close', pressed => round('danger', pressed, light(signs.close), 56)),
  ...states('back', pressed => round('dark', pressed, light(signs.back), 68)),
  ...states('help', pressed => round('secondary', pressed, signs.help, 44)),
  ...(['plus', 'minus', 'up', 'down', 'left', 'right'] as const).flatMap(name =>
    states(name, pressed => round('primary', pressed, signs[name], 48)),
  ),
]);
