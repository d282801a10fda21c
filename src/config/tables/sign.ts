/*
 * Serves the sign-in rewards: repeating rounds of days, rewards after a waiting time, and novice
 * rewards by type. Rounds are grouped once, and the final day and the next round are worked out
 * from those groups.
 */
import { inMilliseconds } from '#core/time/units';
import type { ENoviceSignType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class NormalSignTpl extends KeyedTable(tpl.NormalSignDict, 'normalSign') {
  private readonly _rounds = this.groupBy(row => row.round());

  getTpl(id: number) {
    return this.plain(id);
  }

  getListForRound(round: number): readonly tpl.NormalSignTpl[] {
    return this._rounds().get(round) ?? [];
  }

  /** The last day of a round. */
  getFinalForRound(round: number) {
    return this.getListForRound(round).toSorted((a, b) => b.days() - a.days())[0] ?? null;
  }

  getAllFinal() {
    // Map keys come in order of first appearance, and a sort without a comparer would put 10
    // before 2.
    const rounds = [...this._rounds().keys()].sort((a, b) => a - b);
    return rounds.map(round => this.getFinalForRound(round)!);
  }

  /** After the last round comes the first. */
  getNextRound(round: number): number {
    // Compares with the number of rounds, so rounds must be numbered from 1 without gaps. With
    // three rounds, 2 leads to 3 and 3 to 1.
    return round < this.getAllFinal().length ? round + 1 : 1;
  }
}

export class NoviceSignTimeTpl extends KeyedTable(tpl.NoviceSignTimeDict, 'noviceSignTime') {
  getTpl(id: number) {
    return this.plain(id);
  }

  /** The first reward that takes longer, in milliseconds. */
  getNextTpl(time: number) {
    // A reward whose time is exactly reached is passed over. The rows must rise in time along with
    // their keys.
    return this.allByKey().find(row => inMilliseconds(row.time()) > time) ?? null;
  }

  getList() {
    return this.allByKey();
  }
}

export class NoviceSignTpl extends KeyedTable(tpl.NoviceSignDict, 'noviceSign') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getListByType(type: ENoviceSignType) {
    return this.allByKey().filter(row => row.type() === type);
  }
}
