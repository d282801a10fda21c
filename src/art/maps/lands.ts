/*
 * Holds one row of colours, mood and weather per land and derives the set of land names from the
 * rows. `satisfies` checks each row against `Land` but keeps the keys literal, so adding a row
 * also adds its name to `LandName`. `paletteOf` later looks a row up by name and adds the colours
 * that depend on its mood's light.
 */
import type { MoodName } from '../scenes/moods';

/** What floats through the air of a land. */
export type Weather = 'petals' | 'leaves' | 'paper' | 'risingSnow' | 'embers' | 'motes';

/** The colours and the matter of a map. */
export interface Land {
  /**
   * Selects the light in `moods`. The values 'night' and 'fire' also make `paletteOf` set
   * `isNight`, which changes the tint of buildings and the colour of the fog.
   */
  readonly mood: MoodName;
  /** Mixed into the mood's ground, so that two lands of one mood differ. */
  readonly soil: number;
  readonly road: number;
  readonly water: number;
  readonly rock: number;
  readonly leaves: number;
  readonly bloom: number;
  readonly roof: number;
  readonly weather: Weather;
  /** Grass where nothing is said. */
  readonly cover?: 'snow' | 'planks' | 'gravel';
}

// biome-ignore format: a table
const table = {
  foothill: { mood: 'dawn', soil: 0xa3bd78, road: 0xeddfb9, water: 0x7fbcc0, rock: 0x5b8a88, leaves: 0x5f9a62, bloom: 0xf2a9b0, roof: 0x476c70, weather: 'petals' },
  ferry: { mood: 'spring', soil: 0x9ccb94, road: 0xefe6c8, water: 0x62b3bd, rock: 0x5f9488, leaves: 0x8fbf5a, bloom: 0xf8cdd8, roof: 0x3f5673, weather: 'leaves' },
  paperTown: { mood: 'autumn', soil: 0xe2b56c, road: 0xf5ead2, water: 0x8fb5ae, rock: 0xa07c5c, leaves: 0xd4602f, bloom: 0xf0b93f, roof: 0x8a3b2c, weather: 'paper' },
  bambooSea: { mood: 'spring', soil: 0x4f9468, road: 0xd5d3a2, water: 0x6cc0b0, rock: 0x47766c, leaves: 0x3f8f57, bloom: 0xe9efb4, roof: 0x5c6b3c, weather: 'leaves' },
  ironPass: { mood: 'autumn', soil: 0xa89a80, road: 0xdccdab, water: 0x7d9ca0, rock: 0x7a7068, leaves: 0xb3873c, bloom: 0xb8432f, roof: 0x454b56, weather: 'leaves', cover: 'gravel' },
  snowAbyss: { mood: 'snow', soil: 0xf2f7fb, road: 0xb9cbdb, water: 0x86c3dc, rock: 0x6b8ca8, leaves: 0x41707a, bloom: 0xd8505a, roof: 0xe8f0f6, weather: 'risingSnow', cover: 'snow' },
  candleTemple: { mood: 'fire', soil: 0x8a5446, road: 0xd9a877, water: 0x5a3a52, rock: 0x6b3f3c, leaves: 0xc2452c, bloom: 0xf5b445, roof: 0xb9832f, weather: 'embers', cover: 'gravel' },
  sunkenLibrary: { mood: 'night', soil: 0x4f7f78, road: 0xa9b8a6, water: 0x2c6684, rock: 0x3d6270, leaves: 0x3f7f78, bloom: 0xcfe3f5, roof: 0x39507c, weather: 'motes' },
  raftMarket: { mood: 'dawn', soil: 0xc99a5c, road: 0xc4553f, water: 0x7fbcc0, rock: 0x8a5f3a, leaves: 0x6fa566, bloom: 0xf2a9b0, roof: 0x2f7a78, weather: 'petals', cover: 'planks' },
  heavenGate: { mood: 'spirit', soil: 0xcfc0e2, road: 0xfdf6ea, water: 0xa7c8ee, rock: 0x7f72ab, leaves: 0x9a86cc, bloom: 0xfbd9e8, roof: 0x5f5596, weather: 'motes' },
} satisfies Record<string, Land>;

export type LandName = keyof typeof table;
/**
 * Typed as plain `Land`, so that the optional `cover` can be read from any row, also from those
 * that leave it out.
 */
export const lands: Readonly<Record<LandName, Land>> = table;

/**
 * Own keys are asked for, so an inherited name such as 'toString' is no land. The type check comes
 * first because `hasOwn` turns its argument into a key: the array ['ferry'] would otherwise pass
 * as 'ferry'.
 */
export const isLand = (name: unknown): name is LandName => typeof name === 'string' && Object.hasOwn(lands, name);
