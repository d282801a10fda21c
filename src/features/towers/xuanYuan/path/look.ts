import { dal } from '#core/dal';
import type { Look } from '../art';
import { USUAL_DIFFICULTY } from '../rules';

/** By the player's sex. */
const KEEPERS = [20001, 20002];

export const chapterLook = (): Look =>
  (dal.xuanYuan.xuanyuanInfo?.difficalty ?? 0) > USUAL_DIFFICULTY ? 'hard' : 'usual';

export const keeperImage = (): number => KEEPERS[dal.session.playerInfo?.sex ? 1 : 0];
