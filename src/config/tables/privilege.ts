import { EContractRuleType, type EnumVipBenefitCode, type ERankType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class GmRuleTpl extends KeyedTable(tpl.GmRuleDict, 'gmRule') {
  private readonly _lastLevel = this.lazily(() => Math.max(0, ...this.rows().map(row => row.vipLevel())));

  /** The highest that has a rule. */
  get lastLevel() {
    return this._lastLevel();
  }

  getGmRule(benefitCode: EnumVipBenefitCode, level: number) {
    return this.guarded(`${level}.${benefitCode}`);
  }

  getRulesOf(level: number) {
    return this.all(row => row.vipLevel() === level);
  }
}

export class GmVipTpl extends KeyedTable(tpl.GmVipDict, 'gmVip') {
  private readonly _byPurchase = this.groupBy(row => row.packageBuy() ?? '');

  getTpl(id: number) {
    return this.plain(id);
  }

  /** The level that stands for a purchase of several levels. */
  getTplByPackageBuy(packageBuy: string) {
    return (packageBuy && this._byPurchase().get(packageBuy)?.at(-1)) || this.nothing;
  }
}

export class ContractRuleTpl extends KeyedTable(tpl.ContractRuleDict, 'contractRule') {
  getRule(contractId: number, benefitCode: EnumVipBenefitCode) {
    return this.guarded(`${contractId}.${benefitCode}`);
  }

  getRuleForId(id: number) {
    return this.first(row => row.id() === id);
  }

  getListByConfigId(contractId: number) {
    return this.all(row => row.contractId() === contractId);
  }

  getListByType(type: EContractRuleType) {
    return this.all(row => row.type() === type);
  }

  /** What the first of a rank list enjoys. Month cards have the same ids, in rules of another type. */
  getRankRules(rankType: ERankType) {
    return this.getListByType(EContractRuleType.TOP_RANK).filter(row => row.contractId() === rankType);
  }

  /** The head frame that shows it. */
  getRankFrameId(rankType: ERankType) {
    return this.getRankRules(rankType)[0]?.benefitReward(0)?.id();
  }

  getTplByConfigAndType(type: EContractRuleType, benefitCode: EnumVipBenefitCode) {
    return this.first(row => row.type() === type && row.benefitCode() === benefitCode);
  }
}

export class ContractTpl extends KeyedTable(tpl.ContractArray, 'contract') {
  getContractTplById(id: number) {
    return this.last(row => row.id() === id);
  }

  getAll() {
    return this.all();
  }
}

export class VipRewardTpl extends KeyedTable(tpl.VipRewardTplDict, 'vipReward') {
  getVipRewardTpl(level: number) {
    return this.guarded(level);
  }

  getMaxVipRewardLen() {
    return this.keys().length;
  }

  /** From level 0 on. */
  getAllVipRewardTplList() {
    return this.all();
  }
}

export class VipRuleTpl extends KeyedTable(tpl.VipRuleDict, 'vipRule') {
  getVipRule(benefitCode: EnumVipBenefitCode, vipLevel: number) {
    return this.guarded(`${vipLevel}.${benefitCode}`);
  }
}

export class VipTpl extends KeyedTable(tpl.VipDict, 'vip') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getMaxLevel() {
    return Math.max(0, ...this.rows().map(row => row.id()));
  }
}

export class PrivilegeRuleTpl extends KeyedTable(tpl.PrivilegeRuleDict, 'privilegeRule') {
  getTpl() {
    return this.all();
  }

  getTplById(id: number) {
    return this.plain(id);
  }

  getBenefitValueById(id: number, active: boolean) {
    if (!active) return 0;
    const rule = this.plain(id);
    return rule.valueType() === 1 ? rule.benefitValue() / 10000 : rule.benefitValue();
  }
}
