import type { BuffId } from '#content/battle/buffs';
import type { RoleId } from '#content/battle/roles';
import type { GlyphName } from '../glyphs';

/** Signs for the skills of the sample roles, in their order, for the joint arts (9000) and the ancestors' gifts. */
const ofRoles: Readonly<Record<number, readonly GlyphName[]>> = {
  1001: ['jian', 'eyes', 'run'],
  1002: ['shield', 'reflect', 'armor'],
  1003: ['swordWheel', 'drops', 'broadsword', 'sabers'],
  1004: ['drum', 'shadows', 'sound'],
  1005: ['herb', 'heal', 'jar'],
  1006: ['shoulders', 'upgrade', 'armor'],
  1007: ['bow', 'target', 'gust', 'arrows'],
  1008: ['axe', 'drops', 'heart'],
  1009: ['flag', 'banner', 'medal'],
  1010: ['clash', 'dagger', 'shortSword'],
  1011: ['aura', 'soul', 'heart'],
  1012: ['lotusSeat', 'heart', 'drop'],
  1013: ['fist', 'eyes', 'shoulders'],
  1014: ['bell', 'chains', 'meditation'],
  1015: ['lantern', 'sunbeams', 'shadows'],
  1016: ['bell', 'mirror', 'lotus'],
  1017: ['sound', 'drops', 'cycle'],
  1018: ['flame', 'counter', 'drops'],
  1019: ['drum', 'sound', 'heart'],
  1020: ['pole', 'fist', 'armor', 'clash'],
  1021: ['snowflake', 'crystals', 'crystalStar'],
  1022: ['thunder', 'bolts', 'lightning'],
  1023: ['gust', 'wing', 'feather'],
  1024: ['pill', 'cauldron', 'incense'],
  1025: ['poison', 'ghost', 'skull'],
  1026: ['yinYang', 'orb', 'swirl'],
  1027: ['heron', 'wing', 'wingedFoot'],
  1028: ['talisman', 'gust', 'paperCrane'],
  1029: ['root', 'tree', 'poison'],
  1030: ['brush', 'vortex', 'scroll'],
  1031: ['map', 'upgrade', 'hourglass'],
  1032: ['talk', 'palm', 'scroll'],
  1033: ['brush', 'checklist', 'book'],
  1034: ['blossom', 'guardUp', 'heal'],
  1035: ['shield', 'heart', 'crossedSwords'],
  1036: ['moon', 'climber', 'stone'],
  1037: ['halberd', 'stamp', 'skull'],
  1038: ['eclipse', 'drops', 'cloud'],
  1039: ['jug', 'flask', 'run'],
  1040: ['brush', 'whirlwind', 'fox'],
  1041: ['gate', 'lantern', 'cloud'],
  1042: ['shootingStar', 'hourglass', 'star'],
  1043: ['peach', 'plum', 'tree'],
  1044: ['longSword', 'crown', 'lion'],
  1045: ['scrollRoll', 'ingot', 'throne'],
  1046: ['stamp', 'crossedSwords', 'robe'],
  9000: ['flyingSwords', 'yinYang', 'lotus', 'roundShield', 'thunder', 'sunbeams'],
  9001: ['robe', 'broadsword', 'gate', 'bun', 'lantern', 'moon'],
  9002: ['jian', 'armor', 'talk', 'curledFlame'],
} satisfies Record<RoleId | 9000 | 9001 | 9002, readonly GlyphName[]>;

/** The anger skill of each creature. */
// biome-ignore format: they come in families
const ofCreatures: Readonly<Record<number, GlyphName>> = {
  2001: 'wine', 2002: 'wave', 2003: 'paperCrane', 2004: 'sprout', 2005: 'flag',
  2006: 'snowflake', 2007: 'incense', 2008: 'lockedBook', 2009: 'ingot', 2010: 'fan',
  2101: 'lantern', 2102: 'tree', 2103: 'stone', 2104: 'curledFlame', 2105: 'drop', 2106: 'paperCrane', 2107: 'quake',
  2108: 'drops', 2109: 'armor', 2110: 'snowflake', 2111: 'flame', 2112: 'book', 2113: 'wave', 2114: 'gust',
  2201: 'flyingSwords', 2202: 'brush', 2203: 'moon', 2204: 'coin',
  2205: 'plaque', 2206: 'heron', 2207: 'openBook', 2208: 'shortSword',
  2211: 'coin', 2212: 'sprint', 2213: 'gong', 2214: 'lotusSeat',
  2221: 'lion', 2222: 'bell', 2223: 'cloud', 2224: 'peaks', 2225: 'stamp', 2226: 'quake',
  2231: 'talk', 2232: 'sleep', 2233: 'fist', 2234: 'hourglass', 2235: 'checklist', 2236: 'stone',
  2241: 'vortex', 2242: 'drops', 2243: 'flame', 2244: 'tusks',
};

/** What creatures of the road do by themselves. */
// biome-ignore format: they come in families
const tricks: Readonly<Record<number, GlyphName>> = {
  2103: 'guardUp', 2105: 'soul', 2106: 'flame', 2108: 'heal', 2109: 'cycle', 2110: 'crystals', 2111: 'curledFlame',
  2112: 'book', 2113: 'cloud', 2114: 'lantern', 2009: 'palm',
};

/** The sign of a skill whose icon has the number of its role and its place: 100110 is the first skill of role 1001. */
export function skillSign(icon: number): GlyphName | undefined {
  const [role, place] = [Math.floor(icon / 100), Math.floor((icon % 100) / 10) - 1];
  return ofRoles[role]?.[place] ?? (place > 0 ? tricks[role] : undefined) ?? ofCreatures[role];
}

/** Signs of the states that a fighter can be in. */
export const stateSigns: Readonly<Record<number, GlyphName>> = {
  501: 'stars',
  502: 'silence',
  503: 'eyes',
  504: 'snowflake',
  505: 'sleep',
  506: 'chains',
  511: 'flame',
  512: 'poison',
  513: 'drops',
  514: 'skull',
  515: 'target',
  516: 'gust',
  521: 'fist',
  522: 'brokenShield',
  523: 'boot',
  524: 'eclipse',
  525: 'brokenHeart',
  601: 'fist',
  602: 'shield',
  603: 'wingedFoot',
  604: 'clash',
  605: 'shadows',
  606: 'drops',
  607: 'heart',
  611: 'heal',
  612: 'root',
  613: 'sprout',
  614: 'reflect',
  615: 'armor',
  616: 'poison',
  617: 'aura',
  618: 'vortex',
  619: 'soul',
  621: 'eyes',
  622: 'upgrade',
  623: 'target',
  631: 'guardUp',
  632: 'shoulders',
  633: 'peaks',
  634: 'roundShield',
  635: 'lotus',
  636: 'bell',
  637: 'wine',
  638: 'wave',
} satisfies Record<BuffId, GlyphName>;
