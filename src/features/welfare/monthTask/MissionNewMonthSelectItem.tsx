import { piece } from '#art/pieces';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Box, type Node, prefab, Sprite } from '#engine';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import { SelectStatus } from './selections';

export const OPTION_SIZE = 108;

/** An option of a selection, whose id the list is filled with. */
export class MissionNewMonthSelectItem extends ListViewItem<tpl.RewardInfo, number> {
  icon!: ItemIcon;
  mark!: Node;
  private _selection = 0;

  override OnInitItem(options: readonly tpl.RewardInfo[], selection: number): void {
    this._selection = selection;
    this.icon.updateView(iconOf(options[this._index]));
    this.mark.active = this._index === dal.monthTask.getSelectIndex(selection);
  }

  override handleTouchEnd(): void {
    const { monthTask } = dal;
    if (monthTask.getSelectInfo(this._selection)?.status === SelectStatus.OPEN)
      monthTask.pick(this._selection, this._index);
  }
}

export const monthSelectItem = prefab(MissionNewMonthSelectItem, f => (
  <Box width={OPTION_SIZE} height={OPTION_SIZE}>
    <Icon bind={f.icon} scale={0.75} />
    <Sprite name="Picked" bindNode={f.mark} path={piece.mark.select} width={102} height={102} />
  </Box>
));
