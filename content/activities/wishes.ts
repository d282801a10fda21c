import { itemPicture } from '#art/things/itemPicture';
import {
  EActivityType as Activity,
  EItemType,
  EPropType,
  EGeniusType as Genius,
  EQualityType as Quality,
  EHeadResType as Res,
} from '#enums';
import { roleIdeas } from '../battle';
import type { Row, Rows } from '../compiler/Feature';
import { firstId, Item } from '../ids';
import { prop } from '../items/goods';
import { role } from '../write';
import { WishDraw, wishes } from './draws';

/** Who can be wished for. */
export const wanted = roleIdeas.filter(({ genius }) => genius >= Genius.CHAO_JIA);

const cardOf = (roleId: number) => firstId.activity + roleId;

/** A card stands for its role until somebody opens it. */
export const cards: Rows<'item'> = wanted.map(({ id, name, genius }, i) => ({
  ...prop(
    [
      cardOf(id),
      `心愿·${name}`,
      genius === Genius.CHAO_JIA ? Quality.GUANHAI : Quality.JINDAN,
      itemPicture('wishedCaller', i + 1),
      `写着${name}的名字。念出声来，${name}便到了门口，有时还没来得及换鞋。`,
    ],
    EItemType.BOX,
    EPropType.GIFT_PACK,
    { usable: cardOf(id) },
  ),
  param1: String(id),
}));

export const cardPacks: Row<'goodsGiftPack'>[] = wanted.map(({ id }) => ({ id: cardOf(id), goods: [role(id)] }));

const TopPrizes = 3;

export const recruitWishReplace: Rows<'recruitWishReplace'> = [
  {
    id: 1,
    activityId: Activity.WISH_LIST,
    recruitId: WishDraw.ONE,
    num: 1,
    cards: wanted.map(({ id }) => cardOf(id)),
    replaceId: Item.CHOSEN_CARD,
    preview: wishes.map(([chance, { type, id = 0, num }]) => [type, id, num, chance].join('_')),
    topPreView: wishes.flatMap(([, { type, id = 0 }]) => (type === Res.GOODS ? [id] : [])).slice(0, TopPrizes),
  },
];
