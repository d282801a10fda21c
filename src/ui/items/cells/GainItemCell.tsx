import { piece } from '#art/pieces';
import type { tpl } from '#config/schema';
import { LocaleDesc } from '#core/text/Locale';
import { type Label, type Node, prefab, Sprite } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { functionOfWay, isFunctionOpen, tellLocked } from '#ui/kit/nav/functions';

/** A place where a thing can be gained. Only an open one reports its tap. */
export class GainItemCell extends ListViewItem<tpl.ResWayInfoTpl> {
  title!: Label;
  lock!: Node;
  arrow!: Node;
  private _way!: tpl.ResWayInfoTpl;

  override OnInitItem(ways: readonly tpl.ResWayInfoTpl[]): void {
    this._way = ways[this._index];
    const isOpen = isFunctionOpen(functionOfWay(this._way));
    this.title.text = LocaleDesc(this._way.desc());
    this.lock.active = !isOpen;
    this.arrow.active = isOpen;
  }

  override handleTouchEnd(): void {
    const functionId = functionOfWay(this._way);
    if (isFunctionOpen(functionId)) this.triggerCallBackParam('OnItemClick', this._way);
    else tellLocked(functionId);
  }
}

export const gainItemCell = prefab(GainItemCell, f => (
  <ListRow width={452} height={76}>
    <Text bind={f.title} bold={true} grow={1} />
    <Sprite bindNode={f.lock} path={piece.mark.lock} width={36} active={false} />
    <Sprite bindNode={f.arrow} path={piece.mark.next} />
  </ListRow>
));
