import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Label, type Node, prefab, Row } from '#engine';
import { Text } from '#ui/kit/look';

/** Big lines stand on dark ground, the others on paper. */
const BIG = { fontSize: 24, active: 0x4fdca2, inactive: 0xd7b490 };
const NORMAL = { fontSize: 20, active: 0x0c9556, inactive: 0x495379 };

/** One thing that a suit gives. */
export class RoleInfoEquipSuitAttrItem extends Component {
  titleLabel!: Label;
  numberLabel!: Label;

  updateView(attr: AttrInfo, active: boolean, big = false): void {
    const look = big ? BIG : NORMAL;
    this.titleLabel.text = attr.name;
    this.numberLabel.text = `+${attr.valueStr}`;
    this.node.height = look.fontSize;
    for (const label of [this.titleLabel, this.numberLabel]) {
      label.fontSize = look.fontSize;
      label.color = active ? look.active : look.inactive;
    }
  }
}

const suitAttrItem = prefab(RoleInfoEquipSuitAttrItem, f => (
  <Row height={NORMAL.fontSize} gap={space.small} justify="center">
    <Text bind={f.titleLabel} wrap={false} />
    <Text bind={f.numberLabel} bold={true} wrap={false} />
  </Row>
));

export function showSuitAttributes(
  column: Node,
  suit: tpl.RoleEquipSuitTpl | undefined,
  look: { active: boolean; big?: boolean },
): void {
  UpdateLayoutItemList(column, suitAttrItem, elements(suit, 'attributes'), (node, one) =>
    node
      .getComponent(RoleInfoEquipSuitAttrItem)!
      .updateView(new AttrInfo(one.id(), one.value()), look.active, look.big),
  );
}
