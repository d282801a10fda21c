import type { LandName } from './lands';

export interface WorldPlace {
  readonly land: LandName;
  /** The sheet that it lies on, from 1. */
  readonly area: number;
  /** From the sheet's middle: below the chapter's picture, where its name belongs. */
  readonly x: number;
  readonly y: number;
}

export const WORLD_SHEET = { width: 1200, height: 1400 } as const;

/** Where the chapters lie on the sheets of the world map, in their order. */
export const worldPlaces: readonly WorldPlace[] = [
  { land: 'foothill', area: 1, x: -300, y: -290 },
  { land: 'ferry', area: 1, x: -130, y: 110 },
  { land: 'paperTown', area: 1, x: 140, y: -230 },
  { land: 'bambooSea', area: 1, x: 330, y: 150 },
  { land: 'ironPass', area: 2, x: -250, y: -280 },
  { land: 'snowAbyss', area: 2, x: -70, y: 140 },
  { land: 'candleTemple', area: 2, x: 250, y: -160 },
  { land: 'sunkenLibrary', area: 3, x: -220, y: -310 },
  { land: 'raftMarket', area: 3, x: 190, y: -150 },
  { land: 'heavenGate', area: 3, x: -70, y: 190 },
];
