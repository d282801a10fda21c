import { space } from '#art/theme';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, type Node, prefab } from '#engine';
import { gridsOf } from '#roles/detail/gear/worn';
import type { AttrMap, RoleInfo } from '#roles/records';
import { EquipBaseAttrItem, roleEquipAttrInfoItem } from '#ui/items/tips/equip/attributeLines';
import { EmptyState, Heading, Inset } from '#ui/kit/look';
import { mainAttrOf } from '../views';

/** The main attributes of all that a role wears, added up. */
export class DestinyGridAttrPanel extends Component {
  lines!: Node;
  emptyFlag!: Node;

  updateView(role: RoleInfo): void {
    const totals: AttrMap = new Map();
    for (const grid of gridsOf(role).values()) {
      const { id, value } = mainAttrOf(grid);
      dal.attribute.addAttrInfo(totals, id, value);
    }
    UpdateLayoutItemList(this.lines, roleEquipAttrInfoItem, [...totals.values()], (node, total) =>
      node.getComponent(EquipBaseAttrItem)!.updateView(total),
    );
    this.lines.active = totals.size > 0;
    this.emptyFlag.active = totals.size === 0;
  }
}

export const attrPanel = prefab(DestinyGridAttrPanel, f => (
  <Column name="Attributes" gap={space.small}>
    <Heading text="#destinyGrid.v2.text.6" />
    <Inset bindNode={f.lines} padding={[space.medium, 60, space.medium, 60]} />
    <EmptyState bindNode={f.emptyFlag} text="#destiny.empty.text.1" still="starBowl" grow={1} />
  </Column>
));
