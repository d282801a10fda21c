import { piece } from '#art/pieces';
import { Box, Button, type Node, prefab, Sprite } from '#engine';
import type { Thing } from '#ui/items/icon';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { SignButton, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';

const SIZE = 80;

export interface PrizeCell {
  /** None while the slot waits for its choice. */
  readonly thing: Thing | undefined;
  /** Only where there is something to choose from. */
  readonly choose?: () => void;
}

/** Something that a limited gift holds, or the slot for it. */
export class MyselfGiftItem extends UIBasePanel {
  item!: RewardRow;
  emptyNode!: Node;
  btnChange!: Node;
  private _choose: PrizeCell['choose'];

  updateView({ thing, choose }: PrizeCell): void {
    this._choose = choose;
    this.item.show(thing ? [thing] : []);
    this.emptyNode.active = !thing;
    this.btnChange.active = !!thing && !!choose;
  }

  onClick_BtnEmpty(): void {
    this._choose?.();
  }

  onClick_BtnChange(): void {
    this._choose?.();
  }
}

export const myselfGiftItem = prefab(MyselfGiftItem, f => (
  <Box width={SIZE} height={SIZE}>
    <Rewards bind={f.item} />
    <Sprite name="BtnEmpty" bindNode={f.emptyNode} path={piece.mark.slot} width={SIZE} height={SIZE} add={<Button />}>
      <Text text="#limitGift.choose" size="small" tone="cinnabar" bold={true} />
    </Sprite>
    <SignButton sign="down" name="BtnChange" bindNode={f.btnChange} width={38} height={38} right={-12} top={-14} />
  </Box>
));
