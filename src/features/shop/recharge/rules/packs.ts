import type { tpl } from '#config/schema';

/** The type of the products that are packs of spirit stones. */
export const STONE_PACK = 1;

/** All that a pack holds: the first purchase brings a multiple on top, the later ones a little. */
export const stonesOf = (pack: tpl.RechargeTpl, isFirst: boolean): number =>
  pack.sycee() + (isFirst ? pack.sycee() * pack.multiple() : pack.extraSycee());
