import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Column, type Label, Nested, type Node, prefab, type Ref, Row } from '#engine';
import { Card, Divider, SignButton, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { RecommendBattleInfo } from '../records';
import { type LineUpView, lineUpView } from './LineUpView';

/** A popular line-up; what makes it good folds out. */
export class RoleStrategyFormationItem extends UIBasePanel {
  lineUp!: LineUpView;
  moreBtn!: Node;
  moreLayer!: Node;
  coreLabel!: Label;
  advantageLabel!: Label;
  descLabel!: Label;

  updateView(info: RecommendBattleInfo): void {
    const { tpl } = info;
    this.lineUp.updateView(info);
    this.coreLabel.text = info.members
      .filter(({ isCore }) => isCore)
      .flatMap(({ roleId }) => dal.tploader.roleTpl.getRoleTpl(roleId) ?? [])
      .map(row => LocaleDesc(row.name()))
      .join('、');
    this.advantageLabel.text = LocaleDesc(tpl.superiority());
    this.descLabel.text = LocaleDesc(tpl.des());
  }

  onClick_BtnMore(): void {
    this.moreLayer.active = !this.moreLayer.active;
    this.moreBtn.angle = this.moreLayer.active ? 180 : 0;
  }
}

const Line = ({ title, label }: { title: string; label: Ref<Label> }) => (
  <Row gap={space.small} align="start">
    <Text text={title} size="small" tone="gold" bold={true} wrap={false} />
    <Text bind={label} size="small" tone="soft" grow={1} />
  </Row>
);

export const formationItem = prefab(RoleStrategyFormationItem, f => (
  <Card gap={space.tight} padding={[14, 22, 12, 22]}>
    <Nested of={lineUpView} bind={f.lineUp} />
    <Column name="More" bindNode={f.moreLayer} gap={space.tight} active={false}>
      <Line title="#roleStrategy.core" label={f.coreLabel} />
      <Line title="#roleStrategy.advantage" label={f.advantageLabel} />
      <Line title="#roleStrategy.description" label={f.descLabel} />
    </Column>
    <Row gap={space.small}>
      <Divider grow={1} />
      <SignButton sign="down" name="BtnMore" bindNode={f.moreBtn} width={44} height={44} />
      <Divider grow={1} />
    </Row>
  </Card>
));
