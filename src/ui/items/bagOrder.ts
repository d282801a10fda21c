import type { tpl } from '#config/schema';
import { EItemType } from '#enums';

/** The kinds that lie under a tab of the bag, in their order. A kind without a tab of its name is a group by itself. */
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

/** The entries of a group: kind by kind, the best first. */
export function inBagOrder<Entry extends { readonly tpl: tpl.ItemTpl }>(entries: readonly Entry[], group: EItemType) {
  const kinds = groups[group] ?? [group];
  const place = ({ tpl }: Entry) => kinds.indexOf(tpl.type());
  return entries
    .filter(entry => place(entry) >= 0)
    .sort((a, b) => place(a) - place(b) || b.tpl.quality() - a.tpl.quality() || a.tpl.id() - b.tpl.id());
}
