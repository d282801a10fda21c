import { line } from '#art/maps/pen';
import { at, oval, rounded, turned, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { EActHuaDengStreetGridType as Kind } from '#enums';
import { CELL } from '../board/places';
import { edged, glow, lantern, paints, RED, roof, star, WOOD } from './parts';

const LEVELS = 3;
/** The colour of a ware's roof, by its level. */
const TILES = [color.jadeDeep, RED, 0xe0a030];

const ground = wash(oval(0, 36, 42, 10), color.nightDeep, 0.45);

const booth = (tiles: number, wall: number): string =>
  wash('M-30-24H30V22H-30z', wall) +
  glow(0, 2, 34) +
  line('M-31-24V34M31-24V34', WOOD, 4) +
  edged(rounded(-36, 20, 72, 18, 3), WOOD, 0x3a1f12) +
  at(0, -25, 0.45, roof(tiles));

/** A light for each level that is reached. */
const pips = (level: number): string =>
  Array.from({ length: LEVELS }, (_, i) =>
    edged(oval(-26 + 11 * i, 29, 3.8), i < level ? 0xffe07a : 0x2a1a14, i < level ? color.paper : color.goldDeep, 1),
  ).join('');

const starLamp = (level: number): string =>
  glow(0, -10, 30 + 6 * level) +
  line('M0 0V22', color.gold, 4) +
  edged('M-32 20H32L36 38H-36z', 0x4b4680, 0x9a93cf) +
  (level > 1 ? at(-29, -2, 0.4, star) : '') +
  (level > 2 ? at(29, -2, 0.4, star) : '') +
  at(0, -13, 1 + 0.12 * level, star) +
  pips(level);

const slip = (angle: number): string =>
  turned(0, 26, angle, edged(rounded(-9, -42, 18, 30, 3), color.paper, color.goldDeep, 1) + wash(oval(0, -29, 4), RED));

const fortuneTent =
  edged('M0-44Q14-24 38-16L34 38H-34L-38-16Q-14-24 0-44z', 0x7a4fb0) +
  wash('M0-20Q10 10 26 37H-26Q-10 10 0-20z', 0x2a1747) +
  line('M-38-16Q0-4 38-16', color.goldLight, 2) +
  glow(0, 8, 30) +
  at(0, 10, 1, slip(-26) + slip(26) + slip(0)) +
  wash(oval(0, -44, 4), color.goldLight);

const turnArrow = line('M-8 12H4A10 10 0 0 0 4-8H-8', color.white, 6) + wash('M-20-8L-6-18V2z', color.white);

const sugarStall = booth(color.azure, 0x1d4763) + turnArrow + at(-37, -8, 0.4, lantern) + at(37, -8, 0.4, lantern);

function body(kind: Kind, level: number): string {
  if (kind === Kind.STAR) return starLamp(level);
  if (kind === Kind.RANDOM) return fortuneTent;
  if (kind === Kind.TURN_ROUND) return sugarStall;
  return kind === Kind.AWARD ? booth(TILES[Math.min(level, LEVELS) - 1], 0x54301e) + pips(level) : '';
}

/** The ware itself is laid over the picture of its stall. */
export const stall = (kind: Kind, level: number): Drawing =>
  document(CELL.width, CELL.height, paints + at(CELL.width / 2, CELL.height / 2, 1, ground + body(kind, level)));
