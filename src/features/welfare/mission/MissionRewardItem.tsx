import { PathConfig } from '#core/PathConfig';
import { Box, Button, Component, type Label, prefab, Sprite } from '#engine';
import { SpineKit } from '#ui/kit/effect';
import { Text } from '#ui/kit/look';
import type { MissionInfo } from './MissionInfo';

export const BOX_WIDTH = 80;

const LETTERS = 'ABCDE';

/** A box above the tasks of the day or the week. */
export class MissionRewardItem extends Component {
  button!: Button;
  icon!: Sprite;
  spine!: SpineKit;
  num!: Label;

  init(task: MissionInfo, position: number, onTap: (task: MissionInfo) => void): void {
    this.node.name = `Box${position}`;
    this.icon.path = `icon/mission/icon_bx${LETTERS[position]}${task.isClaimed ? 2 : 1}`;
    this.icon.node.active = !task.isClaimable;
    this.spine.node.active = task.isClaimable;
    this.spine.animation = `lingqu_${position + 1}`;
    this.num.text = String(task.target);
    this.button.onClick = () => onTap(task);
  }
}

export const missionRewardItem = prefab(MissionRewardItem, f => (
  <Box width={BOX_WIDTH} height={118} add={<Button bind={f.button} />}>
    <Sprite name="Chest" bind={f.icon} width={64} height={64} y={26} />
    <SpineKit name="Shaking" bind={f.spine} path={PathConfig.Spine_Mission_Reward} isLoop={true} scale={0.68} y={26} />
    <Text bind={f.num} size="small" tone="gold" bold={true} y={-46} />
  </Box>
));
