import type { Drawing } from '#engine';
import { pick } from '../chance';
import { css, document, linear, mix, path, radial } from '../svg';
import { color, qualityShades } from '../theme';
import { destinies } from '../things/destinies';
import { standing } from '../things/drawn';
import { suitSigns } from '../things/suits';

const PETAL = 'M56 2C66 12 80 14 89 25A45 45 0 1 1 23 25C32 14 46 12 56 2z';

/** What a destiny grid lies in: a petal whose tip, once it is turned to its place, points out of the circle. */
export function gridSeat(quality: number): Drawing {
  const { light, base, deep } = qualityShades(quality);
  return document(
    112,
    112,
    `<defs>${radial('b', [deep, mix(deep, color.nightDeep, 0.6), color.nightDeep])}${linear('e', [light, base, deep])}</defs>` +
      path(PETAL, `fill="url(#e)" stroke="${css(mix(deep, 0, 0.45))}" stroke-width="2" stroke-linejoin="round"`) +
      `<circle cx="56" cy="56" r="38" fill="url(#b)" stroke="${css(light)}" stroke-width="1.6"/>`,
  );
}

/** The sign of a suit, counted from 1, on a disc of night. */
export const suitSeal = (suitId: number): Drawing =>
  document(
    100,
    100,
    `<defs>${radial('b', [color.violet, color.nightDeep])}</defs>` +
      `<circle cx="50" cy="50" r="46" fill="url(#b)" stroke="${css(color.gold)}" stroke-width="5"/>` +
      standing(destinies[pick(suitSigns, Math.max(0, suitId - 1))], 'suit', 50, 80, 0.66),
  );
