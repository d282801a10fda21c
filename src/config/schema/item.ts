import type { EAttributeType, ECampType, EHeadResType, EItemType, EPropType, EQualityType } from '#enums';
import { bool, dict, enum16, enumU32, list, listOf, rec, seconds, table, text, textId, uint16, uint32 } from './codec';
import { DestinyGridItemTpl } from './destinyGrid';
import { RoleEquipTpl } from './equip';
import { SkyBookItemTpl } from './godWare';
import { RewardInfo } from './shared';

export class AttributeTpl extends table('AttributeTpl', {
  id: enumU32<EAttributeType>(),
  name: textId,
  /** Amounts are in 1/10000. */
  percent: bool,
  /** Listed in the window of attributes. */
  show: bool,
  /** Weight in the battle power, in 1/10000. */
  power: uint32,
  sort: uint16,
}) {}

export class AttributeDict extends dict('AttributeDict', () => AttributeTpl) {}

export class ResourceTypeTpl extends table('ResourceTypeTpl', {
  id: enumU32<EHeadResType>(),
  type: uint32,
  name: textId,
  /** Path in the resource bundle. */
  icon: text,
  desc: textId,
  quality: enumU32<EQualityType>(),
  canBuy: uint32,
}) {}

export class ResourceTypeDict extends dict('ResourceTypeDict', () => ResourceTypeTpl) {}

/** A resource that comes anew each day and can be bought on top. */
export class RecoverResourceTpl extends table('RecoverResourceTpl', {
  id: uint32,
  /** Free uses a day. */
  init: uint32,
  /** Purchases a day, before privileges. */
  max: uint32,
  costType: enum16<EHeadResType>(),
  /** Price of each purchase of the day in turn; the last one holds for the rest. */
  price: list(uint16),
  resourceType: enumU32<EHeadResType>(),
  amount: uint32,
  /** Id of ResWayInfoTpl. */
  jumpId: uint32,
}) {}

export class RecoverResourceDict extends dict('RecoverResourceDict', () => RecoverResourceTpl) {}

export class ResTpl extends table('ResTpl', {
  id: uint32,
  initValue: uint32,
  maxValue: uint32,
  refreshNum: uint32,
  price: listOf(() => RewardInfo),
  maxBuyNum: uint32,
  giveNum: uint32,
  interval: seconds,
}) {}

export class ResDict extends dict('ResDict', () => ResTpl) {}

/** The record of its own that an item carries depends on its type. */
export class ItemTpl extends table('ItemTpl', {
  id: uint32,
  name: textId,
  type: enum16<EItemType>(),
  quality: enum16<EQualityType>(),
  /** Picture number. */
  display: uint32,
  details: textId,
  prop: rec(() => PropTpl),
  roleEquip: rec(() => RoleEquipTpl),
  spiritBody: rec(() => SpiritBodyTpl),
  destinyGrid: rec(() => DestinyGridItemTpl),
  skyBook: rec(() => SkyBookItemTpl),
  /** For a wish card: the id of its role. */
  param1: text,
}) {}

/** For props, role pieces, boxes, equipment pieces and limited props. */
export class PropTpl extends table('PropTpl', {
  id: uint32,
  subType: enum16<EPropType>(),
  /** 2 shows role pieces with a head instead of the item picture. */
  minSubType: uint32,
  level: uint32,
  /** Role or gift pack; for a resource box 1 resource, 2 item, 3 a choice. 0 cannot be used from the bag. */
  usable: uint32,
  /** What a resource box gives: kind of resource or item id. */
  usableParam: uint32,
  outline: textId,
  /** Pieces that one use takes. */
  provideExp: uint32,
  /** What a shop says is inside: `kind_id_amount_group` joined by `|`, groups 1 to 3. */
  giftShow: text,
}) {}

/** For spirit bodies, which stand in for a role of a camp. */
export class SpiritBodyTpl extends table('SpiritBodyTpl', {
  id: uint32,
  subType: enum16<ECampType>(),
  level: uint32,
  usable: bool,
  usableParam: uint32,
  outline: textId,
}) {}

export class ItemDict extends dict('ItemDict', () => ItemTpl) {}

export class GoodsGiftPackTpl extends table('GoodsGiftPackTpl', {
  id: uint32,
  goods: listOf(() => RewardInfo),
  /** How many of the goods the player picks; 0 gives them all. */
  selectCount: uint32,
}) {}

export class GoodsGiftPackDict extends dict('GoodsGiftPackDict', () => GoodsGiftPackTpl) {}

/** No file holds these. */
export class GoodsTpl extends table('GoodsTpl', {
  id: uint32,
  name: textId,
  type: enum16<EItemType>(),
  kind: uint32,
  quality: enum16<EQualityType>(),
  level: uint32,
  price: uint32,
  usable: uint32,
  outline: textId,
  details: textId,
  display: uint32,
  provideExp: uint32,
  xiayi: uint32,
  showWay: text,
  lifeHours: uint32,
  timeOut: uint32,
  useLevel: uint32,
  useTime: uint32,
  autoSell: uint32,
  showWeight: uint32,
  specialEquipment: uint32,
  upperLimit: uint32,
  subType: uint32,
  usableParam: uint32,
  back: text,
}) {}

export class GoodsDict extends dict('GoodsDict', () => GoodsTpl) {}
