import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { iconOf } from '#ui/items/icon';
import { getExpInfoCostList } from '../../levels';
import type { RoleInfo } from '../../records';
import { CAP_BEFORE_BREACH, levelCosts, ownMaxLevelAt } from '../../rules/levels';

/** What the button that raises a role does. */
export enum ERoleInfoBtnStatus {
  UPGRADE = 0,
  BREAK = 1,
  UPGRADE_QUALITY = 2,
  /** The preaching platform raises all roles from here on. */
  CHUANG_DAO_PING_MAX = 3,
  /** The platform lends this role its level. */
  CHUANG_DAO_PING_NOT_MAX = 4,
  ROLE_MAX = 5,
}

const USUAL_TARGETS = [120, 100, 80, 60, 40, 20];

/** Whether reaching this level is a break. */
const isBreak = (level: number): boolean => Boolean(dal.tploader.unitExpTpl.getExpInfo(level)?.breakType());

export function hasBreakBetween(from: number, to: number): boolean {
  const last = Math.min(to, dal.tploader.unitExpTpl.maxLevel);
  for (let level = from + 1; level <= last; level++) if (isBreak(level)) return true;
  return false;
}

/** For an owned role as it is, or as it will be at a level. */
export function statusOf(role: RoleInfo, level = role.level): ERoleInfoBtnStatus {
  const { preachArea, tploader } = dal;
  const isBreached = preachArea.chuanDaoPingData.breach === 1;
  const cap = preachArea.getRoleMaxLevel(role.qualityBase);
  if (level >= (isBreached ? cap : Math.min(cap, CAP_BEFORE_BREACH))) return ERoleInfoBtnStatus.ROLE_MAX;
  if (isBreached) return ERoleInfoBtnStatus.CHUANG_DAO_PING_MAX;
  // A rise in quality would not raise a lent level.
  if (role.info.area !== 0) return ERoleInfoBtnStatus.CHUANG_DAO_PING_NOT_MAX;
  if (level >= role.maxLevel)
    return role.isQualityMax ? ERoleInfoBtnStatus.ROLE_MAX : ERoleInfoBtnStatus.UPGRADE_QUALITY;
  if (!tploader.unitExpTpl.getExpInfo(level + 1)) {
    console.warn('找不到tpl.UnitExpTpl', level + 1);
    return ERoleInfoBtnStatus.ROLE_MAX;
  }
  return isBreak(level + 1) ? ERoleInfoBtnStatus.BREAK : ERoleInfoBtnStatus.UPGRADE;
}

/** Whether the role has reached the cap that only the preaching platform's breach lifts. */
export const waitsForBreach = (role: RoleInfo): boolean =>
  statusOf(role) === ERoleInfoBtnStatus.ROLE_MAX && role.level < dal.preachArea.getRoleMaxLevel(role.qualityBase);

export const costsUpTo = (role: RoleInfo, level: number): ItemIconParamsInfo[] =>
  (levelCosts(dal.tploader, role.level, level) ?? []).map(cost => iconOf(cost));

/** The first of the listed levels that the role may reach and the player can pay. */
export function oneKeyLevel(role: RoleInfo): number | undefined {
  const listed = dal.tploader.constantTpl.getConstantValueList('role.onekey.upgradeLevel');
  const highest = ownMaxLevelAt(dal.tploader, role.quality);
  return (listed.length > 0 ? listed : USUAL_TARGETS).find(level => {
    if (level <= role.level || level > highest) return false;
    const costs = getExpInfoCostList(role.level, level);
    return costs.length > 0 && dal.user.purse.checkCostEnough(costs);
  });
}
