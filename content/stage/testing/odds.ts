import { BattleConfig } from '#battle/sim/BattleConfig';
import { BattleTables } from '#battle/sim/BattleTables';
import type { BeginRecord, FighterRecord } from '#battle/sim/BeginRecord';
import { attrTypeToIndex } from '#battle/sim/battleAttributes';
import { type SimulatedFight, simulate } from '#battle/simulate';
import { EAttributeType as Attr, EFightType } from '#enums';
import { roleIdeas } from '../../battle';
import { fighterRecord, npcRecord } from '../../battle/fighter';
import { sampleRows } from '../../battle/tables';
import { stageId } from '../../ids';
import { qualities, strengthOf } from '../../roles/growth';
import { series } from '../../write';
import { monsterSkills, monsters } from '../monsters';
import { artsAt, levelAt, qualityAt } from '../pace';
import { npcInstance, stageData } from '../stages';

/** Whom a player usually has by then, in the order of their places. */
const teams: readonly (readonly [from: number, roles: readonly number[]])[] = [
  [1, [1019, 1010, 0, 0, 1039, 0]],
  [3, [1040, 1020, 1010, 1019, 1039, 1030]],
  [10, [1016, 1006, 1020, 1036, 1005, 1010]],
  [26, [1026, 1006, 1013, 1023, 1005, 1033]],
  [50, [1026, 1002, 1013, 1015, 1034, 1022]],
  [75, [1035, 1002, 1001, 1015, 1012, 1022]],
];

const FirstRises = 26;
const skillSteps = [1, 40, 80];
const basic = [Attr.BLOOD, Attr.FORCE, Attr.DEFENCE].map(attrTypeToIndex);

const firstQualities = new Map(roleIdeas.map(({ id, genius }) => [id, qualities[genius][0]]));

/** In the first days nobody has risen yet. */
const ownQuality = (roleId: number, stage: number) =>
  Math.max(firstQualities.get(roleId) ?? 0, stage < FirstRises ? 0 : qualityAt(stage));

/** Strength that the equipment from the first bosses adds. Later it is part of what a stage expects. */
const outfitsAt = (stage: number) => (stage > stageId(2, 5) && stage < FirstRises ? 1.35 : 1);

/** Strength of the team that meets the second wave, beside the first. */
const SecondChoice = 0.75;

interface Team {
  readonly stage: number;
  /** Levels beyond those that the stage expects. */
  readonly ahead: number;
  readonly isSecond: boolean;
  /** With auto off, and nobody who asks for a main skill. The enemies cast theirs. */
  readonly isIdle?: boolean;
  /** By their places, 0 for an empty one. */
  readonly roles?: readonly number[];
}

/** One of the player's roles at the level and quality that the stage expects, and `ahead` levels more. */
function ownRole(roleId: number, grid: number, { stage, ahead, isSecond, isIdle }: Team): FighterRecord {
  const level = Math.max(1, levelAt(stage) + ahead);
  const record = fighterRecord(roleId, grid, { level, skillLevel: skillSteps.filter(step => step <= level).length });
  const strength =
    strengthOf(ownQuality(roleId, stage)) * artsAt(stage) * outfitsAt(stage) * (isSecond ? SecondChoice : 1);
  return {
    ...record,
    maxhp: Math.floor(record.maxhp * strength),
    attr: record.attr.map((value, i) => (basic.includes(i) ? Math.floor(value * strength) : value)),
    passiveskill: record.passiveskill.filter((_, i) => level >= 10 * (i + 1)),
    spellId: isIdle ? { skillId: 0, level: 0 } : record.spellId,
  };
}

const npcs = new Map(npcInstance.map(row => [row.id, row]));

function enemyAt(id: string, grid: number): FighterRecord[] {
  const npc = npcs.get(Number(id));
  return npc ? [npcRecord(npc, grid)] : [];
}

const monsterSkillRows = new Map(monsterSkills.map(row => [row.id, row]));

/** The sample battle's rows, and those of the creatures of the road. */
export function roadTables(): BattleTables {
  const rows = sampleRows();
  return new BattleTables({
    ...rows,
    role(id) {
      const { camp, outline, sex } = monsters.get(id) ?? {};
      return camp ? { id, camp, outline, sex } : rows.role(id);
    },
    npc: id => ({ id, roleId: npcs.get(id)?.roleId }),
    skill: id => monsterSkillRows.get(id) ?? rows.skill(id),
  });
}

export const usualTeam = (stage: number): readonly number[] => teams.findLast(([from]) => stage >= from)![1];

function fightAt(enemies: string, seed: number, own: Team): BeginRecord {
  const team = own.roles ?? usualTeam(own.stage);
  return {
    fighttype: EFightType.PVE,
    randomSeed: seed,
    maxRound: 0,
    rolelist: [
      ...team.flatMap((id, i) => (id > 0 ? [ownRole(id, BattleConfig.SelfRoleGridList[i], own)] : [])),
      ...enemies.split(',').flatMap((id, i) => enemyAt(id, BattleConfig.EmeryRoleGridList[i])),
    ],
    otherRolelist: [],
  };
}

export interface Odds {
  /** Share of the fights that were won. */
  readonly wins: number;
  /** Turns that a fight takes. */
  readonly turns: number;
}

interface Terms extends Partial<Pick<Team, 'ahead' | 'isIdle' | 'roles'>> {
  readonly fights?: number;
}

/**
 * Fights with a usual line-up on a stage, and returns the waves of each fight. A second wave is met by another line-up.
 */
export function fightsAt(
  stage: number,
  tables: BattleTables,
  { fights = 20, ahead = 0, ...team }: Terms = {},
): SimulatedFight[][] {
  const { npc, npc2 } = stageData.find(({ id }) => id === stage)!;
  const waves = [npc, npc2].filter(enemies => enemies !== undefined);
  const fight = (enemies: string, wave: number, seed: number) =>
    simulate(fightAt(enemies, seed, { ...team, stage, ahead, isSecond: wave > 0 }), tables);
  return series(1, fights, seed => waves.map((enemies, wave) => fight(enemies, wave, seed)));
}

export function oddsAt(stage: number, tables: BattleTables, terms?: Terms): Odds {
  const results = fightsAt(stage, tables, terms);
  return {
    wins: results.filter(fought => fought.every(({ isWin }) => isWin)).length / results.length,
    turns: results.flat().reduce((sum, { turnNum }) => sum + turnNum, 0) / results.flat().length,
  };
}
