import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { Box, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Title } from '#ui/kit/look';

const HEIGHT = 100;

export interface Standing {
  readonly myHurt: number;
  readonly isClaimed: boolean;
}

/** A tier of damage on a line that fills from below. */
export class DemonBossHarmPrizeItem extends ListViewItem<tpl.DamageRewardInfo, Standing> {
  empty!: Node;
  bar!: Node;
  star!: Sprite;
  ground!: Sprite;
  damage!: Label;
  rewards!: RewardRow;

  override OnInitItem(tiers: readonly tpl.DamageRewardInfo[], { myHurt, isClaimed }: Standing): void {
    const tier = tiers[this._index];
    const isReached = myHurt >= tier.damage();
    // The line ends at the star of the highest tier.
    this.empty.height = this.bar.height = this._index === 0 ? HEIGHT / 2 : HEIGHT;
    this.bar.active = isReached;
    this.star.path = isReached ? piece.mark.star : piece.mark.star_empty;
    this.ground.path = isReached ? piece.row.selected : piece.row.plain;
    this.damage.text = FormatResValue(tier.damage());
    this.rewards.show(elements(tier, 'rewards'), { hadDraw: isReached && isClaimed });
  }
}

export const harmPrizeItem = prefab(DemonBossHarmPrizeItem, f => (
  <Row width={516} height={HEIGHT} gap={space.tight}>
    <Box width={36} height={HEIGHT}>
      <Shapes
        bindNode={f.empty}
        width={4}
        height={HEIGHT}
        bottom={0}
        shapes={[{ kind: 'box', fill: color.paperEdge }]}
      />
      <Shapes bindNode={f.bar} width={4} height={HEIGHT} bottom={0} shapes={[{ kind: 'box', fill: color.cinnabar }]} />
      <Sprite bind={f.star} path={piece.mark.star} width={34} height={34} />
    </Box>
    <ListRow bindGround={f.ground} width={474} height={HEIGHT - 6}>
      <Title bind={f.damage} size="body" width={130} wrap={false} overflow="shrink" />
      <Rewards bind={f.rewards} scale={0.6} width={280} justify="end" />
    </ListRow>
  </Row>
));
