import { EContractRuleType, type EnumVipBenefitCode } from '#enums';
import { models } from '../models';
import { timestampMs } from '../time/serverTime';
import { FunctionOpenConditionDetection } from './FunctionOpenConditionDetection';

export interface PrivilegeAmount {
  readonly value: number;
  readonly valueType: number;
}

/** A rule of any of the privilege tables. */
interface Rule {
  benefitValue(): number;
  valueType(): number;
}

const FIRST_GM_GRADE = 1001;
const PRIVILEGE_CARD = 204;
const NOTHING: PrivilegeAmount = { value: 0, valueType: 0 };

function* gmRules(code: EnumVipBenefitCode) {
  const grade = models.privilege.gmVipInfo?.level ?? 0;
  for (let level = FIRST_GM_GRADE; level <= grade; level++) yield models.tploader.gmRuleTpl.getGmRule(code, level);
}

function cardRule(code: EnumVipBenefitCode) {
  const card = models.recharge.getPassCardInfo(PRIVILEGE_CARD);
  const runs = card !== undefined && card.endTime !== -1 && card.endTime > timestampMs();
  return runs ? models.tploader.contractRuleTpl.getRule(PRIVILEGE_CARD, code) : null;
}

/** What the first of a rank list enjoys. */
function topRankRule(code: EnumVipBenefitCode) {
  const rule = models.tploader.contractRuleTpl.getTplByConfigAndType(EContractRuleType.TOP_RANK, code);
  if (!rule || models.rank.getRankVals(rule.contractId())?.rank !== 1) return null;
  const box = models.rank.topRankBaseConfigDatas.find(({ rankType }) => rankType === rule.contractId());
  return box && FunctionOpenConditionDetection(box.functionId).isOpen ? rule : null;
}

function* medalRules(code: EnumVipBenefitCode) {
  if (!models.guild.myGuildInfo) return;
  const { guildMissionTpl, contractRuleTpl } = models.tploader;
  for (const medal of guildMissionTpl.getBadgeList()) {
    if (medal === 0) continue;
    const { level } = models.guild.checkGuildMadalActive(medal);
    const mission = guildMissionTpl.getTplListByType(medal)[level - 1];
    for (const id of Array.from(mission?.privilegeArray() ?? [])) {
      const rule = contractRuleTpl.getRuleForId(id);
      if (rule?.benefitCode() === code) yield rule;
    }
  }
}

/** A benefit added up over everything that grants it; the first one that gives something sets the kind of value. */
export function PrivilegeInfo(code: EnumVipBenefitCode): PrivilegeAmount {
  const rules: (Rule | null)[] = [
    models.tploader.vipRuleTpl.getVipRule(code, models.session.vipLevel),
    ...gmRules(code),
    cardRule(code),
    topRankRule(code),
    ...medalRules(code),
  ];
  return rules.reduce((total, rule) => {
    if (!rule) return total;
    const [value, valueType] = [rule.benefitValue(), rule.valueType()];
    return total.value === 0 ? { value, valueType } : { value: total.value + value, valueType: total.valueType };
  }, NOTHING);
}
