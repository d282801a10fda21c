import { itemPicture as picture } from '#art/icons/itemKinds';
import { EItemType, EPropType, EQualityType as Quality, EHeadResType as Res } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { firstId, Item } from '../ids';
import { goods, resource } from '../write';
import { prop } from './goods';

/** Keeps for a week. */
export const PEACH = firstId.items + 440;
/** The player takes two of its things. */
export const PEDLARS_BASKET = firstId.items + 441;

export const provisions: Rows<'item'> = [
  prop(
    [PEACH, '刚摘的蟠桃', Quality.DONGFU, picture('food', 0), '三千年一熟，七天就烂。天上的规矩一向如此。'],
    EItemType.LIMIT_PROP,
    EPropType.TYPE_4,
    { usable: PEACH },
  ),
  prop(
    [PEDLARS_BASKET, '货郎的担子', Quality.DONGFU, picture('box', 3), '一头一样，随你挑。挑三样他就走不了路了。'],
    EItemType.BOX,
    EPropType.TYPE_4,
    { usable: PEDLARS_BASKET },
  ),
];

export const provisionPacks: Row<'goodsGiftPack'>[] = [
  { id: PEACH, goods: [resource(Res.ROLEEXP, 100_000)] },
  {
    id: PEDLARS_BASKET,
    selectCount: 2,
    goods: [
      goods(Item.RECRUIT_TICKET, 3),
      goods(Item.BREAKTHROUGH_PILL, 20),
      goods(Item.TALENT_DEW, 20),
      goods(Item.HARDENING_STONE, 40),
      goods(Item.REBIRTH_GRASS, 1),
    ],
  },
];
