/*
 * Draws one stall from its config row: a picture for its kind and level, the item it gives if it
 * is an award stall, and an amount. The street and the tips card both fill it through show, while
 * showSpine plays a glow and a short bounce and changes none of the content.
 */
import type { tpl } from '#config/schema';
import { Box, Component, type Label, type Node, prefab, Sprite, tween } from '#engine';
import { EActHuaDengStreetGridType as Kind } from '#enums';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { playOnce } from '#ui/kit/effect/playOnce';
import { outlined, Text } from '#ui/kit/look';
import { art } from '../art';
import { GLOW_PUPPET } from '../art/puppets';
import { CELL } from './places';

/**
 * The root is 94 by 96 for a cell of 98 by 100, while the body inside it keeps the full cell size.
 */
const GAP = 4;

/** A stall of the street: its kind, its level, and what it gives. */
export class HuaDengStreetGridItem extends Component {
  stall!: Sprite;
  ware!: ResourceSmallIcon;
  amount!: Label;
  body!: Node;
  glow!: Node;
  /**
   * Street reads this during a walk to tell star lamps from other stalls, so show has to have run
   * before.
   */
  type = Kind.NONE;

  show(grid: tpl.ActHuaDengStreetGridTpl): void {
    this.type = grid.type();
    const ware = this.type === Kind.AWARD ? grid.reward(0) : null;
    this.stall.picture = art.stall(this.type, grid.level());
    this.ware.node.active = ware !== null;
    if (ware) this.ware.showView(ware.type(), ware.id());
    // Without an item the amount is the number of stars. An item of 3 gives "+3", and a stall with
    // neither leaves the label blank.
    const amount = ware?.num() ?? grid.starNum();
    this.amount.text = amount > 0 ? `+${amount}` : '';
  }

  /** Lights up as the piece comes. */
  showSpine(): void {
    playOnce(this.glow, GLOW_PUPPET, 'baokai');
    // Scales the body and not the root, so the glow keeps its size. The bounce takes 0.35 seconds
    // in all.
    tween(this.body).to(0.1, { scale: 1.2 }).to(0.25, { scale: 1 }, 'backOut').start();
  }
}

export const gridItem = prefab(HuaDengStreetGridItem, f => (
  <Box width={CELL.width - GAP} height={CELL.height - GAP}>
    <Box bindNode={f.glow} scale={0.5} active={false} />
    <Box bindNode={f.body} width={CELL.width} height={CELL.height}>
      <Sprite bind={f.stall} />
      <SmallIcon bind={f.ware} size={42} y={-3} />
      <Text name="Amount" bind={f.amount} size="tiny" tone="white" bold={true} {...outlined} right={8} bottom={6} />
    </Box>
  </Box>
));
