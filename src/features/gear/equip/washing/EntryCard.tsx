import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Column, Component, Nested, type Node, type NodeProps, prefab, type Ref, Row, Sprite } from '#engine';
import type { RoleEquipInfo } from '#roles/records';
import { TipsCard, Title } from '#ui/kit/look';
import { type EntriesShown, showEntries } from '../views/HardeningAttrItem';

/** The grade of some entries together, rounded down. */
function getAverageRare(entryIds: readonly number[]): number {
  const { roleEquipAttributeTpl } = dal.tploader;
  const grades = entryIds.map(id => roleEquipAttributeTpl.getRoleEquipAttributeTpl(id)?.quality() ?? 0);
  return Math.floor(grades.reduce((sum, grade) => sum + grade, 0) / Math.max(grades.length, 1));
}

/** A set of entries on dark silk; when it is complete, with the seal of its average grade. */
export class EntryCard extends Component {
  markSp!: Sprite;
  attrNode!: Node;

  /** Without entries it is blank. */
  updateView(piece: RoleEquipInfo, { entryIds = [], withEffect }: EntriesShown): void {
    this.attrNode.active = entryIds.length > 0;
    this.markSp.node.active = entryIds.length > 0 && entryIds.length === piece.getEquipIntensifyAttrDefalut().length;
    if (entryIds.length === 0) return;
    this.markSp.path = PathConfig.Img_RoleEquip_HardeningAttrScore.setValues(getAverageRare(entryIds));
    showEntries(this.attrNode, piece, { look: 'silk', entryIds, withEffect });
  }
}

export const Entries = ({ title, ...props }: NodeProps & { title: string; bind: Ref<EntryCard> }) => {
  const layout = prefab(EntryCard, f => (
    <TipsCard width={268} height={276} padding={[20, 14, 20, 14]}>
      <Row height={44} gap={space.small} justify="center">
        <Title text={title} size="heading" tone="light" />
        <Sprite name="MarkSp" bind={f.markSp} width={44} height={44} active={false} />
      </Row>
      <Column bindNode={f.attrNode} gap={space.tight} />
    </TipsCard>
  ));
  return <Nested of={layout} {...props} />;
};
