import { emboss, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { compassCart, yellowTerraces } from '#art/places/yellowTerraces';
import { at, oval, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color, type Shades } from '#art/theme';

/** A hard chapter is red where a usual one is green. */
export type Look = 'usual' | 'hard';

const stone = { usual: materials.jade, hard: materials.cinnabar };

export const edged = (d: string, fill: number, edge: number): string =>
  path(d, `fill="${css(fill)}" stroke="${css(edge)}" stroke-width="2" stroke-linejoin="round"`);

/** A carved disc that lies on the earth. */
function stand({ light, base, deep }: Shades): string {
  const carving = `fill="none" stroke="${css(color.gold)}" stroke-width="2"`;
  return (
    wash(oval(84, 44, 76, 22), 0x4a2418, 0.4) +
    edged(`M8 24v10a72 20 0 0 0 144 0V24z`, base, deep) +
    edged(oval(80, 24, 72, 20), light, deep) +
    path(oval(80, 24, 58, 15), `${carving} stroke-dasharray="12 5"`) +
    path(oval(80, 24, 36, 9), carving)
  );
}

/** Stepping stones up to the right. */
const link = ({ light, deep }: Shades): string =>
  [0, 1, 2, 3].map(step => edged(oval(16 + 13 * step, 92 - 27 * step, 14 - step, 6), light, deep)).join('');

/** A row of the path, and as much above and below as the dust needs to thin out. */
const DUST = { width: 900, height: 250 } as const;

/** Whoever waits in it can be made out, and no more. */
const dust = () => {
  const { width, height } = DUST;
  const veil = linear('dust', [
    [0xffecc8, 0],
    [0xffecc8, 0.66],
    [0xffecc8, 0.66],
    [0xffecc8, 0],
  ]);
  return document(width, height, `<defs>${veil}</defs>${path(`M0 0H${width}V${height}H0z`, 'fill="url(#dust)"')}`);
};

/** It stands beside the path, at both ends. */
export const CART = { width: 300, height: 284 } as const;

export const art = pictures('ui/xuanyuan', {
  terraces: (look: Look) => place(yellowTerraces(look)),
  stand: (look: Look, isClosed: boolean) => document(160, 80, stand(isClosed ? materials.silver : stone[look])),
  link: (look: Look) => document(72, 102, link(stone[look])),
  flag: (look: Look) =>
    document(150, 150, at(0, 0, 1.5, emboss('banner', look === 'hard' ? materials.cinnabar : materials.gold))),
  /** Lies over the layers that are still far. */
  cover: dust,
  cart: () => glimpse(compassCart, { left: 236, top: 96, ...CART }),
  marker: (isLit: boolean) =>
    document(
      90,
      80,
      edged(
        'M24 3h42l21 37l-21 37H24L3 40z',
        isLit ? color.cinnabar : color.night,
        isLit ? color.goldLight : color.inkFaint,
      ),
    ),
  halo: () =>
    document(
      150,
      50,
      [1, 0.75, 0.5].map(size => wash(oval(75, 25, 72 * size, 22 * size), color.goldLight, 0.5)).join(''),
    ),
  arrow: () => document(36, 30, edged('M3 3l15 7l15 -7l-15 24z', color.goldLight, color.goldDeep)),
});
