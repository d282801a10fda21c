import type { tpl } from '#config/schema';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { EItemType, EPropType } from '#enums';
import type { GmVipInfo } from '#protocol/privilege';

export type UseAction = 'summon' | 'craft' | 'salvage' | 'use';

/** Language keys of the text above the amount picker. */
export const AMOUNT_TITLES: Readonly<Record<UseAction, string>> = {
  use: 'bag_item_detail_tips1',
  summon: 'bag_item_detail_tips2',
  craft: 'bag_item_detail_tips3',
  salvage: 'bag_item_detail_tips4',
};

/** What can be done with an item, if anything. */
export function actionOf(item: tpl.ItemTpl): UseAction | undefined {
  const subType = item.prop()?.subType();
  switch (item.type()) {
    case EItemType.ROLE_SOUL:
      return 'summon';
    case EItemType.EQUIP_PIECE:
      return 'craft';
    case EItemType.FATE:
      return 'salvage';
    case EItemType.PROP:
      if (subType === EPropType.NOT_USABLE) return undefined;
      return subType === EPropType.SALVAGE ? 'salvage' : 'use';
    default:
      return 'use';
  }
}

export interface UseLimit {
  /** Maximum number of uses at once. */
  readonly cap: number;
  /** For the description. */
  readonly note: string;
}

/** The limit of the two kinds of GM cards, which count against the player's privilege. Other items have none. */
export function limitOf(item: tpl.ItemTpl, state: GmVipInfo | undefined): UseLimit | undefined {
  if (item.type() !== EItemType.BOX) return undefined;
  const { costValue = 0, limitValue = 0, realLimitValue = 0, extraLimitValue = 0 } = state ?? {};
  const subType = item.prop()?.subType();
  if (subType === EPropType.GM_VIP_CARD) {
    const limit = realLimitValue + limitValue;
    return { cap: Math.max(limit - costValue, 0), note: noteOf(costValue, limit) };
  }
  if (subType !== EPropType.GM_VIP_EXTENSION) return undefined;
  const left = extraLimitValue - limitValue;
  return { cap: left > 0 ? left : Number.POSITIVE_INFINITY, note: noteOf(limitValue, extraLimitValue) };
}

function noteOf(used: number, limit: number): string {
  const line = LocaleFormat('gmVip.gmCard.useLimit', `${used}/${limit}`);
  return limit === 0 ? `${line} ${Locale('gmVip.active.tips')}` : line;
}
