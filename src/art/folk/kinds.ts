/*
 * Holds the rows from which passers-by are put together: bodies, hair styles, things and pairs of
 * cloth, bundled by way of life and listed by school. traitsOf first picks a kind from the row of
 * a camp, then picks from the rows of that kind with running numbers. The order and length of a
 * row therefore decide who gets what, and adding or moving an entry changes people who already
 * exist.
 */
import { ECampType } from '#enums';
import { type Shades, shades } from '../theme';
import { child } from './bodies/child';
import { coat } from './bodies/coat';
import { elder } from './bodies/elder';
import { farmer } from './bodies/farmer';
import { gown } from './bodies/gown';
import { monk } from './bodies/monk';
import { scholar } from './bodies/scholar';
import { soldier } from './bodies/soldier';
import type { StyleName } from './hair';
import type { Body } from './Look';
import type { ThingName } from './things';

/**
 * In each of these triples the shades run from light to dark.
 */
const white = shades(0xfffdf6, 0xe9e6da, 0xaeaab0);
const jade = shades(0xcfe6da, 0x78ab97, 0x2f5f54);
const teal = shades(0x8cc4c2, 0x3f7f84, 0x194850);
const sky = shades(0xd4ebf6, 0x7fb2d0, 0x346488);
const indigo = shades(0x8ba0ca, 0x465d92, 0x1f2d56);
const plum = shades(0xd8b9dc, 0x9268a4, 0x4a2c60);
const rose = shades(0xfadcd8, 0xdf9a98, 0x9c4a52);
const red = shades(0xf09a7c, 0xbe4a34, 0x721f18);
const ochre = shades(0xf8dc9c, 0xd59a45, 0x86541c);
const slate = shades(0x9aa2b0, 0x545c6c, 0x262b38);
const brown = shades(0xcfa884, 0x8c6040, 0x4a2e1e);
const leaf = shades(0xd2e2a4, 0x86a055, 0x415a28);

export type Age = 'child' | 'young' | 'old';

/** A way of life: its clothes, its hair, and what it has in hand. */
export interface Kind {
  readonly body: { readonly her: Body; readonly him: Body };
  readonly her: readonly StyleName[];
  readonly him: readonly StyleName[];
  /**
   * These rows are as long as those of the cloths, five each. Both are picked with the same outfit
   * number, so traitsOf adds one more to this one every five rounds; otherwise a cloth would stay
   * tied to one thing.
   */
  readonly things: readonly ThingName[];
  /**
   * Cloth and trim are picked as a pair, so a trim is not combined with a cloth from another
   * entry.
   */
  readonly cloths: readonly (readonly [cloth: Shades, trim: Shades])[];
  /** Nobody says how old the others are. */
  readonly age?: Age;
}

const both = (body: Body) => ({ her: body, him: body });

const guard: Kind = {
  body: both(soldier),
  her: ['tail', 'helmet', 'plait'],
  him: ['helmet', 'wild', 'fur', 'knot'],
  things: ['spear', 'saber', 'hammer', 'bow', 'halberd'],
  cloths: [
    [red, ochre],
    [indigo, red],
    [slate, rose],
    [teal, ochre],
    [ochre, indigo],
  ],
};

const worker: Kind = {
  body: both(farmer),
  her: ['kerchief', 'straw', 'plait'],
  him: ['straw', 'cap', 'knot', 'wild'],
  things: ['basket', 'fish', 'scythe', 'broom', 'gourd'],
  cloths: [
    [ochre, brown],
    [sky, slate],
    [leaf, brown],
    [red, slate],
    [white, indigo],
  ],
};

/**
 * The second 'shaven' in his row is deliberate weight: it takes two of the four places.
 */
const brother: Kind = {
  body: both(monk),
  her: ['veil', 'straw', 'kerchief'],
  him: ['shaven', 'straw', 'cap', 'shaven'],
  things: ['ringed', 'lantern', 'broom', 'umbrella', 'stick'],
  cloths: [
    [ochre, red],
    [slate, ochre],
    [brown, ochre],
    [white, brown],
    [red, ochre],
  ],
};

const wanderer: Kind = {
  body: { her: gown, him: coat },
  her: ['loops', 'loose', 'chignon', 'tail'],
  him: ['crown', 'half', 'wild', 'knot'],
  things: ['sword', 'whisk', 'flute', 'umbrella', 'lantern'],
  cloths: [
    [sky, indigo],
    [plum, white],
    [teal, ochre],
    [white, red],
    [slate, sky],
  ],
};

const reader: Kind = {
  body: { her: gown, him: scholar },
  her: ['bun', 'rings', 'chignon', 'plait'],
  him: ['square', 'official', 'half', 'cap'],
  things: ['book', 'scroll', 'folding', 'brush', 'fan'],
  cloths: [
    [jade, indigo],
    [rose, plum],
    [indigo, sky],
    [white, jade],
    [leaf, teal],
  ],
};

/**
 * The age at the end makes traitsOf swap in the elderly faces and limits the hair to white or
 * grey.
 */
const grandparent: Kind = {
  body: both(elder),
  her: ['bun', 'kerchief', 'chignon'],
  him: ['bald', 'knot', 'cap', 'crown'],
  things: ['stick', 'gourd', 'lantern', 'fan', 'basket'],
  cloths: [
    [brown, ochre],
    [jade, brown],
    [plum, ochre],
    [slate, red],
    [sky, slate],
  ],
  age: 'old',
};

/**
 * The age at the end brings in the young faces, without beards, and a full blush for boys as well
 * as girls.
 */
const pupil: Kind = {
  body: both(child),
  her: ['rings', 'plait', 'sprout'],
  him: ['sprout', 'tufts', 'knot', 'cap'],
  things: ['candy', 'pinwheel', 'book', 'fish', 'lantern'],
  cloths: [
    [red, indigo],
    [leaf, ochre],
    [sky, red],
    [ochre, teal],
    [rose, plum],
  ],
  age: 'child',
};

/**
 * The names serve as computed keys below. A row there repeats its main kind to make it more
 * common: guards hold two of three places among the warriors, wanderers two of four in TAOISM.
 * That last row must stay, because traitsOf falls back on it for a camp that has none.
 */
const { WARRIOR, ZEN, TAOISM, CONFUCIANIST } = ECampType;

/** Who is met among the people of a school. */
export const kindsOf: Readonly<Record<number, readonly Kind[]>> = {
  [WARRIOR]: [guard, worker, guard],
  [ZEN]: [brother, grandparent, brother],
  [TAOISM]: [wanderer, worker, wanderer, grandparent],
  [CONFUCIANIST]: [reader, pupil, reader],
};
