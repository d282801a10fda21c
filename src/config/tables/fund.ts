/*
 * Finds the rows of gate passes, growth funds and month funds by type, id, period or kind. The
 * gate pass and month fund tables search one list of rows each. The growth fund tables hold two
 * lists side by side, and Configure.isAI decides which of them a lookup reads, so both lists have
 * to carry the fields that the lookups compare.
 */
import { Configure } from '#core/settings/Configure';
import { EGatePassKind, type EGatePassType, type EGrowFundType, type EMonthFundType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class GatePassRechargeTpl extends KeyedTable(tpl.GatePassRechargeDict, 'gatePassRecharge') {
  getTpl(type: EGatePassType, kind: EGatePassKind) {
    return this.first(row => row.type() === type && row.kind() === kind);
  }

  /** The free line of every pass. */
  getTplList() {
    return this.all(row => row.kind() === EGatePassKind.FREE);
  }
}

export class GatePassTpl extends KeyedTable(tpl.GatePassDict, 'gatePass') {
  private readonly _byType = this.groupBy(row => row.type());

  getTpl(type: EGatePassType, period: number) {
    return this.all(row => row.type() === type && row.period() === period);
  }

  /**
   * When several rows share an id, the last of them wins.
   */
  getTplForID(id: number) {
    return this.last(row => row.id() === id);
  }

  /**
   * A type without rows gives an empty list, so callers can loop over the result without a null
   * check.
   */
  getListForType(type: EGatePassType): readonly tpl.GatePassTpl[] {
    return this._byType().get(type) ?? [];
  }
}

/** The discount edition has funds of its own. */
export class GrowFundRechargeTpl extends KeyedTable(tpl.GrowFundRechargeDict, 'growFundRecharge') {
  private readonly _discounted = this.records('aiItems');
  private readonly _ordinary = this.records('normalItems');

  getTpl(id: number) {
    return this.edition().find(row => row.id() === id) ?? null;
  }

  getFundListForType(type: EGrowFundType) {
    return this.edition().filter(row => row.type() === type);
  }

  /**
   * The switch is read on each call, not once when the table is built. The result is a union, so
   * callers can use only what both row types offer unless they narrow it.
   */
  private edition(): readonly (tpl.GrowFundRechargeTpl | tpl.GrowFundRechargeTplV1)[] {
    return Configure.isAI ? this._discounted() : this._ordinary();
  }
}

export class GrowFunTpl extends KeyedTable(tpl.GrowFundDict, 'growFund') {
  private readonly _discounted = this.records('aiItems');
  private readonly _ordinary = this.records('normalItems');

  /** The stages of a gift. Only funds of the discount edition have gifts. */
  getTpl(giftId: number) {
    // Reads the discounted list whatever Configure.isAI says, unlike getFundListForType below.
    return this._discounted().filter(row => row.giftId() === giftId);
  }

  getFundListForType(type: EGrowFundType): (tpl.GrowFundTpl | tpl.GrowFundTplV1)[] {
    const rows = Configure.isAI ? this._discounted() : this._ordinary();
    return rows.filter(row => row.type() === type);
  }
}

export class MonthFunRewardsTpl extends KeyedTable(tpl.MonthFundRewardsDict, 'monthFundRewards') {
  getTpl(type: EMonthFundType) {
    return this.all(row => row.type() === type);
  }
}

export class MonthFunTpl extends KeyedTable(tpl.MonthFundDict, 'monthFund') {
  getTpl(type: EMonthFundType) {
    return this.all(row => row.type() === type);
  }
}
