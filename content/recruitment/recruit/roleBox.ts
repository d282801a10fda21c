import { itemPicture } from '#art/things/itemPicture';
import type { Row } from '#content/compiler/Feature';
import { Item } from '#content/ids';
import { prop } from '#content/items/goods';
import { role } from '#content/write';
import { EItemType, EPropType, EQualityType } from '#enums';

/** The first chapter's chest holds it. */
export const roleBox: Row<'item'> = prop(
  [
    Item.ROLE_BOX,
    '两张拜帖',
    EQualityType.DONGFU,
    itemPicture('twoCallers'),
    '灯一亮，山门外就来了两位。青云峰只剩一间空房，只好回一张帖子。',
  ],
  EItemType.BOX,
  EPropType.GIFT_PACK,
  { usable: Item.ROLE_BOX },
);

/** The monk stands on the right and the swordsman on the left, as the window's captions have it. */
export const roleBoxPack: Row<'goodsGiftPack'> = { id: Item.ROLE_BOX, goods: [role(1013), role(1003)], selectCount: 1 };
