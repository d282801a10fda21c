import { space } from '#art/theme';
import type { AttrInfo } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { Component, type Label, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import type { RoleInfo } from '../../records';
import { RisingNumber } from './RisingNumber';

/** One of a role's basic attributes. */
export class RoleInfoAttrItem extends Component {
  icon!: Sprite;
  nameLabel!: Label;
  value!: RisingNumber;

  updateView({ id }: Pick<AttrInfo, 'id'>, role: RoleInfo): void {
    const { name, value } = role.getAllAttribute(id);
    this.icon.path = PathConfig.Img_attrIcon.setValues(id);
    this.nameLabel.text = name;
    this.value.show(value, role);
  }
}

export const attrItem = prefab(RoleInfoAttrItem, f => (
  <Row height={34} gap={space.tight}>
    <Sprite bind={f.icon} width={30} height={30} />
    <Text bind={f.nameLabel} size="small" tone="soft" wrap={false} />
    <Text bold={true} wrap={false} add={<RisingNumber bind={f.value} />} />
  </Row>
));
