import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import type { SuperSpineKit } from '#ui/kit/effect/SuperSpineKit';
import type { Look } from '../art';
import { USUAL_DIFFICULTY } from '../rules';

/** By the player's sex. */
const KEEPERS = [20001, 20002];

export const chapterLook = (): Look =>
  (dal.xuanYuan.xuanyuanInfo?.difficalty ?? 0) > USUAL_DIFFICULTY ? 'hard' : 'usual';

export const keeperImage = (): number => KEEPERS[dal.session.playerInfo?.sex ? 1 : 0];

/** Of several figures that a recycled row asks for, the last one counts. */
export function showFigure(figure: SuperSpineKit, image: number): void {
  figure.node.active = true;
  figure.updateSpinePath(PathConfig.getSpineRole(image));
  figure.setAnimation(0, 'stand', true);
}
