import type { EAttributeType, EFunctionOpenType, EHeadResType } from '#enums';
import { enum16, int32, listOf, table, uint32 } from './codec';

/** An amount of one thing: an item, a role or a resource. */
export class RewardInfo extends table('RewardInfo', {
  type: enum16<EHeadResType>(),
  /** Id of the item or role. A resource has only its type. */
  id: uint32,
  num: uint32,
}) {}

/** What something costs, in the form of a reward. */
export class ConsumeInfo extends table('ConsumeInfo', {
  type: enum16<EHeadResType>(),
  id: uint32,
  num: uint32,
}) {}

export class AttributeInfo extends table('AttributeInfo', {
  id: enum16<EAttributeType>(),
  /** In 1/10000 for attributes that are shown in percent. */
  value: int32,
}) {}

export class PosInfo extends table('PosInfo', {
  x: int32,
  y: int32,
}) {}

export class FunctionOpenConditionInfo extends table('FunctionOpenConditionInfo', {
  type: enum16<EFunctionOpenType>(),
  /** Stage, level, day, …: `EFunctionOpenType` tells. */
  value: uint32,
  value2: uint32,
}) {}

/** A step of a list that rises by `damage`. */
export class DamageRewardInfo extends table('DamageRewardInfo', {
  damage: uint32,
  rewards: listOf(() => RewardInfo),
}) {}

export class DamageIcon extends table('DamageIcon', {
  damage: uint32,
}) {}
