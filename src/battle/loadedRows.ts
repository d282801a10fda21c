import { type Row, type Table, toRow, tpl } from '#config/schema';
import type { Tploader } from '#config/Tploader';
import type { BattleRows } from './sim/BattleTables';

type Wrappers = Pick<
  Tploader,
  'roleTpl' | 'npcInstance' | 'roleSpellTpl' | 'buffTpl' | 'buffImmuneTpl' | 'roleSpellAttributeTpl' | 'constantTpl'
>;

const rowOf = <T extends Table>(of: T, record: InstanceType<T> | null): Row<T> | undefined =>
  record ? toRow(of, record) : undefined;

/** The loaded configuration as a battle asks for it. */
export const loadedRows = (tables: Wrappers): BattleRows => ({
  role: id => rowOf(tpl.RoleTpl, tables.roleTpl.getRoleTpl(id)),
  npc: id => rowOf(tpl.NpcInstanceTpl, tables.npcInstance.getTpl(id)),
  skill(id) {
    // For an unknown skill, the table returns a record without any field.
    const record = tables.roleSpellTpl.getRoleSkillTpl(id);
    return record.id() > 0 ? toRow(tpl.RoleSkillTpl, record) : undefined;
  },
  buff: id => rowOf(tpl.BuffTpl, tables.buffTpl.getBuffTpl(id)),
  buffImmuneAttr: id => tables.buffImmuneTpl.getBuffImmuneAttr(id),
  skillAttribute: level => toRow(tpl.RoleSpellAttributeTpl, tables.roleSpellAttributeTpl.getRoleSpellTpl(level)),
  constant: key => tables.constantTpl.getConstantValue(key),
});
