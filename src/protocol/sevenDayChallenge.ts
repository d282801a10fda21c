/*
 * Carries the day, purchases and part statuses of a seven-day challenge. Both purchase results,
 * 23042 and 23043, have the same shape, but only 23042 has a request here.
 */
import type { ESevenDayType } from '#enums';
import { enumOf, int32, list, message, service } from './wire';

export class SevenDayChallengeGoodsInfo extends message({
  goodId: int32,
  /** Times bought. */
  num: int32,
}) {}

export class SevenDayChallengeStatusInfo extends message({
  type: enumOf<ESevenDayType>(),
  /** 1 is running. */
  status: int32,
}) {}

/**
 * Day 0 is a state and not a first day, so it must not be used as an index into the days.
 */
export class SevenDayChallengeInfo extends message({
  /** 0 is over. */
  day: int32,
  goods: list(SevenDayChallengeGoodsInfo),
  status: list(SevenDayChallengeStatusInfo),
}) {}

export class SevenDayChallengeService extends service('SevenDayChallengeService', {
  send: {
    SevenDayChallengeBuy: [23042, { goodId: int32 }],
  },
  on: {
    SevenDayChallengeInfo: [23041, SevenDayChallengeInfo],
    SevenDayChallengeBuyResult: [23042, { goodId: int32, update: SevenDayChallengeGoodsInfo }],
    SevenDayChallengeBuyPayResult: [23043, { goodId: int32, update: SevenDayChallengeGoodsInfo }],
    SevenDayChallengeEndNotice: [23044, {}],
  },
}) {}
