import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { STARS } from '../rules';

export function openStage(stageId: number): void {
  const tplData = dal.tploader.reclaimStageDataTpl.getReclaimStageDataTpl(stageId);
  if (tplData)
    WindowKit.instance.OpenWindow(EWindowType.OPEN_POP_CHALLENGE, {
      tplData,
      starData: dal.reclaim.getStageStars(stageId),
    });
}

/** The first stage of a chapter that lacks a star. */
export const stageWithStarLeft = (chapter: tpl.ReclaimStageChapterTpl): number | undefined =>
  dal.reclaim.getChapterAllStages(chapter.mapId(), chapter.id())?.find(({ status }) => status.length < STARS.length)
    ?.id;
