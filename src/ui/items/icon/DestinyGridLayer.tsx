import { piece } from '#art/pieces';
import { color } from '#art/theme';
import type { DestinyGridIconOptions } from '#config/values';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { type RoleHead, roleHead } from '#ui/people/RoleHead';
import { ICON_SIZE, IconText } from './parts';

const LOCKED_TINT = 0x9c9ca4;

const star = prefab(Sprite, () => <Sprite path={piece.mark.star} width={21} height={21} />);

/** A destiny grid in its petal, which points to its place on the circle. It stands in for the icon's square. */
export class DestinyGridLayer extends Component {
  Bg!: Sprite;
  icon!: Sprite;
  MaskLock!: Node;
  roleHead!: RoleHead;
  StarBox!: Node;
  selectedSp!: Node;
  awakenLevelLabel!: Label;

  updateView({ destinyGridInfo: grid, showHead, isLock = false, selected = false }: DestinyGridIconOptions = {}): void {
    const { destinyGrid, tploader } = dal;
    const { id = 0, quality = 0, roleId = 0, awakenLevel = 0 } = grid ?? {};
    const item = grid && tploader.itemTpl.getItem(id);
    this.MaskLock.active = isLock;
    this.selectedSp.active = selected;
    this.Bg.path = PathConfig.Img_destinyGrid_Bg.setValues(quality);
    this.Bg.node.angle = destinyGrid.getAngleByPos(item?.destinyGrid()?.pos() ?? 1);
    this.icon.path = item ? PathConfig.Img_destinyGrid_Icon.setValues(item.display()) : '';
    for (const sprite of [this.Bg, this.icon]) sprite.tint = isLock ? LOCKED_TINT : color.white;
    this.roleHead.node.active = showHead === true && roleId > 0;
    if (this.roleHead.node.active) this.roleHead.updateView(roleId);
    UpdateLayoutItemList(this.StarBox, star, new Array(destinyGrid.getStarLevelByQuality(quality)).fill(0), () => {});
    this.awakenLevelLabel.node.active = awakenLevel > 0;
    if (awakenLevel > 0) this.awakenLevelLabel.text = LocaleFormat('destinyGrid.awaken.level', awakenLevel);
  }
}

export const destinyGridLayer = prefab(DestinyGridLayer, f => (
  <Box name="DestinyGridLayer" width={ICON_SIZE} height={ICON_SIZE}>
    <Sprite bind={f.Bg} width={ICON_SIZE} height={ICON_SIZE} />
    <Sprite bind={f.icon} width={72} height={72} />
    <Row name="Stars" bindNode={f.StarBox} y={-42} gap={-2} />
    <IconText bind={f.awakenLevelLabel} color={color.goldLight} fontSize={20} y={-20} active={false} />
    <Nested of={roleHead} bind={f.roleHead} x={-35} y={35} active={false} />
    <Sprite name="Lock" bindNode={f.MaskLock} path={piece.mark.lock_gold} x={38} y={-30} width={32} active={false} />
    <Sprite name="selected" bindNode={f.selectedSp} path={piece.mark.select} width={122} height={122} active={false} />
  </Box>
));
