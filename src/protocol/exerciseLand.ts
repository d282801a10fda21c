import { bool, int32, list, message, service } from './wire';

export class ExerciseLandTierInfo extends message({
  /** Bosses beaten, 0 to 9. */
  process: int32,
  /** Rewards claimed, counted in bosses. */
  hasReceive: int32,
  layer: int32,
}) {}

export class ExerciseLandBuffOffer extends message({ process: int32, buffIds: list(int32) }) {}

export class ExerciseLandFightInfo extends message({
  buffIds: list(int32),
  randomBuffs: list(ExerciseLandBuffOffer),
  /** How many bosses' results the player has seen. */
  clientShow: int32,
}) {}

export class ExerciseLandFinishInfo extends message({
  win: bool,
  layer: int32,
  /** One more than the bosses beaten. */
  result: int32,
}) {}

export class ExerciseLandMsgResp extends message({
  /** By tier; one without a record is untouched. */
  infos: list(ExerciseLandTierInfo),
  /** The tier to fight now, from 1. */
  curFightTier: int32,
  todaySweepTimes: int32,
  /** Absent when no fight runs. */
  fightInfo: ExerciseLandFightInfo,
  /** The result of the last run, until it has been shown. */
  finishData: ExerciseLandFinishInfo,
}) {}

export class ExerciseLandChallenge extends message({
  /** Accepts the quick fight that is on offer. */
  fast: bool,
  /** Fights boss after boss; with `fast`, from where the quick fight has ended. */
  normal: bool,
}) {}

export class ExerciseLandChallengeResp extends message({
  /** 0 asks the player to confirm the quick fight. */
  param: int32,
}) {}

export class ExerciseLandFinishShow extends message({
  clientShow: int32,
  /** The place of the chosen buff in its offer. */
  choice: int32,
}) {}

export class ExerciseLandBattleSwitch extends message({
  /** Leaves the running fight; false comes back for its result. */
  leave: bool,
}) {}

export class ExerciseLandService extends service('ExerciseLandService', {
  send: {
    ExerciseLandMsgRequest: [22017, {}, 'repeatable'],
    ExerciseLandSweepRequest: [22018, {}],
    ExerciseLandFirstFinishPrize: [22019, { layer: int32 }],
    ExerciseLandChallenge: [22020, ExerciseLandChallenge],
    ExerciseLandFinishShow: [22021, ExerciseLandFinishShow],
    ExerciseLandBattleSwitch: [22022, ExerciseLandBattleSwitch],
  },
  on: {
    ExerciseLandMsgResp: [22017, ExerciseLandMsgResp],
    ExerciseLandSweepUpdate: [22018, { todaySweepTimes: int32 }],
    ExerciseLandFirstFinishPrizeSucc: [22019, { info: ExerciseLandTierInfo }],
    ExerciseLandChallengeResp: [22020, ExerciseLandChallengeResp],
    ExerciseLandUpdate: [22021, { fightInfo: ExerciseLandFightInfo }],
    ExerciseLandBattleSwitchResp: [22022, {}],
    ExerciseLandBattleFinish: [22023, ExerciseLandFinishInfo],
  },
}) {}
