import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { FormatPower } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, type Node, prefab, type Ref, Row, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Progress, Text } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import type { ShownResult } from '../ShownResult';
import { sidesOf, totalOf } from '../sides';
import { PANEL_WIDTH, Panel, ResultPanel } from './ResultPanel';

/**
 * A bar for the total damage so far, from the last box that it has earned to the next one, and what the next one holds.
 */
export class BattleBoxResultPanel extends ResultPanel {
  titleLabel!: Label;
  lastLabel!: Label;
  nextBox!: Node;
  nextLabel!: Label;
  progressBar!: ProgressBarComp;
  description!: Label;
  rewards!: RewardRow;

  updateView({ results, battleCreateInfo: { damageSteps, earlierDamage } }: ShownResult): void {
    // What the enemy has lost is what counts.
    const damage = earlierDamage + totalOf(sidesOf(results.flatMap(({ hurtInfo }) => hurtInfo)).enemy, 'blood');
    const earned = damageSteps.filter(step => step.damage <= damage).length;
    const from = damageSteps[earned - 1]?.damage ?? 0;
    const next = damageSteps.at(earned);
    this.titleLabel.text = LocaleFormat('result.boxes', earned);
    this.lastLabel.text = FormatPower(from);
    this.nextBox.active = next !== undefined;
    this.nextLabel.text = FormatPower(next?.damage ?? 0);
    this.progressBar.progress = next ? (100 * (damage - from)) / (next.damage - from) : 100;
    this.progressBar.barLabel!.text = FormatPower(damage);
    this.description.text = next
      ? LocaleFormat('result.nextBox', FormatPower(next.damage - damage))
      : Locale('result.allBoxes');
    this.rewards.show(next?.rewards ?? []);
  }
}

const Chest = ({ isOpen, bind, bindNode }: { isOpen: boolean; bind: Ref<Label>; bindNode?: Ref<Node> }) => (
  <Column bindNode={bindNode} width={100} align="center">
    <Sprite picture={isOpen ? glyphPicture('openChest') : glyphPicture('chest', 'silver')} width={60} height={60} />
    <Text bind={bind} size="tiny" tone="light" wrap={false} />
  </Column>
);

export const boxPanel = prefab(BattleBoxResultPanel, f => (
  <Panel bindTitle={f.titleLabel}>
    <Row>
      <Chest isOpen={true} bind={f.lastLabel} />
      <Progress bind={f.progressBar} color="gold" text="own" width={330} height={28} />
      <Chest isOpen={false} bind={f.nextLabel} bindNode={f.nextBox} />
    </Row>
    <Row gap={space.small} width={PANEL_WIDTH} justify="center">
      <Text bind={f.description} size="small" tone="white" />
      <Rewards bind={f.rewards} scale={0.55} />
    </Row>
  </Panel>
));
