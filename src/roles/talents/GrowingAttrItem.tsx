import type { AttrInfo } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { playOnce } from '#ui/kit/effect';
import { Text } from '#ui/kit/look';
import { BeforeAndAfter } from '../breaks/RoleInfoBreakAttrItem';
import { ROW_FLASH } from './effects';

/** An attribute now and at the next level, as text; without a next one it stands alone. */
export interface Growth {
  readonly attr: AttrInfo;
  readonly now: string;
  readonly next: string | undefined;
}

/** An attribute that is raised level by level: of a talent slot, or of a book. */
export class GrowingAttrItem extends Component {
  icon!: Sprite;
  nameLabel!: Label;
  nowLabel!: Label;
  arrow!: Node;
  nextLabel!: Label;
  flash!: Node;
  private _shown: AttrInfo | undefined;

  updateView({ attr, now, next }: Growth, flashesOnChange: boolean): void {
    const hasChanged = this._shown !== undefined && (this._shown.id !== attr.id || this._shown.value !== attr.value);
    if (flashesOnChange && hasChanged) playOnce(this.flash, ROW_FLASH, 'animation');
    this._shown = attr;
    this.icon.path = PathConfig.Img_attrIcon.setValues(attr.id);
    this.nameLabel.text = attr.name;
    this.nowLabel.node.active = next !== undefined;
    this.arrow.active = next !== undefined;
    this.nowLabel.text = now;
    this.nextLabel.text = next ?? now;
  }
}

const growingAttrItem = prefab(GrowingAttrItem, f => (
  <Box width={460} height={42}>
    <BeforeAndAfter before={f.nowLabel} arrow={f.arrow} after={f.nextLabel}>
      <Sprite bind={f.icon} width={30} height={30} />
      <Text bind={f.nameLabel} tone="light" wrap={false} />
    </BeforeAndAfter>
    <Box name="Flash" bindNode={f.flash} active={false} />
  </Box>
));

/** Gives a column one line for each; those that it has are used again. */
export function showGrowth(column: Node, lines: readonly Growth[], flashesOnChange: boolean): void {
  UpdateLayoutItemList(column, growingAttrItem, lines, (node, line) =>
    node.getComponent(GrowingAttrItem)!.updateView(line, flashesOnChange),
  );
}
