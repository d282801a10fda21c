import type { ThingName } from '#art/things';
import { itemPicture } from '#art/things/itemPicture';
import {
  EGeniusType,
  EItemType,
  EPropType,
  EBoxContent as Holds,
  EQualityType as Quality,
  EHeadResType as Res,
} from '#enums';
import { schoolRoles } from '../battle';
import type { Row, Rows } from '../compiler/Feature';
import { campTicket, firstId, Item } from '../ids';
import { goods, resource, role, type Thing, thingsText } from '../write';
import { prop } from './goods';

const sizes: readonly (readonly [name: string, quality: Quality, factor: number])[] = [
  ['小', Quality.FANTI, 1],
  ['中', Quality.LIANTI, 5],
  ['大', Quality.ZHUHUN, 20],
  ['特大', Quality.GUANHAI, 100],
];

const kinds: readonly (readonly [
  name: string,
  holds: Holds,
  what: number,
  amount: number,
  picture: ThingName,
  details: string,
])[] = [
  ['钱袋', Holds.RESOURCE, Res.COIN, 10_000, 'purse', '沉甸甸的，摇一摇，里面的铜钱会自己数数。'],
  ['灵气瓶', Holds.RESOURCE, Res.ROLEEXP, 8000, 'spiritGourd', '拔开塞子，侠客们抢着深吸一口。'],
  ['阅历卷', Holds.RESOURCE, Res.EXP, 500, 'trainingScrolls', '读完一卷，自觉高了半寸。'],
  ['玉匣', Holds.RESOURCE, Res.LING_SHI, 20, 'jadeCasket', '匣子比里面的灵玉重，这是行规。'],
  ['突破丹匣', Holds.ITEM, Item.BREAKTHROUGH_PILL, 2, 'pillCase', '附药方一张，字迹潦草，只认得出“忌辣”。'],
  ['远行包袱', Holds.SOME_OF_EACH, 0, 6000, 'travelBundle', '铜钱、灵气、丹药各一些，还有半块饼，饼不算在内。'],
];

/** By its place among the kinds and the sizes. */
export const resourceBoxId = (kind: number, size: number): number => firstId.items + 100 + 10 * kind + size;

/** The kind of box that holds some of each resource. */
export const BUNDLE = kinds.findIndex(([, holds]) => holds === Holds.SOME_OF_EACH);

const resourceBoxes = kinds.flatMap(([name, usable, usableParam, amount, picture, details], kind) =>
  sizes.map(([size, quality, factor], i) =>
    prop(
      [resourceBoxId(kind, i), `${name}·${size}`, quality, itemPicture(picture, i + 1), details],
      EItemType.BOX,
      EPropType.RESOURCE_BOX,
      { usable, usableParam, provideExp: amount * factor },
    ),
  ),
);

const rolesOf = (genius: EGeniusType): Thing[] =>
  schoolRoles.filter(one => one.genius === genius).map(({ id }) => role(id));

interface Pack {
  readonly name: string;
  readonly quality: Quality;
  readonly display: number;
  readonly details: string;
  readonly goods: readonly Thing[];
  /** How many of them the player picks; without it all are inside. */
  readonly choices?: number;
}

const packs: readonly Pack[] = [
  {
    name: '守灯人行囊',
    quality: Quality.NINGQI,
    display: itemPicture('keepersPack'),
    details: '历任守灯人留下的行囊，最上面一张字条：鞋带系紧。',
    goods: [goods(Item.RECRUIT_TICKET, 5), resource(Res.COIN, 50_000), resource(Res.ROLEEXP, 50_000)],
  },
  {
    name: '甲等荐书',
    quality: Quality.DONGFU,
    display: itemPicture('recommendation', 1),
    details: '空着名字的荐书。写上一位甲等侠客，他便会带着行李前来。',
    goods: rolesOf(EGeniusType.JIA),
    choices: 1,
  },
  {
    name: '超甲等荐书',
    quality: Quality.JINDAN,
    display: itemPicture('recommendation', 2),
    details: '烫金的荐书。写上一位超甲等侠客，他会考虑一下，然后答应。',
    goods: rolesOf(EGeniusType.CHAO_JIA),
    choices: 1,
  },
  {
    name: '四派香盒',
    quality: Quality.ZHUHUN,
    display: itemPicture('incenseCase'),
    details: '四派的香各在一格，只许拿一格。隔板是后来加的，原因众所周知。',
    goods: [1, 2, 3, 4].map(camp => goods(campTicket(camp), 5)),
    choices: 1,
  },
  {
    name: '铁匠的心意',
    quality: Quality.LIANTI,
    display: itemPicture('smithsGift'),
    details: '铁匠不善言辞，所以送你一箱石头。',
    goods: [goods(Item.REFINED_IRON, 20), goods(Item.HARDENING_STONE, 30), goods(Item.WASHING_SAND, 5)],
  },
  {
    name: '先生的心意',
    quality: Quality.NINGQI,
    display: itemPicture('teachersGift'),
    details: '先生说礼轻情意重，又说重的那份在下面。',
    goods: [goods(Item.TALENT_DEW, 20), goods(Item.ART_NOTES, 10), goods(Item.SKY_BOOK_INK, 10)],
  },
];

export const packId = (i: number): number => firstId.items + 200 + i;

/** Lists the contents as shops preview them, in the first of the three sections: what the box certainly holds. */
const forCertain = (things: readonly Thing[]) => things.map(thing => `${thingsText(thing)}_1`).join('|');

export const boxes: Rows<'item'> = [
  ...resourceBoxes,
  ...packs.map(({ name, quality, display, details, goods, choices }, i) =>
    prop([packId(i), name, quality, display, details], EItemType.BOX, EPropType.GIFT_PACK, {
      usable: packId(i),
      giftShow: choices ? undefined : forCertain(goods),
    }),
  ),
];

export const giftPacks: Row<'goodsGiftPack'>[] = packs.map(({ goods, choices }, i) => ({
  id: packId(i),
  goods,
  selectCount: choices,
}));
