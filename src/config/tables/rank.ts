import type { ERankType, ETrilifeSeasonType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class TopRankGradeTpl extends KeyedTable(tpl.TopRankGardeDict, 'topRankGrade') {
  getTpl(grade: number) {
    return this.guarded(grade);
  }
}

/** The rank list that a task is about. */
const rankTypeOf = (row: tpl.TopRankTaskTpl): ERankType => Number(row.condition() ?? 0);

export class TopRankTaskTpl extends KeyedTable(tpl.TopRankTaskDict, 'topRankTask') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getTplList(gradeId: number) {
    return this.all(row => row.gradeId() === gradeId);
  }

  getTplBySubTypeAndGradeId(subType: number, gradeId: number) {
    return this.first(row => row.subType() === subType && row.gradeId() === gradeId);
  }

  getTplBySubTypeAndGradeIdAndRankType(subType: number, gradeId: number, rankType: ERankType) {
    return this.first(row => row.subType() === subType && row.gradeId() === gradeId && rankTypeOf(row) === rankType);
  }

  getTopRankTplByCondition(rankType: ERankType, subType: number, target = 1) {
    return this.first(row => rankTypeOf(row) === rankType && row.subType() === subType && row.target() === target);
  }

  getTopRankTplByConditions(subType: number) {
    return this.all(row => row.subType() === subType);
  }
}

export class RankConfigTpl extends KeyedTable(tpl.RankConfigDict, 'RankConfig') {
  getTpl(rankType: ERankType) {
    return this.plain(rankType);
  }
}

export class RankRewardTpl extends KeyedTable(tpl.RankRewardDict, 'rankReward') {
  private readonly _byType = this.groupBy(row => row.type());

  getTplList(type: ERankType): readonly tpl.RankRewardTpl[] {
    return this._byType().get(type) ?? [];
  }

  getTplListArr(type: ERankType, id: number) {
    return this.getTplList(type).find(row => row.id() === id) ?? null;
  }
}

export class ExperienceRankMailTpl extends KeyedTable(tpl.ExperienceRankMailDict, 'experienceRankMail') {
  /** Ranks of later seasons are asked for with 50 on top. */
  getTpl(type: ETrilifeSeasonType, rank: number) {
    return this.guarded(`${type}.${rank}`);
  }
}
