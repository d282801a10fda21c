import { dal } from '#core/dal';
import { EHeadResType } from '#enums';

export interface NextVipLevel {
  readonly level: number;
  /** The player's VIP score, what the level takes in all, and what is still missing. */
  readonly score: number;
  readonly needed: number;
  readonly missing: number;
}

/** How far the player is from the next VIP level; nothing at the highest one. */
export function nextVipLevel(): NextVipLevel | undefined {
  const row = dal.tploader.vipRewardTpl.getVipRewardTpl(dal.recharge.getVipLevel() + 1);
  if (!row) return undefined;
  const score = dal.general.getResourceAmountByType(EHeadResType.VIP_SCORE);
  return { level: row.id(), score, needed: row.recharge(), missing: Math.max(row.recharge() - score, 0) };
}
