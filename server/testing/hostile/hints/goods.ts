import { Item } from '#content/ids';
import { PEDLARS_BASKET } from '#content/items/provisions';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: { UseGoods: () => ({ itemId: PEDLARS_BASKET, number: 1, chooseIds: [Item.RECRUIT_TICKET, Item.TALENT_DEW] }) },
};
