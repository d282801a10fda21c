/*
 * Declares the messages that list a player's sky books, level one up, and put one on a role or
 * take it off.
 */
import { int32, list, message, service } from './wire';

/** A sky book. Requests spell its id `godWareId`. */
export class GodWareItemInfo extends message({
  godwareId: int32,
  level: int32,
  /** The owned role that carries it; 0 for none. */
  roleId: int32,
}) {}

/**
 * A reply has its request's number. 5634 answers no request, so it can arrive unasked. The equip
 * reply carries a list, while level-up and unequip carry one item.
 */
export class GodWareService extends service('GodWareService', {
  send: {
    GodWareRequest: [5633, {}, 'repeatable'],
    GodWareUpLevelRequest: [5635, { godWareId: int32 }],
    GodWareUpEquipRequest: [5636, { godWareId: int32, roleId: int32 }],
    GodWareUnEquipRequest: [5638, { godWareId: int32, roleId: int32 }],
  },
  on: {
    GodWareResponse: [5633, { godWareInfo: list(GodWareItemInfo) }],
    UnlockGodWareResponse: [5634, { godWareInfo: list(GodWareItemInfo) }],
    GodWareUpLevelResponse: [5635, { update: GodWareItemInfo }],
    GodWareUpEquipResponse: [5636, { update: list(GodWareItemInfo) }],
    GodWareUnEquipResponse: [5638, { update: GodWareItemInfo }],
  },
}) {}
