import type { Drawing } from '#engine';
import { hash, pick } from '../chance';
import { type Material, materials } from '../emboss';
import { corners, plaque, rounded } from '../shapes';
import { css, document, linear, mix, path, radial } from '../svg';
import { color, qualityBand, qualityShades, type Shades } from '../theme';

const side = 112;

const hole = (inset: number, radius: number): string => {
  const inner = side - 2 * inset;
  // Drawn the other way round, so that it stays open.
  return (
    `M${inset + radius} ${inset}a${radius} ${radius} 0 0 0 ${-radius} ${radius}v${inner - 2 * radius}a${radius} ${radius} 0 0 0 ${radius} ${radius}` +
    `h${inner - 2 * radius}a${radius} ${radius} 0 0 0 ${radius} ${-radius}v${2 * radius - inner}a${radius} ${radius} 0 0 0 ${-radius} ${-radius}z`
  );
};

/** The silk behind an item. */
export function qualityBack(quality: number): Drawing {
  const { light, base, deep } = qualityShades(quality);
  return document(
    side,
    side,
    `<defs>${radial('b', [mix(base, light, 0.75), mix(base, light, 0.2), mix(base, deep, 0.55)], 'cy=".4" r=".75"')}</defs>` +
      path(rounded(4, 4, side - 8, side - 8, 9), 'fill="url(#b)"') +
      path(
        'M12 92c6-16 22-18 28-8 4-14 24-14 27 0 8-8 22-6 25 4 4-3 8-2 10 2M14 38c4-9 14-10 18-4 3-7 13-7 15 0',
        `fill="none" stroke="${css(light)}" stroke-opacity=".4" stroke-width="2.5"`,
      ),
  );
}

const studs = 'M4 30V12a8 8 0 0 1 8-8h18l-5 6h-9a6 6 0 0 0-6 6v9z';

/** The frame round an item; the upper one of two grades that share a colour has golden corners. */
export function qualityBox(quality: number): Drawing {
  const { light, base, deep } = qualityShades(quality);
  const upper = quality > 1 && (quality % 2 === 1 || qualityBand(quality) === 6);
  return document(
    side,
    side,
    `<defs>${linear('f', [light, base, deep], 'x2=".7" y2="1"')}${linear('g', [0xfff3c8, 0xe0a944, 0x8f5f1e], 'x2="1" y2="1"')}</defs>` +
      path(
        rounded(2.5, 2.5, side - 5, side - 5, 10) + hole(8.5, 5),
        `fill="url(#f)" stroke="${css(mix(deep, 0, 0.45))}" stroke-width="1.6"`,
      ) +
      (upper ? corners(side, side, studs, `fill="url(#g)" stroke="#4a2d0c" stroke-width="1"`) : ''),
  );
}

/** An empty place for an item. */
export const slot = (): Drawing =>
  document(
    side,
    side,
    path(
      rounded(4, 4, side - 8, side - 8, 9),
      `fill="#7a6238" fill-opacity=".16" stroke="${css(color.paperEdge)}" stroke-width="2"`,
    ) +
      path(
        plaque(13, 13, side - 26, side - 26, 8),
        `fill="none" stroke="${css(color.paperEdge)}" stroke-width="1.3" stroke-dasharray="5 4"`,
      ),
  );

const frameMaterials = Object.keys(materials) as Material[];

/** What grows at the corners of a head's frame, drawn for the upper left one. */
const frameOrnaments = [
  'M2 40C-2 18 16-2 40 2C34 6 28 8 26 12C20 10 14 14 12 20C12 28 8 34 2 40z',
  'M4 34L10 10 34 4 28 12 16 16 12 28zM0 0l12 4-8 8z',
  'M2 44c6-4 4-10 2-14 6 0 8-6 6-10 6 2 10-2 10-8 4 4 10 2 12-4 4 2 8 0 12-6-14-6-38 0-42 42z',
  'M-2 26a12 12 0 0 1 14-14a12 12 0 0 1 14-14l4 10a10 10 0 0 0-10 10a10 10 0 0 0-12 12z',
];

/** The frame round a player's head: number 0 is the plain one, every other has a metal and an ornament of its own. */
export function headFrame(name: string): Drawing {
  const number = /^\d+$/.test(name) ? Number(name) : hash(name);
  const { light, base, deep }: Shades = number === 0 ? materials.wood : materials[pick(frameMaterials, number - 1)];
  const ornament = number === 0 ? '' : pick(frameOrnaments, Math.floor((number - 1) / frameMaterials.length) + number);
  return document(
    124,
    124,
    `<svg viewBox="-6 -6 124 124"><defs>${linear('f', [light, base, deep], 'x2=".7" y2="1"')}${linear('g', [0xfff3c8, 0xe0a944, 0x8f5f1e], 'x2="1" y2="1"')}</defs>` +
      path(
        rounded(1, 1, side - 2, side - 2, 12) + hole(8, 6),
        `fill="url(#f)" stroke="${css(mix(deep, 0, 0.5))}" stroke-width="1.6"`,
      ) +
      path(rounded(4.5, 4.5, side - 9, side - 9, 9), `fill="none" stroke="${css(light)}" stroke-opacity=".7"`) +
      `${ornament ? corners(side, side, ornament, 'fill="url(#g)" stroke="#3a2208" stroke-width="1.2"') : ''}</svg>`,
  );
}

/** The ground under a fighter of a line-up. */
export function pedestal({ light, base, deep }: Shades, ringed: boolean): Drawing {
  const petals = Array.from({ length: 12 }, (_, index) =>
    path('M0-40C10-48 10-58 0-66C-10-58-10-48 0-40z', `transform="rotate(${index * 30})"`),
  ).join('');
  return document(
    150,
    76,
    `<defs>${radial('p', [
      [light, 0.85],
      [base, 0.6],
      [deep, 0.15],
    ])}</defs><g transform="translate(75 38) scale(1.060 .52)">` +
      `<circle r="66" fill="url(#p)"/><circle r="66" fill="none" stroke="${css(base)}" stroke-width="2.5"/>` +
      (ringed
        ? `<g fill="none" stroke="${css(light)}" stroke-width="1.8">${petals}<circle r="38"/></g>`
        : `<circle r="50" fill="none" stroke="${css(light)}" stroke-opacity=".6" stroke-dasharray="10 8" stroke-width="2"/>`) +
      '</g>',
  );
}

export function qualityRing(quality: number): Drawing {
  const { light, base, deep } = qualityShades(quality);
  return document(
    120,
    120,
    `<defs>${linear('r', [light, base, deep])}</defs><circle cx="60" cy="60" r="54" fill="none" stroke="${css(mix(deep, 0, 0.4))}" stroke-width="9"/>` +
      `<circle cx="60" cy="60" r="54" fill="none" stroke="url(#r)" stroke-width="6"/><circle cx="60" cy="60" r="49" fill="none" stroke="${css(light)}" stroke-opacity=".6"/>`,
  );
}
