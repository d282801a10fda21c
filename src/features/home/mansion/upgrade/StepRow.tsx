import { piece } from '#art/pieces';
import { color, radius, space } from '#art/theme';
import type { tpl } from '#config/schema';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { ROW_FLASH } from '#roles/talents/effects';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { playOnce } from '#ui/kit/effect';
import { Text } from '#ui/kit/look';

/** Something as it is, and after the next level. */
export interface Step {
  readonly now: string;
  readonly next?: string | number | null;
  readonly icon?: tpl.RewardInfo | null;
}

class StepRow extends Component {
  icon!: ResourceSmallIcon;
  now!: Label;
  nextView!: Node;
  next!: Label;
  flash!: Node;

  show({ now, next, icon }: Step, flashes: boolean): void {
    this.icon.node.active = Boolean(icon);
    if (icon) this.icon.showView(icon.type(), icon.id());
    this.now.text = now;
    this.next.text = String(next ?? '');
    this.nextView.active = this.next.text !== '';
    if (flashes) playOnce(this.flash, ROW_FLASH, 'animation');
  }
}

const stepRow = prefab(StepRow, f => (
  <Row
    height={38}
    gap={space.tight}
    padding={[0, space.small, 0, space.small]}
    add={<Shapes shapes={[{ kind: 'box', radius: radius.medium, fill: color.paperEdge, fillOpacity: 0.3 }]} />}
  >
    <SmallIcon bind={f.icon} size={30} />
    <Text bind={f.now} grow={1} wrap={false} />
    <Row bindNode={f.nextView} gap={space.small} width={160}>
      <Sprite path={piece.mark.next} height={20} />
      <Text bind={f.next} tone="jade" bold={true} wrap={false} />
    </Row>
    <Box bindNode={f.flash} centerX={0} centerY={0} active={false} />
  </Row>
));

export function showSteps(column: Node, steps: readonly Step[], flashes: boolean): void {
  UpdateLayoutItemList(column, stepRow, steps, (node, step) => node.getComponent(StepRow)!.show(step, flashes));
}
