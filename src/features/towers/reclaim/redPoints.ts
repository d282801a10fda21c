import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EFunctionOpenId } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { BOXES, reachedTier, starsForBox } from './rules';

export const canCollect = (): boolean =>
  dal.reclaim.collectionsLeft > 0 && reachedTier(dal.tploader, dal.reclaim.getStageThreeStar()) !== undefined;

export function hasBoxWaiting(chapter: tpl.ReclaimStageChapterTpl): boolean {
  const claimed = dal.reclaim.getChapterStars(chapter.mapId(), chapter.id());
  if (!claimed || claimed.length >= BOXES.length) return false;
  return dal.reclaim.getChapterStarAmount(chapter.mapId(), chapter.id()) >= starsForBox(claimed.length + 1);
}

/** Keys that begin with "openRecalim". */
export class RedpointOpenRecalim extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!this.isOpen(EFunctionOpenId.RECLAIM)) return;
    const chapters = dal.tploader.reclaimStageChapterTpl.getReclaimAllChapcterTplList();
    if (canCollect() || chapters.some(hasBoxWaiting)) this.callRedPoint();
  }
}
