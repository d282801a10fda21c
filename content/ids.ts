import type { ECampType, EHeadResType, EOutlineType, EQualityType, ERoleEquipType, EWindowType } from '#enums';

/** Items that several folders name. Those up to 99,999 are known to the game itself and keep their numbers. */
export const Item = {
  /** In previews of a wish: the card that the player chose. */
  CHOSEN_CARD: 109,
  NORMAL_DICE: 8203,
  LUCKY_DICE: 8204,
  RENAME_CARD: 30001,
  SEX_CARD: 30002,
  BREAKTHROUGH_PILL: 30010,
  RECRUIT_TICKET: 30036,
  WISH_TICKET: 30042,
  XUANYUAN_POTION: 30067,
  /** What equipment gives when it is taken apart. */
  REFINED_IRON: 30070,
  HARDENING_STONE: 30071,
  WASHING_SAND: 30072,
  FINE_WASHING_SAND: 30073,
  AWAKENING_STONE: 30074,
  /** Raises the weapon that belongs to a role. */
  WEAPON_SOUL: 30075,
  DESTINY_DUST: 30076,
  /** Wakes destiny grids. */
  DESTINY_CORE: 30077,
  SKY_BOOK_INK: 30078,
  /** Stands in for pages that a sky book lacks. */
  SKY_BOOK_SEAL: 30079,
  DISPATCH_TOKEN: 30081,
  FINE_DISPATCH_TOKEN: 30082,
  /** Raises what a talent place gives. */
  TALENT_DEW: 30083,
  SPIRIT_TIMBER: 30085,
  SPIRIT_ROCK: 30086,
  /** Raises the arts of the cave mansion. */
  ART_NOTES: 30087,
  ACTIVITY_TICKET: 30101,
  FINE_ACTIVITY_TICKET: 30102,
  TOWER_TICKET: 30108,
  SMALL_VOUCHER: 34999,
  VOUCHER: 35000,
  REBIRTH_GRASS: 70100,
} as const;

const folders = [
  'items',
  'roles',
  'stage',
  'recruit',
  'equip',
  'destinyGrid',
  'skyBook',
  'climb',
  'endlessTower',
  'returnRuins',
  'xuanYuan',
  'reclaim',
  'boss',
  'adventureNews',
  'arena',
  'rank',
  'guild',
  'league',
  'activity',
  'welfare',
  'shop',
  'home',
  'miniGame',
  'era',
] as const;

/**
 * Where the numbers of a folder begin in files that several folders fill: items, npc instances, tasks, dialogs,
 * products … `firstId.climb + layer`. A new folder goes to the end of the list, since players' data holds the numbers.
 */
export const firstId = Object.fromEntries(folders.map((folder, i) => [folder, 1_000_000 + 100_000 * i])) as Readonly<
  Record<(typeof folders)[number], number>
>;

/** The pieces that summon a role. */
export const piecesOf = (roleId: number): number => 20_000 + roleId;

/** Incense that calls roles of one camp. */
export const campTicket = (camp: ECampType): number => 30_050 + camp;

/** Stands in for a role of the camp (NONE: of any) where a quality rises. */
export const spiritBody = (camp: ECampType, quality: EQualityType): number => 22_000 + 100 * camp + quality;

/**
 * Stages count on through all chapters. The tutorial knows the first chapter as 1 to 5 and the next one as 6 onwards,
 * so the first has half as many as the others.
 */
export const stageId = (chapter: number, stage: number): number => (chapter === 1 ? 0 : 10 * (chapter - 1) - 5) + stage;

/** The tiled map of a chapter, and the key of its battleground. */
export const mapOf = (chapter: number): number => 1000 + chapter;

/** The row of "reswayInfo" that leads to a window, or to one of its tabs. */
export const jumpTo = (window: EWindowType, tab = 0): number => 10_000 * (tab + 1) + window;

/** Equipment for a place of the body. Without a profession everybody can wear it. */
export const equipmentId = (pos: ERoleEquipType, quality: EQualityType, outline: EOutlineType = 0): number =>
  firstId.equip + 1000 * outline + 10 * quality + pos;

/** Pieces of equipment of a quality: what it was shows when they are forged. */
export const equipmentPiece = (quality: EQualityType): number => firstId.equip + 9000 + quality;

/** A destiny grid by its suit, from 1, and its place on the circle. */
export const destinyGridId = (suit: number, pos: number, quality: EQualityType): number =>
  firstId.destinyGrid + 1000 * suit + 10 * quality + pos;

/** Sky books 1 to 9, three of each kind. */
export const skyBookId = (number: number): number => firstId.skyBook + number;

/** Kinds of resources that the game knows by their numbers only: what single modes pay with and cost. */
export const Currency = {
  GUILD: 36,
  EXORCISM: 37,
  LEGEND: 38,
  /** Strength for the four pages of the old invaders. */
  RUST_HUNT: 46,
  FATE_HUNT: 47,
  BOOK_HUNT: 48,
  SWORD_HUNT: 49,
  TOURNAMENT: 58,
  CHEER: 59,
  RUINS: 60,
  LEAGUE: 61,
} as const satisfies Readonly<Record<string, EHeadResType>>;

/** What a task counts: `triggerType` of its row. The server counts under these numbers. */
export const Trigger = {
  /** Highest stage of the campaign; such tasks stand before all others. */
  STAGE: 1002,
  XUANYUAN_NODES: 2001,
  XUANYUAN_CHAPTERS: 2002,
  EQUIP_BOSS_WINS: 2101,
  EQUIP_BOSS_SWEEPS: 2102,
  ARENA_FIGHTS: 2201,
  ARENA_WINS: 2202,
  ARENA_SCORE: 2203,
  LEGEND_WINS: 2204,
  LEGEND_SCORE: 2205,
} as const;
