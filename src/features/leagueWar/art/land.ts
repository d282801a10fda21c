import { type Palette, paletteOf } from '#art/maps/palette';

/** The valley of the war, in early summer. */
export const valley: Palette = {
  ...paletteOf('foothill'),
  ground: 0xb4cf8a,
  leaves: 0x5a9c5e,
  rock: 0x5f958e,
  water: 0x6dbcc8,
  road: 0xeedfb4,
};

/** What lies beyond it. */
export const MIST = 0xdfeae6;
