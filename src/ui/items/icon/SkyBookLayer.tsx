import { piece } from '#art/pieces';
import type { SkyBookIconOptions } from '#config/values';
import { Box, Component, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { type RoleHead, roleHead } from '#ui/people/RoleHead';
import { art } from './art';
import { ICON_SIZE, LevelPlate } from './parts';
import type { Tile } from './records';

/** How far a sky book has been read, and who carries it. */
export class SkyBookLayer extends Component {
  levelPlate!: Node;
  LabelLevel!: Label;
  selected!: Sprite;
  MaskLock!: Sprite;
  roleHead!: RoleHead;

  updateView(options: SkyBookIconOptions = {}, tile: Tile = [0, false]): void {
    const { godWareInfo: book, select = false, isLock = false, showHead = false } = options;
    this.selected.node.active = select;
    this.selected.picture = art.chosen(...tile);
    this.MaskLock.node.active = isLock;
    this.MaskLock.picture = art.veil(...tile);
    this.levelPlate.active = book !== undefined;
    this.LabelLevel.text = book ? `+${book.level}` : '';
    this.roleHead.node.active = showHead && Boolean(book?.roleId);
    if (this.roleHead.node.active) this.roleHead.updateView(book?.roleId);
  }
}

export const skyBookLayer = prefab(SkyBookLayer, f => (
  <Box name="SkyBookLayer" width={ICON_SIZE} height={ICON_SIZE}>
    <Sprite name="Lock" bind={f.MaskLock} active={false}>
      <Sprite path={piece.mark.lock_gold} width={40} height={40} />
    </Sprite>
    <LevelPlate bindNode={f.levelPlate} bindLabel={f.LabelLevel} right={4} top={4} />
    <Nested of={roleHead} bind={f.roleHead} x={33} y={-33} active={false} />
    <Sprite name="selected" bind={f.selected} active={false} />
  </Box>
));
