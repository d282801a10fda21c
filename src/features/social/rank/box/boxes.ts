import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { type ERankType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { openRank } from '#ui/people/openRank';
import { boxTaskOf, claim, isClaimable } from '../hall/tasks';

/** 0 for none. */
export const ownPlaceIn = (type: ERankType): number => Math.max(0, dal.rank.getRankVals(type)?.rank ?? 0);

export function ownPlaceText(type: ERankType): string {
  const place = ownPlaceIn(type);
  return place > 0 ? LocaleFormat('rank.place', place) : Locale('people.unranked');
}

export const hasBoxDot = (type: ERankType): boolean =>
  isClaimable(boxTaskOf(type)) || dal.rank.getClaimableReward(type) !== undefined;

/** The head frame that the first of a list wears. */
export function frameOfList(type: ERankType): tpl.HeadPicFrameTpl | null | undefined {
  const id = dal.tploader.contractRuleTpl.getRankFrameId(type);
  return id ? dal.tploader.headTpl.getHeadTplDataById(id) : undefined;
}

/** Claims what waits in a box, or else opens its list. One without a box of the hall opens among its family. */
export function tapBox(type: ERankType): void {
  const kit = WindowKit.instance;
  const taskTpl = boxTaskOf(type);
  if (!taskTpl) kit.OpenWindow(EWindowType.XIAN_YUAN_DETAIL_VIEW, type);
  else if (isClaimable(taskTpl)) claim(taskTpl);
  else openRank(type, () => kit.OpenWindow(EWindowType.TOP_RANk_DAILOG, { taskTpl }));
}
