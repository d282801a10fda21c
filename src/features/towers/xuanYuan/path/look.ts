import { dal } from '#core/dal';
import type { Look } from '../art';

/** By the player's sex. */
const KEEPERS = [20001, 20002];

/** A chapter is hard where an easier one could have been chosen. */
export function chapterLook(): Look {
  const { stageId = 0, chapter = 0, difficalty } = dal.xuanYuan.xuanyuanInfo ?? {};
  const [, hard] = dal.tploader.xuanYuanChapterTpl.getChapterTplList(stageId, chapter);
  return hard?.difficulty() === difficalty ? 'hard' : 'usual';
}

export const keeperImage = (): number => KEEPERS[dal.session.playerInfo?.sex ? 1 : 0];
