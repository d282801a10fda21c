import type { Drawing } from '#engine';
import { plaque, rounded } from '../shapes';
import { css, document, linear, path, radial } from '../svg';
import { color } from '../theme';
import { tick } from './marks';

const toggle = (on: boolean): Drawing =>
  document(
    80,
    40,
    `<defs>${linear('t', on ? [color.jadeDeep, color.jade] : [0x8d8373, 0xb8ad99])}${radial('k', [0xffffff, 0xf1e6cc, 0xcdb68a], 'cx=".4" cy=".35"')}</defs>` +
      path(
        rounded(2, 3, 76, 34, 17),
        `fill="url(#t)" stroke="${css(on ? color.jadeDeep : 0x6b6253)}" stroke-width="2"`,
      ) +
      `<circle cx="${on ? 60 : 20}" cy="20" r="17" fill="url(#k)" stroke="${css(color.goldDeep)}" stroke-width="1.5"/>`,
  );

const box = (on: boolean): Drawing =>
  document(
    40,
    40,
    path(plaque(3, 3, 34, 34, 6), `fill="#fffaee" stroke="${css(color.goldDeep)}" stroke-width="2"`) +
      (on ? `<g transform="translate(5 3) scale(.72)">${path(tick, `fill="${css(color.cinnabar)}"`)}</g>` : ''),
  );

export const controls: Record<string, () => Drawing> = {
  toggle: () => toggle(false),
  toggle_on: () => toggle(true),
  check: () => box(false),
  check_on: () => box(true),
  input: () =>
    document(
      80,
      50,
      path(plaque(1.5, 1.5, 77, 47, 8), `fill="#fffdf6" stroke="${css(color.paperEdge)}" stroke-width="2"`) +
        path('M12 4.5h56', 'stroke="#6b5530" stroke-opacity=".25" stroke-width="2"'),
      { left: 18, right: 18, top: 18, bottom: 18 },
    ),
  divider: () =>
    document(
      120,
      8,
      `<defs>${linear('d', [[color.gold, 0], color.gold, color.gold, [color.gold, 0]], 'x2="1" y2="0"')}</defs>${path('M0 3h120v2H0z', 'fill="url(#d)"')}`,
      { left: 40, right: 40, top: 0, bottom: 0 },
    ),
  bubble_left: () => bubble(0xfffaee, 0xf1e6cd, color.paperEdge),
  bubble_right: () => bubble(0xe3f0e8, 0xc3dccf, 0x6d9485, true),
};

function bubble(top: number, bottom: number, edge: number, mirrored = false): Drawing {
  const shape = 'M24 3h56a12 12 0 0 1 12 12v38a12 12 0 0 1-12 12H24a12 12 0 0 1-12-12V34L3 24l9-4v-5A12 12 0 0 1 24 3z';
  return document(
    95,
    68,
    `<defs>${linear('b', [top, bottom])}</defs>${path(shape, `fill="url(#b)" stroke="${css(edge)}" stroke-width="1.5" stroke-linejoin="round"${mirrored ? ' transform="matrix(-1 0 0 1 95 0)"' : ''}`)}`,
    { left: mirrored ? 20 : 28, right: mirrored ? 28 : 20, top: 38, bottom: 20 },
  );
}
