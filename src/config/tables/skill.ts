/*
 * Looks up skills, their attributes by level, and buffs with the attribute that protects from
 * them.
 */
import { EAttributeType } from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class RoleSpellAttributeTpl extends KeyedTable(tpl.RoleSpellAttributeDict, 'roleSpellAttribute') {
  getRoleSpellTpl(level: number) {
    return this.plain(level);
  }
}

export class RoleSkillTpl extends KeyedTable(tpl.RoleSpellDict, 'roleSkill') {
  getRoleSkillTpl(skillId: number) {
    return this.plain(skillId);
  }
}

export class BuffTpl extends KeyedTable(tpl.BuffDict, 'buff') {
  getBuffTpl(buffId: number) {
    return this.guarded(buffId);
  }

  /** Whether a buff stays when buffs are cleansed. */
  checkBuffNotClean(buffId: number) {
    const buff = this.guarded(buffId);
    // A missing buff is reported but still answered, with false, so the caller goes on as if it
    // could be cleansed.
    if (!buff) console.warn('buffTpl不存在', buffId);
    return buff?.isNotClean() ?? false;
  }
}

export class BuffImmuneTpl extends KeyedTable(tpl.BuffImmuneDict, 'buffImmune') {
  /**
   * Turns the table round, from attribute with buffs to buff with attribute. A buff listed in
   * several rows keeps the attribute of the last.
   */
  private readonly _protection = this.lazily(
    () =>
      new Map(this.rows().flatMap(row => elements(row, 'immuneBuffs').map(buffId => [buffId, row.attr()] as const))),
  );

  /** What protects from a buff. Nothing protects from a flagged one. */
  getBuffImmuneAttr(buffId: number, flagged = false) {
    // A flagged buff skips the lookup, and both it and an unlisted one end at NONE.
    return (flagged ? undefined : this._protection().get(buffId)) ?? EAttributeType.NONE;
  }
}
