/*
 * Describes a character as read-only data from which a portrait takes its shapes and colours.
 * `Features` holds what shapes the face, and `Person` adds camp, hair, cloth and weapon to it.
 * Only the table of hair colours exists at run time; the rest is types.
 */
import type { Material } from '../emboss';
import type { GlyphName } from '../glyphs';
import type { Shades } from '../theme';
import type { Beard, Brow, FaceShape, Mark, Mouth } from './face';
import type { HairName } from './hair';
import type { Cloth } from './robe';

export interface Features {
  readonly face: FaceShape;
  readonly eyes: 'gentle' | 'clever' | 'calm' | 'fierce' | 'closed';
  readonly brow: Brow;
  readonly mouth: Mouth;
  readonly beard: Beard;
  /** Between the brows, or a scar. */
  readonly mark: Mark;
  readonly isChild?: boolean;
}

export type Weapon = readonly [glyph: GlyphName, material: Material];

/** Everything that tells one character from another. */
export interface Person extends Features {
  readonly camp: number;
  readonly isWoman: boolean;
  readonly style: HairName;
  readonly hair: Shades;
  readonly iris: string;
  readonly cloth: Cloth;
  readonly gem: Shades;
  readonly weapon: Weapon;
}

/**
 * `satisfies` checks each entry yet keeps the names, so `HairColor` is the union of these seven
 * keys. Annotated as `Record<string, Shades>`, the table would let any string pass as a colour.
 */
export const hairColors = {
  ink: { light: 0x4b515d, base: 0x262931, deep: 0x15171c },
  brown: { light: 0x6b574b, base: 0x3a2b25, deep: 0x1d1411 },
  blue: { light: 0x54658a, base: 0x2a3654, deep: 0x161d33 },
  red: { light: 0x9a5a4a, base: 0x5c2a24, deep: 0x2f1210 },
  violet: { light: 0x7d6a94, base: 0x453659, deep: 0x241a33 },
  green: { light: 0x6f8f78, base: 0x35513f, deep: 0x182a20 },
  white: { light: 0xffffff, base: 0xd9dde0, deep: 0x9aa3ab },
} satisfies Record<string, Shades>;

export type HairColor = keyof typeof hairColors;
