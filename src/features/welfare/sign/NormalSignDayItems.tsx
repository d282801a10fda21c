import { piece } from '#art/pieces';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { FormatNumStr } from '#core/text/FormatNumStr';
import { Box, type Label, prefab, Sprite } from '#engine';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';

export const DAY_SIZE = 90;

/** A day of the calendar. A cell serves many days, one after the other, so it sets everything each time. */
export class NormalSignDayItems extends ListViewItem<tpl.NormalSignTpl> {
  dayText!: Label;
  itemIcon!: ItemIcon;

  override OnInitItem(rows: readonly tpl.NormalSignTpl[]): void {
    const row = rows[this._index];
    const day = row.days();
    const iconStatus = { hadDraw: dal.normalSign.isSigned(day), canDraw: dal.normalSign.isDue(day) };
    this.dayText.text = FormatNumStr(day);
    this.itemIcon.updateView(iconOf(row.rewards(0)!, { canTouch: true, iconStatus }));
  }
}

export const dayItem = prefab(NormalSignDayItems, f => (
  <Box width={DAY_SIZE} height={DAY_SIZE}>
    <Icon name="Gift" bind={f.itemIcon} scale={0.7} y={-3} />
    <Sprite path={piece.mark.level} width={32} height={24} left={2} top={2}>
      <Text bind={f.dayText} size="tiny" tone="light" bold={true} />
    </Sprite>
  </Box>
));
