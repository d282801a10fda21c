import { type BattleRows, BattleTables } from '#battle/sim/BattleTables';
import { EAttributeType } from '#enums';
import { battleConstants } from './constants';
import { buffImmune, buffs, roleIdeas, roleSkill, roleSpellAttribute } from './index';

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

export const sampleTables = (): BattleTables => new BattleTables(sampleRows());
