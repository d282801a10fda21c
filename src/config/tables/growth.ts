/*
 * Finds what it takes to raise a role or talent, mostly through keys joined from two numbers. For
 * an owned role, the distance between its reached quality and the quality in its row gives the
 * step, and that step completes the key for the talent or training row.
 */
import type { EGeniusType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

/** An owned role: its row and the quality that it has reached. */
interface Grown {
  readonly tpl: tpl.RoleTpl;
  readonly info: { readonly quality: number };
}

/** How many qualities a role has risen. */
const steps = ({ tpl, info }: Grown) => info.quality - tpl.quality();

export class RoleLevelLimitTpl extends KeyedTable(tpl.RoleLevelLimitArray, 'roleLevelLimit') {
  private readonly _byLevel = this.groupBy(row => row.level());

  getRoleLevelLimitTpl(level: number) {
    return this._byLevel().get(level)?.at(-1) ?? this.nothing;
  }

  getRoleLevelLimitList() {
    return this.rows();
  }
}

export class RoleTalentTpl extends KeyedTable(tpl.RoleTalentDict, 'roleTalent') {
  getRoleTalentTpl(roleId: number, step: number) {
    return this.plain(`${roleId}.${step}`);
  }

  /** The price of the role's next quality. */
  getRoleTalentTplByRoleInfo(role: Grown) {
    // The price belongs to the step still ahead, hence the 1. Role 7 with a base quality of 3 that
    // has reached 5 has risen 2 steps and looks up 7.3.
    return this.getRoleTalentTpl(role.tpl.id(), steps(role) + 1);
  }

  getRoleTalentList() {
    return this.rows();
  }
}

export class RoleTrainTpl extends KeyedTable(tpl.RoleTrainDict, 'roleTrain') {
  getRoleTrainTpl(genius: EGeniusType, steps: number) {
    return this.plain(`${genius}.${steps}`);
  }

  getRoleTrainTplByRoleInfo(role: Grown) {
    // Takes the steps already made, without adding 1, so a role at its base quality looks up step
    // 0.
    return this.getRoleTrainTpl(role.tpl.genius(), steps(role));
  }
}

export class TalentTpl extends KeyedTable(tpl.TalentDict, 'talent') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getListByPos(pos: number) {
    return this.allByKey().filter(row => row.pos() === pos);
  }

  getAllList() {
    return this.allByKey();
  }
}

export class TalentLevelTpl extends KeyedTable(tpl.TalentLevelDict, 'talentLevel') {
  getTpl(pos: number, level: number) {
    // This table joins its keys with an underscore, while the role tables above use a dot.
    return this.guarded(`${pos}_${level}`);
  }
}

export class PreachAreaTpl extends KeyedTable(tpl.PreachAreaDict, 'preachArea') {
  getPreachAreaTpl(id: number) {
    return this.plain(id);
  }

  getPreachAreaTplByPos(pos: number) {
    return this.first(row => row.pos() === pos);
  }
}
