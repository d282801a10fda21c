import { PlayerCard, RewardItemInfo, RoleCard } from './records';
import { bool, int32, list, message, seconds, service, text } from './wire';

export class EquipBossGroupInfo extends message({
  type: int32,
  /** Progress: stages that ask for less are passed, the one that asks for it is next. */
  stageId: int32,
  open: bool,
  nextOpenTime: seconds,
}) {}

export class EquipBossRecordInfo extends message({
  plyaerInfo: PlayerCard,
  rolelist: list(RoleCard),
  recordId: text,
}) {}

export class EquipBossSweepReward extends message({ itemlist: list(RewardItemInfo) }) {}

export class GetEquipBossRes extends message({
  /** All of them. */
  infos: list(EquipBossGroupInfo),
}) {}

export class EquipBossSweepRes extends message({
  /** One entry a sweep. */
  reward: list(EquipBossSweepReward),
}) {}

export class EquipBossService extends service('EquipBossService', {
  send: {
    GetEquipBossReq: [20993, {}, 'repeatable'],
    BuyEquipBossEnergyReq: [20994, {}],
    ChallengeEquipBossReq: [20995, { id: int32, skip: bool }],
    EquipBossRankReq: [20996, { id: int32 }, 'repeatable'],
    EquipBossSweepReq: [20997, { id: int32, num: int32 }],
  },
  on: {
    GetEquipBossRes: [20993, GetEquipBossRes],
    BuyEquipBossEnergyRes: [20994, {}],
    EquipBossRankRes: [20996, { id: int32, records: list(EquipBossRecordInfo) }],
    EquipBossSweepRes: [20997, EquipBossSweepRes],
  },
}) {}
