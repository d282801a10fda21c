import { EItemType } from '#enums';
import type { BagItem } from './Goods';
import { isFullSet, type Tables } from './itemUse';

/** The kinds under a tab of the bag, in their order. A tab that is not listed has only the kind of its own name. */
const groups: { readonly [Tab in EItemType]?: readonly EItemType[] } = {
  [EItemType.PROP]: [
    EItemType.LIMIT_PROP,
    EItemType.BOX,
    EItemType.PROP,
    EItemType.TOKEN,
    EItemType.JY_PROP,
    EItemType.FA_QI,
    EItemType.HEAD,
    EItemType.SKY_BOOK,
  ],
  [EItemType.ROLE_SOUL]: [EItemType.ROLE_SOUL, EItemType.EQUIP_PIECE, EItemType.PJ_DOG],
};

/** The entries of a group: full sets of pieces first, so that their dots are in view; then kind by kind, the best first. */
export function inBagOrder(tables: Tables, entries: readonly BagItem[], group: EItemType): BagItem[] {
  const kinds = groups[group] ?? [group];
  // Each row is read once, not in every comparison.
  const keyed = entries.map(entry => ({
    entry,
    isFull: Number(isFullSet(tables, entry.tpl, entry.amount)),
    place: kinds.indexOf(entry.tpl.type()),
    quality: entry.tpl.quality(),
  }));
  return keyed
    .filter(({ place }) => place >= 0)
    .sort(
      (a, b) => b.isFull - a.isFull || a.place - b.place || b.quality - a.quality || a.entry.itemId - b.entry.itemId,
    )
    .map(({ entry }) => entry);
}
