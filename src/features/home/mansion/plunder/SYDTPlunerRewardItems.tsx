import { FormatResourceAmount } from '#core/text/FormatCommonNum';
import { parseRewardItem } from '#core/text/rewards';
import { Box, Button, Component, type Label, Nested, prefab, Sprite } from '#engine';
import type { HomePlunderReward } from '#protocol/home';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { swing } from '#ui/kit/effect/swing';
import { CostRow, Text } from '#ui/kit/look';
import { scenes } from '../art/scenes';

/** What was taken: a picture and an amount. */
export class SYDTRaffleGetTips extends Component {
  res!: ResourceSmallIcon;
  getNum!: Label;

  updateView(reward: string): void {
    const { type, itemId, number } = parseRewardItem(reward);
    this.node.active = true;
    this.res.showView(type, itemId);
    this.getNum.text = `+${FormatResourceAmount(number)}`;
  }
}

export const gainTip = prefab(SYDTRaffleGetTips, f => (
  <CostRow>
    <SmallIcon bind={f.res} size={36} />
    <Text bind={f.getNum} tone="light" bold={true} wrap={false} />
  </CostRow>
));

/** A place in a raided home where something may lie. */
export class SYDTPlunerRewardItems extends Component {
  button!: Button;
  res!: ResourceSmallIcon;
  result!: SYDTRaffleGetTips;
  private _record!: HomePlunderReward;

  setUp(record: HomePlunderReward, onPick: (record: HomePlunderReward) => void): void {
    const { type, itemId } = parseRewardItem(record.reward);
    this._record = record;
    this.node.name = `Mark${record.index}`;
    this.res.showView(type, itemId);
    this.button.onClick = () => onPick(record);
    swing(this.button.node);
  }

  /** What was picked shows once all picks are made. */
  updateView(picked: readonly number[], isOver: boolean): void {
    const isPicked = picked.includes(this._record.index);
    this.button.node.active = !isOver && !isPicked;
    if (isOver && isPicked) this.result.updateView(this._record.reward);
  }
}

export const rewardMark = prefab(SYDTPlunerRewardItems, f => (
  <Box>
    <Button name="BtnPick" bind={f.button} width={110} height={110}>
      <Sprite picture={scenes.bundle()} y={4} />
      <SmallIcon bind={f.res} size={50} y={-12} />
    </Button>
    <Nested of={gainTip} name="Result" bind={f.result} active={false} />
  </Box>
));
