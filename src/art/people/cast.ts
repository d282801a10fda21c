/*
 * Turns compact tables into a map from a character's number to its role. Each table holds rows for
 * one camp; the camp itself is not in the row but in the pair that joins it to its table. The foes
 * are already grouped that way, so they are simply added after the others. At the end every row is
 * unpacked by position into a named role and stored under its number. A Map keeps the last entry
 * for a repeated key, so a number used twice would silently replace the earlier role.
 */
import { ECampType } from '#enums';
import type { HairName } from './hair';
import type { Features, HairColor, Weapon } from './traits';

/** What is known of a character; the rest follows from its number. */
export interface Role {
  /**
   * Comes from the group around the row. NONE is a real value here, held by five of the foes, and
   * does not mean that a character is unknown; for a number that is not in the map, get returns
   * undefined.
   */
  readonly camp: ECampType;
  /**
   * True for 'f' in the row. It stands apart from hair and age: 1019 is a woman with the style
   * 'shaven' and also a child, so neither can be read from the other.
   */
  readonly isWoman: boolean;
  /**
   * Covers what is worn on the head as well as hair, with values such as 'helmet', 'veil' and
   * 'crown'.
   */
  readonly style: HairName;
  /**
   * Has to be given even for a shaven head, because the row has a fixed length: 1011 is 'shaven'
   * and still has 'ink'.
   */
  readonly hair: HairColor;
  /** Which of the camp's clothes. */
  readonly cloth: number;
  /**
   * A pair, first the thing and then its colour or material, as in ['jian', 'silver']. Things that
   * are no weapons use it too, such as the drum of 1004 or the peach of 1043.
   */
  readonly weapon: Weapon;
  /**
   * Holds just the features that are settled for this character. A key left out is not the same as
   * 'none': 1002 says mark: 'none', which fixes it, while 2001 has no mark at all and so leaves it
   * open. Write 'none' where a feature must be absent.
   */
  readonly features: Partial<Features>;
}

/**
 * The order of the places is what counts, as the names in the tuple have no effect when the code
 * runs. The row for 1001 becomes { camp: WARRIOR, isWoman: false, style: 'warrior', hair: 'ink',
 * cloth: 1 } with its weapon and features. The compiler checks the words against their types, but
 * number and cloth are plain numbers, so it catches neither a repeated number nor a cloth out of
 * range. The rows use 0 to 3 for cloth.
 */
type Row = readonly [
  id: number,
  sex: 'f' | 'm',
  style: HairName,
  hair: HairColor,
  cloth: number,
  weapon: Weapon,
  features: Partial<Features>,
];

/**
 * A base to spread first in a row, so that later keys win: 1013 adds eyes: 'fierce' and beard:
 * 'full' and keeps the broad face, thick brow and missing mark. With the spread at the end, the
 * base would undo those changes. It sets no eyes, and the five rows that use it each name their
 * own.
 */
const monk: Partial<Features> = { face: 'broad', brow: 'thick', beard: 'none', mark: 'none' };
/**
 * Used in two ways. 1017 and 2004 take this very object, so they share it, and a change made to
 * one role's features while running would show in the other. 1024, 2007 and 2225 spread it into an
 * object of their own and change a key or two, such as eyes: 'fierce' for 2225.
 */
const old: Partial<Features> = { face: 'broad', brow: 'long', beard: 'long', eyes: 'calm', mark: 'none' };
/**
 * The one place that sets isChild, so a young character gets it by spreading this base. 1046 adds
 * eyes: 'gentle' and keeps the rest; 1019, 1025 and 1043 also replace the mark. The eyes are left
 * to the row, and all five that use the base give them.
 */
const child: Partial<Features> = {
  face: 'slim',
  brow: 'willow',
  beard: 'none',
  mouth: 'smile',
  mark: 'none',
  isChild: true,
};

// biome-ignore format: one character a line reads better
const warriors: readonly Row[] = [
  [1001, 'm', 'warrior', 'ink', 1, ['jian', 'silver'], { eyes: 'fierce', brow: 'thick', beard: 'goatee', mark: 'scar', mouth: 'firm' }],
  [1002, 'm', 'helmet', 'ink', 0, ['halberd', 'silver'], { face: 'broad', beard: 'full', brow: 'thick', mark: 'none' }],
  [1003, 'm', 'warrior', 'brown', 2, ['sabers', 'silver'], { eyes: 'calm', beard: 'none', mouth: 'wry', mark: 'none' }],
  [1004, 'm', 'warrior', 'violet', 3, ['drum', 'cinnabar'], { face: 'broad', beard: 'full', eyes: 'fierce', mark: 'flame' }],
  [1005, 'f', 'plait', 'brown', 0, ['gourd', 'wood'], { eyes: 'gentle', mouth: 'smile', mark: 'none' }],
  [1006, 'm', 'helmet', 'ink', 1, ['mace', 'ink'], { beard: 'none', eyes: 'calm', mark: 'scar', mouth: 'firm' }],
  [1007, 'm', 'ribbon', 'blue', 2, ['bow', 'wood'], { eyes: 'clever', beard: 'none', mark: 'none', mouth: 'wry' }],
  [1008, 'f', 'tail', 'red', 3, ['axe', 'silver'], { eyes: 'clever', mouth: 'smile', mark: 'flame' }],
  [1009, 'm', 'crown', 'ink', 0, ['flag', 'cinnabar'], { beard: 'goatee', eyes: 'calm', mark: 'none' }],
  [1010, 'm', 'warrior', 'ink', 1, ['dagger', 'silver'], { eyes: 'clever', beard: 'none', mouth: 'smile', mark: 'none' }],
];

// biome-ignore format: one character a line reads better
const monks: readonly Row[] = [
  [1011, 'm', 'shaven', 'ink', 1, ['pole', 'gold'], { ...monk, eyes: 'closed', mark: 'eye' }],
  [1012, 'f', 'veil', 'ink', 1, ['lotus', 'rose'], { eyes: 'gentle', mouth: 'smile', mark: 'flower' }],
  [1013, 'm', 'shaven', 'ink', 3, ['mace', 'gold'], { ...monk, eyes: 'fierce', beard: 'full' }],
  [1014, 'm', 'shaven', 'ink', 0, ['bell', 'gold'], { ...monk, eyes: 'closed', mouth: 'smile', brow: 'sword' }],
  [1015, 'f', 'cloud', 'ink', 0, ['lantern', 'gold'], { eyes: 'calm', mark: 'drop' }],
  [1016, 'm', 'shaven', 'ink', 2, ['mirror', 'silver'], { ...monk, eyes: 'calm', brow: 'sword', mark: 'drop' }],
  [1017, 'm', 'elder', 'white', 2, ['staff', 'wood'], old],
  [1018, 'f', 'loose', 'red', 3, ['lotus', 'cinnabar'], { eyes: 'clever', mouth: 'lips', mark: 'flame' }],
  [1019, 'f', 'shaven', 'ink', 0, ['hammer', 'wood'], { ...child, eyes: 'gentle', mark: 'drop' }],
  [1020, 'm', 'shaven', 'ink', 1, ['staff', 'wood'], { ...monk, eyes: 'calm', beard: 'goatee', mark: 'scar' }],
];

// biome-ignore format: one character a line reads better
const taoists: readonly Row[] = [
  [1021, 'm', 'crown', 'white', 3, ['fan', 'azure'], { eyes: 'clever', beard: 'none', mouth: 'firm', mark: 'drop' }],
  [1022, 'f', 'loops', 'violet', 0, ['jian', 'violet'], { eyes: 'clever', mouth: 'lips', mark: 'flame' }],
  [1023, 'f', 'tail', 'green', 1, ['feather', 'jade'], { eyes: 'gentle', mouth: 'smile', mark: 'none' }],
  [1024, 'm', 'elder', 'white', 1, ['gourd', 'gold'], { ...old, mouth: 'smile' }],
  [1025, 'm', 'rings', 'violet', 2, ['curledFlame', 'jade'], { ...child, eyes: 'clever', mark: 'flame' }],
  [1026, 'm', 'crown', 'ink', 0, ['staff', 'wood'], { face: 'broad', eyes: 'calm', beard: 'long', mark: 'none' }],
  [1027, 'f', 'loose', 'white', 0, ['feather', 'silver'], { eyes: 'calm', mouth: 'lips', mark: 'drop' }],
  [1028, 'f', 'rings', 'ink', 3, ['talisman', 'gold'], { eyes: 'gentle', mouth: 'smile', mark: 'flower' }],
  [1029, 'm', 'horned', 'green', 1, ['root', 'wood'], { face: 'broad', eyes: 'calm', beard: 'full', mark: 'none' }],
  [1030, 'm', 'ribbon', 'ink', 2, ['brush', 'wood'], { eyes: 'calm', beard: 'goatee', mouth: 'smile', mark: 'none' }],
];

// biome-ignore format: one character a line reads better
const scholars: readonly Row[] = [
  [1031, 'f', 'cloud', 'ink', 2, ['fan', 'silver'], { eyes: 'clever', mouth: 'smile', mark: 'flower' }],
  [1032, 'm', 'scholar', 'ink', 0, ['scroll', 'wood'], { eyes: 'calm', beard: 'goatee', mark: 'none' }],
  [1033, 'm', 'ribbon', 'brown', 3, ['brush', 'wood'], { eyes: 'clever', beard: 'none', mouth: 'wry', mark: 'none' }],
  [1034, 'f', 'plait', 'ink', 0, ['herb', 'leaf'], { eyes: 'gentle', mouth: 'smile', mark: 'none' }],
  [1035, 'm', 'crown', 'ink', 1, ['book', 'azure'], { face: 'broad', eyes: 'calm', beard: 'full', mark: 'none' }],
  [1036, 'f', 'rings', 'brown', 1, ['openBook', 'jade'], { eyes: 'gentle', mouth: 'lips', mark: 'drop' }],
  [1037, 'm', 'crown', 'red', 3, ['halberd', 'silver'], { eyes: 'fierce', brow: 'thick', beard: 'none', mark: 'none' }],
  [1038, 'f', 'loops', 'blue', 3, ['umbrella', 'azure'], { eyes: 'calm', mouth: 'lips', mark: 'drop' }],
  [1039, 'm', 'rings', 'ink', 2, ['jug', 'azure'], { ...child, eyes: 'gentle' }],
  [1040, 'm', 'scholar', 'brown', 3, ['brush', 'ink'], { face: 'broad', eyes: 'fierce', brow: 'thick', beard: 'full', mark: 'none' }],
];

// biome-ignore format: one character a line reads better
const fairies: readonly Row[] = [
  [1041, 'f', 'cloud', 'violet', 0, ['lantern', 'azure'], { eyes: 'gentle', mouth: 'smile', mark: 'flower' }],
  [1042, 'm', 'scholar', 'blue', 2, ['star', 'gold'], { eyes: 'clever', beard: 'goatee', mouth: 'firm', mark: 'none' }],
  [1043, 'f', 'rings', 'red', 1, ['peach', 'rose'], { ...child, eyes: 'clever', mark: 'drop' }],
];

// biome-ignore format: one character a line reads better
const emperors: readonly Row[] = [
  [1044, 'm', 'emperor', 'ink', 0, ['longSword', 'gold'], { face: 'broad', eyes: 'fierce', brow: 'thick', beard: 'full', mark: 'none' }],
  [1045, 'f', 'phoenix', 'ink', 1, ['scroll', 'gold'], { eyes: 'calm', mouth: 'lips', mark: 'flame' }],
  [1046, 'm', 'emperor', 'brown', 2, ['stamp', 'jade'], { ...child, eyes: 'gentle' }],
];

/** Those on the road who look like people. */
// biome-ignore format: one character a line reads better
const foes: readonly (readonly [ECampType, readonly Row[]])[] = [
  [ECampType.NONE, [
    [2001, 'm', 'horned', 'brown', 2, ['gourd', 'cinnabar'], { face: 'broad', eyes: 'closed', beard: 'full', mouth: 'smile' }],
    [2003, 'f', 'cloud', 'white', 0, ['paperCrane', 'cinnabar'], { eyes: 'closed', brow: 'long', mark: 'none' }],
    [2010, 'm', 'ribbon', 'white', 0, ['fan', 'ink'], { eyes: 'calm', beard: 'none', mouth: 'wry', mark: 'flame' }],
    [2114, 'm', 'scholar', 'ink', 1, ['fan', 'ink'], { eyes: 'closed', beard: 'none', mouth: 'smile', mark: 'none' }],
    [2203, 'f', 'veil', 'white', 1, ['lantern', 'gold'], { eyes: 'closed', brow: 'long', mark: 'none' }],
  ]],
  [ECampType.ZEN, [
    [2007, 'm', 'shaven', 'white', 3, ['incense', 'gold'], { ...old, eyes: 'closed', mark: 'flame' }],
    [2214, 'f', 'phoenix', 'ink', 1, ['vase', 'jade'], { eyes: 'closed', mark: 'drop' }],
  ]],
  [ECampType.TAOISM, [
    [2004, 'm', 'elder', 'green', 1, ['staff', 'leaf'], old],
    [2009, 'm', 'scholar', 'brown', 2, ['ingot', 'gold'], { face: 'broad', eyes: 'clever', beard: 'goatee', mouth: 'smile' }],
    [2225, 'm', 'elder', 'white', 0, ['yinYang', 'silver'], { ...old, eyes: 'fierce' }],
  ]],
  [ECampType.CONFUCIANIST, [
    [2008, 'f', 'loops', 'green', 3, ['lockedBook', 'azure'], { eyes: 'calm', mark: 'drop' }],
    [2202, 'm', 'scholar', 'white', 3, ['brush', 'cinnabar'], { eyes: 'clever', beard: 'goatee', mouth: 'wry' }],
  ]],
  [ECampType.FAIRY, [[2110, 'f', 'loose', 'white', 2, ['snowflake', 'azure'], { eyes: 'clever', mark: 'drop' }]]],
  [ECampType.EMPEROR, [
    [2002, 'm', 'emperor', 'blue', 2, ['trident', 'azure'], { face: 'broad', beard: 'long', eyes: 'clever' }],
    [2204, 'm', 'horned', 'blue', 3, ['coin', 'gold'], { beard: 'goatee', eyes: 'clever', mouth: 'wry' }],
  ]],
];

/**
 * A table reaches the map through this list alone, so a new one has to be entered here with its
 * camp. A camp may occur twice, as ZEN does with the monks and again among the foes, because the
 * map is keyed by number: 2007 simply becomes another role with camp ZEN. Below, map makes a list
 * of [id, role] pairs for each group, and flatMap removes that one level, which leaves the flat
 * list of pairs that Map expects. The order here is also the order in which the map is walked.
 */
const groups: readonly (readonly [ECampType, readonly Row[]])[] = [
  [ECampType.WARRIOR, warriors],
  [ECampType.ZEN, monks],
  [ECampType.TAOISM, taoists],
  [ECampType.CONFUCIANIST, scholars],
  [ECampType.FAIRY, fairies],
  [ECampType.EMPEROR, emperors],
  ...foes,
];

/** The roles of the sample world, as their stories have them. */
export const cast: ReadonlyMap<number, Role> = new Map(
  groups.flatMap(([camp, rows]) =>
    rows.map(([id, sex, style, hair, cloth, weapon, features]) => [
      id,
      { camp, isWoman: sex === 'f', style, hair, cloth, weapon, features },
    ]),
  ),
);
