import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';

/** "3-5"; `missing` where the id names no stage. */
export const stageName = (stageId: number, missing = '-'): string =>
  dal.tploader.stageDataTpl.getStageDataTpl(stageId)?.stagename() ?? missing;

/** "3.纸人镇" */
export const chapterName = (chapter: tpl.StageMapInfoTpl): string => `${chapter.id()}.${LocaleDesc(chapter.name())}`;
