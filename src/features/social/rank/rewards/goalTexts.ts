import type { tpl } from '#config/schema';
import { FormatPower } from '#core/text/FormatCommonNum';
import { LocaleFormat } from '#core/text/Locale';
import { ERankType as Rank } from '#enums';
import { stageName } from '#stage/views/names';

/** A value of a list as it is filled into a sentence. */
function spoken(type: Rank, value: number): string {
  if (type === Rank.CAMPAIGN) return stageName(value);
  return type === Rank.ROLES ? FormatPower(value) : String(value);
}

export const goalTitle = (goal: tpl.RankRewardTpl): string =>
  LocaleFormat(
    `rank_reward_title_${goal.type()}`,
    goal.type() === Rank.CAMPAIGN ? stageName(goal.param()) : goal.param(),
  );

/** "全服首通:60层" */
export const firstReachText = (goal: tpl.RankRewardTpl): string =>
  LocaleFormat(
    goal.type() === Rank.CAMPAIGN ? 'topRnak.all.pass' : `rank.firstReach.${goal.type()}`,
    spoken(goal.type(), goal.param()),
  );

/** "当前相差:12层"; nothing for a goal that is passed. */
export function ownDistanceText(goal: tpl.RankRewardTpl, own: number): string {
  const distance = goal.param() - own;
  if (distance <= 0) return '';
  if (goal.type() === Rank.CAMPAIGN) return LocaleFormat('topRank.dis.stage', distance);
  return LocaleFormat(`rank.distance.${goal.type()}`, spoken(goal.type(), distance));
}

const WITH_RIVAL_DISTANCE = [Rank.CAMPAIGN, Rank.CLIMB, Rank.RETURN_RUINS, Rank.RECLAIM];

/** "48层(相差12层)"; nothing for a goal that is passed. */
export const rivalDistanceText = (type: Rank, value: number, target: number): string =>
  value < target && WITH_RIVAL_DISTANCE.includes(type)
    ? LocaleFormat(`rank.rivalDistance.${type}`, spoken(type, value), target - value)
    : '';
