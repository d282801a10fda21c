/*
 * Looks up arena rows by grade, quality, rank range or composite key. The two tables with
 * groupings build them through `lazily` and `groupBy` and then answer from those, while the others
 * go straight to the inherited lookups. In the legend arena the calls build on each other: a rank
 * is matched to its range, and the next stage is found from that row's place in the list of its
 * grade.
 */
import type { EArenaGradeType, EArenaQualityType, ELegendArenaGradeType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class ArenaGradeTpl extends KeyedTable(tpl.ArenaGradeArray, 'arenaGrade') {
  /**
   * When two rows share a grade, the later one replaces the earlier but keeps its place in the
   * map. The quality groups below still hold both rows.
   */
  private readonly _byGrade = this.lazily(() => new Map(this.rows().map(row => [row.grade(), row])));
  private readonly _byQuality = this.groupBy(row => row.quality());

  getLunJianFengGradeTpl(grade: EArenaGradeType) {
    return this._byGrade().get(grade) ?? null;
  }

  getAllDictMap(): ReadonlyMap<EArenaGradeType, tpl.ArenaGradeTpl> {
    return this._byGrade();
  }

  /** The grades that are rewarded when they are reached. */
  getLunJianFengGradeRewardList() {
    // A row without a reward and a row whose reward has id 0 both count as unrewarded. Spreading
    // the map's values gives a new array, so the sort leaves the map's own order alone.
    const rows = [...this._byGrade().values()].filter(row => (row.gradeReward()?.id() ?? 0) > 0);
    return rows.sort((a, b) => a.grade() - b.grade());
  }

  getGradeListForQuality(quality: EArenaQualityType): readonly tpl.ArenaGradeTpl[] {
    return (
      this._byQuality()
        .get(quality)
        ?.sort((a, b) => a.minScore() - b.minScore()) ?? []
    );
  }
}

export class LegendArenaGradeTpl extends KeyedTable(tpl.LegendArenaGradeDict, 'legendArenaGrade') {
  getLegendArenaGradeTpl(grade: ELegendArenaGradeType) {
    return this.guarded(grade);
  }

  /** The highest grade first. */
  getTplList() {
    return this.all().sort((a, b) => b.id() - a.id());
  }
}

export class LegendArenaRankRewardTpl extends KeyedTable(tpl.LegendArenaRankRewardArray, 'legendArenaRankReward') {
  private readonly _byGrade = this.groupBy(row => row.grade());

  /**
   * Null tells the caller that the grade has no rows; `getAllTplList` turns the same case into an
   * empty list.
   */
  getTplList(grade: ELegendArenaGradeType): readonly tpl.LegendArenaRankRewardTpl[] | null {
    return this._byGrade().get(grade) ?? null;
  }

  getAllTplList(grade: ELegendArenaGradeType) {
    return [...(this.getTplList(grade) ?? [])];
  }

  getLegendArenaRankRewardByType(grade: ELegendArenaGradeType, rank: number) {
    // Both ends belong to the range, so with 1 to 10 and 21 to 50, rank 10 finds the first row and
    // rank 11 finds none.
    return this.getTplList(grade)?.find(row => row.beginRank() <= rank && rank <= row.endRank()) ?? null;
  }

  /** The row after that of the rank; the last one is its own next. */
  getNextStageTpl(grade: ELegendArenaGradeType, rank: number) {
    const own = this.getLegendArenaRankRewardByType(grade, rank);
    if (!own) return null;
    const rows = this.getAllTplList(grade);
    // The search by identity works because `own` comes from the same group. Next means next in
    // table order, not by rank.
    return rows[rows.indexOf(own) + 1] ?? own;
  }
}

export class GodFightRewardTpl extends KeyedTable(tpl.GodFightRewardDict, 'godFightReward') {
  getRewardList(cross: number, season: number) {
    return this.all(row => row.cross() === cross && row.season() === season);
  }

  getGodFightReward(cross: number, season: number, rank: number) {
    // The key must keep this order of cross, season and rank, joined by underscores.
    return this.plain(`${cross}_${season}_${rank}`);
  }
}

export class HeavenEarthTpl extends KeyedTable(tpl.HeavenEarthDict, 'heavenEarth') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getTplByGroup(group: number) {
    return this.first(row => row.group() === group);
  }
}

export class HeavenEarthGroupTpl extends KeyedTable(tpl.HeavenEarthGroupDict, 'heavenEarthGroup') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

export class HonorHouseRankRewardTpl extends KeyedTable(tpl.HonorHouseRankRewardDict, 'honorHouseRankReward') {
  getRewardList() {
    return this.all();
  }
}
