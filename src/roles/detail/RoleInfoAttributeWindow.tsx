import { color, radius, space } from '#art/theme';
import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { Column, Fill, type Label, type Node, prefab, Row, Shapes } from '#engine';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { RoleInfo } from '../records';

const COLUMNS = 2;

/** An attribute: what the role has of its own, and below it what everything else adds. What it lacks steps back. */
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
    const isIdle = total.value === 0;
    this.stripe.active = Math.floor(this._index / COLUMNS) % 2 === 0;
    this.nameLabel.text = total.name;
    this.valueLabel.text = base.valueStr;
    this.bonusLabel.text = `(+${bonus.valueStr})`;
    this.bonusLabel.color = bonus.value > 0 ? color.jadeDeep : color.inkFaint;
    this.nameLabel.color = isIdle ? color.inkFaint : color.inkSoft;
    this.valueLabel.color = isIdle ? color.inkFaint : color.ink;
  }
}

const attributeItem = prefab(RoleInfoAttributeItem, f => (
  <Row width={252} height={60} gap={space.tight} padding={[0, space.small, 0, space.small]}>
    <Fill
      name="Stripe"
      bindNode={f.stripe}
      add={<Shapes shapes={[{ kind: 'box', radius: radius.small, fill: color.paperDeep }]} />}
    />
    <Text bind={f.nameLabel} size="small" wrap={false} grow={1} />
    <Column align="end">
      <Text bind={f.valueLabel} bold={true} wrap={false} />
      <Text bind={f.bonusLabel} size="tiny" wrap={false} />
    </Column>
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
  <Popup title="#roleInfo.attributes" width={616}>
    <ListView
      bind={f.listView}
      m_CellGameObject={attributeItem}
      m_Row={COLUMNS}
      m_Spacing={4}
      m_SpacingBetween={8}
      height={640}
    />
  </Popup>
));
