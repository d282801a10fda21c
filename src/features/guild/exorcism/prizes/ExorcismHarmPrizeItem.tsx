import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Box, Column, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Tag, Title } from '#ui/kit/look';
import { TIER_HEIGHT, tierLine } from './tiers';

/** A tier of damage; the list tells it the player's total. */
export class ExorcismHarmPrizeItem extends ListViewItem<tpl.GuildExorcismAwardTpl, number> {
  empty!: Node;
  bar!: Node;
  star!: Sprite;
  ground!: Sprite;
  damage!: Label;
  nowMarkNode!: Node;
  content!: RewardRow;

  override OnInitItem(rows: readonly tpl.GuildExorcismAwardTpl[], total: number): void {
    const row = rows[this._index];
    const goals = rows.map(one => one.hurt());
    const { length, filled, isCurrent } = tierLine(goals, this._index, total);
    this.empty.height = length;
    this.bar.height = filled;
    this.star.path = total >= row.hurt() ? piece.mark.star : piece.mark.star_empty;
    this.ground.path = isCurrent ? piece.row.selected : piece.row.plain;
    this.nowMarkNode.active = isCurrent;
    this.damage.text = FormatCommonNum(row.hurt());
    this.content.show(elements(row, 'reward'));
  }
}

const line = (fill: number) => ({ width: 4, height: TIER_HEIGHT, bottom: 0, shapes: [{ kind: 'box', fill }] }) as const;

export const harmPrizeItem = prefab(ExorcismHarmPrizeItem, f => (
  <Row width={516} height={TIER_HEIGHT} gap={space.tight}>
    <Box width={36} height={TIER_HEIGHT}>
      <Shapes bindNode={f.empty} {...line(color.paperEdge)} />
      <Shapes bindNode={f.bar} {...line(color.violet)} />
      <Sprite bind={f.star} path={piece.mark.star} width={34} height={34} />
    </Box>
    <ListRow bindGround={f.ground} width={474} height={TIER_HEIGHT - 10}>
      <Column width={130} gap={2} align="start">
        <Title bind={f.damage} size="heading" width={130} wrap={false} overflow="shrink" />
        <Tag name="Now" bindNode={f.nowMarkNode} text="#exorcism.prizes.now" />
      </Column>
      <Rewards bind={f.content} scale={0.6} width={280} justify="end" />
    </ListRow>
  </Row>
));
