import type { EHeadResType } from '#enums';
import { enumOf, int32, int64, message, text } from './wire';

// Everywhere in the protocol an id of 0 is none.

/** A reward as messages carry it. */
export class RewardItemInfo extends message({
  /** `ROLE` for a role, whose id is then the item's. */
  type: enumOf<EHeadResType>(),
  itemId: int32,
  number: int64,
  /** Quality of a role; 0 means the one that it starts with. */
  quality: int32,
}) {}

/** What a list shows of another player. */
export class PlayerCard extends message({
  playerId: int64,
  /** For a computer-controlled player, the number that its name is made from. */
  name: text,
  level: int32,
  useIcon: int32,
  useFrame: int32,
  power: int64,
}) {}

/** A role in a line-up that is only shown. */
export class RoleCard extends message({ roleId: int32, level: int32, quality: int32 }) {}

export class FormationRole extends message({
  roleId: int32,
  level: int32,
  quality: int32,
  instanceId: int32,
  /** 0 to 5; in the record of a fight, from 9 on the enemy's. */
  pos: int32,
}) {}

/** A role in the line-up of a guild's activity. */
export class GuildActivityRoleInfo extends message({ roleId: int32, quality: int32, level: int32 }) {}

/** Two or three numbers whose meaning each message gives. */
export class ValueInfo extends message({ v1: int32, v2: int32, v3: int32 }) {}
