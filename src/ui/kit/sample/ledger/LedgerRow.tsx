import { LocaleFormat } from '#core/text/Locale';
import { Button, type Label, type Node, prefab } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallPrimaryButton, Text } from '#ui/kit/look';
import { dal } from './dal';
import type { LedgerEntry } from './messages';

/** One debtor. The cell serves many entries, one after the other. */
export class LedgerRow extends ListViewItem<LedgerEntry> {
  nameLabel!: Label;
  oilLabel!: Label;
  payButton!: Node;
  private _entry: LedgerEntry | undefined;

  override OnInitItem(entries: readonly LedgerEntry[]): void {
    const entry = entries[this._index];
    this._entry = entry;
    this.nameLabel.text = entry.name;
    this.oilLabel.text = LocaleFormat('ledger.oil', entry.oil);
    this.payButton.active = !entry.isPaid;
  }

  /** The window wires only what it was loaded with; a cell wires its own buttons. */
  protected override onLoad(): void {
    super.onLoad();
    this.payButton.getComponent(Button)!.onClick = () => this._entry && dal.ledger.collect(this._entry.id);
  }
}

export default prefab(LedgerRow, f => (
  <ListRow height={88}>
    <Text bind={f.nameLabel} grow={1} wrap={false} overflow="clamp" />
    <Text bind={f.oilLabel} tone="gold" />
    <SmallPrimaryButton name="BtnCollect" bindNode={f.payButton} text="#ledger.collect" />
  </ListRow>
));
