import { elements } from '#config/elements';
import { numberGroups, numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import type { EFormationType } from '#enums';
import { BattleConfig } from '../sim/BattleConfig';
import { EQUIP_BOSS_TEAMS, STAGE_TEAMS } from './teams';

// Where enemies stand, according to the tables: the line-up shows the same as the server then fields. In a list of ids
// the index is the slot, and 0 leaves it empty.

export const SLOTS = BattleConfig.SelfRoleGridList.length;

/** The quality and numbers that a role has as an enemy on the platform, by its trade and the node's level. */
export function platformGrade(tables: TableSet, roleId: number, level: number): tpl.XuanYuanNpcDataTpl | null {
  const role = tables.roleTpl.getRoleTpl(roleId);
  return (role && tables.xuanyuanNpcData.getTplForOutlineLevel(role.outline(), level)) ?? null;
}

export interface StageWave {
  /** The type of the player's line-up that fights this wave. */
  readonly formationType: EFormationType;
  readonly npcIds: readonly number[];
  /** −1 for none. */
  readonly bossSlot: number;
  readonly showsBoss: boolean;
  readonly power: number;
}

/** An empty wave is left out, and those behind it move up. */
export function stageWaves(row: tpl.StageDataTpl): StageWave[] {
  const waves = [
    { npcs: row.npc(), boss: row.bossIndex(), show: row.bossShow(), power: row.recommendPower() },
    { npcs: row.npc2(), boss: row.bossIndex2(), show: row.bossShow2(), power: row.recommendPower2() },
    { npcs: row.npc3(), boss: row.bossIndex3(), show: row.bossShow3(), power: row.recommendPower3() },
  ].filter(({ npcs }) => npcs);
  return waves.map(({ npcs, boss, show, power }, index) => ({
    formationType: STAGE_TEAMS[waves.length - 1][index],
    npcIds: numbersOf(npcs),
    bossSlot: boss - 1,
    showsBoss: show !== 0,
    power,
  }));
}

/**
 * The waves of an equipment boss. In each list only as many ids count as the first one has. An id below 0 is left out,
 * and those behind it move up.
 */
export function equipBossWaves(row: tpl.EquipBossTpl, teams: number): Pick<StageWave, 'formationType' | 'npcIds'>[] {
  const lists = [elements(row, 'npc'), elements(row, 'npc2'), elements(row, 'npc3')];
  return lists.slice(0, teams).map((ids, index) => ({
    formationType: EQUIP_BOSS_TEAMS[teams - 1][index],
    // The table stores ids without a sign: `| 0` brings it back.
    npcIds: ids.slice(0, row.npcLength()).filter(id => (id | 0) >= 0),
  }));
}

/** Npc ids by slot, from a text like "101_2|102_5" whose slots count from 1. */
export function fixedRolesOf(text: string | null): Map<number, number> {
  return new Map(
    numberGroups(text)
      .filter(pair => pair.length >= 2)
      .map(([npcId, place]) => [place - 1, npcId]),
  );
}

/** Nothing, and a warning, for an id without a row. */
export function npcRow({ npcInstance }: TableSet, npcId: number): tpl.NpcInstanceTpl | undefined {
  const row = npcInstance.getTpl(npcId);
  if (row.id() > 0) return row;
  console.warn('找不到NpcInstanceTpl', npcId);
  return undefined;
}
