/*
 * Lays out the rows for a run of stages: the stages, their waves, the goods on offer and the buff
 * and box pools, each with a dict that holds its rows. Rows point to one another by plain `uint32`
 * ids, so nothing here ensures that the target exists. Reward lists name their record through a
 * function, which puts off the lookup until the field is used.
 */
import { dict, listOf, table, text, textId, uint32 } from './codec';
import { ConsumeInfo, RewardInfo } from './shared';

/** In the order of play, by rising id. */
export class ReturnRuinsStageTpl extends table('ReturnRuinsStageTpl', {
  id: uint32,
  stageName: textId,
  shopPoolId: uint32,
  boxPoolId: uint32,
  /** Boxes that a sweep brings. */
  boxNum: uint32,
  bossId: uint32,
  desc: textId,
  icon: text,
  rewards: listOf(() => ConsumeInfo),
}) {}

export class ReturnRuinsStageTplDict extends dict('ReturnRuinsStageTplDict', () => ReturnRuinsStageTpl) {}

/**
 * `waveId` starts again in each stage, so it takes `stageId` as well to find a wave: the first
 * waves of two stages both have `waveId` 1.
 */
export class ReturnRuinsWavesTpl extends table('ReturnRuinsWavesTpl', {
  id: uint32,
  stageId: uint32,
  /** From 1 in each stage. */
  waveId: uint32,
  buffQuality: uint32,
  shopGoodsNum: uint32,
  /** Joined by `,`. */
  npcList: text,
  rewards: listOf(() => RewardInfo),
  bossIndex: uint32,
}) {}

export class ReturnRuinsWavesTplDict extends dict('ReturnRuinsWavesTplDict', () => ReturnRuinsWavesTpl) {}

/**
 * `price` has the same form as `rewards`, so a price can list several things.
 */
export class ReturnRuinsShopTpl extends table('ReturnRuinsShopTpl', {
  id: uint32,
  poolId: uint32,
  rewards: listOf(() => RewardInfo),
  price: listOf(() => RewardInfo),
  buyMax: uint32,
  /** In percent; 0 for none. */
  disCount: uint32,
}) {}

export class ReturnRuinsShopTplDict extends dict('ReturnRuinsShopTplDict', () => ReturnRuinsShopTpl) {}

/** No file holds these. */
export class ReturnRuinsBuffPoolTpl extends table('ReturnRuinsBuffPoolTpl', {
  id: uint32,
  buffid: uint32,
  quality: uint32,
  isRepeated: uint32,
}) {}

export class ReturnRuinsBuffPoolTplDict extends dict('ReturnRuinsBuffPoolTplDict', () => ReturnRuinsBuffPoolTpl) {}

/** No file holds these. */
export class ReturnRuinsBoxPoolTpl extends table('ReturnRuinsBoxPoolTpl', {
  id: uint32,
  poolId: uint32,
  rewwad: listOf(() => RewardInfo),
}) {}

export class ReturnRuinsBoxPoolTplDict extends dict('ReturnRuinsBoxPoolTplDict', () => ReturnRuinsBoxPoolTpl) {}
