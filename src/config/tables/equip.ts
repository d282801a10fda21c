/*
 * Looks up equipment rows by id or by a key of two parts joined with a dot. A lookup may find
 * nothing, and the hardening methods make use of that: they try each level from 1 to 15 and keep
 * those that have a row.
 */
import type { ECampType, EQualityType, ERoleEquipPlayType, ERoleEquipType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

/** Equipment can be hardened up to here. */
const HARDENING_LEVELS = Array.from({ length: 15 }, (_, i) => i + 1);

export class RolePosOpenTpl extends KeyedTable(tpl.RolePosOpenDict, 'rolePosOpen') {
  getRolePosTpl(type: ERoleEquipPlayType, pos: ERoleEquipType) {
    // The type comes before the position in the key; swapped parts would name another row or none.
    return this.guarded(`${type}.${pos}`);
  }
}

export class RoleEquipAdditionTpl extends KeyedTable(tpl.RoleEquipAdditionDict, 'roleEquipAddition') {
  getRoleEquipAdditionTpl(id: number) {
    return this.guarded(id);
  }
}

export class RoleEquipAttributeTpl extends KeyedTable(tpl.RoleEquipAttributeDict, 'roleEquipAttribute') {
  getRoleEquipAttributeTpl(id: number) {
    return this.guarded(id);
  }

  getAllEntries() {
    return this.all();
  }
}

export class RoleEquipCampTpl extends KeyedTable(tpl.RoleEquipCampDict, 'roleEquipCamp') {
  getRoleEquipCampTpl(camp: ECampType, quality: EQualityType) {
    return this.guarded(`${camp}.${quality}`);
  }
}

export class RoleEquipIntensifyTpl extends KeyedTable(tpl.RoleEquipIntensifyDict, 'roleEquipIntensify') {
  getRoleEquipIntensifyTpl(intensifyId: number, level: number) {
    // Both parts are needed, since levels repeat from one group to the next.
    return this.guarded(`${intensifyId}.${level}`);
  }

  /** The highest level of a group, whose levels leave no gap. */
  getRoleEquipIntensifyMax(intensifyId: number) {
    // The count equals the highest level only because there are no gaps: levels 1 to 8 give 8. A
    // group without rows gives 0, and levels above 15 are not counted.
    return HARDENING_LEVELS.filter(level => this.getRoleEquipIntensifyTpl(intensifyId, level)).length;
  }

  /** The levels that open an entry. */
  getRoleEquipIntensifyAttrList(intensifyId: number) {
    // The result holds level numbers in rising order, not rows. A level without a row drops out
    // just like one without an attribute.
    return HARDENING_LEVELS.filter(level => this.getRoleEquipIntensifyTpl(intensifyId, level)?.getAttribute());
  }
}

export class RoleEquipResonanceTpl extends KeyedTable(tpl.RoleEquipResonanceDict, 'roleEquipResonance') {
  getRoleResonanceTplForID(id: number) {
    return this.guarded(id);
  }

  allResonanceTpl() {
    return this.rows();
  }
}

export class RoleEquipSuitTpl extends KeyedTable(tpl.RoleEquipSuitDict, 'roleEquipSuit') {
  getRoleEquipSuitTpl(id: number) {
    return this.guarded(id);
  }

  getRoleEquipSuitList() {
    return this.all();
  }
}
