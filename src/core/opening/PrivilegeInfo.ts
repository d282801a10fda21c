/*
 * Collects the rules that grant one benefit code and hands them to `sumBenefits`. VIP level, pass
 * card and first rank give at most one rule apiece, null if they grant nothing, while GM grades
 * and guild medals are generators that may yield several. The sources are read from `dal` anew at
 * each call, so the amount follows the player's present state.
 */
import { EContractRuleType, type EnumVipBenefitCode } from '#enums';
import { dal } from '../dal';
import { timestampMs } from '../time/serverTime';
import { FunctionOpenConditionDetection } from './FunctionOpenConditionDetection';
import { PRIVILEGE_CARD } from './privilegeCard';
import { type PrivilegeAmount, sumBenefits } from './sumBenefits';

const FIRST_GM_GRADE = 1001;

function* gmRules(code: EnumVipBenefitCode) {
  const { gmRuleTpl } = dal.tploader;
  // Grades add up: level 1002 yields the rules of 1001 and 1002. The cap keeps the loop short when
  // the reported level lies far above the table's last one.
  const grade = Math.min(dal.privilege.gmVip.gmVipInfo?.level ?? 0, gmRuleTpl.lastLevel);
  for (let level = FIRST_GM_GRADE; level <= grade; level++) yield gmRuleTpl.getGmRule(code, level);
}

function cardRule(code: EnumVipBenefitCode) {
  const card = dal.recharge.getPassCardInfo(PRIVILEGE_CARD);
  const runs = card !== undefined && card.endTime !== -1 && card.endTime > timestampMs();
  return runs ? dal.tploader.contractRuleTpl.getRule(PRIVILEGE_CARD, code) : null;
}

/** The rule for the first place of a rank list, if the player holds it and the list's box is open. */
function topRankRule(code: EnumVipBenefitCode) {
  const rule = dal.tploader.contractRuleTpl.getTplByConfigAndType(EContractRuleType.TOP_RANK, code);
  if (!rule || dal.rank.getRankVals(rule.contractId())?.rank !== 1) return null;
  const box = dal.rank.topRankBaseConfigDatas.find(({ rankType }) => rankType === rule.contractId());
  return box && FunctionOpenConditionDetection(box.functionId).isOpen ? rule : null;
}

function* medalRules(code: EnumVipBenefitCode) {
  if (!dal.guild.myGuildInfo) return;
  const { guildMissionTpl, contractRuleTpl } = dal.tploader;
  for (const medal of guildMissionTpl.getBadgeList()) {
    if (medal === 0) continue;
    const { level } = dal.guild.checkGuildMadalActive(medal);
    // Level 1 is row 0. A level of 0 gives index -1, hence no mission and no privileges.
    const mission = guildMissionTpl.getTplListByType(medal)[level - 1];
    for (const id of Array.from(mission?.privilegeArray() ?? [])) {
      const rule = contractRuleTpl.getRuleForId(id);
      // A medal's privileges may belong to other benefits, so only those with the wanted code
      // count.
      if (rule?.benefitCode() === code) yield rule;
    }
  }
}

/** A benefit added up over everything that grants it. */
export function PrivilegeInfo(code: EnumVipBenefitCode): PrivilegeAmount {
  return sumBenefits([
    dal.tploader.vipRuleTpl.getVipRule(code, dal.session.vipLevel),
    ...gmRules(code),
    cardRule(code),
    topRankRule(code),
    ...medalRules(code),
  ]);
}
