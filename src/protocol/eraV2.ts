import { int32, list, message, service, text } from './wire';

export class EraStageInfo extends message({
  stageId: int32,
  /** The boxes claimed. */
  rewardIds: list(int32),
}) {}

export class EraNpcState extends message({
  /** In 1/10000 of the full health. */
  hp: int32,
  anger: int32,
}) {}

/** Where on the map an event runs. */
const event = { objId: int32, eventId: int32, subIndex: int32, funcIndex: int32 };

export class EraStageMsgV2 extends message({
  /** The stage under way; 0 or less for none. */
  challengeStageId: int32,
  /** The highest stage reached. */
  stageId: int32,
  infos: list(EraStageInfo),
}) {}

export class EraNpcInfoMsgV2 extends message({
  /** In the order of the stage's enemies; one without an entry is unhurt. */
  npcs: list(EraNpcState),
}) {}

export class EraRoleState extends message({
  /** The instance id of an own role; below 0 for a lent one. */
  id: int32,
  /** The npc row of a lent role. */
  tId: int32,
  lv: int32,
  quality: int32,
  /** In 1/10000 of the full health. */
  hp: int32,
  anger: int32,
}) {}

export class EraRunStageMsgV2 extends message({
  /** 0 while no adventure runs. */
  stageId: int32,
  /** The player's tile. */
  x: int32,
  y: int32,
  roles: list(EraRoleState),
  /** The ids of the objects whose event is done. */
  finished: list(int32),
  /** The buffs chosen. */
  buffIds: list(int32),
}) {}

export class UpdateEventV2Notice extends message({
  objId: int32,
  eventId: int32,
  funcIndexs: list(int32),
  /** The objects that the event has finished, its own among them. */
  finished: list(int32),
}) {}

export class EraPopUpRole extends message({
  /** The instance id of an own role; -1 for a lent one, which the other fields describe. */
  id: int32,
  /** Id of the role's row. */
  tId: int32,
  power: int32,
  quality: int32,
  level: int32,
}) {}

export class EraPopUps extends message({
  role: EraPopUpRole,
  /** 1: it was revived. Otherwise it has joined. */
  type: int32,
}) {}

export class EraV2Service extends service('EraV2Service', {
  send: {
    GetEraStageMsgV2: [21761, {}, 'repeatable'],
    EraStartStageV2: [21762, { stageId: int32 }],
    EraActiveEndV2: [21763, { stageId: int32 }],
    EraUpdatePosV2: [21764, { x: int32, y: int32 }],
    GetEraRunStageMsgV2: [21765, {}, 'repeatable'],
    UpdateEventV2: [21766, { ...event, param: text }],
    EraDoSelectBuffV2: [21769, { buffId: int32 }],
    EraDoSelectAssistRoleV2: [21771, { roleId: int32, ...event }],
    GetEraNpcInfoMsgV2: [21772, { fightId: int32 }, 'repeatable'],
  },
  on: {
    EraStageMsgV2: [21761, EraStageMsgV2],
    EraStartStageV2Result: [21762, {}],
    EraActiveEndV2Result: [21763, {}],
    EraUpdatePosV2Result: [21764, {}],
    EraRunStageMsgV2: [21765, EraRunStageMsgV2],
    UpdateEventV2Result: [21766, {}],
    UpdateEventV2Notice: [21767, UpdateEventV2Notice],
    /** One of them is to be chosen; of none, nothing is. */
    EraSelectBuffNoticeV2: [21768, { buffIds: list(int32) }],
    EraDoSelectBuffResult: [21769, {}],
    EraSelectAssistRoleNoticeV2: [21770, { roleIds: list(int32), ...event }],
    EraDoSelectAssistRoleResultV2: [21771, {}],
    EraNpcInfoMsgV2: [21772, EraNpcInfoMsgV2],
    EraPopUps: [21773, EraPopUps],
  },
}) {}
