import { Component, type Label, prefab } from '#engine';
import { IconText } from '#ui/items/icon/parts';

/** The level in the corner of a weapon's icon. */
export class RoleWeaponLayer extends Component {
  level!: Label;
}

export const roleWeaponLayer = prefab(RoleWeaponLayer, f => <IconText bind={f.level} right={10} top={7} />);
