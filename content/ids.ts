import type { EWindowType } from '#enums';

/** Items that several folders name. Those up to 99,999 are known to the game itself and keep their numbers. */
export const Item = {
  /** In previews of a wish: the card that the player chose. */
  CHOSEN_CARD: 109,
  NORMAL_DICE: 8203,
  LUCKY_DICE: 8204,
  BREAKTHROUGH_PILL: 30010,
  RECRUIT_TICKET: 30036,
  WISH_TICKET: 30042,
  XUANYUAN_POTION: 30067,
  /** What equipment gives when it is taken apart. */
  REFINED_IRON: 30070,
  DISPATCH_TOKEN: 30081,
  FINE_DISPATCH_TOKEN: 30082,
  ACTIVITY_TICKET: 30101,
  FINE_ACTIVITY_TICKET: 30102,
  TOWER_TICKET: 30108,
  SMALL_VOUCHER: 34999,
  VOUCHER: 35000,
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

/** Stages of a chapter follow each other without a gap, up to 99 of them. */
export const stageId = (chapter: number, stage: number): number => 100 * chapter + stage;

/** The row of "reswayInfo" that leads to a window, or to one of its tabs. */
export const jumpTo = (window: EWindowType, tab = 0): number => 10_000 * (tab + 1) + window;
