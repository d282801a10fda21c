import { piece } from '#art/pieces';
import { color, radius, space } from '#art/theme';
import { AttrInfo } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { playOnce } from '#ui/kit/effect';
import { Tag, Text } from '#ui/kit/look';
import { ROW_FLASH } from '../talents/effects';

/** An attribute as it is, and its value after the next step; there is none at the top. */
export interface AttrStep {
  readonly now: AttrInfo;
  readonly next: number | undefined;
}

/** Seconds from the flash of one line to that of the next. */
const RIPPLE = 0.1;
const VALUE_WIDTH = 110;

/** "Now, next or max", on paper. */
export class AttrStepItem extends Component {
  icon!: Sprite;
  nameLabel!: Label;
  currentValue!: Label;
  canUpgradeNode!: Node;
  nextValue!: Label;
  maxFlag!: Node;
  flash!: Node;
  private _shown: AttrInfo | undefined;

  /** With `flashAfter`, a line that changes flashes after so many seconds. */
  updateView({ now, next }: AttrStep, flashAfter?: number): void {
    const hasChanged = this._shown !== undefined && (this._shown.id !== now.id || this._shown.value !== now.value);
    if (hasChanged && flashAfter !== undefined)
      this.after(flashAfter, () => playOnce(this.flash, ROW_FLASH, 'animation'));
    this._shown = now;
    this.icon.path = PathConfig.Img_attrIcon.setValues(now.id);
    this.nameLabel.text = now.name;
    this.currentValue.text = now.valueStr;
    this.canUpgradeNode.active = next !== undefined;
    this.maxFlag.active = next === undefined;
    if (next !== undefined) this.nextValue.text = new AttrInfo(now.id, next).valueStr;
  }
}

const attrStepItem = prefab(AttrStepItem, f => (
  <Row
    height={40}
    gap={space.small}
    padding={[0, space.small, 0, space.small]}
    add={<Shapes shapes={[{ kind: 'box', radius: radius.medium, fill: color.paperEdge, fillOpacity: 0.3 }]} />}
  >
    <Sprite bind={f.icon} width={28} height={28} />
    <Text bind={f.nameLabel} tone="soft" grow={1} wrap={false} />
    <Text bind={f.currentValue} width={VALUE_WIDTH} align="right" wrap={false} overflow="shrink" />
    <Row width={VALUE_WIDTH + 50} justify="center">
      <Row bindNode={f.canUpgradeNode} gap={space.medium}>
        <Sprite path={piece.mark.next} height={20} />
        <Text bind={f.nextValue} tone="jade" bold={true} width={VALUE_WIDTH} wrap={false} overflow="shrink" />
      </Row>
      <Tag bindNode={f.maxFlag} text="#gear.max" active={false} />
    </Row>
    <Box name="Flash" bindNode={f.flash} centerX={0} centerY={0} active={false} />
  </Row>
));

/** Gives a column one line for each. `withEffect`: those that change flash, one after the other. */
export function showAttrSteps(column: Node, steps: readonly AttrStep[], withEffect = false): void {
  UpdateLayoutItemList(column, attrStepItem, steps, (node, step, index) =>
    node.getComponent(AttrStepItem)!.updateView(step, withEffect ? RIPPLE * index : undefined),
  );
}
