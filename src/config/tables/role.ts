/*
 * Looks up roles with their sounds, skills, camp bonuses and books. Camp bonuses and books are
 * grouped once by type or role, and the methods read from those groups. The book methods take the
 * first and last row of a group as the lowest and highest level, so the table must list each
 * role's books by rising level.
 */
import type { ECampAttributeType } from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';
import { RoleSkillInfo } from '../values';

export class SoundTpl extends KeyedTable(tpl.SoundDict, 'sound') {
  getSoundTpl(roleId: number) {
    return this.guarded(roleId);
  }
}

export class RoleTpl extends KeyedTable(tpl.RoleDict, 'role') {
  getRoleTpl(id: number) {
    return this.guarded(id);
  }

  getAllRoleTpl() {
    return this.all();
  }

  /** The anger skill, then the passive ones, all at the given level. */
  getRoleSkillList(roleId: number, level = 0): RoleSkillInfo[] {
    const role = this.guarded(roleId);
    if (!role) return [];
    const skills = [role.skill(), ...elements(role, 'passiveSkill')];
    // Position 0 is the anger skill and the only main one: skill 11 with passives [12, 13] gets
    // the indexes 0, 1 and 2.
    return skills.map((skillId, i) => new RoleSkillInfo({ skillId, level }, i, i === 0));
  }
}

export class CampAttributeTpl extends KeyedTable(tpl.CampAttributeDict, 'campAttribute') {
  private readonly _byType = this.groupBy(row => row.type());

  getTpl(id: number) {
    return this.plain(id);
  }

  /** The table's own list, which whoever shows it sorts. */
  getListByType(type: ECampAttributeType) {
    return this._byType().get(type) ?? null;
  }

  getList() {
    // Only the outer array is new; the groups in it are the ones `getListByType` returns, so
    // sorting there shows here.
    return [...this._byType().values()];
  }
}

export class RoleBooksTpl extends KeyedTable(tpl.RoleBooksDict, 'roleBooks') {
  private readonly _byRole = this.groupBy(row => row.roleId());

  getRoleBooksTpl(id: number) {
    return this.plain(id);
  }

  /** By rising level. */
  getRoleBooksConfigByRoleId(roleId: number) {
    return [...(this._byRole().get(roleId) ?? [])];
  }

  isRoleBookExist(roleId: number) {
    return this._byRole().has(roleId);
  }

  getRoleBookMinLevel(roleId: number) {
    return this._byRole().get(roleId)?.[0].level() ?? 0;
  }

  isRoleBookMaxLevel(roleId: number, level: number) {
    // A role without books gives undefined, which equals no level, so the answer is false.
    return this._byRole().get(roleId)?.at(-1)?.level() === level;
  }

  getAttrbutesBuyRoleIdAndLevel(roleId: number, level: number) {
    const book = this._byRole()
      .get(roleId)
      ?.find(row => row.level() === level);
    return elements(book, 'attributes');
  }
}
