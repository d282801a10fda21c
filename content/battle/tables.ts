import { type BattleRows, BattleTables } from '#battle/sim/BattleTables';
import { buffImmune, buffs, roleIdeas, roleSkill, roleSpellAttribute } from '#content/battle';
import { EAttributeType } from '#enums';
import type { Feature, Row, World } from '../compiler/Feature';
import { battleConstants } from './constants';

const byId = <T>(rows: readonly T[], id: (row: T) => number | undefined) => new Map(rows.map(row => [id(row), row]));

/** The rows of this folder as a battle asks for them. */
export function sampleRows(): BattleRows {
  const roles = byId(roleIdeas, ({ id }) => id);
  const skills = byId(roleSkill, ({ id }) => id);
  const buffRows = byId(buffs, ({ buffId }) => buffId);
  const levels = byId(roleSpellAttribute, ({ level }) => level);
  const protections = new Map(
    buffImmune.flatMap(({ attr, immuneBuffs = [] }) => immuneBuffs.map(buffId => [buffId, attr] as const)),
  );
  return {
    role(id) {
      const idea = roles.get(id);
      return idea && { id, camp: idea.camp, outline: idea.outline, sex: idea.sex };
    },
    npc: () => undefined,
    skill: id => skills.get(id),
    buff: id => buffRows.get(id),
    buffImmuneAttr: id => protections.get(id) ?? EAttributeType.NONE,
    skillAttribute: level => levels.get(level),
    constant: key => battleConstants[key] ?? 0,
  };
}

/** With the roles, npcs and skills of a whole world instead. */
export function worldRows(world: World): BattleRows {
  const rowsOf = <F extends 'npcInstance' | 'role' | 'roleSkill'>(file: F): Row<F>[] =>
    Object.values(world).flatMap((feature: Feature) => (feature[file] ?? []) as Row<F>[]);
  const roles = byId(rowsOf('role'), ({ id }) => id);
  const skills = byId(rowsOf('roleSkill'), ({ id }) => id);
  const npcs = byId(rowsOf('npcInstance'), ({ id }) => id);
  return {
    ...sampleRows(),
    role(id) {
      const { camp, outline, sex } = roles.get(id) ?? {};
      return camp === undefined ? undefined : { id, camp, outline, sex };
    },
    npc: id => npcs.get(id) as ReturnType<BattleRows['npc']>,
    skill: id => skills.get(id) as ReturnType<BattleRows['skill']>,
  };
}

export const sampleTables = (): BattleTables => new BattleTables(sampleRows());
