import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class LeagueTpl extends KeyedTable(tpl.LeagueDict, 'league') {
  getTpl(level: number) {
    return this.last(row => row.level() === level);
  }

  getMaxLevel() {
    return Math.max(0, ...this.rows().map(row => row.level()));
  }
}

/** The settings of the war stand in row 1. */
export class LeagueHegeStageTpl extends KeyedTable(tpl.LeagueHegeStageDict, 'leagueStage') {
  getTpl(id = 1) {
    return this.plain(id);
  }
}

export class LeagueHegeStageRankTpl extends KeyedTable(tpl.LeagueHegeStageRankDict, 'leagueHegeStage') {
  private readonly _lists = this.groupBy(row => `${row.type()}-${row.gameType()}`);

  tplList(type: number, gameType: number): readonly tpl.LeagueHegeStageRankTpl[] | null {
    return this._lists().get(`${type}-${gameType}`) ?? null;
  }

  /** The lists that there are, `type-gameType`. */
  getRankRewardKeys() {
    return [...this._lists().keys()];
  }
}
