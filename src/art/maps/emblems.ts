import type { LandName } from './lands';
import { paletteOf } from './palette';
import { moved } from './pen';
import { footOf } from './sheets';
import { type ThingName, things } from './things';

/** What a chapter is known by, and what stands to its left and right. */
export const emblems: Record<LandName, readonly [ThingName, ThingName, ThingName]> = {
  foothill: ['leakingHall', 'pine', 'blossom'],
  ferry: ['greatWillow', 'reeds', 'boat'],
  paperTown: ['ancestralHall', 'tree', 'paperFolk'],
  bambooSea: ['greatBamboo', 'bamboo', 'bamboo'],
  ironPass: ['gateTower', 'flag', 'beacon'],
  snowAbyss: ['serpent', 'fir', 'crystal'],
  candleTemple: ['doorlessTemple', 'tree', 'candles'],
  sunkenLibrary: ['library', 'shelf', 'shelf'],
  raftMarket: ['sail', 'stall', 'stall'],
  heavenGate: ['smallGate', 'blossom', 'lamp'],
};

/** A thing's own document inside this one, with its foot at the origin and its names made unique. */
export function inlaid(land: LandName, thing: ThingName, slot: number): string {
  const { svg, width: wide, height: high } = things[thing](paletteOf(land), slot);
  return moved([-wide / 2, footOf(wide) - high], svg.replaceAll(/(id="|url\(#)/g, `$1${land}${slot}`));
}
