import type { EAttributeType, EFightType, EQualityType } from '#enums';
import { FormationRole, PlayerCard, RewardItemInfo } from './records';
import { bool, enumOf, int32, int64, list, message, milliseconds, service, text } from './wire';

export class FightSkillLevel extends message({ skillId: int32, level: int32 }) {}

/** A fighter as the fight begins. */
export class FightRoleInfo extends message({
  /** 1 a role, 2 a configured enemy, 3 a joint spell, 4 the carrier of a side's buffs. */
  typeid: int32,
  /** Id of the role. A configured enemy has its own id here, not that of its role. */
  roleId: int32,
  instanceId: int32,
  /** 0 to 5 the own side, 9 to 14 the enemy's, 50, 61, 70 and 81 joint spells, 100 the carrier of buffs. */
  posindex: int32,
  level: int32,
  quality: enumOf<EQualityType>(),
  power: int64,
  /** Health at the start, which may be below the full health in `attr`. */
  maxhp: int64,
  anger: int32,
  /** In the battle's own order of attributes, health first; rates in 1/10000. */
  attr: list(int64),
  spellId: FightSkillLevel,
  passiveskill: list(FightSkillLevel),
  immune: text,
  effectActive: text,
  effectPassive: text,
}) {}

/** One fight, or one wave of several, that the client is to play. */
export class FightBeginMsg extends message({
  fighttype: enumOf<EFightType>(),
  randomSeed: int32,
  rolelist: list(FightRoleInfo),
  /** Joint spells and carriers of buffs. */
  otherRolelist: list(FightRoleInfo),
  /** 0 for the usual limit. */
  maxRound: int32,
  process: int32,
  /** 0 shows no waves. */
  maxProcess: int32,
  stageId: int32,
}) {}

export class FightHpGain extends message({ type: int32, value: int64 }) {}

export class FightHpLoss extends message({
  type: int32,
  value: int64,
  /** What shields took. */
  shield: int64,
  isCrit: bool,
  isRestrain: bool,
  resistanceSpellId: int32,
}) {}

export class FightMpChange extends message({ type: int32, value: int32 }) {}

export class FightBuffInfo extends message({ buffId: int32, num: int32, value: int64 }) {}

/** What happened to one fighter: exactly one of the last six fields is filled. */
export class FightActionResult extends message({
  type: int32,
  casterPosIndex: int32,
  targetPosIndex: int32,
  addHP: FightHpGain,
  removeHP: FightHpLoss,
  addMP: FightMpChange,
  removeMP: FightMpChange,
  buff: FightBuffInfo,
  removeBuffIdList: list(int32),
}) {}

export class FightActionInfo extends message({
  spellId: int32,
  casterPosIndex: int32,
  targetsPosIndex: list(int32),
  results: list(FightActionResult),
  isUseAngerSpell: bool,
  angerSpellCost: bool,
}) {}

export class FightBuffUpdate extends message({
  posIndex: int32,
  buffs: list(FightBuffInfo),
  buffResult: list(FightActionResult),
  action: list(FightActionInfo),
}) {}

export class FightUnitAnger extends message({ posIndex: int32, anger: int32 }) {}

/** One fighter's turn. */
export class FightSequenceInfo extends message({
  posIndex: int32,
  type: int32,
  action: list(FightActionInfo),
  buffs: list(FightBuffUpdate),
  /** The anger of the joint spells, where it has changed since the last turn. */
  otherUnitAnger: list(FightUnitAnger),
}) {}

export class FightRoundInfo extends message({
  roundIndex: int32,
  buffs: list(FightBuffUpdate),
  actionSequence: list(FightSequenceInfo),
  startAction: list(FightActionInfo),
  endAction: list(FightActionInfo),
}) {}

export class FightAttrValue extends message({ type: enumOf<EAttributeType>(), value: int64 }) {}

export class FightOpenAttr extends message({ posIndex: int32, attrs: list(FightAttrValue), spellId: int32 }) {}

/** The record of a fight. */
export class FightRoundsInfo extends message({
  openAttrs: list(FightOpenAttr),
  openSkill: list(FightActionInfo),
  round: list(FightRoundInfo),
}) {}

export class FightLiveInfo extends message({ posindex: int32, currhp: int64, anger: int32 }) {}

export class FightKillInfo extends message({
  posindex: int32,
  /** Whether it was the first kill of the whole fight. */
  firstKill: bool,
  killPosIndexs: list(int32),
}) {}

/** What the screen told the simulation. */
export class FightInput extends message({
  /** Steps of the simulation before it. */
  step: int32,
  /** 1 a main skill, 2 a joint spell, 3 auto on, 4 auto off. */
  kind: int32,
  /** The place of the caster. */
  posindex: int32,
}) {}

export class FightEndRequest extends message({
  fighttype: enumOf<EFightType>(),
  win: bool,
  livelist: list(FightLiveInfo),
  /** The record of the fight without its rounds, which went ahead in frames. */
  round: FightRoundsInfo,
  killInfo: list(FightKillInfo),
  /** With these the server fights the wave again. */
  inputs: list(FightInput),
  /** From 1; 0 in a battle of one wave. */
  wave: int32,
}) {}

export class SkipBattleRequest extends message({
  inputs: list(FightInput),
  /** How far the simulation has come: from there on the wave runs on auto. */
  steps: int32,
  /** From 1; 0 in a battle of one wave. */
  wave: int32,
}) {}

export class FightHurtInfo extends message({
  posindex: int32,
  typeid: int32,
  roleId: int32,
  level: int32,
  quality: enumOf<EQualityType>(),
  alive: bool,
  attack: int64,
  blood: int64,
  cure: int64,
}) {}

export class FightUnitInfo extends message({
  /** 0 or less is a computer-controlled player. */
  unitId: int64,
  name: text,
  level: int32,
  useIcon: int32,
  useFrame: int32,
}) {}

export class FightResultMsg extends message({
  /** Above 0 the attacker won; for a campaign or reclaim stage the conditions met, as bits 1, 2 and 4. */
  result: int32,
  skip: bool,
  /** Above 0 only the running wave was skipped. */
  skipWave: int32,
  fighttype: enumOf<EFightType>(),
  /** What was fought, such as the stage. */
  id: int32,
  beginInfo: FightBeginMsg,
  round: FightRoundsInfo,
  livelist: list(FightLiveInfo),
  hurtInfo: list(FightHurtInfo),
  killInfo: list(FightKillInfo),
  itemlist: list(RewardItemInfo),
  /** What the attacker's points change by; the defender's change by the opposite. */
  score: int32,
  /** The attacker first, then the defender. */
  unitInfos: list(FightUnitInfo),
}) {}

/** A fight that is only shown. */
export class ServerFightMsg extends message({
  beginInfo: FightBeginMsg,
  round: FightRoundsInfo,
  settleInfo: FightResultMsg,
  attacker: int64,
  /** When it is the player, the result is read from that side. */
  defender: int64,
}) {}

export class FightRecordEntry extends message({
  /** Empty when there is nothing to replay. */
  recordId: text,
  win: bool,
  playerInfo: PlayerCard,
  rolelist: list(FormationRole),
  hurt: int64,
}) {}

export class LjtRecordRole extends message({ roleId: int32, level: int32, quality: int32, power: int64 }) {}

export class LjtRecordSide extends message({
  guildId: int32,
  info: FightUnitInfo,
  roles: list(LjtRecordRole),
}) {}

/** A fight of the guilds' sword-platform season. */
export class LjtRecordInfo extends message({
  attWin: bool,
  attacker: LjtRecordSide,
  defender: LjtRecordSide,
  ljtScore: int32,
  recordId: text,
}) {}

export class FightRecordResp extends message({
  /** Like the next one, as in the request. */
  fighttype: enumOf<EFightType>(),
  id: int32,
  records: list(FightRecordEntry),
  /** Takes the place of `records` for the sword-platform season. */
  info3: list(LjtRecordInfo),
}) {}

/** The rewards of the running idle time. */
export class HangUpInfo extends message({
  /** 0 when none runs. */
  beginTime: milliseconds,
  items: list(RewardItemInfo),
}) {}

export class StageRecordInfo extends message({ stageId: int32 }) {}

export class ChallengeStage extends message({
  stageId: int32,
  /** Wins at once over a stage that the line-up outclasses. */
  press: bool,
}) {}

export class GetHangUpMsg extends message({
  ...HangUpInfo.fields,
  /** Fast idle claims of today, and how many of them were paid for. */
  fastNum: int32,
  fastBuyNum: int32,
}) {}

export class GetStageMsg extends message({
  /** The last stage passed comes first. */
  infos: list(StageRecordInfo),
  stageId: int32,
  nextStageId: int32,
}) {}

export class MultiFightBeginMsg extends message({
  /** One entry a wave. */
  fights: list(FightBeginMsg),
}) {}

export class MultiFightResultMsg extends message({
  /** One entry a wave, in the order of the waves. */
  fightResults: list(FightResultMsg),
}) {}

export class FightRecordRequest extends message({
  fighttype: enumOf<EFightType>(),
  /** The stage or seat; for the sword-platform season 1 asks for all fights and 2 for the player's own. */
  id: int32,
}) {}

export class MultiBattleRecordRes extends message({
  fighttype: enumOf<EFightType>(),
  recordId: text,
  /** The single fights, in order. */
  recordIds: list(text),
}) {}

export class BattleRoundFrame extends message({
  /** At most two. */
  round: list(FightRoundInfo),
  battleType: enumOf<EFightType>(),
}) {}

export class MultiBattleRoundFrame extends message({
  /** From 1. */
  wave: int32,
  round: list(FightRoundInfo),
  battleType: enumOf<EFightType>(),
}) {}

export class FightService extends service('FightService', {
  send: {
    FightEndRequest: [1282, FightEndRequest],
    FightRerort: [1284, {}],
    FightReplayRequest: [1285, {}],
    FightServerReplayRequest: [1289, {}],
    ChallengeStage: [1290, ChallengeStage],
    GetHangUpDropRequest: [1292, {}, 'repeatable'],
    SettlementHangUpRequest: [1293, {}],
    FastHangUpRequest: [1295, { isBuy: bool }],
    ChallengePlayerRequest: [1296, {}],
    GetHurtCountRequest: [1297, {}],
    QuitBattleRequest: [1298, {}],
    MultiFightEndRequest: [1300, { battleEnds: list(FightEndRequest), battleType: enumOf<EFightType>() }],
    FightRecordRequest: [1301, FightRecordRequest, 'repeatable'],
    FightReplay: [1303, { fighttype: enumOf<EFightType>(), recordId: text }],
    SkipBattleRequest: [1304, SkipBattleRequest],
    MultiBattleRecordReq: [1305, { fighttype: enumOf<EFightType>(), recordId: text }],
    ClientDataBattleReq: [1306, { beginInfo: FightBeginMsg }],
    BattleRoundFrame: [1307, BattleRoundFrame],
    MultiBattleRoundFrame: [1308, MultiBattleRoundFrame],
  },
  on: {
    FightBeginMsg: [1281, FightBeginMsg],
    FightResultMsg: [1282, FightResultMsg],
    FightRerort: [1284, {}],
    FightReplayMsg: [1285, {}],
    BattleStartMsg: [1286, {}],
    RoundsBattle: [1287, {}],
    BattleResultMsg: [1288, {}],
    FastFightResultMsg: [1289, {}],
    GetHangUpMsg: [1291, GetHangUpMsg],
    GetHangUpDropMsg: [1292, HangUpInfo],
    GetStageMsg: [1294, GetStageMsg],
    FastHangUpResponse: [1295, { fastNum: int32, fastBuyNum: int32 }],
    GetHurtCountMsg: [1297, {}],
    QuitBattleResponse: [1298, {}],
    MultiFightBeginMsg: [1299, MultiFightBeginMsg],
    MultiFightResultMsg: [1300, MultiFightResultMsg],
    FightRecordResp: [1301, FightRecordResp],
    ServerFightMsg: [1302, ServerFightMsg],
    MultiBattleRecordRes: [1305, MultiBattleRecordRes],
  },
}) {}
