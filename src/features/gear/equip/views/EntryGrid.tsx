import { space } from '#art/theme';
import { Column, Component, Grid, type Node, prefab, Row } from '#engine';
import type { RoleEquipInfo } from '#roles/records';
import { Heading } from '#ui/kit/look';
import { type EntriesShown, showEntries } from './HardeningAttrItem';

/** The slots of a piece below their heading, two in a line; nothing for a piece without any. */
export class EntryGrid extends Component {
  grid!: Node;

  updateView(piece: RoleEquipInfo, shown?: EntriesShown): void {
    this.node.active = piece.getEquipIntensifyAttrDefalut().length > 0;
    showEntries(this.grid, piece, shown);
  }
}

export const entryGrid = prefab(EntryGrid, f => (
  <Column name="Entries" gap={space.tight}>
    <Heading text="#equip.entries" />
    <Row justify="center">
      <Grid bindNode={f.grid} columns={2} gap={8} lineGap={space.tight} />
    </Row>
  </Column>
));
