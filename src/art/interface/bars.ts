import type { Drawing } from '#engine';
import { materials } from '../emboss';
import { rounded } from '../shapes';
import { css, document, linear, mix, path, radial } from '../svg';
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
        `fill="#2a231c" fill-opacity=".55" stroke="${css(color.goldDeep)}" stroke-width="1.5"`,
      ),
      { left: 14, right: 14, top: 11, bottom: 11 },
    ),
  gold: fill(materials.gold),
  jade: fill(materials.jade),
  cinnabar: fill(materials.cinnabar),
  azure: fill(materials.azure),
  knob: () =>
    document(
      40,
      40,
      `<defs>${radial('k', [0xffffff, color.jadeLight, color.jade], 'cx=".4" cy=".35"')}</defs><circle cx="20" cy="21" r="17" fill="#000" fill-opacity=".25"/><circle cx="20" cy="20" r="17" fill="url(#k)" stroke="${css(color.jadeDeep)}" stroke-width="2"/><circle cx="20" cy="20" r="6" fill="none" stroke="${css(color.jadeDeep)}" stroke-width="1.5"/>`,
    ),
};
