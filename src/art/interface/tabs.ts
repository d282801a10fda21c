/*
 * Draws two forms of tab, one that stands on an edge and one shaped as a pill, each plain or
 * selected. The flag changes paint and ornament but not size or margins, so one state can take the
 * other's place without a shift.
 */
import type { Drawing } from '#engine';
import { rounded } from '../shapes';
import { css, document, linear, path } from '../svg';
import { color } from '../theme';
import { night, silk } from './silk';

function topTab(selected: boolean): Drawing {
  const shape = 'M2 48V20C8 20 14 14 14 8h52c0 6 6 12 12 12v28z';
  const face = selected
    ? `fill="url(#s)" stroke="${css(color.goldDeep)}" stroke-width="2"`
    : `fill="#8a744c" fill-opacity=".2" stroke="${css(color.paperEdge)}" stroke-width="1.5"`;
  // The bottom margin of 8 keeps the red bar of a selected tab, at 46 to 50, out of the middle.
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

/**
 * The radius of 22 is half the height of 44, so the ends are half circles, and they stop at 24,
 * the side margin.
 */
const pillTab = (selected: boolean): Drawing =>
  document(
    90,
    48,
    `<defs>${silk(night)}</defs>` +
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
  pill: () => pillTab(false),
  pill_selected: () => pillTab(true),
};
