import type { EDesignationTimeType, EHeadFrameTriggerType } from '#enums';
import {
  bool,
  dict,
  enum16,
  enumU16,
  list,
  listOf,
  seconds,
  table,
  text,
  textId,
  uint8,
  uint16,
  uint32,
} from './codec';
import { AttributeInfo, ConsumeInfo, RewardInfo } from './shared';

/** One row serves the levels of players, roles and the preaching platform. */
export class UnitExpTpl extends table('UnitExpTpl', {
  level: uint32,
  /** What a player needs from the level before to this one. */
  playerExp: uint32,
  /** What a role needs from the level before to this one. */
  consume: listOf(() => ConsumeInfo),
  breakLevel: uint8,
  breakConsume: listOf(() => ConsumeInfo),
  /** This level is reached by a breakthrough. */
  breakType: bool,
  /** How many places earlier the preaching platform prices its next place. */
  preachPos: uint8,
  rewards: listOf(() => RewardInfo),
  /** Further levels that count for the growth of attributes. */
  toppedLevel: uint32,
  /** Growth in 1/10000. Left out, a role of this level stops growing. */
  toppedGrowParam: uint32,
  /** Share of `toppedLevel` that counts, in 1/10000. */
  toppedUpParam: uint32,
}) {}

export class UnitExpDict extends dict('UnitExpDict', () => UnitExpTpl) {}

export class HeadPicFrameTpl extends table('HeadPicFrameTpl', {
  id: uint16,
  name: textId,
  desc: textId,
  gainType: uint16,
  /** 0 lasts for ever. */
  time: seconds,
  triggerType: enumU16<EHeadFrameTriggerType>(),
  /** For the frame that the player chose for its attributes. */
  attribute: listOf(() => AttributeInfo),
  img: text,
  effect: text,
  showProgress: bool,
  /** End of the progress bar. */
  triggerValue1: uint32,
  triggerValue2: uint32,
}) {}

export class HeadPicFrameDict extends dict('HeadPicFrameDict', () => HeadPicFrameTpl, uint16) {}

/** A title. */
export class DesignationTpl extends table('DesignationTpl', {
  titleID: uint32,
  titleName: textId,
  /** Group in the list of titles. */
  type: uint32,
  gainType: uint32,
  targetType: uint32,
  param1: uint32,
  param2: uint32,
  /** Picture number. */
  icon: uint32,
  quality: uint32,
  /** How it is gained. */
  tip: textId,
  timeType: enum16<EDesignationTimeType>(),
  time: seconds,
  sort: uint32,
  subType: uint32,
  /** For the title that the player chose for its attributes. */
  attr: listOf(() => AttributeInfo),
  /** Id of ResWayInfoTpl; 0 shows no button. */
  resway: uint32,
  /** Channels that show the title. */
  chat: list(uint32),
}) {}

export class DesigtionTplDict extends dict('DesigtionTplDict', () => DesignationTpl) {}
