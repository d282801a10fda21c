import { EPlayerAttrType } from '#app/user/EPlayerAttrType';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Label, type Node, prefab, Row } from '#engine';
import { Text } from '#ui/kit/look';
import { titleRow } from '../titles/titleViews';

/** What the frame or title of this id gives while it fills its slot. */
export function attributesOf(slot: EPlayerAttrType, id: number): AttrInfo[] {
  const rows =
    slot === EPlayerAttrType.FRAME_ATTR
      ? elements(dal.tploader.headTpl.getHeadTplDataById(id), 'attribute')
      : elements(titleRow(id), 'attr');
  return rows.map(row => new AttrInfo(row.id(), row.value()));
}

class PlayerPersonalizesAttr extends Component {
  attrName!: Label;
  attrValue!: Label;

  updateView({ name, valueStr }: AttrInfo): void {
    this.attrName.text = name;
    this.attrValue.text = `+${valueStr}`;
  }
}

const line = prefab(PlayerPersonalizesAttr, f => (
  <Row gap={space.tight} justify="center">
    <Text bind={f.attrName} size="small" tone="soft" wrap={false} />
    <Text bind={f.attrValue} size="small" tone="jade" bold={true} wrap={false} />
  </Row>
));

export function showAttributes(column: Node, attributes: readonly AttrInfo[]): void {
  UpdateLayoutItemList(column, line, attributes, (node, one) =>
    node.getComponent(PlayerPersonalizesAttr)!.updateView(one),
  );
}
