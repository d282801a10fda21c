import { SPOT } from '#art/era/layout';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Box, type Node, type NodeProps, Sprite } from '#engine';
import { iconOf, updateItemIconList } from '#ui/items/icon';
import { eraImage } from '../art';
import type { EraBoxType } from '../rules';

/** The size of a chest within its picture, and the height of its middle above its foot. */
const CHEST = { size: 104, middle: 24 } as const;

/** All boxes of a stage, or those of one kind. */
export const boxesOf = (stageId: number, boxType?: EraBoxType): tpl.EraStageRewardTpl[] =>
  dal.tploader.eraStageReward.getStageBoxTotal(stageId).filter(box => !boxType || box.boxType() === boxType);

/** One counts as drawn once any drawn box has held the like, however much of it. */
export function showCoreRewards(container: Node, stage: tpl.EraStageTpl, scale: number): void {
  const gained = dal.era.getHaveGainRewardBox(stage.stageId());
  const records = elements(stage, 'rewards').map(reward => {
    const hadDraw = gained.some(one => one.type() === reward.type() && one.id() === reward.id());
    return iconOf(reward, { scale, canTouch: true, iconStatus: { hadDraw } });
  });
  updateItemIconList(container, records);
}

/** A chest of the maps, as an icon. */
export const BoxPicture = ({ image, size, ...props }: NodeProps & { image: string; size: number }) => {
  const scale = size / CHEST.size;
  const y = (SPOT.height / 2 - SPOT.foot - CHEST.middle) * scale;
  return (
    <Box width={size} height={size} {...props}>
      <Sprite path={eraImage(image)} width={SPOT.width * scale} height={SPOT.height * scale} y={y} />
    </Box>
  );
};
