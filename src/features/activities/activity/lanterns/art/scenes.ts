import { fade, ridge, shine, star as sparkle } from '#art/grounds/parts';
import { all, patch } from '#art/ink/marks';
import { line } from '#art/maps/pen';
import { place } from '#art/places/Place';
import { banner } from '#art/scenes/banner';
import { lanternLine } from '#art/scenes/lanterns';
import { at, each, onBothSides, oval, rounded, turned, wash } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { OFFER_PICTURE } from '#ui/items/lines';
import { BOARD, placeOf } from '../board/places';
import { GRIDS, START_SQUARE } from '../rules';
import { edged, FLAME, glow, lantern, NIGHT, paints, RED, roof, star, WOOD } from './parts';

const STONE = { light: 0x8d7fa6, base: 0x51466f };

/** One floor of a house with lit windows, 200 wide, standing on the origin. */
const storey = (tiles: number): string =>
  wash('M-62-56H62V0H-62z', color.cinnabarDeep) +
  [-48, -14, 20].map(x => wash(`M${x}-44h28v32h-28z`, FLAME) + line(`M${x + 14}-44v32M${x}-28h28`, WOOD, 2)).join('') +
  at(0, -54, 1, roof(tiles)) +
  onBothSides(at(84, -36, 0.6, lantern));

const house = (floors: number, tiles: number): string =>
  each(floors, i => at(0, Math.round(-86 * i * 0.92 ** i), 0.8 ** i, storey(tiles)));

/** Roofs from the left edge to the right: place, size and floors. */
// biome-ignore format: one row of houses
const town = [[52, 0.72, 2], [172, 0.6, 1], [290, 0.55, 2], [404, 0.6, 1], [530, 0.65, 2], [668, 0.75, 3]]
  .map(([x, size, floors]) => at(x, 292, size, house(floors, NIGHT.light)))
  .join('');

/** The houses stand on it, and their windows shine on the water below. */
const quay =
  wash('M0 290H720V318H0z', STONE.base) +
  wash('M0 290H720V295H0z', STONE.light) +
  line(
    each(18, i => `M${i * 42 + 10} 295v23`),
    NIGHT.deep,
    2,
    0.4,
  ) +
  line(
    each(22, i => `M${((i * 157) % 680) + 10} ${334 + (i % 6) * 15}h${36 - (i % 3) * 8}`),
    FLAME,
    3,
    0.4,
  );

/** The street from across the water, which is calm where lists and boards lie. */
export const night = (): Drawing =>
  place(
    all(
      fade('sky', [0x10183c, 0x223468, 0x54508c, 0xb4748c], 'M0 0H720V300H0z'),
      patch(
        '#fff4d8',
        each(30, i => sparkle(20 + ((i * 157) % 690), 96 + ((i * 83) % 110), 2.4 + (i % 3))),
        0.7,
      ),
      shine('moonlight', 0xfff0c8, 360, 156, 190, 130, 0.5),
      patch('#fff4d4', oval(360, 156, 62)),
      ridge(0x4a4a84, '-20,250! 70,196 130,232 210,170 290,236 420,190 500,236 590,176 660,226 740,190!', 0.9, 300),
      fade('water', [0x3a4a7c, 0x23305c, 0x1a2046, 0x141636, 0x120f2b], 'M0 310H720V1386H0z'),
      () => paints + town + quay + lanternLine(720, 126, 138, 9, 0.7),
    ),
  );

/** On the pond's island, seen from the street. It stands on the picture's lower edge. */
export const tower = (): Drawing =>
  document(170, 156, paints + glow(85, 80, 84, 78) + at(85, 154, 0.6, house(3, RED)) + at(85, 20, 0.6, star));

export const pass = (): Drawing =>
  banner(
    { ...OFFER_PICTURE, mood: 'night', seed: 3 },
    lanternLine(OFFER_PICTURE.width, 0, -10, 8, 0.55),
    paints + glow(380, 100, 110) + at(380, OFFER_PICTURE.height - 6, 0.62, house(3, RED)),
  );

const lotusLamp =
  glow(0, -4, 30, 24) +
  wash(oval(0, 6, 20, 5), color.jadeDeep) +
  onBothSides(wash('M0 6Q-18 6-19-8Q-6-6 0 6z', 0xf08aa0)) +
  wash('M0 6Q-11-4 0-17Q11-4 0 6z', 0xffd9c2);

// biome-ignore format: place and size of each
const lotusLamps = [[-150, 90, 0.8], [-128, 10, 1], [-160, -50, 0.8], [150, 110, 0.7], [140, 20, 0.9], [152, -110, 1.1], [70, -160, 0.9], [-8, -136, 0.7]]
  .map(([x, y, size]) => at(x, -y, size, lotusLamp) + line(`M${x - 14} ${16 - y}h28M${x - 8} ${22 - y}h16`, FLAME, 2, 0.3))
  .join('');

const lanternTower =
  glow(0, -10, 150) +
  line('M-60 104h120M-44 114h88M-26 124h52', FLAME, 3, 0.35) +
  edged(oval(0, 76, 96, 18), STONE.base, STONE.light) +
  at(0, 74, 0.85, house(3, RED)) +
  at(0, -112, 0.7, star);

const boat =
  line('M-52 18h104M-34 25h68', color.azure, 2, 0.5) +
  edged('M-56-10Q0 6 56-10Q44 14 26 14H-26Q-44 14-56-10z', WOOD) +
  line('M38-6V-52h-10', color.gold, 2) +
  at(28, -42, 0.55, lantern);

/** A drawing counts downwards. */
function on(gridIdx: number, drawing: string): string {
  const { x, y } = placeOf(gridIdx);
  return at(x, -y, 1, drawing);
}

/** Points from one grid to the next. */
function arrowAfter(gridIdx: number): string {
  const [from, to] = [placeOf(gridIdx), placeOf((gridIdx % GRIDS) + 1)];
  const angle = (Math.atan2(from.y - to.y, to.x - from.x) * 180) / Math.PI;
  return turned((from.x + to.x) / 2, -(from.y + to.y) / 2, angle, line('M-2-5L3 0L-2 5', color.goldLight, 2.5, 0.8));
}

const grids = Array.from({ length: GRIDS }, (_, i) => i + 1);

/** A paved street round a pond, in which the tower of lanterns stands. */
export function street(): Drawing {
  const pond = rounded(-194, -198, 388, 396, 26);
  const slab = wash(rounded(-45, -46, 90, 92, 12), STONE.light, 0.22);
  const body =
    edged(rounded(-300, -306, 600, 612, 30), 0x352c58, color.gold, 2.5) +
    grids.map(gridIdx => on(gridIdx, slab) + arrowAfter(gridIdx)).join('') +
    path(pond, 'fill="url(#pond)"') +
    line(pond, STONE.light, 5) +
    at(-192, -200, 1, lanternLine(384, 0, 0, 7, 0.5)) +
    lotusLamps +
    lanternTower +
    on(START_SQUARE, at(-8, 40, 1, boat));
  const water = `<defs>${linear('pond', [NIGHT.deep, 0x1b2f5c, 0x1f4a6b])}</defs>`;
  return document(BOARD.width, BOARD.height, paints + water + at(BOARD.width / 2, BOARD.height / 2, 1, body));
}

/** The fortune teller's tent, wide enough for the cards. */
export const booth = (): Drawing =>
  document(
    640,
    800,
    paints +
      edged('M14 110H626V620H14z', 0x2a1747) +
      onBothSides(wash('M14 110H130Q90 260 14 330z', 0x5b3a8c), 640) +
      edged('M320 10Q420 84 636 96Q630 128 600 128H40Q10 128 4 96Q220 84 320 10z', 0x7a4fb0, color.gold, 3) +
      line('M320 14Q280 90 200 126M320 14Q360 90 440 126M320 14V126', color.goldLight, 2, 0.4) +
      edged(rounded(4, 596, 632, 34, 8), WOOD, color.gold, 2) +
      onBothSides(line('M56 128v30', color.gold, 2) + at(56, 180, 1.5, lantern), 640),
  );
