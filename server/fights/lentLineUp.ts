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
  /** Who must fight, and where each begins: "101_2|102_5". */
  readonly fixedRoles: string | null;
}

/** The side of the npc rows that the player has chosen, by slot. Refuses what the stage does not allow. */
export function lentLineUp(
  tables: TableSet,
  { offered, places, fixedRoles }: LentStage,
  npcIds: readonly number[],
): Side {
  const fixed = fixedRolesOf(fixedRoles);
  // They can't be left out, but may change places.
  const mustJoin = [...fixed.values()];
  const isOpen = (slot: number) => fixed.has(slot) || places.includes(slot + 1);
  const isAllowed = (id: number, slot: number) =>
    id === 0 || (isOpen(slot) && (mustJoin.includes(id) || offered.includes(id)));
  const areAllThere = mustJoin.every(id => npcIds.includes(id));
  allow(npcIds.length <= SLOTS && areAllThere && npcIds.every(isAllowed), ErrorCode.ERROR_PARAMETER);
  return npcs(tables, npcIds);
}
