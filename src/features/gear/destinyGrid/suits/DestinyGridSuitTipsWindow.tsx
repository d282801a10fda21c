import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Fill, type Label, type Node, prefab, Row, Sprite } from '#engine';
import type { RoleInfo } from '#roles/records';
import { Divider, Shade, Text, TipsCard, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { AutoClose } from '#ui/kit/widgets';
import { DestinyGridDesItem, destinyGridDesItem } from './DestinyGridDesItem';

export interface SuitTipsData {
  /** The row that is marked. */
  readonly id: number;
  readonly roleInfo: RoleInfo;
}

/** Every level of one suit. */
export class DestinyGridSuitTipsWindow extends UIBaseWindow<SuitTipsData> {
  Icon!: Sprite;
  LabelName!: Label;
  DesBox!: Node;

  protected override initView(): void {
    const { id, roleInfo } = this.initData;
    const suits = dal.tploader.destinyGridSuitTpl;
    const suit = suits.getDestinyGridSuitTpl(id);
    this.Icon.path = PathConfig.Img_destinyGrid_Btn.setValues(suit.suitId());
    this.LabelName.text = LocaleDesc(suit.suitName());
    UpdateLayoutItemList(this.DesBox, destinyGridDesItem, suits.getAllLevelSuitById(id), (node, each) =>
      node.getComponent(DestinyGridDesItem)!.updateView(suits.getDestinyGridSuitTpl(each), each === id, roleInfo),
    );
  }
}

export default prefab(DestinyGridSuitTipsWindow, f => (
  <Fill>
    <Shade add={<AutoClose />} />
    <TipsCard centerX={0} centerY={0} width={520}>
      <Row gap={space.medium}>
        <Sprite bind={f.Icon} width={84} height={84} />
        <Title bind={f.LabelName} tone="light" />
      </Row>
      <Divider />
      <Column name="Levels" bindNode={f.DesBox} gap={space.medium} />
      <Divider />
      <Text text="#destinyGrid.v2.text.10" size="small" tone="white" />
    </TipsCard>
  </Fill>
));
