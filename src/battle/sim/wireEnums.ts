/** Numbers that travel inside begin records and recorded rounds: client, local server and stored fights share them. */

export enum EFightRoleType {
  /** `roleId` is a role. */
  PLAYER = 1,
  /** `roleId` is an npc instance. */
  NPC = 2,
  JOIN_SPELL = 3,
  /** Carries a side's buffs of the Xuanyuan platform. */
  XYT = 4,
}

export enum EBattleQueueType {
  ATTACK = 1,
  ANGER_SKILL = 2,
  COMBINATION = 3,
}

export enum EFightInputKind {
  POWER_SPELL = 1,
  JOINT_SPELL = 2,
  AUTO_ON = 3,
  AUTO_OFF = 4,
}

export enum ESpellResultType {
  REMOVE_HP = 1,
  ADD_HP = 2,
  REMOVE_MP = 3,
  ADD_MP = 4,
  MISS = 5,
  REVIVE = 6,
  ADD_BUFF = 7,
  REMOVE_BUFF = 8,
  /** An attribute of the opening as the screen shows it; never sent. */
  START_ATTR = 9,
}

export enum ESpellResultRemoveHpType {
  NONE = 0,
  NORMAL = 1,
  SKILL = 2,
}

export enum ESpellResultAddHpType {
  NONE = 0,
  LEECH = 1,
  /** Healing by a skill that was itself triggered. */
  TRIGGER = 2,
  REVIVE = 3,
}

export enum ESpellResultAddMpType {
  NONE = 0,
}

export enum ESpellResultRemoveMpType {
  NONE = 0,
}
