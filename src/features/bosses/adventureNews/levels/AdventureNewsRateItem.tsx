import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { type Stars, stars } from '../Stars';
import { isHighestLevel, shareText } from './levelTexts';

interface Change {
  readonly quality: number;
  readonly preValue: number;
  readonly value: number;
}

/** How often errands of so many stars come, before and after a level. The highest level shows its own share alone. */
export class AdventureNewsRateItem extends Component {
  stars!: Stars;
  older!: Label;
  arrow!: Node;
  newer!: Label;

  init({ quality, preValue, value }: Change, total: number): void {
    this.stars.show(quality, true);
    this.older.node.active = this.arrow.active = !isHighestLevel(dal.adventureNews.level);
    this.older.text = shareText(preValue, total);
    this.newer.text = shareText(value, total);
  }
}

const rateItem = prefab(AdventureNewsRateItem, f => (
  <Row height={38} gap={space.small} justify="center">
    <Nested of={stars} bind={f.stars} />
    <Text bind={f.older} tone="soft" width={96} align="right" />
    <Sprite bindNode={f.arrow} path={piece.mark.next} width={28} />
    <Text bind={f.newer} tone="jade" bold={true} width={96} align="right" />
  </Row>
));

export function showShares(column: Node, level: number): void {
  const changes = dal.tploader.adventureNewsTpl.getChangeEffectList(level);
  const total = changes.reduce((sum, { value }) => sum + value, 0);
  UpdateLayoutItemList(column, rateItem, changes, (node, change) =>
    node.getComponent(AdventureNewsRateItem)!.init(change, total),
  );
}
