import { piece } from '#art/pieces';
import { color, radius, space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Label, type Node, type NodeProps, prefab, type Ref, Row, Shapes, Sprite } from '#engine';
import { EAttributeType } from '#enums';
import { Text } from '#ui/kit/look';
import type { AttributeChange } from '../Attribute';
import type { RoleInfo } from '../records';
import { fadeIn } from './fadeIn';

const BASIC = [EAttributeType.BLOOD, EAttributeType.FORCE, EAttributeType.DEFENCE, EAttributeType.AGILITY];

/** Colour of a new value on dark ground. */
export const RISEN = 0x8cf0b0;

interface BeforeAndAfterProps extends NodeProps {
  before: Ref<Label>;
  after: Ref<Label>;
  arrow?: Ref<Node>;
}

/** A dark strip with a value before and after; the children name it. */
export const BeforeAndAfter = ({ before, after, arrow, children, ...props }: BeforeAndAfterProps) => (
  <Row
    width={460}
    height={42}
    gap={space.small}
    padding={[0, space.medium, 0, space.medium]}
    add={<Shapes shapes={[{ kind: 'box', radius: radius.large, fill: color.night, fillOpacity: 0.9 }]} />}
    {...props}
  >
    <Row gap={space.small} grow={1}>
      {children}
    </Row>
    <Text bind={before} tone="white" width={110} align="right" wrap={false} overflow="shrink" />
    <Sprite bindNode={arrow} path={piece.mark.next} height={20} />
    <Text bind={after} color={RISEN} bold={true} width={110} wrap={false} overflow="shrink" />
  </Row>
);

/** An attribute before and after. */
export class RoleInfoBreakAttrItem extends Component {
  icon!: Sprite;
  nameLabel!: Label;
  oldLabel!: Label;
  newLabel!: Label;

  updateView({ oldInfo, newInfo }: Pick<AttributeChange, 'oldInfo' | 'newInfo'>): void {
    this.icon.path = PathConfig.Img_attrIcon.setValues(newInfo.id);
    this.nameLabel.text = newInfo.name;
    this.oldLabel.text = oldInfo?.valueStr ?? '0';
    this.newLabel.text = newInfo.valueStr;
  }
}

export const breakAttrItem = prefab(RoleInfoBreakAttrItem, f => (
  <BeforeAndAfter before={f.oldLabel} after={f.newLabel}>
    <Sprite bind={f.icon} width={30} height={30} />
    <Text bind={f.nameLabel} tone="light" wrap={false} />
  </BeforeAndAfter>
));

/**
 * Fills a column with the four basic attributes, and returns their number. They appear one by one unless `oneByOne` is
 * false.
 */
export function showAttributeRises(column: Node, before: RoleInfo, after: RoleInfo, oneByOne = true): number {
  const all = dal.attribute.getAttributeChangeMapByRoleInfo(before, after);
  const changes = [...all.values()].filter(({ newInfo }) => BASIC.includes(newInfo.id));
  UpdateLayoutItemList(column, breakAttrItem, changes, (node, change, index) => {
    node.getComponent(RoleInfoBreakAttrItem)!.updateView(change);
    if (oneByOne) fadeIn(node, index + 1);
  });
  return changes.length;
}
