import { PlayerCard } from './records';
import { bool, int32, int64, list, message, milliseconds, seconds, service, text } from './wire';

export class LegendArenaPlayerInfo extends message({
  ...PlayerCard.fields,
  score: int32,
  /** 0 not fought yet, 1 beaten, 2 lost to. */
  status: int32,
}) {}

export class LegendArenaRecordInfo extends message({
  /** The id by which a revenge names the battle. */
  id: int64,
  /** The id by which a replay names the battle. */
  recordId: text,
  ...PlayerCard.fields,
  /** Points won or lost. */
  score: int32,
  win: bool,
  battleTime: milliseconds,
  /** For a lost battle: 0 no revenge, 1 a revenge is open, 2 it is spent. */
  status: int32,
}) {}

export class GetLegendArenaRequest extends message({
  /** Asked without the player's doing. */
  login: bool,
}) {}

export class GetLegendArenaResponse extends message({
  /** 0 sign-up, 1 the season runs, 2 settlement. */
  stage: int32,
  /** End of the stage; 0 or less for none. */
  endTime: seconds,
  /** 0 until the player has signed up. */
  signUpGrade: int32,
  lastSignUpGrade: int32,
  /** The trial grade can be signed up for. */
  testOpen: bool,
  todayNum: int32,
  infos: list(LegendArenaPlayerInfo),
}) {}

export class GetLegendArenaRecordResponse extends message({
  /** The oldest first. */
  infos: list(LegendArenaRecordInfo),
}) {}

export class ChallengeLegendArenaRequest extends message({
  playerId: int64,
  /** The record that a revenge is for. */
  recordId: int64,
  skip: bool,
}) {}

export class LegendArenaService extends service('LegendArenaService', {
  send: {
    GetLegendArenaRequest: [19457, GetLegendArenaRequest, 'repeatable'],
    LegendArenaSignUpRequest: [19458, { grade: int32 }],
    GetLegendArenaRecordRequest: [19459, {}, 'repeatable'],
    ChallengeLegendArenaRequest: [19460, ChallengeLegendArenaRequest],
    LegendArenaPreSignUpRequest: [19461, { grade: int32 }],
  },
  on: {
    GetLegendArenaResponse: [19457, GetLegendArenaResponse],
    LegendArenaSignUpRes: [19458, {}],
    GetLegendArenaRecordResponse: [19459, GetLegendArenaRecordResponse],
    LegendArenaPreSignUpResponse: [19461, {}],
    LegendArenaGradeUpdateMsg: [19464, { oldGrade: int32, newGrade: int32 }],
    FlushLegendArenaResponse: [19465, { infos: list(LegendArenaPlayerInfo) }],
  },
}) {}
