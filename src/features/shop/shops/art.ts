import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { drawerWall } from '#art/places/drawerWall';
import { guildPorch } from '#art/places/greatPorch';
import { lanternLake } from '#art/places/lanternLake';
import { place } from '#art/places/Place';
import { darker, glow, lighter, line, solid, thing, tint } from '#art/scenes/parts';
import { each, onBothSides, plaque, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';

const WIDTH = 584;
const LACQUER = 0x3b2119;

/** Where a tab's shops are, what their boards are made of, and the cloth above a stall that has no roof. */
const stalls = [
  { ground: drawerWall, board: tint.wood, awning: undefined },
  { ground: guildPorch, board: 0x8c9a4c, awning: 0x2f8a74 },
  { ground: lanternLake, board: 0x84607c, awning: 0xc0443c },
] as const;
export type Stall = 0 | 1 | 2;

/** Those of heaven's register are lacquered red. */
export const HEAVENLY = 0xb8503c;

const box = (x: number, y: number, width: number, height: number) => `M${x} ${y}h${width}v${height}h${-width}z`;

const curios: readonly (readonly [GlyphName, Material])[] = [
  ['vase', 'azure'],
  ['gourd', 'gold'],
  ['cauldron', 'jade'],
  ['fan', 'rose'],
  ['ruyi', 'jade'],
  ['bell', 'gold'],
  ['scrollRoll', 'wood'],
  ['jar', 'cinnabar'],
  ['mirror', 'silver'],
];

/** Two lines of niches with a curio in each. */
function cabinet(): string {
  const niche = (i: number) => {
    const [x, y] = [10 + 81 * (i % 7), 10 + 82 * Math.floor(i / 7)];
    const [glyph, material] = curios[(i * 4) % curios.length];
    return solid(plaque(x, y, 76, 76, 8), darker(LACQUER)) + thing(glyph, material, x + 38, y + 42, 52);
  };
  return (
    solid(rounded(1, 1, WIDTH - 2, 224, 8), tint.wood) +
    each(14, niche) +
    wash(rounded(1, 1, WIDTH - 2, 224, 8), LACQUER, 0.3) +
    glow(124, 110, 130, 0xffd98a)
  );
}

const STRIPES = 12;

/** Striped cloth on two poles, and the place behind it. */
function awning(cloth: number): string {
  const width = (WIDTH - 4) / STRIPES;
  const stripe = (i: number) =>
    solid(`M${2 + i * width} 1h${width}v40a${width / 2} 17 0 0 1-${width} 0z`, i % 2 ? color.paper : cloth);
  return (
    onBothSides(solid(box(8, 8, 10, 216), tint.wood), WIDTH) +
    each(STRIPES, stripe) +
    wash(box(2, 1, WIDTH - 4, 9), color.night, 0.25)
  );
}

/** A board seen from the front and a little from above. */
function board(height: number, top: number, material: number): string {
  return (
    solid(box(1, top, WIDTH - 2, height - top - 1), material) +
    solid(`M1 ${top}L8 1H${WIDTH - 8}L${WIDTH - 1} ${top}z`, lighter(material, 0.28)) +
    line(`M4 ${top + 3}H${WIDTH - 4}`, tint.gold, 1.5) +
    onBothSides(solid(box(1, top, 12, height - top - 1), tint.gold), WIDTH)
  );
}

export const boardOf = (stall: Stall): number => stalls[stall].board;

export const art = pictures('ui/shop', {
  wall: (stall: Stall) => place(stalls[stall].ground),
  cabinet: (stall: Stall) => {
    const cloth = stalls[stall].awning;
    return document(WIDTH, 226, cloth ? awning(cloth) : cabinet());
  },
  counter: (stall: Stall) => document(WIDTH, 60, board(60, 12, boardOf(stall))),
  shelf: (material: number) => document(WIDTH, 26, board(26, 10, material)),
  /** On what is sold out. */
  stamp: () =>
    document(128, 60, wash(plaque(2, 2, 124, 56, 8), color.cinnabar) + line(plaque(7, 7, 114, 46, 7), color.paper, 2)),
});
