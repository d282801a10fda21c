import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { StarSeal } from '../StarSeal';
import { isHighestLevel, shareText } from './levelTexts';

const BAR = { width: 190, height: 20 } as const;
const trough = [{ kind: 'box', radius: 10, fill: color.paperEdge }] as const;
const filling = [{ kind: 'box', radius: 10, fill: color.jade }] as const;

interface Change {
  readonly quality: number;
  readonly preValue: number;
  readonly value: number;
}

/**
 * How often errands with a certain number of stars come, before and after a level. The highest level shows its own
 * share alone.
 */
export class AdventureNewsRateItem extends Component {
  stars!: Label;
  /** As long as the share. */
  bar!: Node;
  older!: Label;
  arrow!: Node;
  newer!: Label;

  init({ quality, preValue, value }: Change, total: number): void {
    this.stars.text = String(quality);
    this.bar.active = value > 0;
    this.bar.width = Math.max(BAR.height, (BAR.width * value) / Math.max(total, 1));
    this.older.node.active = this.arrow.active = !isHighestLevel(dal.adventureNews.level);
    this.older.text = shareText(preValue, total);
    this.newer.text = shareText(value, total);
  }
}

const rateItem = prefab(AdventureNewsRateItem, f => (
  <Row height={52} gap={space.small} justify="center">
    <StarSeal size={48} bindLabel={f.stars} />
    <Box {...BAR} add={<Shapes shapes={trough} />}>
      <Shapes bindNode={f.bar} shapes={filling} height={BAR.height} left={0} centerY={0} />
    </Box>
    <Text bind={f.older} size="small" tone="soft" width={62} align="right" wrap={false} />
    <Sprite bindNode={f.arrow} path={piece.mark.next} width={26} />
    <Text bind={f.newer} tone="jade" bold={true} width={76} align="right" wrap={false} />
  </Row>
));

export function showShares(column: Node, level: number): void {
  const changes = dal.tploader.adventureNewsTpl.getChangeEffectList(level);
  const total = changes.reduce((sum, { value }) => sum + value, 0);
  UpdateLayoutItemList(column, rateItem, changes, (node, change) =>
    node.getComponent(AdventureNewsRateItem)!.init(change, total),
  );
}
