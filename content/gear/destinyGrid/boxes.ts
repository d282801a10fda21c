import { itemPicture } from '#art/things/itemPicture';
import type { Row, Rows } from '#content/compiler/Feature';
import { destinyGridId, firstId } from '#content/ids';
import { prop } from '#content/items/goods';
import { goods, series } from '#content/write';
import { EItemType, EPropType, type EQualityType as Quality } from '#enums';
import { tiers } from './tiers';

/** Three houses deal in fates, each in its own suits. */
const houses = [
  {
    name: '错命司密函',
    picture: 'fateLetter',
    details: '写错的命都收在这里。挑一格带走，本司概不改错。',
    suits: [1, 4, 7],
  },
  {
    name: '三更铺纸包',
    picture: 'fateParcel',
    details: '掌柜说包的是点心。打开是命，挑一格，点心下次补上。',
    suits: [2, 3, 8],
  },
  {
    name: '骰子湾竹筒',
    picture: 'fateTube',
    details: '摇三下，倒出来的都不算，想要哪一格自己说。',
    suits: [5, 6],
  },
] as const;

const stars = ['一星', '二星', '三星', '四星', '五星'];

/** A box of a house, from 1, of which the player takes one grid. */
export const fateBox = (house: number, quality: Quality): number => firstId.destinyGrid + 9000 + 100 * house + quality;

export const fateBoxes: Rows<'item'> = houses.flatMap(({ name, picture, details }, i) =>
  tiers.map((quality, k) =>
    prop(
      [fateBox(i + 1, quality), `${stars[k]}${name}`, quality, itemPicture(picture, k + 1), details],
      EItemType.BOX,
      EPropType.GIFT_PACK,
      { usable: fateBox(i + 1, quality) },
    ),
  ),
);

const Hours = 6;

export const fatePacks: Row<'goodsGiftPack'>[] = houses.flatMap(({ suits }, i) =>
  tiers.map(quality => ({
    id: fateBox(i + 1, quality),
    goods: suits.flatMap(suit => series(1, Hours, pos => goods(destinyGridId(suit, pos, quality)))),
    selectCount: 1,
  })),
);
