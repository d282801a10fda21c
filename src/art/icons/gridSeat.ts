import type { Drawing } from '#engine';
import { css, document, linear, mix, path, radial } from '../svg';
import { qualityShades } from '../theme';

const PETAL = 'M56 2C66 12 80 14 89 25A45 45 0 1 1 23 25C32 14 46 12 56 2z';

/** What a destiny grid lies in: a petal whose tip, once it is turned to its place, points out of the circle. */
export function gridSeat(quality: number): Drawing {
  const { light, base, deep } = qualityShades(quality);
  return document(
    112,
    112,
    `<defs>${radial('b', [mix(base, light, 0.6), base, mix(base, deep, 0.8)])}${linear('e', [light, base, deep])}</defs>` +
      path(PETAL, `fill="url(#e)" stroke="${css(mix(deep, 0, 0.45))}" stroke-width="2" stroke-linejoin="round"`) +
      `<circle cx="56" cy="56" r="38" fill="url(#b)" stroke="${css(light)}" stroke-width="1.6"/>`,
  );
}
