/*
 * Writes lines with an attribute's name on the left and its value on the right. Two kinds of line
 * differ only in what they accept: a ready AttrInfo, or a table's attribute that is first turned
 * into one. Both end in the same write, and one layout function gives them their colours for dark
 * silk or paper.
 */
import { color, space } from '#art/theme';
import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Fields, type Label, type Node, prefab, Row } from '#engine';
import { Text } from '#ui/kit/look';

/**
 * Holds the two labels and the form of the text, so that the kinds of line cannot drift apart.
 */
abstract class AttributeLine extends Component {
  attrType!: Label;
  attrValue!: Label;

  /**
   * The AttrInfo made here supplies the name and the formatted value, which the row is not asked
   * for.
   */
  updateViewTpl(attribute: tpl.AttributeInfo): void {
    this.write(new AttrInfo(attribute.id(), attribute.value()));
  }

  /**
   * The plus sign is added here, so values must come without one.
   */
  protected write({ name, valueStr }: AttrInfo): void {
    this.attrType.text = name;
    this.attrValue.text = `+${valueStr}`;
  }
}

/** An attribute and what a piece adds to it. */
export class EquipBaseAttrItem extends AttributeLine {
  updateView(attribute: AttrInfo): void {
    this.write(attribute);
  }
}

/**
 * A second name for the same class: getComponent finds the lines of either prefab by it.
 */
export { EquipBaseAttrItem as RoleEquipAttrInfoItem };

/** The same for a list of a table's attributes. */
export class EquipAttrItemCell extends AttributeLine {
  updateView(attribute: tpl.AttributeInfo): void {
    this.updateViewTpl(attribute);
  }
}

/**
 * Takes the colours first and returns the layout that prefab wants. It is typed by the base class,
 * as it binds only the two labels that both kinds have.
 */
const line = (nameColor: number, valueColor: number) => (f: Fields<AttributeLine>) => (
  <Row gap={space.small} padding={[0, space.tight, 0, space.tight]}>
    <Text bind={f.attrType} color={nameColor} grow={1} />
    <Text bind={f.attrValue} color={valueColor} bold={true} />
  </Row>
);

/** On dark silk. */
export const equipBaseAttrItem = prefab(EquipBaseAttrItem, line(color.paper, color.jadeBright));
/** These two on paper. */
export const roleEquipAttrInfoItem = prefab(EquipBaseAttrItem, line(color.inkSoft, color.jadeDeep));
export const equipAttrItemCell = prefab(EquipAttrItemCell, line(color.inkSoft, color.jadeDeep));

/** Gives a column on dark silk one line for each attribute. */
export function showAttributes(column: Node, attributes: readonly AttrInfo[]): void {
  // The component looked up must be the class of the prefab passed beside it; the assertion relies
  // on that.
  UpdateLayoutItemList(column, equipBaseAttrItem, attributes, (node, attribute) =>
    node.getComponent(EquipBaseAttrItem)!.updateView(attribute),
  );
}
