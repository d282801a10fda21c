import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { type Label, prefab, Row, Sprite } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';

/** A privilege in a line. */
export class VipListItem extends ListViewItem<string> {
  tips!: Label;

  override OnInitItem(lines: readonly string[]): void {
    this.tips.text = lines[this._index];
  }
}

export const privilegeLine = prefab(VipListItem, f => (
  <Row width={512} height={32} gap={space.small} padding={[0, 8, 0, 8]}>
    <Sprite path={piece.mark.star} width={22} height={22} />
    <Text bind={f.tips} grow={1} height={30} wrap={false} overflow="shrink" />
  </Row>
));
