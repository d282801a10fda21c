import { color, radius, space } from '#art/theme';
import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { Fill, type Label, type Node, prefab, Row, Shapes } from '#engine';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { RoleInfo } from '../records';

/** An attribute: what the role has of its own, and what everything else adds. */
export class RoleInfoAttributeItem extends ListViewItem<tpl.AttributeTpl, RoleInfo> {
  stripe!: Node;
  nameLabel!: Label;
  valueLabel!: Label;
  bonusLabel!: Label;

  override OnInitItem(rows: readonly tpl.AttributeTpl[], role: RoleInfo): void {
    const id = rows[this._index].id();
    const total = role.getAllAttribute(id);
    const base = role.getBaseShowAttribute(id);
    const bonus = new AttrInfo(id, total.value - base.value);
    this.stripe.active = this._index % 2 === 0;
    this.nameLabel.text = total.name;
    this.valueLabel.text = base.valueStr;
    this.bonusLabel.text = `(+${bonus.valueStr})`;
    this.bonusLabel.color = bonus.value > 0 ? color.jadeDeep : color.inkFaint;
  }
}

const attributeItem = prefab(RoleInfoAttributeItem, f => (
  <Row width={480} height={46} gap={space.small} padding={[0, space.medium, 0, space.medium]}>
    <Fill
      bindNode={f.stripe}
      add={<Shapes shapes={[{ kind: 'box', radius: radius.small, fill: color.paperDeep }]} />}
    />
    <Text bind={f.nameLabel} tone="soft" wrap={false} grow={1} />
    <Text bind={f.valueLabel} bold={true} wrap={false} />
    <Text bind={f.bonusLabel} width={130} wrap={false} overflow="shrink" />
  </Row>
));

export class RoleInfoAttributeWindow extends UIBaseWindow<RoleInfo> {
  listView!: ListView<tpl.AttributeTpl, RoleInfo>;

  protected override initView(): void {
    const rows = dal.tploader.attributeTpl.getAllAttribute().filter(row => row.show());
    this.listView.InitWithNum(rows.length, rows, this.initData);
  }
}

export default prefab(RoleInfoAttributeWindow, f => (
  <Popup title="#roleInfo.attributes">
    <ListView bind={f.listView} m_CellGameObject={attributeItem} height={620} />
  </Popup>
));
