import { type Land, lands, type Weather } from '#art/maps/lands';
import type { ParticleFields } from '#engine';

type Air = Partial<Omit<ParticleFields, 'opacity'>>;

const falling: Air = {
  rate: 2.4,
  speed: [40, 80],
  direction: [205, 245],
  size: [20, 16],
  spin: [-120, 120],
  glow: false,
};
const rising: Air = { rate: 4, speed: [16, 50], direction: [70, 110], size: [14, 6], spin: [0, 0], glow: true };

const airs: Record<Weather, (land: Land) => Air> = {
  petals: ({ bloom }) => ({ ...falling, color: bloom }),
  leaves: ({ leaves }) => ({ ...falling, color: leaves }),
  paper: () => ({ ...falling, color: 0xfffaf0, size: [24, 20] }),
  risingSnow: () => ({ ...rising, rate: 10, speed: [30, 70], color: 0xffffff, glow: false }),
  embers: () => ({ ...rising, color: 0xff9a40 }),
  motes: ({ bloom }) => ({ ...rising, rate: 3, color: bloom }),
};

/** What floats across the screen in a land. */
export const airOf = (name: keyof typeof lands): Air => airs[lands[name].weather](lands[name]);
