import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

export function openReachers(goal: tpl.RankRewardTpl): void {
  const data = dal.rank.getReward(goal.id())?.infos;
  WindowKit.instance.OpenWindow(EWindowType.XYB_REARCH, { type: goal.type(), data, target: goal.param() });
}
