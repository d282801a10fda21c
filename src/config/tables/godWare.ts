/*
 * Answers questions about weapons, god wares and the levels of sky books. Weapons and their levels
 * come from two lists of one table, joined by the weapon's id. For sky books the rows are grouped
 * by book, and the lookups for a level, its attributes, the highest level and the next skill all
 * start from that group.
 */
import type { EGodWareType } from '#enums';
import { elements } from '../elements';
import { groupBy } from '../groupBy';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';
import { AttrInfo } from '../values';

export class RoleWeaponTpl extends KeyedTable(tpl.RoleWeaponDict, 'roleWeapon') {
  private readonly _weapons = this.records('weaponList');
  private readonly _levelList = this.records('levelList');
  private readonly _levels = this.lazily(() => groupBy(this._levelList(), row => row.weaponID()));

  getWeaponTpl(weaponId: number) {
    // The last row wins if a weapon is listed twice.
    return this._weapons().findLast(row => row.weaponID() === weaponId) ?? null;
  }

  getWeaponForRole(roleId: number) {
    return this._weapons().findLast(row => row.roleID() === roleId) ?? null;
  }

  /** By rising level. */
  getWeaponLevelList(weaponId: number) {
    // The sort works in place on the group's own array. A weapon without levels gives a new empty
    // list.
    return (
      this._levels()
        .get(weaponId)
        ?.sort((a, b) => a.level() - b.level()) ?? []
    );
  }

  getWeaponLevelTpl(weaponId: number, level: number) {
    return this.getWeaponLevelList(weaponId).find(row => row.level() === level) ?? null;
  }
}

export class GodWareTpl extends KeyedTable(tpl.GodWareDict, 'godWare') {
  getGodWareTpl(id: number) {
    return this.plain(id);
  }

  getConfigById(id: number) {
    return this.last(row => row.id() === id);
  }

  getConfigsByType(type: EGodWareType) {
    return this.all(row => row.type() === type);
  }
}

/** The levels of the sky books. */
export class GodwareSoulTpl extends KeyedTable(tpl.GodWareSoulDict, 'godWareSoul') {
  private readonly _byBook = this.groupBy(row => row.godWareId());
  private readonly _skills = this.lazily(() => {
    // The set drops repeats but keeps the order of first appearance, and 0 marks a slot without a
    // skill: 52, 0, 51, 52 becomes 52, 51.
    const skills = this.allByKey().flatMap(row => elements(row, 'serverSkill'));
    return [...new Set(skills)].filter(id => id !== 0);
  });

  getGodwareSoulTpl(id: number) {
    return this.plain(id);
  }

  getConfigByGodwareIdAndLevel(godWareId: number, level: number) {
    return this.levels(godWareId).find(row => row.level() === level) ?? null;
  }

  /** The levels that bring a skill. */
  getSkillConfigsByGodware(godWareId: number) {
    return this.levels(godWareId).filter(row => row.skill() !== 0);
  }

  getMaxLevel(godWareId: number) {
    // The leading 0 is the answer for a book without rows, where Math.max alone would give
    // -Infinity.
    return Math.max(0, ...this.levels(godWareId).map(row => row.level()));
  }

  getAttrInfoList(godWareId: number, level: number): AttrInfo[] {
    const row = this.getConfigByGodwareIdAndLevel(godWareId, level);
    return elements(row, 'baseAttribute').map(one => new AttrInfo(one.id(), one.value()));
  }

  /** Where the next skill comes; beyond the last one, that one. */
  getNextSkillConfig(godWareId: number, level: number) {
    const skills = this.getSkillConfigsByGodware(godWareId);
    // The search takes the first row above the level, so the rows of a book must stand by rising
    // level in the table. With skills at 5 and 9, level 0 finds 5, level 5 finds 9, and level 9
    // falls back to 9. A book without skills gives null.
    return skills.find(row => row.level() > level) ?? skills.at(-1) ?? null;
  }

  /** Every skill that any sky book gives. */
  getGodWareSkillList() {
    return this._skills();
  }

  private levels(godWareId: number): readonly tpl.GodWareSoulTpl[] {
    return this._byBook().get(godWareId) ?? [];
  }
}
