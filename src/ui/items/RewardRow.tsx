import { space } from '#art/theme';
import type { IconStatus, ItemIconOptions } from '#config/values';
import { Component, Layout, Nested, type NodeProps, type Props, prefab, type Ref, Row } from '#engine';
import { ICON_SIZE, iconOf, shineOf, type Thing, updateItemIconList } from './icon';

/** The rewards of a task, a gift or a stage, side by side. A tap on one opens its tips, and fine ones shine. */
export class RewardRow extends Component {
  iconScale = 0.7;

  /** `options` are laid over those of each icon, such as `{ canTouch: false, customTouch: claim }`. */
  show(things: readonly Thing[], iconStatus?: IconStatus, options?: ItemIconOptions): void {
    const scale = this.scaleFor(things.length);
    const records = things.map(thing => {
      const record = iconOf(thing);
      const effectInfo = iconStatus?.canDraw ? undefined : shineOf(record);
      record.resetOptions({ canTouch: true, effectInfo, ...record.options, scale, iconStatus, ...options });
      return record;
    });
    updateItemIconList(this.node, records);
  }

  /** The width of this number of icons at their full size. */
  widthOf(count: number): number {
    return count * this.iconScale * ICON_SIZE + this.gapsOf(count);
  }

  /** In a row with a width of its own, many icons get smaller instead of sticking out. */
  private scaleFor(count: number): number {
    if (this.node.autoWidth) return this.iconScale;
    return Math.min(this.iconScale, (this.node.width - this.gapsOf(count)) / count / ICON_SIZE);
  }

  private gapsOf(count: number): number {
    return this.getComponent(Layout)!.gap * (count - 1);
  }
}

type RewardsProps = NodeProps & Pick<Props<Layout>, 'gap' | 'justify'> & { bind?: Ref<RewardRow> };

/** `scale` is that of the icons. */
export const Rewards = ({ scale, gap = space.tight + 2, justify, ...props }: RewardsProps) => {
  const layout = prefab(RewardRow, () => <Row gap={gap} justify={justify} />, { iconScale: scale });
  return <Nested of={layout} {...props} />;
};
