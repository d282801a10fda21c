import type { Drawing } from '#engine';
import { materials } from '../emboss';
import { rounded } from '../shapes';
import { css, document, linear, mix, path } from '../svg';
import { color, type Shades } from '../theme';

type Draw = () => Drawing;

/** A light that runs along a trough. */
function fill({ light, base, deep }: Shades): Draw {
  return () =>
    document(
      60,
      20,
      `<defs>${linear('f', [mix(base, light, 0.6), base, mix(base, deep, 0.6)])}</defs>${path(rounded(1, 1, 58, 18, 9), 'fill="url(#f)"')}` +
        path('M9 5.5h42', 'stroke="#fff" stroke-opacity=".55" stroke-width="2.5" stroke-linecap="round"'),
      { left: 12, right: 12, top: 9, bottom: 9 },
    );
}

export const bars: Record<string, Draw> = {
  track: () =>
    document(
      60,
      24,
      path(
        rounded(1, 1, 58, 22, 11),
        `fill="#2a231c" fill-opacity=".72" stroke="${css(color.goldDeep)}" stroke-width="1.5"`,
      ),
      { left: 14, right: 14, top: 11, bottom: 11 },
    ),
  gold: fill(materials.gold),
  jade: fill(materials.jade),
  cinnabar: fill(materials.cinnabar),
  azure: fill(materials.azure),
};
