import { Locale, LocaleFormat } from '#core/text/Locale';
import { EFunctionOpenType } from '#enums';
import { elements } from '../elements';
import { groupBy } from '../groupBy';
import { KeyedTable } from '../KeyedTable';
import { numbersOf } from '../numbers';
import { tpl } from '../schema';
import type { TableSet } from '../TableSet';

/** Asks for a home skill and its level; the other kinds of conditions are those of functions. */
export const HOME_SKILL = 15;

export class HomeSkillTpl extends KeyedTable(tpl.HomeSkillDict, 'homeSkill') {
  private readonly _bySkill = this.lazily(() => new Map(this.rows().map(row => [row.skillId(), row])));
  private readonly _families = this.groupBy(row => row.mainSkillId());
  /** The levels by the role skills that they bring. */
  private readonly _byRoleSkill = this.lazily(() =>
    groupBy(
      this.rows().flatMap(row => elements(row, 'level')),
      level => level.skillId(),
    ),
  );

  constructor(private readonly _others: Pick<TableSet, 'stageDataTpl'>) {
    super();
  }

  getSkillTpl(skillId: number) {
    return this._bySkill().get(skillId) ?? null;
  }

  getSkillList() {
    return [...this._bySkill().values()];
  }

  getSkillLevelTpl(skillId: number, level: number) {
    return this.levels(skillId).find(one => one.level() === level) ?? null;
  }

  /** The passive skills that come with a role skill. */
  getPassiveSkillIDList(skillId: number) {
    const level = skillId > 0 ? this._byRoleSkill().get(skillId)?.[0] : undefined;
    return elements(level, 'passiveSkill').filter(id => id > 0);
  }

  getMainSkillList(mainSkillId: number): readonly tpl.HomeSkillTpl[] | null {
    return this._families().get(mainSkillId) ?? null;
  }

  /** The skills that the levels of a skill show, each with the level that it takes and whether `level` has it. */
  getUnlockSkillForTpl(skillId: number, level: number) {
    const shown = groupBy(
      this.levels(skillId).filter(one => one.skillDisplay() !== 0),
      one => one.skillDisplay(),
    );
    return [...shown].map(([skillId, levels]) => {
      const least = Math.min(...levels.map(one => one.level()));
      return { skillId, level: least, state: least <= level };
    });
  }

  openCondition(skillId: number, level: number) {
    return this.analysisCondition(this.getSkillLevelTpl(skillId, level)?.conditions());
  }

  /** The level of the main skill that opens another skill of its family. */
  openSubSkillCondition(subSkillId: number) {
    const mainSkillId = this.getSkillTpl(subSkillId)?.mainSkillId() ?? 0;
    return this.levels(mainSkillId).findLast(one => one.unlockSkillList() === subSkillId) ?? null;
  }

  openMainSkillOpenCondition(skillId: number) {
    return this.analysisCondition(this.getSkillTpl(skillId)?.openConditions());
  }

  /** Says what `kind_id_level` asks for. */
  analysisCondition(condition: string | null | undefined): string {
    const [kind, id, level] = numbersOf(condition, '_');
    switch (kind) {
      case HOME_SKILL:
        return LocaleFormat('home_open_tip_1', Locale(this.getSkillTpl(id)?.name() ?? ''), level);
      case EFunctionOpenType.STAGE:
        return LocaleFormat('home_open_tip_5', this._others.stageDataTpl.getStageDataTpl(id)?.stagename() ?? '');
      default:
        return '';
    }
  }

  private levels(skillId: number) {
    return elements(this.getSkillTpl(skillId), 'level');
  }
}
