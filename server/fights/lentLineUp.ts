import { fixedRolesOf, SLOTS } from '#battle/rules/enemies';
import type { TableSet } from '#config/TableSet';
import { ErrorCode } from '#enums';
import { allow } from '../frame/Refusal';
import type { Side } from './Side';
import { npcs } from './sides';

/** A stage that is fought with its own roles, and none of the player's. */
export interface LentStage {
  /** The npc rows to choose from. */
  readonly offered: readonly number[];
  /** The open slots, from 1. */
  readonly places: readonly number[];
  /** Who must stand where: "101_2|102_5". */
  readonly fixedRoles: string | null;
}

/** The side of the npc rows that the player has chosen, by slot. Refuses what the stage does not allow. */
export function lentLineUp(tables: TableSet, stage: LentStage, npcIds: readonly number[]): Side {
  const fixed = fixedRolesOf(stage.fixedRoles);
  const isInPlace = ([slot, id]: [number, number]) => npcIds[slot] === id;
  const isAllowed = (id: number, slot: number) =>
    id === 0 || fixed.has(slot) || (stage.offered.includes(id) && stage.places.includes(slot + 1));
  allow(npcIds.length <= SLOTS && [...fixed].every(isInPlace) && npcIds.every(isAllowed), ErrorCode.ERROR_PARAMETER);
  return npcs(tables, npcIds);
}
