/*
 * Draws one line of a VIP level's privileges, with a badge and a colour of its own if the line is
 * new. The cell is given the whole list and picks its line by `_index`.
 */
import { space, textSize } from '#art/theme';
import { type Node, prefab, RichText, Row } from '#engine';
import { ListViewItem } from '../../list';
import { Badge } from '../../look';

export interface PrivilegeLine {
  /** The level before did not have it. */
  readonly isNew: boolean;
  readonly str: string;
}

const NEW = 0x64c267;
const KNOWN = 0xbfb9dc;

export class VipUpgradeListCell extends ListViewItem<PrivilegeLine> {
  new!: Node;
  tips!: RichText;

  override OnInitItem(list: readonly PrivilegeLine[]): void {
    const { isNew, str } = list[this._index];
    // Badge and colour are set in both cases, so nothing remains from an earlier line.
    this.new.active = isNew;
    this.tips.color = isNew ? NEW : KNOWN;
    this.tips.text = str;
  }

  updateItemData(): void {}
}

export const vipUpgradeListCell = prefab(VipUpgradeListCell, f => (
  <Row width={420} height={40} gap={space.small}>
    <RichText bind={f.tips} fontSize={textSize.small} height={40} grow={1} overflow="shrink" />
    <Badge bindNode={f.new} text="#vip_upgrade_new" right={undefined} top={undefined} />
  </Row>
));
