import { buildOf } from '#art/creatures/bestiary';
import type { Tint } from '#art/effects/tints';
import type { GlyphName } from '#art/glyphs';
import { ECampType } from '#enums';
import type { Effect, Missile } from './commands';
import type { Plan } from './staging';

const campTints: Readonly<Record<number, Tint>> = {
  [ECampType.WARRIOR]: 'fire',
  [ECampType.ZEN]: 'gold',
  [ECampType.TAOISM]: 'water',
  [ECampType.CONFUCIANIST]: 'jade',
  [ECampType.FAIRY]: 'rose',
  [ECampType.EMPEROR]: 'gold',
};

const near = (motion: Plan['motion'], strike: Effect): Plan => ({ motion, approach: 'target', strike: [strike] });
const far = (missile: Missile, strike: Effect): Plan => ({ motion: 'cast', missile, strike: [strike] });

/** It fits any body, with or without a weapon. */
export const plainAttack = (tint: Tint): Plan => far(['orb', tint], ['impact', tint]);

const sounding = (tint: Tint) => far(['note', tint], ['sound', tint]);
const blowing = (tint: Tint) => far(['blade', tint], ['slash', tint]);
const burning = (tint: Tint) => far(['flame', tint], ['impact', tint]);

const cutting = (tint: Tint) => near('attack', ['slash', tint]);
const stabbing = (tint: Tint) => near('thrust', ['thrust', tint]);
const clubbing = (tint: Tint) => near('attack', ['impact', tint]);

/** What each person fights with. */
// biome-ignore format: a school a line reads better
const weapons: Readonly<Record<number, GlyphName>> = {
  1001: 'jian', 1002: 'halberd', 1003: 'sabers', 1004: 'drum', 1005: 'gourd', 1006: 'mace', 1007: 'bow', 1008: 'axe', 1009: 'flag', 1010: 'dagger',
  1011: 'pole', 1012: 'lotus', 1013: 'mace', 1014: 'bell', 1015: 'lantern', 1016: 'mirror', 1017: 'staff', 1018: 'lotus', 1019: 'hammer', 1020: 'staff',
  1021: 'fan', 1022: 'jian', 1023: 'feather', 1024: 'gourd', 1025: 'curledFlame', 1026: 'staff', 1027: 'feather', 1028: 'talisman', 1029: 'root', 1030: 'brush',
  1031: 'fan', 1032: 'scroll', 1033: 'brush', 1034: 'herb', 1035: 'book', 1036: 'openBook', 1037: 'halberd', 1038: 'umbrella', 1039: 'jug', 1040: 'brush',
  1041: 'lantern', 1042: 'star', 1043: 'peach', 1044: 'longSword', 1045: 'scroll', 1046: 'stamp',
  2001: 'gourd', 2002: 'trident', 2003: 'paperCrane', 2004: 'staff', 2007: 'incense', 2008: 'lockedBook', 2009: 'ingot', 2010: 'fan', 2110: 'snowflake', 2114: 'fan',
  2202: 'brush', 2203: 'lantern', 2204: 'coin', 2214: 'vase', 2225: 'yinYang',
};

/** How it is used; anything else is thrown. */
const uses: Partial<Record<GlyphName, (tint: Tint) => Plan>> = {
  jian: cutting,
  longSword: cutting,
  sabers: cutting,
  dagger: stabbing,
  halberd: stabbing,
  trident: stabbing,
  pole: stabbing,
  flag: stabbing,
  axe: clubbing,
  mace: clubbing,
  hammer: clubbing,
  staff: clubbing,
  bow: tint => ({ ...far(['arrow', tint], ['thrust', tint]), motion: 'shoot' }),
  drum: sounding,
  bell: sounding,
  fan: blowing,
  feather: blowing,
  umbrella: blowing,
  lantern: () => burning('fire'),
  incense: () => burning('fire'),
  curledFlame: () => burning('venom'),
  lotus: () => far(['thrown', 'rose', 'lotus'], ['impact', 'rose']),
  talisman: tint => far(['talisman', tint], ['impact', 'gold']),
  brush: () => far(['splash', 'ink'], ['stroke', 'ink']),
  mirror: plainAttack,
};

function armedAttack(image: number, tint: Tint): Plan {
  const weapon = weapons[image];
  return weapon ? (uses[weapon]?.(tint) ?? far(['thrown', tint, weapon], ['impact', tint])) : clubbing(tint);
}

/** A person's basic attack follows its weapon, a creature's its body. */
export function basicAttackOf(image: number, camp: ECampType): Plan {
  const tint = campTints[camp] ?? 'steel';
  const build = buildOf(image);
  if (build === 'beast') return near('attack', ['claw', tint]);
  if (build === 'serpent') return plainAttack(tint);
  return build === 'spirit' ? near('thrust', ['impact', tint]) : armedAttack(image, tint);
}
