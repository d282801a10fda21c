import type { Drawing } from '#engine';
import { plaque, rounded } from '../shapes';
import { css, document, linear, path } from '../svg';
import { color } from '../theme';
import { cinnabar, night, silk } from './silk';

function topTab(selected: boolean): Drawing {
  const shape = 'M2 48V20C8 20 14 14 14 8h52c0 6 6 12 12 12v28z';
  const face = selected
    ? `fill="url(#s)" stroke="${css(color.goldDeep)}" stroke-width="2"`
    : `fill="#8a744c" fill-opacity=".2" stroke="${css(color.paperEdge)}" stroke-width="1.5"`;
  return document(
    80,
    50,
    `<defs>${linear('s', [0xfff3cf, 0xf3d394])}</defs>${path(shape, face)}` +
      (selected
        ? path('M7 47V24c6-1 11-6 12-11h42c1 5 6 10 12 11v23', `fill="none" stroke="#fff" stroke-opacity=".8"`) +
          path('M2 46h76v4H2z', `fill="${css(color.cinnabar)}"`)
        : ''),
    { left: 26, right: 26, top: 26, bottom: 8 },
  );
}

/** A wooden tablet that hangs at the side of a window. */
function sideTab(selected: boolean): Drawing {
  return document(
    64,
    120,
    `<defs>${selected ? silk('s', cinnabar) : linear('s', [0x8a674a, 0x5f4230])}</defs>` +
      path('M32 0v10', `stroke="${css(color.goldDeep)}" stroke-width="3"`) +
      path(plaque(4, 8, 56, 108, 9), `fill="url(#s)" stroke="${css(color.ink)}" stroke-width="1.5"`) +
      path(
        plaque(8.5, 12.5, 47, 99, 7),
        `fill="none" stroke="${css(selected ? color.goldLight : 0xb8946a)}" stroke-width="1.2"`,
      ),
    { left: 20, right: 20, top: 28, bottom: 24 },
  );
}

const pillTab = (selected: boolean): Drawing =>
  document(
    90,
    48,
    `<defs>${silk('s', night)}</defs>` +
      path(
        rounded(2, 2, 86, 44, 22),
        selected
          ? `fill="url(#s)" stroke="${css(color.gold)}" stroke-width="2"`
          : `fill="${css(color.paperDeep)}" stroke="${css(color.paperEdge)}" stroke-width="1.5"`,
      ),
    { left: 24, right: 24, top: 23, bottom: 23 },
  );

export const tabs: Record<string, () => Drawing> = {
  top: () => topTab(false),
  top_selected: () => topTab(true),
  side: () => sideTab(false),
  side_selected: () => sideTab(true),
  pill: () => pillTab(false),
  pill_selected: () => pillTab(true),
};
