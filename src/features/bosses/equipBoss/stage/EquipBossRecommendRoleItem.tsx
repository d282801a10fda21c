import { space } from '#art/theme';
import { elements } from '#config/elements';
import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Label, type Node, prefab, Row } from '#engine';
import { Inset, Text } from '#ui/kit/look';
import { showHeads, type Teammate } from '#ui/people/teamHeads';

/** A recommended role, with the quality that it begins with. */
const mateOf = (roleId: number): Teammate => ({
  roleId,
  level: 0,
  quality: dal.tploader.roleTpl.getRoleTpl(roleId)?.quality() ?? 0,
});

/** Six who are advised against a boss. */
export class EquipBossRecommendRoleItem extends Component {
  title!: Label;
  description!: Label;
  roles!: Node;

  show(row: tpl.FormationRecommendTpl): void {
    this.title.text = LocaleDesc(row.name());
    this.description.text = LocaleDesc(row.des());
    showHeads(this.roles, elements(row, 'formations').map(mateOf), { scale: 0.5 });
  }
}

const recommendItem = prefab(EquipBossRecommendRoleItem, f => (
  <Inset padding={[8, 14, 10, 14]} gap={4}>
    <Row gap={space.small}>
      <Text bind={f.title} size="small" tone="gold" bold={true} wrap={false} />
      <Text bind={f.description} size="tiny" tone="soft" grow={1} />
    </Row>
    <Row bindNode={f.roles} gap={space.medium} height={58} justify="center" />
  </Inset>
));

/** For one of a stage's enemy teams, from 0. */
export function showAdvice(column: Node, stage: tpl.EquipBossTpl, team: number): void {
  const ids = numbersOf(elements(stage, 'recommendId')[team]);
  const rows = ids.flatMap(id => dal.tploader.formationRecommend.getTpl(id) ?? []);
  UpdateLayoutItemList(column, recommendItem, rows, (node, row) =>
    node.getComponent(EquipBossRecommendRoleItem)!.show(row),
  );
}
