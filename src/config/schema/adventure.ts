import type { EQualityType } from '#enums';
import { dict, enumU32, list, listOf, seconds, table, text, textId, uint32 } from './codec';
import { RewardInfo } from './shared';

/** A level of dispatch. */
export class AdventureNewsTpl extends table('AdventureNewsTpl', {
  id: uint32,
  level: uint32,
  number: uint32,
  /** `quality_weight` of the events that appear. */
  qualitys: list(text),
  /** Stage that must be won. */
  stage: uint32,
}) {}

export class AdventureNewsDict extends dict('AdventureNewsDict', () => AdventureNewsTpl) {}

export class AdventureNewsEventTpl extends table('AdventureNewsEventTpl', {
  id: uint32,
  type: uint32,
  name: textId,
  image: uint32,
  quality: uint32,
  rate: uint32,
  time: seconds,
  roleQuality: enumU32<EQualityType>(),
  /** Roles of that quality that must go. */
  roleQualityNum: uint32,
  /** One entry for each role that goes, with its camp; 0 takes any. */
  roleCamps: list(uint32),
  items: listOf(() => RewardInfo),
  consumeNum: uint32,
}) {}

export class AdventureNewsEventDict extends dict('AdventureNewsEventDict', () => AdventureNewsEventTpl) {}
