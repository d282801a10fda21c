import type { World } from '#content/compiler/Feature';
import { Item } from '#content/ids';
import { goods, resource } from '#content/write';
import { EHeadResType, EItemType, EPropType } from '#enums';

export const Thing = {
  PACK: 1,
  CHOICE: 2,
  SHARDS: 3,
  CHEST: 4,
  LIMITED: 5,
  FATE: 6,
  RENAME: 7,
  HEAD: 8,
  SWORD: 9,
} as const;

/** One of each kind of thing that the first features treat in their own way. */
export const world: World = {
  test: {
    item: [
      { id: Thing.PACK, type: EItemType.PROP, prop: { usable: 1 } },
      { id: Thing.CHOICE, type: EItemType.BOX, prop: { subType: EPropType.GIFT_PACK, usable: 2 } },
      { id: Thing.SHARDS, type: EItemType.EQUIP_PIECE, prop: { usable: 1, provideExp: 5 } },
      { id: Thing.CHEST, type: EItemType.BOX, prop: { subType: EPropType.RESOURCE_BOX, usable: 3, provideExp: 100 } },
      { id: Thing.LIMITED, type: EItemType.LIMIT_PROP, prop: { usable: 1 } },
      { id: Thing.FATE, type: EItemType.FATE, quality: 3 },
      { id: Thing.RENAME, type: EItemType.PROP, prop: { subType: EPropType.NOT_USABLE } },
      { id: Thing.HEAD, type: EItemType.HEAD, display: 12 },
      { id: Thing.SWORD, type: EItemType.ROLE_EQUIP },
      { id: Item.BREAKTHROUGH_PILL, type: EItemType.PROP },
      { id: Item.RECRUIT_TICKET, type: EItemType.PROP, prop: { usable: 3 } },
    ],
    goodsGiftPack: [
      { id: 1, goods: [resource(EHeadResType.COIN, 10)] },
      { id: 2, goods: [goods(Thing.PACK), goods(Thing.FATE, 2), goods(Thing.RENAME)], selectCount: 2 },
      // Never used up.
      { id: 3, goods: [resource(EHeadResType.COIN, 1), goods(Item.RECRUIT_TICKET)] },
    ],
    unitExp: [{ level: 1 }, { level: 2, playerExp: 100 }, { level: 3, playerExp: 200 }, { level: 4, playerExp: 0 }],
    headPicFrame: [
      { id: 1, img: '1' },
      { id: 2, img: '12', gainType: 1, time: 3600 },
    ],
    designation: [{ titleID: 5 }, { titleID: 6, gainType: 1 }],
    recoverResource: [
      { id: 4, init: 5, max: 1, costType: EHeadResType.LING_SHI, resourceType: EHeadResType.CHALLENGE_RES },
      {
        id: 22,
        init: 5,
        max: 3,
        costType: EHeadResType.LING_SHI,
        price: [10, 20],
        resourceType: EHeadResType.XYJ_POWER,
      },
    ],
    constants: {
      'Player.ReName.prop': Thing.RENAME,
      'Player.Sycee.Rename': 300,
      'Player.ReSex.prop': Thing.RENAME,
      'Player.Sycee.ReSex': 200,
      'download.rewards': '3_0_50',
    },
  },
};
