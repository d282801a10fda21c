import { FixNumber } from '#core/text/FixNumber';
import { Column, type Label, type NodeProps, prefab, type Ref } from '#engine';
import { Icon, type ItemIcon, iconOf, type Thing } from '#ui/items/icon';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';

const ICON_SCALE = 0.7;

export interface Chance {
  readonly thing: Thing;
  readonly percent: number;
}

class ChanceItem extends ListViewItem<Chance> {
  icon!: ItemIcon;
  chance!: Label;

  override OnInitItem(chances: readonly Chance[]): void {
    const { thing, percent } = chances[this._index];
    this.icon.updateView(iconOf(thing, { scale: ICON_SCALE, canTouch: true }));
    this.chance.text = `${FixNumber(percent)}%`;
  }
}

const chanceItem = prefab(ChanceItem, f => (
  <Column width={110} height={124} align="center" justify="center" gap={2}>
    <Icon bind={f.icon} scale={ICON_SCALE} />
    <Text name="Chance" bind={f.chance} size="small" tone="soft" bold={true} wrap={false} />
  </Column>
));

/** What a draw can bring and how likely each is, as wide as a popup. */
export const ChanceGrid = (props: NodeProps & { bind: Ref<ListView<Chance>> }) => (
  <ListView<Chance> name="Chances" m_CellGameObject={chanceItem} m_Row={4} {...props} />
);
