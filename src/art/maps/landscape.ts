import type { Drawing, Size } from '#engine';
import { hash } from '../chance';
import type { MoodName } from '../scenes/moods';
import { strip } from '../scenes/papers';
import { plaque, wash } from '../shapes';
import { css, document, linear, path } from '../svg';
import { color } from '../theme';
import { emblems, inlaid } from './emblems';
import type { LandName } from './lands';
import { paletteOf } from './palette';
import { darker, lighter, line, moved } from './pen';
import { worldPlaces } from './worldPlaces';

/** The share of a landscape's height that lies above its meadow. */
const SKYLINE = 0.68;
/** The height at which things have their usual size. */
const USUAL_HEIGHT = 260;

const outline = ({ width, height }: Size) => plaque(2, 2, width - 4, height - 4, 14);

/** A framed view over a meadow with a road across it, where figures can stand. `things` are drawn on top. */
export function meadow(mood: MoodName, ground: number, size: Size, things: string): Drawing {
  const { width, height } = size;
  const top = Math.round(height * SKYLINE);
  const wave = (y: number) => `M0 ${y + 6}Q${width * 0.25} ${y - 12} ${width * 0.55} ${y}T${width} ${y - 6}`;
  const field = linear('field', [lighter(ground, 0.2), ground, darker(ground, 0.22)]);
  return document(
    width,
    height,
    strip(mood, hash(mood) % 97, width, top + 30).svg +
      `<defs>${field}<clipPath id="view">${path(outline(size), '')}</clipPath></defs><g clip-path="url(#view)">` +
      path(`${wave(top)}V${height}H0z`, 'fill="url(#field)"') +
      line(wave(height * 0.88), lighter(ground, 0.6), height * 0.13, 0.55) +
      `${things}</g>` +
      path(outline(size), `fill="none" stroke="${css(color.goldDeep)}" stroke-width="4"`) +
      path(outline(size), `fill="none" stroke="${css(color.goldLight)}" stroke-width="1.5"`),
  );
}

/** A land as one sees it from its road, with what it is known by. */
export function landscape(land: LandName, size: Size): Drawing {
  const { mood, ground } = paletteOf(land);
  const [emblem, left, right] = emblems[land];
  const scale = (0.45 * size.height) / USUAL_HEIGHT;
  const foot = size.height * (SKYLINE + 0.06);
  return meadow(
    mood,
    ground,
    size,
    moved([size.width * 0.1, foot], inlaid(land, left, 1), scale) +
      moved([size.width * 0.9, foot], inlaid(land, right, 2), scale) +
      moved([size.width * 0.5, foot - 6], inlaid(land, emblem, 0), scale),
  );
}

/** The tab of an area of the world map, by its number; with "_2" after it, the veil that dims it. */
export function areaCard(name: string, size: Size): Drawing {
  if (name.endsWith('_2')) return document(size.width, size.height, wash(outline(size), color.nightDeep, 0.5));
  const { land } = worldPlaces.find(({ area }) => area === Number(name)) ?? worldPlaces[0];
  return landscape(land, size);
}
