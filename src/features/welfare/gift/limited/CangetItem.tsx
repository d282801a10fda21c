import { piece } from '#art/pieces';
import type { tpl } from '#config/schema';
import { Box, type Node, prefab, Sprite } from '#engine';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { ChoiceItem } from '#ui/kit/list';

export const CHOICE_SIZE = 108;

/** One of a slot's choices. The list is filled with the place of the selected one. */
export class CangetItem extends ChoiceItem<tpl.RewardInfo, number> {
  item!: ItemIcon;
  select!: Node;

  override OnInitItem(choices: readonly tpl.RewardInfo[], selected: number): void {
    this.item.updateView(iconOf(choices[this._index]));
    this.select.active = this._index === selected;
  }
}

export const cangetItem = prefab(CangetItem, f => (
  <Box width={CHOICE_SIZE} height={CHOICE_SIZE}>
    <Icon bind={f.item} scale={0.7} />
    <Sprite name="Picked" bindNode={f.select} path={piece.mark.select} width={96} height={96} />
  </Box>
));
