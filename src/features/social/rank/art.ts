import { materials } from '#art/emboss';
import { small } from '#art/icons/badges';
import { lazily, pictures } from '#art/lazy';
import { marketWall, moonGate } from '#art/places/marketWall';
import { glimpse, place } from '#art/places/Place';
import { soupTripod } from '#art/places/soupTripod';
import { line } from '#art/scenes/parts';
import { at, oval, turned, wash } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color, type Shades } from '#art/theme';
import type { Drawing } from '#engine';
import type { ERankType } from '#enums';
import { cauldron, hallFloor } from './hall/cauldron';

export const CARD = { width: 584, height: 164 } as const;
const RING = 560;

const podiumShades: readonly Shades[] = [materials.gold, materials.silver, materials.wood];

/** A round stand whose top lies 22 below the upper edge; the first one is the highest. */
function stand(rank: number): Drawing {
  const { light, base, deep } = podiumShades[rank - 1];
  const height = 160 - 18 * rank;
  const wall = `M8 22V${height - 18}a84 16 0 0 0 168 0V22z`;
  return document(
    184,
    height,
    `<defs>${linear('wall', [color.nightDeep, 0x3a5560, color.nightDeep], 'x2="1" y2="0"')}${linear('top', [base, light])}</defs>` +
      path(wall, `fill="url(#wall)" stroke="${css(deep)}" stroke-width="2"`) +
      line(`M9 ${height - 22}a83 16 0 0 0 166 0`, base, 4) +
      wash(oval(92, 26, 90, 19), deep) +
      path(oval(92, 20, 90, 18), `fill="url(#top)" stroke="${css(deep)}" stroke-width="1.5"`) +
      line(oval(92, 20, 72, 12), deep, 1.2, 'stroke-opacity=".5"'),
  );
}

/** A silk banner on its rod. */
function banner(): Drawing {
  const silk = 'M12 10H176V196L94 216 12 196z';
  return document(
    188,
    220,
    `<defs>${linear('silk', [0x9c3526, color.cinnabarDeep, 0x4a140e])}</defs>${path(silk, 'fill="url(#silk)"')}` +
      line('M18 16V191L94 209 170 191V16', color.gold, 2) +
      line('M5 9H183', color.goldDeep, 9) +
      line('M5 8H183', color.goldLight, 3),
  );
}

/** Eight trigrams between two circles, round a star that points to the boxes. */
function ring(): Drawing {
  const middle = RING / 2;
  const trigram = (number: number) =>
    [0, 1, 2].map(i => ((number >> i) & 1 ? `M-24 ${-238 - 9 * i}h48` : `M-24 ${-238 - 9 * i}h18m12 0h18`)).join('');
  const trigrams = Array.from({ length: 8 }, (_, i) => turned(0, 0, 45 * i, line(trigram(i), color.goldLight, 4)));
  const star = [0, 60].map(angle => turned(0, 0, angle, line('M0-222L192 111H-192z', color.gold, 1.5)));
  const circles = [272, 224, 112, 104].map(radius => oval(0, 0, radius)).join('');
  const glow = radial('glow', [
    [color.goldLight, 0.45],
    [color.azure, 0.2],
    [color.azure, 0.08],
  ]);
  const figure = `<circle r="272" fill="url(#glow)"/>${line(circles, color.gold, 2.5)}${star.join('')}${trigrams.join('')}`;
  return document(RING, RING, `<defs>${glow}</defs>${at(middle, middle, 1, `<g opacity=".75">${figure}</g>`)}`);
}

/** Points upwards, and fades. */
function ray(): Drawing {
  const fading = [0, 0.8].map(opacity => [color.goldLight, opacity] as const);
  return document(40, 180, `<defs>${linear('ray', fading)}</defs>${path('M16 0h8L40 180H0z', 'fill="url(#ray)"')}`);
}

export const art = pictures('ui/xianyuanbang', {
  market: () => place(marketWall),
  /** Behind the podium of a list. */
  gate: () => place(moonGate),
  hall: () => place(soupTripod),
  /** Whoever has come this far looks into the tripod from above. */
  hallFloor: () => place(hallFloor),
  cauldron: () => glimpse(cauldron, { left: -320, top: -312, width: 640, height: 624 }),
  stand,
  banner,
  ring,
  ray,
  card: (type: ERankType) =>
    lazily(CARD.width, CARD.height, async () => (await import('./lists/sights')).cardOf(type, CARD)),
  closedBox: () => small('chest', materials.gold, 100),
  openBox: () => small('openChest', materials.gold, 100),
  heart: () => small('heart', materials.cinnabar, 28),
});
