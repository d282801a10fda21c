/*
 * Declares recommended formations and the gifts sold with them, each with a dictionary. The order
 * of the fields is the file format, since `table` numbers slots by position. A new field belongs
 * at the end, where older files simply lack it.
 */
import type { EFormationRecommendType } from '#enums';
import { dict, enum16, list, listOf, table, text, textId, uint32 } from './codec';
import { RewardInfo } from './shared';

/**
 * Readers count from 0 while `core` counts from 1, so a `core` of 2 means `formations(1)`.
 */
export class FormationRecommendTpl extends table('FormationRecommendTpl', {
  id: uint32,
  type: enum16<EFormationRecommendType>(),
  name: textId,
  des: textId,
  /** Role ids. */
  formations: list(uint32),
  /** Places in `formations`, from 1. */
  core: list(uint32),
  beforeId: uint32,
  openId: uint32,
  gains: list(uint32),
  superiority: textId,
  /** Likes before anybody has given one. */
  defaultCount: uint32,
}) {}

export class FormationRecommendDict extends dict('FormationRecommendDict', () => FormationRecommendTpl) {}

export class FormationRecommendGiftTpl extends table('FormationRecommendGiftTpl', {
  id: uint32,
  recommendId: uint32,
  name: text,
  type: uint32,
  number: uint32,
  rewards: listOf(() => RewardInfo),
  rechargeId: uint32,
  resType: uint32,
  resPrice: uint32,
  sort: uint32,
  beforeId: uint32,
  discount: uint32,
}) {}

export class FormationRecommendGiftDict extends dict('FormationRecommendGiftDict', () => FormationRecommendGiftTpl) {}
