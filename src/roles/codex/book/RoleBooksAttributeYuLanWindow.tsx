import { space } from '#art/theme';
import type { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { EmptyState, ListRow, Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

export class RoleBooksYuLnaAttrItem extends Component {
  icon!: Sprite;
  labelName!: Label;
  label!: Label;

  updateView({ id, name, value }: AttrInfo): void {
    this.icon.path = PathConfig.Img_attrIcon.setValues(id);
    this.labelName.text = name;
    this.label.text = `+${value}`;
  }
}

const totalItem = prefab(RoleBooksYuLnaAttrItem, f => (
  <ListRow kind="shade" width={420} height={60} gap={space.small}>
    <Sprite bind={f.icon} width={34} height={34} />
    <Text bind={f.labelName} grow={1} />
    <Text bind={f.label} tone="jade" bold={true} wrap={false} />
  </ListRow>
));

/** What all books together give every role. */
export class RoleBooksAttributeYuLanWindow extends UIBaseWindow {
  content!: Node;
  emptyTip!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const totals = [...dal.role.codex.getTotalAttribute().values()];
    this.emptyTip.active = totals.length === 0;
    UpdateLayoutItemList(this.content, totalItem, totals, (node, attr) =>
      node.getComponent(RoleBooksYuLnaAttrItem)!.updateView(attr),
    );
  }
}

export default prefab(RoleBooksAttributeYuLanWindow, f => (
  <Popup title="#codex.totals" width={520}>
    <Text text="#codex.totalsRule" size="small" tone="soft" align="center" />
    <Column bindNode={f.content} gap={space.tight} />
    <EmptyState bindNode={f.emptyTip} text="#codex.noTotals" still="scroll" />
  </Popup>
));
